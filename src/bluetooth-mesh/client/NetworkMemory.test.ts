/*
 * Checks what a network's memory keeps over a restart and what it drops. A restart is a new
 * NetworkMemory over the same store, so what is read afterwards has gone through JSON and the
 * checks on loading. The tests with damaged records write raw text under the storage keys first,
 * which ties them to the key names that NetworkMemory builds.
 */
import { describe, expect, test } from 'vitest';
import { openKeyValueStore } from '@/platform/keyValueStore';
import { NetworkMemory } from './NetworkMemory';

const device = (key: number) => ({ address: 5, elementCount: 2, deviceKey: new Uint8Array(16).fill(key) });

test('a former device is remembered over restarts until the IV index has moved on twice', () => {
  const store = openKeyValueStore('addresses');
  const open = () => new NetworkMemory(store, 'home');
  open().rememberDevices([device(1)]);
  // The device was noted at IV index 0 and has two elements, so 5 and 6 are held back at index 1
  // and released at 2, since 2 >= 0 + 2.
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
  // Address 6 is the second element of the device at 5: forgetting has to cover all its elements.
  memory.replay.remember('whole', 6, { ivIndex: 0, sequence: 5000 });
  // The same key gives the same check value, so the replay list stays and number 0 is still behind
  // 5000.
  memory.rememberDevices([device(1)]);
  expect(memory.replay.isNew('whole', 6, first)).toBe(false);
  memory.rememberDevices([device(2)]);
  expect(memory.replay.isNew('whole', 6, first)).toBe(true);
});

describe('a damaged record does not lock the network', () => {
  const fresh = { ivIndex: -1, next: 0 };

  // Some texts can't be parsed, some have the wrong shape, and the last two fit outside but not
  // inside.
  test.each(['{"iv":', '{}', '[]', '7', '"text"', 'null', '{"iv":{},"devices":[{}]}', '[["whole 5",{}]]'])(
    'and %s counts as lost',
    (text) => {
      const store = openKeyValueStore(`damaged ${text}`);
      for (const key of ['network.home', 'replay.home', 'sequence.home.9']) store.set(key, text);
      const memory = new NetworkMemory(store, 'home');
      expect(memory.iv).toEqual({ ivIndex: 0, isIvUpdating: false, isConfirmed: false });
      expect(memory.sequence(9)).toEqual(fresh);
      expect([...memory.rememberedAddresses()]).toEqual([]);
      expect(memory.replay.isNew('whole', 5, { ivIndex: 0, sequence: 0 })).toBe(true);
    },
  );

  test.each([
    '{"ivIndex":1}',
    '{"ivIndex":1,"next":null}',
    '{"ivIndex":1,"next":"500"}',
    '{"ivIndex":1,"next":-3}',
  ])("and the message numbers don't go on from %s", (text) => {
    const store = openKeyValueStore(`damaged ${text}`);
    store.set('sequence.home.9', text);
    // One bad field discards the whole record: the IV index 1 isn't kept either.
    expect(new NetworkMemory(store, 'home').sequence(9)).toEqual(fresh);
  });

  test('what is whole in it stays', () => {
    const store = openKeyValueStore('half damaged');
    const device = { elementCount: 1, ivIndex: 3 };
    // Only device 4 passes: 5 has no element count and x is no address. The IV index is a string
    // and falls back to 0, which is below 3 + 2, so address 4 still counts.
    store.set(
      'network.home',
      JSON.stringify({ iv: { ivIndex: '3' }, devices: { 4: device, 5: {}, x: device } }),
    );
    expect([...new NetworkMemory(store, 'home').rememberedAddresses()]).toEqual([4]);
  });
});
