import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { KeyValueStore } from '@/platform/keyValueStore';
import { livingRoom } from './firstHome';
import { prepareFirstHome } from './prepareFirstHome';
import { Simulator } from './Simulator';

let count = 0;
vi.mock('@/platform/random', () => ({
  randomBytes: (length: number) =>
    Uint8Array.from({ length }, () => {
      count += 1;
      return (count * 89) ^ (count >> 8);
    }),
}));

beforeEach(() => {
  count = 0;
  vi.useFakeTimers({ now: Date.UTC(2027, 0, 1) });
});
afterEach(() => void vi.useRealTimers());

function memoryStore(): KeyValueStore & { records: Map<string, string> } {
  const records = new Map<string, string>();
  return {
    records,
    getString: (key) => records.get(key),
    set: (key, value) => void records.set(key, value),
    delete: (key) => void records.delete(key),
    clearAll: () => records.clear(),
  };
}

test('a first visit finds the home, with keys that nobody else has, and later visits keep theirs', () => {
  const [first, second] = [0, 1].map(() => {
    const [home, networks, settings] = [memoryStore(), memoryStore(), memoryStore()];
    const records = () => [home, networks, settings].flatMap((store) => [...store.records]);
    prepareFirstHome(home, { networks, settings }, '1.2.3');
    const before = records();
    prepareFirstHome(home, { networks, settings }, '1.2.4');
    expect(records()).toEqual(before);
    const keys = new Simulator(home).nodes().map(({ networkKey, deviceKey }) => [networkKey, deviceKey]);
    for (const key of keys.flat()) expect([...networks.records.values()].join()).toContain(key);
    return keys;
  });
  expect(first).toHaveLength(livingRoom.length);
  expect(new Set([...first!, ...second!].flat()).size).toBe(2 * (livingRoom.length + 1));
});

/** As a first visitor finds it. */
function visit(): Simulator {
  const store = memoryStore();
  prepareFirstHome(store, { networks: memoryStore(), settings: memoryStore() }, '1.2.3');
  return new Simulator(store);
}

/** The names of those that are lit. */
const lit = ({ devices }: Simulator): string[] =>
  devices.filter(({ isOn }) => isOn).map(({ record }) => record.label ?? record.type);

const everything = ['Floor lamp', 'Ceiling light', 'Shelf light', 'Fairy lights'];
const corner = ['Floor lamp', 'Shelf light'];
/** After midnight. */
const EVENING = 20 * 60 * 60 * 1000;

test.each<[string, (home: Simulator) => void, string[]]>([
  ['the first button', (home) => home.device('com.orvanta.wallswitch').press('Button 1'), corner],
  ['the second button', (home) => home.device('com.orvanta.wallswitch').press('Button 2'), everything],
  ['dinner', (home) => home.device('com.orvanta.wallswitch').press('Button 3'), everything],
  ['a film', (home) => home.device('com.orvanta.wallswitch').press('Button 4'), [...corner, 'Fairy lights']],
  ['the button of the plug', (home) => home.device('com.orvanta.socket.actuator').press(), ['Fairy lights']],
  ['somebody who comes in', (home) => home.device('com.orvanta.furniture.sensor.mains').move(), everything],
  ['the evening', (home) => home.clock.advance(EVENING), corner],
  [
    'an evening to which the computer has slept',
    () => {
      vi.setSystemTime(Date.now() + EVENING);
      vi.advanceTimersByTime(60_000);
    },
    corner,
  ],
])('the living room is lit by %s', async (_, act, expected) => {
  const home = visit();
  expect(lit(home)).toEqual([]);
  act(home);
  await vi.advanceTimersByTimeAsync(2000);
  expect(lit(home)).toEqual(expected);
});
