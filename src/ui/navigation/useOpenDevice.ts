import { isEnoceanSwitch } from '@/devices/families/enocean/isEnoceanSwitch';
import type { Device } from '@/devices/model/Device';
import { useActiveNetwork } from '../stores/storeHooks';
import { useRootNavigation } from './useRootNavigation';

/** Opens the page of a device. One that isn't ready yet has a page that finishes its set-up. */
export function useOpenDevice(): (device: Device, from?: { groupId: string }) => void {
  const { navigate } = useRootNavigation();
  const network = useActiveNetwork();
  return (device, from) => {
    const { id: deviceId, node } = device;
    if (!node.setupComplete) return navigate('UnconfiguredDeviceScreen', { deviceId });
    const isTaughtIn = !isEnoceanSwitch(device) || device.own.isTeachedIn;
    if (!isTaughtIn && network?.isMigrationRequired) return navigate('RootMigrationScreen');
    navigate('DeviceScreen', { deviceId, ...from });
  };
}
