import type { DeviceKind } from '@/catalogue/DeviceKind';
import * as controls from './controls';
import * as jung from './jung';
import * as lights from './lights';
import * as others from './others';
import * as outputs from './outputs';
import type { Part } from './Part';

/** What each kind of device is made of. */
export const kinds: Readonly<Record<DeviceKind, Part>> = {
  light: lights.dimmableLight,
  controlledLight: lights.controlledLight,
  tunableLight: lights.tunableWhiteLight,
  otherTunableLight: lights.tunableWhiteLight,
  curtain: lights.tunableWhiteLight,
  colorLight: lights.colorLight,
  colorBulb: lights.colorBulb,
  leggera: others.lampWithSwitch,
  padDownlight: others.padLight,
  padUplight: lights.tunableWhiteLight,

  portBox: others.box,
  ombrix: others.box,
  box: others.box,
  tunableDriver: others.box,
  relayDriver: others.box,
  lightingPad: others.box,
  flapFitting: others.flapFitting,

  lift: outputs.lift,
  motor: outputs.motor,
  lock: outputs.lock,
  closingLock: outputs.closingLock,
  permanentPower: outputs.permanentPower,
  socket: outputs.relay,
  socketActuator: others.socketWithButton,
  wallControllerActuator: outputs.relay,
  ledvanceSocket: outputs.plainRelay,
  jungSocket: jung.jungSocket,
  jungRelay: outputs.relay,

  wallSwitch: controls.wallSwitch,
  wallSwitchUS: controls.wallSwitchUS,
  modernWallSwitch: controls.wallSwitch,
  multiSensor: controls.wallSwitch,
  wallController: controls.wallController,
  pushButton: controls.pushButton,
  enoceanSwitch: controls.enoceanSwitch,
  enoceanDoubleSwitch: controls.enoceanDoubleSwitch,
  jungSwitch: jung.jungSwitch,
  jungDoubleSwitch: jung.jungSwitch,
  remote: controls.remote,
  remoteEco: controls.ecoRemote,
  furnitureSwitch: controls.furnitureSwitch,

  switchInput: controls.switchInput,
  dimmerInput: controls.dimmerInput,
  motionInput: controls.motionInput,
  leggeraSwitch: controls.lightSwitch,
  leggeraSlider: controls.slider,
  ombrixSwitch: controls.lightSwitch,
  ombrixMotion: controls.motionInput,
  button: controls.lightSwitch,
  level: controls.plainDimmer,
  furnitureSensor: controls.furnitureSensor,
  batteryFurnitureSensor: controls.furnitureSensor,
  steinelSensor: controls.measuringSensor,
  jungMotionSensor: jung.jungDetector,
  padSensor: controls.padSensor,

  gateway: others.gateway,
  other: others.box,
};
