import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { useGroupStore } from '@/ui/stores/storeHooks';
import { GroupTargetScreen } from './GroupTargetScreen';

export const ScheduleRoomSelectionScreen = observer(function ScheduleRoomSelectionScreen() {
  const { t } = useTranslation();
  const groupStore = useGroupStore();
  return groupStore ? (
    <GroupTargetScreen
      title={t(tk.group_selection.room_selection.title)}
      groups={groupStore.roomsWithControllableDevices}
    />
  ) : null;
});
