import { Effect } from 'effect';
import { action, computed, makeObservable, observableRef, reaction } from 'mobx';
import type { Subscription } from 'rxjs';
import type { Wish } from '@/bluetooth-mesh/client/Turns';
import type { AccessMessage } from '@/bluetooth-mesh/messages/AccessMessage';
import type { Bytes, Payload } from '@/bluetooth-mesh/values/bytes';
import { MeshAddress } from '@/bluetooth-mesh/values/MeshAddress';
import { MeshService } from '@/core/services/MeshService';
import { MeshMissingResponseError, MeshSendTimeoutError } from '@/core/services/meshErrors';
import type { Device } from '@/devices/model/Device';
import type { ConnectionTask } from '@/link/connection/ConnectionTask';
import type { ScanTarget } from '@/link/scan/ScanTarget';
import { encodeAddress } from '@/mesh/formats/addressText';
import { isCommand, type Order } from '@/mesh/messages/Command';
import type { Request } from '@/mesh/nodes/NodeMesh';
import type { Network } from '../networks/Network';
import { LinkContact } from './LinkContact';
import { UnheardOrders } from './UnheardOrders';

type Sending<Failure> = Effect.Effect<void, Failure, MeshService>;

/** Milliseconds. */
const PAUSE_AFTER_SEARCH = 20_000;

/** The network's one connection, the way of commands and questions to its nodes, and of what these say. */
export class NetworkLink {
  uiConnectionTask: ConnectionTask | null = null;
  readonly contact: LinkContact;
  private readonly unheard: UnheardOrders;
  private connectionSubscription: Subscription | null = null;
  private nextSearch?: ReturnType<typeof setTimeout>;
  /** There while others have the lamp: whether the network is to be connected afterwards. */
  private rest: { isWanted: boolean } | undefined;
  /** How often that was so. What somebody was to be told before is outdated afterwards. */
  releases = 0;

  constructor(private readonly network: Network) {
    this.contact = new LinkContact(network);
    this.unheard = new UnheardOrders(network);
    makeObservable<NetworkLink, 'setConnectionTask'>(this, {
      uiConnectionTask: observableRef,
      isConnecting: computed,
      isConnected: computed,
      setConnectionTask: action,
    });
  }

  get isConnecting(): boolean {
    const type = this.uiConnectionTask?.connectionState.type;
    return type === 'connecting' || type === 'scanning';
  }

  get isConnected(): boolean {
    const { isBleAvailable } = this.network.ctx.networkStore.connectionStore;
    return isBleAvailable && this.uiConnectionTask?.connectionState.type === 'connected';
  }

  /** Each leads to all others. */
  get anyNode(): ScanTarget {
    const { networkId, deviceStore } = this.network;
    const nodeAddresses = deviceStore.nodes.map(({ meshAddress }) => meshAddress.asNumber);
    return { type: 'network', networkId, nodeAddresses };
  }

  /** Nothing of what the phone's owner can switch off is missing. */
  private get isPhoneReady(): boolean {
    const { connectionStore, ctx } = this.network.ctx.networkStore;
    return connectionStore.isBleAvailable && ctx.permissionsStore.isBleMeshPermissionsGranted;
  }

  /**
   * Through any of its nodes, unless a target names one, for as long as that can be reached. A connection that exists
   * already is only retried.
   */
  connect(target?: ScanTarget, reason = 'connect to network'): void {
    const { id, logger, deviceStore, networkTaskScheduler } = this.network;
    logger.trace('connect network', id);
    if (this.network.isClosed) return;
    if (this.rest) {
      this.rest.isWanted = true;
      return;
    }
    if (this.uiConnectionTask) {
      this.uiConnectionTask.retry();
      return;
    }
    const { nodes } = deviceStore;
    if (nodes.length === 0) {
      logger.trace('no nodes to connect to');
      return;
    }
    logger.debug('Connecting to devices');
    const { anyNode } = this;
    const { connectionStore } = this.network.ctx.networkStore;
    const { connectionManager } = connectionStore;
    const task = connectionStore.createTaskForTarget(target ?? anyNode, reason);
    this.setConnectionTask(task);
    let wasConnected = false;
    let turn = 0;
    this.connectionSubscription = task.rxState.subscribe(({ type }) => {
      const isConnected = type === 'connected';
      if (isConnected && !wasConnected) {
        turn = connectionManager.turn;
        this.begin();
      }
      if (!isConnected && wasConnected) {
        // Otherwise the phone needs its connection for somebody else.
        const isLost = turn === connectionManager.turn;
        if (isLost) this.unheard.noteLoss();
        else this.unheard.forget();
        networkTaskScheduler.networkDisconnected();
      }
      wasConnected = isConnected;
      const isWithoutTarget = task.problem !== undefined && task.scanTarget !== anyNode;
      if (isConnected || isWithoutTarget) task.scanTarget = anyNode;
      if (isWithoutTarget) task.retry();
      else if (task.problem !== undefined) this.lookAgain(task);
    });
    this.connectionSubscription.add(
      reaction(
        () => this.isPhoneReady,
        (isReady) => isReady && task.retry(),
      ),
    );
    task.start();
  }

  /** What people have told the home in vain comes before the app's own questions. */
  private begin(): void {
    const { networkTaskScheduler } = this.network;
    const repetition = this.unheard.noteLink();
    if (!repetition) {
      networkTaskScheduler.networkConnected();
      return;
    }
    const { uiConnectionTask } = this;
    this.contact.precedence = repetition.then(() => {
      if (this.isConnected && this.uiConnectionTask === uiConnectionTask)
        networkTaskScheduler.networkConnected();
    });
  }

  /** Lamps get their power back, too, while somebody looks at them. */
  private lookAgain(task: ConnectionTask): void {
    clearTimeout(this.nextSearch);
    this.nextSearch = setTimeout(() => {
      const isWanted = this.isPhoneReady && this.network.networkTaskScheduler.states.isWanted;
      if (isWanted) task.retry();
    }, PAUSE_AFTER_SEARCH);
  }

  /** The one that the phone is connected to is no member any more, or hangs. The phone itself would learn that late, or never. */
  async changeProxy(): Promise<void> {
    const { connectionManager } = this.network.ctx.networkStore.connectionStore;
    await connectionManager.disconnectAsync(connectionManager.turn);
  }

  /** Lets others connect to the lamp through which this phone has reached the network. */
  release(): void {
    if (this.rest) return;
    this.rest = { isWanted: this.uiConnectionTask !== null };
    this.releases += 1;
    for (const { mesh } of this.network.deviceStore.nodes) mesh.replaceCommand();
    if (this.uiConnectionTask) this.disconnect();
  }

  /** Whoever comes back to the app may have come home, and shouldn't have to ask for the connection. */
  resume(): void {
    const { rest } = this;
    this.rest = undefined;
    if (rest?.isWanted) this.connect();
    // Phones hold up an app that nobody sees: a search whose time is over by now has to end first.
    setTimeout(() => this.uiConnectionTask?.retry());
  }

  disconnect(): void {
    this.network.networkTaskScheduler.networkDisconnected();
    this.network.logger.trace('disconnect network');
    this.unheard.forget();
    this.uiConnectionTask?.cancel();
    this.disposeConnection();
  }

  /** Leaves the connection to whoever opens the next one. */
  disposeConnection(): void {
    this.network.logger.trace('dispose connection');
    this.connectionSubscription?.unsubscribe();
    this.connectionSubscription = null;
    clearTimeout(this.nextSearch);
    this.uiConnectionTask?.dispose();
    this.setConnectionTask(null);
  }

  /** Ends when the message has left the phone. Its answer comes to the node as a received message. */
  send(
    request: Request,
    destination: number,
    useDeviceKey = false,
    key: Bytes = this.network.applicationKey.raw,
    wish: Wish = {},
  ): Sending<MeshSendTimeoutError | MeshMissingResponseError> {
    const message = typeof request === 'function' ? request() : request;
    const payload = typeof request === 'function' ? () => request().payload : message.payload;
    const { opcode } = message;
    this.network.logger.verbose('send access message', {
      type: opcode.debugDescription,
      destination: encodeAddress(destination),
      opcode: opcode.value.toString(16),
    });
    if (!this.network.demoMode)
      return this.sendToMesh(opcode.value, payload, destination, useDeviceKey, key, wish);
    const { bleMeshLibrary } = this.network;
    return Effect.promise(() => {
      wish.begun?.();
      return bleMeshLibrary.sendAccessMessage(message, destination, useDeviceKey, key);
    }).pipe(
      Effect.flatMap((answer) => {
        if (!answer) return Effect.fail(new MeshMissingResponseError());
        answer.source = MeshAddress.fromNumber(destination);
        return Effect.sync(() => this.handleMeshMessage(answer));
      }),
    );
  }

  /**
   * Once, and without an answer: for the steps of a finger that moves, and for what isn't a command. Resolves when it has left
   * the phone, or nobody wants it any more.
   */
  async tell(message: AccessMessage, address: number, wish?: Wish): Promise<void> {
    const { opcode, payload } = message;
    const { bleMeshLibrary, applicationKey, isClosed } = this.network;
    // Another network has the phone's connection by now.
    if (isClosed) throw new MeshSendTimeoutError();
    await bleMeshLibrary.asyncSendAccessMessageUnacknowledged(
      address,
      opcode.value,
      payload,
      false,
      Array.from(applicationKey.raw),
      { urgency: isCommand(message) ? 'press' : 'setup', ...wish },
    );
  }

  /**
   * What somebody has pressed or let go of. It is repeated, since nobody confirms it, unless something moves there. What
   * belongs together is one call: the next command ends the repetition.
   */
  async command(...orders: readonly Order[]): Promise<void> {
    const devices = orders.flatMap((order) => this.devicesChangedBy(order));
    this.network.networkTaskScheduler.states.noteTold(devices);
    const told = devices.map(({ commands }) => commands);
    for (const commands of told) commands.noteStart();
    try {
      await this.unheard.send(orders);
    } finally {
      for (const commands of told) commands.noteEnd();
    }
  }

  /** What people tell the home from now on is only tried out: once the answer is called, no other link takes it there. */
  tryOut(): () => void {
    return this.unheard.tryOut();
  }

  /** Hands a message to the node that it came from. */
  handleMeshMessage(message: AccessMessage): void {
    if (!message.source || this.network.isClosed) return;
    const source = message.source.asNumber;
    const { nodes, admission } = this.network.deviceStore;
    const candidates = admission.provisioningNode ? [...nodes, admission.provisioningNode] : nodes;
    // One that is joining hasn't told its elements yet.
    const owner = candidates.find(
      (node) => node.meshAddress.asNumber === source || node.hasElementWithMeshAddress(source),
    );
    if (owner) owner.handleMeshMessage(source, message);
    else this.network.logger.error('received access message from unknown node', encodeAddress(source));
  }

  /** A scene is recalled in the whole home, and changes its members alone. */
  devicesChangedBy([command, address]: Order): Device[] {
    const { groupStore, deviceStore, sceneStore } = this.network;
    const group = groupStore.findGroupAt(address);
    const listeners = group?.members.devices ?? deviceStore.nodes.flatMap((node) => node.devicesAt(address));
    if (!('sceneNumber' in command)) {
      // Told to the lights themselves, it is a switch that dims them.
      const isForLights =
        address === group?.multicastAddress.asNumber ||
        listeners.some(({ deviceMeshAddress }) => deviceMeshAddress.asNumber === address);
      const isColorRun = 'delta' in command && !isForLights;
      return (group?.output.switchedDevices ?? listeners).filter((device) =>
        isColorRun ? device.isHsl : device.understands(command),
      );
    }
    const scene = sceneStore.findSceneByNumber(Number(command.sceneNumber));
    return listeners.filter((device) => scene?.members.has(device));
  }

  private setConnectionTask(task: ConnectionTask | null): void {
    this.uiConnectionTask = task;
  }

  private sendToMesh(
    opcode: number,
    payload: Payload,
    destination: number,
    useDeviceKey: boolean,
    key: Bytes,
    wish: Wish,
  ): Sending<MeshSendTimeoutError> {
    // Another network has the phone's connection by now.
    if (this.network.isClosed) return Effect.fail(new MeshSendTimeoutError());
    return Effect.flatMap(MeshService, (service) =>
      service.send(destination, opcode, payload, useDeviceKey, Array.from(key), wish),
    );
  }
}
