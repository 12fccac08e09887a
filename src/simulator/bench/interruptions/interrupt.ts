import { fixRandomness } from '../evenings/fixRandomness';
import { Owner } from '../evenings/Owner';
import { type Conditions, clearAway, connectSlowly, openBench, slowDown } from '../openBench';
import type { Flow } from './flows';
import { Interruption, linkTroubles, messageTroubles, type Trouble } from './Interruption';
import { stateOf } from './stateOf';

/** In which messages arrive, and the app ends what it does by itself. */
const CALM = 10_000;
const MINUTE = 60_000;
const pause = (milliseconds: number) => new Promise<void>((resolve) => setTimeout(resolve, milliseconds));

/** What nobody can make up for: the light that an app was storing in a scene, and a name that found no room. */
const lost: { readonly [what in Trouble['what']]?: RegExp } = {
  'end the app': /^light | value$/,
  'fill the phone': / name$/,
  // Nobody tells a lamp later what it was to show meanwhile.
  'cut its power': /^light | value$| isDimmedOff$/,
  'cut its power for a moment': /^light | value$| isDimmedOff$/,
};

/** What happens before somebody begins. */
const AT_FIRST = -1;
/** How something ends that needs no lamp but those that are there. */
const FAILURE = /fails|error|put off|it stays/;

interface Course {
  messages: string[];
  writes: number;
  /** What the app said when the trouble was there. */
  end: string;
  /** The device itself is still there: another lamp had the phone. */
  isWithinReach: boolean;
  state: Map<string, string>;
}

/** Somebody goes through the flow, with the trouble, and then finishes whatever the app says is open. */
async function live(flow: Flow, { isSlow, mesh }: Conditions, trouble?: Trouble): Promise<Course> {
  await clearAway();
  const release = fixRandomness();
  const bench = await openBench({ devices: flow.home, mesh });
  const { simulator: home } = bench;
  const owner = new Owner(bench);
  await flow.prepare?.(owner, home);
  const spare = isSlow ? home.add('com.orvanta.led.white') : undefined;
  if (spare) await owner.add(spare, 'Spare');
  await pause(CALM);
  if (isSlow) {
    // The next home is quick again by itself.
    slowDown();
    connectSlowly();
  }
  const appEnd = Promise.withResolvers<string>();
  const interruption = new Interruption(home, bench.phone, trouble, () => {
    bench.end();
    owner.loseApp();
    appEnd.resolve('the app has ended');
  });
  const act = () => flow.act(owner, home).catch((error) => `fails: ${error}`);
  const course = (end: string): Course => ({
    messages: interruption.messages,
    writes: interruption.writes,
    end,
    isWithinReach: trouble?.what === 'leave its reach' && interruption.lostLamp === spare,
    state: stateOf(owner, home),
  });
  const wake = () => {
    for (const device of home.devices) device.wake();
  };
  const reopen = async () => {
    // What the app has lost sight of must not need a reset by hand.
    owner.redo = undefined;
    await owner.open(await bench.restart());
  };
  try {
    if (trouble?.at === AT_FIRST) interruption.loseLink(trouble.what);
    const end = `${await Promise.race([act(), appEnd.promise])}`;
    await pause(CALM);
    if (trouble?.what === 'put the phone away') {
      await pause(MINUTE);
      return course(end);
    }
    interruption.end();
    if (trouble?.what === 'end the app') await reopen();
    if (trouble) await owner.finishEverything(wake);
    if (trouble && flow.isBegun?.(owner, home) === false) await act();
    await reopen();
    if (trouble) await owner.finishEverything(wake);
    await pause(CALM);
    return course(end);
  } finally {
    interruption.end();
    release();
  }
}

/**
 * Tells for each trouble that is chosen in what the home isn't as after the undisturbed flow. A phone that is slow, as real
 * ones are, loses the lamp that it is connected to instead.
 */
export async function interrupt(
  flow: Flow,
  isChosen: (trouble: Trouble) => boolean = () => true,
  conditions: Conditions = {},
): Promise<string[]> {
  const calm = await live(flow, conditions);
  const places = calm.messages.map((_, at) => at);
  const troubles: Trouble[] = conditions.isSlow
    ? [AT_FIRST, ...places].flatMap((at) => linkTroubles.map((what) => ({ what, at })))
    : [
        ...places.flatMap((at) => messageTroubles.map((what) => ({ what, at }))),
        ...Array.from({ length: calm.writes }, (_, at) => ({ what: 'fail a write', at }) as const),
      ];
  const reports: string[] = [];
  for (const trouble of troubles.filter(isChosen)) {
    const { what, at } = trouble;
    const { end, isWithinReach, state } = await live(flow, conditions, trouble);
    const others = [...new Set([...calm.state.keys(), ...state.keys()])]
      .filter((name) => calm.state.get(name) !== state.get(name))
      .filter((name) => !lost[what]?.test(name))
      .map((name) => `  ${name}: ${state.get(name)}, not ${calm.state.get(name)}`);
    const place = what === 'fail a write' ? at : `${at}, ${calm.messages[at] ?? 'before'}`;
    if (others.length > 0 || (isWithinReach && FAILURE.test(end)))
      reports.push([`${what} ${place} (${end})`, ...others].join('\n'));
  }
  return reports;
}
