/*
 * Describes the boxes whose ports the user can configure, in 12 V and 24 V versions. The quendra
 * part adds configurable ports to orvantaBox, and two further parts build on it: one for boxes
 * that accept many kinds of load, one for two-wire lights. None of the entries has a fixed
 * configuration.
 */
import { tk } from '@/i18n/tk';
import { latestZentrioWithSensorFirmwareVersion } from '../firmware';
import type { CatalogueEntries, EntryPart } from '../VendorEntry';
import { orvantaBox } from './shared';

const names = tk.data.device_name;

const quendra = {
  ...orvantaBox,
  hasConfigurablePorts: true,
} as const satisfies EntryPart;

/**
 * Leaves actuatorSlots open, since the entries built on it have four or six. The lists only say
 * what may be placed on a port, not what is there at the start.
 */
const fullBox = {
  ...quendra,
  configurableActuators: [
    'com.orvanta.led.white',
    'com.orvanta.led.multiwhite.spot',
    'com.orvanta.led.rgb.spot',
    'com.orvanta.power.permanent',
    'com.orvanta.tvlift',
    'com.orvanta.motor',
    'com.orvanta.lift.wardrobe',
    'com.orvanta.pushlock',
    'com.orvanta.pushlock.5s',
  ],
  configurableSensors: ['com.orvanta.switch', 'com.orvanta.dimmer', 'com.orvanta.motion'],
  skipsAutoBinding: true,
} as const satisfies EntryPart;

/**
 * Complete but for kind, name and vendorNames, so the 12 V and 24 V entries differ in nothing but
 * key and vendorNames.
 */
const twoWireBox = {
  ...quendra,
  icon: 'devices/zentrio2wire',
  actuatorSlots: 4,
  configurableActuators: [
    'com.orvanta.led.multiwhite.2wire.monochrome.spot',
    'com.orvanta.led.multiwhite.2wire.mw.spot',
  ],
  preconfigured: 'completely',
  hadOldEnocean: true,
  latestFirmware: latestZentrioWithSensorFirmwareVersion,
} as const satisfies EntryPart;

/**
 * The v2 boxes have six actuator slots instead of four, and they alone among the full boxes state
 * a sensor slot and a latestFirmware. Several vendorNames per entry let different spellings lead
 * to the same device, so keep the existing ones when adding another.
 */
export const quendraBoxes = {
  'com.orvanta.12v.quendra': {
    ...fullBox,
    kind: 'portBox',
    name: names.zentrio.box,
    vendorNames: ['Orvanta 12V Quendra', 'Orvanta Quendra 12V', 'QJ12'],
    icon: 'devices/quendra4',
    actuatorSlots: 4,
  },
  'com.orvanta.24v.quendra': {
    ...fullBox,
    kind: 'portBox',
    name: names.zentrio.box,
    vendorNames: ['Orvanta 24V Quendra', 'Orvanta Quendra 24V', 'QJ24'],
    icon: 'devices/quendra4',
    actuatorSlots: 4,
    takesNoKey: true,
  },
  'com.orvanta.12v.quendra.v2': {
    ...fullBox,
    kind: 'portBox',
    name: names.zentrio.box,
    vendorNames: ['Orvanta BLE Zentrio 12V', 'Orvanta BLE Zentrio', 'Orvanta Zentrio 12V', 'VYN12'],
    icon: 'devices/quendra6',
    actuatorSlots: 6,
    sensorSlots: 1,
    latestFirmware: latestZentrioWithSensorFirmwareVersion,
  },
  'com.orvanta.24v.quendra.v2': {
    ...fullBox,
    kind: 'portBox',
    name: names.zentrio.box,
    vendorNames: ['Orvanta BLE Zentrio 24V', 'Orvanta Zentrio 24V', 'VYN24'],
    icon: 'devices/quendra6',
    actuatorSlots: 6,
    sensorSlots: 1,
    latestFirmware: latestZentrioWithSensorFirmwareVersion,
  },
  'com.orvanta.12v.quendra.2wire': {
    ...twoWireBox,
    kind: 'box',
    name: names.zentrio.box_2wire,
    vendorNames: ['VYNDW12'],
  },
  'com.orvanta.24v.quendra.2wire': {
    ...twoWireBox,
    kind: 'box',
    name: names.zentrio.box_2wire,
    vendorNames: ['VYNDW24'],
  },
} as const satisfies CatalogueEntries;
