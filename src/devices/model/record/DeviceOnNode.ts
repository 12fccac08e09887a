import { computed, makeObservable } from 'mobx';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { Vendors } from '@/bluetooth-mesh/values/Vendors';
import type { DeviceKind } from '@/catalogue/DeviceKind';
import {
  getIsControllable,
  hasConfigurablePorts,
  isActuator,
  isBoxType,
  isPreconfiguredDevice,
  isRemoteEcoType,
  isRemoteType,
  isSensor,
  isTVLiftType,
  kindOf,
} from '@/catalogue/deviceTypes';
import { GENERIC_TYPE } from '@/catalogue/genericType';
import type { VendorEntry } from '@/catalogue/VendorEntry';
import { vendorFeatureFlags } from '@/catalogue/vendorFeatureFlags';
import { vendorMap } from '@/catalogue/vendorMap';
import { checkFeature } from '@/core/stdlib/version';
import type { KvoDeviceJson } from '@/mesh/formats/deviceRecord';
import type { KvoProperties } from '@/mesh/nodes/KvoProperties';
import type { MeshDbElement } from '@/mesh/nodes/MeshDbElement';
import type { Device } from '../Device';
import type { DeviceContext } from './DeviceContext';
import { StoredDevice } from './StoredDevice';

const {
  BLOB_TRANSFER_SERVER,
  GENERIC_POWER_ON_OFF_SERVER,
  LIGHT_CTL_SERVER,
  LIGHT_HSL_SERVER,
  LIGHT_LIGHTNESS_SERVER,
} = ModelId.mesh;

/** What a device is and can do, by its type and by the elements and the firmware of its node. */
export abstract class DeviceOnNode extends StoredDevice {
  constructor(ctx: DeviceContext, record: KvoDeviceJson) {
    super(ctx, record);
    makeObservable(this, {
      isLightness: computed,
      isCtl: computed,
      isHsl: computed,
      isRealDevice: computed,
      isPowerManagementSupported: computed,
    });
  }

  /** Absent for types that the catalogue doesn't know. */
  get deviceDescription(): VendorEntry | undefined {
    return vendorMap.get(this.type);
  }

  get vendorInfo(): VendorEntry {
    return this.deviceDescription ?? vendorMap.get(GENERIC_TYPE);
  }

  /** Read each time: a remote's type follows its firmware, and a new node is yet to tell its elements. */
  get kind(): DeviceKind {
    return this.isInitialized ? kindOf(this.type) : 'other';
  }

  protected get isInitialized(): boolean {
    return this.node.elements.length > 0;
  }

  get firmwareVersion(): string | null {
    return this.node.firmwareVersion;
  }

  get bootloaderVersion(): string | null {
    return this.node.bootloaderVersion;
  }

  get nodeMeshAddress() {
    return this.node.meshAddress;
  }

  get hexAddress(): string {
    return this.nodeMeshAddress.asString;
  }

  get elementAddress(): string {
    return this.deviceMeshAddress.asString;
  }

  get debugDescription(): string {
    return `Dev[${this.elementAddress}]`;
  }

  /** The node's own property server, if the maker's firmware runs on it. */
  get kvoProperties(): KvoProperties | null {
    const id = Vendors.orvanta.KVO_PROPERTIES_SERVER;
    return (this.node.elements[0]?.getModel(id) as KvoProperties | undefined) ?? null;
  }

  /** The device stands for the whole node; the others are its parts. */
  get isRealDevice(): boolean {
    return this.node.primaryDevice?.id === this.id;
  }

  /** All devices of the node: itself first, then its parts. */
  get nodeDevices(): readonly Device[] {
    return this.node.devices;
  }

  getVirtualDevices(): Device[] {
    return this.nodeDevices.slice(1);
  }

  hasModel(modelId: ModelId): boolean {
    return this.node.hasModel(modelId);
  }

  hasModelAt(address: number, modelId: ModelId): boolean {
    return this.node.getElement(address)?.hasModel(modelId) ?? false;
  }

  findNextElementForModel(modelId: ModelId, address: number): MeshDbElement | undefined {
    return this.node.findNextElementForModel(modelId, address);
  }

  /** The element that takes the configuration of a box. */
  findConfigElement(): MeshDbElement | undefined {
    return this.node.findElementForModel(Vendors.orvanta.BOX_CONFIG_SERVER);
  }

  get isLightness(): boolean {
    return this.hasOwn(LIGHT_LIGHTNESS_SERVER);
  }

  get isCtl(): boolean {
    return this.hasOwn(LIGHT_CTL_SERVER);
  }

  get isHsl(): boolean {
    return this.hasOwn(LIGHT_HSL_SERVER);
  }

  /** Plugs know no brightness, and white lamps no colour: such a change leaves them as they are. */
  understands(change: object): boolean {
    if ('hue' in change) return this.isHsl;
    if ('temperature' in change) return this.isCtl;
    return this.isLightness || !('lightness' in change);
  }

  private hasOwn(modelId: ModelId): boolean {
    return this.hasModelAt(this.deviceMeshAddress.asNumber, modelId);
  }

  get isPreconfiguredBox(): boolean {
    return isPreconfiguredDevice(this.type);
  }

  get hasConfigurablePorts(): boolean {
    return hasConfigurablePorts(this.type);
  }

  get isSensor(): boolean {
    return isSensor(this.type);
  }

  get isControllable(): boolean {
    return getIsControllable(this.type);
  }

  get isControllableFromHomeScreen(): boolean {
    return this.isControllable && !isTVLiftType(this.type);
  }

  get isQuendra(): boolean {
    return isBoxType(this.type);
  }

  get isPublishSettingsSupported(): boolean {
    return isActuator(this.type);
  }

  get supportsRemoteBehaviour(): boolean {
    const isRemote = isRemoteType(this.type) || isRemoteEcoType(this.type);
    return isRemote && this.hasFeature('remoteCanChangeToggleBehaviour');
  }

  get supportsTapOnHoldOffRemoteBehaviourOnly(): boolean {
    return (
      this.supportsRemoteBehaviour &&
      this.hasFeature('remoteChangedGroupToggleBehaviourFromDoubleToLongPress')
    );
  }

  /** Takes files. */
  get supportsBlobTransfer(): boolean {
    return this.hasModel(BLOB_TRANSFER_SERVER);
  }

  /** Whether the user can choose what the device does when its power comes back. */
  get isPowerManagementSupported(): boolean {
    const { isEspDevice, isOrvantaDevice } = this.node;
    if (!this.hasOwn(GENERIC_POWER_ON_OFF_SERVER) || this.vendorInfo.onPowerUpSettingsNotSupported)
      return false;
    return isEspDevice || (isOrvantaDevice && this.hasFeature('supportPowerManagementSettings'));
  }

  hasFeature(feature: keyof typeof vendorFeatureFlags): boolean {
    return checkFeature(this.firmwareVersion, vendorFeatureFlags[feature]);
  }

  get needsUpdate(): boolean {
    return this.node.needsFirmwareUpgrade || this.node.needsBootloaderUpgrade;
  }
}
