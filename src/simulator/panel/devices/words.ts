import type { DeviceType } from '@/catalogue/vendorMap';
import type { IconKind } from '@/design-system/icons/IconKind';

/** What people see of an output that is on, and of one that is off. */
interface Words {
  on: string;
  off: string;
  icon?: IconKind;
  offIcon?: IconKind;
}

const lock: Words = { on: 'Unlocked', off: 'Locked', icon: 'devices/lockOpen', offIcon: 'devices/lock' };
const upAndDown: readonly Words[] = [
  { on: 'Moving up', off: 'Still', icon: 'devices/tvLiftUp' },
  { on: 'Moving down', off: 'Still', icon: 'devices/tvLiftDown' },
];

/** For each output of a type; the others are on or off. */
export const words: { readonly [type in DeviceType]?: readonly Words[] } = {
  'com.orvanta.pushlock': [lock],
  'com.orvanta.pushlock.5s': [{ ...lock, icon: 'devices/lockTimeOpen', offIcon: 'devices/lockTime' }],
  'de.kesseboehmer.flapfitting': [{ ...lock, icon: 'devices/plindoOpened', offIcon: 'devices/plindoClosed' }],
  'com.orvanta.motor': [{ on: 'Moving', off: 'Still' }],
  'com.orvanta.lift.wardrobe': [{ on: 'Moving', off: 'Still' }],
  'com.orvanta.tvlift': upAndDown,
  'io.mirelo.ombrix.updown': upAndDown,
};
