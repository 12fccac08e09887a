import { action, computed, makeObservable, observable, observableRef } from 'mobx';
import { BehaviorSubject, Subscription, skip } from 'rxjs';
import { Logger } from '@/core/logger/Logger';
import { ServiceUUID } from '@/link/scan/ServiceUUID';
import type { ScanAdvertisement } from '../scan/ScanAdvertisement';
import type { ScanState } from '../scan/ScanState';
import type { ScanStore } from '../scan/ScanStore';
import { haveSameDigits, isIdentityOf, isMemberOf, type ScanTarget } from '../scan/ScanTarget';
import type { ScanOptions, ScanTask } from '../scan/ScanTask';
import { taskLoggers } from '../taskLoggers';
import { type ConnectionManager, DISCONNECTING } from './ConnectionManager';
import {
  type ConnectionPeripheral,
  type ConnectionState,
  connectionStateDebugDescription,
} from './ConnectionState';
import type { ProxyChoice } from './ProxyChoice';
import { Retries, type RetryOptions } from './Retries';

export interface ConnectionOptions
  extends RetryOptions,
    Pick<ScanOptions, 'includeConnected' | 'includeHeard' | 'duration'> {
  /** Milliseconds from a connect request until the task gives up. */
  timeout?: number;
  /** Milliseconds added to `timeout`. */
  delayConnection?: number;
}

interface ConnectionTaskContext {
  connectionManager: ConnectionManager;
  scanStore: Pick<ScanStore, 'scanTaskForTarget'>;
  proxies: ProxyChoice;
}

const nextLogger = taskLoggers(new Logger('task:connection', { level: 'debug' }), 'con');

const DEFAULT_TIMEOUT = 30_000;

/**
 * Brings the phone's one connection to a target and keeps it there as long as the retries last. Its owner
 * follows the states and disposes the task, which leaves the connection to the next one; `cancel` ends it.
 */
export class ConnectionTask {
  connectionState: ConnectionState = { type: 'idle', reason: 'unknown' };
  isCancled = false;
  readonly rxState = new BehaviorSubject<ConnectionState>(this.connectionState);
  private connectionOptions: ConnectionOptions = {};
  private readonly retries: Retries;
  /** The device that the task has asked for. */
  private wantedId = '';
  /** In which it has asked for the connection, or found it there; nothing while it searches. */
  private turn?: number;
  private requiredServiceUUID?: string;
  private scanTask?: ScanTask;
  private scanSubscription = new Subscription();
  private readonly managerSubscription = new Subscription();
  private timer?: ReturnType<typeof setTimeout>;
  private readonly logger = nextLogger();

  constructor(
    private readonly ctx: ConnectionTaskContext,
    public scanTarget: ScanTarget,
    description: string,
  ) {
    makeObservable<ConnectionTask, 'setState'>(this, {
      connectionState: observableRef,
      isCancled: observable,
      problem: computed,
      setCancled: action,
      overwriteState: action,
      setState: action,
    });
    this.retries = new Retries(ctx.proxies);
    this.logger.debug(`created: ${description}`);
  }

  /** Why there is no connection, as a word for whoever explains it; nothing while the task is at work. */
  get problem() {
    const { connectionState: state } = this;
    if (state.type !== 'idle' || state.reason === 'unknown') return undefined;
    return state.reason === 'scanError' ? state.cause.reason : state.reason;
  }

  /** Somebody was there to be connected to. */
  get hasAsked(): boolean {
    return this.wantedId !== '';
  }

  /** Somebody else has taken the connection, or the phone needs it no more. */
  get isReplaced(): boolean {
    return this.turn !== undefined && this.turn !== this.ctx.connectionManager.turn;
  }

  /** Found with another service, the device ends the task, or the scan passes over it and goes on. */
  setRequiredServiceUUID(serviceUUID: string, failIfMismatch = true): void {
    if (failIfMismatch) this.requiredServiceUUID = serviceUUID;
    else this.scanTarget = { ...this.scanTarget, serviceUUID };
  }

  /** Takes over the current connection if it fits. Called once. */
  start(options: ConnectionOptions = {}): void {
    const { connectionManager } = this.ctx;
    this.logger.info(`start: ${this.scanTarget.type}`, options);
    this.connectionOptions = options;
    this.retries.options = options;
    this.managerSubscription.add(
      connectionManager.rxState.pipe(skip(1)).subscribe((state) => this.handleManagerState(state)),
    );
    const { state, advertisement } = connectionManager;
    if (state.type !== 'connecting' && state.type !== 'connected') {
      this.scan();
    } else if (
      !connectionManager.isDisconnecting &&
      isConnectedTarget(this.scanTarget, state.peripheral, advertisement)
    ) {
      this.turn = connectionManager.takeTurn();
      this.setState(state);
    } else {
      this.setState({ type: 'disconnecting', peripheral: state.peripheral, reason: 'wrongTarget' });
      this.turn = connectionManager.takeTurn();
      connectionManager.disconnectAsync(this.turn);
    }
  }

  /** Looks for the target again, with all retries, after the task has given up. */
  retry(): void {
    if (this.connectionState.type !== 'idle') return;
    this.retries.renew();
    this.scan();
  }

  /** Ends the connection, too, if the task has one. A task that is still looking publishes nothing more. */
  cancel(): void {
    this.setCancled(true);
    this.endScan();
    clearTimeout(this.timer);
    const { connectionState: state, turn } = this;
    const isSearching = state.type === 'scanning' && turn === undefined;
    if (state.type === 'idle' || isSearching) return;
    if (state.type !== 'scanning')
      this.setState({ type: 'disconnecting', peripheral: state.peripheral, reason: 'cancel' });
    this.ctx.connectionManager.disconnectAsync(turn);
  }

  /** Leaves the connection as it is. */
  dispose(): void {
    this.rxState.complete();
    this.managerSubscription.unsubscribe();
    this.endScan();
    clearTimeout(this.timer);
    this.turn = undefined;
  }

  /** A cancelled task lets a lost connection go. */
  setCancled(isCanceled: boolean): void {
    this.isCancled = isCanceled;
  }

  resumeWithState(state: ConnectionState): void {
    this.overwriteState(state);
    this.retries.renew();
    this.retry();
  }

  /** Tells nobody who follows `rxState`. */
  overwriteState(state: ConnectionState): void {
    this.connectionState = state;
  }

  setDisableReconnection(): void {
    this.retries.options = { ...this.retries.options, retryCount: 0 };
  }

  /** Hears of every connection of the phone, whoever asked for it. */
  private handleManagerState(state: ConnectionState): void {
    if (this.isOfOthers(state)) return;
    if (state.type === 'connected') {
      clearTimeout(this.timer);
      this.retries.noteConnection(state.peripheral);
    }
    if (state.type === 'idle') this.handleEnd(state);
    else this.setState(state);
  }

  /** While the task searches, others may use their connection; so they may once they have taken it from the task. */
  private isOfOthers(state: ConnectionState): boolean {
    const { type } = this.connectionState;
    if (type === 'idle') return this.isReplaced;
    if (type !== 'scanning') return false;
    const isAwaited = this.turn !== undefined && !this.isReplaced;
    return !(isAwaited && 'peripheral' in state && state.peripheral.id === this.wantedId);
  }

  private handleEnd(end: ConnectionState & { type: 'idle' }): void {
    const { connectionState: state, scanTarget, retries } = this;
    const isOther =
      end.reason === 'disconnect' &&
      state.type === 'connected' &&
      state.peripheral.id !== end.lastPeripheral.id;
    if (isOther) return;
    // Whoever was connected looks for his connection again.
    if (this.isReplaced && !this.isCancled && state.type !== 'connected') {
      this.setState({ type: 'idle', reason: 'error' });
      return;
    }
    if (state.type === 'connected') retries.noteLoss(state.peripheral.id, scanTarget);
    else if (state.type !== 'disconnecting') retries.noteFailure(this.wantedId);
    if (this.isCancled) {
      this.setState({ type: 'idle', reason: 'unknown' });
      this.managerSubscription.unsubscribe();
    } else if (state.type === 'disconnecting' || retries.useNext(scanTarget, state)) {
      this.scan();
    } else {
      this.setState({ type: 'idle', reason: 'error' });
    }
  }

  private scan(): void {
    this.endScan();
    this.turn = undefined;
    const { scanTarget, isHeardEnough } = this.retries.searchFor(this.scanTarget);
    // Whoever was chosen from a list is known.
    const { includeConnected, includeHeard = scanTarget.type === 'id', duration } = this.connectionOptions;
    const scanTask = this.ctx.scanStore.scanTaskForTarget(scanTarget, 'scan task for connection task');
    const subscription = new Subscription();
    this.scanTask = scanTask;
    this.scanSubscription = subscription;
    this.setState({ type: 'scanning', taskState: scanTask.scanState });
    subscription.add(scanTask.rxState.pipe(skip(1)).subscribe((state) => this.handleScanState(state)));
    scanTask.start({ includeConnected, includeHeard: includeHeard && isHeardEnough, duration });
  }

  private endScan(): void {
    this.scanSubscription.unsubscribe();
    this.scanTask?.dispose();
  }

  private handleScanState(taskState: ScanState): void {
    this.setState({ type: 'scanning', taskState });
    const wasCancelledMeanwhile = this.scanSubscription.closed;
    if (taskState.type === 'scanning' || wasCancelledMeanwhile) return;
    this.endScan();
    switch (taskState.reason) {
      case 'found':
        this.handleFound(taskState.advertisement);
        break;
      case 'skipped':
        this.connect(taskState.id);
        break;
      case 'timeout':
      case 'unknown':
        this.setState({ type: 'idle', reason: taskState.reason });
        break;
      default:
        this.setState({ type: 'idle', reason: 'scanError', cause: taskState });
    }
  }

  private handleFound(advertisement: ScanAdvertisement): void {
    const { requiredServiceUUID } = this;
    if (requiredServiceUUID && advertisement.serviceUUID !== requiredServiceUUID) {
      this.setState({ type: 'idle', reason: 'wrongService', advertisement });
    } else {
      this.connect(advertisement.id, advertisement);
    }
  }

  private connect(id: string, advertisement?: ScanAdvertisement): void {
    const { connectionManager } = this.ctx;
    const { timeout = DEFAULT_TIMEOUT, delayConnection = 0 } = this.connectionOptions;
    const turn = connectionManager.takeTurn();
    this.wantedId = id;
    this.turn = turn;
    clearTimeout(this.timer);
    this.timer = setTimeout(() => {
      connectionManager.disconnectAsync(turn);
      // The end of the connection is a failure like others, after which another proxy has its turn.
      if (this.scanTarget.type !== 'network') this.setState({ type: 'idle', reason: 'timeout' });
    }, timeout + delayConnection);
    connectionManager.connectAsync(id, advertisement, turn).catch((reason) => {
      // The manager's states tell the outcome, but nothing of a connection that was called off before it began.
      const wasNotBegun = reason === DISCONNECTING && this.connectionState.type === 'scanning';
      if (wasNotBegun && this.turn === turn && !this.isCancled)
        this.handleEnd({ type: 'idle', reason: 'error' });
    });
  }

  private setState(state: ConnectionState): void {
    const change = [this.connectionState, state].map(connectionStateDebugDescription).join(' -> ');
    this.logger.info(`set state: ${change}`);
    // A task that has given up must not end somebody else's connection later.
    if (state.type === 'idle') clearTimeout(this.timer);
    this.connectionState = state;
    this.rxState.next(state);
  }
}

function isConnectedTarget(
  target: ScanTarget,
  peripheral: ConnectionPeripheral,
  advertisement: ScanAdvertisement | undefined,
): boolean {
  switch (target.type) {
    case 'id':
      return peripheral.id === target.id;
    case 'node':
      return (
        peripheral.serviceUUID === ServiceUUID.proxy &&
        (haveSameDigits(peripheral, target) ||
          (advertisement !== undefined && isIdentityOf(target, advertisement)))
      );
    case 'network':
      return (
        peripheral.serviceUUID === ServiceUUID.proxy && (!advertisement || isMemberOf(target, advertisement))
      );
    default:
      return false;
  }
}
