import { Option } from 'effect';
import { expect, test, vi } from 'vitest';
import { mmkvService } from '@/core/services/MMKVService';
import { limitRoom } from '@/simulator/bench/limitWrites';
import { openBench } from '@/simulator/bench/openBench';

test('a node waits for its devices to be restored as long as there is a backup, also after a restart', async () => {
  const { nodes, network, restart } = await openBench({ devices: ['com.orvanta.led.white'] });
  const [node] = nodes;
  const { node: record, name } = node!.backups.create();
  const { groups, scenes } = record.kvo_devices[0]!.backup;
  expect(name).toBe(node!.primaryDevice!.name);
  expect(groups).toEqual(network.groupStore.groups.map(({ id }) => id));
  expect(scenes.map(({ id }) => id)).toEqual(network.sceneStore.scenes.map(({ id }) => id));
  for (const { members } of [...network.groupStore.groups, ...network.sceneStore.scenes])
    members.dismiss(node!.primaryDevice!);
  expect(node!.backups.present.kvo_devices[0]!.backup).toMatchObject({ groups: [], scenes: [] });

  const [again] = (await restart()).nodes;
  expect(again!.setupComplete).toBe(false);
  expect(again!.backups.find()).toMatchObject(
    Option.some({ name, node: { kvo_devices: record.kvo_devices } }),
  );
  again!.backups.delete();
  expect(again!.setupComplete).toBe(true);
  expect((await restart()).nodes[0]!.setupComplete).toBe(true);
});

test('a backup that cannot be stored leaves the node as it was', async () => {
  const { nodes } = await openBench({ devices: ['com.orvanta.led.white'] });
  const [node] = nodes;
  const lift = limitRoom(mmkvService.mmkv, 0);
  expect(() => node!.backups.create()).toThrow('full');
  lift();
  expect([node!.setupComplete, Option.isNone(node!.backups.find())]).toEqual([true, true]);
});

test('a backup that cannot be deleted leaves the set-up open, and goes with its node', async () => {
  const [node] = (await openBench({ devices: ['com.orvanta.led.white'] })).nodes;
  node!.backups.create();
  const set = vi.spyOn(mmkvService.mmkv, 'set').mockImplementation(() => {
    throw new Error('The store refuses');
  });
  node!.backups.delete();
  set.mockRestore();
  expect(node!.setupComplete).toBe(false);
  await node!.deleteNode();
  expect(Option.isNone(node!.backups.find())).toBe(true);
});
