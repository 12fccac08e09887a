import type { KvoDeviceJson } from '@/mesh/formats/deviceRecord';
import { DevicePart } from './DevicePart';
import { deviceSettings, type SettingName, type SettingValue, settingOf } from './settings/deviceSettings';

/** Reads, saves and restores what `deviceSettings` declares. */
export class DeviceSettings extends DevicePart {
  get<Name extends SettingName>(
    name: Name,
  ): SettingValue<Name> | Extract<(typeof deviceSettings)[Name]['default'], null> {
    return (this.device.record[name] ?? deviceSettings[name].default) as SettingValue<Name>;
  }

  /** A setting is stored once the device has confirmed it. */
  async save<Name extends SettingName>(name: Name, value: SettingValue<Name>): Promise<void> {
    const { device } = this;
    device.draft.uiSetIsProcessing(true);
    try {
      await this.confirmed(name, async () => settingOf(name).write?.(device, value));
      device.update({ [name]: value });
      await device.saveToStorage();
    } finally {
      device.draft.uiSetIsProcessing(false);
    }
  }

  /** Nobody knows what the device has, until it is told again. */
  isOpen(name: keyof KvoDeviceJson): boolean {
    return this.device.record.openSettings?.includes(name) ?? false;
  }

  /** A device that doesn't answer may have heard it, or not. */
  async confirmed<Answer>(name: keyof KvoDeviceJson, tell: () => Promise<Answer>): Promise<Answer> {
    try {
      const answer = await tell();
      this.setOpen(name, false);
      return answer;
    } catch (error) {
      if ((error as { _tag?: string })._tag !== 'MeshRefusedError') {
        this.setOpen(name, true);
        this.device.saveInBackground();
      }
      throw error;
    }
  }

  /** Tells the device again what it may not have. Rejects when it doesn't take all of it. */
  async tellOpen(): Promise<void> {
    if (this.isOpen('powerManagementDefault')) await this.device.power.tellAgain();
    for (const name of Object.keys(deviceSettings) as SettingName[]) {
      if (!this.isOpen(name)) continue;
      const value = this.get(name);
      if (value === null) this.setOpen(name, false);
      else await this.save(name, value);
    }
  }

  private setOpen(name: keyof KvoDeviceJson, isOpen: boolean): void {
    if (this.isOpen(name) === isOpen) return;
    const others = this.device.record.openSettings?.filter((open) => open !== name) ?? [];
    this.device.update({ openSettings: isOpen ? [...others, name] : others });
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
