import type { ComponentProps } from 'react';
import { Typography, VStack } from '@/design-system';
import { createTextStyle } from '@/design-system/utilities/createStyle';

export interface AppBarTitleExtendedProps extends ComponentProps<typeof VStack> {
  title: string;
  subtitle?: string;
  /** Shows the subtitle as what went wrong. */
  isError?: boolean;
}

const subtitleStyle = createTextStyle({ fontSize: 18, lineHeight: 24 });

/** The title of a device or a group, with its state below. */
export const AppBarTitleExtended = ({
  title,
  subtitle,
  isError = false,
  style,
  ...columnProps
}: AppBarTitleExtendedProps) => (
  <VStack flex style={style} {...columnProps}>
    <Typography variant="headlineMedium" role="heading" numberOfLines={1} ellipsizeMode="tail">
      {title}
    </Typography>
    {subtitle ? (
      <Typography variant="headlineSmall" textColor={isError ? 'error' : 'secondary'} style={subtitleStyle}>
        {subtitle}
      </Typography>
    ) : null}
  </VStack>
);
