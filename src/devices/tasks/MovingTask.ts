/*
 * Moves chosen devices between rooms in three steps: note the new room id, leave the old room,
 * join the new one. The screens confirm a selection and set a target, then start the move; after a
 * failure, a retry enters the same sequence at the step that failed. The private move method
 * drives the steps and alone decides the resulting state. Leaving and joining share
 * processRoomChanges, which stores the room before it sends messages, and gives every device its
 * turn before it reports a failure.
 */
import {
  action,
  actionBound,
  computed,
  makeObservable,
  observable,
  observableRef,
  observableShallow,
} from 'mobx';
import { Logger } from '@/core/logger/Logger';
import type { Group } from '@/network/groups/Group';
import type { Device } from '../model/Device';
import { DeviceSelection } from '../store/DeviceSelection';
import { enlist } from './enlist';

const log = new Logger('task:room:move');

/** In the order of work; each step can fail for its own reason. */
const STEPS = {
  updating: { reason: 'updateError', text: 'error while updating devices roomId' },
  removing: { reason: 'removeError', text: 'error while removing devices' },
  adding: { reason: 'addError', text: 'error while adding devices' },
} as const;
/**
 * String keys keep the order in which they are written, so the order within STEPS is the order of
 * work.
 */
const STEP_ORDER = Object.keys(STEPS) as MovingStep[];

export type MovingStep = keyof typeof STEPS;
export type MovingErrorReason = (typeof STEPS)[MovingStep]['reason'];
export type MovingState =
  { type: 'idle' | 'loading' | 'success' } | { type: 'error'; reason: MovingErrorReason };

export class MovingError extends Error {
  readonly reason: MovingErrorReason;

  constructor(step: MovingStep, cause: unknown) {
    const { reason, text } = STEPS[step];
    // A cause that is no Error adds nothing to the text, but is still kept as the cause.
    super(`${text} ${cause instanceof Error ? cause.message : ''}`, { cause });
    this.reason = reason;
  }
}

/**
 * Moves devices to another room: notes it, takes them out of the old room, and adds them to the new one. A device
 * that doesn't answer keeps none of the others from their new room; a retry goes on with it.
 */
export class MovingTask {
  baseRoom: Group;
  targetRoom: Group | null = null;
  readonly selection = new DeviceSelection();
  /** The parts of their nodes move with them. */
  primaryDevices: Device[] = [];
  state: MovingState = { type: 'idle' };
  /**
   * The step that runs, or after a failure the first one that failed. Null before the start and
   * after success.
   */
  taskState: MovingStep | null = null;

  constructor(_services: object, baseRoom: Group) {
    this.baseRoom = baseRoom;
    makeObservable(this, {
      baseRoom: observableRef,
      targetRoom: observableRef,
      primaryDevices: observableShallow,
      state: observableRef,
      taskState: observable,
      selectableRooms: computed,
      uiIsAllSelected: computed,
      uiIsNoneSelected: computed,
      uiTaskIndex: computed,
      onPressToggleAll: actionBound,
      onPressConfirmDevices: actionBound,
      setTargetRoom: actionBound,
      onPressConfirmMoving: actionBound,
      onPressRetryMoving: actionBound,
      onPressCompleteMoving: actionBound,
      prepareMoveDevice: actionBound,
      setPrimaryDevices: action,
      setState: action,
      setTaskState: action,
    });
  }

  get groupStore() {
    return this.baseRoom.ctx.groupStore;
  }

  get deviceStore() {
    return this.baseRoom.ctx.network.deviceStore;
  }

  get selectableRooms(): Group[] {
    return this.groupStore.roomGroups.filter(({ id }) => id !== this.baseRoom.id);
  }

  get uiIsAllSelected(): boolean {
    // In a room without devices this is true, and so is uiIsNoneSelected.
    return this.baseRoom.contents.devices.every(this.selection.has);
  }

  get uiIsNoneSelected(): boolean {
    return !this.baseRoom.contents.devices.some(this.selection.has);
  }

  /** Of the step that runs, among those that the screens list. */
  get uiTaskIndex(): number {
    // 0 when no step is set; 'removing' gives 1.
    return this.taskState ? STEP_ORDER.indexOf(this.taskState) : 0;
  }

  onPressToggleAll(): void {
    // A partial selection counts as not all, so the first press completes it and the second clears
    // it.
    this.selection.choose(this.uiIsAllSelected ? [] : this.baseRoom.contents.devices);
  }

  onPressConfirmDevices(): void {
    // Fixes what will move; later changes to the selection have no effect until it is confirmed
    // again.
    this.setPrimaryDevices(this.baseRoom.contents.devices.filter(this.selection.has));
  }

  /** Only this device moves. */
  prepareMoveDevice(device: Device): void {
    this.selection.choose([device]);
    this.onPressConfirmDevices();
  }

  setTargetRoom(room: Group | null): void {
    this.targetRoom = room;
  }

  onPressConfirmMoving(): Promise<void> {
    return this.move('updating');
  }

  async onPressRetryMoving(): Promise<void> {
    // Does nothing while a move is loading, or after success.
    if (this.state.type === 'error') await this.retryMoving(this.state.reason);
  }

  retryMoving(reason: MovingErrorReason): Promise<void> {
    // Finds the step back from its reason: 'removeError' leads to 'removing', so the room ids
    // aren't noted again.
    return this.move(STEP_ORDER.find((step) => STEPS[step].reason === reason) ?? 'updating');
  }

  onPressCompleteMoving(): void {
    this.dispose();
  }

  dispose(): void {
    log.debug('dispose');
  }

  setPrimaryDevices(devices: readonly Device[]): void {
    this.primaryDevices = [...devices];
  }

  setState(state: MovingState): void {
    log.debug(`${this.state.type} -> ${state.type}`);
    this.state = state;
  }

  setTaskState(step: MovingStep | null): void {
    this.taskState = step;
  }

  async updateDevicesRoomId(): Promise<void> {
    const { targetRoom } = this;
    if (!targetRoom) return;
    // All devices of the node are noted, including a box itself, unlike in the two steps that
    // follow.
    for (const device of this.primaryDevices.flatMap(({ nodeDevices }) => nodeDevices)) {
      device.draft.uiSetRoomId(targetRoom.id);
    }
    await this.deviceStore.saveNodes();
  }

  async removeDevicesFromBaseRoom(): Promise<void> {
    const { baseRoom } = this;
    // In a retry, some have left already.
    for (const device of this.movingMembers) {
      if (baseRoom.members.has(device)) baseRoom.members.dismiss(device);
    }
    // So far the departure is only noted in the room; this stores it and tells the devices.
    await this.processRoomChanges(this.baseRoom);
  }

  async addDevicesToTargetRoom(): Promise<void> {
    const { baseRoom, targetRoom } = this;
    if (!targetRoom) return;
    // An entry that is there but not completed doesn't count, so a retry enlists the device again.
    const isThere = ({ id }: Device) =>
      targetRoom.deviceEntries.some(({ deviceId, status }) => deviceId === id && status === 'completed');
    for (const device of this.movingMembers) {
      // A device that the old room still has is held back. It joins once a retry, which then
      // starts at 'removing', has got it out.
      if (!baseRoom.members.has(device) && !isThere(device)) enlist(device, targetRoom);
    }
    await this.processRoomChanges(targetRoom);
  }

  async processRoomChanges(room: Group): Promise<void> {
    room.members.loadGroupDevices();
    room.members.setUIProcessDeviceList();
    // What is still open is found again if the app ends meanwhile.
    if (!(await room.save())) throw new Error('the room could not be stored');
    // Taken once, as the getter builds a new list on each read.
    const members = this.movingMembers;
    const failures: unknown[] = [];
    // Runs over a copy, so that changes to the room's list during the messages can't make the loop
    // skip a device.
    for (const device of [...room.members.groupDevices]) {
      try {
        await room.members.tellDevice(device);
      } catch (error) {
        log.error(`could not change the room of ${device.id}`, error);
        // The room may have other devices with open changes. Their failures are logged, but don't
        // fail this move.
        if (members.includes(device)) failures.push(error);
      }
    }
    // Thrown only after the loop, so a silent device doesn't keep the rest from being told.
    if (failures.length > 0) throw failures[0];
  }

  /** What follows the rooms' messages; a box itself doesn't. */
  private get movingMembers(): Device[] {
    return this.primaryDevices
      .flatMap(({ nodeDevices }) => nodeDevices)
      .filter(({ isControllable }) => isControllable);
  }

  private async move(firstStep: MovingStep): Promise<void> {
    const work: Record<MovingStep, () => Promise<void>> = {
      updating: () => this.updateDevicesRoomId(),
      removing: () => this.removeDevicesFromBaseRoom(),
      adding: () => this.addDevicesToTargetRoom(),
    };
    let failedStep: MovingStep | undefined;
    this.setState({ type: 'loading' });
    // From 'removing' this gives 'removing' and 'adding'; from 'updating', all three.
    for (const step of STEP_ORDER.slice(STEP_ORDER.indexOf(firstStep))) {
      this.setTaskState(step);
      try {
        await work[step]();
      } catch (cause) {
        log.error(new MovingError(step, cause).message, cause);
        // Keeps the earliest failure. If removing and adding both fail, the retry starts at
        // removing and so covers both.
        failedStep ??= step;
        // Without the new room ids stored, no device is told anything. After a failed removal,
        // adding still runs for the devices that did leave.
        if (step === 'updating') break;
      }
    }
    this.setTaskState(failedStep ?? null);
    this.setState(failedStep ? { type: 'error', reason: STEPS[failedStep].reason } : { type: 'success' });
  }
}
