import { when } from 'mobx';
import { expect, test, vi } from 'vitest';
import { PROVISIONING_SERVICE } from '@/bluetooth-mesh/bearer/gattServices';
import { fromHex } from '@/bluetooth-mesh/values/bytes';
import { DeviceBoxConfiguration } from '@/devices/box/DeviceBoxConfiguration';
import type { DeviceOfKind } from '@/devices/families/DeviceOfKind';
import { jungSwitchReconfigurationEffect } from '@/devices/families/jung/JungKeyControls';
import { JUNG_BUTTON_LAYOUT } from '@/devices/families/jung/jungProtocol';
import type { Device } from '@/devices/model/Device';
import { answerQuestions } from '@/simulator/bench/answerQuestions';
import { installer } from '@/simulator/bench/installer';
import { openBench } from '@/simulator/bench/openBench';
import { manufacturerData } from '@/simulator/home/identity';
import type { SimulatedDevice } from '@/simulator/home/SimulatedDevice';
import type { Piece } from '@/simulator/home/seedNode';
import { simulator } from '@/simulator/simulator';
import type { Change } from './configuration/AutoConfigAndBindingTask';

const LAMP = 'com.orvanta.led.white';
const BOX = 'com.orvanta.24v.quendra.v2';
const SWITCH = 'de.jung.wallswitch.2button.mains';

type Bench = Awaited<ReturnType<typeof openBench>>;

/** A radio that shows all that the device does while it is in no network. Answers whether anybody has called it. */
function imitate({ name, type, record }: SimulatedDevice, id: string) {
  const accept = vi.fn();
  const data = manufacturerData(type, record.memory.settings.macAddress);
  simulator.radio.add({
    id,
    name,
    accept,
    advertisement: () => ({
      name,
      localName: name,
      rssi: -40,
      serviceUuids: [PROVISIONING_SERVICE.uuid],
      serviceData: { [PROVISIONING_SERVICE.uuid]: Uint8Array.from([...fromHex(record.uuid), 0, 0]) },
      ...(data && { manufacturerData: data }),
    }),
  });
  return () => accept.mock.calls.length > 0;
}

/** Real devices take a while to start once they have left the network. */
function startSlowly(device: SimulatedDevice) {
  const stop = simulator.subscribe(() => {
    if (device.address !== undefined) return;
    stop();
    device.reach = 'by nobody';
    setTimeout(() => {
      device.reach = 'by everybody';
    }, 6000);
  });
}

const updateRoom = async ({ hardware, network, otaStore }: Bench) => {
  for (const device of hardware) device.comeback = 'as a new device';
  otaStore.loadRoomUpdate(network.groupStore.roomGroups[0]!);
  await otaStore.onPressUpdateAll();
};

const change = async ({ deviceStore, provisionStore }: Bench, what: (device: Device) => Change) => {
  const [device] = deviceStore.realDevices;
  provisionStore.loadAutoConfigAndBindingTask(device!, what(device!));
  provisionStore.startConfiguration();
  const task = provisionStore.autoConfigAndBindingTask!;
  await when(() => task.state.type === 'error' || 'node' in task.state, { timeout: 300_000 });
};

const addPort = (bench: Bench) =>
  change(bench, () => ({ boxConfiguration: DeviceBoxConfiguration.fromJSON([{ type: LAMP, ports: [0] }]) }));

const changeKeys = (bench: Bench) =>
  change(bench, (device) => ({
    configurationEffect: jungSwitchReconfigurationEffect(
      (device as DeviceOfKind<'jungDoubleSwitch'>).controls,
      JUNG_BUTTON_LAYOUT.doubleGangRockerButtons,
    ),
  }));

const members = ({ deviceStore, hardware }: Bench) =>
  deviceStore.devices.map(({ name, type, ports, node, place }) => ({
    name,
    type,
    ports,
    room: place.deviceRoom?.name,
    version: node.firmwareVersion,
    isSetUp: node.setupComplete,
    isMember: hardware.some(({ address }) => address === node.meshAddress.asNumber),
  }));

test.each<[string, Piece[], (bench: Bench) => Promise<void>]>([
  [
    'two lamps with new firmware',
    ['Counter', 'Shelf'].map((name) => ({ type: LAMP, firmware: '5.1.0', names: [name] })),
    updateRoom,
  ],
  ['a box with another port', [{ type: BOX, names: ['Box'] }], addPort],
  ['a switch with other keys', [{ type: SWITCH, names: ['Switch'] }], changeKeys],
])(
  '%s: radios that show all that they do get no keys, and their owner brings them back',
  async (_, devices, work) => {
    const alone = await openBench({ devices });
    const questions = answerQuestions(alone);
    await work(alone);
    const expected = members(alone);
    expect([questions(), expected.every(({ isSetUp, isMember }) => isSetUp && isMember)]).toEqual([0, true]);

    for (const prepare of [() => {}, startSlowly]) {
      const bench = await openBench({ devices });
      const { hardware } = bench;
      const calls = hardware.map((device, index) => imitate(device, `BA:DB:AD:00:00:0${index}`));
      hardware.forEach(prepare);
      answerQuestions(bench, false);
      await work(bench);
      const person = installer(bench);
      for (const device of hardware) {
        await person.choose(device, 'New');
        bench.provisionStore.proposePlace('New');
        expect(await person.start()).toBe('complete/success');
      }
      expect(calls.map((isCalled) => isCalled())).toEqual(hardware.map(() => false));
      expect(members(bench)).toEqual(expected);
    }
  },
);

test.each([
  ['that the phone knows by its address', true],
  ['that was added with another phone', false],
])('a lost reset of a lamp %s fails beside a radio that shows its UUID', async (_, isKnown) => {
  const { deviceStore, hardware, nodes } = await openBench({ devices: [LAMP, LAMP] });
  const [lamp] = hardware;
  imitate(lamp!, 'BA:DB:AD:00:00:00');
  if (isKnown) lamp!.reach = 'by nobody';
  else nodes[0]!.kvo_node.proxyBleAddress = '';
  lamp!.fail({ does: 'lose the message', message: 'NodeReset' });
  await deviceStore.removal.resetAndDeleteDeviceAsync(nodes[0]!.primaryDevice!);
  expect([deviceStore.removal.resetFailed, deviceStore.nodes.length]).toEqual([true, 2]);
});

test.each(['through which the phone is connected', 'that is heard besides'])(
  'a new lamp with the digits of one %s does not take its place',
  async (which) => {
    const bench = await openBench({ devices: [LAMP, LAMP] });
    const { deviceStore, hardware } = bench;
    const lamp = hardware.find(({ antenna }) => antenna.hasLink === which.startsWith('through'))!;
    const { macAddress } = lamp.record.memory.settings;
    const neighbour = simulator.add(LAMP, { macAddress: `BADBAD${macAddress.slice(-6)}` });
    const person = installer(bench);
    await person.choose(neighbour, 'New');
    expect(await person.start()).toBe('complete/success');
    const addresses = deviceStore.nodes.map(({ meshAddress }) => meshAddress.asNumber);
    expect(addresses).toEqual([...hardware, neighbour].map(({ address }) => address));
  },
);

const add = async (bench: Bench, name: string) => {
  const person = installer(bench);
  await person.choose(bench.hardware[0]!, name);
  await person.start();
};

test.each<[string, Piece, (bench: Bench) => Promise<unknown>]>([
  ['its update', { type: LAMP, firmware: '5.1.0', names: ['Counter'] }, updateRoom],
  [
    'a change of its ports',
    { type: BOX, names: ['Box'] },
    async (bench) => {
      await addPort(bench);
      bench.provisionStore.autoConfigAndBindingTask!.cancel();
    },
  ],
  ['the scanner', { type: LAMP, names: ['Counter'] }, (bench) => add(bench, 'Counter')],
  [
    'a second attempt to set it up',
    { type: LAMP, names: ['Counter'] },
    (bench) => {
      bench.deviceStore.nodes[0]!.backups.create();
      return installer(bench).resume();
    },
  ],
])(
  'a radio with the address and the UUID of a device at work gets no keys through %s',
  async (way, piece, work) => {
    const bench = await openBench({ devices: [piece, LAMP] });
    const { deviceStore, hardware, network } = bench;
    const [device] = hardware;
    const before = members(bench);
    // Phones see only the radio, and the mesh hears the device.
    device!.reach = 'by devices';
    await when(() => network.link.isConnected, { timeout: 60_000 });
    const isCalled = imitate(device!, device!.id);
    // Another radio repeats what a member says, and passes on nothing.
    const { id, antenna } = hardware[1]!;
    simulator.radio.remove(id);
    for (const proxy of [
      {
        id: 'BA:DB:AD:00:00:00',
        name: 'Proxy',
        accept: () => undefined,
        advertisement: () => antenna.advertisement(),
      },
      antenna,
    ])
      simulator.radio.add(proxy);
    const questions = answerQuestions(bench);
    await work(bench);
    expect([isCalled(), questions()]).toEqual([false, 0]);
    expect(device!.record.node!.deviceKey).toBe(deviceStore.nodes[0]!.deviceKey);
    if (!way.startsWith('a second')) expect(members(bench)).toEqual(before);
  },
);

test('a lamp that is back at work after its update keeps its key, although phones see only a radio like it', async () => {
  const bench = await openBench({ devices: [{ type: LAMP, firmware: '5.1.0', names: ['Counter'] }, LAMP] });
  const [lamp] = bench.hardware;
  const key = lamp!.record.node!.deviceKey;
  let isCalled = () => true;
  simulator.phone.firmware.receiver = async (upload, onProgress) => {
    await simulator.installFirmware(upload, onProgress);
    lamp!.reach = 'by devices';
    isCalled = imitate(lamp!, lamp!.id);
  };
  bench.otaStore.updateNode(bench.nodes[0]!);
  await when(() => !bench.otaStore.autoOtaTask!.isAtWork, { timeout: 300_000 });
  expect([isCalled(), bench.otaStore.autoOtaTask!.state.type]).toEqual([false, 'completeOta']);
  expect(bench.nodes[0]).toMatchObject({ deviceKey: key, setupComplete: true });
});
