/*
 * Brings a device back into its room in one of two ways. If the room lists it already and it is
 * only pending, the room's members are processed; otherwise a `GroupTask` publishes all devices of
 * the node to the room. Both ways report through the one observed `state`, which also decides what
 * a retry does.
 */
import { action, actionBound, makeObservable, observableRef } from 'mobx';
import { Logger } from '@/core/logger/Logger';
import type { Group } from '@/network/groups/Group';
import type { Device } from '../model/Device';
import { GroupTask } from './GroupTask';

const log = new Logger('task:restore:room');

export type RestoreRoomState =
  { type: 'idle' | 'loading' | 'success' } | { type: 'error'; reason: 'processError' | 'groupingError' };

/** Puts a device, with all parts of its node, back into its room. */
export class RestoreRoomTask {
  state: RestoreRoomState = { type: 'idle' };
  groupingTask: GroupTask | null = null;

  constructor(
    readonly device: Device,
    readonly room: Group,
  ) {
    makeObservable(this, { state: observableRef, setState: action, onPressRetry: actionBound });
  }

  /** The room lists the device already, and only has to go through with it. */
  get isPublishedAndPending(): boolean {
    // A device that isn't controllable itself is judged by its virtual devices. Without any of
    // those the answer is true, since `every` holds for an empty list.
    const devices = this.device.isControllable ? [this.device] : this.device.getVirtualDevices();
    return devices.every(({ place: { uiRoomStatus } }) => uiRoomStatus === 'pending');
  }

  start(): void {
    if (this.isPublishedAndPending) void this.processRoom();
    else this.publishToRoom();
  }

  onPressRetry(): void {
    if (this.state.type !== 'error') return;
    // After a failed grouping `start` decides anew, since the device may have become pending in
    // the meantime.
    if (this.state.reason === 'processError') void this.processRoom();
    else this.start();
  }

  dispose(): void {
    this.disposeGroupingTask();
    this.device.place.setRestoreRoomTask(null);
  }

  setState(state: RestoreRoomState): void {
    log.debug(`${this.state.type} -> ${state.type}`);
    this.state = state;
  }

  private async processRoom(): Promise<void> {
    this.setState({ type: 'loading' });
    try {
      this.room.members.setUIProcessDeviceList();
      await this.room.members.startGroupProcessing();
      this.setState({ type: 'success' });
    } catch (error) {
      log.error('could not process the room', error);
      this.setState({ type: 'error', reason: 'processError' });
    }
  }

  private publishToRoom(): void {
    this.setState({ type: 'loading' });
    this.disposeGroupingTask();
    const task = new GroupTask({
      deviceGroups: this.device.nodeDevices.map((device) => ({ device, groups: [this.room] })),
    });
    // Stored before subscribing, because the subscriber disposes of the task through this field.
    // Starting comes last, so that no state is missed.
    this.groupingTask = task;
    task.rxState.subscribe((state) => {
      if (state.type === 'error') this.setState(state);
      if (state.type !== 'complete') return;
      this.disposeGroupingTask();
      this.setState({ type: 'success' });
    });
    task.start();
  }

  private disposeGroupingTask(): void {
    this.groupingTask?.dispose();
    this.groupingTask = null;
  }
}
