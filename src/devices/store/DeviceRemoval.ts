import { Effect } from 'effect';
import { action, computed, makeObservable, observable, observableRef } from 'mobx';
import { metricsService } from '@/core/metrics/metricsService';
import { attempt } from '@/core/runtime/attempt';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import { untilDone } from '@/core/services/work';
import { rememberRecords } from '@/core/stdlib/rememberRecords';
import { storeOrUndo } from '@/core/stdlib/storeOrUndo';
import type { MeshDbNode } from '@/mesh/nodes/MeshDbNode';
import type { Device } from '../model/Device';
import { isBatteryDevice } from '../parts/DeviceBattery';
import type { DeviceStore } from './DeviceStore';

/** How far the reset of a device has got, for the page that shows it. */
export interface ResetStatus {
  status: 'requestAttention' | 'resetting' | 'error';
  device: Device;
}

const ATTENTION_SECONDS = 15;

/** Takes devices out of the network: through the mesh, or here alone if a device can't be reached. */
export class DeviceRemoval {
  resetStatus: ResetStatus | null = null;
  /** The device whose reset was started last. */
  resetDeviceName: string | null = null;
  abortResetController: AbortController | null = null;

  constructor(private readonly store: DeviceStore) {
    makeObservable(this, {
      resetStatus: observableRef,
      resetDeviceName: observable,
      isAquiringAttentionForDevice: computed,
      isResettingDevice: computed,
      resetFailed: computed,
      setResetStatus: action,
      setResetDeviceName: action,
    });
  }

  get isAquiringAttentionForDevice(): Device | null {
    return this.resetStatus?.status === 'requestAttention' ? this.resetStatus.device : null;
  }

  get isResettingDevice(): boolean {
    return this.resetStatus?.status === 'resetting';
  }

  get resetFailed(): boolean {
    return this.resetStatus?.status === 'error';
  }

  setResetStatus(status: ResetStatus | null): void {
    this.resetStatus = status;
  }

  setResetDeviceName(name: string): void {
    this.resetDeviceName = name;
  }

  /** Resets the device and deletes it. Ends the deletion that is under way, and never fails: see `resetStatus`. */
  resetAndDeleteDeviceAsync(device: Device): Promise<void> {
    this.abortResetController?.abort();
    this.abortResetController = new AbortController();
    const { signal } = this.abortResetController;
    return untilDone(runPromiseSafe(this.resetAndDeleteDevice(device), { signal })).catch((error) => {
      if (!signal.aborted) throw error;
    });
  }

  resetAndDeleteDevice(device: Device): Effect.Effect<void> {
    const showing = (status: ResetStatus['status']) =>
      Effect.sync(() => this.setResetStatus({ status, device }));
    return Effect.gen({ self: this }, function* () {
      this.setResetDeviceName(device.nameLabel);
      if (isBatteryDevice(device)) {
        yield* showing('requestAttention');
        yield* attempt((signal) => device.battery.tryAquireAttention(ATTENTION_SECONDS, signal));
      }
      yield* showing('resetting');
      yield* attempt((signal) => device.setup.deleteFromNetwork(signal));
      this.setResetStatus(null);
      this.store.track(metricsService.trackDeleteDevice, device);
    }).pipe(
      Effect.catch((error) => {
        this.store.logger.error('failed resetting and deleting device', error);
        return showing('error');
      }),
    );
  }

  retryDeletion(): void {
    if (this.resetStatus) void this.resetAndDeleteDeviceAsync(this.resetStatus.device);
  }

  cancelReset(): void {
    this.abortResetController?.abort();
    this.setResetStatus(null);
  }

  /** Gives up on reaching the device. */
  async forgetInstead(): Promise<void> {
    if (this.resetStatus) await this.forgetUnreachableDevice(this.resetStatus.device);
  }

  /** Forgets the device in place of its reset, and never fails: see `resetStatus`. */
  async forgetUnreachableDevice(device: Device): Promise<void> {
    this.abortResetController?.abort();
    try {
      await this.forgetDevice(device);
      this.setResetStatus(null);
    } catch (error) {
      this.store.logger.error('could not forget', error);
      this.setResetStatus({ status: 'error', device });
    }
  }

  /** Removes a device that can't be reached, and with it its parts, without a message to it. */
  async forgetDevice(device: Device): Promise<void> {
    if (!this.store.findById(device.id)) {
      this.store.logger.error(`failed to find device to forget: ${device.id}`);
      return;
    }
    const undo = this.store.network.numbers.forgetDevice(device);
    await storeOrUndo(() => this.removeUntold(device), undo);
    this.store.track(metricsService.trackForgetDevice, device);
  }

  private async removeUntold(device: Device): Promise<void> {
    if (device.isRealDevice) {
      await device.node.deleteNode();
    } else {
      await this.removePart(device);
      await this.store.network.store();
    }
  }

  /** Its node stays. */
  async removePart(device: Device): Promise<void> {
    const { node } = device;
    const { devices } = node;
    const record = device.asKvoJson;
    const rejoin = this.takeOut([device], () => this.removeFromDeviceList(device));
    await storeOrUndo(
      () => node.save(),
      () => {
        // It has stopped all that it did.
        const again = this.store.instanciateDevice(node, record);
        node.replaceDevices(devices.map((part) => (part === device ? again : part)));
        rejoin();
      },
    );
  }

  /** Its parts go once it has confirmed that it leaves. */
  async forgetAndDeleteDevice(device: Device): Promise<void> {
    await device.setup.deleteFromNetwork();
    await this.store.network.store();
  }

  /** Takes one device off its node and out of all groups. */
  removeFromDeviceList(device: Device): void {
    if (!device.node.devices.some(({ id }) => id === device.id)) {
      this.store.logger.debug('not found');
      return;
    }
    device.node.removeDevice(device.id);
    for (const group of this.store.network.groupStore.groups) group.members.forget(device);
  }

  /**
   * The node's own record is deleted after this: a stored network names no node without a record. A node that
   * can't be taken off the stored list stays here too, so that its deletion can be tried again.
   */
  async deleteNode(node: MeshDbNode): Promise<void> {
    const rejoin = this.takeOut(node.devices, () =>
      this.store.setNodes(this.store.nodes.filter(({ id }) => id !== node.id)),
    );
    await storeOrUndo(
      () => this.store.network.store(),
      () => {
        this.store.setNodes([...this.store.nodes, node]);
        rejoin();
      },
    );
    // As long as the mesh library keeps its key, each start would take it for one that has just joined.
    this.store.network.bleMeshLibrary.settlePerhapsJoined(node.meshAddress.asNumber, false);
  }

  /**
   * The devices leave, and then their groups, scenes and schedules: these offer what is left to tell all devices that are
   * here. Answers how they come back to them.
   */
  private takeOut(devices: readonly Device[], leave: () => void): () => void {
    const { groupStore, sceneStore, scheduleStore } = this.store.network;
    const rejoin = rememberRecords([...groupStore.groups, ...sceneStore.scenes]);
    leave();
    for (const device of devices) this.store.willDeleteDevice(device);
    return () => {
      rejoin();
      scheduleStore.offerOpenWork();
    };
  }
}
