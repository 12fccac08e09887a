import { when } from 'mobx';
import type { Stores } from '@/app/stores';
import { untilDone } from '@/core/services/work';
import { autoProvisioningStateDebugDescription } from '@/pipelines/provisioning/AutoProvisioningAndBindingTask';
import type { SimulatedDevice } from '../home/SimulatedDevice';

const ENDS = ['complete', 'error', 'updateAvailable'];

/** Somebody who adds devices with the app, by what its pages call. */
export function installer({ provisionStore, scanStore, networkStore }: Stores) {
  const task = () => provisionStore.autoProvisioningAndBindingTask!;
  const rowOf = ({ id }: SimulatedDevice) => scanStore.scanUIController.dataList.find((row) => row.id === id);
  /** In the list of the scanner. */
  const find = async (device: SimulatedDevice) => {
    device.wake();
    provisionStore.resetState();
    provisionStore.onRestartScan();
    await when(() => rowOf(device) !== undefined, { timeout: 60_000 });
    return rowOf(device)!;
  };
  /** Answers how it ended. */
  const end = async () => {
    // The page that follows it keeps the app connected, too.
    await untilDone(when(() => ENDS.includes(task().state.type), { timeout: 200_000 }));
    return autoProvisioningStateDebugDescription(task().state);
  };
  return {
    find,
    end,
    async choose(device: SimulatedDevice, name: string) {
      const row = rowOf(device) ?? (await find(device));
      provisionStore.onStopScan();
      provisionStore.loadProvisioningTask(row);
      provisionStore.preSelectFirstRoom();
      provisionStore.setName(name);
    },
    start() {
      provisionStore.onPressStartSecureProvisioning();
      return end();
    },
    /** On the page of the progress; where that can't go on, on the page of the device. */
    retry() {
      const { state } = task();
      if (state.type === 'error' && state.reason === 'fatalError') return this.resume();
      task().retry();
      return end();
    },
    /** Goes on with the device whose set-up was cut off. */
    resume() {
      const node = networkStore.networkActive!.deviceStore.nodes.find(({ setupComplete }) => !setupComplete);
      provisionStore.retryAutoBindAndConfiguration(node!);
      return end();
    },
  };
}
