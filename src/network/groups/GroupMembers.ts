import { Effect } from 'effect';
import {
  action,
  actionBound,
  computed,
  makeObservable,
  observable,
  observableRef,
  observableShallow,
} from 'mobx';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { mayBeActuator } from '@/catalogue/deviceTypes';
import { stdlib } from '@/core/stdlib/stdlib';
import type { Device } from '@/devices/model/Device';
import { Process, type ProcessStep } from '@/devices/tasks/Process';
import type { DeviceEntryStatus } from '@/mesh/formats/groupRecord';
import { actsOnGroup } from './controlModules';
import type { Group } from './Group';

export interface GroupProcessContext {
  device: Device;
  type: 'creation' | 'deletion';
}

interface ProcessedDevice {
  id: string;
  name: string;
  status: DeviceEntryStatus;
}

const { LIGHT_CTL_SERVER, LIGHT_HSL_SERVER, LIGHT_LIGHTNESS_SERVER } = ModelId.mesh;

/** The last one that a light has says what it can do. */
const LIGHT_KINDS = [LIGHT_HSL_SERVER, LIGHT_CTL_SERVER, LIGHT_LIGHTNESS_SERVER];
const lightKindOf = (device: Device): ModelId | undefined =>
  LIGHT_KINDS.find((modelId) => device.hasModel(modelId));

/** So many lamps that tell nobody what they do make a group worth improving. */
const SILENT_MEMBERS = 5;

/**
 * Which devices belong to the group. An entry says what is wanted before the device is told, so that work which was
 * interrupted is found again.
 */
export class GroupMembers {
  /** Tells the devices whose membership is to change. After a restart it holds what was left. */
  process: Process<GroupProcessContext>;
  /** The devices that are being added or removed. */
  groupDevices: Device[];
  uiProcessDeviceList: ProcessedDevice[] = [];
  uiProcessState: 'idle' | 'loading' | 'success' | 'error' = 'idle';
  /** One device is being told to report to the group, or no longer to. */
  uiIsPublishingToDevice = false;

  constructor(private readonly group: Group) {
    this.groupDevices = this.findGroupDevices();
    this.process = this.createProcess();
    makeObservable(this, {
      process: observableRef,
      groupDevices: observableShallow,
      uiProcessDeviceList: observableRef,
      uiProcessState: observable,
      uiIsPublishingToDevice: observable,
      ids: computed,
      devices: computed,
      actuators: computed,
      count: computed,
      needOptimization: computed,
      areOpen: computed,
      areLeaving: computed,
      enlist: action,
      dismiss: action,
      loadGroupDevices: action,
      forget: action,
      setUIProcessDeviceList: action,
      setUiProcessState: action,
      setIsPublishingToDevice: action,
      startProcess: actionBound,
      tell: actionBound,
    });
  }

  get ids(): string[] {
    return this.group.deviceEntries.map(({ deviceId }) => deviceId);
  }

  get devices(): Device[] {
    const members = new Set(this.ids);
    return this.deviceStore.devices.filter(({ id }) => members.has(id));
  }

  get actuators(): Device[] {
    return this.devices.filter((device) => mayBeActuator(device.type));
  }

  /** With the devices that control the group. */
  get count(): number {
    const controls = this.deviceStore.devices.filter((device) =>
      device.controls?.modules.some(({ current }) => actsOnGroup(current, this.group.id)),
    );
    return this.ids.length + controls.length;
  }

  get needOptimization(): boolean {
    return this.actuators.filter(({ place }) => !place.publish).length >= SILENT_MEMBERS;
  }

  get areOpen(): boolean {
    return this.group.deviceEntries.some(({ status }) => status !== 'completed');
  }

  get areLeaving(): boolean {
    return this.group.deviceEntries.some(({ status }) => status === 'deleting');
  }

  has({ id }: { id: string }): boolean {
    return this.group.deviceEntries.some(({ deviceId }) => deviceId === id);
  }

  /** What is wanted of a device; it can change while that one is being told. */
  statusOf({ id }: { id: string }): DeviceEntryStatus | undefined {
    return this.group.deviceEntries.find(({ deviceId }) => deviceId === id)?.status;
  }

  /** A device whose removal was interrupted is none of the group's members any more. */
  isWanted(device: { id: string }): boolean {
    const status = this.statusOf(device);
    return status !== undefined && status !== 'deleting';
  }

  /** Notes that the device is to join. */
  enlist(device: { id: string }): void {
    this.note(device, 'pending');
  }

  /** Notes that the device is to leave. */
  dismiss(device: { id: string }): void {
    this.note(device, 'deleting');
  }

  /** Drops a device that has confirmed that it left, was reset, or is gone. */
  forget({ id }: { id: string }): void {
    this.groupDevices = this.groupDevices.filter((device) => device.id !== id);
    this.group.update({ deviceEntries: this.group.deviceEntries.filter(({ deviceId }) => deviceId !== id) });
  }

  loadGroupDevices(): void {
    this.groupDevices = this.findGroupDevices();
  }

  setUIProcessDeviceList(): void {
    this.uiProcessDeviceList = this.group.deviceEntries.flatMap(({ deviceId: id, status }) => {
      const device = status === 'completed' ? undefined : this.deviceStore.findById(id);
      return device ? [{ id, name: device.name, status }] : [];
    });
  }

  setUiProcessState(state: GroupMembers['uiProcessState']): void {
    this.uiProcessState = state;
  }

  setIsPublishingToDevice(isPublishing: boolean): void {
    this.uiIsPublishingToDevice = isPublishing;
  }

  /** Does what the list of devices in process says. */
  async tellDevice(device: Device): Promise<void> {
    const status = this.uiProcessDeviceList.find(({ id }) => id === device.id)?.status;
    if (status !== 'pending' && status !== 'deleting') return;
    const isAdded = status === 'pending';
    const { e2eDemoStuckGroupCreation, e2eDemoFailGroupCreation } = this.group.ctx.env.featureFlags;
    if (e2eDemoStuckGroupCreation) {
      device.draft.uiSetIsProcessing(true);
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
    for (const device of [...this.groupDevices]) await this.tellDevice(device);
  }

  async tell(): Promise<void> {
    if (!this.process.done) {
      await this.process.retry();
      return;
    }
    this.setUiProcessState('loading');
    this.loadGroupDevices();
    this.setUIProcessDeviceList();
    try {
      await this.startGroupProcessing();
      this.setUiProcessState('success');
    } catch (error) {
      // The step has set the state that the screen shows.
      this.group.logger.error('could not finish the group', error);
    }
  }

  async runProcess(): Promise<boolean> {
    await this.startProcess();
    await this.process.process();
    return this.group.save();
  }

  /** What is open is stored before any device is told. */
  startProcess(): Promise<boolean> {
    this.process = this.createProcess().replace(this.process);
    return this.group.save();
  }

  /** Members of the device's kind that tell the group what they do, or are going to. */
  deviceTypePublishing(device: Device, furtherIds: readonly string[] = []): string[] {
    const kind = lightKindOf(device);
    const publishing = this.devices.filter(
      (member) =>
        kind !== undefined &&
        lightKindOf(member)?.asNumber === kind.asNumber &&
        (member.place.publish === this.group.multicastAddress.asNumber || furtherIds.includes(member.id)),
    );
    this.group.logger.debug('group already has device that publishes:', publishing.length);
    return publishing.map(({ id }) => id);
  }

  /** Ends when the device has confirmed everything. */
  private async addDevice(device: Device): Promise<void> {
    await whileProcessing(device, () => device.membership.addToGroup(this.group, 0));
    if (this.statusOf(device) !== 'pending') return;
    this.note(device, 'completed');
    await this.group.save();
    this.group.ctx.network.scheduleStore.followMembership(device);
  }

  private async removeDevice(device: Device): Promise<void> {
    await whileProcessing(device, () => device.membership.removeFromGroup(this.group, 0));
    if (this.statusOf(device) !== 'deleting') return;
    this.forget(device);
    await this.group.save();
    this.group.ctx.network.scheduleStore.followMembership(device);
  }

  private note({ id: deviceId }: { id: string }, status: DeviceEntryStatus): void {
    const { deviceEntries } = this.group;
    const entry = { deviceId, moduleId: null, status };
    this.group.update({
      deviceEntries: this.has({ id: deviceId })
        ? deviceEntries.map((other) => (other.deviceId === deviceId ? entry : other))
        : [...deviceEntries, entry],
    });
  }

  private createProcess(): Process<GroupProcessContext> {
    return new Process(
      this.group.deviceEntries.flatMap(({ deviceId, status }): ProcessStep<GroupProcessContext>[] => {
        const device = status === 'completed' ? undefined : this.deviceStore.findById(deviceId);
        if (!device) return [];
        const isAdded = status === 'pending';
        const tell = async () => {
          // Other work may have done it by now.
          if (this.statusOf(device) !== status) return;
          await (isAdded ? this.addDevice(device) : this.removeDevice(device));
        };
        const { e2eDemoStuckGroupCreation } = this.group.ctx.env.featureFlags;
        return [
          {
            uiContext: { device, type: isAdded ? 'creation' : 'deletion' },
            task: Effect.tryPromise(e2eDemoStuckGroupCreation ? failLate : tell),
          },
        ];
      }),
    );
  }

  private findGroupDevices(): Device[] {
    return this.ids.flatMap((id) => this.deviceStore.findById(id) ?? []);
  }

  private get deviceStore() {
    return this.group.ctx.network.deviceStore;
  }
}

async function failLate(): Promise<never> {
  await stdlib.promise.timeout(1000);
  throw new Error('It was asked to fail');
}

async function whileProcessing(device: Device, step: () => Promise<unknown>): Promise<void> {
  device.draft.uiSetIsProcessing(true);
  try {
    await step();
  } finally {
    device.draft.uiSetIsProcessing(false);
  }
}
