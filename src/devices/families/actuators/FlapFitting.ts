/*
 * Keeps two durations for a cupboard flap and lets a screen edit them before they are saved.
 * Choices go into a draft, whose values start from the stored settings or, without those, from the
 * defaults. Saving writes the draft's values to the device's settings and then forgets the draft,
 * so that the getters show what is stored.
 */
import { actionBound, computed, makeObservable } from 'mobx';
import { Draft } from '@/core/stdlib/Draft';
import type { KvoFlapFittingSettings } from '@/mesh/formats/deviceSettings';
import type { Device } from '../../model/Device';
import { DevicePart } from '../../parts/DevicePart';

export type DoorType = 'wood' | 'glass';

/**
 * Seconds. Both are among the steps on offer: 30 + 5 * 30 = 180 and 10 + 2 * 10 = 30.
 */
const DEFAULT_SETTINGS: KvoFlapFittingSettings = { blockingTime: 180, holdOpenTime: 30 };

/**
 * `tenSteps(30, 30)` gives 30, 60 and so on up to 300; `tenSteps(10, 10)` ends at 100.
 */
const tenSteps = (step: number, from: number) =>
  Array.from({ length: 10 }, (_, index) => from + index * step);

/** What the settings screen offers, in seconds. */
export const SettingsRanges = { blockingTime: tenSteps(30, 30), holdOpenTime: tenSteps(10, 10) };

/** A cupboard flap with a lock, which is the device itself, a light and a switch. The app alone knows its settings. */
export class FlapFitting extends DevicePart {
  readonly draft = new Draft(() => this.flapFittingSettings ?? DEFAULT_SETTINGS);

  constructor(device: Device) {
    super(device);
    makeObservable(this, {
      isDirty: computed,
      setDoorType: actionBound,
      setUiBlockingTime: actionBound,
      setUiHoldOpenTime: actionBound,
      writeSettings: actionBound,
    });
  }

  get flapFittingSettings(): KvoFlapFittingSettings | null {
    return this.device.settings.get('flapFittingSettings');
  }

  get uiBlockingTime(): number {
    return this.draft.values.blockingTime;
  }

  get uiHoldOpenTime(): number {
    return this.draft.values.holdOpenTime;
  }

  get showQuickSetup(): boolean {
    return this.flapFittingSettings === null;
  }

  /**
   * Also true while nothing is stored, since undefined differs from any number. So the defaults
   * can be saved without a change.
   */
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

  async setFlapFittingSettings(settings: KvoFlapFittingSettings): Promise<void> {
    await this.device.settings.save('flapFittingSettings', settings);
    // Comes after the save, so that a save that fails keeps what was chosen.
    this.draft.forget();
  }

  setUiBlockingTime(blockingTime: number): void {
    this.draft.choose({ blockingTime });
  }

  setUiHoldOpenTime(holdOpenTime: number): void {
    this.draft.choose({ holdOpenTime });
  }

  writeSettings(): Promise<void> {
    return this.setFlapFittingSettings(this.draft.values);
  }
}
