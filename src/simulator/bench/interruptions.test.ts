import { expect, test } from 'vitest';
import { mmkvService } from '@/core/services/MMKVService';
import { killAfter, limitRoom } from './limitWrites';
import { openBench } from './openBench';

const { mmkv } = mmkvService;

const openTwo = () => openBench({ devices: ['com.orvanta.led.white', 'com.orvanta.socket.actuator'] });
type Bench = Awaited<ReturnType<typeof openTwo>>;

const add = (bench: Bench) => bench.add('com.orvanta.led.white');
const deleteFirst = ({ nodes }: Bench) => nodes[0]!.deleteNode();

test.each([
  ['added when the app ends', add, killAfter, [0, 1, 2, 3, 4], 3],
  ['added when the phone is full', add, limitRoom, [0, 1000, 4000, 100_000], 3],
  ['deleted when the app ends', deleteFirst, killAfter, [0, 1, 2, 3, 4], 1],
] as const)(
  'a lamp is %s: it is there or not, and the network opens',
  async (_, change, trouble, limits, end) => {
    const counts = new Set<number>();
    for (const limit of limits) {
      const bench = await openTwo();
      const socket = bench.nodes[1]!;
      const lift = trouble(mmkv, limit);
      await change(bench).catch(() => {});
      lift();
      const { network, nodes } = await bench.restart();
      expect(nodes.map(({ id }) => id)).toContain(socket.id);
      expect(network.unreadableNodes).toEqual([]);
      counts.add(nodes.length);
    }
    expect([...counts]).toEqual([2, end]);
  },
);
