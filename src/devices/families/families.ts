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
import type { Family } from './Family';
import { jungRelay, jungSocket } from './jung/jungActuators';
import { colorBulb } from './lights/colorBulb';
import { leggera } from './lights/leggera';
import { colorLight, light, lightingPad, tunableLight } from './lights/lights';

const sleeping: Family = { ...box, hasBattery: true };

/** What each kind of device is. */
export const families = {
  light,
  controlledLight: light,
  tunableLight,
  otherTunableLight: box,
  colorLight,
  colorBulb,
  leggera,
  padDownlight: tunableLight,
  padUplight: tunableLight,

  portBox: box,
  box,
  tunableDriver: tunableLight,
  relayDriver: socket,
  lightingPad,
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

  enoceanSwitch: box,
  enoceanDoubleSwitch: box,
  ombrixSwitch: batteryButton,
  ombrixMotion: batteryMotionDetector,
  wallSwitch: sleeping,
  wallSwitchUS: sleeping,
  modernWallSwitch: sleeping,
  multiSensor: sleeping,
  remote: sleeping,
  remoteEco: sleeping,
  furnitureSwitch: sleeping,
  batteryFurnitureSensor: sleeping,
  button,
  jungMotionSensor: { ...box, canBeFavorited: true },
  level: box,
  gateway: box,
  other: box,
} as const satisfies { readonly [kind in DeviceKind]?: Family };
