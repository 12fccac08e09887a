import { computed, makeObservable } from 'mobx';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import type { DeviceKind } from '@/catalogue/DeviceKind';
import { kindOf } from '@/catalogue/kindOf';
import { isPermanentPowerType, isWallControllerType } from '@/catalogue/typePredicates';
import { vendorUtils } from '@/catalogue/vendorUtils';
import { gtSafe } from '@/core/stdlib/version';
import { dynamicText, type TranslatedText } from '@/core/translation/TranslatedText';
import { tk } from '@/i18n/tk';
import type { KvoDeviceJson } from '@/mesh/formats/deviceRecord';
import type { BoxConfigurationEntryJson } from '@/mesh/formats/deviceSettings';
import type { Group } from '@/network/groups/Group';
import type { GroupMembership } from '@/network/groups/GroupMembership';
import type { Family } from '../families/Family';
import { families } from '../families/families';
import { uninitialized } from '../families/uninitialized';
import type { DeviceControls } from '../parts/controls/DeviceControls';
import { DeviceBattery } from '../parts/DeviceBattery';
import { DeviceDraft } from '../parts/DeviceDraft';
import type { DevicePart } from '../parts/DevicePart';
import { DevicePower } from '../parts/DevicePower';
import { DeviceReach } from '../parts/DeviceReach';
import { DeviceSchedules } from '../parts/DeviceSchedules';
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

/** A device as the rest of the app reads it: its place in the home, and what it is called. */
export abstract class DeviceModel extends DeviceOnNode {
  private readonly parts = new Map<unknown, DevicePart>();

  constructor(ctx: DeviceContext, record: KvoDeviceJson) {
    super(ctx, record);
    makeObservable(this, { roomLabel: computed, publish: computed });
  }

  /** Read each time: a remote's type follows its firmware, and a new node is yet to tell its elements. */
  get kind(): DeviceKind {
    return this.isInitialized ? kindOf(this.type) : 'other';
  }

  private get isInitialized(): boolean {
    return this.node.elements.length > 0;
  }

  get family(): Family {
    return this.isInitialized ? families[this.kind] : uninitialized;
  }

  /** What no other kind of device can do. */
  get own(): DevicePart | null {
    const { Own } = this.family;
    return Own ? this.part(Own) : null;
  }

  get isBatteryDevice(): boolean {
    return this.family.hasBattery ?? false;
  }

  /** Null for a device that always has power. */
  get battery(): DeviceBattery | null {
    return this.family.hasBattery ? this.part(DeviceBattery) : null;
  }

  /** Its buttons, channels or inputs; null for a device without any. */
  get controls(): DeviceControls | null {
    const { Controls } = this.family;
    return Controls ? this.part(Controls) : null;
  }

  /** The schedules that it follows; null for a device that can't. */
  get schedules(): DeviceSchedules | null {
    return this.family.hasSchedules && this.hasModel(ModelId.mesh.SCHEDULER_SERVER)
      ? this.part(DeviceSchedules)
      : null;
  }

  /** What it can be asked and told. */
  get mesh(): DeviceMesh {
    return this.part(DeviceMesh);
  }

  /** Its light, relay or lock. */
  get output(): DeviceOutput {
    return this.part(this.family.Output ?? DeviceOutput);
  }

  /** What it does when its power comes back. */
  get power(): DevicePower {
    return this.part(DevicePower);
  }

  /** Its room, groups and scenes. */
  get place(): DevicePlace {
    return this.part(DevicePlace);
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

  groupSubscriptions(group: GroupMembership): GroupSubscription[] {
    return this.family.subscriptions?.(this.itself, group) ?? groupSubscriptions(this.type, group);
  }

  /** The value as a scene stores it. */
  getSceneValue(value: readonly number[]): readonly number[] {
    return this.family.sceneValue?.(value) ?? value;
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
    if (this.kind !== 'wallControllerActuator') return;
    for (const device of this.getVirtualDevices()) {
      if (isWallControllerType(device.type)) device.setName(name);
    }
  }

  /** The devices of the node that get their settings back after a new set-up. */
  filterRestorableChildren() {
    return this.vendorInfo.isRestoredWithParts ? [...this.nodeDevices] : this.getVirtualDevices();
  }

  /** The devices of the node that do something themselves. */
  filterActuatorChildren() {
    const devices =
      this.kind === 'wallControllerActuator'
        ? this.nodeDevices.filter(({ id }) => id === this.id)
        : this.getVirtualDevices();
    return devices.filter(({ type }) => vendorUtils.isActuator(type));
  }

  storeOldDeviceConfigurations(groups: readonly Group[]): void {
    const devices = this.filterRestorableChildren().filter(({ type }) => !isPermanentPowerType(type));
    this.note({ oldDeviceConfiguration: devices.map((device) => oldConfigurationOf(device, groups)) });
  }

  findOldDeviceConfigEntry(
    entry: BoxConfigurationEntryJson,
    old: readonly OldDeviceConfiguration[] | null,
  ): OldDeviceConfiguration | null | undefined {
    return old && findOldConfiguration(entry, old);
  }
}
