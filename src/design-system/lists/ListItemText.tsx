/*
 * Stacks a primary text over an optional secondary one, both in the disabled colour when the row
 * is disabled. The default line limits pass through `linesFor`, and the props for each text are
 * spread after the defaults, so they can replace its variant or colour.
 */
import type { ReactNode } from 'react';
import { linesFor } from '../typography/linesFor';
import { Typography, type TypographyProps } from '../typography/Typography';
import { selectAndroidOrIOS } from '../utilities/platform';
import { type StackProps, VStack } from '../utilities/Stack';

export interface SecondaryTextProps extends TypographyProps {
  /** Lets the text take as many lines as it needs. */
  dynamicLineCount?: boolean;
}

export interface ListItemTextProps extends Omit<StackProps, 'children'> {
  primary?: ReactNode;
  secondary?: ReactNode;
  primaryProps?: TypographyProps;
  secondaryProps?: SecondaryTextProps;
  disabled?: boolean;
}

/** What a row says. Each text may take more lines: other languages and large letters need them. */
export function ListItemText({
  primary,
  secondary,
  primaryProps,
  secondaryProps = {},
  disabled = false,
  ...stackProps
}: ListItemTextProps) {
  // An explicit `numberOfLines` wins over `dynamicLineCount`, which just moves the default from 2
  // to 0, React Native's value for no limit. Taking both out here keeps `ownProps` from overriding
  // the limit below.
  const { dynamicLineCount = false, numberOfLines = dynamicLineCount ? 0 : 2, ...ownProps } = secondaryProps;
  // An empty `secondary` string still gets its `Typography`, because the check is for undefined
  // and null.
  return (
    <VStack flex spacing={selectAndroidOrIOS(0, 2)} {...stackProps}>
      <Typography
        variant="bodyLarge"
        numberOfLines={linesFor(3)}
        textColor={disabled ? 'disabled' : 'primary'}
        {...primaryProps}
      >
        {primary}
      </Typography>
      {secondary !== undefined && secondary !== null ? (
        <Typography
          variant="bodyMedium"
          numberOfLines={linesFor(numberOfLines)}
          textColor={disabled ? 'disabled' : 'secondary'}
          {...ownProps}
        >
          {secondary}
        </Typography>
      ) : null}
    </VStack>
  );
}
ListItemText.displayName = 'ListItemText';
