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
    device.note({ isProcessing: true });
    try {
      await settingOf(name).write?.(device, value);
      device.update({ [name]: value });
      await device.saveToStorage();
    } finally {
      device.note({ isProcessing: false });
    }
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
