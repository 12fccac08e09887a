import { observerFC } from '@/design-system';
import type { Device } from '@/devices/model/Device';
import { useIsNetworkConnected } from '@/ui/stores/storeHooks';
import { RestoreDeviceRoomView } from './RestoreDeviceRoomView';
import { RoomDeviceListItemView } from './RoomDeviceListItemView';
import { usePartCountLabel } from './usePartCountLabel';

/** A device of a room. One that doesn't follow the room yet is told again here, and the parts of a box with the box. */
export const RoomDeviceViewController = observerFC<{ device: Device }>('RoomDeviceVC', ({ device }) => {
  const isConnected = useIsNetworkConnected() ?? false;
  const countLabel = usePartCountLabel(device);
  const { isDeviceRoomPending } = device.place;
  const box = (device.node.primaryDevice ?? device).place;
  return (
    <RoomDeviceListItemView
      device={device}
      isError={isDeviceRoomPending}
      countLabel={countLabel}
      rightDetail={
        isDeviceRoomPending || box.repair ? (
          <RestoreDeviceRoomView
            status={isDeviceRoomPending ? (box.repair?.state.type ?? 'idle') : 'success'}
            disabled={!isConnected}
            onPress={() => box.onPressRestoreRoom()}
          />
        ) : null
      }
    />
  );
});
