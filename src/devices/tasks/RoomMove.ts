import groupBy from 'lodash/groupBy';
import { action, actionBound, computed, makeObservable, observableRef } from 'mobx';
import { Logger } from '@/core/logger/Logger';
import { rememberRecords } from '@/core/stdlib/rememberRecords';
import type { Group } from '@/network/groups/Group';
import type { Device } from '../model/Device';
import { DeviceSelection } from '../store/DeviceSelection';
import type { Process } from './Process';
import { ONE_ROUND, type Regrouping, regroup } from './regroup';
import type { ProcessItemState, TaskUiState } from './TaskUiState';

const log = new Logger('task:room:move');

/** What failed: storing the move, leaving a former room, or joining the new one. */
export type RoomMoveFailure = 'updateError' | 'removeError' | 'addError';

export type RoomMoveState =
  { type: 'idle' | 'loading' | 'success' } | { type: 'error'; reason: RoomMoveFailure };

/**
 * Moves devices, with all parts of their nodes, to another room. One that doesn't follow its room yet is moved to where
 * it stands. A device that doesn't answer keeps none of the others from their new room; a retry goes on with it.
 */
export class RoomMove {
  targetRoom: Group | null = null;
  /** Which devices of the room are to move, while that is being chosen. */
  readonly selection = new DeviceSelection();
  /** The parts of their nodes move with them. */
  primaryDevices: readonly Device[];
  state: RoomMoveState = { type: 'idle' };
  private process: Process<Regrouping> | null = null;

  constructor(
    readonly baseRoom: Group,
    devices: readonly Device[] = [],
  ) {
    this.primaryDevices = devices;
    makeObservable<this, 'process' | 'setProcess' | 'note'>(this, {
      targetRoom: observableRef,
      primaryDevices: observableRef,
      state: observableRef,
      process: observableRef,
      selectableRooms: computed,
      uiIsAllSelected: computed,
      uiIsNoneSelected: computed,
      uiTaskIndex: computed,
      uiDeviceTasks: computed,
      onPressToggleAll: actionBound,
      onPressConfirmDevices: actionBound,
      onPressConfirmMoving: actionBound,
      setTargetRoom: actionBound,
      setState: action,
      setProcess: action,
      note: action,
    });
  }

  get selectableRooms(): Group[] {
    return this.groupStore.roomGroups.filter(({ id }) => id !== this.baseRoom.id);
  }

  get uiIsAllSelected(): boolean {
    return this.baseRoom.contents.devices.every(this.selection.has);
  }

  get uiIsNoneSelected(): boolean {
    return !this.baseRoom.contents.devices.some(this.selection.has);
  }

  /** Of the steps that the pages list: the move is stored, devices leave, devices join. */
  get uiTaskIndex(): number {
    if (!this.process) return 0;
    const { tasks } = this.process;
    const isIn = (step: Regrouping['type'], ...states: ProcessItemState[]) =>
      tasks.some(({ uiContext: { type }, state }) => type === step && states.includes(state));
    // Who is silent leaves last, when others have joined already.
    return isIn('deletion', 'pending', 'active') && !isIn('creation', 'active', 'done', 'error') ? 1 : 2;
  }

  /** How far each device is with that step. */
  get uiDeviceTasks(): TaskUiState<Regrouping>[] {
    const tasks = (this.process?.tasks ?? []).filter(
      ({ uiContext: { type } }) => type === 'deletion' || this.uiTaskIndex === 2,
    );
    return Object.values(groupBy(tasks, ({ uiContext: { device } }) => device.id)).map(
      (ofDevice) => ofDevice.find(({ isFinished }) => !isFinished) ?? ofDevice[0]!,
    );
  }

  onPressToggleAll(): void {
    this.selection.choose(this.uiIsAllSelected ? [] : this.baseRoom.contents.devices);
  }

  onPressConfirmDevices(): void {
    this.primaryDevices = this.baseRoom.contents.devices.filter(this.selection.has);
  }

  setTargetRoom(room: Group | null): void {
    this.targetRoom = room;
  }

  /** Also after a failure: it then goes on with what is left. */
  async onPressConfirmMoving(): Promise<void> {
    const { targetRoom } = this;
    if (!targetRoom || this.state.type === 'loading') return;
    this.setProcess(null);
    this.setState({ type: 'loading' });
    const putBack = rememberRecords([...this.devices, ...this.groupStore.groups]);
    this.note(targetRoom);
    try {
      await this.store();
    } catch (error) {
      log.error('could not store the move', error);
      putBack();
      // Some may have been stored in their new room.
      await this.store().catch(() => log.error('could not store where the devices are'));
      return this.setState({ type: 'error', reason: 'updateError' });
    }
    const process = regroup(this.devices, this.groupStore.roomGroups, ONE_ROUND);
    this.setProcess(process);
    await process.process();
    const failed = process.tasks.filter(({ isFinished }) => !isFinished);
    if (failed.length === 0) return this.setState({ type: 'success' });
    const isLeft = failed.every(({ uiContext }) => uiContext.type === 'creation');
    this.setState({ type: 'error', reason: isLeft ? 'addError' : 'removeError' });
  }

  setState(state: RoomMoveState): void {
    log.debug(`${this.state.type} -> ${state.type}`);
    this.state = state;
  }

  private setProcess(process: Process<Regrouping> | null): void {
    this.process = process;
  }

  /** Each device is to follow its room, and no other. */
  private note(targetRoom: Group): void {
    for (const { node, place } of this.primaryDevices) {
      // The lights on a box may be in other rooms than the box. A repair leaves them there.
      if (node.roomId !== targetRoom.id) node.setRoomId(targetRoom.id);
      // How it came into its former room says nothing of the new one.
      if (place.repair !== this) place.endRepair();
    }
    for (const device of this.devices) {
      for (const { id, members } of this.groupStore.roomGroups) {
        if (id === device.roomId) {
          if (device.isControllable && members.statusOf(device) !== 'completed') members.enlist(device);
        } else if (members.has(device)) {
          // Rooms of a former home list switches, which follow nobody.
          if (device.isControllable) members.dismiss(device);
          else members.forget(device);
        }
      }
    }
  }

  /** The devices first: their room says where they stand if the app ends before it has stored who follows which. */
  private async store(): Promise<void> {
    for (const { node } of this.primaryDevices) await node.save();
    await this.baseRoom.ctx.network.store();
  }

  private get devices(): Device[] {
    return this.primaryDevices.flatMap(({ nodeDevices }) => nodeDevices);
  }

  private get groupStore() {
    return this.baseRoom.ctx.groupStore;
  }
}
