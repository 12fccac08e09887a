import { expect, test } from 'vitest';
import { openKeyValueStore } from '@/platform/keyValueStore';
import { NetworkMemory } from './NetworkMemory';

const device = (key: number) => ({ address: 5, elementCount: 2, deviceKey: new Uint8Array(16).fill(key) });

test('a former device is remembered over restarts until the IV index has moved on twice', () => {
  const store = openKeyValueStore('addresses');
  const open = () => new NetworkMemory(store, 'home');
  open().rememberDevices([device(1)]);
  for (const [ivIndex, expected] of [
    [1, [5, 6]],
    [2, []],
  ] as const) {
    open().setIv({ ivIndex, isIvUpdating: false, isConfirmed: true });
    expect([...open().rememberedAddresses()]).toEqual(expected);
  }
});

test('a device that another phone has added at an old address is not taken for a recording', () => {
  const memory = new NetworkMemory(openKeyValueStore('newcomer'), 'home');
  const first = { ivIndex: 0, sequence: 0 };
  memory.rememberDevices([device(1)]);
  memory.replay.remember('whole', 6, { ivIndex: 0, sequence: 5000 });
  memory.rememberDevices([device(1)]);
  expect(memory.replay.isNew('whole', 6, first)).toBe(false);
  memory.rememberDevices([device(2)]);
  expect(memory.replay.isNew('whole', 6, first)).toBe(true);
});

test('a damaged record does not lock the network', () => {
  const store = openKeyValueStore('damaged');
  for (const key of ['network.home', 'replay.home']) store.set(key, '{"iv":');
  expect(new NetworkMemory(store, 'home').iv.isConfirmed).toBe(false);
});
