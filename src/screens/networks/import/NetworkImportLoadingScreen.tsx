/*
 * Shows how an import that was started before this page stands: running, done or failed. The
 * import guard covers the case where an existing network is to be replaced, and its answer goes
 * back to the store. Success leads to the dashboard in user mode, and an error leads back to the
 * page before.
 */
import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { ResetAction } from '@/ui/navigation/resetActions';
import { useDisableBackGestureForScreen } from '@/ui/navigation/useDisableBackGestureForScreen';
import { useRootSettingsNavigation } from '@/ui/navigation/useRootNavigation';
import { useLogger } from '@/ui/screen/useLogger';
import { useAppStore, useNetworkStore } from '@/ui/stores/storeHooks';
import { NetworkImportErrorScreenView } from './importErrorViews';
import { NetworkImportProgressScreenView } from './NetworkImportProgressScreenView';
import { NetworkImportSuccessScreenView } from './NetworkImportSuccessScreenView';
import { useImportGuard } from './useImportGuard';
import { useShownImportStatus } from './useShownImportStatus';

/** Follows the import of a file that the user has picked. */
export const NetworkImportLoadingScreen = observer(function NetworkImportLoadingScreen() {
  const { t } = useTranslation();
  const logger = useLogger('NetworkImportLoadingScreen');
  const { dispatch, goBack } = useRootSettingsNavigation();
  const appStore = useAppStore();
  const networkStore = useNetworkStore();
  const status = useShownImportStatus();
  useDisableBackGestureForScreen();
  useImportGuard({
    // The incoming network names its own target: its meshUUID tells the store which network to
    // replace.
    onReplace: (network, keepsRest) =>
      networkStore.imports.replaceNetworkById(network.meshUUID, network, keepsRest),
  });

  // Whoever leaves the page for home gets there by this, too: it may run twice.
  const finish = () => {
    logger.debug('on press continue');
    appStore.onSelectMode('user');
    dispatch(ResetAction('TabDashboard'));
    // The store outlives this page, so the finished status is cleared there.
    networkStore.imports.setImportStatus({ type: 'idle' });
  };
  const close = () => {
    // This asks the store at the moment of the press, not the status that was rendered. If the
    // error is gone by then, the press does nothing.
    if (networkStore.imports.uiIsImportError) goBack();
  };

  if (status.type === 'success') return <NetworkImportSuccessScreenView onCloseScreen={finish} />;
  // Any status besides success and error counts as still running, 'idle' included.
  if (status.type !== 'error') {
    return <NetworkImportProgressScreenView title={t(tk.network_import.import.loading_title)} />;
  }
  return <NetworkImportErrorScreenView status={status} onCloseScreen={close} />;
});
