/*
 * Provides the building blocks that the catalogue entries spread into their own literals. They
 * cover lights, boxes, a wall switch and the ESP firmware fields, and leave identity such as kind
 * and name to the entries. The satisfies clause checks each block without widening it, so the
 * literal values remain in the type. A change here reaches every entry that spreads the block and
 * does not override the field.
 */
import {
  currentEspFirmwareVersion,
  firmwareEspFileName,
  firmwareFileName,
  latestEspFirmwareVersion,
} from '../firmware';
import { meshModels } from '../meshModels';
import type { EntryPart } from '../VendorEntry';

export const whiteLight = {
  category: 'lightness',
  filterCategory: 'light',
  isActuator: true,
  ...meshModels.lightness,
  requiredSlotCount: 1,
  defaultOnValue: [65535],
  defaultOffValue: [0],
  hasPowerDefaultModel: true,
  color: 'white',
} as const satisfies EntryPart;

/**
 * Both defaults keep 3000 as the second value, so switching off changes the level alone.
 */
export const tunableWhiteLight = {
  category: 'lightCtl',
  filterCategory: 'light',
  isActuator: true,
  ...meshModels.tunableWhite,
  requiredSlotCount: 2,
  defaultOnValue: [65535, 3000],
  defaultOffValue: [0, 3000],
  hasPowerDefaultModel: true,
  color: 'tunableWhite',
} as const satisfies EntryPart;

/**
 * Three values for three slots: on and off differ only in the first, 65535 against 0.
 */
export const colorLight = {
  category: 'lightHsl',
  filterCategory: 'light',
  isActuator: true,
  ...meshModels.color,
  requiredSlotCount: 3,
  defaultOnValue: [65535, 0, 65535],
  defaultOffValue: [0, 0, 65535],
  hasPowerDefaultModel: true,
  color: 'rgb',
} as const satisfies EntryPart;

/**
 * Has no colour, unlike the other light blocks, so an entry that needs one adds it.
 */
export const lightWithController = {
  category: 'lightness',
  filterCategory: 'light',
  isActuator: true,
  ...meshModels.lightnessWithController,
  requiredSlotCount: 1,
  defaultOnValue: [65535],
  defaultOffValue: [0],
  hasPowerDefaultModel: true,
} as const satisfies EntryPart;

/**
 * A box is no actuator and takes the empty model set; the lights attached to it are entries of
 * their own.
 */
export const box = {
  category: 'zentrio',
  filterCategory: 'zentrio',
  isActuator: false,
  ...meshModels.none,
} as const satisfies EntryPart;

export const orvantaBox = {
  ...box,
  vendor: 'Orvanta',
  enoceanSlots: 1,
  onPowerUpSettingsNotSupported: true,
  firmware: firmwareFileName,
} as const satisfies EntryPart;

export const wallSwitch = {
  category: 'switch',
  filterCategory: 'controller',
  isActuator: false,
  ...meshModels.wallSwitch,
  isSingleDevice: true,
  elementCount: 2,
  switchBehaviour: 'modern',
  controlsScenes: true,
} as const satisfies EntryPart;

export const espFirmware = {
  firmware: firmwareEspFileName,
  firmwareVersion: currentEspFirmwareVersion,
  latestFirmware: latestEspFirmwareVersion,
  bootloaderOtaNotSupported: true,
} as const satisfies EntryPart;
