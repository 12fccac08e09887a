/*
 * Sends the choices for the buttons of a switch to the device, and asks about them when somebody
 * goes back without saving. The question uses the same save function as the button, so the checks
 * for migration and permission apply to both.
 */
import { useState } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import type { ButtonDevice } from '@/devices/parts/controls/ButtonControls';
import { useLeaveGuard } from '@/ui/navigation/useLeaveGuard';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { useAlert } from '@/ui/screen/useAlert';
import { useMigrationCheck } from '@/ui/screen/useMigrationCheck';
import { useWithAdminPermissionsCallback } from '@/ui/screen/useWithAdminPermissionsCallback';
import { useIsNetworkConnected } from '@/ui/stores/storeHooks';

/** Tells the switch what has been chosen for its buttons. */
export function useSaveButtons(device: ButtonDevice): () => void {
  const { navigate } = useRootNavigation();
  const save = useMigrationCheck(() => {
    // The configuration is started before the loading screen opens, so that screen finds it under
    // way.
    device.controls.onPressStartAllModuleConfiguration();
    navigate('RootSwitchAndRemoteScreen', {
      screen: 'SwitchLoadingScreen',
      params: { deviceId: device.id },
    });
  });
  return useWithAdminPermissionsCallback(save);
}

/** Whoever has chosen something for a button and goes back is asked once whether the switch should know. */
export function useAskToSaveButtons(device: ButtonDevice): void {
  const { t } = useTranslation();
  const alert = useAlert();
  const save = useSaveButtons(device);
  const isConnected = useIsNetworkConnected() ?? false;
  const { modules } = device.controls;
  // The initializer runs on the first render only, so this keeps what was open when the page
  // appeared: the target of a module with changes, or false for one without.
  const [openBefore] = useState(() => modules.map(({ hasChanges, target }) => hasChanges && target));
  // Choices left over from an earlier visit don't count, as their target is still the same object.
  // Modules are matched by index, so their order must not change while the page is open.
  const hasChosen = modules.some(
    ({ hasChanges, target }, index) => hasChanges && target !== openBefore[index],
  );
  const { title, description } = tk.device.wallswitch.unsaved;
  // Offline there is no guard at all, because saving needs the connection.
  useLeaveGuard(
    hasChosen && isConnected
      ? (leave, isGoingBack) => {
          // Only going back raises the question. Other ways of leaving pass at once, among them
          // moving on to another screen.
          if (!isGoingBack) return leave();
          alert({
            title: t(title),
            message: t(description),
            buttons: [
              { text: t(tk.common.cancel), style: 'cancel' },
              { text: t(tk.device_config.after_setup_quick_group.skip_button), onPress: () => leave() },
              { text: t(tk.common.save), onPress: () => save() },
            ],
          });
        }
      : undefined,
  );
}
