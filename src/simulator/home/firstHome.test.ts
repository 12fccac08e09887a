import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { KeyValueStore } from '@/platform/keyValueStore';
import { livingRoom, newDevices } from './firstHome';
import { prepareFirstHome } from './prepareFirstHome';
import { Simulator } from './Simulator';
import { storeNetwork } from './storeNetwork';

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
  vi.useFakeTimers({ now: Date.UTC(2026, 0, 1) });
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

test('the home of a first visit is what would be furnished (if it changed: vitest run src/simulator/home -u)', async () => {
  const simulator = new Simulator();
  const store = memoryStore();
  storeNetwork(simulator.seed(livingRoom), store, '');
  for (const type of newDevices) simulator.add(type);
  const home = {
    devices: Object.fromEntries(simulator.devices.map(({ id, record }) => [id, record])),
    app: Object.fromEntries([...store.records].map(([key, text]) => [key, JSON.parse(text)])),
  };
  await expect(`${JSON.stringify(home, null, 1)}\n`).toMatchFileSnapshot('firstHome.json');
});

test('a first visit finds the home, with keys that nobody else has, and later visits keep theirs', () => {
  const [first, second] = [0, 1].map(() => {
    const [home, app] = [memoryStore(), memoryStore()];
    prepareFirstHome(home, app, '1.2.3');
    const before = new Map([...home.records, ...app.records]);
    prepareFirstHome(home, app, '1.2.4');
    expect(new Map([...home.records, ...app.records])).toEqual(before);
    const keys = new Simulator(home).nodes().map(({ networkKey, deviceKey }) => [networkKey, deviceKey]);
    for (const key of keys.flat()) expect([...app.records.values()].join()).toContain(key);
    return keys;
  });
  expect(first).toHaveLength(livingRoom.length);
  expect(new Set([...first!, ...second!].flat()).size).toBe(2 * (livingRoom.length + 1));
});
