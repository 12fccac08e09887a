/*
 * Checks which groups the app prefers to listen to when its proxy has room for few, and whether it
 * expects a home to be quick. The network is made of plain objects with just the fields these
 * questions need, and fake timers set the clock, since the choice varies with the day and the last
 * use. `heardGroups` keeps the first two places of the ranking, and `heardAt` repeats that over 24
 * days.
 */
import range from 'lodash/range';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { DeviceType } from '@/catalogue/vendorMap';
import type { Network } from '../networks/Network';
import { surroundingsOf } from './surroundingsOf';

const WALL_SWITCHES = 0xc001;
const BLINDS = 0xc002;

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

/**
 * The address is published as hex without a prefix, so 0xc001 becomes "c001". Without a battery,
 * the node has no type either.
 */
const talkingTo = (target: number, battery?: object, type: DeviceType = 'com.orvanta.remote') => ({
  elements: [{ models: [{ publish: { address: target.toString(16) } }] }],
  primaryDevice: { battery },
  type: battery && type,
});

/** Through a proxy with room for two. `usedAt`: when a switch for the group was used. */
function heardGroups(
  nodes: readonly object[],
  addresses: readonly number[],
  usedAt: { readonly [address: number]: number } = {},
): number[] {
  const groups = addresses.map((address) => ({
    multicastAddress: { asNumber: address },
    usedAt: usedAt[address],
    members: { ids: [] },
  }));
  const network = { groupStore: { groups }, deviceStore: { nodes } } as unknown as Network;
  // The order of `groups()` is its order of preference, so cutting it after two gives what a proxy
  // with two places would pass on.
  return surroundingsOf(network).groups().slice(0, 2);
}

/** The same in weeks of evenings that begin at the same hour. */
function heardAt(hour: number, ofRemotes: readonly number[], isPerhapsPutAway: boolean): number[][] {
  // Three switches share one group and two the other, while each remote has a group of its own.
  const nodes = [
    ...[WALL_SWITCHES, WALL_SWITCHES, WALL_SWITCHES, BLINDS, BLINDS].map((target) => talkingTo(target)),
    ...ofRemotes.map((target) => talkingTo(target, { isToBeAsked: true, isPerhapsPutAway })),
  ];
  return range(24).map((day) => {
    vi.setSystemTime(Date.UTC(2026, 2, 2 + day, hour));
    return heardGroups(nodes, [WALL_SWITCHES, BLINDS, ...ofRemotes]);
  });
}

test.each([1, 2, 3, 4, 5, 6, 8])(
  'at whatever hour somebody looks at the app, it listens to each of %i remotes within weeks',
  (count) => {
    const ofRemotes = range(count).map((index) => 0xc010 + index);
    for (const hour of range(24)) {
      const inUse = heardAt(hour, ofRemotes, false);
      expect(inUse.every(([first]) => first === WALL_SWITCHES)).toBe(true);
      // Equal sets say two things: each remote gets the second place on some day, and the blinds
      // get it on none.
      expect(new Set(inUse.map(([, second]) => second))).toEqual(new Set(ofRemotes));
      // Those that lie in a drawer leave their place to others at times.
      const putAway = heardAt(hour, ofRemotes, true);
      expect(new Set(putAway.map(([, second]) => second))).toEqual(new Set([BLINDS, ...ofRemotes]));
    }
  },
);

const [FIRST_REMOTE, SECOND_REMOTE, THIRD_REMOTE] = [0xc010, 0xc011, 0xc012] as const;
const REMOTES = [FIRST_REMOTE, SECOND_REMOTE, THIRD_REMOTE];

test('the remote in use is heard until an hour after its last press, though others are to be asked how their battery is', () => {
  const nodes = [
    talkingTo(WALL_SWITCHES),
    talkingTo(FIRST_REMOTE, { isToBeAsked: true }),
    talkingTo(SECOND_REMOTE, { isToBeAsked: false }),
    talkingTo(THIRD_REMOTE, { isToBeAsked: true }),
  ];
  const start = Date.now();
  const used = { [WALL_SWITCHES]: start + 2000, [SECOND_REMOTE]: start + 1000, [FIRST_REMOTE]: start };
  const heardAfter = (minutes: number) => {
    vi.setSystemTime(start + minutes * 60_000);
    return heardGroups(nodes, [...REMOTES, WALL_SWITCHES], used);
  };
  // The second remote was pressed a second after the first, so it takes the place beside the wall
  // switch, although its own battery is not to be asked about.
  expect([heardAfter(1), heardAfter(59)]).toEqual(Array(2).fill([WALL_SWITCHES, SECOND_REMOTE]));
  // 61 minutes after `start`, its last press is 60 minutes and 59 seconds old, just past the hour.
  expect(heardAfter(61)).not.toContain(SECOND_REMOTE);
});

test.each([
  ['a wall switch', talkingTo(WALL_SWITCHES)],
  [
    'one that also comes with a battery',
    talkingTo(WALL_SWITCHES, { isToBeAsked: true }, 'de.fela.wallswitch.1button.mains'),
  ],
])('neither remotes nor what lamps tell one another keep the phone from hearing %s', (_, wallSwitch) => {
  // Five nodes publish to this address and two to each remote's, but just one to the wall
  // switch's, so a mere count of publishers would put the wall switch last.
  const betweenLamps = 0xc100;
  const nodes = [
    ...Array.from({ length: 5 }, () => talkingTo(betweenLamps)),
    ...REMOTES.flatMap((target) => [target, target]).map((target) =>
      talkingTo(target, { isToBeAsked: true }),
    ),
    wallSwitch,
  ];
  const [first, second] = heardGroups(nodes, [...REMOTES, WALL_SWITCHES]);
  expect([first, REMOTES.some((remote) => remote === second)]).toEqual([WALL_SWITCHES, true]);
});

test.each<[string, boolean, types: DeviceType[]]>([
  ['with a remote', true, ['com.orvanta.led.white', 'de.rozize.zen', 'com.orvanta.remote']],
  ['with an ESP32 lamp', false, ['com.orvanta.led.white', 'de.rozize.esp.r1mw']],
  ['with a lamp of another maker', false, ['com.orvanta.led.white', 'com.generic.led.white']],
])('a home of lamps from the maker of the app %s is likely to be quick: %s', (_, expected, types) => {
  // All nodes are silent, so the expectation has to follow from their types and not from how they
  // answer.
  const nodes = types.map((type) => ({ type, isSilent: true }));
  const network = { deviceStore: { nodes } } as unknown as Network;
  expect(surroundingsOf(network).isLikelyQuick()).toBe(expected);
});
