/*
 * Plays a random but repeatable evening with the app against a simulated home, and tells what the
 * two disagree about once the faults are mended. A seed gives a plan of steps; living through them
 * gives a diary and a list of faults. If there are faults, shorter plans are lived through again
 * to find the steps that matter, and the report comes from one last run of those. This relies on
 * Math.random, getRandomValues and the choices within a step coming from seeded numbers.
 */
import { when } from 'mobx';
import { vi } from 'vitest';
import type { DeviceType } from '@/catalogue/vendorMap';
import { mmkvService } from '@/core/services/MMKVService';
import { killAfter } from '../bench/limitWrites';
import { openBench } from '../bench/openBench';
import { Chance } from './Chance';
import { type DeedName, deeds } from './deeds';
import { disagreements } from './disagreements';
import { Owner } from './Owner';

const HOME: readonly DeviceType[] = [
  'com.orvanta.led.white',
  'com.orvanta.led.white',
  'de.rozize.zen',
  'com.orvanta.socket.actuator',
  'com.orvanta.wallswitch',
];

const STEPS = 16;
const LONGEST_DEED = 900_000;
const LONGEST_PAUSE = 60_000;

export interface Step {
  /** Its place in the whole evening. */
  number: number;
  deed: DeedName;
  seed: number;
}

export interface Outcome {
  diary: string[];
  /** What the app and the home disagree about in the end. */
  faults: string[];
}

/** The whole evening of a seed. */
export function planEvening(seed: number): Step[] {
  const chance = new Chance(seed);
  // The hat holds a deed's name as often as its weight says: with weights of 3 and 1, the first is
  // drawn three times out of four.
  const hat = (Object.keys(deeds) as DeedName[]).flatMap((name) =>
    Array<DeedName>(deeds[name][0]).fill(name),
  );
  return Array.from({ length: STEPS }, (_, index) => ({
    number: index + 1,
    deed: hat[chance.below(hat.length)]!,
    seed: chance.below(2 ** 32),
  }));
}

const pause = (milliseconds: number) => new Promise<void>((resolve) => setTimeout(resolve, milliseconds));

/** Everything random in the app and in its devices comes out the same. */
function fixRandomness(seed: number): () => void {
  const { next } = new Chance(seed);
  const fill = (bytes: Uint8Array) => bytes.map(() => Math.floor(next() * 256));
  const spies = [
    vi.spyOn(Math, 'random').mockImplementation(next),
    vi.spyOn(crypto, 'getRandomValues').mockImplementation((array) => {
      // The array can be a window on a larger buffer, hence the offset and the length. Writing
      // through this view fills the caller's own memory, as getRandomValues must.
      const bytes = new Uint8Array(array!.buffer as ArrayBuffer, array!.byteOffset, array!.byteLength);
      bytes.set(fill(bytes));
      return array;
    }),
  ];
  return () => {
    for (const spy of spies) spy.mockRestore();
  };
}

/** Lives through the steps, mends the home, has the app finish its work, and compares the two. */
export async function live(steps: readonly Step[]): Promise<Outcome> {
  const release = fixRandomness(1);
  try {
    return await liveInHome(steps);
  } finally {
    release();
  }
}

async function liveInHome(steps: readonly Step[]): Promise<Outcome> {
  const bench = await openBench({ devices: HOME });
  const { simulator: home } = bench;
  const owner = new Owner(bench);
  const diary: string[] = [];
  const mends: (() => void)[] = [];
  let revive: (() => void) | undefined;
  let appHasEnded = Promise.withResolvers<string>();
  const note = (text: string) => diary.push(`${new Date().toISOString().slice(11, 19)} ${text}`);

  const reopen = async () => {
    revive?.();
    revive = undefined;
    appHasEnded = Promise.withResolvers();
    owner.open(await bench.restart());
  };

  for (const { number, deed, seed } of steps) {
    // The deed, its delays and the pause after it draw from the step's own seed, so leaving out
    // earlier steps doesn't shift these numbers.
    const chance = new Chance(seed);
    const [, idea] = deeds[deed];
    const found = idea({
      owner,
      home,
      chance,
      step: number,
      endApp(writes) {
        // Asking again while a kill still waits for its writes changes nothing. If a step ends
        // before that many writes, the kill stays in force for later steps until reopen lifts it.
        revive ??= killAfter(mmkvService.mmkv, writes, () => {
          owner.app.network.dispose();
          appHasEnded.resolve('the app has ended');
        });
      },
      fail: (device, fault) => void mends.push(device.fail(fault)),
      soon: (action) => void setTimeout(action, chance.below(10_000)),
    });
    if (!found) continue;
    const [text, act] = found;
    const end = Promise.race([
      Promise.resolve(act()).then(
        (answer) => answer ?? 'done',
        (error) => `failed: ${error}`,
      ),
      appHasEnded.promise,
      pause(LONGEST_DEED).then(() => 'never ends'),
    ]);
    const start = note(`${number}. ${text}`) - 1;
    diary[start] += `: ${await end}`;
    // Asks without waiting whether the app has ended, which can also happen just as the deed
    // answers. The order matters: of two settled promises the first in the list wins, so undefined
    // means that the app still runs.
    if ((await Promise.race([appHasEnded.promise, Promise.resolve()])) !== undefined) await reopen();
    await pause(chance.below(LONGEST_PAUSE));
  }
  // Leaves time for actions that the last deed put off with soon, which waits up to ten seconds.
  await pause(10_000);

  note('The home is well again');
  for (const mend of mends) mend();
  for (const device of home.devices) device.power(true);
  await reopen();
  await when(() => owner.app.network.isNetworkConnected, { timeout: 60_000 });
  await owner.finishEverything(() => {
    for (const device of home.devices) device.wake();
  });
  const gone = owner.app.deviceStore.realDevices.filter(
    ({ node }) => !home.devices.some(({ address }) => address === node.meshAddress.asNumber),
  );
  for (const device of gone) await owner.forget(device);
  await pause(10_000);
  return { diary, faults: disagreements(owner, home) };
}

/** The steps that are left when all goes that the fault doesn't depend on. */
async function shorten(plan: readonly Step[], faults: readonly string[]): Promise<readonly Step[]> {
  let steps = plan;
  for (let length = Math.ceil(plan.length / 2); length > 0; length = Math.floor(length / 2)) {
    // Tries to leave out a window of steps, from the end to the beginning. With 5 steps and a
    // length of 3 it starts at 2 and then at -1, which covers the remaining steps 0 and 1.
    // Dropping a window leaves the places before it as they were, so start stays right for the
    // shorter list.
    for (let start = steps.length - length; start > -length; start -= length) {
      const fewer = steps.filter((_, index) => index < start || index >= start + length);
      const outcome = await live(fewer);
      // One of the first faults, word for word, is enough to go on with the shorter plan; new
      // faults alone don't count.
      if (outcome.faults.some((fault) => faults.includes(fault))) steps = fewer;
    }
  }
  return steps;
}

/** Nothing if all is well in the end; else how it came to that, as short as it can be told. */
export async function troubleIn(seed: number): Promise<string | undefined> {
  const plan = planEvening(seed);
  const { faults } = await live(plan);
  if (faults.length === 0) return undefined;
  const steps = await shorten(plan, faults);
  const numbers = steps.map(({ number }) => number);
  return [`Evening ${seed}:${numbers}`, reportOf(await live(steps))].join('\n');
}

export const reportOf = ({ diary, faults }: Outcome): string =>
  [...diary, ...faults.map((fault) => `  ${fault}`)].join('\n');
