import type { ComponentType } from 'react';
import type { DeviceKind } from '@/catalogue/DeviceKind';
import type { DeviceOfKind } from '@/devices/families/DeviceOfKind';
import { DeviceDetailFlapFitting } from './actuators/DeviceDetailFlapFitting';
import { DeviceDetailJungSocket } from './actuators/DeviceDetailJungSocket';
import { DeviceDetailLiftTV } from './actuators/DeviceDetailLiftTV';
import { DeviceDetailLightingPad } from './actuators/DeviceDetailLightingPad';
import { DeviceDetailClosingLock, DeviceDetailLock } from './actuators/DeviceDetailLock';
import { DeviceDetailMotor } from './actuators/DeviceDetailMotor';
import { DeviceDetailOnOff } from './actuators/DeviceDetailOnOff';
import { DeviceDetailPermanentPower } from './actuators/DeviceDetailPermanentPower';
import { DeviceDetailBox } from './boxes/DeviceDetailBox';
import { DeviceDetailEnoceanSwitch } from './controls/DeviceDetailEnoceanSwitch';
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
import { DeviceDetailGateway } from './gateway/DeviceDetailGateway';
import { DeviceDetailBulb } from './lights/DeviceDetailBulb';
import { DeviceDetailCurtain } from './lights/DeviceDetailCurtain';
import { DeviceDetailLed } from './lights/DeviceDetailLed';
import { DeviceDetailLedHsl } from './lights/DeviceDetailLedHsl';
import { DeviceDetailLedMultiwhite } from './lights/DeviceDetailLedMultiwhite';

/** The content of `DeviceScreen` for each kind of device. */
export const detailViews: { readonly [Kind in DeviceKind]: ComponentType<{ device: DeviceOfKind<Kind> }> } = {
  light: DeviceDetailLed,
  controlledLight: DeviceDetailLed,
  tunableLight: DeviceDetailLedMultiwhite,
  otherTunableLight: DeviceDetailLedMultiwhite,
  curtain: DeviceDetailCurtain,
  colorLight: DeviceDetailLedHsl,
  colorBulb: DeviceDetailBulb,
  leggera: DeviceDetailLedMultiwhite,
  padDownlight: DeviceDetailLedMultiwhite,
  padUplight: DeviceDetailLedMultiwhite,

  portBox: DeviceDetailBox,
  ombrix: DeviceDetailBox,
  box: DeviceDetailBox,
  tunableDriver: DeviceDetailBox,
  relayDriver: DeviceDetailBox,
  lightingPad: DeviceDetailLightingPad,
  flapFitting: DeviceDetailFlapFitting,

  lift: DeviceDetailLiftTV,
  motor: DeviceDetailMotor,
  lock: DeviceDetailLock,
  closingLock: DeviceDetailClosingLock,
  permanentPower: DeviceDetailPermanentPower,
  socket: DeviceDetailOnOff,
  socketActuator: DeviceDetailOnOff,
  wallControllerActuator: DeviceDetailOnOff,
  ledvanceSocket: DeviceDetailOnOff,
  jungSocket: DeviceDetailJungSocket,
  jungRelay: DeviceDetailOnOff,

  wallSwitch: DeviceDetailWallSwitch,
  wallSwitchUS: DeviceDetailWallSwitch,
  modernWallSwitch: DeviceDetailWallSwitch,
  multiSensor: DeviceDetailWallSwitch,
  wallController: DeviceDetailWallSwitch,
  pushButton: DeviceDetailWallSwitch,
  enoceanSwitch: DeviceDetailEnoceanSwitch,
  enoceanDoubleSwitch: DeviceDetailEnoceanSwitch,
  jungSwitch: DeviceDetailWallSwitch,
  jungDoubleSwitch: DeviceDetailWallSwitch,
  remote: DeviceDetailRemote,
  remoteEco: DeviceDetailRemoteEco,
  furnitureSwitch: DeviceDetailFurnitureSwitch,

  switchInput: DeviceDetailSensor,
  dimmerInput: DeviceDetailSensor,
  motionInput: DeviceDetailSensor,
  leggeraSwitch: DeviceDetailSensor,
  leggeraSlider: DeviceDetailSensor,
  ombrixSwitch: DeviceDetailPlain,
  ombrixMotion: DeviceDetailPlain,
  button: DeviceDetailPlain,
  level: DeviceDetailPlain,
  furnitureSensor: DeviceDetailFurnitureSensor,
  batteryFurnitureSensor: DeviceDetailFurnitureSensor,
  steinelSensor: DeviceDetailSteinelSensor,
  jungMotionSensor: DeviceDetailJungSensor,
  padSensor: DeviceDetailLightingPadSensor,

  gateway: DeviceDetailGateway,
  other: DeviceDetailBox,
};
