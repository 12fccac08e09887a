/*
 * Checks on a simulated network with two lamps when applyViaGroup sends its group message, by
 * counting those messages in the simulator's log.
 */
import { expect, test } from 'vitest';
import { SceneNumber } from '@/mesh/formats/scheduleRegister';
import { at, makeSchedule } from '@/simulator/bench/makeSchedule';
import { openBench } from '@/simulator/bench/openBench';
import { applyViaGroup } from './applyViaGroup';

test('a start goes to the whole group, unless it would overwrite the schedule of a member', async () => {
  const { network, deviceStore, simulator } = await openBench({
    devices: ['com.orvanta.led.white', 'com.orvanta.led.white'],
  });
  const { groupStore } = network;
  const add = (name: string) => makeSchedule(network, { name, start: at('7:00'), repeat: ['monday'] });
  const sent = () =>
    simulator.log.messages.filter(({ name }) => name === 'SchedulerActionSetUnacknowledged').length;

  const first = await add('First');
  await applyViaGroup(first, groupStore);
  // One round of three sendings for the group, not three for each of the two devices.
  expect(sent()).toBe(3);
  expect(first.process).toBeUndefined();

  // One of them has a schedule more.
  const scene = network.sceneStore.createScene();
  // Only the first device joins the scene, so the scene's schedule takes an index on that device
  // alone and the next group schedule gets differing indexes.
  scene.draft.selection.choose(deviceStore.realDevices.slice(0, 1));
  await scene.draft.onPressConfirm();
  await makeSchedule(network, { target: { sceneNumber: SceneNumber.make(scene.sceneNumber) } });
  const second = await add('Second');
  await applyViaGroup(second, groupStore);
  // The log is never emptied, so an unchanged 3 means that the second schedule sent nothing this
  // way.
  expect(sent()).toBe(3);
});
