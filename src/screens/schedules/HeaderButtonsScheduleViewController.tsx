/*
 * Builds the app bar menu of a single schedule: edit, delete and, in debug mode, a debug page. Its
 * entries lead to screens inside RootScheduleScreen and pass on the same schedule id. Editing
 * first goes through a check of admin permissions, and deletion through a question to the user,
 * while the debug entry navigates directly.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { AppBarButtonContainer, observerFC } from '@/design-system';
import type { Schedule } from '@/network/schedules/Schedule';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { PageMenu } from '@/ui/screen/PageMenu';
import { useAskToDelete } from '@/ui/screen/useAskToDelete';
import { useWithAdminPermissionsCallback } from '@/ui/screen/useWithAdminPermissionsCallback';
import { useNetworkStore } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';

/** The menu with all that can be done with a schedule. */
export const HeaderButtonsScheduleViewController = observerFC<{ schedule: Schedule }>(
  'HeaderButtonsScheduleVC',
  ({ schedule }) => {
    const { t } = useTranslation();
    const { navigate } = useRootNavigation();
    const { isDebugMode } = useNetworkStore().debug;
    const { menu } = testIds.schedule.actions;
    // Shared by the three targets, so that each page opens for the schedule of this menu.
    const params = { scheduleId: schedule.id };
    const edit = useWithAdminPermissionsCallback(() =>
      navigate('RootScheduleScreen', { screen: 'ScheduleSummaryScreen', params }),
    );
    const { title, description } = tk.schedule.delete;
    const askToDelete = useAskToDelete({ title: t(title), message: t(description) }, () => {
      // The deletion has to start before the progress page opens, because that page shows a fatal
      // error when the schedule has no process.
      schedule.startScheduleDeletion();
      navigate('RootScheduleScreen', { screen: 'ScheduleProgressScreen', params });
    });
    return (
      <AppBarButtonContainer>
        <PageMenu
          testID={menu.toggle}
          items={[
            { id: 'edit', title: t(tk.common.edit), image: 'gear', testID: menu.edit, onPress: edit },
            {
              id: 'delete',
              title: t(tk.common.delete),
              image: 'trash',
              attributes: { destructive: true },
              testID: menu.delete,
              onPress: askToDelete,
            },
            {
              id: 'debug',
              title: t(tk.schedule.debug.menu),
              image: 'gear',
              attributes: { hidden: !isDebugMode },
              testID: menu.debug,
              // The entry stays in the list outside debug mode and is merely hidden by its
              // attribute.
              onPress: () => navigate('RootScheduleScreen', { screen: 'ScheduleDebugScreen', params }),
            },
          ]}
        />
      </AppBarButtonContainer>
    );
  },
);
