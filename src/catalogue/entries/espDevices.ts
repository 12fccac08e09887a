/*
 * Describes the devices built on the ESP firmware part, together with a tunable bulb that does not
 * use it. The boxes share espBox and differ in the light they drive, which onPorts ties to fixed
 * ports. The receiver is itself a light, so it combines a light part with espFirmware instead of
 * starting from a box.
 */
import { tk } from '@/i18n/tk';
import type { CatalogueEntries, EntryPart } from '../VendorEntry';
import { onPorts } from './onPorts';
import { box, espFirmware, lightWithController, tunableWhiteLight } from './shared';

const names = tk.data.device_name;

/**
 * All boxes built on this have one sensor slot with a choice of three sensor types. The actuator
 * side is left to the entries, because the light and its number of ports differ.
 */
const espBox = {
  ...box,
  ...espFirmware,
  vendor: 'Orvanta',
  sensorSlots: 1,
  enoceanSlots: 1,
  hasConfigurablePorts: true,
  configurableSensors: ['com.orvanta.switch', 'com.orvanta.dimmer', 'com.orvanta.motion'],
  onPowerUpSettingsNotSupported: true,
} as const satisfies EntryPart;

/**
 * The number of ports follows the channels of the light: port 0 for white, 0 and 1 for multiwhite,
 * 0 to 2 for RGB. The two-wire box needs just port 0 for its multiwhite light, states its actuator
 * slot itself and is preconfigured only 'partially'.
 */
export const espDevices = {
  'com.orvanta.zentrio.esp.monochrome.1c': {
    ...espBox,
    kind: 'box',
    name: names.zentrio.box_mono,
    vendorNames: ['KEPLA'],
    icon: 'devices/KEPLA',
    configurableActuators: ['com.orvanta.led.white'],
    configuration: [onPorts('com.orvanta.led.white', 0)],
    preconfigured: 'completely',
  },
  'com.orvanta.receiver.esp': {
    ...lightWithController,
    ...espFirmware,
    kind: 'controlledLight',
    name: names.receiver,
    vendor: 'Orvanta',
    vendorNames: ['DUXR'],
    icon: 'devices/DUXR',
    enoceanSlots: 1,
    preconfigured: 'completely',
    isSingleDevice: true,
  },
  'com.orvanta.tirsa.mw': {
    ...tunableWhiteLight,
    kind: 'tunableLight',
    name: names.tirsa.mw,
    vendor: 'Orvanta',
    vendorNames: ['HOLVA'],
    icon: 'devices/bulb',
    enoceanSlots: 1,
    preconfigured: 'withOwnModels',
    isSingleDevice: true,
  },
  'com.orvanta.zentrio.esp.mw.1c': {
    ...espBox,
    kind: 'box',
    name: names.zentrio.box_mw,
    vendorNames: ['KEPLAW'],
    icon: 'devices/KEPLAW',
    configurableActuators: ['com.orvanta.led.multiwhite.spot'],
    configuration: [onPorts('com.orvanta.led.multiwhite.spot', 0, 1)],
    preconfigured: 'completely',
  },
  'com.orvanta.zentrio.esp.tw.1c': {
    ...espBox,
    kind: 'box',
    name: names.zentrio.box_2wire,
    vendorNames: ['KEPLAT'],
    icon: 'devices/KEPLAT',
    actuatorSlots: 1,
    configuration: [onPorts('com.orvanta.led.multiwhite.2wire.mw.spot', 0)],
    preconfigured: 'partially',
  },
  'com.orvanta.zentrio.esp.rgb.1c': {
    ...espBox,
    kind: 'box',
    name: names.zentrio.box_rgb,
    vendorNames: ['KEPLAC'],
    icon: 'devices/KEPLAC',
    configurableActuators: ['com.orvanta.led.rgb.spot'],
    configuration: [onPorts('com.orvanta.led.rgb.spot', 0, 1, 2)],
    preconfigured: 'completely',
  },
} as const satisfies CatalogueEntries;
