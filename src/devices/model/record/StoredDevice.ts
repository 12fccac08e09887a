import { action, computed, makeObservable, observableRef } from 'mobx';
import { MeshAddress } from '@/bluetooth-mesh/values/MeshAddress';
import { getIconForType } from '@/catalogue/deviceTypes';
import { Logger } from '@/core/logger/Logger';
import { changeRecord } from '@/core/stdlib/changeRecord';
import type { KvoDeviceJson } from '@/mesh/formats/deviceRecord';
import type { BoxConfigurationEntryJson } from '@/mesh/formats/deviceSettings';
import { DeviceRemoteBehaviour } from '@/mesh/formats/switchingBehaviour';
import { DeviceBoxConfiguration } from '../../box/DeviceBoxConfiguration';
import type { DeviceContext } from './DeviceContext';

/** The icon of a device as views take it. */
export interface DeviceIcon {
  type: 'icon';
  source: string;
  name: string;
}

/** What is only known of a device while the app runs. */
export interface DeviceFlags {
  readonly switchingBehaviour: DeviceRemoteBehaviour;
  readonly isProvisioned: boolean;
  readonly isAppKeyBound: boolean;
  /** The device confirmed that its models answer to the network's application key. */
  readonly isModelKeyBound: boolean;
  /** Somebody has read that the battery is nearly empty. */
  readonly isBatteryWarningRead: boolean;
  readonly isConfiguringPower: boolean;
  readonly isConfiguring: boolean;
  /** An operation with the device is under way. */
  readonly isProcessing: boolean;
  readonly debugMessage: string;
}

const FIRST_FLAGS: DeviceFlags = {
  switchingBehaviour: DeviceRemoteBehaviour.LegacyToggle,
  isProvisioned: false,
  isAppKeyBound: false,
  isModelKeyBound: false,
  isBatteryWarningRead: false,
  isConfiguringPower: false,
  isConfiguring: false,
  isProcessing: false,
  debugMessage: '',
};

const moduleLogger = new Logger('model:device', { level: 'trace' });

/** The stored record of a device, and what is only known while the app runs. */
export abstract class StoredDevice {
  readonly id: string;
  /** Replaced by `update`, never changed. What changes often has a value of its own beside it. */
  record: KvoDeviceJson;
  /** Replaced by `note`. */
  flags = FIRST_FLAGS;
  /** The address of the device's main element. */
  deviceMeshAddress: MeshAddress;
  /** The light, from 0 to 65535, or on and off; then kelvin or hue and saturation. */
  value: readonly number[];
  /** What the device showed when it was last switched off. */
  lastValue: readonly number[];

  private ownLogger: Logger | undefined;
  private ownBoxConfiguration: DeviceBoxConfiguration | undefined;

  constructor(
    readonly ctx: DeviceContext,
    record: KvoDeviceJson,
  ) {
    this.record = record;
    this.id = record.id;
    this.value = listOf(record.value ?? []);
    this.lastValue = listOf(record.lastValue);
    this.deviceMeshAddress = MeshAddress.fromNumber(record.meshAddress ?? 0);
    makeObservable(this, {
      record: observableRef,
      flags: observableRef,
      deviceMeshAddress: observableRef,
      value: observableRef,
      lastValue: observableRef,
      // Whoever goes by the type isn't concerned by what else changes in the record.
      type: computed,
      update: action,
      note: action,
      setValue: action,
      setLastValue: action,
      setDeviceMeshAddress: action,
    });
  }

  /** Changes fields of the record; `saveToStorage` stores them. */
  update(changes: Partial<KvoDeviceJson>): void {
    this.record = { ...this.record, ...changes };
  }

  /** Changes and stores the record, or leaves it as it is and rejects. */
  change(changes: Partial<KvoDeviceJson>): Promise<void> {
    return changeRecord(this, changes, () => this.saveToStorage());
  }

  note(changes: Partial<DeviceFlags>): void {
    this.flags = { ...this.flags, ...changes };
  }

  get type(): string {
    return this.record.type;
  }

  get name(): string {
    return this.record.name;
  }

  get roomId(): string | null {
    return this.record.roomId;
  }

  get icon(): DeviceIcon {
    const name = this.record.icon || getIconForType(this.record.type);
    return { type: 'icon', source: name, name };
  }

  /** The ports of a box that the device sits on. */
  get ports() {
    return this.record.ports;
  }

  /** The firmware version for which the stored data was last brought up to date. */
  get lastMigration(): string | null {
    return this.record.lastMigration;
  }

  get isFavorite(): boolean {
    return this.record.isFavorite;
  }

  get powerManagementDefault() {
    return this.record.powerManagementDefault;
  }

  get powerManagementDefaultValue() {
    return this.record.powerManagementDefaultValue;
  }

  get enoceanTeachedInList() {
    return this.record.enoceanTeachedInList ?? [];
  }

  get switchingBehaviour(): DeviceRemoteBehaviour {
    return this.flags.switchingBehaviour;
  }

  get isProvisioned(): boolean {
    return this.flags.isProvisioned;
  }

  get isAppKeyBound(): boolean {
    return this.flags.isAppKeyBound;
  }

  get isModelKeyBound(): boolean {
    return this.flags.isModelKeyBound;
  }

  get hasBatteryWarning(): boolean {
    return this.record.hasBatteryWarning ?? false;
  }

  get isConfiguringPower(): boolean {
    return this.flags.isConfiguringPower;
  }

  get isConfiguring(): boolean {
    return this.flags.isConfiguring;
  }

  get isProcessing(): boolean {
    return this.flags.isProcessing;
  }

  get debugMessage(): string {
    return this.flags.debugMessage;
  }

  get node() {
    return this.ctx.node;
  }

  get logger(): Logger {
    const element = this.deviceMeshAddress;
    const node = this.node.meshAddress.asNumber;
    this.ownLogger ??= moduleLogger.child({
      prefix: `Dev[${element}]: `,
      context: { node, element: element.asNumber, offset: element.asNumber - node },
    });
    return this.ownLogger;
  }

  get boxConfiguration(): DeviceBoxConfiguration {
    this.ownBoxConfiguration ??= DeviceBoxConfiguration.fromJSON(this.record.boxConfiguration ?? []);
    return this.ownBoxConfiguration;
  }

  /** The record as it stands now. */
  get asKvoJson(): KvoDeviceJson {
    return {
      ...this.record,
      icon: this.icon.source,
      value: this.value,
      lastValue: this.lastValue,
      meshAddress: this.deviceMeshAddress.asNumber || null,
      boxConfiguration:
        (this.ownBoxConfiguration ? this.ownBoxConfiguration.asKvoJson : this.record.boxConfiguration) ?? [],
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

  setName(name: string): void {
    this.update({ name });
  }

  setFavorite(isFavorite: boolean): Promise<void> {
    return this.change({ isFavorite });
  }

  setBoxConfiguration(entries: readonly BoxConfigurationEntryJson[] | null | undefined): void {
    this.boxConfiguration.setConfigurations(entries ?? []);
  }

  /** Whoever has switched it: what it did before it went off comes back with it. */
  setValue(value: readonly number[] | null | undefined): void {
    if (value == null) return;
    const [wasOn, isOn] = [this.value, listOf(value)].map(([level = 0]) => level > 0);
    if (wasOn && !isOn) this.lastValue = this.value;
    if (isOn) this.noteDimmedOff(false);
    this.value = value;
  }

  /** Stored whoever changes it, since nobody could tell after a restart. */
  noteDimmedOff(isDimmedOff: boolean): void {
    if ((this.record.isDimmedOff ?? false) === isDimmedOff) return;
    this.update({ isDimmedOff: isDimmedOff || undefined });
    // The lamps of a room change together: each is written for itself, so that the app goes on moving.
    setTimeout(() => this.saveInBackground());
  }

  setLastValue(value: readonly number[]): void {
    this.lastValue = listOf(value);
  }

  setDeviceMeshAddress(address: number): void {
    this.deviceMeshAddress = MeshAddress.fromNumber(address);
    this.ownLogger = undefined;
  }
}

/** Stored records come from files and other phones too. */
function listOf(value: readonly number[]): readonly number[] {
  if (!Array.isArray(value)) throw new Error('value must be an array');
  return value;
}
