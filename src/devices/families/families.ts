import type { DeviceKind } from '@/catalogue/DeviceKind';
import {
  closingLock,
  flapFitting,
  lift,
  lock,
  motor,
  relayWithSwitch,
  socket,
  switched,
} from './actuators/actuators';
import { batteryButton, batteryMotionDetector, box, button } from './boxes';
import {
  batteryFurnitureSensor,
  furnitureSensor,
  furnitureSwitch,
  input,
  modernWallSwitch,
  pushButton,
  remote,
  remoteEco,
  steinelSensor,
  wallController,
  wallSwitch,
  wallSwitchUS,
} from './controls';
import { enoceanSwitch } from './enocean/enoceanSwitch';
import type { Family } from './Family';
import { gatewayFamily } from './gateway/gatewayFamily';
import { jungMotionSensor, jungRelay, jungSocket, jungSwitch } from './jung/jungDevices';
import { colorBulb } from './lights/colorBulb';
import { leggera } from './lights/leggera';
import { colorLight, light, tunableLight } from './lights/lights';

/** What each kind of device is. */
export const families = {
  light,
  controlledLight: light,
  tunableLight,
  otherTunableLight: box,
  curtain: box,
  colorLight,
  colorBulb,
  leggera,
  padDownlight: tunableLight,
  padUplight: tunableLight,

  portBox: box,
  ombrix: box,
  box,
  tunableDriver: tunableLight,
  relayDriver: socket,
  lightingPad: tunableLight,
  flapFitting,

  lift,
  motor,
  lock,
  closingLock,
  permanentPower: box,
  socket,
  socketActuator: relayWithSwitch,
  wallControllerActuator: relayWithSwitch,
  ledvanceSocket: switched,
  jungSocket,
  jungRelay,

  enoceanSwitch,
  enoceanDoubleSwitch: enoceanSwitch,
  ombrixSwitch: batteryButton,
  ombrixMotion: batteryMotionDetector,
  wallSwitch,
  wallSwitchUS,
  modernWallSwitch,
  multiSensor: modernWallSwitch,
  wallController,
  pushButton,
  jungSwitch,
  jungDoubleSwitch: jungSwitch,
  remote,
  remoteEco,
  furnitureSwitch,

  switchInput: input,
  dimmerInput: input,
  motionInput: input,
  leggeraSwitch: input,
  leggeraSlider: input,
  button,
  furnitureSensor,
  batteryFurnitureSensor,
  steinelSensor,
  jungMotionSensor,
  padSensor: input,
  level: box,
  gateway: gatewayFamily,
  other: box,
} as const satisfies Record<DeviceKind, Family>;
