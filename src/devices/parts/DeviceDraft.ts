import { action, actionBound, computed, makeObservable, observable, observableShallow } from 'mobx';
import { tk } from '@/i18n/tk';
import type { Device } from '../model/Device';
import { DevicePart } from './DevicePart';

/** What screens change or choose of a device, until they save it. */
export class DeviceDraft extends DevicePart {
  uiName: string;
  /** An operation with the device is under way. */
  uiIsProcessing = false;
  /** The numbers of the scenes that the device holds; the scene store keeps them up to date. */
  uiSceneSet = new Set<number>();

  constructor(device: Device) {
    super(device);
    this.uiName = this.device.name;
    makeObservable(this, {
      uiName: observable,
      uiIsProcessing: observable,
      uiSceneSet: observableShallow,
      uiHasUniqueName: computed,
      onChangeDeviceName: actionBound,
      onPressSave: actionBound,
      uiReset: action,
      uiSetIsProcessing: action,
      uiAddScene: action,
      uiRemoveScene: action,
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
    this.device.setName(this.uiName);
    await this.device.saveToStorage();
  }

  uiReset(): void {
    this.uiName = this.device.name;
  }

  uiSetIsProcessing(isProcessing: boolean): void {
    this.uiIsProcessing = isProcessing;
  }

  uiAddScene(sceneNumber: number): void {
    this.uiSceneSet.add(sceneNumber);
  }

  uiRemoveScene(sceneNumber: number): void {
    this.uiSceneSet.delete(sceneNumber);
  }
}
