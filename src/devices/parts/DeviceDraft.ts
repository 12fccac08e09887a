/*
 * Holds the name that somebody types for a device: changes stay in the draft until `onPressSave`
 * writes them to the device or `uiReset` drops them.
 */
import { actionBound, computed, makeObservable } from 'mobx';
import { Draft } from '@/core/stdlib/Draft';
import { tk } from '@/i18n/tk';
import type { Device } from '../model/Device';
import { DevicePart } from './DevicePart';

/** What screens change or choose of a device, until they save it. */
export class DeviceDraft extends DevicePart {
  private readonly draft = new Draft(() => ({ name: this.device.name }));

  constructor(device: Device) {
    super(device);
    makeObservable(this, {
      uiHasUniqueName: computed,
      onChangeDeviceName: actionBound,
      onPressSave: actionBound,
      uiReset: actionBound,
    });
  }

  get uiName(): string {
    return this.draft.values.name;
  }

  /** No device has the name yet, this one included. */
  get uiHasUniqueName(): boolean {
    const network = this.device.networkStore.networkActive;
    const name = this.uiName.trim();
    // Only the typed name is trimmed, and the comparison is exact. Without an active network the
    // answer is false.
    return network != null && !network.deviceStore.devices.some((device) => device.name === name);
  }

  onChangeDeviceName(name: string): string {
    this.draft.choose({ name });
    return name;
  }

  async onPressSave(): Promise<void> {
    const { translations } = this.device.translationService;
    // Spaces alone count as no name: "  " is saved as the translated default. The draft takes the
    // final name too, so the screen shows what is saved.
    const name = this.uiName.trim() || translations(tk.device_settings.default_device_name);
    this.draft.choose({ name });
    await this.device.change({ name });
  }

  uiReset(): void {
    this.draft.forget();
  }
}
