import { action, actionBound, computed, makeObservable, observable } from 'mobx';
import { isFlapFittingType } from '@/catalogue/typePredicates';
import type { KvoDeviceJson } from '@/mesh/formats/deviceRecord';
import type { KvoFlapFittingSettings } from '@/mesh/formats/deviceSettings';
import type { Device } from '../../model/Device';
import type { DeviceContext } from '../../model/record/DeviceContext';
import { SwitchedActuator } from './SwitchedActuator';

export type DoorType = 'wood' | 'glass';

const DEFAULT_SETTINGS: KvoFlapFittingSettings = { blockingTime: 180, holdOpenTime: 30 };

const tenSteps = (step: number, from: number) =>
  Array.from({ length: 10 }, (_, index) => from + index * step);

/** What the settings screen offers, in seconds. */
export const SettingsRanges = { blockingTime: tenSteps(30, 30), holdOpenTime: tenSteps(10, 10) };

/** A cupboard flap with a lock, which is this device, a light and a switch. The app alone knows its settings. */
export class FlapFitting extends SwitchedActuator {
  uiBlockingTime: number;
  uiHoldOpenTime: number;

  constructor(ctx: DeviceContext, record: KvoDeviceJson) {
    super(ctx, record);
    const { blockingTime, holdOpenTime } = record.flapFittingSettings ?? DEFAULT_SETTINGS;
    this.uiBlockingTime = blockingTime;
    this.uiHoldOpenTime = holdOpenTime;
    makeObservable<FlapFitting, 'showSettings'>(this, {
      uiBlockingTime: observable,
      uiHoldOpenTime: observable,
      showQuickSetup: computed,
      isDirty: computed,
      setDoorType: actionBound,
      setUiBlockingTime: actionBound,
      setUiHoldOpenTime: actionBound,
      writeSettings: actionBound,
      showSettings: action,
    });
  }

  get flapFittingSettings(): KvoFlapFittingSettings | null {
    return this.settings.get('flapFittingSettings');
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
    return this.nodeDevices[1];
  }

  get sensor(): Device | undefined {
    return this.nodeDevices[2];
  }

  /** All doors start with the same settings. */
  setDoorType(doorType: DoorType): Promise<void> {
    this.logger.debug(`set door type ${doorType}`);
    return this.setFlapFittingSettings(DEFAULT_SETTINGS);
  }

  async setFlapFittingSettings(settings: KvoFlapFittingSettings): Promise<void> {
    await this.settings.save('flapFittingSettings', settings);
    this.showSettings(settings);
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

  override noteRestored(): void {
    this.showSettings(this.flapFittingSettings ?? DEFAULT_SETTINGS);
  }

  private showSettings(settings: KvoFlapFittingSettings): void {
    this.uiBlockingTime = settings.blockingTime;
    this.uiHoldOpenTime = settings.holdOpenTime;
  }
}

export const isFlapFitting = (device: { type: string }): device is FlapFitting =>
  isFlapFittingType(device.type);
