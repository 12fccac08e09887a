/*
 * Builds the catalogue entries for a family of single-channel drivers and for the push button
 * wired to them. A common part supplies the vendor, slot counts and firmware file, and each driver
 * entry spreads it first and then adds its own fields. The configured drivers name their parts by
 * catalogue key through onPorts, so the push button entry at the end is what those references
 * point to. The data is built once on module load, and no function here changes it afterwards.
 */
import { tk } from '@/i18n/tk';
import { firmware2FileName, firmwareKabriFileName } from '../firmware';
import { meshModels } from '../meshModels';
import type { CatalogueEntries, EntryPart } from '../VendorEntry';
import { onPorts } from './onPorts';
import { box } from './shared';

const names = tk.data.device_name;

/**
 * Holds no kind, name or configuration, so each driver entry has to bring its own. It starts from
 * box rather than orvantaBox because these drivers use another firmware file.
 */
const driver = {
  ...box,
  vendor: 'Orvanta',
  actuatorSlots: 1,
  sensorSlots: 1,
  enoceanSlots: 1,
  firmware: firmwareKabriFileName,
} as const satisfies EntryPart;

/**
 * The push button takes the first port after the load: a white light on port 0 puts it on port 1,
 * and a multiwhite light on ports 0 and 1 moves it to port 2. The unconfigured driver has neither
 * configuration nor preconfigured. The push button does not spread driver, so it gets no slots and
 * names its own firmware file.
 */
export const drivers = {
  'com.orvanta.quorell.nibra': {
    ...driver,
    kind: 'box',
    name: names.quorell.mono,
    vendorNames: ['NIBRA', 'NIBRAK'],
    icon: 'devices/NIBRA',
    configuration: [onPorts('com.orvanta.led.white', 0), onPorts('com.orvanta.pushbutton', 1)],
    preconfigured: 'completely',
    isSingleDevice: true,
    color: 'white',
  },
  'com.orvanta.quorell.nibraw': {
    ...driver,
    kind: 'tunableDriver',
    name: names.quorell.mw,
    vendorNames: ['NIBRAW'],
    icon: 'devices/NIBRAW',
    configuration: [onPorts('com.orvanta.led.multiwhite.spot', 0, 1), onPorts('com.orvanta.pushbutton', 2)],
    preconfigured: 'completely',
    isSingleDevice: true,
    color: 'tunableWhite',
  },
  'com.orvanta.dali.unconfigured': {
    ...driver,
    kind: 'other',
    name: names.dali.unconfigured,
    vendorNames: ['JUVRA'],
    icon: 'devices/JUVRAM',
    joinsWithController: true,
  },
  'com.orvanta.dali.mono': {
    ...driver,
    kind: 'box',
    name: names.dali.mono,
    vendorNames: ['JUVRAM'],
    icon: 'devices/JUVRAM',
    configuration: [onPorts('com.orvanta.led.white', 0), onPorts('com.orvanta.pushbutton', 1)],
    preconfigured: 'completely',
    color: 'white',
  },
  'com.orvanta.dali.mw': {
    ...driver,
    kind: 'tunableDriver',
    name: names.dali.mw,
    vendorNames: ['JUVRAMW'],
    icon: 'devices/JUVRAMW',
    configuration: [onPorts('com.orvanta.led.multiwhite.spot', 0, 1), onPorts('com.orvanta.pushbutton', 2)],
    preconfigured: 'completely',
    color: 'tunableWhite',
  },
  'com.orvanta.dali.relay': {
    ...driver,
    kind: 'relayDriver',
    name: names.dali.relay,
    vendorNames: ['JUVRAR'],
    icon: 'devices/JUVRAR',
    configuration: [onPorts('com.orvanta.socket', 0), onPorts('com.orvanta.pushbutton', 1)],
    preconfigured: 'completely',
  },
  'com.orvanta.pushbutton': {
    kind: 'pushButton',
    name: names.push_button,
    vendor: 'Orvanta',
    vendorNames: [],
    icon: 'devices/switch',
    category: 'switch',
    filterCategory: 'controller',
    isActuator: false,
    ...meshModels.wallController,
    elementCount: 2,
    switchBehaviour: 'modern',
    modules: ['devices/switchTouch'],
    onPowerUpSettingsNotSupported: true,
    firmware: firmware2FileName,
  },
} as const satisfies CatalogueEntries;
