import { expect, test } from 'vitest';
import { troubleIn } from './troubleIn';

const EVENINGS = 24;

test.each(Array.from({ length: EVENINGS }, (_, index) => index + 1))(
  'the app and the home agree after evening %i',
  async (seed) => {
    expect(await troubleIn(seed)).toBeUndefined();
  },
);
