import { expect, test } from 'vitest';
import { live, planEvening, troubleIn } from './Evening';

const EVENINGS = 24;

/** What is wrong in them. An evening that ends well has to leave the list. */
const known = new Map(
  [3, 6, 10, 12, 18].map((seed) => [seed, 'Nobody asks a socket what it does after the app has started']),
);

test.each(Array.from({ length: EVENINGS }, (_, index) => index + 1))(
  'the app and the home agree after evening %i',
  async (seed) => {
    if (known.has(seed)) expect((await live(planEvening(seed))).faults).not.toEqual([]);
    else expect(await troubleIn(seed)).toBeUndefined();
  },
);
