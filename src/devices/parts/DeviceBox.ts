import {
  getConfiguration,
  getIconForType,
  isActuator,
  isBoxType,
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
import { vendorFeatureFlags } from '@/catalogue/vendorFeatureFlags';
import { v4 } from '@/core/stdlib/uuid';
import { ltSafe } from '@/core/stdlib/version';
import { tk } from '@/i18n/tk';
import { isSuccessor } from '@/mesh/backups/findMatchingDeviceInBackup';
import type { KvoDeviceJson } from '@/mesh/formats/deviceRecord';
import type { BoxConfigurationEntryJson } from '@/mesh/formats/deviceSettings';
import { DeviceBoxConfiguration } from '../box/DeviceBoxConfiguration';
import { PortPlan } from '../box/PortPlan';
import type { Device } from '../model/Device';
import { emptyDevice } from '../model/record/emptyDevice';
import { DevicePart } from './DevicePart';

/** A device that a node is to have besides itself. */
export interface PartPlan {
  type: string;
  /** Of the box. */
  ports: readonly number[] | null;
  /** From the node's first element; without it, the part comes after the one before. */
  elementOffset?: number;
  /** It takes its place, but shows as no device. */
  skipCreation?: boolean;
}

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
    return this.device.getVirtualDevices().filter((part) => !kept.some((entry) => isSuccessor(entry, part)));
  }

  /** What sits on the ports, as the box tells it. */
  async getConfiguration(): Promise<BoxConfigurationEntryJson[]> {
    const { configuration } = await this.device.mesh.getBoxConfiguration();
    return parseConfigArrayToConfig([...configuration]);
  }

  /** Writes what is to sit on the ports, in the form that the box's firmware knows. */
  async writeConfiguration(configuration: DeviceBoxConfiguration): Promise<void> {
    const { isOrvantaDevice, firmwareVersion } = this.device.node;
    const isOld = ltSafe(firmwareVersion, vendorFeatureFlags.supportsNewEnoceanConfigOnly);
    await this.device.mesh.setBoxConfiguration(configuration.asBytes(isOrvantaDevice && isOld));
  }

  /** Learns what sits on the ports of a box: from the catalogue, from the box itself, or from both. */
  async nodeGetBoxConfig(): Promise<void> {
    const { type } = this.device;
    const hasConfigElement = this.device.findConfigElement() !== undefined;
    const isPartlyFixed = isPreconfiguredPartiallyDevice(type, hasConfigElement);
    if (isPartlyFixed || isConfigurable(type, hasConfigElement)) {
      await this.device.models.bindConfiguration();
      const read = await this.getConfiguration();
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
  async createAndUpsertDevices({ config }: DeviceBoxConfiguration): Promise<Device[]> {
    const { type, family, vendorInfo } = this.device;
    if (family.planParts) return this.setParts(await family.planParts(this.device));
    if (config.length > 0) return this.setParts(config);
    if (vendorInfo.ownSwitch)
      return this.setParts([{ type: vendorInfo.ownSwitch, elementOffset: 1, ports: null }]);
    const isEmptyBox = isBoxType(type) && !isSingleDevice(type);
    const devices = this.setParts([]);
    return isEmptyBox ? [] : devices;
  }

  /** Who has a place in the plan stays the same device, with its name, groups and scenes. */
  private setParts(plan: readonly PartPlan[]): Device[] {
    const { node } = this.device;
    const formers = this.device.getVirtualDevices();
    const places = plan.map((place) => {
      const index = formers.findIndex((former) => isSuccessor(place, former));
      const [former] = index < 0 ? [] : formers.splice(index, 1);
      return { ...place, former };
    });
    node.keepParts(places.flatMap(({ former }) => former ?? []));
    let nextOffset = this.device.initialElementOffsetForConfiguredDevices;
    const parts = places.map(({ type, ports, elementOffset = nextOffset, skipCreation, former }) => {
      const part = this.cloneVirtualBoxConfig(type, elementOffset, ports, former);
      if (!skipCreation) node.addDevice(part);
      // Permanent power has no element of its own.
      if (!isPermanentPowerType(type)) nextOffset += part.elementCount;
      return part;
    });
    this.device.saveInBackground();
    return [this.device, ...parts];
  }

  /** A part at an element of the node: a new one, or the former one of that place. It isn't on the node's list yet. */
  cloneVirtualBoxConfig(
    type: string,
    elementOffset: number,
    ports: readonly number[] | null,
    former?: Device,
  ): Device {
    const meshAddress = this.device.nodeMeshAddress.withOffset(elementOffset).asNumber;
    const looks = { type, icon: getIconForType(type), modules: modulesForDevice(type) };
    const part = this.device.ctx.deviceStore.instanciateDevice(this.device.node, {
      ...(former?.asKvoJson ?? this.newPart),
      ...(former?.type !== type && looks),
      meshAddress,
      ports,
    });
    part.note({ isProvisioned: true });
    part.note({ isAppKeyBound: true });
    if (!former) part.setName(this.getDeviceName(part));
    part.loadDefaultValues();
    return part;
  }

  /** It takes over what holds for the whole node. */
  private get newPart(): KvoDeviceJson {
    const { type, icon, roomId, isFavorite, lastMigration, powerManagementDefault, ...record } =
      this.device.asKvoJson;
    return {
      ...emptyDevice,
      id: v4(),
      type,
      icon,
      roomId,
      isFavorite,
      lastMigration,
      powerManagementDefault,
      furnitureSensorSettings: record.furnitureSensorSettings,
      gatewaySettings: record.gatewaySettings,
      enoceanTeachedInList: record.enoceanTeachedInList,
    };
  }

  /** What a new part is called. */
  getDeviceName({ id, type }: Pick<Device, 'id' | 'type'>): string {
    const { translationService, ctx, node } = this.device;
    const { pad } = tk.data.device_name.rozize.lighting;
    // Both lights come first, then the sensor of the downlight.
    const isSecondSensor = isLightingPadSensorType(type) && node.devices.length > 3;
    const name = isSecondSensor
      ? translationService.translations(pad.indirect_sensor)
      : translationService.getDeviceNameForType(type);
    if (!isLightingPadLightType(type) && !isLightingPadSensorType(type)) {
      return ctx.deviceStore.getUniqueName(id, name);
    }
    return `${this.device.name || translationService.translations(pad.name)} ${name}`;
  }

  /** The devices of the node that do something themselves. A port that always has power may have a stranger's address. */
  filterActuatorChildren(): Device[] {
    const isOwnActuator = this.device.kind === 'wallControllerActuator';
    const devices = isOwnActuator ? [this.device] : this.device.getVirtualDevices();
    return devices.filter(({ type }) => isActuator(type) && !isPermanentPowerType(type));
  }
}
