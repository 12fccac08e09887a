/*
 * Gives the front view of each kind of device as a source that a picture component can take, under
 * a key that the code can name.
 */
import type { DrawingName, DrawingSource } from './DrawingSource';

/**
 * Wraps the name in the object form of a source. The parameter type makes a name that isn't a
 * known drawing fail to compile.
 */
const drawn = (drawing: DrawingName): DrawingSource => ({ drawing });

/** Devices from the front, as large as an illustration. */
export const devicePictures = {
  wallSwitch: drawn('device/wallSwitch'),
  wallSwitchUS: drawn('device/wallSwitchUS'),
  enoceanSwitch2: drawn('device/enoceanSwitch2'),
  enoceanSwitch4: drawn('device/enoceanSwitch4'),
  jungSwitch1: drawn('device/jungSwitch1'),
  jungSwitch2: drawn('device/jungSwitch2'),
  jungSwitch4: drawn('device/jungSwitch4'),
  jungMeshSwitch2: drawn('device/jungMeshSwitch2'),
  jungMeshSwitch4: drawn('device/jungMeshSwitch4'),
  remoteControl: drawn('device/remoteControl'),
  remoteEco: drawn('device/remoteEco'),
  furnitureSwitch: drawn('device/furnitureSwitch'),
  furnitureSensor: drawn('device/furnitureSensor'),
  furnitureSensorBattery: drawn('device/furnitureSensorBattery'),
} as const;
