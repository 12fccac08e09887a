import { withDefaultThemedProps } from '@/design-system';
import { CardListItemIcon } from '@/ui/lists/CardListItemIcon';

/** A room's symbol with the space that a row leaves around it. */
export const RoomListItemIcon = withDefaultThemedProps(CardListItemIcon, ({ spacing }) => ({
  inactive: true,
  style: { padding: spacing(2) },
}));
