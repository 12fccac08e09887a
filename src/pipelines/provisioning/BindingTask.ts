import { Effect } from 'effect';
import { Subscription } from 'rxjs';
import { Logger } from '@/core/logger/Logger';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import { type ConnectionState, connectionStateDebugDescription } from '@/link/connection/ConnectionState';
import type { ConnectionTask } from '@/link/connection/ConnectionTask';
import type { ScanTarget } from '@/link/scan/ScanTarget';
import { ServiceUUID } from '@/link/scan/ServiceUUID';
import { taskLoggers } from '@/link/taskLoggers';
import type { MeshDbNode } from '@/mesh/nodes/MeshDbNode';
import { PipelineTask, stateDebugDescription } from '../PipelineTask';
import type { SetupContext } from './ProvisioningContext';
import { TIME_BEFORE_WAKEUP } from './ProvisioningTask';
import { workOnNode } from './workOnNode';

export type BindingState =
  | { type: 'idle' | 'bindingCore' | 'binding' }
  | {
      type: 'connecting';
      taskState: ConnectionState;
      /** It takes so long that the device may be asleep. */
      wakeupMaybeRequired: boolean;
    }
  /** The parent decides how it goes on. */
  | {
      type: 'bindingCoreComplete';
      node: MeshDbNode;
      needsUpdate: boolean;
    }
  | { type: 'bindingComplete'; node: MeshDbNode }
  | BindingFailure;

export interface BindingFailure {
  type: 'error';
  /** "noMember": the device waits to be provisioned. "updateMode": it waits for firmware. */
  reason: 'connectionError' | 'bindingError' | 'noMember' | 'updateMode';
  cause?: unknown;
}

export const bindingStateDebugDescription = (state: BindingState): string => {
  if (state.type !== 'connecting') return stateDebugDescription(state);
  const wakeup = state.wakeupMaybeRequired ? ' (wakeup)' : '';
  return `connecting/${connectionStateDebugDescription(state.taskState)}${wakeup}`;
};

export const isBindingTaskStateError = (state: BindingState): state is BindingFailure =>
  state.type === 'error';

interface BindingContext extends Pick<SetupContext, 'node' | 'network' | 'connectionStore'> {
  connectionTarget: ScanTarget;
  backup?: SetupContext['backup'];
}

const nextLogger = taskLoggers(new Logger('task:binding', { level: 'trace' }), 'bnd');

/** Devices that sleep need longer than others. */
const CONNECTION_TIMEOUT = 45_000;

/** Makes a node usable: gives it the application key, then binds the models of its devices. */
export class BindingTask extends PipelineTask<BindingState> {
  private connectionTask: ConnectionTask | null = null;
  private connectionSubscription = new Subscription();
  private needsAttentionTimer?: ReturnType<typeof setTimeout>;
  /** Aborted when the run has ended, so that nothing late of it counts. */
  private run = new AbortController();

  constructor(private readonly ctx: BindingContext) {
    super({ type: 'idle' }, nextLogger());
  }

  get configurationState(): BindingState {
    return this.state;
  }

  get node(): MeshDbNode {
    return this.ctx.node;
  }

  start(): void {
    this.logger.debug('start');
    this.endRun();
    this.run = new AbortController();
    this.needsAttentionTimer = setTimeout(() => this.suggestWakeup(), TIME_BEFORE_WAKEUP);
    const { connectionStore, connectionTarget } = this.ctx;
    const task = connectionStore.createTaskForTarget(connectionTarget, 'connection for binding');
    task.setRequiredServiceUUID(ServiceUUID.proxy);
    this.connectionTask = task;
    this.connectionSubscription = task.rxState.subscribe((state) => this.handleConnection(state));
    task.start({ isRestored: false, timeout: CONNECTION_TIMEOUT });
  }

  retry(): void {
    if (isBindingTaskStateError(this.state)) this.start();
    else this.setState({ type: 'idle' });
  }

  /** Ends after the core binding; the link stays open. */
  discontinueBinding(): void {
    this.logger.debug('discontinue binding');
    this.endRun();
  }

  /** Goes on after the core binding. */
  startBindAll(): void {
    this.logger.debug('start configure');
    this.setState({ type: 'binding' });
    this.exchange(async () => {
      const { node, network, backup } = this.ctx;
      await node.bindDeviceNordic(backup?.node);
      // Nobody else: all would answer, which keeps the mesh busy for seconds.
      await runPromiseSafe(Effect.ignore(network.networkTaskScheduler.clocks.set(node)));
      for (const { box } of node.devices) box.portPlan?.loadDeviceConfiguration();
      return () => {
        this.logger.debug('handle configuration completion');
        this.endRun();
        this.setState({ type: 'bindingComplete', node });
      };
    });
  }

  /** With a link, the task ends as soon as that has closed. */
  cancel(): void {
    this.logger.debug('abort task');
    this.connectionTask?.cancel();
  }

  override dispose(): void {
    super.dispose();
    this.endRun();
  }

  protected describe(state: BindingState): string {
    return bindingStateDebugDescription(state);
  }

  private suggestWakeup(): void {
    this.logger.warn('connection may need wakeup instructions');
    if (this.state.type === 'connecting') this.setState({ ...this.state, wakeupMaybeRequired: true });
  }

  private handleConnection(taskState: ConnectionState): void {
    const { state } = this;
    if (taskState.type === 'connected') {
      this.logger.debug(`handle connection success to: ${taskState.peripheral.id}`);
      this.node.setProxyBleAddress(taskState.peripheral.id);
      this.bindCore();
    } else if (taskState.type !== 'idle') {
      const wakeupMaybeRequired = state.type === 'connecting' && state.wakeupMaybeRequired;
      this.setState({ type: 'connecting', taskState, wakeupMaybeRequired });
    } else if (state.type !== 'idle' && state.type !== 'error') {
      this.logger.error(`connection error: ${connectionStateDebugDescription(taskState)}`);
      this.fail(reasonOf(taskState));
    }
  }

  private bindCore(): void {
    const { node, network } = this.ctx;
    this.logger.debug('start binding');
    this.setState({ type: 'bindingCore' });
    this.exchange(async (signal) => {
      // It may have joined while the phone had no room for it: then the mesh library alone has its key.
      await node.save();
      await network.deviceStore.network.store();
      network.bleMeshLibrary.settlePerhapsJoined(node.meshAddress.asNumber, true);
      await runPromiseSafe(node.initializeNode(), { signal });
      return () => {
        this.logger.debug('handle binding completion');
        this.setState({ type: 'bindingCoreComplete', node, needsUpdate: node.needsFirmwareUpgrade });
      };
    });
  }

  /** The exchange answers what is to happen after it, unless its run has ended meanwhile. */
  private exchange(talk: (signal: AbortSignal) => Promise<() => void>): void {
    const { signal } = this.run;
    workOnNode(this.node, async () => {
      if (signal.aborted) return;
      try {
        const complete = await talk(signal);
        if (!signal.aborted) complete();
      } catch (error) {
        this.logger.error('error while configuring device', error);
        if (!signal.aborted) this.fail('bindingError', error);
      }
    });
  }

  private fail(reason: BindingFailure['reason'], cause?: unknown): void {
    this.endRun();
    this.setState({ type: 'error', reason, cause });
  }

  /** Leaves the link to the next task. */
  private endRun(): void {
    this.run.abort();
    clearTimeout(this.needsAttentionTimer);
    this.connectionSubscription.unsubscribe();
    this.connectionTask?.dispose();
    this.connectionTask = null;
  }
}

function reasonOf(state: ConnectionState & { type: 'idle' }): BindingFailure['reason'] {
  if (state.reason !== 'wrongService') return 'connectionError';
  return state.advertisement.isDfuAdvertisement ? 'updateMode' : 'noMember';
}
