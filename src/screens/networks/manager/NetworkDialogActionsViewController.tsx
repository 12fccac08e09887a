/*
 * Connects the buttons for one network to the stores: connect, archive, share and forget. The
 * parent passes the network, the mode to open it in and onDone, which ends the surrounding dialog.
 * Connecting and archiving call onDone before their work starts, sharing calls it once the share
 * has settled, and forgetting leaves it to the hook. Connecting ends with a mode switch and a
 * navigation reset.
 */
import { observer } from 'mobx-react-lite';
import type { AppSettings } from '@/core/app-settings/appSettings';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import type { NetworkOverviewModel } from '@/network/networks/NetworkOverviewModel';
import { ResetAction } from '@/ui/navigation/resetActions';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { useAlert } from '@/ui/screen/useAlert';
import { useSave } from '@/ui/screen/useSave';
import { useShareNetwork } from '@/ui/screen/useShareNetwork';
import { useWithAdminPermissionsCallback } from '@/ui/screen/useWithAdminPermissionsCallback';
import { NetworkActions } from '@/ui/settings-header/NetworkActions';
import { useAppStore, useNetworkStore } from '@/ui/stores/storeHooks';
import { useForgetNetworkDialog } from './useForgetNetworkDialog';

interface NetworkDialogActionsViewControllerProps {
  network: NetworkOverviewModel;
  /** In which the network opens. */
  appMode: AppSettings['appMode'];
  /**
   * Whether this network is the one already open. It decides between reconnecting and opening.
   */
  active: boolean;
  onDone: () => void;
}

export const NetworkDialogActionsViewController = observer(function NetworkDialogActionsViewController({
  network,
  appMode,
  active,
  onDone,
}: NetworkDialogActionsViewControllerProps) {
  const { t } = useTranslation();
  const alert = useAlert();
  const { dispatch } = useRootNavigation();
  const appStore = useAppStore();
  const networkStore = useNetworkStore();
  const { save } = useSave();
  const share = useShareNetwork();
  // Read once per render, so the handlers keep working with this id after onDone has cleared the
  // selection.
  const { id, isArchived } = network;

  // A network that is already open only has its link told to connect, and nothing waits for the
  // outcome. Another one has to be opened first, and the rest runs only if that succeeds.
  const connect = useWithAdminPermissionsCallback(async () => {
    onDone();
    if (active) networkStore.networkActive?.link.connect();
    else if (!(await networkStore.openNetworkById(id))) {
      // The network couldn't be opened, so the app's mode and the current page stay as they are.
      const { title, description } = tk.network_manager.open_error;
      alert({ title: t(title), message: t(description), buttons: [{ text: t(tk.common.done) }] });
      return;
    }
    // The mode is set before the reset, so that the first tab shown is already drawn in it: 'user'
    // leads to TabDashboard, 'project' to TabSetup.
    appStore.onSelectMode(appMode);
    dispatch(ResetAction(appMode === 'user' ? 'TabDashboard' : 'TabSetup'));
  }, onDone);
  const forget = useForgetNetworkDialog(network, onDone);

  return (
    <NetworkActions
      isConnected={active}
      isArchived={isArchived}
      onPressForget={() => forget()}
      onPressArchive={() => {
        // The flag for the save below is the opposite of the one rendered, so one button both
        // archives and brings back.
        onDone();
        void save(() => networkStore.list.archiveNetworkById(id, !isArchived));
      }}
      onPressShare={() => void share(() => networkStore.shareNetworkById(id)).finally(onDone)}
      onPressConnect={() => connect()}
    />
  );
});
