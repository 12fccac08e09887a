import range from 'lodash/range';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { Network } from '../networks/Network';
import { surroundingsOf } from './surroundingsOf';

const WALL_SWITCHES = 0xc001;
const BLINDS = 0xc002;

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

/** Which groups the phone hears through a proxy with room for two, in weeks of evenings that begin at the same hour. */
function heardAt(hour: number, ofRemotes: readonly number[], isPerhapsPutAway: boolean): number[][] {
  const talkingTo = (target: number, battery?: object) => ({
    elements: [{ models: [{ publish: { address: target.toString(16) } }] }],
    primaryDevice: { battery },
  });
  const nodes = [
    ...[WALL_SWITCHES, WALL_SWITCHES, WALL_SWITCHES, BLINDS, BLINDS].map((target) => talkingTo(target)),
    ...ofRemotes.map((target) => talkingTo(target, { isToBeAsked: true, isPerhapsPutAway })),
  ];
  const groups = [WALL_SWITCHES, BLINDS, ...ofRemotes].map((address) => ({
    multicastAddress: { asNumber: address },
  }));
  const network = { groupStore: { groups }, deviceStore: { nodes } } as unknown as Network;
  return range(24).map((day) => {
    vi.setSystemTime(Date.UTC(2026, 2, 2 + day, hour));
    return surroundingsOf(network).groups().slice(0, 2);
  });
}

test.each([1, 2, 3, 4, 5, 6, 8])(
  'at whatever hour somebody looks at the app, it listens to each of %i remotes within weeks',
  (count) => {
    const ofRemotes = range(count).map((index) => 0xc010 + index);
    for (const hour of range(24)) {
      const inUse = heardAt(hour, ofRemotes, false);
      expect(inUse.every(([first]) => first === WALL_SWITCHES)).toBe(true);
      expect(new Set(inUse.map(([, second]) => second))).toEqual(new Set(ofRemotes));
      // Those that lie in a drawer leave their place to others at times.
      const putAway = heardAt(hour, ofRemotes, true);
      expect(new Set(putAway.map(([, second]) => second))).toEqual(new Set([BLINDS, ...ofRemotes]));
    }
  },
);
