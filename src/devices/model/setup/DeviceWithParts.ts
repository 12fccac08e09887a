import { deviceFormatter } from '@/catalogue/format/deviceFormatter';
import { modulesForDevice } from '@/catalogue/format/modulesForDevice';
import {
  isLightingPadLightType,
  isLightingPadSensorType,
  isPermanentPowerType,
} from '@/catalogue/typePredicates';
import { vendorUtils } from '@/catalogue/vendorUtils';
import { v4 } from '@/core/stdlib/uuid';
import { tk } from '@/i18n/tk';
import type { DeviceBoxConfiguration } from '../../box/DeviceBoxConfiguration';
import type { Device } from '../Device';
import { DeviceModel } from '../DeviceModel';
import { emptyDevice } from '../record/emptyDevice';

/** Makes the devices that sit on the ports of a box, or that a preconfigured device consists of. */
export abstract class DeviceWithParts extends DeviceModel {
  /** How many elements, one after the other, belong to the device. */
  abstract get elementCount(): number;

  /** From the node's first element to that of the first part. */
  get initialElementOffsetForConfiguredDevices(): number {
    if (this.family.partsStartAt !== undefined) return this.family.partsStartAt;
    return deviceFormatter.isPreconfiguredWithOwnModels(this.type) ? this.elementCount : 0;
  }

  deleteAllVirtual(): void {
    this.node.deleteAllVirtualDevices().catch((error) => this.logger.error('could not save', error));
  }

  /** Replaces the parts of the node by those of the configuration. Returns the devices that are to be bound. */
  async createAndUpsertDevices(boxConfiguration: DeviceBoxConfiguration): Promise<Device[]> {
    const { type, family } = this;
    if (family.createParts) {
      this.deleteAllVirtual();
      return [this.itself, ...(await family.createParts(this.itself))];
    }
    if (boxConfiguration.config.length > 0) return this.createParts(boxConfiguration);
    const { ownSwitch } = this.vendorInfo;
    if (ownSwitch) return this.createOwnSwitch(ownSwitch);
    const isEmptyBox = vendorUtils.getCategory(type) === 'zentrio' && !vendorUtils.isSingleDevice(type);
    return isEmptyBox ? [] : [this.itself];
  }

  private createParts({ config }: DeviceBoxConfiguration): Device[] {
    let offset = this.initialElementOffsetForConfiguredDevices;
    this.deleteAllVirtual();
    const parts = config.map((entry) => {
      const part = this.cloneVirtualBoxConfig(entry.type, offset, entry.ports);
      const former = this.findOldDeviceConfigEntry(entry, this.oldDeviceConfiguration);
      if (former) part.setName(former.name);
      if (!entry.skipCreation) this.node.addDevice(part);
      // Permanent power has no element of its own.
      if (!isPermanentPowerType(entry.type)) offset += part.elementCount;
      return part;
    });
    this.saveInBackground();
    return [this.itself, ...parts];
  }

  /** It comes next in the node. */
  private createOwnSwitch(type: string): Device[] {
    const part = this.cloneVirtualBoxConfig(type, 1, null);
    this.node.addDevice(part);
    this.update({ icon: deviceFormatter.getIconForType(this.type) });
    this.saveInBackground();
    return [this.itself, part];
  }

  /** A new part at an element of the node. It isn't on the node's list yet. */
  cloneVirtualBoxConfig(type: string, elementOffset: number, ports: readonly number[] | null): Device {
    const { roomId, isFavorite, lastMigration, powerManagementDefault, ...record } = this.asKvoJson;
    const part = this.ctx.deviceStore.instanciateDevice(this.node, {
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
      icon: deviceFormatter.getIconForType(type),
      meshAddress: this.nodeMeshAddress.withOffset(elementOffset).asNumber,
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
    const { translationService } = this;
    const { translations } = translationService;
    const { pad } = tk.data.device_name.rozize.lighting;
    if (isLightingPadSensorType(type)) {
      // Both lights come first, then the sensor of the downlight.
      return translations(this.node.devices.length > 3 ? pad.indirect_sensor : pad.direct_sensor);
    }
    const name = translationService.getDeviceNameForType(type);
    return isLightingPadLightType(type) ? name : this.ctx.deviceStore.getUniqueName(id, name);
  }

  /** Most new devices are off, and shine fully once they are switched on. */
  loadDefaultValues(): void {
    const on = deviceFormatter.getDefaultOnValues(this.type);
    const off = deviceFormatter.getDefaultOffValues(this.type);
    const value = this.vendorInfo.isLitWhenNew ? on : off;
    this.setValue(value);
    this.setLastValue(value === on ? off : on);
    this.update({ powerManagementDefaultValue: value });
    this.schedules?.expectSchedules();
  }
}
