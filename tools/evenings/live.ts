import { writeSync } from 'node:fs';
import { expect, test } from 'vitest';
import { live } from '@/simulator/bench/evenings/Evening';
import { planEvening } from '@/simulator/bench/evenings/plan';
import { reportOf, troubleIn } from '@/simulator/bench/evenings/troubleIn';
import { allFlows } from '@/simulator/bench/interruptions/allFlows';
import { interrupt } from '@/simulator/bench/interruptions/interrupt';
import type { Conditions } from '@/simulator/bench/openBench';
import { lifelikeMesh, type MeshManners } from '@/simulator/home/Simulator';

/** As `run.mts` puts it together. */
const share = JSON.parse(process.env.EVENINGS!) as {
  seeds?: number[];
  steps?: number[];
  isSlow?: boolean;
  proxies?: MeshManners['proxies'];
  losses?: { name: string; part: number; of: number };
};
const { isSlow, proxies } = share;
const conditions: Conditions = { isSlow, mesh: proxies && { ...lifelikeMesh, proxies } };

const STDERR = 2;
/** Counts bytes. */
const GOOD_EVENINGS = 3;
const print = (text: string) => writeSync(STDERR, `${text}\n\n`);

test.runIf(share.losses)('losses', async () => {
  const { name: wanted, part, of } = share.losses!;
  const flows = [...allFlows]
    .filter(([name]) => name.includes(wanted))
    .filter((_, index) => index % of === part);
  let isWell = true;
  for (const [name, flow] of flows) {
    const reports = await interrupt(flow, undefined, conditions);
    if (reports.length === 0) continue;
    print([name, ...reports].join('\n'));
    isWell = false;
  }
  expect(isWell).toBe(true);
});

test.runIf(share.seeds)('evenings', async () => {
  const { seeds = [], steps } = share;
  let isWell = true;
  for (const seed of seeds) {
    if (steps) {
      const isWanted = ({ number }: { number: number }) => steps.length === 0 || steps.includes(number);
      const { steps: all, ...plan } = planEvening(seed, conditions);
      print(reportOf(await live({ ...plan, steps: all.filter(isWanted) })));
    } else {
      const trouble = await troubleIn(seed, conditions).catch(
        (error) => `Evening ${seed} can't begin: ${error}`,
      );
      if (trouble) {
        print(trouble);
        isWell = false;
      } else {
        writeSync(GOOD_EVENINGS, '.');
      }
    }
  }
  expect(isWell).toBe(true);
});
