import { action, computed, makeObservable, observableRef } from 'mobx';
import { type Observable, Subscription, skip } from 'rxjs';
import { Logger } from '@/core/logger/Logger';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import type { ConnectionOptions } from '@/link/connection/ConnectionTask';
import type { ScanAdvertisement } from '@/link/scan/ScanAdvertisement';
import type { ScanState } from '@/link/scan/ScanState';
import type { ScanTarget } from '@/link/scan/ScanTarget';
import type { ScanTask } from '@/link/scan/ScanTask';
import { taskLoggers } from '@/link/taskLoggers';
import type { MeshDbNode } from '@/mesh/nodes/MeshDbNode';
import type { Network } from '@/network/networks/Network';
import { PipelineTask } from '../PipelineTask';
import { AutoBindingAndSetupTask } from '../provisioning/AutoBindingAndSetupTask';
import type {
  AutoProvisioningAndBindingTask,
  AutoProvisioningState,
} from '../provisioning/AutoProvisioningAndBindingTask';
import { type AutoOtaState, autoOtaStateDebugDescription } from './AutoOtaState';
import type { OTAStoreContext } from './OTAStoreContext';
import { type OtaPrepareState, OtaPrepareTask } from './OtaPrepareTask';
import { type OtaTarget, OtaUpdateTask } from './OtaUpdateTask';
import { problemOf, type UpdateProblem } from './UpdateProblem';

export interface AutoOtaOptions {
  /** Otherwise a device that comes back as a new one is left to the caller. */
  autoProvisionAndBind: boolean;
}

export interface AutoOtaContext extends OTAStoreContext {
  node: MeshDbNode;
  network: Network;
  connectionTarget: ScanTarget;
}

const nextLogger = taskLoggers(new Logger('task:auto:ota', { level: 'trace' }), 'aot');

/** A device that has just been given firmware still advertises as before for a moment. */
export const RESTART_TIME = 2000;
const VERIFICATION_TIME = 30_000;
const THROUGH_OTHERS = { duration: 5000, retryCount: 0 };

const PHASES: readonly AutoOtaState['type'][] = [
  'preparing',
  'updating',
  'completeOta',
  'verifying',
  'restoring',
];

/** Gives a node new firmware, and what it had in the network, should it lose that. */
export class AutoOtaTask extends PipelineTask<AutoOtaState> {
  otaPrepareTask: OtaPrepareTask | null = null;
  otaUpdateTask: OtaUpdateTask | null = null;
  autoProvisioningAndBindingTask: AutoProvisioningAndBindingTask | AutoBindingAndSetupTask | null = null;
  /** What the device has been sent so far; nothing if it had the newest already. */
  packages: readonly ('bootloader' | 'firmware')[] = [];
  options: AutoOtaOptions = { autoProvisionAndBind: true };
  private scanTask: ScanTask | null = null;
  private formerVersion: string | null = null;
  /** When the update began. Since then it counts as unfinished in any case. */
  private wasSetUp = true;
  private prepareSubscription = new Subscription();
  private updateSubscription = new Subscription();
  private scanSubscription = new Subscription();
  private restoreSubscription = new Subscription();

  constructor(readonly ctx: AutoOtaContext) {
    super({ type: 'idle' }, nextLogger());
    makeObservable(this, {
      otaPrepareTask: observableRef,
      otaUpdateTask: observableRef,
      setOtaPrepareTask: action,
      setOtaUpdateTask: action,
      percent: computed,
      uiIsProcessing: computed,
      uiNeedsWakeupInstructions: computed,
      problem: computed,
    });
  }

  /** From 0 to 1, for the bootloader and then again for the firmware. */
  get percent(): number {
    return this.otaUpdateTask?.percent ?? 0;
  }

  get uiIsProcessing(): boolean {
    return PHASES.includes(this.state.type) && !this.uiIsFinishMigrationCompleted;
  }

  /** Whether the device or the phone's link is in use. A device that is left to the caller is not. */
  get isAtWork(): boolean {
    return this.uiIsProcessing && !(this.state.type === 'completeOta' && this.isLeft);
  }

  /** It has to be woken; it may also have fallen asleep before it had its configuration back. */
  get uiNeedsWakeupInstructions(): boolean {
    const isAwaited = this.isIn('preparing', 'verifying') || isOutOfSight(this.state);
    return isAwaited && this.ctx.node.vendorInfo.needsAttention === true;
  }

  /** The device may be back, but nobody has said so in time. */
  get awaitsAnswer(): boolean {
    const { node, network } = this.ctx;
    return this.state.type === 'error' && network.deviceStore.returning.isInQuestion(node);
  }

  get problem(): UpdateProblem | undefined {
    return problemOf(this.state, this.otaPrepareTask?.state);
  }

  /** Nothing of what was done can be gone on with: only a new update helps. */
  get isBeyondRetry(): boolean {
    return this.state.type === 'error' && this.state.reason === 'fatalError';
  }

  get uiIsPrepareProcessing(): boolean {
    return this.isIn('preparing');
  }

  get uiIsPrepareCompleted(): boolean {
    return this.isIn('updating', 'completeOta', 'verifying', 'restoring');
  }

  get uiIsUpdateProcessing(): boolean {
    return this.isIn('updating');
  }

  get uiIsUpdateCompleted(): boolean {
    return this.uiIsFinishMigrationProcessing;
  }

  get uiIsFinishMigrationProcessing(): boolean {
    return this.isIn('completeOta', 'verifying', 'restoring');
  }

  get uiIsFinishMigrationCompleted(): boolean {
    const { state } = this;
    return state.type === 'complete' || (state.type === 'completeOta' && state.deviceServices === 'proxy');
  }

  setOtaPrepareTask(task: OtaPrepareTask | null): void {
    this.otaPrepareTask = task;
  }

  setOtaUpdateTask(task: OtaUpdateTask | null): void {
    this.otaUpdateTask = task;
  }

  start(options = this.options): void {
    this.logger.trace('start auto ota task');
    this.options = options;
    this.ctx.network.link.disposeConnection();
    this.wasSetUp = this.ctx.node.setupComplete;
    this.ctx.node.noteFormerFirmware();
    this.prepare();
  }

  /** Continues the phase that has failed. */
  retry(): void {
    this.logger.trace('retry auto ota task');
    const { state, otaPrepareTask, otaUpdateTask, autoProvisioningAndBindingTask: restoreTask } = this;
    if (state.type !== 'error') {
      this.logger.error('should not be able to retry while not in error state');
      this.fail('fatalError');
    } else if (state.reason === 'notFoundAfterOta') this.verify();
    else if (state.reason === 'preparingError' && otaPrepareTask) otaPrepareTask.retry();
    else if (state.reason === 'updatingError' && otaUpdateTask) this.uploadAgain(otaUpdateTask);
    else if (state.reason === 'restoringError' && restoreTask && !hasEnded(restoreTask)) restoreTask.retry();
    else this.fail('fatalError');
  }

  protected describe(state: AutoOtaState): string {
    return autoOtaStateDebugDescription(state);
  }

  /** What the device still needs is up to the caller. */
  private get isLeft(): boolean {
    return !this.options.autoProvisionAndBind;
  }

  private get needsSetup(): boolean {
    return !this.wasSetUp || this.ctx.node.needsNewSetup;
  }

  private isIn(...types: AutoOtaState['type'][]): boolean {
    return types.includes(this.state.type);
  }

  private fail(reason: (AutoOtaState & { type: 'error' })['reason']): void {
    this.setState({ type: 'error', reason });
  }

  private prepare(): void {
    this.endPreparation();
    const task = new OtaPrepareTask(this.ctx);
    this.setOtaPrepareTask(task);
    this.prepareSubscription = task.rxState.subscribe((state) => this.handlePreparation(state));
    task.start();
  }

  private handlePreparation(taskState: OtaPrepareState): void {
    this.logger.trace(`handle prepare state: ${taskState.type}`);
    this.setState({ type: 'preparing', taskState });
    if (taskState.type === 'complete') {
      this.endPreparation();
      const { id, deviceType: type, macBytes, name } = taskState;
      this.upload({ id, type, macBytes, name }, this.ctx.node.needsBootloaderUpgrade);
    } else if (taskState.type === 'skip') {
      this.finish(() => this.setState({ type: 'complete' }));
    } else if (taskState.type === 'error') {
      this.logger.trace(`handle prepare error: ${taskState.reason}`);
      if (this.wasSetUp && this.packages.length === 0) this.ctx.node.backups.delete();
      // Somebody has reset the device. Without any mesh service it may still be a member.
      if (taskState.reason === 'wrongService' && taskState.advertisement.isProvisioningAdvertisement)
        this.handleNewDevice(taskState.advertisement);
      else this.fail('preparingError');
    }
  }

  private upload(otaTarget: OtaTarget, isBootloader: boolean): void {
    const what = isBootloader ? 'bootloader' : 'firmware';
    this.packages = [...this.packages, what];
    this.logger.trace(`start ${what} update`);
    this.endUpload();
    const { node } = this.ctx;
    if (!isBootloader) this.formerVersion = node.firmwareVersion;
    const task = new OtaUpdateTask({ ...this.ctx, otaTarget });
    task.setUpdateBootloader(isBootloader);
    this.setOtaUpdateTask(task);
    this.updateSubscription = task.rxState.subscribe((taskState) => {
      this.logger.trace(`handle ${what} update state: ${taskState.type}`);
      this.setState({ type: 'updating', taskState });
      if (taskState.type === 'error') this.fail('updatingError');
      if (taskState.type !== 'complete') return;
      this.logger.trace(`handle ${what} update complete`);
      if (isBootloader) {
        this.upload(otaTarget, false);
      } else {
        this.endUpload();
        this.verify();
      }
    });
    task.start();
  }

  /** After a while the device goes on with the firmware that it had. Old bootloaders can't be told from others. */
  private uploadAgain(task: OtaUpdateTask): void {
    if (this.ctx.node.needsBootloaderUpgrade) {
      task.retry();
    } else {
      this.endUpload();
      this.prepare();
    }
  }

  /** The device tells its version again when it is asked next. */
  private saveNode(): void {
    this.ctx.node.save().catch((error) => this.logger.error('could not store the version', error));
  }

  private verify(): void {
    const { node, network, scanStore } = this.ctx;
    const target = network.deviceStore.returning.targetOf(node);
    this.setState({ type: 'verifying', macBytes: target.macBytes });
    const task = scanStore.scanTaskForTarget(target, 'scan for device after ota');
    this.scanTask = task;
    this.scanSubscription = task.rxState.pipe(skip(1)).subscribe((state) => this.handleVerification(state));
    void task.start({ delay: RESTART_TIME, duration: VERIFICATION_TIME });
  }

  private handleVerification(state: ScanState): void {
    this.logger.trace(`handle scan state: ${state.type}`);
    if (state.type !== 'idle') return;
    this.scanSubscription.unsubscribe();
    this.scanTask?.dispose();
    this.scanTask = null;
    const { node, network } = this.ctx;
    if (state.reason === 'found') this.judge(state.advertisement);
    // Whoever holds the phone may have gone on. A set-up needs the device itself.
    else if (this.isLeft || this.needsSetup) this.fail('notFoundAfterOta');
    else void this.handleMember(network.link.anyNode, node.kvo_node.proxyBleAddress, THROUGH_OTHERS);
  }

  private judge(advertisement: ScanAdvertisement): void {
    this.logger.debug(`handle advertisement ${advertisement}`);
    if (advertisement.isProvisioningAdvertisement) {
      this.handleNewDevice(advertisement);
    } else if (advertisement.isProxyAdvertisement) {
      this.logger.debug('back as a member');
      void this.handleMember({ type: 'id', id: advertisement.id }, advertisement.id);
    } else if (advertisement.isDfuAdvertisement) {
      this.logger.debug('is still in dfu mode');
      // It has not taken what was sent, so the update has to be offered again.
      const { node } = this.ctx;
      if (this.formerVersion) node.setFirmwareVersion(this.formerVersion);
      this.saveNode();
      this.fail('updatingError');
    } else {
      this.fail('notFoundAfterOta');
    }
  }

  /**
   * Back as a member, as it seems: it may have joined anew with another phone, so that this one can't reach it. And
   * whoever waited for firmware under its digits has that, which may have been another device. One that answers and
   * doesn't tell its version is asked again later. A set-up asks all that, too.
   */
  private async handleMember(target: ScanTarget, id: string, options?: ConnectionOptions): Promise<void> {
    const { node } = this.ctx;
    if (!this.isLeft && !this.needsSetup) {
      if (!(await this.askVersions(target, options))) {
        this.fail('notFoundAfterOta');
        return;
      }
      if (node.needsFirmwareUpgrade) {
        // It was never touched.
        node.backups.delete();
        this.saveNode();
        this.fail('updatingError');
        return;
      }
    }
    this.finish(() => this.setState({ type: 'completeOta', deviceServices: 'proxy', id }));
  }

  /** Lets a member of the network tell its versions itself. Answers whether it still is one. */
  private async askVersions(target: ScanTarget, options?: ConnectionOptions): Promise<boolean> {
    const { node, connectionStore } = this.ctx;
    const ask = async () => {
      if (!(await runPromiseSafe(node.mesh.isAnswering()))) return false;
      await node.primaryDevice?.upkeep
        .updateVersion()
        .catch((error) => this.logger.error('the device has not told its versions', error));
      return true;
    };
    return connectionStore
      .whileConnectedTo(target, 'connection to ask for the versions', ask, options)
      .catch((error) => {
        this.logger.error('the device was not reached', error);
        return false;
      });
  }

  private handleNewDevice(advertisement: ScanAdvertisement): void {
    this.logger.debug('is provisioning advertisement');
    this.setState({ type: 'completeOta', deviceServices: 'provisioning', advertisement });
    if (!this.options.autoProvisionAndBind) return;
    const { node, provisionStore, scanStore } = this.ctx;
    const peripheral = scanStore.createPeripheral(advertisement);
    const task = provisionStore.createAutoProvisioningAndBindingTask(peripheral, node);
    if (!task) {
      this.fail('fatalError');
      return;
    }
    this.restore(task);
    // An update can wait; a device that is only half set up can't.
    task.start({ autoBindDevice: true, updatesFirst: false });
  }

  /**
   * The device is a member with new firmware. Its set-up may have been cut off, or be one of the former app, which
   * neither knew rooms nor what the new firmware can do.
   */
  private finish(complete: () => void): void {
    const { node, network, env, connectionStore, networkStore } = this.ctx;
    if (this.isLeft || !this.needsSetup) {
      this.store(node)
        // The device tells its version again when it is asked next.
        .catch((error) => this.logger.error('could not store the new version', error))
        .finally(() => {
          if (this.wasSetUp) node.backups.delete();
          complete();
        });
      return;
    }
    this.logger.trace('set the node up again');
    try {
      const backup = node.backups.create();
      const task = new AutoBindingAndSetupTask({
        backup,
        node,
        network,
        env,
        connectionStore,
        networkStore,
      });
      this.restore(task);
      task.start({ autoBindDevice: true, updatesFirst: false });
    } catch (error) {
      this.logger.error('could not set the node up again', error);
      this.fail('fatalError');
    }
  }

  private restore(task: AutoProvisioningAndBindingTask | AutoBindingAndSetupTask): void {
    this.restoreSubscription.unsubscribe();
    this.autoProvisioningAndBindingTask = task;
    const states: Observable<AutoProvisioningState> = task.rxState;
    this.restoreSubscription = states.subscribe((taskState) => {
      this.logger.trace(`handle provisioning state ${taskState.type}`);
      if (taskState.type === 'idle') return;
      this.setState({ type: 'restoring', taskState });
      if (taskState.type === 'error') this.fail('restoringError');
      if (taskState.type === 'complete') {
        this.complete(taskState.node).catch((error) => {
          this.logger.error('could not store the end', error);
          this.fail('fatalError');
        });
      }
    });
  }

  private async complete(node: MeshDbNode): Promise<void> {
    this.logger.trace('handle task complete');
    this.restoreSubscription.unsubscribe();
    this.autoProvisioningAndBindingTask?.dispose();
    this.autoProvisioningAndBindingTask = null;
    if (node.firmwareVersion === null)
      await this.askVersions({ type: 'id', id: node.kvo_node.proxyBleAddress });
    await this.store(node);
    node.backups.delete();
    this.wasSetUp = true;
    if (node.needsFirmwareUpgrade) this.fail('fatalError');
    else this.setState({ type: 'complete' });
  }

  private async store(node: MeshDbNode): Promise<void> {
    for (const device of node.devices) device.update({ lastMigration: node.firmwareVersion });
    await node.save();
    await this.ctx.network.store();
  }

  private endPreparation(): void {
    this.prepareSubscription.unsubscribe();
    this.otaPrepareTask?.dispose();
    this.setOtaPrepareTask(null);
  }

  private endUpload(): void {
    this.updateSubscription.unsubscribe();
    this.otaUpdateTask?.dispose();
    this.setOtaUpdateTask(null);
  }
}

const isOutOfSight = (state: AutoOtaState): boolean =>
  state.type === 'restoring' &&
  state.taskState.type === 'binding' &&
  state.taskState.taskState.type === 'connecting' &&
  state.taskState.taskState.wakeupMaybeRequired;

const hasEnded = ({ state }: { state: AutoProvisioningState }): boolean =>
  state.type === 'error' && state.reason === 'fatalError';
