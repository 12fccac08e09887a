/*
 * Puts a button for the tunable white below the brightness control, then the advanced and the edit
 * section. They are children of DeviceDetailLed, which brings the frame and the slider; the button
 * hands on only the device id.
 */
import type { Device } from '@/devices/model/Device';
import { ActionSelectionButtonTunable } from '@/ui/controls/actionSelectionButtons';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { DeviceDetailEdit } from '../frame/DeviceDetailEdit';
import { DeviceDetailAdvanced } from './DeviceDetailAdvanced';
import { DeviceDetailLed } from './DeviceDetailLed';

/** A light whose white goes from warm to cold. */
export function DeviceDetailLedMultiwhite({ device }: { device: Device }) {
  const { navigate } = useRootNavigation();
  return (
    <DeviceDetailLed device={device}>
      <ActionSelectionButtonTunable
        onPress={() => navigate('DeviceControlTunableScreen', { deviceId: device.id })}
      />
      <DeviceDetailAdvanced />
      <DeviceDetailEdit />
    </DeviceDetailLed>
  );
}
