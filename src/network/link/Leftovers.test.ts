/*
 * Checks on simulated devices that subscriptions go away once nothing wants them, that wanted ones
 * stay, and that devices without power hold up nobody else. Each test sets up groups, rooms or
 * controls, then has leftovers cleared, either directly or by resuming the task scheduler and
 * moving the fake clock on. Most results are read from the hardware, since the app's record may
 * differ from what a device really holds.
 */
import { when } from 'mobx';
import { expect, test, vi } from 'vitest';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { getDefaultOnValues } from '@/catalogue/deviceTypes';
import { isControlDevice } from '@/devices/parts/controls/DeviceControls';
import { RoomMove } from '@/devices/tasks/RoomMove';
import { makeSchedule } from '@/simulator/bench/makeSchedule';
import { openBench } from '@/simulator/bench/openBench';
import type { SimulatedDevice } from '@/simulator/home/SimulatedDevice';
import type { Group } from '../groups/Group';

const { GENERIC_ON_OFF_SERVER } = ModelId.mesh;

/**
 * Counts a device once, however many of its models listen, and looks only at the first of the
 * group's addresses.
 */
const listenersTo = ({ multicastAddress }: Group, hardware: readonly SimulatedDevice[]) =>
  hardware.filter(({ elements }) =>
    elements
      .flatMap(({ models }) => models)
      .some(({ subscriptions }) => subscriptions.includes(multicastAddress.asNumber)),
  );

test('an input that follows what it switches goes on with it, until its group is deleted', async () => {
  const { nodes, network, hardware } = await openBench({ devices: ['de.kesseboehmer.flapfitting'] });
  const group = network.groupStore.createGroup();
  network.groupStore.addGroup(group);
  const { controls } = nodes[0]!.devices.find(isControlDevice)!;
  const [module] = controls.modules;
  module!.chooseGroup(group.id);
  module!.onPressStartConfiguration();
  // The configuration was started without waiting for it, so its end is observed here.
  await when(() => !module!.uiIsProcessing);
  const listeners = () => listenersTo(group, hardware).length;
  const before = listeners();
  const { leftovers } = network.networkTaskScheduler;
  await leftovers.clear(new AbortController().signal);
  // The check for more than 0 matters: without it, an input that never listened would pass with
  // two equal zeros.
  expect([before > 0, listeners()]).toEqual([true, before]);

  await group.delete();
  await leftovers.clear(new AbortController().signal);
  // With its group off the list, the address belongs to nobody and counts as stray.
  expect([listeners(), module!.hasChanges]).toEqual([0, false]);
});

test.each(['com.orvanta.pushlock', 'de.jung.inset.curtain'] as const)(
  'rooms, the home and its presets leave %s alone, also one that has followed them so far',
  async (type) => {
    const { deviceStore, network, outputs } = await openBench({ devices: [type, 'com.orvanta.led.white'] });
    const [lock] = deviceStore.realDevices;
    const { groupStore } = network;
    const places = [groupStore.allGroup!, groupStore.defaultRoom!];
    const address = lock!.deviceMeshAddress.asNumber;
    for (const { multicastAddress } of places) {
      // Puts the device by hand into the state that the clearing has to undo: listening where the
      // room and the home send.
      await lock!.models.subscribeModelAsync(GENERIC_ON_OFF_SERVER, multicastAddress.asNumber, address);
    }
    const [preset] = network.sceneStore.presetScenes;
    preset!.members.enlist(lock!, getDefaultOnValues(type));
    await preset!.members.tell('updating');
    await network.networkTaskScheduler.leftovers.clear(new AbortController().signal);
    for (const place of places) {
      // A place that is on already is switched off first, so the next press is sure to send "on";
      // otherwise the lamp's state could be left over from before.
      if (place.output.isPowerOn) await place.output.onPressToggleGenericOnOff();
      await place.output.onPressToggleGenericOnOff();
      expect(await outputs()).toMatchObject([{ isOn: false }, { isOn: true }]);
      expect(lock!.output.isDeviceOn).toBe(false);
    }
    await preset!.onPressRecall();
    expect(await outputs()).toMatchObject([{ isOn: false }, { isOn: true }]);

    const group = groupStore.createGroup();
    group.draft.selection.choose([lock!]);
    await group.draft.onPressCreateGroup();
    // A group that people make themselves does switch the device, which shows that it stayed off
    // above by rule and not because it was out of reach.
    await group.output.onPressToggleGenericOnOff();
    expect(await outputs()).toMatchObject([{ isOn: true }, { isOn: true }]);
  },
);

test.each(['stays open', 'is opened again'])(
  'a lamp that was moved without power waits for none that is still dark, and these are told once they have power: the app %s',
  async (app) => {
    const { hardware, end, restart, ...bench } = await openBench({
      devices: Array(10).fill('de.rozize.zen'),
    });
    const { groupStore, networkTaskScheduler } = bench.network;
    networkTaskScheduler.resume();
    await makeSchedule(bench.network);
    const group = groupStore.createGroup();
    // Of ten lamps, the eight in the middle join the group. The first keeps its power throughout,
    // and the last is the one that is moved.
    group.draft.selection.choose(bench.deviceStore.realDevices.slice(1, -1));
    await group.draft.onPressCreateGroup();

    const [dark, lamp] = [hardware.slice(1, -1), hardware.at(-1)!];
    for (const device of [...dark, lamp]) device.power(false);
    groupStore.createSelectedRooms([{ name: 'Kitchen', icon: 'rooms/kitchen' }]);
    // New rooms go to the end of the list, so the room that was there before comes first.
    const [former, kitchen] = groupStore.roomGroups;
    const move = new RoomMove(former!, bench.deviceStore.realDevices.slice(-1));
    move.setTargetRoom(kitchen!);
    await move.onPressConfirmMoving();
    await group.delete();
    await vi.advanceTimersByTimeAsync(60_000);

    if (app === 'is opened again') end();
    lamp.power(true);
    const { network, deviceStore } = app === 'is opened again' ? await restart() : bench;
    network.networkTaskScheduler.resume();
    await vi.advanceTimersByTimeAsync(15_000);
    expect(deviceStore.realDevices.at(-1)!.place.isDeviceRoomPending).toBe(false);
    // The eight dark lamps still hold the address of the deleted group, though the moved lamp has
    // been served already.
    expect(listenersTo(group, hardware).length).toBe(dark.length);

    for (const device of dark) device.power(true);
    await vi.advanceTimersByTimeAsync(10_000);
    expect(listenersTo(group, hardware).length).toBe(0);
  },
);

test('a lamp that has left a group waits for none that lost their power during an update', async () => {
  const { hardware, nodes, network, deviceStore } = await openBench({
    devices: Array(4).fill('de.rozize.zen'),
  });
  const { states, leftovers } = network.networkTaskScheduler;
  // Reversed, so the lamp is the last node. The indices below pair hardware and nodes in opposite
  // order, which does no harm as all three others get the same treatment.
  const [lamp, ...updated] = deviceStore.realDevices.toReversed();
  for (const [index, { node }] of updated.entries()) {
    hardware[index]!.power(false);
    node.backups.createForUpdate();
  }
  // Asking them lets the app notice that they are silent; clear puts silent nodes at the end.
  for (const device of updated) await states.inquire(device);
  await lamp!.models.subscribeModelAsync(GENERIC_ON_OFF_SERVER, 0xc0ff, lamp!.deviceMeshAddress.asNumber);
  // Not awaited, since only the lamp has to be done within the three seconds, whatever becomes of
  // the others.
  void leftovers.clear(new AbortController().signal);
  await vi.advanceTimersByTimeAsync(3000);
  expect(leftovers.strayOn(nodes.at(-1)!)).toEqual([]);
});
