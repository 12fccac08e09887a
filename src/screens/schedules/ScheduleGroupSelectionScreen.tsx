/*
 * Offers the groups of the network as targets of a schedule, and leaves the selection itself to
 * GroupTargetScreen. It renders nothing without a group store; an empty list gets its own title
 * and description.
 */
import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { useGroupStore } from '@/ui/stores/storeHooks';
import { GroupTargetScreen } from './GroupTargetScreen';

export const ScheduleGroupSelectionScreen = observer(function ScheduleGroupSelectionScreen() {
  const { t } = useTranslation();
  const groupStore = useGroupStore();
  const { title, no_group } = tk.group_selection;
  return groupStore ? (
    <GroupTargetScreen
      title={t(title)}
      groups={groupStore.listData}
      whenEmpty={{ title: t(no_group.found), description: t(no_group.found_description) }}
    />
  ) : null;
});
