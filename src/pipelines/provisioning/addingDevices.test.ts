import { when } from 'mobx';
import { expect, test } from 'vitest';
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { KvoPropertyId } from '@/bluetooth-mesh/values/KvoProperty';
import { openBench } from '@/simulator/bench/openBench';
import type { Fault } from '@/simulator/home/Faults';
import type { SimulatedDevice } from '@/simulator/home/SimulatedDevice';
import { autoProvisioningStateDebugDescription } from './AutoProvisioningAndBindingTask';

/** A home with one lamp, and what a person does there to add another device. */
async function openHome() {
  const bench = await openBench({ devices: ['com.orvanta.led.white'] });
  return { ...bench, ...person(bench) };
}

type Bench = Pick<Awaited<ReturnType<typeof openBench>>, 'provisionStore' | 'scanStore' | 'network'>;

function person({ provisionStore, scanStore, network }: Bench) {
  const end = async () => {
    const ends = ['complete', 'error', 'updateAvailable'];
    const state = () => provisionStore.autoProvisioningAndBindingTask!.state;
    await when(() => ends.includes(state().type), { timeout: 200_000 });
    return autoProvisioningStateDebugDescription(state());
  };
  return {
    async choose(device: SimulatedDevice, name: string) {
      device.wake();
      provisionStore.resetState();
      provisionStore.onRestartScan();
      const row = () => scanStore.scanUIController.dataList.find(({ id }) => id === device.id);
      await when(() => row() !== undefined, { timeout: 10_000 });
      provisionStore.onStopScan();
      provisionStore.loadProvisioningTask(row()!);
      provisionStore.preSelectFirstRoom();
      provisionStore.setName(name);
    },
    add() {
      provisionStore.onPressStartSecureProvisioning();
      return end();
    },
    /** On the page that shows the progress, or, when that offers none, on the page of the device. */
    retry() {
      const task = provisionStore.autoProvisioningAndBindingTask!;
      const { state } = task;
      if (state.type === 'error' && state.reason === 'fatalError')
        provisionStore.retryAutoBindAndConfiguration(network.deviceStore.nodes.at(-1)!);
      else task.retry();
      return end();
    },
  };
}

/** What the home shows when a device has its place in it. */
async function placeOf({ network, deviceStore, tell, outputs }: Awaited<ReturnType<typeof openHome>>) {
  await when(() => network.isNetworkConnected, { timeout: 60_000 });
  const [room] = network.groupStore.roomGroups;
  const [bright] = network.sceneStore.scenes;
  await tell(room!.multicastAddress, Messages.SceneRecallUnacknowledged(bright!.asKvoJson.sceneNumber, 1));
  return {
    devices: deviceStore.nodes.map(({ primaryDevice, setupComplete }) => [
      primaryDevice?.name,
      primaryDevice?.deviceRoom === room,
      primaryDevice?.uiRoomStatus,
      setupComplete,
    ]),
    lit: await outputs(),
  };
}

const { SceneRegisterAllStates } = KvoPropertyId;

test.each<[end: string, message?: Fault['message'], property?: KvoPropertyId]>([
  ['complete/success'],
  ['error/provisioningError', 'ProvisioningInvite'],
  ['error/provisioningError', 'ProvisioningStart'],
  ['error/provisioningError', 'ProvisioningComplete'],
  ['error/bindingError', 'GATTProxySet'],
  ['error/bindingError', 'CompositionDataGet'],
  ['error/bindingError', 'AppKeyAdd'],
  ['error/bindingError', 'GenericOnPowerUpSet'],
  ['error/fatalError', 'ModelSubscriptionAdd'],
  ['error/fatalError', 'KvoPropertySet', SceneRegisterAllStates],
])(
  'a lamp ends in its room with its scenes, also after %s when the link drops at %s',
  async (end, message, property) => {
    const home = await openHome();
    const lamp = home.simulator.add('com.orvanta.led.white');
    if (message) lamp.fail({ does: 'drop the link', message, property, times: 1 });
    await home.choose(lamp, 'Reading lamp');
    expect(await home.add()).toBe(end);
    if (message) expect(await home.retry()).toBe('complete/success');
    expect(await placeOf(home)).toEqual({
      devices: [
        ['LED spot 1', true, 'completed', true],
        ['Reading lamp', true, 'completed', true],
      ],
      lit: [
        { isOn: true, lightness: 65535 },
        { isOn: true, lightness: 65535 },
      ],
    });
  },
);
