import type { SimulatedDevice } from '../../home/SimulatedDevice';
import type { Simulator } from '../../home/Simulator';
import type { SimulatedPhone } from '../../phone/SimulatedPhone';
import type { Chance } from './Chance';

/** Milliseconds from the moment in which the phone loses its lamp until somebody does something, or the other way round. */
const LONGEST_LEAD = 6000;
const LONGEST_LAG = 3000;

/** Seconds. */
const LONGEST_ABSENCE = 60;

/** What befalls the phone's connection: `begin` resolves when somebody is to act, and `end` makes all well again. */
export interface Hitch {
  text: string;
  /** The phone was locked, is out of the lamp's reach, or the lamp has no power. */
  kind: 'lock' | 'walk' | 'cut';
  begin(): Promise<void>;
  end(): void;
}

const pause = (milliseconds: number) => new Promise<void>((resolve) => setTimeout(resolve, milliseconds));

/** None if the phone has no other lamp to connect to. */
export function hitchOf(home: Simulator, { appState }: SimulatedPhone, chance: Chance): Hitch | undefined {
  const lamp = home.devices.find(({ antenna }) => antenna.hasLink);
  const seconds = 3 + chance.below(LONGEST_ABSENCE);
  const lead = chance.below(LONGEST_LEAD + LONGEST_LAG) - LONGEST_LAG;
  const kind = chance.anyOf(['lock', 'walk', 'cut'] as const);
  if (!lamp || !isReplaceable(lamp, home)) return undefined;
  if (kind === 'lock') {
    const end = () => appState.set('active');
    const begin = async () => {
      appState.set('background');
      await pause(seconds * 1000);
      end();
      await pause(Math.max(lead, 0));
    };
    const text = `the phone was locked for ${seconds} s, until ${Math.max(lead, 0)} ms before`;
    return { text, kind, begin, end };
  }
  const turn = (isThere: boolean) => {
    if (kind === 'cut') lamp.power(isThere);
    else lamp.reach = isThere ? 'by everybody' : 'by devices';
  };
  const lose = () => {
    turn(false);
    setTimeout(() => turn(true), seconds * 1000);
  };
  const begin = async () => {
    if (lead < 0) setTimeout(lose, -lead);
    else lose();
    await pause(Math.max(lead, 0));
  };
  const change = kind === 'cut' ? 'has no power' : 'is out of reach';
  const moment = lead < 0 ? `${-lead} ms later` : `${lead} ms before`;
  return {
    text: `${lamp.name} had the phone, and ${change} for ${seconds} s from ${moment}`,
    kind,
    begin,
    end: () => turn(true),
  };
}

const isReplaceable = (lamp: SimulatedDevice, home: Simulator): boolean =>
  home.devices.some(
    ({ id, record, isFoundByPhones }) =>
      id !== lamp.id && isFoundByPhones && record.node?.networkKey === lamp.record.node?.networkKey,
  );
