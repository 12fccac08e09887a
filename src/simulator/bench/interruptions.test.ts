import { expect, test, vi } from 'vitest';
import { mmkvService } from '@/core/services/MMKVService';
import { openBench } from './openBench';

type Trouble = 'ends' | 'is full';

/** From the given write on, nothing more is stored: the app has ended, or the phone is full, which the app learns. */
function failFrom(first: number, trouble: Trouble) {
  const { mmkv } = mmkvService;
  const { set, delete: remove } = mmkv;
  let writes = 0;
  const isFailing = () => {
    writes += 1;
    return writes >= first;
  };
  const spies = [
    vi.spyOn(mmkv, 'set').mockImplementation((key, value) => {
      if (!isFailing()) set(key, value);
      else if (trouble === 'is full') throw new Error('full');
    }),
    vi.spyOn(mmkv, 'delete').mockImplementation((key) => {
      if (!isFailing() || trouble === 'is full') remove(key);
    }),
  ];
  /** Answers whether it came to that. */
  return () => {
    for (const spy of spies) spy.mockRestore();
    return writes >= first;
  };
}

test.each([
  ['added', 'ends'],
  ['added', 'is full'],
  ['deleted', 'ends'],
  ['deleted', 'is full'],
] as const)('a lamp is %s and the store %s at any write: the network opens', async (change, trouble) => {
  for (let write = 1, didFail = true; didFail; write += 1) {
    const bench = await openBench({ devices: ['com.orvanta.led.white', 'com.orvanta.socket.actuator'] });
    const [lamp, socket] = bench.nodes;
    const mend = failFrom(write, trouble);
    const changing = change === 'added' ? bench.add('com.orvanta.led.white') : lamp!.deleteNode();
    const failure = await changing.then(
      () => undefined,
      (error) => error,
    );
    didFail = mend();
    const { network, nodes } = await bench.restart();
    expect(nodes.map(({ id }) => id)).toContain(socket!.id);
    expect(network.unreadableNodes).toEqual([]);
    if (didFail) continue;
    expect(failure).toBeUndefined();
    expect(nodes).toHaveLength(change === 'added' ? 3 : 1);
  }
});
