import { expect, test } from 'vitest';
import { simulator } from '../../simulator';
import { live } from './Evening';
import { planEvening } from './plan';
import { troubleIn } from './troubleIn';

const EVENINGS = 24;

test.each(Array.from({ length: EVENINGS }, (_, index) => index + 1))(
  'the app and the home agree after evening %i',
  async (seed) => {
    expect(await troubleIn(seed)).toBeUndefined();
  },
);

test('an evening goes the same way each time, so that its trouble can be looked into', async () => {
  const messages = async () => {
    const plan = planEvening(1);
    await live({ ...plan, steps: plan.steps.slice(0, 3) });
    return simulator.log.messages.map(({ source, destination }) => [source, destination]);
  };
  expect(await messages()).toEqual(await messages());
});
