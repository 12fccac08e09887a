import { isPlainObject, mapValues } from 'lodash';
import { describe, expect, onTestFinished, test, vi } from 'vitest';
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { MeshAddress } from '@/bluetooth-mesh/values/MeshAddress';
import { logSettings } from '@/core/logger/Logger';
import { fileService } from '@/core/services/FilesService';
import { mmkvService } from '@/core/services/MMKVService';
import home from '@/mesh/fixtures/home.json';
import { decodeLinvoJsonSync, decodeLinvoSync } from '@/mesh/formats/networkDocument';
import { fixRandomness } from '@/simulator/bench/evenings/fixRandomness';
import { openBench } from '@/simulator/bench/openBench';
import { provision } from '@/simulator/bench/provision';
import { Network } from './Network';

const LAMP = 'com.orvanta.led.white';
const COLOUR = 'com.orvanta.led.rgb';

describe('a new network', () => {
  const create = async () => {
    const app = await openBench();
    await app.networkStore.onPressCreateNetwork();
    return { ...app, network: app.networkStore.newNetwork! };
  };

  test('hands out addresses and numbers from the first', async () => {
    const { network } = await create();
    expect(network.groupStore.allGroup!.addresses.map(String)).toEqual(['C001', 'C002', 'C003', 'C004']);
    expect(network.asKvoJson.kvo_scenes.map(({ sceneNumber }) => sceneNumber)).toEqual([2, 3, 4, 5]);
    expect([network.numbers.getNextMulticastAddress(), network.numbers.getNextSceneNumber()]).toEqual([
      0xc005, 6,
    ]);
    const [first = 0, ...others] = Array.from({ length: 256 }, () => network.numbers.nextTID());
    expect(others).toEqual(others.map((_, index) => (first + index + 1) % 256));
  });

  test('is listed, stored and active once its rooms are chosen', async () => {
    const { network, networkStore, restart } = await create();
    expect(networkStore.list.networks).toEqual([]);
    expect(network.draft.uiName).toBe('');
    network.draft.onChangeNetworkName('  Cabin ');
    const [common] = network.draft.roomSelectionSectionData;
    common!.data[1]!.onPressToggle();
    network.draft.setNewUIRoom();
    network.draft.newUIRoom!.onChangeName('Sauna');
    network.draft.addUIRoom();
    expect(network.draft.roomSelectionSectionData.map(({ data }) => data.length)).toEqual([1, 4, 11]);
    await network.draft.onPressSave();
    expect([networkStore.newNetwork, network.draft.uiName]).toEqual([null, 'Cabin']);
    const { network: again, networkStore: store } = await restart();
    expect(again.name).toBe('Cabin');
    expect(again.groupStore.roomGroups.map(({ name }) => name)).toEqual(['Kitchen', 'Sauna']);
    expect(store.list.networks.map(({ name }) => name)).toEqual(['Cabin']);
  });
});

const PUBLISHING = { index: 0, ttl: 5, period: {}, retransmit: { count: 0, interval: 50 }, credentials: 0 };

test.each([
  ['listens to', { subscribe: ['C0F0'] }],
  ['sends to', { publish: { ...PUBLISHING, address: 'C0F0' } }],
])('a group that is new gets no address that a device still %s', async (_, settings) => {
  const { network, document, networkStore } = await openBench({ devices: [LAMP] });
  const [node] = document!.nodes;
  const [element, ...elements] = node!.elements;
  const [model, ...models] = element!.models;
  const busy = { ...element!, models: [{ ...model!, ...settings }, ...models] };
  const nodes = [{ ...node!, elements: [busy, ...elements] }];
  await networkStore.forgetNetworkAndActivateNext(network.id);
  const again = await networkStore.imports.importNetwork({ ...document!, nodes });
  expect(again!.numbers.getNextMulticastAddress()).toBe(0xc0f1);
});

test('a new device gets no address of a device whose key is lost', async () => {
  const { simulator, networkStore } = await openBench();
  const document = simulator.seed([LAMP, COLOUR]);
  const nodes = document.nodes.map((node) => ({ ...node, deviceKey: undefined }));
  const network = await networkStore.imports.importAndActivateNetwork({ ...document, nodes });
  const { meshAddress } = await provision(network!, simulator.add(LAMP));
  const taken = simulator.devices
    .slice(0, 2)
    .flatMap(({ address = 0, elementCount }) =>
      Array.from({ length: elementCount }, (_, index) => address + index),
    );
  expect(taken).not.toContain(meshAddress.asNumber);
});

/** With one more field in each object of a document, as its schema may get one. */
const withNotes = (value: unknown, key?: string): unknown => {
  if (Array.isArray(value)) return value.map((item) => withNotes(item));
  if (!isPlainObject(value)) return value;
  // The fields of this one are ids of devices.
  const note = key === 'deviceSettings' ? {} : { note: 'kept' };
  return { ...mapValues(value as object, withNotes), ...note };
};

test('whatever changes in a record, its other fields stay, also those that no code reads yet', async () => {
  const { network } = await openBench({ devices: [LAMP] });
  const { kvo_network, kvo_groups, kvo_scenes, kvo_schedules, kvo_presets, ...rest } = decodeLinvoSync(home);
  const sections = { kvo_network, kvo_groups, kvo_scenes, kvo_schedules, kvo_presets };
  const stored = mapValues(sections, (section) => withNotes(section)) as typeof sections;
  const opened = new Network(network.ctx, { ...rest, ...stored });
  onTestFinished(() => opened.dispose());
  const { groupStore, sceneStore, scheduleStore, presetStore } = opened;
  opened.settings.setDefaultRelayCount(1);
  for (const group of groupStore.groups) group.setFavorite(true);
  for (const scene of sceneStore.scenes) scene.setFavorite(true);
  for (const preset of sceneStore.presetScenes) preset.light.onSetLightnessFinish(0.5);
  for (const schedule of scheduleStore.scheduleList) schedule.toggle();
  presetStore.addTemperaturePreset(2700);
  const { asKvoJson } = opened;
  const count = (section: unknown) => JSON.stringify(section).split('"note"').length;
  expect(mapValues(stored, (_, name) => count(asKvoJson[name as keyof typeof stored]))).toEqual(
    mapValues(stored, count),
  );
});

test('a message reaches the node that one of whose elements sent it', async () => {
  const { network } = await openBench({ devices: [COLOUR, LAMP] });
  const [light, lamp] = network.deviceStore.nodes;
  const heard = vi.spyOn(light!, 'handleMeshMessage');
  const other = vi.spyOn(lamp!, 'handleMeshMessage');
  const errors: string[] = [];
  logSettings.sinks = [({ level, message }) => level === 'error' && errors.push(message)];
  const receive = (source: number) => {
    const message = Messages.GenericOnOffStatus(true);
    network.link.handleMeshMessage(Object.assign(message, { source: MeshAddress.fromNumber(source) }));
  };
  receive(light!.meshAddress.asNumber + 2);
  expect(heard).toHaveBeenCalledTimes(1);
  receive(0x0fff);
  expect(errors).toContain('received access message from unknown node');
  expect(other).not.toHaveBeenCalled();
  logSettings.sinks = [];
});

test('each phone that the network is shared with gets an address of its own', async () => {
  const { network, simulator } = await openBench({ devices: [LAMP] });
  network.setName('../Our "home" 2');
  const shared: (string | undefined)[] = [];
  for (const address of ['7FFE', '7FFD']) {
    await network.onPressShare();
    const { url } = simulator.phone.shareSheet.shared.at(-1)!;
    const { kvo_network, nodes } = decodeLinvoJsonSync(await fileService.readFile(url));
    expect(kvo_network).toMatchObject({ provisionerMeshAddress: address, shareCount: 0 });
    expect(nodes).toHaveLength(1);
    shared.push(url.split('/').at(-1));
  }
  expect(shared).toEqual(['our-home-2-1.linvo', 'our-home-2-2.linvo']);
  // Below those of the others.
  await network.numbers.changeProvisionerAddress();
  expect(network.numbers.provisionerMeshAddress.asString).toBe('7FFC');
});

test('a phone that received the network hands out no address that its creator may hand out', async () => {
  const { network } = await openBench({ devices: [LAMP] });
  const received = network.numbers.getNextProvisionerAddressForSharing();
  const ofCreator = Array.from(
    { length: 3 },
    () => network.numbers.getNextProvisionerAddressForSharing().asNumber,
  );
  network.numbers.moveOwnAddress(received);
  const ofReceiver = Array.from(
    { length: 3 },
    () => network.numbers.getNextProvisionerAddressForSharing().asNumber,
  );
  network.numbers.incrementProvisionerAddress();
  const all = [
    received.asNumber,
    ...ofCreator,
    ...ofReceiver,
    network.numbers.provisionerMeshAddress.asNumber,
  ];
  expect(new Set(all).size).toBe(all.length);
  for (const address of all.slice(4)) {
    expect(address).toBeGreaterThan(0x1000);
    expect(address).toBeLessThan(0x7f00);
  }
});

test('a failed save is told, and names no key', async () => {
  const { network } = await openBench({ devices: [LAMP] });
  const records: unknown[] = [];
  logSettings.sinks = [(record) => records.push(record)];
  network.settings.setDefaultRelayInterval(Number.NaN);
  expect(await network.save()).toBe(false);
  logSettings.sinks = [];
  const log = JSON.stringify(records);
  expect(log).toContain('error saving network to storage');
  expect(log).not.toContain(network.networkKey);
});

test('work that ends after its network was deleted brings nothing back', async () => {
  const { network, networkStore } = await openBench({ devices: [LAMP] });
  const [node] = network.deviceStore.nodes;
  await networkStore.createActiveNetwork();
  await networkStore.forgetNetworkAndActivateNext(network.id);
  await node!.save();
  await network.saveWithNodes();
  const { mmkv } = mmkvService;
  expect(mmkv.getString(`node.${network.id}.${node!.UUID}`)).toBeUndefined();
  expect(mmkv.getString(`network.${network.id}`)).toBeUndefined();
  expect(networkStore.list.networks).toHaveLength(1);
});

test('the network connects again as soon as the phone lets it, and when somebody comes back to the app', async () => {
  const { network, simulator, permissionsStore, hardware } = await openBench({ devices: [LAMP] });
  const { bluetooth, permissions } = simulator.phone;
  const isConnected = (expected: boolean) => vi.waitUntil(() => network.link.isConnected === expected);
  bluetooth.turn(false);
  await isConnected(false);
  await vi.advanceTimersByTimeAsync(120_000);
  bluetooth.turn(true);
  await isConnected(true);

  permissions.set('BLUETOOTH_SCAN', false);
  await permissionsStore.checkBlePermissions();
  hardware[0]!.power(false);
  await isConnected(false);
  hardware[0]!.power(true);
  await vi.advanceTimersByTimeAsync(120_000);
  permissions.set('BLUETOOTH_SCAN', true);
  await permissionsStore.checkBlePermissions();
  await isConnected(true);

  hardware[0]!.power(false);
  await vi.advanceTimersByTimeAsync(120_000);
  hardware[0]!.power(true);
  await vi.advanceTimersByTimeAsync(120_000);
  await isConnected(false);
  network.link.resume();
  await isConnected(true);

  // Somebody who ends the connection wants none.
  network.link.disconnect();
  bluetooth.turn(false);
  bluetooth.turn(true);
  network.link.resume();
  await vi.advanceTimersByTimeAsync(120_000);
  expect(network.link.uiConnectionTask).toBeNull();
});

test('the first press counts, however soon it follows on a start of the app', async () => {
  onTestFinished(fixRandomness());
  const { deviceStore, outputs, restart } = await openBench({ devices: ['com.orvanta.led.white'] });
  await deviceStore.realDevices[0]!.output.setGenericOn();
  const again = await restart(0);
  await again.deviceStore.realDevices[0]!.output.setGenericOff();
  expect(await outputs()).toMatchObject([{ isOn: false }]);
});

test('a home that is large stores a changed group alone, and always knows the latest', async () => {
  const bench = await openBench({ devices: Array(40).fill(LAMP) });
  const rename = async (app: Pick<typeof bench, 'network'>, name: string) => {
    const set = vi.spyOn(mmkvService.mmkv, 'set');
    const room = app.network.groupStore.defaultRoom!;
    room.draft.onChangeName(name);
    await room.draft.onPressSave();
    const written = set.mock.calls.reduce((sum, [, text]) => sum + text.length, 0);
    set.mockRestore();
    return written;
  };
  const whole = await rename(bench, 'Kitchen');
  expect(await rename(bench, 'Hall')).toBeLessThan(whole / 3);
  let app = await bench.restart();
  expect(app.network.groupStore.defaultRoom!.name).toBe('Hall');
  expect(await rename(app, 'Cellar')).toBeLessThan(whole / 3);

  // What was written beside the former record is outdated.
  app.network.presetStore.addColorPreset('#FF0000');
  await rename(app, 'Attic');
  app = await bench.restart();
  expect(app.network.groupStore.defaultRoom!.name).toBe('Attic');
});
