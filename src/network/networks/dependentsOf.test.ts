/*
 * Compares what dependentsOf announces with what a deletion really takes along, on a bench of
 * simulated devices. The first test asks for the dependents of a group and a scene, deletes both,
 * and checks that just the announced schedules have gone. The second gives a sensor one group that
 * it already acts on and another that it is only to get, and expects it to be named for both.
 */
import { Time } from '@internationalized/date';
import { when } from 'mobx';
import { expect, test } from 'vitest';
import { isControlDevice } from '@/devices/parts/controls/DeviceControls';
import { GroupId } from '@/mesh/formats/schedule';
import { SCHEDULE_ACTION, SceneNumber } from '@/mesh/formats/scheduleRegister';
import { NetworkTime } from '@/mesh/schedules/networkTime';
import { openBench } from '@/simulator/bench/openBench';
import type { ScheduleTargetType } from '../schedules/scheduleTarget';
import { dependentsOf } from './dependentsOf';

const { TURN_ON, SCENE_RECALL } = SCHEDULE_ACTION;

test('before a group or a scene is deleted, the owner learns of every schedule and switch that this concerns', async () => {
  const { network, deviceStore } = await openBench({
    devices: [
      'com.orvanta.led.white',
      'com.orvanta.wallswitch',
      'com.orvanta.wallswitch',
      'com.orvanta.remote',
    ],
  });
  const { groupStore, sceneStore, scheduleStore } = network;
  const lamps = deviceStore.groupSelectableDevices;
  const [group, other] = ['Desk', 'Shelf'].map((name) => {
    const made = groupStore.createGroup();
    made.draft.onChangeName(name);
    made.draft.selection.choose(lamps);
    return made;
  });
  await group!.draft.onPressCreateGroup();
  await other!.draft.onPressCreateGroup();
  const scene = sceneStore.createScene();
  scene.draft.selection.choose(lamps);
  await scene.draft.onPressConfirm();

  const sceneNumber = SceneNumber.make(scene.sceneNumber);
  // One schedule hangs on the first group and two on the scene, one of these by way of the other
  // group. "Shelf on" depends on neither and has to survive.
  const targets: Record<string, ScheduleTargetType> = {
    'Desk on': { groupId: GroupId.make(group!.id), action: { type: TURN_ON } },
    'Shelf on': { groupId: GroupId.make(other!.id), action: { type: TURN_ON } },
    'Scene in shelf': { groupId: GroupId.make(other!.id), action: { type: SCENE_RECALL, sceneNumber } },
    Scene: { sceneNumber },
  };
  for (const [name, target] of Object.entries(targets)) {
    scheduleStore.addSchedule({
      name,
      target,
      start: NetworkTime(new Time(7)),
      transitionTime: { resolution: 0, steps: 0 },
      repeat: [],
      active: true,
    });
  }
  const schedules = () => scheduleStore.scheduleList.map(({ name }) => name);
  const [first, second, remote] = deviceStore.devices.filter(isControlDevice);
  // Each control refers to its target in another way: by group id, by scene id, and by scene
  // number on a single button.
  first!.controls.modules[0]!.chooseGroup(group!.id);
  second!.controls.modules[1]!.choose({ type: 'scene', sceneId: scene.id });
  remote!.controls.modules[2]!.chooseButtonScene(0, scene.sceneNumber);

  // Asked before anything is deleted, since dependentsOf filters the lists as they are at the
  // moment of the call.
  const ofGroup = dependentsOf(network, group!);
  const ofScene = dependentsOf(network, scene);
  expect([ofGroup.controls, ofScene.controls]).toEqual([[first], [second, remote]]);
  const before = schedules();
  await group!.onPressDeleteGroup();
  await scene.onPressDelete();
  // Four schedules less one of the group and two of the scene leave one.
  await when(() => scheduleStore.scheduleList.length === 1);
  const announced = [...ofGroup.schedules, ...ofScene.schedules].map(({ name }) => name);
  // The order counts as well: the group's schedule has to come before the scene's two in the list,
  // as it does in the announcement.
  expect(announced).toEqual(before.filter((name) => !schedules().includes(name)));
});

test('a sensor is one of those that act on a group until it has been told otherwise', async () => {
  const { network, deviceStore, hardware } = await openBench({
    devices: ['com.orvanta.furniture.sensor.battery', 'com.orvanta.led.white'],
  });
  const [sensor] = deviceStore.devices.filter(isControlDevice);
  const { allGroup, defaultRoom: room } = network.groupStore;
  const module = sensor!.controls.modules[0]!;
  module.chooseGroup(allGroup!.id);
  module.onPressStartConfiguration();
  // Set before the wait below, which lasts until the module has finished processing; a wake-up
  // placed after it would come too late to help.
  setTimeout(() => hardware[0]!.wake(), 3000);
  await when(() => !module.uiIsProcessing);
  // No configuration is started for the room, so it stays a wish while the sensor still acts on
  // the group of all devices.
  module.chooseGroup(room!.id, true);
  expect([allGroup!, room!].map((group) => dependentsOf(network, group).controls)).toEqual([
    [sensor],
    [sensor],
  ]);
  // Without its wish it goes on with what it does.
  await network.groupStore.removeGroup(room!);
  expect(module).toMatchObject({ hasChanges: false, target: { groupId: allGroup!.id } });
});
