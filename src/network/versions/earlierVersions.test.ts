/*
 * Edits a home on one simulated phone, hands it over as a file stripped of newer fields, and
 * finishes the open work on Ben's phone. Both tests leave something unsettled before sharing, so
 * that the file carries it. Ben's phone has to open the file and be connected before it retries or
 * saves anything; the results are read from its stores or from the mesh.
 */
import { when } from 'mobx';
import { expect, test } from 'vitest';
import { fileService } from '@/core/services/FilesService';
import { isControlDevice } from '@/devices/parts/controls/DeviceControls';
import { openNetworkFile, shareNetwork } from '@/simulator/bench/networkFile';
import { openBench } from '@/simulator/bench/openBench';

const LAMP = 'com.orvanta.led.white';
const REMOTE = 'com.orvanta.remote';

type Phone = Pick<Awaited<ReturnType<typeof openBench>>, 'networkStore' | 'phone'>;

/** Shares the home as a phone does that lacks the latest fields. */
async function shareFromEarlierVersion(phone: Phone): Promise<string> {
  const file = await shareNetwork(phone);
  const newer = new Set(['isToBeDeleted', 'sceneChoice']);
  const text = await fileService.readFile(file);
  // A reviver that returns undefined removes the property, at whatever depth the name occurs.
  const document = JSON.parse(text, (name, value) => (newer.has(name) ? undefined : value));
  await fileService.writeFile(file, JSON.stringify(document));
  return file;
}

test('groups and scenes that an earlier version was deleting go with the next try, and rooms stay', async () => {
  const bench = await openBench({ devices: [LAMP] });
  const { network, deviceStore, hardware } = bench;
  const [lamp] = deviceStore.realDevices;
  const group = network.groupStore.createGroup();
  group.draft.selection.choose([lamp!]);
  await group.draft.onPressCreateGroup();
  const scene = network.sceneStore.createScene();
  scene.draft.selection.choose([lamp!]);
  await scene.draft.onPressConfirm();
  const room = network.groupStore.roomGroups[0]!;
  // Without power the lamp can't hear the dismissals that follow, so they are still open when the
  // file is written; power returns only after that.
  hardware[0]!.power(false);
  group.members.dismiss(lamp!);
  room.members.dismiss(lamp!);
  scene.members.dismiss(lamp!);
  const file = await shareFromEarlierVersion(bench);
  hardware[0]!.power(true);

  await openNetworkFile(await bench.takePhone('Ben'), file, false);
  const { groupStore, sceneStore, link } = (await bench.takePhone('Ben')).network;
  await when(() => link.isConnected);
  for (const { id } of [group, room]) await groupStore.findGroupById(id)!.onPressRetry();
  // Retrying the group and the room doesn't settle the scene, which needs a retry of its own.
  expect(sceneStore.findSceneById(scene.id)!.members.openWork).toBe('deleting');
  await sceneStore.findSceneById(scene.id)!.onPressRetry();
  expect(groupStore.listData).toEqual([]);
  expect(groupStore.roomGroups.map(({ id }) => id)).toEqual([room.id]);
  expect(sceneStore.basicScenes).toEqual([]);
});

test('a scene that was chosen for a button with an earlier version is still to be saved, and then recalled', async () => {
  // The remote comes first because save wakes hardware[0].
  const bench = await openBench({ devices: [REMOTE, LAMP] });
  const { network, hardware } = bench;
  const channelOf = ({ deviceStore }: Pick<typeof bench, 'deviceStore'>) =>
    deviceStore.devices.find(isControlDevice)!.controls.modules[0]!;
  const save = async (module: ReturnType<typeof channelOf>) => {
    module.onPressStartConfiguration();
    // The timer has to be set before the wait below, which ends only once the processing does.
    setTimeout(() => hardware[0]!.wake(), 3000);
    await when(() => !module.uiIsProcessing);
    expect(module.uiIsSuccess).toBe(true);
  };
  const channel = channelOf(bench);
  channel.chooseGroup(network.groupStore.defaultRoom!.id, true);
  await save(channel);
  // With ids 1, 2, 3, 4 the list becomes 4, 2, 3, 4: the first place takes the last id. The mesh
  // is then expected to give 4, 2, 3, with the repeated id just once.
  const [, b, c, d] = channel.sceneIdList!;
  // What that version stored as soon as somebody chose the scene.
  channel.update({ sceneIdList: [d, b, c, d], unconfirmed: channel.target! });
  const file = await shareFromEarlierVersion(bench);

  await openNetworkFile(await bench.takePhone('Ben'), file, false);
  const ben = await bench.takePhone('Ben');
  await when(() => ben.network.link.isConnected);
  await save(channelOf(ben));
  expect(await channelOf(ben).device.mesh.getSceneIds(channelOf(ben).element)).toEqual([d, b, c]);
});
