/*
 * Checks which actions make the cloud copy of a home count as out of date. A table case starts
 * from a fresh home that is marked as in step with its copy, runs one action, and reads
 * changedLocallySinceLastUpload twice: in the running app and after a restart, which shows that it
 * was stored. Actions in changes must set the flag, those in notes must leave it alone. The last
 * test limits the writes to storage and expects the flag to survive even so.
 */
import { expect, test } from 'vitest';
import { mmkvService } from '@/core/services/MMKVService';
import { isOfKind } from '@/devices/families/DeviceOfKind';
import { isControlDevice } from '@/devices/parts/controls/DeviceControls';
import { dbNameForNode } from '@/mesh/formats/storageKeys';
import { killAfter } from '@/simulator/bench/limitWrites';
import { makeSchedule } from '@/simulator/bench/makeSchedule';
import { openBench } from '@/simulator/bench/openBench';

/** A home as the cloud has it, with a schedule, and a lamp that has never told the version of its bootloader. */
async function openCopied() {
  // The lamp has to stay first: nodes[0] and devices[0] are taken for it, while the others are
  // found by what they are.
  const devices = [
    'com.orvanta.led.white',
    'com.orvanta.wallswitch',
    'com.orvanta.dali.mw',
    'com.orvanta.furniture.sensor.mains',
    'de.jung.sensor.motion.1m',
    'com.orvanta.gateway',
  ] as const;
  const bench = await openBench({ devices });
  const { network, deviceStore } = bench;
  // Made before copy(), so that the schedule belongs to what the cloud has.
  await makeSchedule(network);
  const [node] = deviceStore.nodes;
  node!.kvo_node.bootloaderVersion = null;
  await node!.save();
  const overview = network.networkOverview!;
  // Marks the home as in step again. Cases call it midway when their preparation could count as a
  // change itself, so that just what follows is judged.
  const copy = () => overview.setCloudInfo({ id: 'copy', updateDate: new Date(), updatedLocally: false });
  copy();
  /** The record of the first lamp becomes that of an earlier version. */
  const rewrite = (now: string, earlier: string) => {
    const key = dbNameForNode(network.id, node!.UUID);
    const text = mmkvService.mmkv.getString(key)!;
    // Without a match, replace() would leave the text as it is, and a case could pass without
    // having rewritten anything.
    expect(text).toContain(now);
    mmkvService.mmkv.set(key, text.replace(now, earlier));
  };
  return {
    ...bench,
    overview,
    copy,
    rewrite,
    node: node!,
    lamp: deviceStore.devices[0]!,
    button: deviceStore.devices.find(isControlDevice)!.controls.modules[0]!,
    room: network.groupStore.defaultRoom!,
    tunableLamp: deviceStore.devices.find((device) => device.isCtl && device.isPowerManagementSupported)!,
    sensor: deviceStore.devices.find((device) => isOfKind(device, 'furnitureSensor'))!,
    gateway: deviceStore.devices.find((device) => isOfKind(device, 'gateway'))!,
    detector: deviceStore.devices.find((device) => isOfKind(device, 'jungMotionSensor'))!,
  };
}

type Home = Awaited<ReturnType<typeof openCopied>>;

const changes: Record<string, (home: Home) => unknown> = {
  'a room has another name': ({ room }) => {
    room.draft.onChangeName('Hall');
    return room.draft.onPressSave();
  },
  'a lamp is to leave its room': ({ room, lamp, network }) => {
    // The entry may linger as 'deleting' until the lamp has heard of it, but contentOfGroup leaves
    // such members out, so the room differs at once.
    room.members.dismiss(lamp);
    return network.save();
  },
  'a lamp is a favourite': ({ lamp }) => lamp.setFavorite(true),
  'a lamp has other firmware': ({ node }) => {
    node.setFirmwareVersion('99.0.0');
    return node.save();
  },
  'a switch has been told what it does': ({ button }) => {
    button.update({ current: { type: 'self' } });
    return button.device.saveToStorage();
  },
  'a switch may have been told something else': ({ button }) => {
    button.update({ unconfirmed: { type: 'self' } });
    return button.device.saveToStorage();
  },
  'a lamp has been told of a scene that it had missed': async ({ lamp, network, copy }) => {
    // The lamp is enlisted before copy(), so only what telling it changes is left to differ.
    // Scenes are compared with the status of each lamp, groups without.
    const { members } = network.sceneStore.presetScenes[0]!;
    members.enlist(lamp);
    await network.save();
    copy();
    await members.tell('updating');
  },
  'a colour was kept': ({ network }) => network.presetStore.addColorPreset('#FF0000'),
  'a schedule is off': ({ network }) => network.scheduleStore.scheduleList[0]!.toggle(),
  'lamps stay dark after a power cut': ({ network }) => network.settings.setPowerManagementDefault('turnOff'),
};

const notes: Record<string, (home: Home) => unknown> = {
  'the network is saved': ({ network }) => network.saveWithNodes(),
  'a lamp is dimmed': ({ lamp }) => lamp.output.light.release({ lightness: 0.5 }),
  'a lamp is told of its room again': ({ room, lamp }) => {
    // Only the ids of wanted members are compared, so an entry that goes from 'pending' to
    // 'completed' makes no difference.
    room.members.enlist(lamp);
    return room.members.tell();
  },
  'a lamp is to be told of its schedule again': ({ lamp, network }) => {
    const [id] = network.scheduleStore.scheduleList[0]!.entryIds;
    lamp.schedules!.noteRegister(id!, { state: 'setting' });
    return lamp.saveToStorage();
  },
  'a lamp that has another colour by now hears again that it stays dark after a power cut': async (home) => {
    const { output, power } = home.tunableLamp;
    // The setting is made before copy(), so that telling the same again is all that could count.
    await power.configureOnPowerUp('turnOff');
    home.copy();
    await output.light.release({ lightness: 0.5, temperature: 0.3 });
    await power.tellAgain();
  },
  'a lamp known from an earlier version hears again what it does after a power cut': ({ tunableLamp }) =>
    tunableLamp.power.tellAgain(),
  'a sensor hears again what all do by themselves': ({ sensor: { settings } }) => {
    settings.leaveOpen('furnitureSensorSettings');
    return settings.tellOpen();
  },
  'a box is to learn its switch again': ({ lamp }) => {
    lamp.update({ isEnoceanChanging: true });
    return lamp.saveToStorage();
  },
  'a gateway has got its place in the cloud': ({ gateway }) => gateway.own.takePlace({ id: 'place' }),
  'a detector is asked for its modes': async ({ detector }) => {
    await detector.controls.askModes();
    await detector.saveToStorage();
  },
  'a detector is tested': async ({ detector, copy }) => {
    await detector.controls.setDelay(60);
    await detector.saveToStorage();
    copy();
    await detector.controls.setTestEnabled(true);
    await detector.saveToStorage();
  },
  'a battery is low': ({ button: { device } }) => {
    device.update({ hasBatteryWarning: true });
    return device.saveToStorage();
  },
  'the phone has found a lamp elsewhere': ({ node }) => {
    node.setProxyBleAddress('another');
    return node.save();
  },
  'a lamp has told what nobody knew': ({ node }) => {
    // openCopied has set the version to null: going from there to '1.2.3' is no change, whereas
    // other firmware is one.
    node.setBootloaderVersion('1.2.3');
    return node.save();
  },
  'a lamp that came from the former app is saved for the first time': ({ node, rewrite }) => {
    rewrite('"boxConfiguration":[]', '"boxConfiguration":null');
    return node.save();
  },
  'an earlier version has saved a device of which nobody knows the address': async ({
    node,
    copy,
    rewrite,
  }) => {
    // Address 0 is saved as null, or rewrite wouldn't find its text. The 0 that it then stores
    // must count as the same.
    node.primaryDevice!.setDeviceMeshAddress(0);
    await node.save();
    copy();
    rewrite('"meshAddress":null', '"meshAddress":0');
    return node.save();
  },
  'another phone gets it as a file': ({ network }) => network.onPressShare(),
};

test.each([
  ...Object.keys(changes).map((name) => [name, true] as const),
  ...Object.keys(notes).map((name) => [name, false] as const),
])('if %s, the copy in the cloud is out of date: %s', async (name, isOutOfDate) => {
  const home = await openCopied();
  // Names must differ between the tables: if both had the same one, the action from notes would
  // run for either row.
  await { ...changes, ...notes }[name]!(home);
  // Work may go on after the action has returned, so the flag is read later.
  await new Promise((resolve) => setTimeout(resolve, 10_000));
  expect(home.overview.changedLocallySinceLastUpload).toBe(isOutOfDate);
  const { networkStore } = await home.restart();
  // If the copy weren't in the list, this would be undefined and fail for true and false alike.
  expect(networkStore.list.getCloudNetworkById('copy')?.changedLocallySinceLastUpload).toBe(isOutOfDate);
});

test.each(['a room has another name', 'a lamp is a favourite'])(
  'the copy is known to be out of date even if the app ends at the first write after %s',
  async (name) => {
    const home = await openCopied();
    // Set after openCopied, so that the writes of the preparation don't count.
    const revive = killAfter(mmkvService.mmkv, 1);
    await changes[name]!(home);
    // The app has to end before storage is revived, or it could still write what was cut off.
    home.end();
    revive();
    const { networkStore } = await home.restart();
    expect(networkStore.list.getCloudNetworkById('copy')?.changedLocallySinceLastUpload).toBe(true);
  },
);
