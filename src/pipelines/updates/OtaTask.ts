import { action, computed, makeObservable, observable, observableRef } from 'mobx';
import type { Device } from '@/devices/model/Device';
import type { AutoOtaTask } from './AutoOtaTask';
import type { OTAStore } from './OTAStore';
import type { OtaPrepareState } from './OtaPrepareTask';
import type { UpdateProblem } from './UpdateProblem';

/** The steps of an update, as people are told them. */
export type OtaTaskState =
  | 'idle'
  | 'connecting'
  | 'requestAttention'
  | 'prepareDevice'
  | 'enterBootloader'
  | 'searching'
  | 'updateBootloader'
  | 'updateFirmware'
  | 'searchingBattery'
  | 'restoreDevice'
  | 'migrateDevice'
  | 'success'
  | 'error';

/** Why an update has ended; "idle" for no reason worth telling. */
export type OtaCompleteReason = 'idle' | 'skipped' | 'alreadyUpdated' | UpdateProblem;

const preparation: Record<OtaPrepareState['type'], OtaTaskState> = {
  idle: 'connecting',
  connecting: 'connecting',
  requestBatteryLevel: 'prepareDevice',
  requestVersion: 'prepareDevice',
  reconfigureEnocean: 'prepareDevice',
  requestBootloader: 'enterBootloader',
  skip: 'prepareDevice',
  complete: 'searching',
  error: 'error',
};

function stepOf(update: AutoOtaTask): OtaTaskState {
  const { state } = update;
  if (update.uiIsFinishMigrationCompleted) return 'success';
  switch (state.type) {
    case 'preparing': {
      const isAsleep = state.taskState.type === 'connecting' && update.ctx.node.vendorInfo.needsAttention;
      return isAsleep ? 'requestAttention' : preparation[state.taskState.type];
    }
    case 'updating':
      return update.otaUpdateTask?.updateBootloader ? 'updateBootloader' : 'updateFirmware';
    case 'verifying':
      return 'searchingBattery';
    case 'completeOta':
      return 'restoreDevice';
    case 'restoring':
      return state.taskState.type === 'provisioning' ? 'restoreDevice' : 'migrateDevice';
    case 'error':
      return 'error';
    default:
      return 'idle';
  }
}

/** One device in a list of updates. */
export class OtaTask {
  private update: AutoOtaTask | null = null;
  private isSkipped = false;

  constructor(
    readonly device: Device,
    private readonly otaStore: OTAStore,
  ) {
    makeObservable<OtaTask, 'update' | 'isSkipped'>(this, {
      update: observableRef,
      isSkipped: observable,
      state: computed,
      completeReason: computed,
      startOta: action,
      abortOta: action,
    });
  }

  get state(): OtaTaskState {
    if (this.isSkipped) return 'success';
    return this.update ? stepOf(this.update) : 'idle';
  }

  get completeReason(): OtaCompleteReason {
    const { state, update } = this;
    if (this.isSkipped) return 'skipped';
    if (state === 'success') return update?.packages.length === 0 ? 'alreadyUpdated' : 'idle';
    return update?.problem ?? 'idle';
  }

  /** Known for certain once the device has told its versions. */
  get needsBootloaderUpgrade(): boolean {
    return this.device.node.needsBootloaderUpgrade || this.update?.packages.includes('bootloader') === true;
  }

  /** From 0 to 1, for the bootloader and then again for the firmware. */
  get percent(): number {
    return this.update?.percent ?? 0;
  }

  get isComplete(): boolean {
    return this.state === 'success' || this.state === 'error';
  }

  startOta(): void {
    if (this.otaStore.updateNode(this.device.node)) this.update = this.otaStore.autoOtaTask;
  }

  onPressRetry = (): void => this.update?.retry();

  /** The device is left out. What has begun can't be stopped. */
  abortOta(): void {
    if (!this.update?.isAtWork) this.isSkipped = true;
  }
}
