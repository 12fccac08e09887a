import { writeSync } from 'node:fs';
import { expect, test } from 'vitest';
import { live } from '@/simulator/bench/evenings/Evening';
import { planEvening } from '@/simulator/bench/evenings/plan';
import { reportOf, troubleIn } from '@/simulator/bench/evenings/troubleIn';

/** As `run.mts` puts it together. */
const { seeds, steps } = JSON.parse(process.env.EVENINGS!) as { seeds: number[]; steps?: number[] };

const STDERR = 2;
const print = (text: string) => writeSync(STDERR, `${text}\n\n`);

test('evenings', async () => {
  let isWell = true;
  for (const seed of seeds) {
    if (steps) {
      const isWanted = ({ number }: { number: number }) => steps.length === 0 || steps.includes(number);
      const { steps: all, ...plan } = planEvening(seed);
      print(reportOf(await live({ ...plan, steps: all.filter(isWanted) })));
    } else {
      const trouble = await troubleIn(seed);
      if (!trouble) continue;
      print(trouble);
      isWell = false;
    }
  }
  expect(isWell).toBe(true);
});
