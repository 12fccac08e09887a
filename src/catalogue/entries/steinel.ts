/*
 * Describes lights, lights with a built-in motion sensor, and separate sensors of one vendor.
 * Products with both functions are boxes whose configuration points by key to the light and motion
 * sensor entries below. Small parts for vendor, update support and sensor models are combined as
 * needed, so each fact is stated once.
 */
import { tk } from '@/i18n/tk';
import { meshModels } from '../meshModels';
import type { CatalogueEntries, EntryPart } from '../VendorEntry';
import { onPorts } from './onPorts';
import { box, lightWithController } from './shared';

const names = tk.data.device_name;

const steinel = {
  vendor: 'Steinel',
  latestFirmware: '1.0.0',
} as const satisfies EntryPart;

/**
 * Kept apart from the vendor part because the light and the motion sensor inside a box do not take
 * it; the box itself does.
 */
const notUpdatable = {
  otaNotSupported: true,
  bootloaderOtaNotSupported: true,
} as const satisfies EntryPart;

/**
 * The light sits on port 0 and the sensor on port 1, and both are fixed. The two types must match
 * keys in steinelDevices.
 */
const sensorLight = {
  ...box,
  ...steinel,
  ...notUpdatable,
  sensorSlots: 1,
  configuration: [onPorts('de.steinel.light', 0), onPorts('de.steinel.sensor.motion', 1)],
  preconfigured: 'completely',
  onPowerUpSettingsNotSupported: true,
} as const satisfies EntryPart;

/**
 * Leaves out requiredSlotCount, because the sensor inside a box uses 1 and the separate sensors
 * use -1.
 */
const steinelSensor = {
  ...steinel,
  icon: 'devices/motionSensor',
  category: 'switch',
  filterCategory: 'controller',
  isActuator: false,
  ...meshModels.steinelSensor,
  modules: ['devices/motionSensor'],
} as const satisfies EntryPart;

/**
 * The 'c' and 'sc' entries of the same series share their vendorNames, for example 'R-SeriesN', so
 * a vendor name alone does not settle which entry is meant. They differ in structure: a 'c' entry
 * is a light itself, while an 'sc' entry is a box with a light and a sensor. Most names are
 * literal text; only the two parts used inside the boxes take theirs from the translation keys.
 */
export const steinelDevices = {
  'de.steinel.c.rseries': {
    ...lightWithController,
    ...steinel,
    ...notUpdatable,
    kind: 'controlledLight',
    name: { text: 'RS Series' },
    vendorNames: ['R-SeriesN'],
    icon: 'devices/steinelRound',
  },
  'de.steinel.c.rqseries': {
    ...lightWithController,
    ...steinel,
    ...notUpdatable,
    kind: 'controlledLight',
    name: { text: 'RS Q Series' },
    vendorNames: ['RQ-SeriesN'],
    icon: 'devices/steinelSquare',
  },
  'de.steinel.c.cubeseries': {
    ...lightWithController,
    ...steinel,
    ...notUpdatable,
    kind: 'controlledLight',
    name: { text: 'Cube Series' },
    vendorNames: ['Cube-Series'],
    icon: 'devices/steinelSquare',
  },
  'de.steinel.sc.rseries': {
    ...sensorLight,
    kind: 'box',
    name: { text: 'RS Series' },
    vendorNames: ['R-SeriesN'],
    icon: 'devices/steinelRound',
  },
  'de.steinel.sc.rqseries': {
    ...sensorLight,
    kind: 'box',
    name: { text: 'RS Q Series' },
    vendorNames: ['RQ-SeriesN'],
    icon: 'devices/steinelSquare',
  },
  'de.steinel.sc.800series': {
    ...sensorLight,
    kind: 'box',
    name: { text: '800 Series' },
    vendorNames: ['800-Series'],
    icon: 'devices/steinel800',
  },
  'de.steinel.sc.cubeseries': {
    ...sensorLight,
    kind: 'box',
    name: { text: 'Cube Series' },
    vendorNames: ['Cube-Series'],
    icon: 'devices/steinelSquare',
  },
  'de.steinel.sensor.motion': {
    ...steinelSensor,
    kind: 'steinelSensor',
    name: names.motion,
    vendorNames: ['Steinel Motion Sensor'],
    requiredSlotCount: 1,
  },
  'de.steinel.light': {
    ...lightWithController,
    ...steinel,
    kind: 'controlledLight',
    name: names.led.spot,
    vendorNames: ['Steinel Motion Sensor'],
    icon: 'devices/bulb',
  },
  'de.steinel.sensor.quattro': {
    ...steinelSensor,
    ...notUpdatable,
    kind: 'steinelSensor',
    name: { text: 'IR Quattro' },
    vendorNames: ['Steinel IR Quattro'],
    requiredSlotCount: -1,
  },
  'de.steinel.sensor.truepresence': {
    ...steinelSensor,
    ...notUpdatable,
    kind: 'steinelSensor',
    name: { text: 'TruePresence' },
    vendorNames: ['Steinel TruePresence'],
    requiredSlotCount: -1,
  },
} as const satisfies CatalogueEntries;
