import has from 'lodash/has';
import isEqual from 'lodash/isEqual';
import throttle from 'lodash/throttle';
import * as array from './array';
import * as number from './number';
import * as string from './string';
import * as uuid from './uuid';
import * as version from './version';

/** Small functions that the whole app shares. */
export const stdlib = {
  uuid,
  number,
  string,
  array: { ...array, isEqual },
  object: { has, isEqual },
  promise: {
    timeout: (milliseconds: number): Promise<void> =>
      new Promise((resolve) => setTimeout(resolve, milliseconds)),
  },
  version,
  types: { isArray: (value: unknown): value is unknown[] => Array.isArray(value) },
  function: { noop: (..._ignored: unknown[]): void => {}, throttle },
};
