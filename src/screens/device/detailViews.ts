import type { ComponentType } from 'react';
import { DeviceDetailPlain } from './DeviceDetailPlain';
import type { DetailKind } from './detailKind';
import { EnoceanTeachInRedirect } from './EnoceanTeachInRedirect';

/** The content of `DeviceScreen` for each kind of device. */
export const detailViews: Readonly<Record<DetailKind, ComponentType<{ device: never }>>> = {
  flapFitting: DeviceDetailPlain,
  portBox: DeviceDetailPlain,
  box: DeviceDetailPlain,
  remote: DeviceDetailPlain,
  remoteEco: DeviceDetailPlain,
  wallSwitch: DeviceDetailPlain,
  furnitureSwitch: DeviceDetailPlain,
  light: DeviceDetailPlain,
  tunableLight: DeviceDetailPlain,
  colorLight: DeviceDetailPlain,
  gateway: DeviceDetailPlain,
  jungSocket: DeviceDetailPlain,
  furnitureSensor: DeviceDetailPlain,
  jungSensor: DeviceDetailPlain,
  sensor: DeviceDetailPlain,
  steinelSensor: DeviceDetailPlain,
  lightingPadSensor: DeviceDetailPlain,
  onOff: DeviceDetailPlain,
  permanentPower: DeviceDetailPlain,
  lift: DeviceDetailPlain,
  motor: DeviceDetailPlain,
  newEnoceanSwitch: EnoceanTeachInRedirect,
  lightingPad: DeviceDetailPlain,
  lock: DeviceDetailPlain,
  other: DeviceDetailPlain,
};
