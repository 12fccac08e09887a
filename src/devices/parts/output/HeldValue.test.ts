/*
 * Checks which of many quick choices reach a lamp that is slow to answer. The first test drives
 * HeldValue alone with a send that takes 100 ms, and records what gets through and when each
 * release resolves. The second does it with a scene of twenty simulated lamps and asks how soon
 * the last choice shows.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import type { LightChange } from '@/mesh/lights/lightValues';
import { openBench } from '@/simulator/bench/openBench';
import { lifelikeMesh } from '@/simulator/home/Simulator';
import { HeldValue } from './HeldValue';

const dim = (lightness: number): LightChange => ({ lightness });
const whiten = (temperature: number): LightChange => ({ temperature });
const colour = (hue: number): LightChange => ({ hue, saturation: 1 });
const preset = (lightness: number): LightChange => ({ ...whiten(0.5), ...colour(0.5), lightness });

// Choices come 10 ms apart and a message takes 100 ms, so the first has already left when the
// others arrive and heads every expected list. The rest wait and may be outdone: 0.2 gives way to
// 0.3, and that to 0.4. Before a 0 the last brightness stays, as the lamp returns to it.
test.each<[string, LightChange[], LightChange[]]>([
  ['the last of many', [dim(0.1), dim(0.2), dim(0.3), dim(0.4)], [dim(0.1), dim(0.4)]],
  ['the last of each kind', [dim(0.1), dim(0.2), colour(0.3), dim(0.4)], [dim(0.1), colour(0.3), dim(0.4)]],
  ['a brightness before its colour', [dim(0.1), dim(0.2), colour(0.3)], [dim(0.1), dim(0.2), colour(0.3)]],
  ['a white before a colour', [dim(0.1), whiten(0.2), colour(0.3)], [dim(0.1), whiten(0.2), colour(0.3)]],
  ['a preset alone', [dim(0.1), dim(0.2), whiten(0.2), colour(0.3), preset(1)], [dim(0.1), preset(1)]],
  ['what is left of a preset', [dim(0.1), preset(1), dim(0.3)], [dim(0.1), preset(1), dim(0.3)]],
  ['what a dark lamp returns to', [dim(0.1), dim(0.5), dim(0.6), dim(0)], [dim(0.1), dim(0.6), dim(0)]],
])('of what somebody chooses while a lamp has to wait, it is told %s', async (_, chosen, told) => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const sent: LightChange[] = [];
  const light = new HeldValue(async (value) => {
    await new Promise((resolve) => setTimeout(resolve, 100));
    sent.push(value);
  });
  // Each control shows its own value until the lamp has that, or a later one.
  const areShown = chosen.map(async (value, index) => {
    await new Promise((resolve) => setTimeout(resolve, 10 * index));
    await light.release(value);
    // The comparison is by identity, so HeldValue has to pass on the very objects it was given.
    return [value, ...chosen.slice(index + 1)].some((later) => sent.includes(later));
  });
  await vi.runAllTimersAsync();
  expect(sent).toEqual(told);
  expect(await Promise.all(areShown)).toEqual(chosen.map(() => true));
  // Only the release of the latest touch ends the movement; earlier ones leave it as it is.
  expect(light.isMoving).toBe(false);
});

test('the lamps of a scene show soon where somebody has left its slider', async () => {
  const { deviceStore, hardware, network } = await openBench({
    devices: Array(20).fill('com.orvanta.led.white'),
    mesh: lifelikeMesh,
  });
  const { draft } = network.sceneStore.createScene();
  draft.selection.choose(deviceStore.realDevices);
  for (const lightness of [0.2, 0.4, 0.6, 0.8]) {
    // Nobody waits for the lamps here, so a new choice can arrive while the one before it is still
    // being sent.
    void draft.onEndSetLightness(lightness);
    await vi.advanceTimersByTimeAsync(1000);
  }
  void draft.onEndSetLightness(1);
  await vi.advanceTimersByTimeAsync(7000);
  expect(hardware.map(({ outputs }) => outputs[0]!.lightness)).toEqual(hardware.map(() => 0xffff));
});
