import { Time } from '@internationalized/date';
import { when } from 'mobx';
import { expect, test, vi } from 'vitest';
import { FIRMWARE_UPDATE_SERVICE } from '@/bluetooth-mesh/bearer/gattServices';
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { GenericUserPropertyKey } from '@/bluetooth-mesh/values/properties';
import { currentFirmwareVersion as NEW } from '@/catalogue/firmware';
import { buildConfigArrayFromConfig } from '@/catalogue/format/boxConfigurationBytes';
import type { DeviceType } from '@/catalogue/vendorMap';
import { fileService } from '@/core/services/FilesService';
import { mmkvService } from '@/core/services/MMKVService';
import { untilDone } from '@/core/services/work';
import { ScanAdvertisement } from '@/link/scan/ScanAdvertisement';
import { GroupId } from '@/mesh/formats/schedule';
import { SCHEDULE_ACTION } from '@/mesh/formats/scheduleRegister';
import { NetworkTime } from '@/mesh/schedules/networkTime';
import { answerQuestions } from '@/simulator/bench/answerQuestions';
import { installer } from '@/simulator/bench/installer';
import { openBench } from '@/simulator/bench/openBench';
import type { Fault } from '@/simulator/home/Faults';
import type { Comeback } from '@/simulator/home/SimulatedDevice';
import { autoOtaStateDebugDescription } from './AutoOtaState';
import { firmwarePath } from './firmwarePath';

const LAMP = 'com.orvanta.led.white';
const OLD = '5.1.0';

const pass = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/** A home with two devices. The first has old firmware, a name, and a group of its own. */
async function openHome(type: DeviceType = LAMP, firmware = OLD) {
  const bench = await openBench({
    devices: [{ type, firmware, names: ['Reading lamp'] }, LAMP],
  });
  const { network, deviceStore, hardware, nodes, otaStore, simulator, tell, outputs } = bench;
  const [node] = nodes;
  const [device] = hardware;
  const group = network.groupStore.createGroup();
  group.draft.onChangeName('Table');
  group.draft.selection.choose([deviceStore.realDevices[0]!]);
  device!.wake();
  await group.draft.onPressCreateGroup();
  const uploads: string[] = [];
  let message = 0;
  simulator.phone.firmware.receiver = (upload, onProgress) => {
    uploads.push(upload.filePath.split('/').at(-1)!);
    return simulator.installFirmware(upload, onProgress);
  };
  const task = () => otaStore.autoOtaTask!;
  const end = async () => {
    await when(() => !task().isAtWork, { timeout: 300_000 });
    return autoOtaStateDebugDescription(task().state);
  };
  return {
    ...bench,
    node: node!,
    device: device!,
    uploads,
    task,
    end,
    update() {
      otaStore.updateNode(deviceStore.nodes[0]!);
      return end();
    },
    retry() {
      task().retry();
      return end();
    },
    /** What somebody finds at home who closes the page of the update. */
    async found() {
      otaStore.onLeaveUpdate();
      await when(() => network.link.isConnected, { timeout: 60_000 });
      const [room] = network.groupStore.roomGroups;
      await tell(room!.multicastAddress, Messages.GenericOnOffSetUnacknowledged(false, ++message));
      await outputs();
      await tell(group.multicastAddress, Messages.GenericOnOffSetUnacknowledged(true, ++message));
      const grouped = (await outputs()).map((output) => output!.isOn);
      const [bright] = network.sceneStore.presetScenes;
      await tell(room!.multicastAddress, Messages.SceneRecallUnacknowledged(bright!.sceneNumber, ++message));
      const scene = (await outputs()).map((output) => output && 'lightness' in output && output.lightness);
      const members = deviceStore.nodes.map(({ primaryDevice, setupComplete, firmwareVersion }) =>
        [primaryDevice!.name, primaryDevice!.place.uiRoomStatus, setupComplete, firmwareVersion].join(' '),
      );
      return { grouped, scene, members: members.sort() };
    },
  };
}

const atHome = (version: string) => ({
  grouped: [true, false],
  scene: [65535, 65535],
  members: [expect.stringContaining('LED spot'), `Reading lamp completed true ${version}`],
});

test.each<[Comeback, string]>([
  ['as a member', 'completeOta/proxy'],
  ['as a new device', 'complete'],
])('a lamp that comes back from its update %s has what it had', async (comeback, end) => {
  const home = await openHome();
  home.device.comeback = comeback;
  expect(await home.update()).toBe(end);
  expect(home.uploads).toEqual(['firmware_orvanta.zip']);
  expect(await home.found()).toEqual(atHome(NEW));
  expect((await home.restart()).nodes.map(({ needsFirmwareUpgrade }) => needsFirmwareUpgrade)).toEqual([
    false,
    false,
  ]);
});

test('a lamp that comes back with another identity takes the place of the former one', async () => {
  const home = await openHome();
  const { scheduleStore, groupStore } = home.network;
  const time = NetworkTime(new Time(22));
  const id = scheduleStore.addSchedule({
    name: 'Evening',
    target: { groupId: GroupId.make(groupStore.allGroup!.id), action: { type: SCHEDULE_ACTION.TURN_ON } },
    start: time,
    end: undefined,
    transitionTime: { resolution: 0, steps: 0 },
    repeat: ['friday'],
    active: true,
  });
  const schedule = scheduleStore.findScheduleById(id)!;
  await when(() => schedule.state === 'active');
  home.device.comeback = 'as a stranger';
  const { id: formerId } = home.node;
  const questions = answerQuestions(home);
  expect(await home.update()).toBe('complete');
  expect([home.deviceStore.nodes.map(({ id }) => id).includes(formerId), questions()]).toEqual([false, 1]);
  expect(await home.found()).toEqual(atHome(NEW));
  await when(() => schedule.state === 'active');
  expect(Object.keys(home.device.record.memory.states['schedules 1'] ?? {})).toHaveLength(1);
  expect((await home.restart()).nodes.map(({ setupComplete }) => setupComplete)).toEqual([true, true]);
});

test.each<[Comeback, problem: string, help: (home: Awaited<ReturnType<typeof openHome>>) => void]>([
  ['silent', 'error/notFoundAfterOta', ({ device }) => device.power(true)],
  [
    'without mesh service',
    'error/notFoundAfterOta',
    ({ device }) => {
      device.power(false);
      device.power(true);
    },
  ],
])('a lamp that comes back %s stays in the home, and is found later', async (comeback, problem, help) => {
  const home = await openHome();
  home.device.comeback = comeback;
  expect(await home.update()).toBe(problem);
  expect(home.deviceStore.nodes).toContain(home.node);
  help(home);
  expect(await home.retry()).toBe('completeOta/proxy');
  expect(home.uploads).toHaveLength(1);
  expect(await home.found()).toEqual(atHome(NEW));
});

test('who locks the phone while it looks for the lamp finds it updated', async () => {
  const { device, phone, update } = await openHome();
  device.reach = 'by nobody';
  const end = untilDone(update());
  await pass(1000);
  phone.appState.set('background');
  await pass(1000);
  device.reach = 'by everybody';
  expect(await end).toBe('completeOta/proxy');
});

test('a lamp that did not take its firmware is offered it again', async () => {
  const home = await openHome();
  home.device.comeback = 'without firmware';
  expect(await home.update()).toBe('error/updatingError');
  expect(home.node.needsFirmwareUpgrade).toBe(true);
  expect(await home.retry()).toBe('error/fatalError');
  home.device.comeback = 'as a member';
  // Nobody knows any more what it has lost meanwhile.
  expect(await home.update()).toBe('complete');
  expect(await home.found()).toEqual(atHome(NEW));
});

test('who leaves during the transfer and comes back finds the same update', async () => {
  const home = await openHome();
  home.otaStore.updateNode(home.node);
  await when(() => home.task().percent > 0.3);
  const task = home.task();
  home.otaStore.onLeaveUpdate();
  expect(home.otaStore.updateNode(home.node)).toBe(true);
  expect(home.task()).toBe(task);
  expect([await home.end(), home.uploads]).toEqual(['completeOta/proxy', ['firmware_orvanta.zip']]);
});

test('an update ends although the phone can store nothing more, and what is left is done by the next one', async () => {
  const home = await openHome();
  home.otaStore.updateNode(home.node);
  await when(() => home.task().percent > 0.5);
  const store = vi.spyOn(mmkvService.mmkv, 'set').mockImplementation(() => {
    throw new Error('The store is full');
  });
  expect(await home.end()).toBe('completeOta/proxy');
  store.mockRestore();
  expect(home.node.setupComplete).toBe(false);
  expect(await home.update()).toBe('complete');
  expect(await home.found()).toEqual(atHome(NEW));
});

test('an old bootloader is updated first', async () => {
  const home = await openHome();
  home.device.record.memory.settings.bootloader = '';
  expect(await home.update()).toBe('completeOta/proxy');
  expect(home.uploads).toEqual(['bootloader.zip', 'firmware_orvanta.zip']);
  expect(home.node.bootloaderVersion).toBe('4.2.4');
});

test.each([
  ['still waits for it', false],
  ['goes on with its old firmware', true],
])('an upload that breaks off is repeated to a lamp that %s', async (_, isBack) => {
  const home = await openHome();
  home.otaStore.updateNode(home.node);
  await when(() => home.task().uiIsUpdateProcessing);
  home.device.bootloader!.failure = { percent: 50, message: 'GATT ERROR' };
  expect([await home.end(), home.task().otaUpdateTask!.state]).toMatchObject([
    'error/updatingError',
    { reason: 'disconnect', message: 'GATT ERROR' },
  ]);
  home.device.bootloader!.failure = undefined;
  if (isBack) home.device.comeBack();
  expect(await home.retry()).toBe('completeOta/proxy');
  expect(await home.found()).toEqual(atHome(NEW));
});

test.each<[Fault['message'], Fault['does'], reason: string]>([
  ['ModelAppBind', 'lose the answer', 'noVersion'],
  ['GenericUserPropertyGet', 'drop the link', 'notFound'],
])('a lamp that is silent at %s (%s) is prepared by the next attempt', async (message, does, reason) => {
  const home = await openHome();
  const mend = home.device.fail({ does, message });
  expect([await home.update(), home.task().otaPrepareTask!.state]).toMatchObject([
    'error/preparingError',
    { reason },
  ]);
  mend();
  expect(await home.retry()).toBe('completeOta/proxy');
});

test('a lamp whose digits nobody knows is asked for them, again if it was silent', async () => {
  const home = await openHome('de.rozize.zen');
  home.node.kvo_node.macBytes = null;
  const mend = home.device.fail({
    does: 'lose the message',
    property: GenericUserPropertyKey.DeviceSerialNumber,
  });
  expect([await home.update(), home.task().problem]).toEqual(['error/preparingError', 'notFound']);
  mend();
  expect(await home.retry()).toBe('completeOta/proxy');
});

test('a lamp that is too old to tell its digits is left as it is, and offered no update again', async () => {
  const home = await openHome('de.rozize.zen', '4.4.0');
  home.node.kvo_node.macBytes = null;
  expect([await home.update(), home.task().problem]).toEqual(['error/preparingError', 'notPossible']);
  expect([home.node.hasUpdateToCome, home.device.bootloader]).toEqual([false, undefined]);
});

test('a lamp waits for firmware although its answer was lost in the restart', async () => {
  const home = await openHome();
  home.device.fail({ does: 'lose the answer', message: 'BootloaderEnter' });
  expect(await home.update()).toBe('completeOta/proxy');
});

test('a device with a low battery is left alone', async () => {
  const home = await openHome('com.orvanta.remote');
  home.device.isBatteryLow = true;
  home.device.wake();
  expect(await home.update()).toBe('error/preparingError');
  expect([home.task().problem, home.device.bootloader]).toEqual(['noBattery', undefined]);
});

test('a lamp that has new firmware after all gets none', async () => {
  const home = await openHome();
  home.device.record.memory.settings.firmware = NEW;
  expect([await home.update(), home.uploads]).toEqual(['complete', []]);
  expect(await home.found()).toEqual(atHome(NEW));
});

test('ports that were planned and given up do not reach the box with its update', async () => {
  const { deviceStore, hardware, otaStore } = await openBench({
    devices: [
      {
        type: 'com.orvanta.24v.quendra.v2',
        firmware: OLD,
        boxConfiguration: buildConfigArrayFromConfig([
          { type: LAMP, ports: [0] },
          { type: 'com.orvanta.enocean.switch.double', ports: [] },
        ]),
      },
    ],
  });
  const [box] = deviceStore.realDevices;
  const before = hardware[0]!.record.memory.settings.boxConfiguration;
  const plan = box!.box.portPlan!;
  const lamp = plan.selectableActuatorDataList.find(({ type }) => type === LAMP)!;
  while (plan.freeActuatorSlots.length > 0) plan.onPressDevice(lamp);
  otaStore.updateNode(box!.node);
  await when(() => !otaStore.autoOtaTask!.isAtWork, { timeout: 300_000 });
  expect(box!.node.firmwareVersion).toBe(NEW);
  expect(hardware[0]!.record.memory.settings.boxConfiguration).toBe(before);
});

test('a lamp that somebody has reset gets its place back before it is updated', async () => {
  const home = await openHome();
  home.device.peripheral.reset();
  expect([await home.update(), home.uploads]).toEqual(['error/fatalError', []]);
  expect(await home.found()).toEqual(atHome(OLD));
  expect(await home.update()).toBe('completeOta/proxy');
  expect(await home.found()).toEqual(atHome(NEW));
});

test('a lamp without any mesh service is no new device', async () => {
  const home = await openHome();
  home.network.link.disconnect();
  home.device.antenna.offersMesh = false;
  expect(await home.update()).toBe('error/preparingError');
  expect(home.deviceStore.nodes).toContain(home.node);
});

test.each<[DeviceType, firmware: string, from: string, to: string, atLeast: number, atMost: number]>([
  [LAMP, OLD, 'updating/complete', 'completeOta/proxy', 2000, 4000],
  ['de.rozize.esp.r1m', '1.0.0', 'preparing/requestBootloader', 'preparing/complete', 5000, 8000],
])(
  'a %s with firmware %s has the time to start anew from %s to %s',
  async (type, firmware, from, to, atLeast, atMost) => {
    const home = await openHome(type, firmware);
    home.otaStore.updateNode(home.node);
    const times = new Map<string, number>();
    home.task().rxState.subscribe((state) => {
      const [phase, step] = autoOtaStateDebugDescription(state).split('/');
      times.set(`${phase}/${step}`, Date.now());
    });
    await home.end();
    const pause = times.get(to)! - times.get(from)!;
    expect(pause).toBeGreaterThanOrEqual(atLeast);
    expect(pause).toBeLessThan(atMost);
  },
);

test('devices that wait for firmware are listed, and get their own', async () => {
  const home = await openHome();
  home.otaStore.updateNode(home.node);
  await when(() => home.task().uiIsUpdateProcessing);
  home.device.bootloader!.failure = { percent: 10, message: 'INVALID OBJECT' };
  expect(await home.end()).toBe('error/updatingError');
  home.device.bootloader!.failure = undefined;
  const { otaStore } = home;
  const { otaScanner } = otaStore;
  otaStore.onPressStartSearch();
  await when(() => otaScanner.scanTask?.scanState.type === 'idle');
  expect(otaScanner.dataList).toMatchObject([{ id: home.device.bootloader!.id, type: LAMP }]);
  otaStore.onPressSelectOtaPeripheral(otaScanner.dataList[0]!);
  await when(() => otaStore.otaTask?.state.type === 'complete');
  expect(home.device.record.memory.settings.firmware).toBe(NEW);
});

test.each<[DeviceType, Comeback, version: string | null]>([
  [LAMP, 'as a member', NEW],
  [LAMP, 'as a new device', null],
  // Nobody presses it.
  ['com.orvanta.wallswitch', 'as a member', NEW],
])(
  'a %s that is chosen from that list and comes back %s is offered no update',
  async (type, comeback, version) => {
    const { deviceStore, device, node, otaStore } = await openHome(type);
    const [lamp] = deviceStore.realDevices;
    device.comeback = comeback;
    await lamp!.upkeep.enterBootloader();
    otaStore.onPressStartSearch();
    await when(() => otaStore.otaScanner.dataList.length > 0);
    expect(lamp!.needsUpdate).toBe(true);
    otaStore.onPressSelectOtaPeripheral(otaStore.otaScanner.dataList[0]!);
    await when(() => otaStore.otaTask?.state.type === 'complete');
    expect(lamp!.needsUpdate).toBe(false);
    await pass(60_000);
    // One that has lost its keys is left to be set up again.
    expect([node.firmwareVersion, node.hasUpdateToCome]).toEqual([version, version === null]);
  },
);

test.each([
  [LAMP, 'takes its firmware', undefined, NEW],
  [LAMP, 'refuses its firmware', { percent: 10, message: 'INVALID OBJECT' }, OLD],
  ['com.orvanta.24v.quendra', 'takes its firmware', undefined, NEW],
] as const)(
  'a %s that is chosen from that list and %s is ready when its owner looks at the home again, which was connected all the time',
  async (type, _, failure, version) => {
    const { deviceStore, device, network, node, otaStore } = await openHome(type);
    const { otaScanner } = otaStore;
    await deviceStore.realDevices.find((one) => one.node === node)!.upkeep.enterBootloader();
    await pass(60_000);
    device.bootloader!.failure = failure;
    otaStore.onPressStartSearch();
    await when(() => otaScanner.dataList.length > 0);
    otaStore.onPressSelectOtaPeripheral(otaScanner.dataList[0]!);
    await when(() => otaStore.otaTask!.state.type !== 'updating');
    device.comeBack();
    await pass(60_000);
    network.networkTaskScheduler.resume();
    await pass(10_000);
    expect([node.setupComplete, node.firmwareVersion]).toEqual([true, version]);
  },
);

test.each([
  ['com.generic.ble.device', 'ABCDEF'],
  [LAMP, ''],
  [LAMP, null],
  ['com.orvanta.gateway', 'ABCDEF'],
])('a %s with the address "%s" gets no firmware of this maker', async (type, macBytes) => {
  const { otaStore, scanStore } = await openHome();
  const peripheral = scanStore.createPeripheral(new ScanAdvertisement({ id: 'P' }));
  Object.assign(peripheral, { type, macBytes });
  expect(() => otaStore.onPressSelectOtaPeripheral(peripheral)).toThrow();
  expect(otaStore.otaTask).toBeNull();
});

test.each([
  ['android', 'file:///android_asset/a.zip'],
  ['ios', 'file:///App%20Data/Linvo.app/a.zip'],
])('packages on %s are at %s', (platform, path) => {
  const paths = { ...fileService.paths, MainBundlePath: '/App Data/Linvo.app' };
  expect(firmwarePath('a.zip', { platform }, { paths })).toBe(path);
});

test('a lamp whose firmware went to something else in update mode is not updated', async () => {
  const home = await openHome();
  const { device, simulator } = home;
  const { name } = device;
  const accept = vi.fn();
  const looks = { name, localName: name, rssi: -40, serviceData: {} };
  device.power(false);
  simulator.radio.add({
    id: 'BA:DB:AD:00:00:00',
    name,
    accept,
    advertisement: () => ({ ...looks, serviceUuids: [FIRMWARE_UPDATE_SERVICE] }),
  });
  simulator.phone.firmware.receiver = async (_, onProgress) => {
    onProgress(100);
    simulator.radio.remove('BA:DB:AD:00:00:00');
    device.power(true);
  };
  expect(await home.update()).toBe('error/updatingError');
  expect(await home.found()).toEqual(atHome(OLD));
});

test('a lamp that answers after its update but does not tell its version is ready, and tells it later', async () => {
  const home = await openHome();
  home.otaStore.updateNode(home.node);
  await when(() => home.task().percent > 0.5);
  const mend = home.device.fail({ does: 'lose the answer', message: 'GenericUserPropertyGet' });
  expect([await home.end(), home.node.firmwareVersion]).toEqual(['completeOta/proxy', null]);
  expect([home.node.setupComplete, home.node.hasUpdateToCome]).toEqual([true, false]);
  mend();
  await home.found();
  await when(() => home.node.firmwareVersion !== null, { timeout: 60_000 });
  expect(await home.found()).toEqual(atHome(NEW));
  expect(home.node.hasUpdateToCome).toBe(false);
});

test.each([
  ['through other lamps', 'by devices', 'completeOta/proxy'],
  ['not before the app starts again', 'by nobody', 'error/notFoundAfterOta'],
] as const)('a lamp that is reached %s after its upload is ready then', async (_, reach, end) => {
  const home = await openHome();
  const { device, simulator } = home;
  simulator.phone.firmware.receiver = async (upload, onProgress) => {
    await simulator.installFirmware(upload, onProgress);
    device.reach = reach;
  };
  expect(await home.update()).toBe(end);
  device.reach = 'by devices';
  const later = await home.restart();
  const [node] = later.nodes;
  await when(() => node!.setupComplete && node!.firmwareVersion === NEW, { timeout: 60_000 });
  expect(node!.hasUpdateToCome).toBe(false);
});

test('a lamp that joins anew with another phone after its update is not said to be ready here', async () => {
  const home = await openHome();
  const { device } = home;
  const ben = await home.invite('Ben');
  device.comeback = 'as a new device';
  home.otaStore.updateNode(home.node);
  await when(() => home.task().percent > 0.5);
  await new Promise<void>((resolve) => {
    home.simulator.subscribe(() => !device.bootloader && resolve());
  });
  const person = installer(ben);
  await person.choose(device, 'Reading lamp');
  expect(await person.start()).toBe('complete/success');
  expect([await home.end(), home.node.firmwareVersion]).toEqual(['error/notFoundAfterOta', null]);
});

test('a lamp that has joined anew, but has got no application key yet, is finished by the next update', async () => {
  const home = await openHome();
  home.device.comeback = 'as a new device';
  const mend = home.device.fail({ does: 'lose the message', message: 'AppKeyAdd' });
  expect(await home.update()).toBe('error/restoringError');
  mend();
  const later = await home.restart();
  later.otaStore.updateNode(later.nodes[0]!);
  await when(() => !later.otaStore.autoOtaTask!.isAtWork, { timeout: 300_000 });
  expect([later.otaStore.autoOtaTask!.state.type, later.nodes[0]!.setupComplete]).toEqual(['complete', true]);
});
