/*
 * Fills the app bar with the icon, name and whereabouts of the selected device. It takes no props:
 * the device comes from the selection, so without one the bar stays empty.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system';
import { DeviceIconViewController } from '@/ui/device-icons/DeviceIconViewController';
import { AppBarContent } from '@/ui/screen/AppBarContent';
import { useDeviceSelection } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';

/** Which device the page shows, and in which room it is. */
export const DeviceAppBarHeaderViewController = observerFC('DeviceAppBarHeaderVC', () => {
  const { t } = useTranslation();
  const device = useDeviceSelection();
  if (!device) return null;
  const { locationLabel, isDeviceRoomPending } = device.place;
  // Being unreachable wins the subtitle over the location. A pending room keeps its label, but it
  // is still marked as an error.
  const { isUnreachable } = device.reach;
  return (
    <AppBarContent
      icon={
        <DeviceIconViewController
          device={device}
          iconProps={{ useLightIcons: true }}
          testID={testIds.device.deviceItem(device.type)}
        />
      }
      title={device.name}
      // The bar has one line for it.
      subtitle={isUnreachable ? t(tk.device_settings.controls.unreachable) : locationLabel}
      isError={isDeviceRoomPending || isUnreachable}
    />
  );
});
