import type { ComponentType } from 'react';
import { DeviceDetailFlapFitting } from './actuators/DeviceDetailFlapFitting';
import { DeviceDetailJungSocket } from './actuators/DeviceDetailJungSocket';
import { DeviceDetailLiftTV } from './actuators/DeviceDetailLiftTV';
import { DeviceDetailLightingPad } from './actuators/DeviceDetailLightingPad';
import { DeviceDetailLock } from './actuators/DeviceDetailLock';
import { DeviceDetailMotor } from './actuators/DeviceDetailMotor';
import { DeviceDetailOnOff } from './actuators/DeviceDetailOnOff';
import { DeviceDetailPermanentPower } from './actuators/DeviceDetailPermanentPower';
import { DeviceDetailConfiguration } from './boxes/DeviceDetailConfiguration';
import { DeviceDetailZentrio } from './boxes/DeviceDetailZentrio';
import { DeviceDetailFurnitureSensor } from './controls/DeviceDetailFurnitureSensor';
import { DeviceDetailFurnitureSwitch } from './controls/DeviceDetailFurnitureSwitch';
import { DeviceDetailJungSensor } from './controls/DeviceDetailJungSensor';
import { DeviceDetailRemote } from './controls/DeviceDetailRemote';
import { DeviceDetailRemoteEco } from './controls/DeviceDetailRemoteEco';
import { DeviceDetailWallSwitch } from './controls/DeviceDetailWallSwitch';
import {
  DeviceDetailLightingPadSensor,
  DeviceDetailSensor,
  DeviceDetailSteinelSensor,
} from './controls/sensorDetails';
import { DeviceDetailPlain } from './DeviceDetailPlain';
import type { DetailKind } from './detailKind';
import { EnoceanTeachInRedirect } from './EnoceanTeachInRedirect';
import { DeviceDetailLed } from './lights/DeviceDetailLed';
import { DeviceDetailLedHsl } from './lights/DeviceDetailLedHsl';
import { DeviceDetailLedMultiwhite } from './lights/DeviceDetailLedMultiwhite';

/** The content of `DeviceScreen` for each kind of device. */
export const detailViews: Readonly<Record<DetailKind, ComponentType<{ device: never }>>> = {
  flapFitting: DeviceDetailFlapFitting,
  portBox: DeviceDetailZentrio,
  box: DeviceDetailConfiguration,
  remote: DeviceDetailRemote,
  remoteEco: DeviceDetailRemoteEco,
  wallSwitch: DeviceDetailWallSwitch,
  furnitureSwitch: DeviceDetailFurnitureSwitch,
  light: DeviceDetailLed,
  tunableLight: DeviceDetailLedMultiwhite,
  colorLight: DeviceDetailLedHsl,
  gateway: DeviceDetailPlain,
  jungSocket: DeviceDetailJungSocket,
  furnitureSensor: DeviceDetailFurnitureSensor,
  jungSensor: DeviceDetailJungSensor,
  sensor: DeviceDetailSensor,
  steinelSensor: DeviceDetailSteinelSensor,
  lightingPadSensor: DeviceDetailLightingPadSensor,
  onOff: DeviceDetailOnOff,
  permanentPower: DeviceDetailPermanentPower,
  lift: DeviceDetailLiftTV,
  motor: DeviceDetailMotor,
  newEnoceanSwitch: EnoceanTeachInRedirect,
  lightingPad: DeviceDetailLightingPad,
  lock: DeviceDetailLock,
  other: DeviceDetailPlain,
};
