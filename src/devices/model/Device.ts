import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import {
  getDefaultOffValues,
  getDefaultOnValues,
  isPreconfiguredWithOwnModels,
  isWallControllerType,
} from '@/catalogue/deviceTypes';
import { dynamicText, type TranslatedText } from '@/core/translation/TranslatedText';
import type { KvoDeviceJson } from '@/mesh/formats/deviceRecord';
import type { Group } from '@/network/groups/Group';
import type { Family } from '../families/Family';
import { families } from '../families/families';
import { uninitialized } from '../families/uninitialized';
import type { DeviceControls } from '../parts/controls/DeviceControls';
import { DeviceBattery } from '../parts/DeviceBattery';
import { DeviceBox } from '../parts/DeviceBox';
import { DeviceDraft } from '../parts/DeviceDraft';
import { DeviceMesh } from '../parts/DeviceMesh';
import { DeviceModels } from '../parts/DeviceModels';
import type { DevicePart } from '../parts/DevicePart';
import { DevicePower } from '../parts/DevicePower';
import { DeviceReach } from '../parts/DeviceReach';
import { DeviceSchedules } from '../parts/DeviceSchedules';
import { DeviceSettings } from '../parts/DeviceSettings';
import { DeviceSetup } from '../parts/DeviceSetup';
import { DeviceUpkeep } from '../parts/DeviceUpkeep';
import { DeviceCommands } from '../parts/output/DeviceCommands';
import { DeviceOutput } from '../parts/output/DeviceOutput';
import { DeviceUndo } from '../parts/output/DeviceUndo';
import { DeviceMembership } from '../parts/place/DeviceMembership';
import { DevicePlace } from '../parts/place/DevicePlace';
import { type GroupSubscription, groupSubscriptions } from '../parts/place/groupSubscriptions';
import { DeviceOnNode } from './record/DeviceOnNode';

/**
 * A device of a home, whatever its kind: nothing extends it. What it can do stands in its parts, and `families` says
 * how kinds differ.
 */
export class Device extends DeviceOnNode {
  private readonly parts = new Map<unknown, DevicePart>();

  /** How devices of its kind differ from others. */
  get family(): Family {
    return this.isInitialized ? families[this.kind] : uninitialized;
  }

  /** What it can be asked and told. */
  get mesh(): DeviceMesh {
    return this.part(DeviceMesh);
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

  /** Its light, relay or lock. */
  get output(): DeviceOutput {
    return this.part(this.family.Output ?? DeviceOutput);
  }

  /** What this phone tells it to do. */
  get commands(): DeviceCommands {
    return this.part(DeviceCommands);
  }

  /** How it does again what it did before. */
  get undo(): DeviceUndo {
    return this.part(DeviceUndo);
  }

  /** What it does when its power comes back. */
  get power(): DevicePower {
    return this.part(DevicePower);
  }

  /** What people have chosen of it. */
  get settings(): DeviceSettings {
    return this.part(DeviceSettings);
  }

  /** How it joins groups and rooms, and leaves them. */
  get membership(): DeviceMembership {
    return this.part(DeviceMembership);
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

  /** Null for a device that always has power. */
  get battery(): DeviceBattery | null {
    return this.family.hasBattery ? this.part(DeviceBattery) : null;
  }

  /** What it does by its own clock; null without one. A switch that is built into a socket comes after the clock. */
  get schedules(): DeviceSchedules | null {
    const { family, deviceMeshAddress } = this;
    const hasClock =
      family.hasSchedules &&
      this.findNextElementForModel(ModelId.mesh.SCHEDULER_SERVER, deviceMeshAddress.asNumber) !== undefined;
    return hasClock ? this.part(DeviceSchedules) : null;
  }

  /** Its buttons, channels or inputs; null for a device without any. */
  get controls(): DeviceControls | null {
    const { Controls } = this.family;
    return Controls ? this.part(Controls) : null;
  }

  /** What no other kind of device can do. */
  get own(): DevicePart | null {
    const { Own } = this.family;
    return Own ? this.part(Own) : null;
  }

  private part<Part extends DevicePart>(PartOfDevice: new (device: Device) => Part): Part {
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

  /** Another object stands for the device by now: each set-up makes one. */
  get isReplaced(): boolean {
    return !this.node.devices.includes(this);
  }

  override get asKvoJson(): KvoDeviceJson {
    return { ...super.asKvoJson, ...(this.controls && { modules: this.controls.moduleJson }) };
  }

  get network() {
    return this.ctx.deviceStore.network;
  }

  get networkStore() {
    return this.network.ctx.networkStore;
  }

  get translationService() {
    return this.ctx.deviceStore.ctx.translationService;
  }

  get isIconTouchEnabled(): boolean {
    return this.network.link.isConnected;
  }

  get nameLabel(): TranslatedText {
    return this.name ? dynamicText(this.name) : this.translationService.deviceDefaultNameLabel;
  }

  override setName(name: string): void {
    const former = this.name;
    super.setName(name);
    if (this.kind === 'wallControllerActuator') {
      for (const device of this.getVirtualDevices()) {
        if (isWallControllerType(device.type)) device.setName(name);
      }
    } else if (this.kind === 'lightingPad') {
      // The names of its lights and sensors begin with its own, unless somebody has changed them.
      for (const part of this.getVirtualDevices()) {
        if (part.name.startsWith(`${former} `)) part.setName(name + part.name.slice(former.length));
      }
    }
  }

  /** Sleeps until somebody presses a button or the app wakes it. */
  get isBatteryDevice(): boolean {
    return this.family.hasBattery ?? false;
  }

  /** Whether people can have the device on their dashboard. */
  get canBeFavorited(): boolean {
    return this.family.canBeFavorited ?? false;
  }

  /** How many elements, one after the other, belong to the device: all of the node, or that of an input on a box. */
  get elementCount(): number {
    return this.family.elementCount(this);
  }

  /** From the node's first element to that of the first part. */
  get initialElementOffsetForConfiguredDevices(): number {
    const ownElements = isPreconfiguredWithOwnModels(this.type) ? this.elementCount : 0;
    return this.family.partsStartAt ?? ownElements;
  }

  /** Binds the models of the device; those that are bound already only with `force`. */
  async bindModels(force = false): Promise<void> {
    if (this.controls) await this.controls.bind(force);
    else await this.family.bind?.(this, force);
  }

  groupSubscriptions(group: Group): GroupSubscription[] {
    return this.family.subscriptions?.(this, group) ?? groupSubscriptions(this.type, group);
  }

  /** The value as a scene stores it. */
  getSceneValue(value: readonly number[]): readonly number[] {
    return this.family.sceneValue?.(value) ?? value;
  }

  /** Most new devices are off, and shine fully once they are switched on. */
  loadDefaultValues(): void {
    const on = getDefaultOnValues(this.type);
    const off = getDefaultOffValues(this.type);
    const value = this.vendorInfo.isLitWhenNew ? on : off;
    this.setValue(value);
    this.setLastValue(value === on ? off : on);
    // What somebody has set it to start with holds after another set-up, too.
    if (this.powerManagementDefault !== 'defaultValues') this.update({ powerManagementDefaultValue: value });
    this.schedules?.expectSchedules();
  }
}
