import { makeObservable, observable } from 'mobx';
import { Subscription } from 'rxjs';
import { autoBindingStateDebugDescription } from '@/bluetooth-mesh/autoBindingStateDebugDescription';
import { Logger } from '@/core/logger/Logger';
import { taskLoggers } from '@/link/taskLoggers';
import type { NodeBackup } from '@/mesh/formats/nodeBackup';
import type { MeshDbNode } from '@/mesh/nodes/MeshDbNode';
import { PipelineTask } from '../PipelineTask';
import {
  type AutoBindingAndSetupState,
  AutoBindingAndSetupTask,
  type AutoBindingOptions,
} from './AutoBindingAndSetupTask';
import type { JoiningContext } from './ProvisioningContext';
import {
  type ProvisioningFailure,
  type ProvisioningState,
  ProvisioningTask,
  provisioningStateDebugDescription,
} from './ProvisioningTask';

/** From a new device to a configured one. Screens follow it. */
export type AutoProvisioningState =
  | AutoBindingAndSetupState
  | { type: 'provisioning'; taskState: ProvisioningState }
  | { type: 'error'; reason: 'provisioningError'; taskState: ProvisioningFailure };

export const autoProvisioningStateDebugDescription = (state: AutoProvisioningState): string =>
  state.type === 'provisioning'
    ? `provisioning/${provisioningStateDebugDescription(state.taskState)}`
    : autoBindingStateDebugDescription(state);

const nextLogger = taskLoggers(new Logger('task:auto:prov', { level: 'trace' }), 'apr');

/** Adds a device to the network: provisions and registers it, then binds it and sets it up. */
export class AutoProvisioningAndBindingTask extends PipelineTask<AutoProvisioningState> {
  /** What somebody has chosen for the device. One that was here before keeps its own without it. */
  provisioningDeviceName: string | null = null;
  provisioningRoom: string | null = null;
  provisioningTask: ProvisioningTask | null = null;
  autoBindingAndSetupTask: AutoBindingAndSetupTask | null = null;
  private provisioningSubscription = new Subscription();
  private setupSubscription = new Subscription();
  /** Settles when the new node is stored. */
  private registration?: Promise<void>;
  private options: AutoBindingOptions = { autoBindDevice: true };

  constructor(readonly ctx: JoiningContext) {
    super({ type: 'idle' }, nextLogger());
    makeObservable(this, {
      provisioningDeviceName: observable,
      provisioningRoom: observable,
    });
  }

  get configurationState(): AutoProvisioningState {
    return this.state;
  }

  get node(): MeshDbNode {
    return this.ctx.node;
  }

  setDeviceName(name: string | null): void {
    this.logger.verbose(`set device name: ${name}`);
    this.provisioningDeviceName = name;
  }

  setRoomId(roomId: string | null): void {
    this.logger.verbose(`set room: ${roomId}`);
    this.provisioningRoom = roomId;
  }

  start(options: AutoBindingOptions): void {
    this.logger.debug('start');
    this.options = options;
    const task = new ProvisioningTask(this.ctx);
    this.provisioningTask = task;
    this.provisioningSubscription = task.rxState.subscribe((state) => this.handleProvisioning(state));
    task.start();
  }

  /** For a node that has joined already; one that `mayHaveLeft` since joins again if it has. */
  startAutoBindingAndSetup(options = this.options): void {
    this.logger.debug('start binding task');
    this.options = options;
    const { connectionStore, env, network, networkStore } = this.ctx;
    const { node } = this.ctx;
    this.endSetup();
    let backup: NodeBackup;
    try {
      backup = node.backups.create();
    } catch (error) {
      this.logger.error('could not store what the device is to be', error);
      this.setState({ type: 'error', reason: 'fatalError', cause: error });
      return;
    }
    const task = new AutoBindingAndSetupTask({ backup, connectionStore, env, network, networkStore, node });
    this.autoBindingAndSetupTask = task;
    this.setupSubscription = task.rxState.subscribe((state) => this.handleSetup(state));
    task.start(this.options);
  }

  /** Continues the step that has failed. */
  retry(): void {
    this.logger.debug(`retry while in ${this.describe(this.state)}`);
    const { state, provisioningTask, autoBindingAndSetupTask } = this;
    if (state.type === 'error' && state.reason === 'fatalError') return;
    this.ctx.network.deviceStore.returning.reconsider();
    if (state.type !== 'error') this.setState({ type: 'error', reason: 'fatalError' });
    else if (state.reason !== 'provisioningError' && autoBindingAndSetupTask) autoBindingAndSetupTask.retry();
    else if (state.reason !== 'provisioningError' || !provisioningTask)
      this.setState({ type: 'error', reason: 'fatalError' });
    else if (provisioningTask.state.type === 'complete') {
      this.setState({ type: 'provisioning', taskState: provisioningTask.state });
      void this.completeProvisioning();
    } else provisioningTask.retry();
  }

  /** The step that runs tells how it ends. */
  cancel(): void {
    this.logger.debug('cancel task');
    this.provisioningTask?.cancel();
    this.autoBindingAndSetupTask?.cancel();
  }

  override dispose(): void {
    super.dispose();
    this.endProvisioning();
    this.endSetup();
  }

  protected describe(state: AutoProvisioningState): string {
    return autoProvisioningStateDebugDescription(state);
  }

  private handleProvisioning(taskState: ProvisioningState): void {
    if (taskState.type === 'error') {
      this.setState({ type: 'error', reason: 'provisioningError', taskState });
    } else if (taskState.type === 'complete' && taskState.reason === 'provisioningComplete') {
      void this.completeProvisioning();
    } else {
      // From now on only this phone knows the device's key, so it is stored before anything else happens.
      if (taskState.type === 'complete') this.register();
      else if (taskState.type === 'provisioning') this.keepPerhapsJoined();
      this.setState({ type: 'provisioning', taskState });
    }
  }

  /**
   * From the moment on in which the device gets its keys, it may join without being able to say so, or without an
   * app that listens. It is listed as one whose set-up was cut off.
   */
  private keepPerhapsJoined(): void {
    const joined = this.provisioningTask?.perhapsJoined;
    if (!joined) return;
    this.registerNode(joined.address, joined.deviceKey).catch((error) =>
      this.logger.error('could not store the new node', error),
    );
  }

  private register(): Promise<void> {
    const { nodeAddress, deviceKey } = this.provisioningTask ?? {};
    this.registration ??= this.registerNode(nodeAddress, deviceKey);
    // Whoever waits for it hears of its failure.
    this.registration.catch(() => {});
    return this.registration;
  }

  private async registerNode(address?: number, deviceKey?: string): Promise<void> {
    this.logger.debug('register the new node');
    const { node, network } = this.ctx;
    const { admission } = network.deviceStore;
    if (address !== undefined) node.setMeshAddress(address);
    if (deviceKey !== undefined) node.setDeviceKey(deviceKey);
    this.putInPlace(node);
    // It has lost all that it was told, even if the phone has no room to note that.
    node.setSetupComplete(false);
    // The backup is there before the node is: without it, the set-up would count as finished after a restart.
    node.backups.create();
    await admission.updateOrCreateNode(node, this.provisioningTask?.uuid);
  }

  /** Once: from now on the device is listed, and its owner may change its name and its room. */
  private putInPlace(node: MeshDbNode): void {
    const { provisioningDeviceName: name, provisioningRoom: room } = this;
    const roomId = room ?? node.roomId ?? this.ctx.network.groupStore.getOrCreateDefaultRoom().id;
    if (name) node.primaryDevice?.setName(name);
    // The lights on a box may be in other rooms than the box.
    if (roomId !== node.roomId) node.setRoomId(roomId);
    this.setDeviceName(null);
    this.setRoomId(null);
  }

  /** The link of the provisioning has closed: the node can be looked for. */
  private async completeProvisioning(): Promise<void> {
    try {
      await this.register();
    } catch (error) {
      this.logger.error('could not store the new node', error);
      this.registration = undefined;
      const taskState = { type: 'error', reason: 'provisioningError', cause: error } as const;
      this.setState({ type: 'error', reason: 'provisioningError', taskState });
      return;
    }
    this.endProvisioning();
    this.setState({
      type: 'provisioning',
      taskState: { type: 'complete', reason: 'provisioningComplete' },
    });
    this.startAutoBindingAndSetup();
  }

  private handleSetup(state: AutoBindingAndSetupState): void {
    this.logger.debug(`handle auto binding and setup state: ${state.type}`);
    if (state.type === 'error' && state.reason === 'bindingError' && state.taskState.reason === 'noMember') {
      this.endSetup();
      this.start({ ...this.options, mayHaveLeft: false });
      return;
    }
    if (state.type === 'idle') return;
    if (state.type === 'complete') this.endSetup();
    this.setState(state);
  }

  private endProvisioning(): void {
    this.provisioningSubscription.unsubscribe();
    this.provisioningTask?.dispose();
    this.provisioningTask = null;
  }

  private endSetup(): void {
    this.setupSubscription.unsubscribe();
    this.autoBindingAndSetupTask?.dispose();
    this.autoBindingAndSetupTask = null;
  }
}
