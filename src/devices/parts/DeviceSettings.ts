import isEqual from 'lodash/isEqual';
import { MeshRefusedError } from '@/core/services/meshErrors';
import type { KvoDeviceJson } from '@/mesh/formats/deviceRecord';
import { DevicePart } from './DevicePart';
import { deviceSettings, type SettingName, type SettingValue, settingOf } from './settings/deviceSettings';

/** Reads, saves and restores what `deviceSettings` declares. */
export class DeviceSettings extends DevicePart {
  /** Somebody is telling the device of these, perhaps several parts of one. */
  private readonly underWay: (keyof KvoDeviceJson)[] = [];

  get<Name extends SettingName>(
    name: Name,
  ): SettingValue<Name> | Extract<(typeof deviceSettings)[Name]['default'], null> {
    return (this.device.record[name] ?? deviceSettings[name].default) as SettingValue<Name>;
  }

  /** A setting is stored once the device has confirmed it. */
  save<Name extends SettingName>(name: Name, value: SettingValue<Name>): Promise<void> {
    return this.write(name, value, () => {
      // A device that is told its default again has nothing new.
      if (!isEqual(value, this.get(name))) this.device.update({ [name]: value });
    });
  }

  private async write<Name extends SettingName>(
    name: Name,
    value: SettingValue<Name>,
    onConfirmed = () => {},
  ): Promise<void> {
    const { device } = this;
    const { write, notesWhatIsOpen } = settingOf(name);
    device.note({ isProcessing: true });
    try {
      if (write && notesWhatIsOpen) await this.during(name, () => write(device, value));
      else if (write) await this.tell(name, () => write(device, value));
      onConfirmed();
      this.settle(name);
      await device.saveToStorage();
    } finally {
      device.note({ isProcessing: false });
    }
  }

  /**
   * Has a device told of a setting, or of a part of it. From then on it may have what the record doesn't say, since
   * answers get lost and apps end: the setting is open until the device has taken or refused it.
   */
  tell(name: keyof KvoDeviceJson, tell: () => Promise<unknown>): Promise<void> {
    return this.during(name, () => this.tellAndNote(name, tell));
  }

  private async during(name: keyof KvoDeviceJson, work: () => Promise<unknown>): Promise<void> {
    this.underWay.push(name);
    try {
      await work();
    } finally {
      this.underWay.splice(this.underWay.indexOf(name), 1);
    }
  }

  private async tellAndNote(name: keyof KvoDeviceJson, tell: () => Promise<unknown>): Promise<void> {
    const wasOpen = this.isOpen(name);
    if (!wasOpen) {
      this.leaveOpen(name);
      await this.device.saveToStorage();
    }
    try {
      await tell();
    } catch (error) {
      if (error instanceof MeshRefusedError && !wasOpen) this.settle(name);
      // Somebody may have told another part meanwhile.
      else this.leaveOpen(name);
      this.device.saveInBackground();
      throw error;
    }
    if (!wasOpen) this.settle(name);
  }

  /** Nobody knows what the device has, until it is told again. */
  isOpen(name: keyof KvoDeviceJson): boolean {
    return this.device.record.openSettings?.includes(name) ?? false;
  }

  /** The device may not have heard what the record says. It is told again at a later connection. */
  leaveOpen(name: keyof KvoDeviceJson): void {
    const { openSettings = [] } = this.device.record;
    if (!this.isOpen(name)) this.device.update({ openSettings: [...openSettings, name] });
  }

  /** The device has confirmed what the record says. */
  settle(name: keyof KvoDeviceJson): void {
    if (!this.isOpen(name)) return;
    const { openSettings } = this.device.record;
    this.device.update({ openSettings: openSettings?.filter((open) => open !== name) });
  }

  /** Tells the device again what it may not have. Rejects when it doesn't take all of it. */
  async tellOpen(): Promise<void> {
    if (this.isOpen('powerManagementDefault')) await this.device.power.tellAgain();
    for (const name of Object.keys(deviceSettings) as SettingName[]) {
      // What the record says of it is outdated once that has ended.
      if (!this.isOpen(name) || this.isChanging(name)) continue;
      const value = this.get(name);
      if (value === null) this.settle(name);
      // Meanwhile, somebody may choose something else.
      else await this.write(name, value);
    }
  }

  private isChanging(name: SettingName): boolean {
    return this.underWay.includes(name) || (settingOf(name).isBeingShown?.(this.device) ?? false);
  }

  /** Gives the device what it had before it was reset. */
  async restore(former: KvoDeviceJson): Promise<void> {
    for (const name of Object.keys(deviceSettings) as SettingName[]) {
      const value = former[name];
      const { isFor } = settingOf(name);
      if (value != null && (isFor?.(this.device.type) ?? true)) await this.save(name, value);
    }
  }
}
