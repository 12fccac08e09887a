import { observerFC } from '@/design-system';
import { DeviceIconViewController } from '@/ui/device-icons/DeviceIconViewController';
import { AppBarContent } from '@/ui/screen/AppBarContent';
import { useDeviceSelection } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';

/** Which device the page shows, and in which room it is. */
export const DeviceAppBarHeaderViewController = observerFC('DeviceAppBarHeaderVC', () => {
  const device = useDeviceSelection();
  if (!device) return null;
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
      subtitle={device.place.locationLabel}
      isError={device.place.isDeviceRoomPending}
    />
  );
});
