import { actionBound, computed, makeObservable, observable } from 'mobx';
import type { KvoFlapFittingSettings } from '@/mesh/formats/deviceSettings';
import type { KvoDeviceWithBackupJson } from '@/mesh/formats/nodeBackup';
import type { Device } from '../../model/Device';
import { DevicePart } from '../../parts/DevicePart';

export type DoorType = 'wood' | 'glass';

const DEFAULT_SETTINGS: KvoFlapFittingSettings = { blockingTime: 180, holdOpenTime: 30 };

const tenSteps = (step: number, from: number) =>
  Array.from({ length: 10 }, (_, index) => from + index * step);

/** What the settings screen offers, in seconds. */
export const SettingsRanges = { blockingTime: tenSteps(30, 30), holdOpenTime: tenSteps(10, 10) };

/** A cupboard flap with a lock, which is the device itself, a light and a switch. The app alone knows its settings. */
export class FlapFitting extends DevicePart {
  uiBlockingTime: number;
  uiHoldOpenTime: number;

  constructor(device: Device) {
    super(device);
    const { blockingTime, holdOpenTime } = this.flapFittingSettings ?? DEFAULT_SETTINGS;
    this.uiBlockingTime = blockingTime;
    this.uiHoldOpenTime = holdOpenTime;
    makeObservable(this, {
      uiBlockingTime: observable,
      uiHoldOpenTime: observable,
      isDirty: computed,
      setDoorType: actionBound,
      setUiBlockingTime: actionBound,
      setUiHoldOpenTime: actionBound,
      writeSettings: actionBound,
      setFlapFittingSettings: actionBound,
    });
  }

  get flapFittingSettings(): KvoFlapFittingSettings | null {
    return this.device.record.flapFittingSettings ?? null;
  }

  get showQuickSetup(): boolean {
    return this.flapFittingSettings === null;
  }

  get isDirty(): boolean {
    return (
      this.flapFittingSettings?.blockingTime !== this.uiBlockingTime ||
      this.flapFittingSettings.holdOpenTime !== this.uiHoldOpenTime
    );
  }

  get light(): Device | undefined {
    return this.device.nodeDevices[1];
  }

  get sensor(): Device | undefined {
    return this.device.nodeDevices[2];
  }

  /** All doors start with the same settings. */
  setDoorType(doorType: DoorType): Promise<void> {
    this.device.logger.debug(`set door type ${doorType}`);
    return this.setFlapFittingSettings(DEFAULT_SETTINGS);
  }

  setFlapFittingSettings(settings: KvoFlapFittingSettings): Promise<void> {
    this.device.update({ flapFittingSettings: settings });
    this.uiBlockingTime = settings.blockingTime;
    this.uiHoldOpenTime = settings.holdOpenTime;
    return this.device.saveToStorage();
  }

  setUiBlockingTime(seconds: number): void {
    this.uiBlockingTime = seconds;
  }

  setUiHoldOpenTime(seconds: number): void {
    this.uiHoldOpenTime = seconds;
  }

  writeSettings(): Promise<void> {
    return this.setFlapFittingSettings({
      blockingTime: this.uiBlockingTime,
      holdOpenTime: this.uiHoldOpenTime,
    });
  }

  override async restore({ flapFittingSettings }: KvoDeviceWithBackupJson): Promise<void> {
    if (flapFittingSettings) await this.setFlapFittingSettings(flapFittingSettings);
  }
}
