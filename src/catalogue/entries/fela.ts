/*
 * Describes wall switches with one, two or four buttons, each in a battery and a mains version.
 * All entries put felaSwitch on top of the shared wallSwitch part, so behaviour common to the
 * range is changed there and the entries keep only names, pictures and modules.
 */
import { tk } from '@/i18n/tk';
import type { CatalogueEntries, EntryPart } from '../VendorEntry';
import { wallSwitch } from './shared';

const names = tk.data.device_name;

/**
 * The version is a fixed string here, not a constant from the firmware module, and goes with
 * updates over the air being marked as unsupported.
 */
const felaSwitch = {
  ...wallSwitch,
  vendor: 'Fela',
  latestFirmware: '0.0.0',
  otaNotSupported: true,
} as const satisfies EntryPart;

/**
 * Battery entries set needsAttention and mains entries leave it out; apart from that and
 * vendorNames the two versions of a switch are equal, so a change to one usually belongs in its
 * twin. The position in modules matters: the two-button switch starts with two nulls, which puts
 * its modules at indexes 2 and 3 of four, while the four-button switch fills indexes 0 to 3.
 * Dropping the nulls would move both modules to the front.
 */
export const felaSwitches = {
  'de.fela.wallswitch.1button.battery': {
    ...felaSwitch,
    kind: 'modernWallSwitch',
    name: names.wall.switch,
    vendorNames: ['FWS1B'],
    icon: 'devices/switchTouch',
    needsAttention: true,
    modules: ['devices/switchTouch'],
  },
  'de.fela.wallswitch.2button.battery': {
    ...felaSwitch,
    kind: 'modernWallSwitch',
    name: names.wall.switch,
    vendorNames: ['FWS2B'],
    icon: 'devices/felaSwitch2Buttons',
    needsAttention: true,
    modules: [null, null, 'devices/felaSwitch2Buttons1', 'devices/felaSwitch2Buttons2'],
  },
  'de.fela.wallswitch.4button.battery': {
    ...felaSwitch,
    kind: 'modernWallSwitch',
    name: names.wall.switch,
    vendorNames: ['FWS4B'],
    icon: 'devices/felaSwitch4Buttons',
    needsAttention: true,
    modules: [
      'devices/felaSwitch4Buttons1',
      'devices/felaSwitch4Buttons2',
      'devices/felaSwitch4Buttons3',
      'devices/felaSwitch4Buttons4',
    ],
  },
  'de.fela.wallswitch.1button.mains': {
    ...felaSwitch,
    kind: 'modernWallSwitch',
    name: names.wall.switch,
    vendorNames: ['FWS1M'],
    icon: 'devices/switchTouch',
    modules: ['devices/switchTouch'],
  },
  'de.fela.wallswitch.2button.mains': {
    ...felaSwitch,
    kind: 'modernWallSwitch',
    name: names.wall.switch,
    vendorNames: ['FWS2M'],
    icon: 'devices/felaSwitch2Buttons',
    modules: [null, null, 'devices/felaSwitch2Buttons1', 'devices/felaSwitch2Buttons2'],
  },
  'de.fela.wallswitch.4button.mains': {
    ...felaSwitch,
    kind: 'modernWallSwitch',
    name: names.wall.switch,
    vendorNames: ['FWS4M'],
    icon: 'devices/felaSwitch4Buttons',
    modules: [
      'devices/felaSwitch4Buttons1',
      'devices/felaSwitch4Buttons2',
      'devices/felaSwitch4Buttons3',
      'devices/felaSwitch4Buttons4',
    ],
  },
} as const satisfies CatalogueEntries;
