import { writeSync } from 'node:fs';
import { test } from 'vitest';
import { live, planEvening, reportOf, troubleIn } from '@/simulator/evenings/Evening';

/** As `run.mts` puts it together. */
const { seeds, steps } = JSON.parse(process.env.EVENINGS!) as { seeds: number[]; steps?: number[] };

const STDERR = 2;
const print = (text: string) => writeSync(STDERR, `${text}\n\n`);

test('evenings', async () => {
  for (const seed of seeds) {
    if (steps) {
      const isWanted = ({ number }: { number: number }) => steps.length === 0 || steps.includes(number);
      print(reportOf(await live(planEvening(seed).filter(isWanted))));
    } else {
      const trouble = await troubleIn(seed);
      if (trouble) print(trouble);
    }
  }
});
