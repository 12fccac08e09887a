/*
 * Keeps a network's connection and passes access messages in both directions. connect creates a
 * task, follows its state and tells the task scheduler when the connection comes and goes;
 * disconnect and disposeConnection take that apart again. Messages leave through MeshService, or
 * in demo mode through the mesh library, whose answer is fed into handleMeshMessage as if the node
 * had sent it. Sending returns an effect, so nothing happens until a caller runs it and provides
 * MeshService. Once the network's storage is closed, received messages are dropped and sends
 * through the service fail.
 */
import { Effect } from 'effect';
import { action, computed, makeObservable, observableRef, reaction } from 'mobx';
import type { Subscription } from 'rxjs';
import type { AccessMessage } from '@/bluetooth-mesh/messages/AccessMessage';
import type { Bytes } from '@/bluetooth-mesh/values/bytes';
import { MeshService } from '@/core/services/MeshService';
import { MeshMissingResponseError, MeshSendTimeoutError } from '@/core/services/meshErrors';
import type { ConnectionTask } from '@/link/connection/ConnectionTask';
import type { ScanTarget } from '@/link/scan/ScanTarget';
import { encodeAddress } from '@/mesh/formats/addressText';
import { NetworkModel } from './NetworkModel';
import type { NetworkTaskScheduler } from './NetworkTaskScheduler';

type Sending<Failure> = Effect.Effect<void, Failure, MeshService>;

/** The network's one connection, and all messages that leave or reach its nodes. */
export abstract class NetworkLink extends NetworkModel {
  /**
   * Null when there is no connection to keep. connect relies on this to tell a retry from a first
   * start, so it must be cleared together with the subscription.
   */
  uiConnectionTask: ConnectionTask | null = null;
  /**
   * Holds the listener on the task's state and also the reaction to the phone's readiness, so one
   * unsubscribe ends both.
   */
  private connectionSubscription: Subscription | null = null;

  abstract readonly networkTaskScheduler: NetworkTaskScheduler;

  constructor(...parameters: ConstructorParameters<typeof NetworkModel>) {
    super(...parameters);
    makeObservable<NetworkLink, 'setConnectionTask'>(this, {
      uiConnectionTask: observableRef,
      isNetworkConnecting: computed,
      isNetworkConnected: computed,
      setConnectionTask: action,
    });
  }

  get isNetworkConnecting(): boolean {
    const type = this.uiConnectionTask?.connectionState.type;
    return type === 'connecting' || type === 'scanning';
  }

  get isNetworkConnected(): boolean {
    const { isBleAvailable } = this.ctx.networkStore.connectionStore;
    // Bluetooth is checked as well as the task: with Bluetooth unavailable the answer is false
    // even if the task's state still reads connected.
    return isBleAvailable && this.uiConnectionTask?.connectionState.type === 'connected';
  }

  /** Nothing of what the phone's owner can switch off is missing. */
  private get isPhoneReady(): boolean {
    const { connectionStore, ctx } = this.ctx.networkStore;
    return connectionStore.isBleAvailable && ctx.permissionsStore.isBleMeshPermissionsGranted;
  }

  /** Through any of its nodes, unless a target names one. A connection that exists already is only retried. */
  connect(target?: ScanTarget, reason = 'connect to network'): void {
    this.logger.trace('connect network', this.id);
    if (this.uiConnectionTask) {
      this.uiConnectionTask.retry();
      return;
    }
    const { nodes } = this.deviceStore;
    // Applies to a named target too: a network without nodes gets no task, and a later call starts
    // from the beginning.
    if (nodes.length === 0) {
      this.logger.trace('no nodes to connect to');
      return;
    }
    this.logger.debug('Connecting to devices');
    const nodeAddresses = nodes.map(({ meshAddress }) => meshAddress.asNumber);
    const task = this.ctx.networkStore.connectionStore.createTaskForTarget(
      target ?? { type: 'network', networkId: this.networkId, nodeAddresses },
      reason,
    );
    this.setConnectionTask(task);
    // Remembers the last state so that the scheduler hears of changes alone. The states scanning,
    // connected, connected, scanning lead to one networkConnected and one networkDisconnected.
    let wasConnected = false;
    this.connectionSubscription = task.rxState.subscribe(({ type }) => {
      const isConnected = type === 'connected';
      if (isConnected && !wasConnected) this.networkTaskScheduler.networkConnected();
      if (!isConnected && wasConnected) this.networkTaskScheduler.networkDisconnected();
      wasConnected = isConnected;
    });
    // A reaction runs when its value changes, not at the start. The task is therefore retried when
    // the phone becomes ready, for instance when Bluetooth is switched on, but not when it stops
    // being ready.
    this.connectionSubscription.add(
      reaction(
        () => this.isPhoneReady,
        (isReady) => isReady && task.retry(),
      ),
    );
    // Started last, so that the listeners above are in place for the first state it reports.
    task.start();
  }

  disconnect(): void {
    // Called whether or not a connection was up, so the scheduler has to cope with
    // networkDisconnected without a networkConnected before it.
    this.networkTaskScheduler.networkDisconnected();
    this.logger.trace('disconnect network');
    this.uiConnectionTask?.cancel();
    this.disposeConnection();
  }

  /** Leaves the connection to whoever opens the next one. */
  disposeConnection(): void {
    this.logger.trace('dispose connection');
    // Unsubscribed before the task is disposed, so that nothing the task reports while ending
    // reaches the scheduler.
    this.connectionSubscription?.unsubscribe();
    this.connectionSubscription = null;
    this.uiConnectionTask?.dispose();
    this.setConnectionTask(null);
  }

  /** Ends when the message has left the phone. Its answer comes to the node as a received message. */
  meshSendAccessMessage(
    message: AccessMessage,
    destination: number,
    useDeviceKey = false,
    key: Bytes = this.applicationKey.raw,
  ): Sending<MeshSendTimeoutError | MeshMissingResponseError> {
    const { opcode } = message;
    this.logger.verbose('send access message', {
      type: opcode.debugDescription,
      destination: encodeAddress(destination),
      opcode: opcode.value.toString(16),
    });
    // With real nodes the effect is done once the service has sent the message. In demo mode the
    // answer arrives within the same effect, and its absence is a failure.
    if (!this.demoMode) return this.send(message, destination, useDeviceKey, key);
    return this.sendToDemo(message, destination, useDeviceKey, key).pipe(
      Effect.flatMap((answer) => {
        if (!answer) return Effect.fail(new MeshMissingResponseError());
        // The answer must carry the address that was written to: handleMeshMessage ignores
        // messages without a source and finds the node by it.
        answer.source = this.ctx.meshService.MeshAddress.fromNumber(destination);
        return Effect.sync(() => this.handleMeshMessage(answer));
      }),
    );
  }

  /** For messages that have no answer. */
  meshSendAccessMessageUnacknowledged(
    message: AccessMessage,
    destination: number,
    useDeviceKey = false,
    key: Bytes = this.applicationKey.raw,
  ): Sending<MeshSendTimeoutError> {
    // A demo answer, if there is one, is thrown away, so a missing one is no failure here.
    return this.demoMode
      ? Effect.asVoid(this.sendToDemo(message, destination, useDeviceKey, key))
      : this.send(message, destination, useDeviceKey, key);
  }

  /** Hands a message to the node that it came from. */
  handleMeshMessage(message: AccessMessage): void {
    if (!message.source || this.storage.isClosed) return;
    const source = message.source.asNumber;
    const { nodes, admission } = this.deviceStore;
    // A node that is just being admitted is looked up as well, so that its answers reach it during
    // provisioning.
    const candidates = admission.provisioningNode ? [...nodes, admission.provisioningNode] : nodes;
    const owner = candidates.find(({ meshAddress: { asNumber: first }, elements }) => {
      // A node owns one address per element, counted from its first. With first address 10 and
      // three elements it owns 10, 11 and 12, but not 13. The separate test for the first address
      // also finds a node whose list of elements is empty.
      return source === first || (source > first && source < first + elements.length);
    });
    if (owner) owner.handleMeshMessage(source, message);
    else this.logger.error('received access message from unknown node', encodeAddress(source));
  }

  private setConnectionTask(task: ConnectionTask | null): void {
    this.uiConnectionTask = task;
  }

  private send(
    { opcode, payload }: AccessMessage,
    destination: number,
    useDeviceKey: boolean,
    key: Bytes,
  ): Sending<MeshSendTimeoutError> {
    // Another network has the phone's connection by now.
    if (this.storage.isClosed) return Effect.fail(new MeshSendTimeoutError());
    // The service comes from the effect's environment, so whoever runs the effect must provide it.
    // The key is passed as a plain array of numbers.
    return Effect.flatMap(MeshService, (service) =>
      service.send(destination, opcode.value, payload, useDeviceKey, Array.from(key)),
    );
  }

  private sendToDemo(message: AccessMessage, destination: number, useDeviceKey: boolean, key: Bytes) {
    // Effect.promise treats a rejection as a defect, not as a typed failure, so callers that
    // handle the declared errors won't catch one from the library.
    return Effect.promise(() =>
      this.bleMeshLibrary.sendAccessMessage(message, destination, useDeviceKey, key),
    );
  }
}
