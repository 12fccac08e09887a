import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { illustrations } from '@/ui/pictures/illustrations';
import { useMigrationCheck } from '@/ui/screen/useMigrationCheck';
import { useWithAdminPermissionsCallback } from '@/ui/screen/useWithAdminPermissionsCallback';
import { useActiveNetwork } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { ListTab } from './ListTab';
import { ScheduleListItemViewController } from './ScheduleListItemViewController';

export const TabSchedules = observer(function TabSchedulesScreen() {
  const { t } = useTranslation();
  const { navigate } = useRootNavigation();
  // While a network is being left, its tabs are still there.
  const scheduleStore = useActiveNetwork()?.scheduleStore;
  const addSchedule = useWithAdminPermissionsCallback(
    useMigrationCheck(() => navigate('RootScheduleScreen')),
  );
  const hasDevices = scheduleStore?.hasSchedulableDevices ?? false;
  const { schedules_empty_placeholder_title, schedules_empty_placeholder_title_no_devices } = tk.tab;
  return (
    <ListTab
      title={t(tk.home.tabs_title.schedules)}
      items={scheduleStore?.scheduleList ?? []}
      renderItem={(schedule) => <ScheduleListItemViewController schedule={schedule} />}
      isAddAvailable={hasDevices}
      addLabel={t(tk.home.fab_button.schedule)}
      addTestID={testIds.schedule.create}
      onAdd={() => addSchedule()}
      empty={{
        image: illustrations.empty.schedule,
        title: t(
          hasDevices ? schedules_empty_placeholder_title : schedules_empty_placeholder_title_no_devices,
        ),
        button: t(tk.schedule.creating.button_title),
      }}
    />
  );
});
