import type { ReactNode } from 'react';
import { textOf } from '../accessibility/textOf';
import { useTheme } from '../theme/ThemeContext';
import { TouchableWithoutFeedback } from '../touchables/TouchableWithoutFeedback';
import { Typography } from '../typography/Typography';
import { HStack } from '../utilities/Stack';
import { shrinking } from '../utilities/shrinking';
import { Checkbox, type CheckboxProps } from './Checkbox';

export interface CheckboxItemProps extends CheckboxProps {
  /** A text, or a view that is drawn as it is and takes its own presses: it may hold a link. */
  label?: ReactNode;
}

/** A checkbox with a label. A press on either counts. */
export function CheckboxItem({ label, onPress, ...checkboxProps }: CheckboxItemProps) {
  const { spacing } = useTheme();
  const isText = typeof label === 'string';
  const row = (
    <HStack
      spacing={spacing(2)}
      paddingVertical={spacing(1)}
      paddingHorizontal={spacing(2)}
      alignItems="center"
    >
      <Checkbox onPress={onPress} aria-label={textOf(label)} {...checkboxProps} />
      {isText ? (
        <Typography aria-hidden variant="bodyLarge" style={shrinking}>
          {label}
        </Typography>
      ) : (
        label
      )}
    </HStack>
  );
  if (!isText) return row;
  return (
    <TouchableWithoutFeedback accessible={false} onPress={onPress}>
      {row}
    </TouchableWithoutFeedback>
  );
}
CheckboxItem.displayName = 'CheckboxItem';
