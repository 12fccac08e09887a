import isEqual from 'lodash/isEqual';
import {
  getCategory,
  getConfiguration,
  getIconForType,
  isActuator,
  isConfigurable,
  isLightingPadLightType,
  isLightingPadSensorType,
  isPermanentPowerType,
  isPreconfiguredDevice,
  isPreconfiguredPartiallyDevice,
  isSingleDevice,
} from '@/catalogue/deviceTypes';
import { parseConfigArrayToConfig } from '@/catalogue/format/boxConfigurationBytes';
import { modulesForDevice } from '@/catalogue/format/modulesForDevice';
import { v4 } from '@/core/stdlib/uuid';
import { tk } from '@/i18n/tk';
import type { BoxConfigurationEntryJson } from '@/mesh/formats/deviceSettings';
import { DeviceBoxConfiguration } from '../box/DeviceBoxConfiguration';
import { PortPlan } from '../box/PortPlan';
import type { Device } from '../model/Device';
import { emptyDevice } from '../model/record/emptyDevice';
import { findOldConfiguration, type OldDeviceConfiguration } from '../model/record/oldDeviceConfiguration';
import { DevicePart } from './DevicePart';

/** Makes the devices that sit on the ports of a box, or that a preconfigured device consists of. */
export class DeviceBox extends DevicePart {
  private madePlan: PortPlan | undefined;

  /** Null unless somebody may plan the ports of the device. */
  get portPlan(): PortPlan | null {
    if (!isConfigurable(this.device.type) && !isPreconfiguredDevice(this.device.type)) {
      return null;
    }
    this.madePlan ??= new PortPlan(this.device);
    return this.madePlan;
  }

  /** The box can't take EnOcean switches besides what it has. */
  get isLimitReached(): boolean {
    return this.portPlan?.isEnoceanConfigurable === false;
  }

  /** The ports that it was about to get when the app ended, or lost it. */
  get unfinishedPlan(): DeviceBoxConfiguration | undefined {
    const { plannedPorts } = this.device.record;
    return plannedPorts && DeviceBoxConfiguration.fromJSON(plannedPorts);
  }

  /** What the plan of the ports leaves out. */
  get partsToRemove(): Device[] {
    const { type } = this.device;
    const planned = this.portPlan?.asBoxConfiguration().config ?? [];
    const kept = [...getConfiguration(type), ...planned];
    return this.device
      .getVirtualDevices()
      .filter((part) => !kept.some((entry) => entry.type === part.type && isEqual(entry.ports, part.ports)));
  }

  /** What sits on the ports. The device is only asked with `force`. */
  async getConfiguration(force = false): Promise<BoxConfigurationEntryJson[] | null> {
    if (!force) return null;
    const { configuration } = await this.device.mesh.getBoxConfiguration();
    return parseConfigArrayToConfig([...configuration]);
  }

  /** Learns what sits on the ports of a box: from the catalogue, from the box itself, or from both. */
  async nodeGetBoxConfig(): Promise<void> {
    const { type } = this.device;
    const hasConfigElement = this.device.findConfigElement() !== undefined;
    const isPartlyFixed = isPreconfiguredPartiallyDevice(type, hasConfigElement);
    if (isPartlyFixed || isConfigurable(type, hasConfigElement)) {
      await this.device.models.bindConfiguration();
      const read = (await this.getConfiguration(true)) ?? [];
      this.device.setBoxConfiguration(isPartlyFixed ? [...getConfiguration(type), ...read] : read);
    } else if (isPreconfiguredDevice(type)) {
      this.device.setBoxConfiguration(getConfiguration(type));
    }
  }

  deleteAllVirtual(): void {
    this.device.node
      .deleteAllVirtualDevices()
      .catch((error) => this.device.logger.error('could not save', error));
  }

  /** Replaces the parts of the node by those of the configuration. Returns the devices that are to be bound. */
  async createAndUpsertDevices(boxConfiguration: DeviceBoxConfiguration): Promise<Device[]> {
    const { type, family, vendorInfo } = this.device;
    if (family.createParts) {
      this.deleteAllVirtual();
      return [this.device, ...(await family.createParts(this.device))];
    }
    if (boxConfiguration.config.length > 0) return this.createParts(boxConfiguration);
    if (vendorInfo.ownSwitch) return this.createOwnSwitch(vendorInfo.ownSwitch);
    const isEmptyBox = getCategory(type) === 'zentrio' && !isSingleDevice(type);
    return isEmptyBox ? [] : [this.device];
  }

  private createParts({ config }: DeviceBoxConfiguration): Device[] {
    let offset = this.device.initialElementOffsetForConfiguredDevices;
    this.deleteAllVirtual();
    const parts = config.map((entry) => {
      const part = this.cloneVirtualBoxConfig(entry.type, offset, entry.ports);
      const former = this.findOldDeviceConfigEntry(entry, this.device.oldDeviceConfiguration);
      if (former) part.setName(former.name);
      if (!entry.skipCreation) this.device.node.addDevice(part);
      // Permanent power has no element of its own.
      if (!isPermanentPowerType(entry.type)) offset += part.elementCount;
      return part;
    });
    this.device.saveInBackground();
    return [this.device, ...parts];
  }

  /** It comes next in the node. */
  private createOwnSwitch(type: string): Device[] {
    const part = this.cloneVirtualBoxConfig(type, 1, null);
    this.device.node.addDevice(part);
    this.device.update({ icon: getIconForType(this.device.type) });
    this.device.saveInBackground();
    return [this.device, part];
  }

  /** A new part at an element of the node. It isn't on the node's list yet. */
  cloneVirtualBoxConfig(type: string, elementOffset: number, ports: readonly number[] | null): Device {
    const { roomId, isFavorite, lastMigration, powerManagementDefault, ...record } = this.device.asKvoJson;
    const part = this.device.ctx.deviceStore.instanciateDevice(this.device.node, {
      ...emptyDevice,
      roomId,
      isFavorite,
      lastMigration,
      powerManagementDefault,
      furnitureSensorSettings: record.furnitureSensorSettings,
      gatewaySettings: record.gatewaySettings,
      enoceanTeachedInList: record.enoceanTeachedInList,
      id: v4(),
      type,
      icon: getIconForType(type),
      meshAddress: this.device.nodeMeshAddress.withOffset(elementOffset).asNumber,
      ports,
      modules: modulesForDevice(type),
    });
    part.note({ isProvisioned: true });
    part.note({ isAppKeyBound: true });
    part.setName(this.getDeviceName(part));
    part.loadDefaultValues();
    return part;
  }

  /** What a new part is called. */
  getDeviceName({ id, type }: Pick<Device, 'id' | 'type'>): string {
    const { translationService } = this.device;
    const { translations } = translationService;
    const { pad } = tk.data.device_name.rozize.lighting;
    if (isLightingPadSensorType(type)) {
      // Both lights come first, then the sensor of the downlight.
      return translations(this.device.node.devices.length > 3 ? pad.indirect_sensor : pad.direct_sensor);
    }
    const name = translationService.getDeviceNameForType(type);
    return isLightingPadLightType(type) ? name : this.device.ctx.deviceStore.getUniqueName(id, name);
  }

  /** The devices of the node that do something themselves. */
  filterActuatorChildren(): Device[] {
    const isOwnActuator = this.device.kind === 'wallControllerActuator';
    const devices = isOwnActuator ? [this.device] : this.device.getVirtualDevices();
    return devices.filter(({ type }) => isActuator(type));
  }

  findOldDeviceConfigEntry(
    entry: BoxConfigurationEntryJson,
    old: readonly OldDeviceConfiguration[] | null,
  ): OldDeviceConfiguration | null | undefined {
    return old && findOldConfiguration(entry, old);
  }
}
