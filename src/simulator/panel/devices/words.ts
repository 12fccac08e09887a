import type { DeviceKind } from '@/catalogue/DeviceKind';
import type { IconKind } from '@/design-system';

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

/** For each output of a kind of device; the others are on or off. */
export const words: { readonly [kind in DeviceKind]?: readonly Words[] } = {
  lock: [lock],
  closingLock: [{ ...lock, icon: 'devices/lockTimeOpen', offIcon: 'devices/lockTime' }],
  flapFitting: [{ ...lock, icon: 'devices/plindoOpened', offIcon: 'devices/plindoClosed' }],
  motor: [{ on: 'Moving', off: 'Still' }],
  lift: upAndDown,
};
