import { action, makeObservable, observable, observableRef, observableShallow } from 'mobx';
import { MeshAddress } from '@/bluetooth-mesh/values/MeshAddress';
import { deviceFormatter } from '@/catalogue/format/deviceFormatter';
import { Logger } from '@/core/logger/Logger';
import { DeviceRemoteBehaviour } from '@/mesh/constants/switchingBehaviour';
import type { KvoDeviceJson, KvoDeviceModuleJson } from '@/mesh/formats/deviceRecord';
import type {
  BoxConfigurationEntryJson,
  EnoceanTeachedIn,
  FurnitureSensorSettings,
  GatewaySettings,
  PowerManagementDefault,
} from '@/mesh/formats/deviceSettings';
import { DeviceBoxConfiguration } from '../../box/DeviceBoxConfiguration';
import type { DeviceContext } from './DeviceContext';
import type { OldDeviceConfiguration } from './oldDeviceConfiguration';

/** The icon of a device as views take it. */
export interface DeviceIcon {
  type: 'icon';
  source: string;
  name: string;
}

const moduleLogger = new Logger('model:device', { level: 'trace' });

/** The stored record of a device as observable state, and what is only known while the app runs. */
export abstract class StoredDevice {
  id: string;
  type: string;
  name: string;
  roomId: string | null;
  icon: DeviceIcon;
  /** The address of the device's main element. */
  deviceMeshAddress = MeshAddress.fromNumber(0);
  /** The light, from 0 to 65535, or on and off; then kelvin or hue and saturation. */
  value: readonly number[] = [];
  /** What the device showed when it was last switched off. */
  lastValue: readonly number[] = [];
  readonly boxConfiguration = new DeviceBoxConfiguration();
  /** The ports of a box that the device sits on. */
  ports: readonly number[] | null;
  /** The firmware version for which the stored data was last brought up to date. */
  lastMigration: string | null;
  powerManagementDefault: PowerManagementDefault;
  powerManagementDefaultValue: readonly number[] | null;
  furnitureSensorSettings: FurnitureSensorSettings | null;
  gatewaySettings: GatewaySettings | null;
  enoceanTeachedInList: EnoceanTeachedIn[];
  isFavorite: boolean;

  switchingBehaviour = DeviceRemoteBehaviour.LegacyToggle;
  isProvisioned = false;
  isAppKeyBound = false;
  /** The device confirmed that its models answer to the network's application key. */
  isModelKeyBound = false;
  /** The model that a part of a box is controlled by. */
  model = 0;
  hasBatteryWarning = false;
  isConfiguringPower = false;
  isConfiguring = false;
  debugMessage = '';
  /** What the devices of a box were like before it was configured anew. */
  oldDeviceConfiguration: OldDeviceConfiguration[] | null = null;

  logger = moduleLogger;

  constructor(
    readonly ctx: DeviceContext,
    record: KvoDeviceJson,
  ) {
    this.id = record.id;
    this.name = record.name;
    this.type = record.type;
    this.roomId = record.roomId;
    this.icon = record.icon
      ? { type: 'icon', source: record.icon, name: record.icon }
      : deviceFormatter.getImageForType(record.type);
    this.boxConfiguration.setConfigurations(record.boxConfiguration ?? []);
    this.value = listOf(record.value ?? []);
    this.lastValue = listOf(record.lastValue);
    this.lastMigration = record.lastMigration ?? null;
    this.powerManagementDefault = record.powerManagementDefault;
    this.powerManagementDefaultValue = record.powerManagementDefaultValue;
    this.furnitureSensorSettings = record.furnitureSensorSettings ?? null;
    this.gatewaySettings = record.gatewaySettings ?? null;
    this.isFavorite = record.isFavorite ?? false;
    this.ports = record.ports ? [...record.ports] : null;
    this.enoceanTeachedInList = [...(record.enoceanTeachedInList ?? [])];
    this.setDeviceMeshAddress(record.meshAddress ?? 0);
    makeObservable(this, {
      id: observable,
      type: observable,
      name: observable,
      roomId: observable,
      icon: observableRef,
      deviceMeshAddress: observableRef,
      value: observableShallow,
      lastValue: observableShallow,
      ports: observableRef,
      lastMigration: observable,
      powerManagementDefault: observable,
      powerManagementDefaultValue: observableRef,
      furnitureSensorSettings: observableRef,
      enoceanTeachedInList: observableShallow,
      isFavorite: observable,
      switchingBehaviour: observable,
      isProvisioned: observable,
      isAppKeyBound: observable,
      isModelKeyBound: observable,
      model: observable,
      hasBatteryWarning: observable,
      isConfiguringPower: observable,
      isConfiguring: observable,
      debugMessage: observable,
      oldDeviceConfiguration: observableRef,
      setIcon: action,
      setBatteryWarning: action,
      setIsProvisioned: action,
      setIsAppKeyBound: action,
      setModelKeyBound: action,
      setModel: action,
      setIsConfiguringPower: action,
      setConfiguring: action,
      setSwitchingBehaviour: action,
      setDebugMessage: action,
      setLastMigration: action,
      setType: action,
      setRoomId: action,
      setName: action,
      setPorts: action,
      setValue: action,
      setLastValue: action,
      setPowerManagementDefault: action,
      setPowerManagementDefaultValue: action,
      setFavorite: action,
      setDeviceMeshAddress: action,
      setOldDeviceConfiguration: action,
    });
  }

  get node() {
    return this.ctx.node;
  }

  /** The buttons, rockers, channels or inputs of a device that controls others. */
  get moduleList(): readonly KvoDeviceModuleJson[] {
    return [];
  }

  /** The stored record, as it stands now. */
  get asKvoJson(): KvoDeviceJson {
    return {
      id: this.id,
      type: this.type,
      value: [...this.value],
      name: this.name,
      ports: this.ports && [...this.ports],
      boxConfiguration: this.boxConfiguration.asKvoJson ?? [],
      powerManagementDefault: this.powerManagementDefault,
      powerManagementDefaultValue: this.powerManagementDefaultValue,
      icon: this.icon.source,
      enoceanTeachedInList: this.enoceanTeachedInList.map((entry) => ({ ...entry })),
      furnitureSensorSettings: this.furnitureSensorSettings,
      gatewaySettings: this.gatewaySettings,
      isFavorite: this.isFavorite,
      lastMigration: this.lastMigration,
      lastValue: [...this.lastValue],
      meshAddress: this.deviceMeshAddress.asNumber,
      roomId: this.roomId,
      scheduleData: null,
      modules: this.moduleList.map(
        ({
          id,
          icon,
          target,
          current,
          sceneIdList,
          publishRetransmitCount,
          publishRetransmitIntervalSteps,
        }) => ({
          id,
          icon,
          target,
          current,
          sceneIdList,
          publishRetransmitCount,
          publishRetransmitIntervalSteps,
        }),
      ),
    };
  }

  toJSON(): KvoDeviceJson {
    return this.asKvoJson;
  }

  /** Writes the node with all its devices. Rejects when it can't be stored. */
  saveToStorage(): Promise<void> {
    return this.node.save();
  }

  /** For a change that nobody waits for: the next save of the node writes it too. */
  saveInBackground(): void {
    this.saveToStorage().catch((error) => this.logger.error('could not save', error));
  }

  dispose(): void {}

  setIcon(icon: DeviceIcon): void {
    this.icon = icon;
  }

  setBatteryWarning(hasWarning: boolean): void {
    this.hasBatteryWarning = hasWarning;
  }

  setBoxConfiguration(entries: readonly BoxConfigurationEntryJson[] | null | undefined): void {
    this.boxConfiguration.setConfigurations(entries ?? []);
  }

  setIsProvisioned(isProvisioned: boolean): void {
    this.isProvisioned = isProvisioned;
  }

  setIsAppKeyBound(isBound: boolean): void {
    this.isAppKeyBound = isBound;
  }

  setModelKeyBound(isBound: boolean): void {
    this.isModelKeyBound = isBound;
  }

  setModel(model: number): void {
    this.model = model;
  }

  setIsConfiguringPower(isConfiguring: boolean): void {
    this.isConfiguringPower = isConfiguring;
  }

  setConfiguring(isConfiguring: boolean): void {
    this.isConfiguring = isConfiguring;
  }

  setSwitchingBehaviour(behaviour: DeviceRemoteBehaviour): void {
    this.switchingBehaviour = behaviour;
  }

  setDebugMessage(message: string): void {
    this.debugMessage = message;
  }

  setLastMigration(version: string | null): void {
    this.lastMigration = version;
  }

  setType(type: string): void {
    this.type = type;
  }

  setRoomId(id: string | null): void {
    this.roomId = id;
  }

  setName(name: string): void {
    this.name = name;
  }

  setPorts(ports: readonly number[] | null): void {
    this.ports = ports && [...ports];
  }

  setValue(value: readonly number[] | null | undefined): void {
    if (value != null) this.value = listOf(value);
  }

  setLastValue(value: readonly number[]): void {
    this.lastValue = listOf(value);
  }

  setPowerManagementDefault(setting: PowerManagementDefault): void {
    this.powerManagementDefault = setting;
  }

  setPowerManagementDefaultValue(value: readonly number[] | null): void {
    this.powerManagementDefaultValue = value;
  }

  setFavorite(isFavorite: boolean): void {
    this.isFavorite = isFavorite;
    this.saveInBackground();
  }

  setDeviceMeshAddress(address: number): void {
    this.deviceMeshAddress = MeshAddress.fromNumber(address);
    const node = this.node.meshAddress.asNumber;
    this.logger = moduleLogger.child({
      prefix: `Dev[${this.deviceMeshAddress}]: `,
      context: { node, element: address, offset: address - node },
    });
  }

  setOldDeviceConfiguration(configuration: OldDeviceConfiguration[] | null): void {
    this.oldDeviceConfiguration = configuration;
  }
}

/** Stored records come from files and other phones too. */
function listOf(value: readonly number[]): number[] {
  if (!Array.isArray(value)) throw new Error('value must be an array');
  return [...value];
}
