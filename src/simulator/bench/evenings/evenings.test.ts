/*
 * Plays evenings from seeds 1 to 24 and expects no trouble after them, then checks that a seed
 * gives the same messages again. A failing number can therefore be replayed by itself.
 */
import { expect, test } from 'vitest';
import { lifelikeMesh } from '../../home/Simulator';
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

test('an evening goes the same way each time, also after another one, so that its trouble can be looked into', async () => {
  const messages = async (seed: number) => {
    const plan = planEvening(seed, { isSlow: true, mesh: { ...lifelikeMesh, proxies: 'old' } });
    // The phone is locked twice, and then two people use the app.
    await live({ ...plan, steps: plan.steps.filter(({ number }) => number <= 11) });
    return simulator.log.messages.map(({ source, destination }) => [source, destination]);
  };
  const first = await messages(310_082);
  // The third run equals the first only if nothing that this evening leaves in the shared
  // simulator reaches it.
  await messages(310_080);
  expect(await messages(310_082)).toEqual(first);
});
