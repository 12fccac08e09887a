/*
 * Works through a list of devices and their groups, one message at a time, and reports how far it
 * is as a single state. That state goes through setState, which writes the MobX field and the RxJS
 * subject together, so observers of either kind agree. Cancelling sets a flag that the loop reads
 * between two messages.
 */
import { action, makeObservable, observable, observableRef } from 'mobx';
import { BehaviorSubject } from 'rxjs';
import { getIsControllable } from '@/catalogue/deviceTypes';
import { Logger } from '@/core/logger/Logger';
import type { Group } from '@/network/groups/Group';
import type { Device } from '../model/Device';
import { enlist } from './enlist';

const log = new Logger('task:grouping', { level: 'trace' });

export type GroupingState =
  { type: 'idle' | 'grouping' | 'complete' } | { type: 'error'; reason: 'groupingError' };

export const isGroupTaskStateError = (
  state: GroupingState,
): state is Extract<GroupingState, { type: 'error' }> => state.type === 'error';

export const groupingStateDebugDescription = (state: GroupingState): string =>
  isGroupTaskStateError(state) ? `${state.type}/${state.reason}` : state.type;

export interface GroupTaskContext {
  /** In the order of work. */
  deviceGroups: readonly { device: Device; groups: readonly Group[] }[];
}

/** Adds devices to their rooms and groups, one after another. The first failure ends the batch. */
export class GroupTask {
  groupingState: GroupingState = { type: 'idle' };
  /**
   * A late subscriber gets the current state at once.
   */
  readonly rxState = new BehaviorSubject<GroupingState>(this.groupingState);
  isCancelled = false;

  constructor(readonly ctx: GroupTaskContext) {
    makeObservable(this, {
      groupingState: observableRef,
      isCancelled: observable,
      setState: action,
      setIsCancelled: action,
    });
  }

  start(): void {
    // Needs no handler: failures in the loop become the error state.
    void this.publishToGroups();
  }

  async publishToGroups(): Promise<void> {
    this.setState({ type: 'grouping' });
    try {
      for (const { device, groups } of this.ctx.deviceGroups) {
        // Skipped without an error, so a batch of such devices alone still ends as 'complete'.
        if (!getIsControllable(device.type)) continue;
        for (const group of groups) {
          // Read before each group, not only before each device. The state stays 'grouping', as
          // the batch has neither finished nor failed.
          if (this.isCancelled) return;
          // The group has to know the device before it is told; awaiting the message keeps the
          // next one back.
          enlist(device, group);
          group.members.setUIProcessDeviceList();
          await group.members.tellDevice(device);
        }
      }
    } catch (error) {
      log.error('grouping error', error);
      this.setState({ type: 'error', reason: 'groupingError' });
      return;
    }
    this.setState({ type: 'complete' });
  }

  /** A failed batch is repeated by a new task. */
  retry(): void {}

  /** The device that is being added ends; no other one starts. */
  cancel(): void {
    this.setIsCancelled(true);
  }

  /**
   * Subscribers get nothing after this, even if the loop is still running.
   */
  dispose(): void {
    this.rxState.complete();
  }

  setState(state: GroupingState): void {
    log.info(`set state: ${groupingStateDebugDescription(state)}`);
    this.groupingState = state;
    this.rxState.next(state);
  }

  setIsCancelled(isCancelled: boolean): void {
    this.isCancelled = isCancelled;
  }
}
