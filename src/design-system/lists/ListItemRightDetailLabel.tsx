import { Typography, type TypographyProps } from '../typography/Typography';

export interface ListItemRightDetailLabelProps extends TypographyProps {
  disabled?: boolean;
}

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
      style={[{ paddingRight: 16 }, style]}
      {...textProps}
    />
  );
}
ListItemRightDetailLabel.displayName = 'ListItemRightDetailLabel';
