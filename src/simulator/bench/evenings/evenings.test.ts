import { expect, test } from 'vitest';
import { troubleIn } from './troubleIn';

const EVENINGS = 24;

/** What is wrong in them. An evening that ends well has to leave the list. */
const known = new Map([
  [6, 'A box that drops the link when it is told to leave counts as gone, and its parts as new'],
]);

test.each(Array.from({ length: EVENINGS }, (_, index) => index + 1))(
  'the app and the home agree after evening %i',
  async (seed) => {
    const trouble = expect(await troubleIn(seed));
    if (known.has(seed)) trouble.toBeDefined();
    else trouble.toBeUndefined();
  },
);
