import { makeObservable, observableRef } from 'mobx';
import { Subscription, skip } from 'rxjs';
import type { PerhapsJoinedDevice } from '@/bluetooth-mesh/client/PerhapsJoined';
import { Logger } from '@/core/logger/Logger';
import type { ConnectionPeripheral, ConnectionState } from '@/link/connection/ConnectionState';
import type { ConnectionTask } from '@/link/connection/ConnectionTask';
import { haveSameDigits, isIdentityOf, isTarget, type ScanTarget } from '@/link/scan/ScanTarget';
import { ServiceUUID } from '@/link/scan/ServiceUUID';
import { taskLoggers } from '@/link/taskLoggers';
import type { MeshDbNode } from '@/mesh/nodes/MeshDbNode';
import { PipelineTask, stateDebugDescription } from '../PipelineTask';
import type { JoiningContext } from './ProvisioningContext';

export type ProvisioningState =
  | { type: 'idle' | 'connected' | 'identifying' | 'provisioning' }
  /** After a while it may have to be woken: it falls asleep while somebody thinks of a name for it. */
  | { type: 'connecting'; wakeupMaybeRequired: boolean }
  /** With success the device is a node; the task is complete once its link has closed. */
  | { type: 'complete'; reason: 'provisioningSuccess' | 'provisioningComplete' }
  | ProvisioningFailure;

export interface ProvisioningFailure {
  type: 'error';
  reason: 'connectionError' | 'identifyingError' | 'provisioningError' | 'userCanceled';
  cause?: unknown;
}

export const provisioningStateDebugDescription: (state: ProvisioningState) => string = stateDebugDescription;

/** Milliseconds. */
export const TIME_BEFORE_WAKEUP = 5000;

const nextLogger = taskLoggers(new Logger('task:provision', { level: 'trace' }), 'prv');

/** Makes one new device a node of the active network. */
export class ProvisioningTask extends PipelineTask<ProvisioningState> {
  /** Seconds in which the device shows itself. */
  readonly identifyDuration = 5;
  peripheral: ConnectionPeripheral | null = null;
  /** What the device calls itself; for one that comes back, not always what it did before. */
  uuid: string;
  /** Of the node's first element; known from success on, like the device key. */
  nodeAddress?: number;
  /** 32 hexadecimal digits. */
  deviceKey?: string;
  private connectionTask: ConnectionTask | null = null;
  private wakeupTimer?: ReturnType<typeof setTimeout>;
  private connectionSubscription = new Subscription();
  /** The library's events name no device, so the task listens only while they can be meant for its own. */
  private eventSubscription = new Subscription();

  constructor(private readonly ctx: JoiningContext) {
    super({ type: 'idle' }, nextLogger());
    this.uuid = ctx.uuid ?? ctx.node.UUID;
    makeObservable(this, { peripheral: observableRef });
  }

  get provisioningState(): ProvisioningState {
    return this.state;
  }

  get debugDescription(): string {
    return this.describe(this.state);
  }

  /** Set if the link ended when the device had all it needs to be a node. */
  get perhapsJoined(): PerhapsJoinedDevice | undefined {
    return this.ctx.bleMeshService.perhapsJoinedDevices.find(({ uuid }) => uuid === this.uuid);
  }

  /** Does nothing while an attempt runs, or after one that succeeded. */
  start(): void {
    this.logger.debug('start');
    if (this.state.type !== 'idle' && this.state.type !== 'error') return;
    this.connectionSubscription = new Subscription();
    this.setState({ type: 'connecting', wakeupMaybeRequired: false });
    const { node, network } = this.ctx;
    const isMember = network.deviceStore.nodes.includes(node);
    if (isMember && !this.perhapsJoined) void this.connectInPlaceOf(node);
    else this.connect();
  }

  /**
   * A device of the home gets no other key while it answers under the one that it has: whoever shows what it shows may
   * be anybody. Once it has left, "Try again" finds it, should it fail to join.
   */
  private async connectInPlaceOf(node: MeshDbNode): Promise<void> {
    const attempt = this.connectionSubscription;
    const hasLeft = await this.ctx.network.deviceStore.returning.rollCall.hasLeft(node);
    if (attempt.closed) return;
    if (!hasLeft) {
      if (hasLeft === undefined) this.fail('connectionError', 'nobody knows whether the device is a member');
      else this.fail('identifyingError', 'the device is still a member');
      return;
    }
    try {
      node.backups.create();
    } catch (error) {
      this.logger.error('could not store what the device was', error);
    }
    this.connect();
  }

  private connect(): void {
    const { connectionStore } = this.ctx;
    const joined = this.perhapsJoined;
    const task = connectionStore.createTaskForTarget(
      joined ? this.targetAfterLostConfirmation(joined) : this.ctx.connectionTarget,
      'connection for provisioning',
    );
    if (!joined) task.setRequiredServiceUUID(ServiceUUID.provision, false);
    this.connectionTask = task;
    // The connection task repeats its state, which is "idle", to everybody who begins to listen.
    this.connectionSubscription.add(
      task.rxState.pipe(skip(1)).subscribe((state) => this.handleConnection(state)),
    );
    this.wakeupTimer = setTimeout(() => {
      if (this.state.type === 'connecting') this.setState({ type: 'connecting', wakeupMaybeRequired: true });
    }, TIME_BEFORE_WAKEUP);
    task.start({ isRestored: false });
  }

  retry(): void {
    this.logger.debug(`retrying while in ${this.debugDescription}`);
    this.start();
  }

  /** A device that has become a node stays one. */
  cancel(): void {
    this.logger.debug('cancel');
    if (this.state.type !== 'complete') this.fail('userCanceled');
  }

  override dispose(): void {
    super.dispose();
    this.eventSubscription.unsubscribe();
    this.releaseConnection();
  }

  protected describe(state: ProvisioningState): string {
    return provisioningStateDebugDescription(state);
  }

  /** The device as a new one or, if it took the keys, as a member of the network. */
  private targetAfterLostConfirmation({ address }: PerhapsJoinedDevice): ScanTarget {
    const { node, network, connectionTarget } = this.ctx;
    const { networkId } = network;
    return {
      type: 'find',
      find: (advertisement, peripheral, duration) => {
        if (advertisement.isProvisioningAdvertisement)
          return isTarget(connectionTarget, advertisement, peripheral, duration);
        const isMember = advertisement.isAdvertisingWithNetworkId(networkId);
        return (
          (isMember && haveSameDigits(peripheral, node)) ||
          isIdentityOf({ networkId, nodeAddress: address }, advertisement)
        );
      },
    };
  }

  private handleConnection(state: ConnectionState): void {
    if (state.type === 'connected' && this.state.type === 'connecting') this.handleLink(state.peripheral);
    if (state.type === 'idle') this.handleLinkEnd();
  }

  private handleLink(peripheral: ConnectionPeripheral): void {
    const { network, networkStore, bleMeshService, connectionStore } = this.ctx;
    const joined = this.perhapsJoined;
    networkStore.debug.addProvisioningLogPoint('connected');
    this.setState({ type: 'connected' });
    this.peripheral = peripheral;
    if (joined && peripheral.serviceUUID === ServiceUUID.proxy) {
      this.logger.info('the device has joined before');
      this.succeed(joined.address, joined.deviceKey);
      return;
    }
    if (networkStore.networkActive !== network) {
      this.logger.error('the network was closed');
      this.fail('identifyingError');
      return;
    }
    this.uuid = connectionStore.connectionManager.advertisement?.meshUUID ?? this.uuid;
    this.setState({ type: 'identifying' });
    this.listen('identifyingError');
    bleMeshService.identifyNode(network.networkKey, this.identifyDuration, this.uuid);
  }

  private listen(failure: ProvisioningFailure['reason']): void {
    const fail = (message: string) => this.fail(failure, message);
    this.eventSubscription.unsubscribe();
    this.eventSubscription = this.ctx.bleMeshService.rxProvisioningEventsShared.subscribe({
      next: (event) => {
        const { type } = this.state;
        if (event.type === 'PROVISIONING_FAILED') fail(`${type} failed on device`);
        else if (event.type === 'PROVISIONING_CAPABILITIES' && type === 'identifying') this.provision();
        // Whoever follows the task finds the device among those that have perhaps joined.
        else if (event.type === 'PROVISIONING_ADMITTED') this.setState({ type: 'provisioning' });
        else if (event.type === 'PROVISIONING_COMPLETE' && type === 'provisioning')
          this.succeed(event.data.source, event.data.deviceKey);
      },
      error: (error) => fail(error instanceof Error ? error.message : 'no more events'),
    });
  }

  /** Whatever else the device is able to do, it joins without a code. */
  private provision(): void {
    this.setState({ type: 'provisioning' });
    if (this.ctx.env.featureFlags.e2eDemoFailProvisioning) {
      this.fail('provisioningError', 'provisioning failed on device');
      return;
    }
    this.listen('provisioningError');
    this.ctx.bleMeshService.startProvisioningWithNoOOB();
  }

  private succeed(nodeAddress: number, deviceKey: string): void {
    this.eventSubscription.unsubscribe();
    this.nodeAddress = nodeAddress;
    this.deviceKey = deviceKey;
    this.setState({ type: 'complete', reason: 'provisioningSuccess' });
    if (this.peripheral) this.ctx.scanStore.scanUIController.didProvisionDevice(this.peripheral.id);
    this.connectionTask?.cancel();
  }

  private handleLinkEnd(): void {
    const { type } = this.state;
    if (type === 'idle' || type === 'error') return;
    if (type === 'complete') {
      this.releaseConnection();
      this.setState({ type: 'complete', reason: 'provisioningComplete' });
    } else {
      this.logger.error('handle connection error');
      this.fail('connectionError');
    }
  }

  private fail(reason: ProvisioningFailure['reason'], message?: string): void {
    if (message) this.logger.error(`provisioning failed: ${message}`);
    this.eventSubscription.unsubscribe();
    this.connectionTask?.cancel();
    this.releaseConnection();
    this.setState({ type: 'error', reason });
  }

  private releaseConnection(): void {
    clearTimeout(this.wakeupTimer);
    this.connectionSubscription.unsubscribe();
    this.connectionTask?.dispose();
    this.connectionTask = null;
  }
}
