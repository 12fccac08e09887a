/*
 * Takes a bound node through its set-up over one link: it restores the backup, enlists and
 * regroups the devices, then stores their scenes. Each step starts the next once it has completed,
 * and its progress is published as the state of this task. The link and the subscriptions to the
 * steps hang on one run, which ends on success, on failure or on disposal, so a late report can't
 * move the state. A retry opens a new run with a new link and begins with the restore again.
 */
import { Subscription } from 'rxjs';
import { type RestoreState, RestoreTask } from '@/bluetooth-mesh/RestoreTask';
import { Logger } from '@/core/logger/Logger';
import { NotStoredError } from '@/core/services/NotStoredError';
import type { Process } from '@/devices/tasks/Process';
import { ONE_ROUND, type Regrouping, regroup } from '@/devices/tasks/regroup';
import type { ConnectionState } from '@/link/connection/ConnectionState';
import type { ConnectionTask } from '@/link/connection/ConnectionTask';
import type { NodeTarget } from '@/link/scan/ScanTarget';
import { taskLoggers } from '@/link/taskLoggers';
import type { MeshDbNode } from '@/mesh/nodes/MeshDbNode';
import type { Group } from '@/network/groups/Group';
import { PipelineTask, stateDebugDescription } from '../PipelineTask';
import type { SetupContext } from './ProvisioningContext';
import { type SceneConfigState, SceneTask } from './SceneTask';
import { workOnNode } from './workOnNode';

/**
 * The steps come in the order restoreSetup, groupSetup, sceneSetup, complete; a failure can take
 * the place of any of them.
 */
export type AutoSetupState =
  | { type: 'idle' }
  | { type: 'restoreSetup'; taskState: RestoreState }
  | { type: 'groupSetup' }
  | { type: 'sceneSetup'; taskState: SceneConfigState }
  | { type: 'complete'; reason: 'success'; node: MeshDbNode }
  | AutoSetupFailure;

/**
 * The failures of restore and scenes carry the state of the step that failed. For groups, the
 * cause is a NotStoredError if the phone was full, and otherwise undefined.
 */
export type AutoSetupFailure =
  | { type: 'error'; reason: 'restoreSetupError'; taskState: RestoreState }
  | { type: 'error'; reason: 'groupSetupError'; cause?: unknown }
  | { type: 'error'; reason: 'sceneSetupError'; taskState: SceneConfigState }
  /** The link is gone, or the network. */
  | { type: 'error'; reason: 'fatalError'; cause?: unknown };

interface AutoSetupContext extends SetupContext {
  connectionTarget: NodeTarget;
}

const nextLogger = taskLoggers(new Logger('task:auto:setup', { level: 'trace' }), 'aus');

/** Gives the devices of a bound node what they had before, their room and groups, and their scenes. */
export class AutoSetupTask extends PipelineTask<AutoSetupState> {
  /**
   * Kept so that cancel and endRun can reach whatever is at work; null before its step and after
   * the run.
   */
  private regrouping: Process<Regrouping> | null = null;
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

  /**
   * Without an active network, hasNetwork has already set the failure, so nothing is left to do
   * here.
   */
  start(): void {
    const { connectionStore, connectionTarget } = this.ctx;
    if (!this.hasNetwork) return;
    // A closed Subscription unsubscribes at once whatever is added to it, so each run needs a
    // fresh one.
    this.run = new Subscription();
    const task = connectionStore.createTaskForTarget(connectionTarget, 'connection for set-up');
    this.connectionTask = task;
    // The first state reported is from before the start. If it is idle, handleConnection would
    // take it for a lost link and end the run with fatalError before it has begun.
    let isInitial = true;
    this.run.add(
      task.rxState.subscribe((state) => {
        if (!isInitial) this.handleConnection(state);
        isInitial = false;
      }),
    );
    task.start({ isRestored: false });
  }

  /** Runs all steps again. */
  retry(): void {
    this.logger.debug('retry');
    this.start();
  }

  /**
   * Sets no state and leaves the run open: a link that then reports idle ends it as fatalError
   * through handleConnection.
   */
  cancel(): void {
    this.logger.debug('cancel');
    this.regrouping?.cancel();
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

  /**
   * More than a query: when it answers false, it has already ended the run and set fatalError, so
   * callers just return.
   */
  private get hasNetwork(): boolean {
    if (this.ctx.networkStore.networkActive) return true;
    this.logger.error('no active network');
    this.fail({ type: 'error', reason: 'fatalError' });
    return false;
  }

  /**
   * A link that falls back to idle during any step ends the whole run; the other connection states
   * change nothing.
   */
  private handleConnection({ type }: ConnectionState): void {
    if (type === 'connected') this.restore();
    if (type === 'idle') this.fail({ type: 'error', reason: 'fatalError' });
  }

  private restore(): void {
    const { node, backup } = this.ctx;
    const task = new RestoreTask({ node: node.backups, nodeBackup: backup.node });
    this.run.add(
      task.rxState.subscribe((taskState) => {
        if (taskState.type === 'error')
          return this.fail({ type: 'error', reason: 'restoreSetupError', taskState });
        // Published before joinGroups, which sets groupSetup itself; the other way round, the
        // state would fall back to restoreSetup.
        this.setState({ type: 'restoreSetup', taskState });
        if (taskState.type === 'complete') this.joinGroups();
      }),
    );
    void task.start();
  }

  private joinGroups(): void {
    // Held locally because a retry replaces the field: work left over from an old run must ask its
    // own run whether it still counts.
    const { run } = this;
    this.setState({ type: 'groupSetup' });
    workOnNode(this.ctx.node, async () => {
      if (run.closed) return;
      const { node, network } = this.ctx;
      const groups = this.enlist();
      // The wishes noted by enlist are saved before the first exchange with the devices.
      await network.save();
      const process = regroup(node.devices, groups, ONE_ROUND);
      this.regrouping = process;
      await process.process();
      // A canceled regrouping is neither success nor failure, so it leaves the state as it is.
      if (run.closed || process.canceled) return;
      if (process.done) this.storeScenes();
      else {
        const cause = process.isPhoneFull ? new NotStoredError() : undefined;
        this.fail({ type: 'error', reason: 'groupSetupError', cause });
      }
    });
  }

  /**
   * Each device is to join the group of all, its room and its groups, whatever they say: it has forgotten them. Answers
   * all groups, in the order in which they matter.
   */
  private enlist(): Group[] {
    const { node, network } = this.ctx;
    const { groupStore } = network;
    const { allGroup, roomGroups } = groupStore;
    const groups = groupStore.groups.filter(({ type }) => type === 'group');
    for (const device of node.devices) {
      // Applies to every device, even one that can't be controlled; only joining groups is limited
      // to controllable ones.
      groupStore.keepInRoom(device, device.roomId);
      if (!device.isControllable) continue;
      const own = groups.filter(({ members }) => members.isWanted(device));
      // With groups G1 and G2, a device of room R1 that is wanted in G1 alone is enlisted in the
      // group of all, R1 and G1. A missing group of all or an unknown room is passed over.
      for (const group of [allGroup, groupStore.findGroupById(device.roomId), ...own]) {
        group?.members.enlist(device);
      }
    }
    return [...(allGroup ? [allGroup] : []), ...roomGroups, ...groups];
  }

  private storeScenes(): void {
    // Asked again, since the network may have become inactive while the devices were being
    // regrouped.
    if (!this.hasNetwork) return;
    // The steps before get by without this group, but here its absence is fatal.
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
        // Ends before success is published, so that closing the link isn't taken by
        // handleConnection for a fatal error.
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

  /**
   * Unsubscribes first, so that nothing the cancellations below cause is heard here. May be called
   * repeatedly: the fields are null by then.
   */
  private endRun(): void {
    this.run.unsubscribe();
    this.regrouping?.cancel();
    this.sceneConfigTask?.cancel();
    this.connectionTask?.dispose();
    this.regrouping = null;
    this.sceneConfigTask = null;
    this.connectionTask = null;
  }
}
