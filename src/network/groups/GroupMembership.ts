/*
 * Works through the devices that have yet to join or leave a group, one after another. What is
 * wanted is first noted as an entry; `loadGroupDevices` and `setUIProcessDeviceList` then copy the
 * entries into a list of devices and a list of open work. `startGroupProcessing` walks the first
 * and looks up in the second what each device is to be told. Noting an entry refreshes neither
 * copy, so both must be loaded before a run.
 */
import { action, makeObservable, observable, observableRef, observableShallow } from 'mobx';
import type { Device } from '@/devices/model/Device';
import type { DeviceEntryStatus, KvoGroupJson } from '@/mesh/formats/groupRecord';
import type { GroupContext } from './GroupContext';
import { GroupModel } from './GroupModel';

interface ProcessedDevice {
  id: string;
  name: string;
  status: DeviceEntryStatus;
}

/**
 * Which devices belong to the group. An entry says what is wanted before the device is told, so that work which was
 * interrupted is found again.
 */
export class GroupMembership extends GroupModel {
  /** The devices that are being added or removed. */
  groupDevices: Device[];
  uiProcessDeviceList: ProcessedDevice[] = [];
  uiProcessState: 'idle' | 'loading' | 'success' | 'error' = 'idle';
  /** One device is being told to report to the group, or no longer to. */
  uiIsPublishingToDevice = false;

  constructor(ctx: GroupContext, record: KvoGroupJson) {
    super(ctx, record);
    // Reads the store and the record, so it has to follow `super`.
    this.groupDevices = this.findGroupDevices();
    makeObservable(this, {
      groupDevices: observableShallow,
      uiProcessDeviceList: observableRef,
      uiProcessState: observable,
      uiIsPublishingToDevice: observable,
      loadGroupDevices: action,
      dropDevice: action,
      setUIProcessDeviceList: action,
      setUiProcessState: action,
      setIsPublishingToDevice: action,
    });
  }

  /**
   * Replaces an entry the device already has, so a wanted removal turns into joining. Nothing is
   * stored until `save`.
   */
  upsertDevice(deviceId: string): void {
    this.upsertDeviceEntry({ deviceId, moduleId: null, status: 'pending' });
  }

  upsertDeletingDevice(deviceId: string): void {
    this.upsertDeviceEntry({ deviceId, moduleId: null, status: 'deleting' });
  }

  loadGroupDevices(): void {
    this.groupDevices = this.findGroupDevices();
  }

  setUIProcessDeviceList(): void {
    // Leaves out settled entries and devices the store doesn't know: with A pending, B completed
    // and C deleting but unknown, only A is listed.
    this.uiProcessDeviceList = this.deviceEntries.flatMap(({ deviceId: id, status }) => {
      const device = status === 'completed' ? undefined : this.deviceStore.findById(id);
      return device ? [{ id, name: device.name, status }] : [];
    });
  }

  setUiProcessState(state: GroupMembership['uiProcessState']): void {
    this.uiProcessState = state;
  }

  setIsPublishingToDevice(isPublishing: boolean): void {
    this.uiIsPublishingToDevice = isPublishing;
  }

  /** Does what the list of devices in process says. */
  async processDevice(device: Device): Promise<void> {
    // The copied list decides, not the live entry; a device missing from it is skipped.
    const status = this.uiProcessDeviceList.find(({ id }) => id === device.id)?.status;
    if (status !== 'pending' && status !== 'deleting') return;
    const isAdded = status === 'pending';
    const { e2eDemoStuckGroupCreation, e2eDemoFailGroupCreation } = this.ctx.env.featureFlags;
    if (e2eDemoStuckGroupCreation) {
      device.draft.uiSetIsProcessing(true);
      // Never settles, so a run stays at this device and its processing mark stays on.
      return new Promise(() => {});
    }
    try {
      if (e2eDemoFailGroupCreation) throw new Error('It was asked to fail');
      await (isAdded ? this.addDevice(device) : this.removeDevice(device));
    } catch (cause) {
      this.setUiProcessState('error');
      throw new Error(`handle ${isAdded ? 'add to' : 'remove from'} group error`, { cause });
    }
  }

  async startGroupProcessing(): Promise<void> {
    // The thrown error of one device ends the run, and those after it are not told.
    for (const device of [...this.groupDevices]) await this.processDevice(device);
  }

  /** The device has left the group, or the network. */
  async removeDeviceEntry(device: { id: string }): Promise<void> {
    if (!this.hasDevice(device)) return;
    this.dropDevice(device);
    await this.save();
  }

  /**
   * Changes the record in memory only; unlike `removeDeviceEntry`, it doesn't save.
   */
  willDeleteDevice(device: { id: string }): void {
    this.dropDevice(device);
  }

  dropDevice({ id }: { id: string }): void {
    this.groupDevices = this.groupDevices.filter((device) => device.id !== id);
    this.removeDeviceById(id);
  }

  /** Ends when the device has confirmed everything. */
  protected async addDevice(device: Device): Promise<void> {
    await whileProcessing(device, () => device.place.addToGroup(this, 0));
    // The wish may have changed during the wait: if the entry is `deleting` by now, writing
    // `completed` would lose that removal.
    if (this.statusOf(device) !== 'pending') return;
    this.upsertDeviceEntry({ deviceId: device.id, moduleId: null, status: 'completed' });
    await this.save();
    this.ctx.network.scheduleStore.followMembership(device);
  }

  protected async removeDevice(device: Device): Promise<void> {
    await whileProcessing(device, () => device.place.removeFromGroup(this, 0));
    // A device that is wanted again by now keeps its `pending` entry.
    if (this.statusOf(device) !== 'deleting') return;
    await this.removeDeviceEntry(device);
    this.ctx.network.scheduleStore.followMembership(device);
  }

  /** What is wanted of a device; it can change while that one is being told. */
  statusOf({ id }: { id: string }): DeviceEntryStatus | undefined {
    return this.deviceEntries.find(({ deviceId }) => deviceId === id)?.status;
  }

  private findGroupDevices(): Device[] {
    // Keeps the order of the entries and skips devices the store can't find.
    return this.deviceEntries.flatMap(({ deviceId }) => this.deviceStore.findById(deviceId) ?? []);
  }
}

/**
 * The mark is cleared even if the step fails, and the error still reaches the caller.
 */
async function whileProcessing(device: Device, step: () => Promise<unknown>): Promise<void> {
  device.draft.uiSetIsProcessing(true);
  try {
    await step();
  } finally {
    device.draft.uiSetIsProcessing(false);
  }
}
