import type { Conditions } from '../openBench';
import { live, type Outcome } from './Evening';
import { type Plan, planEvening, type Step } from './plan';

export const reportOf = ({ diary, trouble }: Outcome): string =>
  [...diary, ...trouble.map((text) => `  ${text}`)].join('\n');

/** Nothing if the app and the home agree in the end; else how it came to that, as short as it can be told. */
export async function troubleIn(seed: number, conditions?: Conditions): Promise<string | undefined> {
  const plan = planEvening(seed, conditions);
  const { trouble } = await live(plan);
  if (trouble.length === 0) return undefined;
  const steps = await shorten(plan, trouble);
  const numbers = steps.map(({ number }) => number);
  return [`Evening ${seed}:${numbers}`, reportOf(await live({ ...plan, steps }))].join('\n');
}

/** Leaves out whatever the trouble doesn't need. */
async function shorten({ steps: all, ...plan }: Plan, trouble: readonly string[]): Promise<readonly Step[]> {
  let steps = all;
  for (let length = Math.ceil(all.length / 2); length > 0; length = Math.floor(length / 2)) {
    for (let start = steps.length - length; start > -length; start -= length) {
      const fewer = steps.filter((_, index) => index < start || index >= start + length);
      const outcome = await live({ ...plan, steps: fewer });
      if (outcome.trouble.some((text) => trouble.includes(text))) steps = fewer;
    }
  }
  return steps;
}
