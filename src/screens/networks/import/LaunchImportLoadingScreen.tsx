import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import type { NetworkDocument } from '@/mesh/formats/networkDocument';
import { ResetAction, ResetActionNetworkManager } from '@/ui/navigation/resetActions';
import { useDisableBackGestureForScreen } from '@/ui/navigation/useDisableBackGestureForScreen';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { ErrorPlaceholder } from '@/ui/results/ImagePlaceholderWithSubtitle';
import { ScreenErrorView } from '@/ui/results/ScreenErrorView';
import { WarningButton } from '@/ui/screen/footerButtons';
import { useWithAdminPermissionsCallback } from '@/ui/screen/useWithAdminPermissionsCallback';
import { useAppStore, useNetworkStore } from '@/ui/stores/storeHooks';
import { NetworkImportProgressScreenView } from './NetworkImportProgressScreenView';
import { NetworkImportSuccessScreenView } from './NetworkImportSuccessScreenView';
import { useImportGuard } from './useImportGuard';
import { useShownImportStatus } from './useShownImportStatus';

const failed = () => ({ type: 'error', reason: 'unknown', errorDate: Date.now() }) as const;

/** Imports the network file that the phone has opened the app with. */
export const LaunchImportLoadingScreen = observer(function LaunchImportLoadingScreen() {
  const { t } = useTranslation();
  const { dispatch } = useRootNavigation();
  const appStore = useAppStore();
  const networkStore = useNetworkStore();
  const { appStartUrl } = networkStore;
  const status = useShownImportStatus();
  useDisableBackGestureForScreen();

  useEffect(() => {
    if (appStartUrl) {
      // Each file that comes is imported once, also the same one again.
      networkStore.setAppStartUrl(null);
      networkStore.processImport(appStartUrl);
    } else if (networkStore.importStatus.type === 'idle') {
      networkStore.setImportStatus(failed());
    }
  }, [appStartUrl, networkStore]);

  // A file needs no PIN, but it must not delete what is behind one.
  const replace = useWithAdminPermissionsCallback(
    (network: NetworkDocument) => networkStore.replaceNetworkById(network.meshUUID, network),
    () => networkStore.setImportStatus(failed()),
  );
  const toNetworks = () => {
    dispatch(ResetActionNetworkManager());
    networkStore.setImportStatus({ type: 'idle' });
  };
  const leave = useImportGuard({ onReplace: replace, whenFailed: (go) => go(toNetworks) });
  const finish = () => {
    appStore.onSelectMode('user');
    dispatch(ResetAction('TabDashboard'));
    networkStore.setImportStatus({ type: 'idle' });
  };

  if (status.type === 'success') return <NetworkImportSuccessScreenView onCloseScreen={finish} />;
  if (status.type !== 'error') {
    return <NetworkImportProgressScreenView title={t(tk.network_import.import.loading_title)} />;
  }
  const { title, subtitle } = tk.network_import.qr.error.import;
  const close = () => leave(toNetworks);
  return (
    <ScreenErrorView
      onCloseScreen={close}
      ErrorPlaceholderComponent={<ErrorPlaceholder title={t(title)} subtitle={t(subtitle)} />}
      ScreenFooterComponent={<WarningButton onPress={close}>{t(tk.common.error_fatal.button)}</WarningButton>}
    />
  );
});
