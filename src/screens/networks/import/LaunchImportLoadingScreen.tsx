import { useIsFocused } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import type { NetworkStore } from '@/network/networks/NetworkStore';
import { UnlockScreenView } from '@/ui/admin/UnlockScreenView';
import { ResetAction, ResetActionNetworkManager } from '@/ui/navigation/resetActions';
import { useDisableBackGestureForScreen } from '@/ui/navigation/useDisableBackGestureForScreen';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { ErrorPlaceholder } from '@/ui/results/ImagePlaceholderWithSubtitle';
import { ScreenErrorView } from '@/ui/results/ScreenErrorView';
import { WarningButton } from '@/ui/screen/footerButtons';
import { useAppStore, useNetworkStore } from '@/ui/stores/storeHooks';
import { importErrorTexts } from './importErrorTexts';
import { NetworkImportProgressScreenView } from './NetworkImportProgressScreenView';
import { NetworkImportSuccessScreenView } from './NetworkImportSuccessScreenView';
import { useImportGuard } from './useImportGuard';
import { useShownImportStatus } from './useShownImportStatus';

const failed = () => ({ type: 'error', reason: 'unknown', errorDate: Date.now() }) as const;

function importFile(networkStore: NetworkStore): void {
  const { appStartUrl, imports } = networkStore;
  if (!appStartUrl) return;
  // Each file that comes is imported once, also the same one again.
  networkStore.setAppStartUrl(null);
  imports.processImport(appStartUrl);
}

/** Imports the network file that the phone has opened the app with. */
export const LaunchImportLoadingScreen = observer(function LaunchImportLoadingScreen() {
  const { t } = useTranslation();
  const { dispatch, isFocused, addListener } = useRootNavigation();
  const appStore = useAppStore();
  const networkStore = useNetworkStore();
  const { appStartUrl, adminStore } = networkStore;
  const status = useShownImportStatus();
  const isInFront = useIsFocused();
  // A file takes the place of the home that is open.
  const isLocked = appStartUrl !== null && !adminStore.isAdminUser;
  useDisableBackGestureForScreen();
  // Whichever way somebody leaves, the file isn't offered again.
  useEffect(
    () => addListener('beforeRemove', () => networkStore.setAppStartUrl(null)),
    [addListener, networkStore],
  );

  useEffect(() => {
    // The PIN may have been typed for a page above.
    if (isLocked || !isInFront) return;
    if (appStartUrl) importFile(networkStore);
    else if (status.type === 'idle') networkStore.imports.setImportStatus(failed());
  }, [appStartUrl, isLocked, isInFront, networkStore, status.type]);

  /** Whoever lacks the PIN gets nowhere from the list of networks. */
  const exit = () =>
    dispatch(
      networkStore.hasActiveNetwork && !adminStore.isAdminUser
        ? ResetAction('TabDashboard')
        : ResetActionNetworkManager(),
    );
  const leave = useImportGuard({
    onReplace: (network, keepsRest) =>
      networkStore.imports.replaceNetworkById(network.meshUUID, network, keepsRest),
    whenFailed: (go) => go(exit),
  });
  const finish = () => {
    appStore.onSelectMode('user');
    dispatch(ResetAction('TabDashboard'));
  };

  if (isLocked) {
    return (
      <UnlockScreenView
        title={t(tk.network_manager.options.import.title)}
        reason={t(tk.network_import.import.unlock_description)}
        onClose={exit}
        // Somebody may have left the page before the PIN was checked.
        onPass={() => isFocused() && importFile(networkStore)}
      />
    );
  }
  if (status.type === 'success') return <NetworkImportSuccessScreenView onCloseScreen={finish} />;
  if (status.type !== 'error') {
    return <NetworkImportProgressScreenView title={t(tk.network_import.import.loading_title)} />;
  }
  const close = () => leave(exit);
  return (
    <ScreenErrorView
      onCloseScreen={close}
      ErrorPlaceholderComponent={<ErrorPlaceholder {...importErrorTexts(status, t)} />}
      ScreenFooterComponent={<WarningButton onPress={close}>{t(tk.common.error_fatal.button)}</WarningButton>}
    />
  );
});
