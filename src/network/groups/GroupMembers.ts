import { action, actionBound, computed, makeObservable, observable, observableRef } from 'mobx';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { mayBeActuator } from '@/catalogue/deviceTypes';
import type { Device } from '@/devices/model/Device';
import { Process } from '@/devices/tasks/Process';
import { type Regrouping, regroup } from '@/devices/tasks/regroup';
import type { DeviceEntryStatus } from '@/mesh/formats/groupRecord';
import { actsOnGroup } from './controlModules';
import type { Group } from './Group';

const { LIGHT_CTL_SERVER, LIGHT_HSL_SERVER, LIGHT_LIGHTNESS_SERVER } = ModelId.mesh;

/** The last one that a light has says what it can do. */
const LIGHT_KINDS = [LIGHT_HSL_SERVER, LIGHT_CTL_SERVER, LIGHT_LIGHTNESS_SERVER];
const lightKindOf = (device: Device): ModelId | undefined =>
  LIGHT_KINDS.find((modelId) => device.hasModel(modelId));

/** So many lamps that tell nobody what they do make a group worth improving. */
const SILENT_MEMBERS = 5;

/**
 * Which devices belong to the group. An entry says what is wanted before the device is told, and is settled when that
 * has confirmed it: so work that was interrupted is found again.
 */
export class GroupMembers {
  /** Tells the devices; empty until somebody wants that. */
  process = new Process<Regrouping>([]);
  /** One device is being told to report to the group, or no longer to. */
  uiIsPublishingToDevice = false;

  constructor(private readonly group: Group) {
    makeObservable(this, {
      process: observableRef,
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
      hold: action,
      forget: action,
      setIsPublishingToDevice: action,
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
      device.controls?.modules.some(({ held }) => actsOnGroup(held, this.group.id)),
    );
    return this.ids.length + controls.length;
  }

  get needOptimization(): boolean {
    return this.actuators.filter(({ place }) => !place.publish).length >= SILENT_MEMBERS;
  }

  /** Somebody obeys the group, or may. */
  get areFollowing(): boolean {
    return this.devices.some((device) => this.canFollow(device));
  }

  /** Some devices have yet to join or to leave. */
  get areOpen(): boolean {
    return this.devices.some((device) => this.changeOf(device));
  }

  get areLeaving(): boolean {
    return this.devices.some((device) => this.changeOf(device) === 'deletion');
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

  /** What the device has yet to be told. */
  changeOf(device: Device): Regrouping['type'] | null {
    if (!this.canFollow(device)) return null;
    const status = this.statusOf(device);
    if (status === 'pending') return 'creation';
    return status === 'deleting' ? 'deletion' : null;
  }

  /** The device is to join. */
  enlist(device: { id: string }): void {
    this.note(device, 'pending');
  }

  /** The device is to leave. */
  dismiss(device: { id: string }): void {
    this.note(device, 'deleting');
  }

  /** The device has confirmed that it belongs to the group. */
  hold(device: { id: string }): void {
    this.note(device, 'completed');
  }

  /** The device has confirmed that it left, was reset, or is gone: nobody tells it anything. */
  forget({ id }: { id: string }): void {
    if (!this.has({ id })) return;
    this.group.update({ deviceEntries: this.group.deviceEntries.filter(({ deviceId }) => deviceId !== id) });
  }

  /**
   * Stores what is wanted, then tells the devices, each until it answers or has been asked often enough. Who calls it
   * again takes over: both wait for the last one.
   */
  async tell(retries?: number): Promise<void> {
    this.process = regroup(this.devices, [this.group], retries).replace(this.process);
    await this.group.save();
    let followed: Process<Regrouping> | undefined;
    while (followed !== this.process) {
      followed = this.process;
      await followed.process();
    }
    await this.group.save();
  }

  /** Settles when the device has confirmed what is wanted of it, and rejects if it doesn't. */
  async tellDevice(device: Device): Promise<void> {
    const change = this.changeOf(device);
    if (!change) return;
    await this.group.ctx.network.ensureStored();
    if (change === 'creation' && this.group.type === 'room') await this.endFormerRooms(device);
    device.note({ isProcessing: true });
    try {
      if (change === 'creation') await device.membership.addToGroup(this.group);
      else await device.membership.removeFromGroup(this.group, 0);
    } finally {
      device.note({ isProcessing: false });
    }
    // Something else may be wanted by now.
    if (this.changeOf(device) !== change) return;
    if (change === 'creation') this.hold(device);
    else this.forget(device);
    this.group.ctx.network.saveSoon();
    this.group.ctx.network.scheduleStore.followMembership(device);
  }

  setIsPublishingToDevice(isPublishing: boolean): void {
    this.uiIsPublishingToDevice = isPublishing;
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

  /** No lamp joins a room while it follows another one. */
  private async endFormerRooms(device: Device): Promise<void> {
    for (const { members } of this.group.ctx.groupStore.roomGroups) {
      if (members.changeOf(device) === 'deletion') await members.tellDevice(device);
    }
  }

  /** Rooms of a former home list switches, too, which follow nobody. */
  private canFollow({ isControllable }: Device): boolean {
    return this.group.type === 'group' || isControllable;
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

  private get deviceStore() {
    return this.group.ctx.network.deviceStore;
  }
}
