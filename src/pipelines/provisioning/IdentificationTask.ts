/*
 * Connects to a new device and invites it, so that it draws attention for a limited time and tells
 * its capabilities. States of the link drive the first part and shared provisioning events the
 * second; both end in one state that people can follow. The task is good for a single run:
 * releasing it closes its subscriptions for good and disposes of the connection task it was given.
 */
import { computed, makeObservable } from 'mobx';
import { Subscription } from 'rxjs';
import type { BleMeshLibrary } from '@/bluetooth-mesh/BleMeshLibrary';
import type { ProvisioningEvent } from '@/bluetooth-mesh/client/events';
import { Logger } from '@/core/logger/Logger';
import type { ConnectionPeripheral, ConnectionState } from '@/link/connection/ConnectionState';
import type { ConnectionTask } from '@/link/connection/ConnectionTask';
import { taskLoggers } from '@/link/taskLoggers';
import type { MeshDbNode } from '@/mesh/nodes/MeshDbNode';
import { PipelineTask } from '../PipelineTask';

/**
 * Taken from the event type, so it follows that definition when it changes.
 */
type Capabilities = Extract<ProvisioningEvent, { type: 'PROVISIONING_CAPABILITIES' }>['data'];

export type IdentificationState =
  /** Also while the link is being made. */
  | { type: 'idle' | 'connecting' | 'canceled' }
  | { type: 'inviting'; peripheral: ConnectionPeripheral }
  | { type: 'identified'; peripheral: ConnectionPeripheral; capabilities: Capabilities }
  | { type: 'error'; reason: 'connectionError' | 'identifyingError' };

interface IdentificationContext {
  node: Pick<MeshDbNode, 'UUID'>;
  /** To the peripheral with the id of its target. */
  connectionTask: ConnectionTask;
  networkKey: string;
  bleMeshService: Pick<BleMeshLibrary, 'identifyNode' | 'rxProvisioningEventsShared'>;
}

const nextLogger = taskLoggers(new Logger('task:invitation', { level: 'trace' }), 'invitation');

/**
 * Longer wishes are cut down in the constructor: 90 becomes 60, while 20 stays 20.
 */
const LONGEST_ATTENTION = 60;
/**
 * Leaves out idle, so isRunning is false while the link is still being made after the fallback to
 * idle.
 */
const RUNNING: readonly string[] = ['connecting', 'inviting', 'identified'];
/**
 * Reasons for an idle link that count as failure even before the device was invited.
 */
const FAILED: readonly string[] = ['error', 'timeout', 'scanError'];

/** Lets a new device show itself, so that people see which one it is before they add it. */
export class IdentificationTask extends PipelineTask<IdentificationState> {
  readonly attentionTime: number;
  private connectionSubscription = new Subscription();
  /**
   * Empty until invite replaces it, so that release can unsubscribe at any time.
   */
  private eventSubscription = new Subscription();

  constructor(
    private readonly ctx: IdentificationContext,
    attentionSeconds = 0,
  ) {
    super({ type: 'idle' }, nextLogger());
    this.attentionTime = Math.min(attentionSeconds, LONGEST_ATTENTION);
    makeObservable(this, { isRunning: computed });
  }

  get isRunning(): boolean {
    return RUNNING.includes(this.state.type);
  }

  /**
   * Null if the connection task looks for its device by something other than an id.
   */
  get peripheralId(): string | null {
    const { scanTarget } = this.ctx.connectionTask;
    return scanTarget.type === 'id' ? scanTarget.id : null;
  }

  get debugDescription(): string {
    return this.state.type;
  }

  start(): void {
    this.logger.debug(`continue while in ${this.state.type}`);
    const { connectionTask } = this.ctx;
    this.setState({ type: 'connecting' });
    // Subscribed before the link starts, because its idle state takes this task from connecting to
    // idle, and only from idle does a connection lead to an invitation.
    this.connectionSubscription.add(
      connectionTask.rxState.subscribe((state) => this.handleConnection(state)),
    );
    connectionTask.start({ isRestored: false });
  }

  /** Ends the link as well, whether it is open or being made. */
  cancel(): void {
    this.logger.debug(`cancel while in ${this.state.type}`);
    this.end({ type: 'canceled' });
  }

  protected describe({ type }: IdentificationState): string {
    return type;
  }

  private handleConnection(connection: ConnectionState): void {
    const { type } = this.state;
    if (connection.type === 'connected' && type === 'idle') this.invite(connection.peripheral);
    if (connection.type !== 'idle') return;
    // The first idle after the start is just the link at rest. Later, while this task is idle
    // itself, only a failed reason is an error; once the device is being invited or is identified,
    // any end of the link is one.
    if (type === 'connecting') this.setState({ type: 'idle' });
    else if (type !== 'idle' || FAILED.includes(connection.reason)) this.handleConnectionError();
  }

  private invite(peripheral: ConnectionPeripheral): void {
    this.logger.debug('send invite');
    const { bleMeshService, networkKey, node } = this.ctx;
    const fail = () => {
      this.logger.error('provisioning failed');
      this.end({ type: 'error', reason: 'identifyingError' });
    };
    this.setState({ type: 'inviting', peripheral });
    // Listens before the invitation goes out, so that a quick answer isn't missed.
    this.eventSubscription = bleMeshService.rxProvisioningEventsShared.subscribe({
      next: (event) => {
        if (event.type === 'PROVISIONING_FAILED') fail();
        // Capabilities count only as the answer to a pending invitation, whereas a failure also
        // ends one that has already been identified.
        if (event.type === 'PROVISIONING_CAPABILITIES' && this.state.type === 'inviting')
          this.setState({ type: 'identified', peripheral, capabilities: event.data });
      },
      error: fail,
    });
    bleMeshService.identifyNode(networkKey, this.attentionTime, node.UUID);
  }

  /**
   * The link has ended by itself, so there is nothing to cancel, only to release.
   */
  private handleConnectionError(): void {
    if (this.state.type === 'error') return;
    this.logger.error('handle connection error');
    this.release();
    this.setState({ type: 'error', reason: 'connectionError' });
  }

  private end(state: IdentificationState): void {
    // Once released, the link is no longer this task's to cancel; a cancel after an error only
    // changes the state.
    if (!this.connectionSubscription.closed) this.ctx.connectionTask.cancel();
    this.release();
    // Set last, so it stands even if canceling the link has just reported a connection error.
    this.setState(state);
  }

  private release(): void {
    this.connectionSubscription.unsubscribe();
    this.eventSubscription.unsubscribe();
    this.ctx.connectionTask.dispose();
  }
}
