/*
 * Describes four-channel and single-light boxes in versions with and without a sensor input. Each
 * entry is layered: a part for the kind of light, then withSensor where there is an input, then
 * the entry's own kind and names. The light parts all rest on orvantaBox, which brings the vendor,
 * the firmware file and one EnOcean slot. Later spreads win over earlier ones, so a key added to
 * two layers takes its value from the lower one in the literal.
 */
import { tk } from '@/i18n/tk';
import { latestZentrioTwoWireFirmwareVersion, latestZentrioWithSensorFirmwareVersion } from '../firmware';
import type { CatalogueEntries, EntryPart } from '../VendorEntry';
import { onPorts } from './onPorts';
import { orvantaBox } from './shared';

const names = tk.data.device_name;

/**
 * Unlike the other light parts here, this one has no fixed configuration: it offers two light
 * types for its four slots and marks the ports as configurable.
 */
const twoWire = {
  ...orvantaBox,
  icon: 'devices/zentrioEco',
  actuatorSlots: 4,
  hasConfigurablePorts: true,
  configurableActuators: [
    'com.orvanta.led.multiwhite.2wire.monochrome.spot',
    'com.orvanta.led.multiwhite.2wire.mw.spot',
  ],
} as const satisfies EntryPart;

/** Four lights of their own, one for each channel. */
const monochrome = {
  ...orvantaBox,
  icon: 'devices/zentrioEco',
  actuatorSlots: 4,
  configurableActuators: ['com.orvanta.led.white'],
  configuration: [
    onPorts('com.orvanta.led.white', 0),
    onPorts('com.orvanta.led.white', 1),
    onPorts('com.orvanta.led.white', 2),
    onPorts('com.orvanta.led.white', 3),
  ],
} as const satisfies EntryPart;

/**
 * One tunable light uses both slots, ports 0 and 1 together, so the box drives a single light
 * although actuatorSlots is 2.
 */
const multiWhite = {
  ...orvantaBox,
  icon: 'devices/zentrioEco1MW',
  actuatorSlots: 2,
  configurableActuators: ['com.orvanta.led.multiwhite.spot'],
  configuration: [onPorts('com.orvanta.led.multiwhite.spot', 0, 1)],
} as const satisfies EntryPart;

/**
 * The same scheme with three channels: ports 0, 1 and 2 form one colour light, which uses up all
 * three slots.
 */
const rgb = {
  ...orvantaBox,
  icon: 'devices/zentrioEcoRGB',
  actuatorSlots: 3,
  configurableActuators: ['com.orvanta.led.rgb.spot'],
  configuration: [onPorts('com.orvanta.led.rgb.spot', 0, 1, 2)],
} as const satisfies EntryPart;

/** The input port stays with the user. */
const withSensor = {
  sensorSlots: 1,
  configurableSensors: ['com.orvanta.dimmer', 'com.orvanta.motion'],
  preconfigured: 'partially',
} as const satisfies EntryPart;

/**
 * Entries without an input state preconfigured as 'completely' themselves, while those with one
 * receive 'partially' from withSensor. A new entry needs one or the other, since no light part
 * sets the field. Only the two-wire entries set latestFirmware, and its constant depends on the
 * input: the plain box takes the two-wire version, the two with a sensor take the sensor version.
 * Those two differ from each other only in key and vendorNames.
 */
export const ecoBoxes = {
  'com.orvanta.zentrio.eco.2wire.4c': {
    ...twoWire,
    kind: 'box',
    name: names.zentrio.box_2wire,
    vendorNames: ['PIRQA'],
    preconfigured: 'completely',
    latestFirmware: latestZentrioTwoWireFirmwareVersion,
  },
  'com.orvanta.zentrio.eco.2wire.4cs': {
    ...twoWire,
    ...withSensor,
    kind: 'box',
    name: names.zentrio.box_2wire,
    vendorNames: ['PIRQAB'],
    latestFirmware: latestZentrioWithSensorFirmwareVersion,
  },
  'com.orvanta.zentrio.eco.2wire.4csh': {
    ...twoWire,
    ...withSensor,
    kind: 'box',
    name: names.zentrio.box_2wire,
    vendorNames: ['PIRQABD'],
    latestFirmware: latestZentrioWithSensorFirmwareVersion,
  },
  'com.orvanta.zentrio.eco.monochrome.4c': {
    ...monochrome,
    kind: 'box',
    name: names.zentrio.box_mono,
    vendorNames: ['PIRQE'],
    preconfigured: 'completely',
  },
  'com.orvanta.zentrio.eco.monochrome.4cs': {
    ...monochrome,
    ...withSensor,
    kind: 'box',
    name: names.zentrio.box_mono,
    vendorNames: ['PIRQEB'],
  },
  'com.orvanta.zentrio.eco.mw.1c': {
    ...multiWhite,
    kind: 'box',
    name: names.zentrio.box_mw,
    vendorNames: ['PIRQF'],
    preconfigured: 'completely',
  },
  'com.orvanta.zentrio.eco.mw.1cs': {
    ...multiWhite,
    ...withSensor,
    kind: 'box',
    name: names.zentrio.box_mw,
    vendorNames: ['PIRQFB'],
  },
  'com.orvanta.zentrio.eco.rgb.1c': {
    ...rgb,
    kind: 'box',
    name: names.zentrio.box_rgb,
    vendorNames: ['PIRQG'],
    preconfigured: 'completely',
  },
  'com.orvanta.zentrio.eco.rgb.1cs': {
    ...rgb,
    ...withSensor,
    kind: 'box',
    name: names.zentrio.box_rgb,
    vendorNames: ['PIRQGB'],
  },
} as const satisfies CatalogueEntries;
