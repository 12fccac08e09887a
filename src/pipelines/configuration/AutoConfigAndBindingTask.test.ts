/*
 * Sets up simulated devices anew with other ports or keys, and disturbs them at chosen moments. A
 * test loads a task into the provision store, starts it and waits with `endOf` for success or an
 * error. After an error it retries, cancels or restarts the app, and then checks both what the app
 * has stored and whether the hardware still follows its group. Faults stay in force until the
 * function returned by `fail` is called, unless they are limited by `times`.
 */
import { when } from 'mobx';
import { expect, test } from 'vitest';
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { buildConfigArrayFromConfig } from '@/catalogue/format/boxConfigurationBytes';
import { mmkvService } from '@/core/services/MMKVService';
import { isPhoneFull } from '@/core/services/NotStoredError';
import { untilDone } from '@/core/services/work';
import { DeviceBoxConfiguration } from '@/devices/box/DeviceBoxConfiguration';
import type { DeviceOfKind } from '@/devices/families/DeviceOfKind';
import { jungSwitchReconfigurationEffect } from '@/devices/families/jung/JungKeyControls';
import { JUNG_BUTTON_LAYOUT } from '@/devices/families/jung/jungProtocol';
import { installer } from '@/simulator/bench/installer';
import { openBench } from '@/simulator/bench/openBench';
import type { Fault } from '@/simulator/home/Faults';
import { autoConfigStateDebugDescription } from './AutoConfigAndBindingTask';

type Bench = Awaited<ReturnType<typeof openBench>>;

const LIGHT = 'com.orvanta.led.white';
const light = (port: number) => ({ type: LIGHT, ports: [port] });

/** What a person waits for on the page that shows the progress. */
async function endOf({ provisionStore }: Bench): Promise<string> {
  // Read through the store on each evaluation, so the wait follows the current state of the task.
  // If the state is already an error, the wait ends at once; a retry must therefore have left the
  // error before this is called again.
  const state = () => provisionStore.autoConfigAndBindingTask!.state;
  const isEnd = () =>
    state().type === 'error' || autoConfigStateDebugDescription(state()) === 'complete/success';
  await when(isEnd, { timeout: 300_000 });
  return autoConfigStateDebugDescription(state());
}

/** A box with a light on its first port, which belongs to a group, and a plan for another light. */
async function openBox(firmware?: string) {
  const bench = await openBench({
    devices: [
      { type: 'com.orvanta.24v.quendra.v2', boxConfiguration: buildConfigArrayFromConfig([light(0)]) },
    ],
  });
  const { network, deviceStore, hardware, provisionStore, tell } = bench;
  // Written straight into the memory of the hardware, before the box is rewritten.
  if (firmware) hardware[0]!.record.memory.settings.firmware = firmware;
  const box = deviceStore.realDevices[0]!;
  const group = network.groupStore.createGroup();
  network.groupStore.addGroup(group);
  const [port] = box.getVirtualDevices();
  // Only the port that exists now joins the group. A port added later is no member, which is why
  // the tests expect `[true, false]` after a rewrite to two ports.
  group.members.enlist(port!);
  await group.members.tell();
  return {
    ...bench,
    box,
    // Each number becomes a light on a port of its own: `rewrite(0, 1)` plans lights on ports 0
    // and 1. The result is the description of the end state, be it success or an error.
    rewrite(...ports: number[]) {
      const boxConfiguration = DeviceBoxConfiguration.fromJSON(ports.map(light));
      provisionStore.loadAutoConfigAndBindingTask(box, { boxConfiguration });
      provisionStore.startConfiguration();
      return endOf(bench);
    },
    /** After the group was told to switch on. */
    async lit(app: Pick<Bench, 'network' | 'tell'> = { network, tell }) {
      // After a restart the caller passes the new app, since the old one no longer has the
      // connection. The address of the group stays the same.
      await when(() => app.network.link.isConnected, { timeout: 60_000 });
      // No answer comes back for this message, so the outputs of the hardware are the only
      // evidence that the box still listens to the group.
      await app.tell(group.multicastAddress, Messages.GenericOnOffSetUnacknowledged(true, 1));
      await bench.outputs();
      return hardware[0]!.outputs.map((output) => output.isOn);
    },
  };
}

test.each<[string, { firmware?: string; fault?: Fault; isReset?: boolean }]>([
  ['', {}],
  [', although there is newer firmware for it', { firmware: '4.8.0' }],
  [', although it left without an answer', { fault: { does: 'lose the answer', message: 'NodeReset' } }],
  [', although somebody has reset it while its ports were planned', { isReset: true }],
])(
  'a box gets another port while it is in a group, and is set up fully%s',
  async (_, { firmware, fault, isReset }) => {
    const { box, rewrite, lit, nodes, hardware } = await openBox(firmware);
    // With a lost answer the box does leave, but the app does not hear of it and must go on
    // regardless.
    if (fault) hardware[0]!.fail(fault);
    if (isReset) hardware[0]!.peripheral.reset();
    expect(await rewrite(0, 1)).toBe('complete/success');
    const [node] = nodes;
    // The box itself has no ports of its own, hence null, and is followed by one device for each
    // planned port.
    expect(node!.devices.map(({ type, ports }) => [type, ports])).toEqual([
      [box.type, null],
      [LIGHT, [0]],
      [LIGHT, [1]],
    ]);
    expect(node!.devices.map(({ place: { isDeviceRoomPending } }) => isDeviceRoomPending)).toEqual([
      false,
      false,
      false,
    ]);
    expect(node!.setupComplete).toBe(true);
    // Port 0 is still in its group although the box has left the network and joined again.
    expect(await lit()).toEqual([true, false]);
  },
);

test.each<[Fault['message'], string]>([
  ['QuendraConfigurationSet', 'error/configurationError'],
  ['ProvisioningStart', 'error/provisioningError'],
  ['CompositionDataGet', 'error/bindingError'],
])('a box that fell silent at %s is finished by the retry', async (message, problem) => {
  const bench = await openBox();
  // Each message belongs to another phase of the task, so the error tells how far it got: writing
  // the ports, joining the network, or binding.
  const mend = bench.hardware[0]!.fail({ does: 'lose the message', message: message! });
  expect(await bench.rewrite(0, 1)).toBe(problem);
  // Must come before the retry, which would otherwise run into the same silence.
  mend();
  bench.provisionStore.autoConfigAndBindingTask!.retry();
  expect(await endOf(bench)).toBe('complete/success');
  expect(await bench.lit()).toEqual([true, false]);
});

test('who locks the phone while a box starts anew finds it set up', async () => {
  const { phone, hardware, rewrite, lit } = await openBox();
  const [box] = hardware;
  const pass = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));
  // Not awaited yet, because the box is disturbed while the task is running.
  const end = untilDone(rewrite(0, 1));
  // The box loses its address when it leaves the network, so this loop ends exactly in the gap
  // before it joins again.
  while (box!.address !== undefined) await pass(10);
  box!.reach = 'by nobody';
  await pass(3000);
  phone.appState.set('background');
  await pass(1000);
  box!.reach = 'by everybody';
  // Awaited while the app is still in the background: the box has to be finished without anybody
  // unlocking the phone.
  expect(await end).toBe('complete/success');
  phone.appState.set('active');
  expect(await lit()).toEqual([true, false]);
});

test('a box that loses its power while it is told of its room is finished by the retry', async () => {
  const bench = await openBox();
  const { hardware, provisionStore } = bench;
  // Happens once and is then over, so the retry needs no repair first.
  hardware[0]!.fail({ does: 'drop the link', message: 'ModelSubscriptionAdd', times: 1 });
  expect(await bench.rewrite(0, 1)).toBe('error/fatalError');
  const task = provisionStore.autoConfigAndBindingTask!;
  expect(task.canFinish).toBe(true);
  task.retry();
  expect(await endOf(bench)).toBe('complete/success');
  expect(await bench.lit()).toEqual([true, false]);
});

test('a phone without room blames no box', async () => {
  const bench = await openBox();
  const { mmkv } = mmkvService;
  const { set } = mmkv;
  mmkv.set = () => {
    throw new Error('The store is full');
  };
  // The real `set` is put back even if the rewrite throws; otherwise every later write to the
  // store would fail, too.
  const end = await bench.rewrite(0, 1).finally(() => Object.assign(mmkv, { set }));
  // The state looks like an ordinary configuration error, and only `isPhoneFull` tells that the
  // phone is the cause.
  expect([end, isPhoneFull(bench.provisionStore.autoConfigAndBindingTask!.state)]).toEqual([
    'error/configurationError',
    true,
  ]);
});

test('a box without power goes on as it was', async () => {
  const bench = await openBox();
  const { box, hardware, nodes, provisionStore } = bench;
  hardware[0]!.power(false);
  expect(await bench.rewrite(0, 1)).toBe('error/configurationError');
  provisionStore.autoConfigAndBindingTask!.cancel();
  provisionStore.onLeaveProvisioning();
  hardware[0]!.power(true);
  // The box never got the plan, so after cancelling it must count as fully set up with its one old
  // port, not as half finished.
  expect([nodes[0]!.setupComplete, box.getVirtualDevices().map(({ ports }) => ports)]).toEqual([true, [[0]]]);
  expect(await bench.lit()).toEqual([true]);
});

test('a switch without power goes on with the keys that it has', async () => {
  const bench = await openBench({ devices: [LIGHT] });
  const { add, provisionStore, simulator } = bench;
  const node = await add('de.jung.wallswitch.2button.mains');
  simulator.devices[1]!.power(false);
  const { controls } = node.primaryDevice as DeviceOfKind<'jungDoubleSwitch'>;
  // The change is derived from the present keys and the new layout; nothing is sent until the task
  // is started.
  const configurationEffect = jungSwitchReconfigurationEffect(controls, JUNG_BUTTON_LAYOUT.singleGangRocker);
  provisionStore.loadAutoConfigAndBindingTask(node.primaryDevice!, { configurationEffect });
  provisionStore.startConfiguration();
  expect(await endOf(bench)).toBe('error/configurationError');
  provisionStore.autoConfigAndBindingTask!.cancel();
  // Cancelling must not leave the switch marked as unfinished, since it still works with its old
  // keys.
  expect(node.setupComplete).toBe(true);
});

test('a box that never heard that it is to leave gets its new port after a restart', async () => {
  const bench = await openBox();
  const mend = bench.hardware[0]!.fail({ does: 'lose the message', message: 'NodeReset' });
  // The reset was lost, so the box is still in the network although the app wanted it to leave.
  expect(await bench.rewrite(0, 1)).toBe('error/configurationError');
  mend();
  const later = await bench.restart();
  const [box] = later.deviceStore.realDevices;
  // The plan has outlived the restart with the box, so the new task can go on from it without the
  // user choosing the ports again.
  later.provisionStore.loadAutoConfigAndBindingTask(box!, { boxConfiguration: box!.box.unfinishedPlan });
  later.provisionStore.startConfiguration();
  // The fields of the restarted app override those of the bench, so `endOf` watches the new task.
  expect(await endOf({ ...bench, ...later })).toBe('complete/success');
  expect(await bench.lit(later)).toEqual([true, false]);
});

test('a box that was out of reach when somebody tried to delete it goes on as it was', async () => {
  const { deviceStore, hardware, nodes } = await openBox();
  hardware[0]!.power(false);
  await deviceStore.removal.resetAndDeleteDeviceAsync(deviceStore.realDevices[0]!);
  // A failed deletion is reported, and the box stays complete because it was never reached.
  expect([deviceStore.removal.resetFailed, nodes[0]!.setupComplete]).toEqual([true, true]);
});

test('a box that was told to forget its ports before it could not be deleted gets them back', async () => {
  const bench = await openBox();
  const [box] = bench.deviceStore.realDevices;
  const mend = bench.hardware[0]!.fail({ does: 'lose the message', message: 'NodeReset' });
  await bench.deviceStore.removal.resetAndDeleteDeviceAsync(box!);
  mend();
  const later = await bench.restart();
  const [same] = later.deviceStore.realDevices;
  // Here the box did hear that it should forget its ports and only the reset got lost, so it no
  // longer counts as set up. Its unfinished plan brings back the one port it had.
  expect(same!.node.setupComplete).toBe(false);
  later.provisionStore.loadAutoConfigAndBindingTask(same!, { boxConfiguration: same!.box.unfinishedPlan });
  later.provisionStore.startConfiguration();
  expect(await endOf({ ...bench, ...later })).toBe('complete/success');
  expect(await bench.lit(later)).toEqual([true]);
});

test('a box that left for its new port and found no app to join again is finished after a restart', async () => {
  const bench = await openBox();
  const mend = bench.hardware[0]!.fail({ does: 'lose the message', message: 'ProvisioningStart' });
  expect(await bench.rewrite(0, 1)).toBe('error/provisioningError');
  const later = await bench.restart();
  mend();
  // The box has already left the network, so there is nothing to rewrite: the interrupted set-up
  // is resumed, and takes it in with both ports.
  expect(await installer(later).resume()).toBe('complete/success');
  expect(later.nodes[0]!.devices.map(({ ports }) => ports)).toEqual([null, [0], [1]]);
  expect(await bench.lit(later)).toEqual([true, false]);
});

test('a switch that gets other keys starts anew with them; the same keys and what it sits on go on as before', async () => {
  const bench = await openBench({ devices: [LIGHT] });
  const { add, network, provisionStore, simulator, outputs } = bench;
  const node = await add('de.jung.wallswitch.2button.mains');
  const hardware = simulator.devices[1]!;
  // Looked up on every use, because a change of keys can replace the device and its controls.
  const currentSwitch = () => node.primaryDevice as DeviceOfKind<'jungDoubleSwitch'>;
  const changeKeys = async (layout: keyof typeof JUNG_BUTTON_LAYOUT) => {
    const configurationEffect = jungSwitchReconfigurationEffect(
      currentSwitch().controls,
      JUNG_BUTTON_LAYOUT[layout],
    );
    provisionStore.loadAutoConfigAndBindingTask(currentSwitch(), { configurationEffect });
    provisionStore.startConfiguration();
    expect(await endOf(bench)).toBe('complete/success');
    await when(() => network.link.isConnected, { timeout: 60_000 });
    return currentSwitch().controls;
  };
  const group = network.groupStore.createGroup();
  network.groupStore.addGroup(group);
  // The relay is the part that the keys sit on. It belongs to the same node and has to keep its
  // group through both changes of keys.
  group.members.enlist(node.devices.find(({ type }) => type === 'de.jung.inset.relay')!);
  await group.members.tell();
  const [key] = currentSwitch().controls.modules;
  key!.chooseGroup(network.groupStore.roomGroups[0]!.id, true);
  key!.onPressStartConfiguration();
  await when(() => key!.uiIsSuccess);

  const same = await changeKeys('doubleGangRockerRocker');
  // The same layout is no change: the key keeps what it is configured for, with nothing left to
  // send, and pressing it still switches the lamp.
  expect(same.modules[0]).toMatchObject({ current: key!.current, hasChanges: false });
  hardware.press('Left rocker');
  expect((await outputs())[0]).toMatchObject({ isOn: true });

  const other = await changeKeys('doubleGangRockerButtons');
  expect([other.layout, other.showQuickSetup]).toEqual(['doubleGangRockerButtons', true]);
  // Another layout has three keys here, and none takes over a target from the old ones, so the
  // quick set-up is offered again.
  expect(other.modules.map(({ target }) => target)).toEqual([null, null, null]);
  expect(hardware.controls.map(({ name }) => name)).toEqual([
    'Left rocker',
    'Upper right button',
    'Lower right button',
  ]);
  expect(group.members.devices.map(({ type }) => type)).toEqual(['de.jung.inset.relay']);
  // The app may remember the group while the hardware has forgotten it, so the subscriptions in
  // the memory of the switch are checked as well.
  const subscriptions = Object.values(hardware.record.memory.models).flatMap(({ subscribe }) => subscribe);
  expect(subscriptions).toContain(group.multicastAddress.asNumber);
});
