/*
 * Describes tunable lights, a light with its own switch and slider, and a lighting pad made up of
 * several parts. The simple lights share one part and differ in name and picture. The pad is a
 * container: its configuration refers by key to the light and sensor entries further down, which
 * carry the models and default values. Three different firmware constants do not occur here; the
 * lights of the first group use the configurator file and the pad and its parts the other one.
 */
import { tk } from '@/i18n/tk';
import { ConfigEntryType } from '../ConfigEntryType';
import { firmwareConfiguratorFileName, firmwareRozizeFileName } from '../firmware';
import { inputClients, meshModels } from '../meshModels';
import type { CatalogueEntries, EntryPart } from '../VendorEntry';
import { onPorts } from './onPorts';
import { tunableWhiteLight } from './shared';

const names = tk.data.device_name;

/**
 * Inherits two slots and the 3000 default for colour temperature from tunableWhiteLight.
 */
const qSeries = {
  ...tunableWhiteLight,
  vendor: 'Rozize',
  isLitWhenNew: true,
  enoceanSlots: 1,
  preconfigured: 'withOwnModels',
  isSingleDevice: true,
  firmware: firmwareConfiguratorFileName,
} as const satisfies EntryPart;

/**
 * Shared by the switch and the slider, so the slider too has the box entry type Switch. Category,
 * filter and models differ and stay in the entries.
 */
const leggeraInput = {
  vendor: 'Rozize',
  icon: 'devices/rozizeRizorez',
  isActuator: false,
  requiredSlotCount: 1,
  boxConfigEntryType: ConfigEntryType.Switch,
  modules: ['devices/rozizeRizorez'],
} as const satisfies EntryPart;

/**
 * Does not build on tunableWhiteLight because the defaults differ. On is full level at 4000, equal
 * to kelvinMax, and off is level 0 at 2700, whereas the shared part keeps 3000 in both states. If
 * kelvinMax is lowered, the on value has to follow or it lies above the limit. No
 * requiredSlotCount is set here.
 */
const padLight = {
  vendor: 'Rozize',
  category: 'lightCtl',
  filterCategory: 'light',
  isActuator: true,
  ...meshModels.tunableWhite,
  defaultOnValue: [65535, 4000],
  defaultOffValue: [0, 2700],
  hasPowerDefaultModel: true,
  color: 'tunableWhite',
  kelvinMax: 4000,
  firmware: firmwareRozizeFileName,
} as const satisfies EntryPart;

/**
 * In 'de.rozize.leggera' the models are spread after tunableWhiteLight so that they replace the
 * tunable white ones, and requiredSlotCount -1 replaces the inherited 2. The pad splits six ports:
 * 0 and 1 for the direct light, 2 and 3 for the indirect one, and 4 and 5 for two separate sensors
 * of the same type. onPorts accepts any string, so renaming a part's key means changing the pad's
 * configuration as well.
 */
export const rozizeDevices = {
  'de.rozize.q.classic.multiwhite': {
    ...qSeries,
    kind: 'tunableLight',
    name: names.rozize.q.classic,
    vendorNames: ['Q16MW', 'Q36MW', 'Q49MW', 'Q64MW', 'Q100MW'],
    icon: 'devices/QSeries',
  },
  'de.rozize.q.cubic.multiwhite': {
    ...qSeries,
    kind: 'tunableLight',
    name: names.rozize.q.cubic,
    vendorNames: ['C16MW', 'C36MW', 'C49MW', 'C64MW', 'C100MW'],
    icon: 'devices/Cubic',
  },
  'de.rozize.q.four.multiwhite': {
    ...qSeries,
    kind: 'tunableLight',
    name: names.rozize.q.four,
    vendorNames: ['Q4MW'],
    icon: 'devices/QFour',
  },
  'de.rozize.zen': {
    ...qSeries,
    kind: 'tunableLight',
    name: names.rozize.zen,
    vendorNames: ['ZEN'],
    icon: 'devices/zen',
  },
  'de.rozize.leggera': {
    ...tunableWhiteLight,
    ...meshModels.leggera,
    kind: 'leggera',
    name: names.rozize.leggera.name,
    vendor: 'Rozize',
    vendorNames: ['NLE'],
    icon: 'devices/rozizeRizorez',
    requiredSlotCount: -1,
    firmware: firmwareRozizeFileName,
  },
  'de.rozize.leggera.switch': {
    ...leggeraInput,
    kind: 'leggeraSwitch',
    name: names.rozize.leggera.switch,
    vendorNames: ['Leggera Switch'],
    category: 'switch',
    filterCategory: 'controller',
    ...meshModels.leggeraSwitch,
  },
  'de.rozize.leggera.slider': {
    ...leggeraInput,
    kind: 'leggeraSlider',
    name: names.rozize.leggera.slider,
    vendorNames: ['Leggera Slider'],
    category: 'genericLevel',
    filterCategory: 'light',
    ...meshModels.leggeraSlider,
    clients: inputClients.dimming,
  },
  'de.rozize.lighting.pad': {
    kind: 'lightingPad',
    name: names.rozize.lighting.pad.name,
    vendor: 'Rozize',
    vendorNames: ['NLP'],
    icon: 'devices/lightingPadRound',
    category: 'unknown',
    filterCategory: 'light',
    isActuator: false,
    ...meshModels.lightingPad,
    requiredSlotCount: -1,
    enoceanSlots: 1,
    configuration: [
      onPorts('de.rozize.lighting.pad.direct', 0, 1),
      onPorts('de.rozize.lighting.pad.indirect', 2, 3),
      onPorts('de.rozize.lighting.pad.sensor', 4),
      onPorts('de.rozize.lighting.pad.sensor', 5),
    ],
    preconfigured: 'completely',
    firmware: firmwareRozizeFileName,
  },
  'de.rozize.lighting.pad.sensor': {
    kind: 'padSensor',
    name: names.rozize.lighting.pad.direct_sensor,
    vendor: 'Rozize',
    vendorNames: ['Rozize Lighting Pad Sensor'],
    icon: 'devices/genericDimmer',
    category: 'sensor',
    filterCategory: 'sensor',
    isActuator: false,
    ...meshModels.lightingPadSensor,
    requiredSlotCount: -1,
    modules: ['devices/motionSensor'],
    firmware: firmwareRozizeFileName,
    clients: inputClients.tunable,
  },
  'de.rozize.lighting.pad.direct': {
    ...padLight,
    kind: 'padDownlight',
    name: names.rozize.lighting.pad.direct,
    vendorNames: ['Rozize Lighting Pad Direct'],
    icon: 'devices/lightingPadRoundDirect',
  },
  'de.rozize.lighting.pad.indirect': {
    ...padLight,
    kind: 'padUplight',
    name: names.rozize.lighting.pad.indirect,
    vendorNames: ['Rozize Lighting Pad Indirect'],
    icon: 'devices/lightingPadRoundIndirect',
  },
} as const satisfies CatalogueEntries;
