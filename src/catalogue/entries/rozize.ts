import { ConfigEntryType } from '../ConfigEntryType';
import { firmwareConfiguratorFileName, firmwareRozizeFileName } from '../firmware';
import { meshModels } from '../meshModels';
import type { CatalogueEntries, EntryPart } from '../VendorEntry';
import { onPorts } from './onPorts';
import { tunableWhiteLight } from './shared';

const qSeries = {
  ...tunableWhiteLight,
  vendor: 'Rozize',
  enoceanSlots: 1,
  preconfigured: 'withOwnModels',
  isSingleDevice: true,
  skipInConfigList: true,
  firmware: firmwareConfiguratorFileName,
} as const satisfies EntryPart;

const leggeraInput = {
  vendor: 'Rozize',
  icon: 'devices/rozizeRizorez',
  isActuator: false,
  requiredSlotCount: 1,
  boxConfigEntryType: ConfigEntryType.Switch,
  modules: ['devices/rozizeRizorez'],
  requiredFirmware: '>=4.3.7',
} as const satisfies EntryPart;

const padLight = {
  vendor: 'Rozize',
  category: 'lightCtl',
  filterCategory: 'light',
  isActuator: true,
  ...meshModels.tunableWhite,
  skipInConfigList: true,
  defaultOnValue: [65535, 4000],
  defaultOffValue: [0, 2700],
  hasPowerDefaultModel: true,
  color: 'tunableWhite',
  kelvinMax: 4000,
  firmware: firmwareRozizeFileName,
  requiredFirmware: '>4.5.0',
} as const satisfies EntryPart;

export const rozizeDevices = {
  'de.rozize.q.classic.multiwhite': {
    ...qSeries,
    vendorNames: ['Q16MW', 'Q36MW', 'Q49MW', 'Q64MW', 'Q100MW'],
    icon: 'devices/QSeries',
  },
  'de.rozize.q.cubic.multiwhite': {
    ...qSeries,
    vendorNames: ['C16MW', 'C36MW', 'C49MW', 'C64MW', 'C100MW'],
    icon: 'devices/Cubic',
  },
  'de.rozize.q.four.multiwhite': {
    ...qSeries,
    vendorNames: ['Q4MW'],
    icon: 'devices/QFour',
  },
  'de.rozize.zen': {
    ...qSeries,
    vendorNames: ['ZEN'],
    icon: 'devices/zen',
  },
  'de.rozize.leggera': {
    ...tunableWhiteLight,
    vendor: 'Rozize',
    vendorNames: ['NLE'],
    icon: 'devices/rozizeRizorez',
    requiredSlotCount: -1,
    firmware: firmwareRozizeFileName,
    requiredFirmware: '>=4.3.7',
  },
  'de.rozize.leggera.switch': {
    ...leggeraInput,
    vendorNames: ['Leggera Switch'],
    category: 'switch',
    filterCategory: 'controller',
    ...meshModels.leggeraSwitch,
  },
  'de.rozize.leggera.slider': {
    ...leggeraInput,
    vendorNames: ['Leggera Slider'],
    category: 'genericLevel',
    filterCategory: 'light',
    ...meshModels.leggeraSlider,
  },
  'de.rozize.lighting.pad': {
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
    skipInConfigList: true,
    firmware: firmwareRozizeFileName,
    requiredFirmware: '>4.5.0',
  },
  'de.rozize.lighting.pad.sensor': {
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
    requiredFirmware: '>4.5.0',
  },
  'de.rozize.lighting.pad.direct': {
    ...padLight,
    vendorNames: ['Rozize Lighting Pad Direct'],
    icon: 'devices/lightingPadRoundDirect',
  },
  'de.rozize.lighting.pad.indirect': {
    ...padLight,
    vendorNames: ['Rozize Lighting Pad Indirect'],
    icon: 'devices/lightingPadRoundIndirect',
  },
} as const satisfies CatalogueEntries;
