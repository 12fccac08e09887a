import { isOfKind } from '@/devices/families/DeviceOfKind';
import type { Device } from '@/devices/model/Device';
import type { PicturedSwitch } from '@/ui/switch-views/switchFaces';

/** What the picture of a switch depends on. */
export const picturedSwitch = (device: Device): PicturedSwitch =>
  isOfKind(device, 'jungSwitch', 'jungDoubleSwitch')
    ? { type: device.type, layout: device.controls.layout }
    : { type: device.type };
