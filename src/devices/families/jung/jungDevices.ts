import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import type { Device } from '../../model/Device';
import { bindByPlan, sceneServers } from '../bindByPlan';
import type { Family } from '../Family';
import { JungDetectorControls } from './JungDetectorControls';
import { JungKeyControls } from './JungKeyControls';
import { JungProperties } from './JungProperties';
import { JungSocket } from './JungSocket';
import { JUNG_VENDOR_MODEL } from './jungProtocol';

const { GENERIC_ON_OFF_SERVER } = ModelId.mesh;

/** All tell their versions in Jung's own way. */
const jung = {
  readVersion: (device) => new JungProperties(device).readVersion(),
  readBootloaderVersion: (device) => new JungProperties(device).readBootloaderVersion(),
} as const satisfies Partial<Family>;

/** What the device sits on shows as devices of their own. */
const readInsert = (device: Device) => new JungProperties(device).readInsert();

/** A channel of the relay behind a switch or a detector. */
export const jungRelay = {
  ...jung,
  canBeFavorited: true,
  hasSchedules: true,
  elementCount: () => 1,
  bind: bindByPlan(() => [[0, GENERIC_ON_OFF_SERVER, ...sceneServers]]),
} as const satisfies Family;

export const jungSocket = {
  ...jungRelay,
  elementCount: ({ node }) => node.elements.length,
  bind: bindByPlan(() => [
    [0, GENERIC_ON_OFF_SERVER, ...sceneServers, JUNG_VENDOR_MODEL.adminPropertyServer],
  ]),
  planParts: async (device) => {
    await new JungProperties(device).bindManufacturerProperties();
    return [];
  },
  Own: JungSocket,
} as const satisfies Family;

export const jungMotionSensor = {
  ...jung,
  canBeFavorited: true,
  elementCount: () => 1,
  planParts: readInsert,
  Controls: JungDetectorControls,
} as const satisfies Family;

export const jungSwitch = {
  ...jung,
  elementCount: ({ node }) => node.elements.length,
  planParts: async (device) => {
    const parts = await readInsert(device);
    if (device.controls instanceof JungKeyControls) await device.controls.readLayout();
    return parts;
  },
  Controls: JungKeyControls,
} as const satisfies Family;
