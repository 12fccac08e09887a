/*
 * Describes development kit parts and generic devices that belong to no particular product range.
 * Two small vendor parts are combined with shared light parts or with mesh models picked directly.
 * The generic lights then override some of what the shared parts say, so the order inside those
 * literals decides the result.
 */
import { tk } from '@/i18n/tk';
import { meshModels } from '../meshModels';
import type { CatalogueEntries, EntryPart } from '../VendorEntry';
import { colorLight, tunableWhiteLight, whiteLight } from './shared';

const names = tk.data.device_name;

/**
 * Each development kit entry thus needs one slot and counts as no actuator, including the kit
 * itself.
 */
const nordic = {
  vendor: 'Nordic',
  isActuator: false,
  requiredSlotCount: 1,
} as const satisfies EntryPart;

/**
 * Sets no category, models or slot count; those come from a shared light part or from the entry
 * itself.
 */
const generic = {
  vendor: 'Generic',
  latestFirmware: '1.0.0',
  otaNotSupported: true,
} as const satisfies EntryPart;

/**
 * For the three generic lights, requiredSlotCount and hasPowerDefaultModel must stay below the
 * spreads. The shared parts set 1, 2 or 3 slots and true, and the later lines turn that into 0 and
 * false; above the spreads they would be overwritten. The generic level counts as an actuator
 * although it is filtered as a controller, and so it carries its own on and off values, 65535
 * being the largest 16-bit number and 0 the smallest.
 */
export const genericDevices = {
  'com.nordic.devkit': {
    ...nordic,
    kind: 'portBox',
    name: { text: 'DevKit' },
    vendorNames: ['DevKit', 'Dev Kit'],
    icon: 'devices/devBoard',
    category: 'unknown',
    filterCategory: 'other',
    ...meshModels.none,
    takesNoKey: true,
  },
  'com.nordic.devkit.level': {
    ...nordic,
    kind: 'level',
    name: { text: 'DevKit Level' },
    vendorNames: ['DevKit Level'],
    icon: 'devices/dimmer',
    category: 'genericLevel',
    filterCategory: 'other',
    ...meshModels.dimOnlyInput,
  },
  'com.nordic.devkit.button': {
    ...nordic,
    kind: 'button',
    name: { text: 'DevKit Button' },
    vendorNames: ['DevKit Button'],
    icon: 'modules/button',
    category: 'switch',
    filterCategory: 'controller',
    ...meshModels.devkitButton,
    takesNoKey: true,
  },
  'com.generic.led.white': {
    ...whiteLight,
    ...generic,
    kind: 'light',
    name: names.led.spot,
    vendorNames: ['Light'],
    icon: 'devices/bulb',
    requiredSlotCount: 0,
    hasPowerDefaultModel: false,
  },
  'com.generic.led.multiwhite': {
    ...tunableWhiteLight,
    ...generic,
    kind: 'otherTunableLight',
    name: names.multiwhite.spot,
    vendorNames: ['Multiwhite Light', 'RPGB'],
    icon: 'devices/multiwhite',
    requiredSlotCount: 0,
    hasPowerDefaultModel: false,
  },
  'com.generic.led.rgb': {
    ...colorLight,
    ...generic,
    kind: 'colorLight',
    name: names.rgb.spot,
    vendorNames: ['RGB Light'],
    icon: 'devices/rgb',
    requiredSlotCount: 0,
    hasPowerDefaultModel: false,
  },
  'com.generic.button': {
    ...generic,
    kind: 'button',
    name: names.rgb.spot,
    vendorNames: ['Button'],
    icon: 'devices/switchDouble',
    category: 'switch',
    filterCategory: 'controller',
    isActuator: false,
    ...meshModels.switchInput,
    modules: ['modules/button'],
  },
  'com.generic.level': {
    ...generic,
    kind: 'level',
    name: names.rgb.spot,
    vendorNames: ['Level'],
    icon: 'devices/switchDouble',
    category: 'switch',
    filterCategory: 'controller',
    isActuator: true,
    ...meshModels.dimOnlyInput,
    modules: ['devices/slider'],
    defaultOnValue: [65535],
    defaultOffValue: [0],
  },
  'com.generic.ble.device': {
    ...generic,
    kind: 'other',
    name: names.rgb.spot,
    vendorNames: ['Ble'],
    icon: 'ui/networkDecentral',
    category: 'unknown',
    filterCategory: 'other',
    isActuator: false,
    ...meshModels.none,
  },
} as const satisfies CatalogueEntries;
