import { fixRandomness } from '../evenings/fixRandomness';
import { Owner } from '../evenings/Owner';
import { openBench } from '../openBench';
import type { Flow } from './flows';
import { Interruption, messageTroubles, type Trouble } from './Interruption';
import { stateOf } from './stateOf';

/** In which messages arrive, and the app ends what it does by itself. */
const CALM = 10_000;
const MINUTE = 60_000;
const pause = (milliseconds: number) => new Promise<void>((resolve) => setTimeout(resolve, milliseconds));

/** What nobody can make up for: the light that an app was storing in a scene, and a name that found no room. */
const lost: { readonly [what in Trouble['what']]?: RegExp } = {
  'end the app': /^light | value$/,
  'fill the phone': / name$/,
};

interface Course {
  messages: string[];
  writes: number;
  /** What the app said when the trouble was there. */
  end: string;
  state: Map<string, string>;
}

/** Somebody goes through the flow, with the trouble, and then finishes whatever the app says is open. */
async function live(flow: Flow, trouble?: Trouble): Promise<Course> {
  const release = fixRandomness();
  const bench = await openBench({ devices: flow.home });
  const { simulator: home } = bench;
  const owner = new Owner(bench);
  await flow.prepare?.(owner, home);
  await pause(CALM);
  const appEnd = Promise.withResolvers<string>();
  const interruption = new Interruption(home, bench.phone, trouble, () => {
    bench.end();
    owner.loseApp();
    appEnd.resolve('the app has ended');
  });
  const act = () => flow.act(owner, home).catch((error) => `fails: ${error}`);
  const wake = () => {
    for (const device of home.devices) device.wake();
  };
  const reopen = async () => {
    // What the app has lost sight of must not need a reset by hand.
    owner.redo = undefined;
    await owner.open(await bench.restart());
  };
  try {
    const end = `${await Promise.race([act(), appEnd.promise])}`;
    await pause(CALM);
    if (trouble?.what === 'put the phone away') {
      await pause(MINUTE);
      return {
        messages: interruption.messages,
        writes: interruption.writes,
        end,
        state: stateOf(owner, home),
      };
    }
    interruption.end();
    if (trouble?.what === 'end the app') await reopen();
    if (trouble) await owner.finishEverything(wake);
    if (trouble && flow.isBegun?.(owner, home) === false) await act();
    await reopen();
    if (trouble) await owner.finishEverything(wake);
    await pause(CALM);
    return { messages: interruption.messages, writes: interruption.writes, end, state: stateOf(owner, home) };
  } finally {
    interruption.end();
    release();
  }
}

/** Tells for each trouble that is chosen in what the home isn't as after the undisturbed flow. */
export async function interrupt(
  flow: Flow,
  isChosen: (trouble: Trouble) => boolean = () => true,
): Promise<string[]> {
  const calm = await live(flow);
  const troubles = [
    ...calm.messages.flatMap((_, at) => messageTroubles.map((what) => ({ what, at }))),
    ...Array.from({ length: calm.writes }, (_, at) => ({ what: 'fail a write', at }) as const),
  ];
  const reports: string[] = [];
  for (const trouble of troubles.filter(isChosen)) {
    const { what, at } = trouble;
    const { end, state } = await live(flow, trouble);
    const others = [...new Set([...calm.state.keys(), ...state.keys()])]
      .filter((name) => calm.state.get(name) !== state.get(name))
      .filter((name) => !lost[what]?.test(name))
      .map((name) => `  ${name}: ${state.get(name)}, not ${calm.state.get(name)}`);
    const place = what === 'fail a write' ? at : `${at}, ${calm.messages[at]}`;
    if (others.length > 0) reports.push([`${what} ${place} (${end})`, ...others].join('\n'));
  }
  return reports;
}
