import type { Device } from '../../model/Device';
import { type DeviceOfKind, isOfKind } from '../DeviceOfKind';

export type EnoceanSwitch = DeviceOfKind<'enoceanSwitch' | 'enoceanDoubleSwitch'>;

export const isEnoceanSwitch = (device: Device): device is EnoceanSwitch =>
  isOfKind(device, 'enoceanSwitch', 'enoceanDoubleSwitch');
