/*
 * Lists the devices that the device store offers as proxies and puts the chosen one into the
 * configuration store. From there two ways lead on: a device that needs to be reconfigured goes
 * through the loading page, any other gets its switch at once and the scan page opens. Each row
 * works out for itself whether it can be chosen.
 */
import { getEnoceanSlots } from '@/catalogue/deviceTypes';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS, observerFC } from '@/design-system';
import { isEnoceanSwitch } from '@/devices/families/enocean/isEnoceanSwitch';
import type { Device } from '@/devices/model/Device';
import { ListItemDeviceIcon } from '@/ui/device-icons/ListItemDeviceButton';
import { NetworkToastViewController } from '@/ui/feedback/NetworkToastViewController';
import { DeviceListItemViewController } from '@/ui/lists/DeviceListItemViewController';
import { ResetCurrentStack } from '@/ui/navigation/resetActions';
import { useEnoceanNavigation } from '@/ui/navigation/useRootNavigation';
import { Screen } from '@/ui/screen/Screen';
import { ScreenFlatCustomList } from '@/ui/screen/ScreenFlatCustomList';
import { useDeviceStore, useEnoceanConfigurationStore, useIsNetworkConnected } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { Explanation } from './Explanation';

/** Which device is to hear the switch, and to speak for it in the network. */
export const EnoceanParentScreen = observerFC('EnoceanParentScreen', () => {
  const { t } = useTranslation();
  const { navigate, dispatch, isFocused } = useEnoceanNavigation();
  const store = useEnoceanConfigurationStore();
  const choose = (device: Device) => {
    // A second press finds the page covered, or gone.
    if (!isFocused()) return;
    // Has to come first: neither enableEnoceanProxy nor addEnoceanSwitchToProxy is told the
    // device, so both depend on what the store holds.
    store.setProxy(device);
    // On this way no switch is added here and no id is passed on. The loading page looks for the
    // switch among the devices it gets at the end.
    if (store.enableEnoceanProxy().needsToBeReconfigured) return navigate('EnoceanLoadingScreen');
    const deviceId = store.addEnoceanSwitchToProxy();
    // The new stack holds the scan page alone, so going back doesn't lead to this list, where
    // another press would add a switch once more.
    dispatch(ResetCurrentStack([{ name: 'EnoceanScanQRScreen', params: { deviceId } }]));
  };
  return (
    <Screen
      title={t(tk.enocean.parent.title)}
      variant="center-aligned"
      modal={isIOS}
      ScreenOverlayContent={<NetworkToastViewController />}
    >
      <ScreenFlatCustomList
        data={useDeviceStore()?.enoceanProxies ?? []}
        ListHeaderComponent={<Explanation>{t(tk.enocean.parent.description)}</Explanation>}
        renderItem={({ item }) => <ParentDeviceViewController device={item} onPressDevice={choose} />}
      />
    </Screen>
  );
});

/**
 * Made once, outside the component, so that each render hands the icon the same object.
 */
const plainIcon = { useLightIcons: false };

interface ParentDeviceProps {
  device: Device;
  onPressDevice: (device: Device) => void;
}

/** A device hears one switch at most. */
const ParentDeviceViewController = observerFC<ParentDeviceProps>(
  'ParentDeviceVC',
  ({ device, onPressDevice }) => {
    const { t } = useTranslation();
    // As long as the state of the connection is unknown, it counts as not connected and the row
    // stays disabled.
    const isConnected = useIsNetworkConnected() ?? false;
    const { node, type } = device;
    // Looks through all devices of the node and not just the listed one, as the switch is a device
    // of its own beside it.
    const hasSwitch = node.devices.some(isEnoceanSwitch);
    // One reason is enough. A connected device with its setup complete that already has a switch
    // shows a count of 1 and can't be pressed; without the switch it shows 0 and can.
    const isDisabled = !isConnected || !node.setupComplete || hasSwitch;
    return (
      <DeviceListItemViewController
        device={device}
        inactive
        // A press on it chooses the device, too, and doesn't switch it.
        leftDetail={
          <ListItemDeviceIcon inactive disabled={isDisabled} deviceType={type} iconProps={plainIcon} />
        }
        secondary={t(tk.enocean.parent.count, {
          enocean: hasSwitch ? 1 : 0,
          slot: getEnoceanSlots(type),
        })}
        disabled={isDisabled}
        testID={testIds.enocean.parent}
        onPressDevice={onPressDevice}
      />
    );
  },
);
