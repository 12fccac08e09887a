import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { deviceFormatter } from '@/catalogue/format/deviceFormatter';
import type { DeviceType } from '@/catalogue/vendorMap';
import type { KvoDeviceWithBackupJson } from '@/mesh/formats/nodeBackup';
import type { PublicationOptions } from '@/mesh/nodes/MeshDbModel';
import type { GroupMembership } from '@/network/groups/GroupMembership';
import { DeviceBox } from '../parts/DeviceBox';
import { DeviceDraft } from '../parts/DeviceDraft';
import { DeviceModels } from '../parts/DeviceModels';
import type { DevicePart } from '../parts/DevicePart';
import { DevicePower } from '../parts/DevicePower';
import { DeviceReach } from '../parts/DeviceReach';
import { DeviceSchedules } from '../parts/DeviceSchedules';
import { DeviceSettings } from '../parts/DeviceSettings';
import { DeviceSetup } from '../parts/DeviceSetup';
import { DeviceUpkeep } from '../parts/DeviceUpkeep';
import { DeviceMesh } from '../parts/mesh/DeviceMesh';
import { DeviceOutput } from '../parts/output/DeviceOutput';
import { DevicePlace } from '../parts/place/DevicePlace';
import { type GroupSubscription, groupSubscriptions } from '../parts/place/groupSubscriptions';
import { DeviceModel } from './DeviceModel';

const neverBound: ReadonlySet<string> = new Set<DeviceType>([
  'com.nordic.devkit',
  'com.nordic.devkit.button',
  'com.orvanta.24v.quendra',
]);
const boundAsSwitch: ReadonlySet<string> = new Set<DeviceType>([
  'com.generic.button',
  'de.rozize.leggera.switch',
]);

/** A device of a home. What it can do stands in its parts; what families do in their own way comes at the end. */
export class Device extends DeviceModel {
  private readonly parts = new Map<unknown, DevicePart>();

  /** What it can be asked and told. */
  get mesh(): DeviceMesh {
    return this.part(DeviceMesh);
  }

  /** Its light, relay or lock. */
  get output(): DeviceOutput {
    return this.part(DeviceOutput);
  }

  /** Its models: bound to keys, talking to addresses, listening to others. */
  get models(): DeviceModels {
    return this.part(DeviceModels);
  }

  /** How it joins, is repaired, reset and deleted. */
  get setup(): DeviceSetup {
    return this.part(DeviceSetup);
  }

  /** Its versions and firmware, and its return after an update. */
  get upkeep(): DeviceUpkeep {
    return this.part(DeviceUpkeep);
  }

  /** Its ports, and the devices on them. */
  get box(): DeviceBox {
    return this.part(DeviceBox);
  }

  /** What it does when its power comes back. */
  get power(): DevicePower {
    return this.part(DevicePower);
  }

  /** What people have chosen of it. */
  get settings(): DeviceSettings {
    return this.part(DeviceSettings);
  }

  /** Its room, groups and scenes. */
  get place(): DevicePlace {
    return this.part(DevicePlace);
  }

  /** What it does by its own clock; null without one. */
  get schedules(): DeviceSchedules | null {
    const hasClock = this.followsSchedules && this.hasModel(ModelId.mesh.SCHEDULER_SERVER);
    return hasClock ? this.part(DeviceSchedules) : null;
  }

  /** What pages have chosen and not saved. */
  get draft(): DeviceDraft {
    return this.part(DeviceDraft);
  }

  /** Whether the phone reaches it, and whether it is awake. */
  get reach(): DeviceReach {
    return this.part(DeviceReach);
  }

  protected part<Part extends DevicePart>(PartOfDevice: new (device: Device) => Part): Part {
    const made = this.parts.get(PartOfDevice);
    if (made) return made as Part;
    const part = new PartOfDevice(this);
    this.parts.set(PartOfDevice, part);
    return part;
  }

  override dispose(): void {
    for (const part of this.parts.values()) part.dispose?.();
    super.dispose();
  }

  // What families do in their own way.

  /** Instead of what the catalogue says of the type. */
  joinGroup?(group: GroupMembership, elementOffset: number, options: PublicationOptions): Promise<void>;
  leaveGroup?(group: Pick<GroupMembership, 'name'>, elementOffset: number): Promise<void>;
  readOwnVersion?(): Promise<void>;
  readOwnBootloaderVersion?(): Promise<void>;

  /** Lights and sockets do, where their node has a clock. */
  protected readonly followsSchedules: boolean = false;

  /** Instead of what the catalogue and the box say of its parts. */
  createOwnDevices?(): Promise<Device[]>;

  /** The versions have been read. */
  noteVersions(): void {}

  groupSubscriptions(group: GroupMembership): GroupSubscription[] {
    return groupSubscriptions(this.type, group);
  }

  /** The value as a scene stores it. */
  getSceneValue(value: readonly number[]): readonly number[] {
    return value;
  }

  /** Whether people can have the device on their dashboard. */
  readonly canBeFavorited: boolean = false;

  /** How many elements, one after the other, belong to the device: all of the node, or that of an input on a box. */
  get elementCount(): number {
    return this.isRealDevice ? this.node.elements.length : 1;
  }

  /** Binds the models of the device; those that are bound already only with `force`. */
  async bindModels(force = false): Promise<unknown> {
    if (boundAsSwitch.has(this.type)) await this.models.bindSwitch(force);
    else if (!neverBound.has(this.type)) await this.models.bindVendor(force);
    return this;
  }

  /** From the node's first element to that of the first part. */
  get initialElementOffsetForConfiguredDevices(): number {
    return deviceFormatter.isPreconfiguredWithOwnModels(this.type) ? this.elementCount : 0;
  }

  /** A new device is off, and shines fully once it is switched on. */
  loadDefaultValues(): void {
    const off = deviceFormatter.getDefaultOffValues(this.type);
    this.setValue(off);
    this.setLastValue(deviceFormatter.getDefaultOnValues(this.type));
    this.update({ powerManagementDefaultValue: off });
    this.schedules?.expectSchedules();
  }

  /** What the device controlled before it was reset. */
  async restoreUses(_backup: KvoDeviceWithBackupJson): Promise<void> {}

  /** Its settings are those that it had. */
  noteRestored(): void {}

  /** Switches choose here what a button does; other devices have nothing to choose. */
  async moduleConfigureSwitchBehaviour(..._choice: unknown[]): Promise<void> {}
}
