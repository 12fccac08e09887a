/*
 * Returns a function that asks for confirmation, forgets the network and reports the result. It
 * refuses at once if only one network is left. On success it resets the navigation to the success
 * page, otherwise it shows an alert.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { ResetAction } from '@/ui/navigation/resetActions';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { useAlert } from '@/ui/screen/useAlert';
import { useWithAdminPermissionsCallback } from '@/ui/screen/useWithAdminPermissionsCallback';
import { useNetworkStore } from '@/ui/stores/storeHooks';

/** Asks whether the phone is to forget a network, and says how that went. */
export function useForgetNetworkDialog({ id, name }: { id: string; name: string }, onConfirm?: () => void) {
  const { t } = useTranslation();
  const alert = useAlert();
  const { dispatch } = useRootNavigation();
  const networkStore = useNetworkStore();
  const { title, description_extended, button, error, only_one } = tk.network_settings.forget;

  // Used both for the refusal up front and for a failure afterwards; only the message differs.
  const refuse = (message: string) =>
    alert({ title: t(error.title), message, buttons: [{ text: t(tk.common.done) }] });
  const forget = async () => {
    // Runs only after the user has confirmed, so cancelling leaves the caller's dialog open.
    onConfirm?.();
    await networkStore.forgetNetworkAndActivateNext(id);
    // Success is read from the list and not from the call above: the network must no longer be
    // found under its id.
    if (!networkStore.list.getNetworkOverviewById(id)) {
      dispatch(ResetAction('TabSetup', [{ name: 'NetworkForgetSuccessScreen' }]));
      return;
    }
    refuse(t(error.description));
  };
  return useWithAdminPermissionsCallback(() => {
    // Counted at the moment of the press, so networks added or removed since the last render are
    // taken into account.
    if (networkStore.list.networks.length === 1) return refuse(t(only_one));
    alert({
      title: t(title),
      message: t(description_extended, { name }),
      buttons: [
        { text: t(button.cancel), style: 'cancel' },
        { text: t(button.confirm), style: 'destructive', onPress: forget },
      ],
      options: { cancelable: true },
    });
  });
}
