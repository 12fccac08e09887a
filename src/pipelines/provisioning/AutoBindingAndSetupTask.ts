import { Subscription } from 'rxjs';
import { autoBindingStateDebugDescription } from '@/bluetooth-mesh/autoBindingStateDebugDescription';
import { Logger } from '@/core/logger/Logger';
import { checkNodeTarget, type NodeTarget } from '@/link/scan/ScanTarget';
import { taskLoggers } from '@/link/taskLoggers';
import { hasFirmwareFor } from '@/mesh/nodes/firmwareNeeds';
import type { MeshDbNode } from '@/mesh/nodes/MeshDbNode';
import { PipelineTask } from '../PipelineTask';
import { type AutoSetupFailure, type AutoSetupState, AutoSetupTask } from './AutoSetupTask';
import { type BindingFailure, type BindingState, BindingTask } from './BindingTask';
import type { SetupContext } from './ProvisioningContext';

export type AutoBindingAndSetupState =
  | AutoSetupState
  | { type: 'binding'; taskState: BindingState }
  /** The node needs newer firmware before it is set up. */
  | { type: 'updateAvailable'; node: MeshDbNode }
  | AutoBindingAndSetupFailure;

export type AutoBindingAndSetupFailure =
  AutoSetupFailure | { type: 'error'; reason: 'bindingError'; taskState: BindingFailure };

export interface AutoBindingOptions {
  /** Otherwise the devices of the node are left to whoever configures it. */
  autoBindDevice?: boolean;
  /** Otherwise a node with old firmware is set up all the same. */
  updatesFirst?: boolean;
  /**
   * The node may be no member any more, or may never have become one: then the binding fails with "noMember". Or it
   * waits for firmware.
   */
  mayHaveLeft?: boolean;
}

const nextLogger = taskLoggers(new Logger('task:auto:bind', { level: 'trace' }), 'abs');

/** Turns a node into a configured member of the network: binds it, then sets it up over the same link. */
export class AutoBindingAndSetupTask extends PipelineTask<AutoBindingAndSetupState> {
  bindingTask: BindingTask | null = null;
  autoSetupTask: AutoSetupTask | null = null;
  private readonly subscriptions = new Subscription();
  private options: AutoBindingOptions = { autoBindDevice: true };

  constructor(private readonly ctx: SetupContext) {
    super({ type: 'idle' }, nextLogger());
  }

  get configurationState(): AutoBindingAndSetupState {
    return this.state;
  }

  start(options: AutoBindingOptions = {}): void {
    this.logger.debug('start task');
    this.options = options;
    const { mayHaveLeft = false } = options;
    const target = this.nodeTarget;
    const task = new BindingTask({
      ...this.ctx,
      connectionTarget: {
        type: 'find',
        find: (advertisement, peripheral, duration) => {
          const { isProxyAdvertisement, isProvisioningAdvertisement, isDfuAdvertisement } = advertisement;
          const isOutside = isProvisioningAdvertisement || isDfuAdvertisement;
          return (
            (isProxyAdvertisement || (mayHaveLeft && isOutside)) &&
            checkNodeTarget(target, advertisement, peripheral, duration)
          );
        },
      },
    });
    this.bindingTask = task;
    this.subscriptions.add(task.rxState.subscribe((state) => this.handleBinding(state)));
    task.start();
  }

  /** Binds again, or sets up again; what succeeded before is not repeated. */
  retry(): void {
    this.logger.debug('retry task');
    const { state } = this;
    if (state.type === 'error' && state.reason === 'fatalError') return;
    const isBinding = state.type === 'error' && state.reason === 'bindingError';
    const task = isBinding ? this.bindingTask : this.autoSetupTask;
    if (state.type === 'error' && task) task.retry();
    else this.setState({ type: 'error', reason: 'fatalError' });
  }

  cancel(): void {
    this.logger.debug('cancel');
    this.bindingTask?.cancel();
    this.autoSetupTask?.cancel();
  }

  override dispose(): void {
    super.dispose();
    this.subscriptions.unsubscribe();
    this.bindingTask?.dispose();
    this.autoSetupTask?.dispose();
  }

  protected describe(state: AutoBindingAndSetupState): string {
    return autoBindingStateDebugDescription(state);
  }

  private get nodeTarget(): NodeTarget {
    const { node, network } = this.ctx;
    return network.deviceStore.returning.targetOf(node);
  }

  private handleBinding(taskState: BindingState): void {
    if (taskState.type === 'error') {
      const { node } = this.ctx;
      if (taskState.reason === 'updateMode' && hasFirmwareFor(node.type))
        this.setState({ type: 'updateAvailable', node });
      else this.setState({ type: 'error', reason: 'bindingError', taskState });
      return;
    }
    this.setState({ type: 'binding', taskState });
    if (taskState.type === 'bindingCoreComplete') this.handleCoreBinding(taskState);
    if (taskState.type === 'bindingComplete') this.startSetup();
  }

  private handleCoreBinding({
    node,
    needsUpdate,
  }: Extract<BindingState, { type: 'bindingCoreComplete' }>): void {
    const { autoBindDevice, updatesFirst = true } = this.options;
    const isUpdateFirst = needsUpdate && updatesFirst && this.ctx.env.featureFlags.otaDuringProvisioning;
    if (!isUpdateFirst && autoBindDevice) {
      this.bindingTask?.startBindAll();
      return;
    }
    this.bindingTask?.discontinueBinding();
    this.endBinding();
    if (isUpdateFirst) this.setState({ type: 'updateAvailable', node });
    else this.setState({ type: 'complete', reason: 'success', node });
  }

  private startSetup(): void {
    this.endBinding();
    const task = new AutoSetupTask({ ...this.ctx, connectionTarget: this.nodeTarget });
    this.autoSetupTask = task;
    this.subscriptions.add(task.rxState.subscribe((state) => this.handleSetup(state)));
    task.start();
  }

  private handleSetup(state: AutoSetupState): void {
    if (state.type === 'complete') {
      this.autoSetupTask?.dispose();
      this.autoSetupTask = null;
    }
    this.setState(state);
  }

  private endBinding(): void {
    this.bindingTask?.dispose();
    this.bindingTask = null;
  }
}
