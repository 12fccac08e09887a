import { Subscription } from 'rxjs';
import { type RestoreState, RestoreTask } from '@/bluetooth-mesh/RestoreTask';
import { Logger } from '@/core/logger/Logger';
import { type GroupingState, GroupTask } from '@/devices/tasks/GroupTask';
import type { ConnectionState } from '@/link/connection/ConnectionState';
import type { ConnectionTask } from '@/link/connection/ConnectionTask';
import type { NodeTarget } from '@/link/scan/ScanTarget';
import { taskLoggers } from '@/link/taskLoggers';
import { findMatchingDeviceInBackup } from '@/mesh/backups/findMatchingDeviceInBackup';
import type { MeshDbNode } from '@/mesh/nodes/MeshDbNode';
import type { Group } from '@/network/groups/Group';
import { PipelineTask, stateDebugDescription } from '../PipelineTask';
import type { SetupContext } from './ProvisioningContext';
import { type SceneConfigState, SceneTask } from './SceneTask';
import { workOnNode } from './workOnNode';

export type AutoSetupState =
  | { type: 'idle' }
  | { type: 'restoreSetup'; taskState: RestoreState }
  | { type: 'groupSetup'; taskState: GroupingState }
  | { type: 'sceneSetup'; taskState: SceneConfigState }
  | { type: 'complete'; reason: 'success'; node: MeshDbNode }
  | AutoSetupFailure;

export type AutoSetupFailure =
  | { type: 'error'; reason: 'restoreSetupError'; taskState: RestoreState }
  | { type: 'error'; reason: 'groupSetupError'; taskState: GroupingState }
  | { type: 'error'; reason: 'sceneSetupError'; taskState: SceneConfigState }
  /** The link is gone, or the network. */
  | { type: 'error'; reason: 'fatalError' };

interface AutoSetupContext extends SetupContext {
  connectionTarget: NodeTarget;
}

const nextLogger = taskLoggers(new Logger('task:auto:setup', { level: 'trace' }), 'aus');

/** Gives the devices of a bound node what they had before, their room and groups, and their scenes. */
export class AutoSetupTask extends PipelineTask<AutoSetupState> {
  private groupingTask: GroupTask | null = null;
  private sceneConfigTask: SceneTask | null = null;
  private connectionTask: ConnectionTask | null = null;
  /** To the link and the steps of the run: none of them counts once it has ended. */
  private run = new Subscription();

  constructor(private readonly ctx: AutoSetupContext) {
    super({ type: 'idle' }, nextLogger());
  }

  get setupState(): AutoSetupState {
    return this.state;
  }

  start(): void {
    const { connectionStore, connectionTarget } = this.ctx;
    if (!this.hasNetwork) return;
    this.run = new Subscription();
    const task = connectionStore.createTaskForTarget(connectionTarget, 'connection for set-up');
    this.connectionTask = task;
    let isInitial = true;
    this.run.add(
      task.rxState.subscribe((state) => {
        if (!isInitial) this.handleConnection(state);
        isInitial = false;
      }),
    );
    task.start({ retryCount: 0 });
  }

  /** Runs all steps again. */
  retry(): void {
    this.logger.debug('retry');
    this.start();
  }

  cancel(): void {
    this.logger.debug('cancel');
    this.groupingTask?.cancel();
    this.sceneConfigTask?.cancel();
    this.connectionTask?.cancel();
  }

  override dispose(): void {
    super.dispose();
    this.endRun();
  }

  protected describe(state: AutoSetupState): string {
    return stateDebugDescription(state);
  }

  private get hasNetwork(): boolean {
    if (this.ctx.networkStore.networkActive) return true;
    this.logger.error('no active network');
    this.fail({ type: 'error', reason: 'fatalError' });
    return false;
  }

  private handleConnection({ type }: ConnectionState): void {
    if (type === 'connected') this.restore();
    if (type === 'idle') this.fail({ type: 'error', reason: 'fatalError' });
  }

  private restore(): void {
    const { node, backup } = this.ctx;
    const task = new RestoreTask({ node, nodeBackup: backup.node });
    this.run.add(
      task.rxState.subscribe((taskState) => {
        if (taskState.type === 'error')
          return this.fail({ type: 'error', reason: 'restoreSetupError', taskState });
        this.setState({ type: 'restoreSetup', taskState });
        if (taskState.type === 'complete') this.joinGroups();
      }),
    );
    void task.start();
  }

  private joinGroups(): void {
    const { node, backup, network } = this.ctx;
    for (const device of node.devices) network.groupStore.keepInRoom(device, backup.roomId);
    const task = new GroupTask({ deviceGroups: this.deviceGroups() });
    this.groupingTask = task;
    this.run.add(
      task.rxState.subscribe((taskState) => {
        if (taskState.type === 'error')
          return this.fail({ type: 'error', reason: 'groupSetupError', taskState });
        this.setState({ type: 'groupSetup', taskState });
        if (taskState.type === 'complete') this.storeScenes();
      }),
    );
    workOnNode(node, () => task.publishToGroups());
  }

  /** For each device the group of all, its room, and the groups that it belonged to; not the rooms that it has left. */
  private deviceGroups() {
    const { node, backup, network } = this.ctx;
    const { groupStore } = network;
    return node.devices.map((device) => {
      const former = findMatchingDeviceInBackup(device, backup.node)?.backup.groups ?? [];
      const isMember = (group: Group) =>
        former.includes(group.id) || group.members.statusOf(device) === 'completed';
      const groups = groupStore.groups.filter((group) => group.type === 'group' && isMember(group));
      const places = [groupStore.allGroup, groupStore.findGroupById(backup.roomId)];
      return { device, groups: [...places, ...groups].filter((group) => group !== null) };
    });
  }

  private storeScenes(): void {
    if (!this.hasNetwork) return;
    if (!this.ctx.network.groupStore.allGroup) {
      this.logger.error('the network has no group of all devices');
      this.fail({ type: 'error', reason: 'fatalError' });
      return;
    }
    const task = new SceneTask(this.ctx);
    this.sceneConfigTask = task;
    this.run.add(
      task.rxState.subscribe((taskState) => {
        if (taskState.type === 'error')
          return this.fail({ type: 'error', reason: 'sceneSetupError', taskState });
        this.setState({ type: 'sceneSetup', taskState });
        if (taskState.type !== 'complete') return;
        this.endRun();
        const { node, network } = this.ctx;
        network.scheduleStore.restoreSchedules(node.devices);
        this.setState({ type: 'complete', reason: 'success', node });
      }),
    );
    workOnNode(this.ctx.node, () => task.configureScene());
  }

  /** The run ends first: the end of its link must not make the failure one that can't be retried. */
  private fail(failure: AutoSetupFailure): void {
    this.endRun();
    this.setState(failure);
  }

  private endRun(): void {
    this.run.unsubscribe();
    this.groupingTask?.cancel();
    this.sceneConfigTask?.cancel();
    this.connectionTask?.dispose();
    this.groupingTask = null;
    this.sceneConfigTask = null;
    this.connectionTask = null;
  }
}
