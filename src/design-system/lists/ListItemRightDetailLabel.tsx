/*
 * Renders a small right-aligned text, at most 180 wide, in the disabled or the secondary colour.
 * `style` is merged after the defaults, and the other props come last, so a caller's `variant` or
 * `textColor` wins.
 */
import { Typography, type TypographyProps } from '../typography/Typography';
import { createTextStyle } from '../utilities/createStyle';

export interface ListItemRightDetailLabelProps extends TypographyProps {
  disabled?: boolean;
}

const place = createTextStyle({ paddingRight: 16, maxWidth: 180, textAlign: 'right' });

/** A short value at the end of a row. */
export function ListItemRightDetailLabel({
  disabled = false,
  style,
  ...textProps
}: ListItemRightDetailLabelProps) {
  return (
    <Typography
      variant="labelSmall"
      textColor={disabled ? 'disabled' : 'secondary'}
      style={[place, style]}
      {...textProps}
    />
  );
}
ListItemRightDetailLabel.displayName = 'ListItemRightDetailLabel';
