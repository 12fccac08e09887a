import { withDefaultThemedProps } from '@/design-system';
import { ListItemIcon } from '@/ui/lists/ListItemIcon';

/** A room's symbol with the space that a row leaves around it. */
export const RoomListItemIcon = withDefaultThemedProps(ListItemIcon, ({ spacing }) => ({
  inactive: true,
  style: { padding: spacing(2) },
}));
