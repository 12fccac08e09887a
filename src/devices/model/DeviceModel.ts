import { computed, makeObservable } from 'mobx';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import type { DeviceType } from '@/catalogue/vendorMap';
import { vendorUtils } from '@/catalogue/vendorUtils';
import { gtSafe } from '@/core/stdlib/version';
import { dynamicText, type TranslatedText } from '@/core/translation/TranslatedText';
import { tk } from '@/i18n/tk';
import type { KvoDeviceJson } from '@/mesh/formats/deviceRecord';
import type { BoxConfigurationEntryJson } from '@/mesh/formats/deviceSettings';
import type { PublicationOptions } from '@/mesh/nodes/MeshDbModel';
import type { Group } from '@/network/groups/Group';
import type { GroupMembership } from '@/network/groups/GroupMembership';
import { DeviceDraft } from '../parts/DeviceDraft';
import type { DevicePart } from '../parts/DevicePart';
import { DevicePower } from '../parts/DevicePower';
import { DeviceReach } from '../parts/DeviceReach';
import { DeviceSchedules } from '../parts/DeviceSchedules';
import { DeviceSettings } from '../parts/DeviceSettings';
import { DeviceMesh } from '../parts/mesh/DeviceMesh';
import { DeviceOutput } from '../parts/output/DeviceOutput';
import { DevicePlace } from '../parts/place/DevicePlace';
import { type GroupSubscription, groupSubscriptions } from '../parts/place/groupSubscriptions';
import type { Device } from './Device';
import type { DeviceContext } from './record/DeviceContext';
import { DeviceOnNode } from './record/DeviceOnNode';
import {
  findOldConfiguration,
  type OldDeviceConfiguration,
  oldConfigurationOf,
} from './record/oldDeviceConfiguration';

/** The parts of these come back after a new set-up together with the device itself. */
const restoredWithItself: ReadonlySet<string> = new Set<DeviceType>([
  'com.orvanta.wallcontroller.actuator',
  'com.orvanta.dali.mono',
  'com.orvanta.dali.mw',
  'com.orvanta.dali.relay',
  'com.orvanta.quorell.nibra',
  'com.orvanta.quorell.nibraw',
  'de.rozize.lighting.pad',
  'de.rozize.q.four.multiwhite',
  'de.rozize.esp.l9mw',
  'de.rozize.esp.l4mw',
  'de.rozize.esp.lsmw',
  'de.rozize.esp.r1mw',
  'de.rozize.esp.r1m',
  'de.rozize.q.classic.multiwhite',
  'com.orvanta.tirsa.mw',
  'de.rozize.q.cubic.multiwhite',
  'de.rozize.zen',
]);

/** A device as the rest of the app reads it: its place in the home, and what it is called. */
export abstract class DeviceModel extends DeviceOnNode {
  private readonly parts = new Map<unknown, DevicePart>();

  constructor(ctx: DeviceContext, record: KvoDeviceJson) {
    super(ctx, record);
    makeObservable(this, { roomLabel: computed, publish: computed });
  }

  /** What it can be asked and told. */
  get mesh(): DeviceMesh {
    return this.part(DeviceMesh);
  }

  /** Its light, relay or lock. */
  get output(): DeviceOutput {
    return this.part(DeviceOutput);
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
    const part = new PartOfDevice(this.itself);
    this.parts.set(PartOfDevice, part);
    return part;
  }

  override dispose(): void {
    for (const part of this.parts.values()) part.dispose?.();
    super.dispose();
  }

  /** Every device stands on all levels. */
  get itself(): Device {
    return this as unknown as Device;
  }

  // What families do in their own way.

  /** Instead of what the catalogue says of the type. */
  joinGroup?(group: GroupMembership, elementOffset: number, options: PublicationOptions): Promise<void>;
  leaveGroup?(group: Pick<GroupMembership, 'name'>, elementOffset: number): Promise<void>;
  readOwnVersion?(): Promise<void>;
  readOwnBootloaderVersion?(): Promise<void>;

  /** Lights and sockets do, where their node has a clock. */
  protected readonly followsSchedules: boolean = false;

  /** The versions have been read. */
  noteVersions(): void {}

  groupSubscriptions(group: GroupMembership): GroupSubscription[] {
    return groupSubscriptions(this.type, group);
  }

  /** The value as a scene stores it. */
  getSceneValue(value: readonly number[]): readonly number[] {
    return value;
  }

  get network() {
    return this.ctx.deviceStore.network;
  }

  get networkStore() {
    return this.network.ctx.networkStore;
  }

  get bleMeshLayer() {
    return this.network.bleMeshLibrary;
  }

  get translationService() {
    return this.ctx.deviceStore.ctx.translationService;
  }

  get isIconTouchEnabled(): boolean {
    return this.network.isNetworkConnected;
  }

  /** The user should have the set-up of the device repaired. */
  get needsConfiguration(): boolean {
    return (
      this.network.isNetworkConnected &&
      this.isProvisioned &&
      !this.isModelKeyBound &&
      !this.ctx.deviceStore.isConfiguringNetwork
    );
  }

  get nameLabel(): TranslatedText {
    return this.name ? dynamicText(this.name) : this.translationService.deviceDefaultNameLabel;
  }

  get roomLabel(): TranslatedText {
    const { translations } = this.translationService;
    if (vendorUtils.isEnocean(this.type) && this.enoceanTeachedInList.length === 0)
      return translations(tk.device_settings.quendra.enocean.port_unconfigured_warning);
    const room = this.network.groupStore.roomGroups.find(({ id }) => id === this.roomId);
    return room ? dynamicText(room.uiNameLabel) : translations(tk.group_management.default.room_name);
  }

  /** The group that hears how the light changes: 0 or null for none. */
  get publish(): number | null {
    const { LIGHT_HSL_SERVER, LIGHT_CTL_SERVER, LIGHT_LIGHTNESS_SERVER } = ModelId.mesh;
    const server = [LIGHT_HSL_SERVER, LIGHT_CTL_SERVER, LIGHT_LIGHTNESS_SERVER].find((model) =>
      this.hasModelAt(this.deviceMeshAddress.asNumber, model),
    );
    const model = server && this.node.getElement(this.deviceMeshAddress.asNumber)?.getModel(server);
    return model?.publish ? Number.parseInt(model.publish.address, 16) : null;
  }

  get publishLabel(): TranslatedText | undefined {
    const { publish } = this;
    if (!publish) return this.translationService.settingsPublishNoneLabel;
    const group = this.network.groupStore.groups.find(
      ({ multicastAddress }) => multicastAddress.asNumber === publish,
    );
    return group && dynamicText(group.uiNameLabel);
  }

  /** Changes that the stored data of the device still needs: the firmware version that brought each, and its name. */
  get migrationSteps() {
    const migrations = this.deviceDescription?.migrations ?? [];
    const last = this.lastMigration;
    return last === null ? migrations : migrations.filter(([version]) => gtSafe(version, last));
  }

  override setName(name: string): void {
    super.setName(name);
    if (this.type !== 'com.orvanta.wallcontroller.actuator') return;
    for (const device of this.getVirtualDevices()) {
      if (device.type === 'com.orvanta.wallcontroller') device.setName(name);
    }
  }

  /** The devices of the node that get their settings back after a new set-up. */
  filterRestorableChildren() {
    return restoredWithItself.has(this.type) ? [...this.nodeDevices] : this.getVirtualDevices();
  }

  /** The devices of the node that do something themselves. */
  filterActuatorChildren() {
    const devices =
      this.type === 'com.orvanta.wallcontroller.actuator'
        ? this.nodeDevices.filter(({ id }) => id === this.id)
        : this.getVirtualDevices();
    return devices.filter(({ type }) => vendorUtils.isActuator(type));
  }

  storeOldDeviceConfigurations(groups: readonly Group[]): void {
    const devices = this.filterRestorableChildren().filter(
      ({ type }) => type !== 'com.orvanta.power.permanent',
    );
    this.note({ oldDeviceConfiguration: devices.map((device) => oldConfigurationOf(device, groups)) });
  }

  findOldDeviceConfigEntry(
    entry: BoxConfigurationEntryJson,
    old: readonly OldDeviceConfiguration[] | null,
  ): OldDeviceConfiguration | null | undefined {
    return old && findOldConfiguration(entry, old);
  }
}
