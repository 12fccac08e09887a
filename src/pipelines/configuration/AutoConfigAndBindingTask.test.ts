import { when } from 'mobx';
import { expect, test } from 'vitest';
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { buildConfigArrayFromConfig } from '@/catalogue/format/boxConfigurationBytes';
import { type JungSwitchBase, jungSwitchReconfigurationEffect } from '@/devices/families/jung/JungSwitchBase';
import { JUNG_BUTTON_LAYOUT } from '@/devices/families/jung/jungProtocol';
import type { Device } from '@/devices/model/Device';
import { openBench } from '@/simulator/bench/openBench';
import type { Fault } from '@/simulator/home/Faults';
import { autoConfigStateDebugDescription } from './AutoConfigAndBindingTask';

type Bench = Awaited<ReturnType<typeof openBench>>;

const LIGHT = 'com.orvanta.led.white';
const light = (port: number) => ({ type: LIGHT, ports: [port] });

/** What a person waits for on the page that shows the progress. */
async function endOf({ provisionStore }: Bench): Promise<string> {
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
  if (firmware) hardware[0]!.record.memory.settings.firmware = firmware;
  const box = deviceStore.realDevices[0]!;
  const group = network.groupStore.createGroup();
  network.groupStore.addGroup(group);
  const [port] = box.getVirtualDevices();
  group.upsertDevice(port!.id);
  group.loadGroupDevices();
  group.setUIProcessDeviceList();
  await group.startGroupProcessing();
  return {
    ...bench,
    box,
    rewrite(...ports: number[]) {
      box.setBoxConfiguration(ports.map(light));
      provisionStore.loadAutoConfigAndBindingTask(box);
      provisionStore.startConfiguration();
      return endOf(bench);
    },
    /** After the group was told to switch on. */
    async lit() {
      await when(() => network.isNetworkConnected, { timeout: 60_000 });
      await tell(group.multicastAddress, Messages.GenericOnOffSetUnacknowledged(true, 1));
      await bench.outputs();
      return hardware[0]!.outputs.map((output) => output.isOn);
    },
  };
}

test.each([
  ['', undefined],
  [' although there is newer firmware for it', '4.8.0'],
])('a box gets another port while it is in a group, and is set up fully%s', async (_, firmware) => {
  const { box, rewrite, lit, nodes } = await openBox(firmware);
  expect(await rewrite(0, 1)).toBe('complete/success');
  const [node] = nodes;
  expect(node!.devices.map(({ type, ports }) => [type, ports])).toEqual([
    [box.type, null],
    [LIGHT, [0]],
    [LIGHT, [1]],
  ]);
  expect(node!.devices.map(({ isDeviceRoomPending }) => isDeviceRoomPending)).toEqual([false, false, false]);
  expect(node!.setupComplete).toBe(true);
  expect(await lit()).toEqual([true, false]);
});

test.each<[Fault['message'], string]>([
  ['QuendraConfigurationSet', 'error/configurationError'],
  ['ProvisioningStart', 'error/provisioningError'],
  ['CompositionDataGet', 'error/bindingError'],
])('a box that fell silent at %s is finished by the retry', async (message, problem) => {
  const bench = await openBox();
  const mend = bench.hardware[0]!.fail({ does: 'lose the message', message: message! });
  expect(await bench.rewrite(0, 1)).toBe(problem);
  mend();
  bench.provisionStore.autoConfigAndBindingTask!.retry();
  expect(await endOf(bench)).toBe('complete/success');
  expect(await bench.lit()).toEqual([true, false]);
});

test('a switch gets other keys, which its set-up binds', async () => {
  const bench = await openBench({ devices: [LIGHT] });
  const { add, provisionStore, simulator } = bench;
  const node = await add('de.jung.wallswitch.2button.mains');
  const before = node.primaryDevice as Device & JungSwitchBase;
  const code = JUNG_BUTTON_LAYOUT.doubleGangRockerButtons;
  provisionStore.loadAutoConfigAndBindingTask(before, jungSwitchReconfigurationEffect(before, code));
  provisionStore.startConfiguration();
  expect(await endOf(bench)).toBe('complete/success');
  const after = node.primaryDevice as JungSwitchBase;
  expect([after.layout, after.modules.length, after.showQuickSetup]).toEqual([
    'doubleGangRockerButtons',
    3,
    true,
  ]);
  expect(simulator.devices[1]!.controls.map(({ name }) => name)).toEqual([
    'Left rocker',
    'Upper right button',
    'Lower right button',
  ]);
});
