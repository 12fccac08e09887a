/*
 * Describes mains wall switches and motion sensors that are told apart by a product number instead
 * of a vendor name. A common base feeds one part for switches and one for sensors, and the entries
 * add the rest.
 */
import { tk } from '@/i18n/tk';
import { meshModels } from '../meshModels';
import type { CatalogueEntries, EntryPart } from '../VendorEntry';

const names = tk.data.device_name;

/**
 * Because vendorNames is empty for the whole range, a lookup by vendor name finds nothing here.
 */
const jung = {
  vendor: 'Jung',
  vendorNames: [],
  category: 'switch',
  isActuator: false,
  onPowerUpSettingsNotSupported: true,
  otaNotSupported: true,
} as const satisfies EntryPart;

const jungSwitch = {
  ...jung,
  filterCategory: 'controller',
  ...meshModels.jungWallSwitch,
  isSingleDevice: true,
} as const satisfies EntryPart;

const jungMotion = {
  ...jung,
  icon: 'devices/motionDetectionDevice',
  filterCategory: 'sensor',
  ...meshModels.jungMotionSensor,
  modules: ['devices/motionSensor'],
} as const satisfies EntryPart;

/**
 * The two motion sensors are equal except for key and jungProduct, so that number must stay
 * distinct. The double switch lists the same module twice, once for each button.
 */
export const jungControls = {
  'de.jung.wallswitch.1button.mains': {
    ...jungSwitch,
    kind: 'jungSwitch',
    name: names.wall.switch,
    icon: 'devices/switchTouch',
    modules: ['modules/button'],
    jungProduct: 1,
  },
  'de.jung.wallswitch.2button.mains': {
    ...jungSwitch,
    kind: 'jungDoubleSwitch',
    name: names.wall.switch,
    icon: 'devices/felaSwitch2Buttons',
    modules: ['modules/button', 'modules/button'],
    jungProduct: 2,
  },
  'de.jung.sensor.motion.1m': {
    ...jungMotion,
    kind: 'jungMotionSensor',
    name: names.jung.motion,
    jungProduct: 7,
  },
  'de.jung.sensor.motion.2m': {
    ...jungMotion,
    kind: 'jungMotionSensor',
    name: names.jung.motion,
    jungProduct: 8,
  },
} as const satisfies CatalogueEntries;
