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

  /** Answers whether the phone has stored the name. Otherwise the device keeps its former one. */
  async onPressSave(): Promise<boolean> {
    const { device } = this;
    const { name: former, translationService } = device;
    this.uiName =
      this.uiName.trim() || translationService.translations(tk.device_settings.default_device_name);
    device.setName(this.uiName);
    try {
      await device.saveToStorage();
      return true;
    } catch (error) {
      device.logger.error('could not store the name', error);
      device.setName(former);
      return false;
    }
  }

  uiReset(): void {
    this.uiName = this.device.name;
  }
}
