/*
 * Gives `Divider` a default style whose background colour comes from the `surface-variant` token
 * of the theme.
 */
import { Divider } from '../dividers/Divider';
import { withDefaultThemedProps } from '../utilities/withDefaultProps';

/** A line between rows. */
export const ListItemDivider = withDefaultThemedProps(Divider, ({ tokens }) => ({
  style: { backgroundColor: tokens['md.sys.color.surface-variant'] },
}));
ListItemDivider.displayName = 'ListItemDivider';
