/*
 * Offers the group store's rooms with controllable devices as targets, leaving the list and its
 * empty state to GroupTargetScreen.
 */
import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { useGroupStore } from '@/ui/stores/storeHooks';
import { GroupTargetScreen } from './GroupTargetScreen';

export const ScheduleRoomSelectionScreen = observer(function ScheduleRoomSelectionScreen() {
  const { t } = useTranslation();
  const groupStore = useGroupStore();
  const { title, no_room } = tk.group_selection.room_selection;
  // Without a group store the screen renders nothing, so the empty text appears only when a store
  // is there but has no such rooms.
  return groupStore ? (
    <GroupTargetScreen
      title={t(title)}
      groups={groupStore.roomsWithControllableDevices}
      whenEmpty={{ title: t(no_room.title), description: t(no_room.description) }}
    />
  ) : null;
});
