/*
 * Shows the download of a scanned network and its import as one process. The store keeps a status
 * for each, and the page folds them into one that picks the view. A finished import leads to the
 * dashboard in user mode, while an error leads back to the page before or, for a failed download,
 * to another try.
 */
import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { ResetAction } from '@/ui/navigation/resetActions';
import { useDisableBackGestureForScreen } from '@/ui/navigation/useDisableBackGestureForScreen';
import { useRootSettingsNavigation } from '@/ui/navigation/useRootNavigation';
import { useAppStore, useNetworkStore } from '@/ui/stores/storeHooks';
import { NetworkDownloadErrorScreenView, NetworkImportErrorScreenView } from './importErrorViews';
import { NetworkImportProgressScreenView } from './NetworkImportProgressScreenView';
import { NetworkImportSuccessScreenView } from './NetworkImportSuccessScreenView';
import { useImportGuard } from './useImportGuard';

/** Follows a prepared network from the service that keeps it onto the phone. */
export const QRScannerLoadingScreen = observer(function QRScannerLoadingScreen() {
  const { t } = useTranslation();
  const { dispatch, goBack } = useRootSettingsNavigation();
  const appStore = useAppStore();
  const { imports } = useNetworkStore();
  const { importStatus, downloadStatus } = imports;
  useDisableBackGestureForScreen();

  const isWrongCode = downloadStatus.type === 'error' && downloadStatus.reason === 'wrongCode';
  // The import error is asked first because the download may have succeeded by then. A download
  // status of 'success' with a failed import gives 'import failed', not the success page.
  const status = imports.uiIsImportError ? 'import failed' : downloadStatus.type;
  useImportGuard({
    onReplace: async (network, keepsRest) => {
      await imports.replaceNetworkById(network.meshUUID, network, keepsRest);
      // This page takes success from the download status, so a replacement that went well has to
      // be noted there too. The import status is read from the store again, because the one from
      // the render predates the wait.
      if (imports.importStatus.type === 'success') imports.setDownloadStatus({ type: 'success' });
    },
  });
  const finish = () => {
    appStore.onSelectMode('user');
    dispatch(ResetAction('TabDashboard'));
  };

  const { loading_title, success_description } = tk.network_import.qr;
  switch (status) {
    case 'success':
      return <NetworkImportSuccessScreenView subtitle={t(success_description)} onCloseScreen={finish} />;
    case 'import failed':
      return <NetworkImportErrorScreenView status={importStatus} onCloseScreen={goBack} />;
    case 'error':
      return (
        <NetworkDownloadErrorScreenView
          isWrongCode={isWrongCode}
          onCloseScreen={goBack}
          onPressRetry={() => imports.retryDownload()}
        />
      );
    // Whatever is neither finished nor failed shows as progress, 'idle' included.
    default:
      return <NetworkImportProgressScreenView title={t(loading_title)} />;
  }
});
