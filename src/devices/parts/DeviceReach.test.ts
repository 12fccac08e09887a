/*
 * Runs the press on connect against simulated lamps, once with the chosen one powered and once
 * without. Either way the link must end up on the other lamp.
 */
import { when } from 'mobx';
import { expect, test, vi } from 'vitest';
import { openBench } from '@/simulator/bench/openBench';

test.each([
  ['loses its power later', true],
  ['is out of reach already', false],
])('somebody connects to one lamp, which %s: the others take over', async (_, isReached) => {
  const { deviceStore, hardware, network } = await openBench({
    devices: ['com.orvanta.led.white', 'de.rozize.zen'],
  });
  const { reach } = deviceStore.realDevices[1]!;
  hardware[1]!.power(isReached);
  reach.onPressConnect();
  await vi.advanceTimersByTimeAsync(5000);
  expect(reach.isConnected).toBe(isReached);
  hardware[1]!.power(false);
  // If the link still counted as connected, the wait below would end at once on the old
  // connection.
  await vi.advanceTimersByTimeAsync(1000);
  await when(() => network.link.isConnected, { timeout: 60_000 });
  expect(deviceStore.realDevices[0]!.reach.isConnected).toBe(true);
});
