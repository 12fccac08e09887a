import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { ResetAction } from '@/ui/navigation/resetActions';
import { useDisableBackGestureForScreen } from '@/ui/navigation/useDisableBackGestureForScreen';
import { useRootSettingsNavigation } from '@/ui/navigation/useRootNavigation';
import { ScreenSuccessView } from '@/ui/results/ScreenSuccessView';
import { useAppStore, useNetworkStore } from '@/ui/stores/storeHooks';
import { NetworkDownloadErrorScreenView, NetworkImportErrorScreenView } from './importErrorViews';
import { NetworkImportProgressScreenView } from './NetworkImportProgressScreenView';
import { useImportGuard } from './useImportGuard';

/** Follows a prepared network from the service that keeps it onto the phone. */
export const QRScannerLoadingScreen = observer(function QRScannerLoadingScreen() {
  const { t } = useTranslation();
  const { dispatch } = useRootSettingsNavigation();
  const appStore = useAppStore();
  const networkStore = useNetworkStore();
  useDisableBackGestureForScreen();

  const status = networkStore.imports.uiIsImportError
    ? 'import failed'
    : networkStore.imports.downloadStatus.type;
  /** The page stays what it was while it goes away. */
  const shown = useRef(status);
  if (status !== 'idle') shown.current = status;

  const reset = () => {
    networkStore.imports.setDownloadStatus({ type: 'idle' });
    networkStore.imports.setImportStatus({ type: 'idle' });
  };
  const leave = useImportGuard({
    onReplace: async (network, keepsRest) => {
      await networkStore.imports.replaceNetworkById(network.meshUUID, network, keepsRest);
      if (networkStore.imports.importStatus.type === 'success')
        networkStore.imports.setDownloadStatus({ type: 'success' });
    },
    whenFailed: (go) => {
      go();
      reset();
    },
  });
  const close = () => {
    leave();
    reset();
  };
  const finish = () => {
    appStore.onSelectMode('user');
    dispatch(ResetAction('TabDashboard'));
    reset();
  };
  const retry = () => {
    networkStore.imports.setImportStatus({ type: 'idle' });
    networkStore.imports.retryDownload();
  };

  const { loading_title, success_description } = tk.network_import.qr;
  switch (shown.current) {
    case 'success':
      return (
        <ScreenSuccessView
          title={t(tk.common.success)}
          subtitle={t(success_description)}
          onPressSuccess={finish}
          onBack={finish}
        />
      );
    case 'import failed':
      return <NetworkImportErrorScreenView onCloseScreen={close} />;
    case 'error':
      return <NetworkDownloadErrorScreenView onCloseScreen={close} onPressRetry={retry} />;
    default:
      return <NetworkImportProgressScreenView title={t(loading_title)} />;
  }
});
