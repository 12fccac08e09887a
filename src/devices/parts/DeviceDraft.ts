import { action, actionBound, computed, makeObservable, observable } from 'mobx';
import { tk } from '@/i18n/tk';
import type { Device } from '../model/Device';
import { DevicePart } from './DevicePart';

/** What screens change or choose of a device, until they save it. */
export class DeviceDraft extends DevicePart {
  uiName: string;

  constructor(device: Device) {
    super(device);
    this.uiName = this.device.name;
    makeObservable(this, {
      uiName: observable,
      uiHasUniqueName: computed,
      onChangeDeviceName: actionBound,
      onPressSave: actionBound,
      uiReset: action,
    });
  }

  /** No device has the name yet, this one included. */
  get uiHasUniqueName(): boolean {
    const network = this.device.networkStore.networkActive;
    const name = this.uiName.trim();
    return network != null && !network.deviceStore.devices.some((device) => device.name === name);
  }

  onChangeDeviceName(name: string): string {
    this.uiName = name;
    return name;
  }

  async onPressSave(): Promise<void> {
    const { translations } = this.device.translationService;
    this.uiName = this.uiName.trim() || translations(tk.device_settings.default_device_name);
    await this.device.change({ name: this.uiName });
  }

  uiReset(): void {
    this.uiName = this.device.name;
  }
}
