/*
 * Shows how the reconfiguration of the parent device goes, in the shared
 * ReconfigurationScreenView, and decides where the user goes once it ends. The devices handed to
 * showResult are searched for a switch, whose id the scan page needs. Giving up is passed on to
 * the configuration store.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system';
import { isEnoceanSwitch } from '@/devices/families/enocean/isEnoceanSwitch';
import { ResetAction, ResetCurrentStack } from '@/ui/navigation/resetActions';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { useEnoceanConfigurationStore } from '@/ui/stores/storeHooks';
import { ReconfigurationScreenView } from '../device-config/ReconfigurationScreenView';

/** Follows a box that learns to hear switches. */
export const EnoceanLoadingScreen = observerFC('EnoceanLoadingScreen', () => {
  const { t } = useTranslation();
  const { dispatch } = useRootNavigation();
  const store = useEnoceanConfigurationStore();
  const { almost, ready } = tk.enocean.parent;
  return (
    <ReconfigurationScreenView
      success={{ title: t(almost), subtitle: t(ready), button: t(tk.common.next) }}
      onGiveUp={() => store.cancelReconfiguration()}
      showResult={({ devices }) => {
        // The first switch found wins. If there is none, device is undefined and the user lands on
        // the device tab instead of on a scan page without an id.
        const device = devices.find(isEnoceanSwitch);
        dispatch(
          device
            ? ResetCurrentStack([{ name: 'EnoceanScanQRScreen', params: { deviceId: device.id } }])
            : ResetAction('TabDevices'),
        );
      }}
    />
  );
});
