import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { Divider, MaterialListContainer, observerFC, useTheme } from '@/design-system';
import type { Network } from '@/network/networks/Network';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { useWithAdminPermissionsCallback } from '@/ui/screen/useWithAdminPermissionsCallback';
import { UnreadableDevicesBox } from '../UnreadableDevicesBox';
import { DashboardChecklistItem } from './DashboardChecklistItem';
import { SetupEmptyView } from './SetupEmptyView';
import { SetupSummaryView } from './SetupSummaryView';
import { useChecklist } from './useChecklist';

export const TabSetupViewController = observerFC<{ network: Network }>('TabSetupVC', ({ network }) => {
  const { t } = useTranslation();
  const { tokens, spacing } = useTheme();
  const { navigate } = useRootNavigation();
  const finish = useWithAdminPermissionsCallback(() =>
    navigate('RootSettingsScreen', { screen: 'NetworkProjectExportScreen' }),
  );
  const checklist = useChecklist(network);
  const { devices, setupUIController: setup } = network.deviceStore;
  return (
    <ScreenScrollView>
      <UnreadableDevicesBox />
      <SetupSummaryView
        deviceCount={devices.length}
        roomCount={network.groupStore.roomGroups.length}
        counts={setup.categoryCounts}
        isDone={setup.isSetupCompleted}
        onPressDetails={() => navigate('SetupSummaryScreen')}
        onPressFinish={() => finish()}
      />
      <Divider style={{ backgroundColor: tokens['md.sys.color.surface-variant'], marginTop: spacing(2) }} />
      {devices.length > 0 ? (
        <MaterialListContainer title={t(tk.setup.checklist_title)}>
          {checklist.map(({ icon, ...item }) => (
            <DashboardChecklistItem key={icon} icon={icon} {...item} />
          ))}
        </MaterialListContainer>
      ) : (
        <SetupEmptyView />
      )}
    </ScreenScrollView>
  );
});
