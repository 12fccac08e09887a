import type { Family } from './Family';

function notYet(): never {
  throw new Error('The elements of the device are not known yet');
}

/** A device of a node whose elements aren't known yet can be listed and taken out of the network. */
export const uninitialized: Family = { elementCount: notYet, bind: async () => notYet() };
