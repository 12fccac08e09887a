/*
 * Describes kinds of devices as plain records: how many mesh elements one takes up, whether it has
 * a battery, and which class controls it. Variants spread an earlier record and then replace what
 * differs, so a change to `wallSwitch`, `remoteEco` or `input` reaches the records built on it
 * too. `satisfies` checks a record against `Family` but keeps its exact type, such as the
 * particular `Controls` class.
 */
import { remoteTypeFor } from '@/catalogue/remoteTypeFor';
import type { Family } from './Family';
import { FurnitureSwitchControls } from './remotes/FurnitureSwitchControls';
import { EcoRemoteControls, ELEMENTS_OF_CHANNEL, RemoteControls } from './remotes/RemoteControls';
import { FurnitureSensorControls } from './sensors/FurnitureSensorControls';
import { InputControls } from './sensors/InputControls';
import { MeasuringControls } from './sensors/MeasuringControls';
import { PushButtonControls, WallControllerControls } from './switches/buttonsOnBoxes';
import { ELEMENTS_OF_BUTTON } from './switches/SwitchControls';
import { ModernWallSwitchControls, USWallSwitchControls, WallSwitchControls } from './switches/wallSwitches';

/**
 * Gives a function, not a number: the product is worked out when somebody asks for the count.
 */
const buttons = (count: number) => () => count * ELEMENTS_OF_BUTTON;
const channels = (count: number) => () => count * ELEMENTS_OF_CHANNEL;

export const wallSwitch = {
  elementCount: buttons(4),
  hasBattery: true,
  Controls: WallSwitchControls,
} as const satisfies Family;
/**
 * The spread has to come first, or the `Controls` of `wallSwitch` would win.
 */
export const modernWallSwitch = {
  ...wallSwitch,
  Controls: ModernWallSwitchControls,
} as const satisfies Family;
export const wallSwitchUS = { ...wallSwitch, Controls: USWallSwitchControls } as const satisfies Family;
export const wallController = {
  elementCount: buttons(2),
  Controls: WallControllerControls,
} as const satisfies Family;
export const pushButton = {
  elementCount: buttons(1),
  Controls: PushButtonControls,
} as const satisfies Family;

export const remote = {
  elementCount: channels(6),
  hasBattery: true,
  // Derives the type from the version that the device holds, so that version must be up to date
  // before this runs.
  noteVersions: (device) => device.update({ type: remoteTypeFor(device.firmwareVersion) }),
  Controls: RemoteControls,
} as const satisfies Family;
export const remoteEco = {
  elementCount: channels(1),
  hasBattery: true,
  Controls: EcoRemoteControls,
} as const satisfies Family;
export const furnitureSwitch = { ...remoteEco, Controls: FurnitureSwitchControls } as const satisfies Family;

/** One input, such as a button or a motion detector that is wired to a box. */
export const input = { elementCount: () => 1, Controls: InputControls } as const satisfies Family;
export const furnitureSensor = { ...input, Controls: FurnitureSensorControls } as const satisfies Family;
/**
 * Still one element, by way of `furnitureSensor` from `input`.
 */
export const batteryFurnitureSensor = { ...furnitureSensor, hasBattery: true } as const satisfies Family;
export const steinelSensor = {
  elementCount: () => 2,
  Controls: MeasuringControls,
} as const satisfies Family;
