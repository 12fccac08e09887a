import { expect, test } from 'vitest';
import { openBench } from '@/simulator/bench/openBench';
import { favoriteSections } from './favoriteSections';

test('every lamp can be a favourite, whatever the list of devices is filtered by', async () => {
  const { network, deviceStore } = await openBench({
    devices: ['com.orvanta.led.white', 'com.orvanta.wallswitch'],
  });
  const { translations } = network;
  const listed = () => favoriteSections(network, 'devices', translations).flatMap(({ data }) => data);
  const all = listed();
  const category = deviceStore.filterCategories.at(-1)!;
  deviceStore.onSelectFilter(category);
  expect(deviceStore.byRoom.flatMap(({ data }) => data)).toHaveLength(1);
  expect([all.length > 0, listed()]).toEqual([true, all]);
});
