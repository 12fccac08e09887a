import { Effect } from 'effect';
import { action, actionBound, computed, makeObservable, observable, observableRef } from 'mobx';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { stdlib } from '@/core/stdlib/stdlib';
import type { Device } from '@/devices/model/Device';
import { DeviceSelection } from '@/devices/store/DeviceSelection';
import { MovingTask } from '@/devices/tasks/MovingTask';
import { Process, type ProcessStep } from '@/devices/tasks/Process';
import type { KvoGroupJson } from '@/mesh/formats/groupRecord';
import type { GroupContext } from './GroupContext';
import { GroupEditing } from './GroupEditing';

export interface GroupProcessContext {
  device: Device;
  type: 'creation' | 'deletion';
}

const { LIGHT_CTL_SERVER, LIGHT_HSL_SERVER, LIGHT_LIGHTNESS_SERVER } = ModelId.mesh;

/** The last one that a light has says what it can do. */
const LIGHT_KINDS = [LIGHT_HSL_SERVER, LIGHT_CTL_SERVER, LIGHT_LIGHTNESS_SERVER];
const lightKindOf = (device: Device): ModelId | undefined =>
  LIGHT_KINDS.find((modelId) => device.hasModel(modelId));

/** A group as its screens work on it. */
export class Group extends GroupEditing {
  uiDeletionState: 'prepare' | 'removing_devices' | 'removing_group' | 'done' = 'prepare';
  /** Tells the devices whose membership is to change. After a restart it holds what was left. */
  process: Process<GroupProcessContext>;
  /** Who is to belong to the group once that is confirmed. */
  readonly selection = new DeviceSelection();
  /** Moves devices of this room to another one. */
  movingTask: MovingTask | null = null;

  constructor(ctx: GroupContext, record: KvoGroupJson) {
    super(ctx, record);
    this.process = this.createProcess();
    makeObservable<this, 'startProcess' | 'takeSelection'>(this, {
      uiDeletionState: observable,
      process: observableRef,
      movingTask: observableRef,
      setMovingTask: action,
      selectableDevices: computed,
      uiSelectionSectionData: computed,
      uiIsSelectionEmpty: computed,
      uiIsSelectionChanged: computed,
      uiIsRetryAvailable: computed,
      uiIsDeleteRetryAvailable: computed,
      loadDeviceSelection: actionBound,
      setUiDeletionState: actionBound,
      onPressSave: actionBound,
      onPressSaveRoom: actionBound,
      onPressCreateGroup: actionBound,
      onPressConfirmEditDeviceList: actionBound,
      onPressDeleteGroup: actionBound,
      onPressDeleteRoom: actionBound,
      onPressRetry: actionBound,
      onPressMoveRoomDevices: actionBound,
      startProcess: actionBound,
      takeSelection: actionBound,
    });
  }

  get isAllGroup(): boolean {
    return this.ctx.groupStore.groupAll === this;
  }

  get selectableDevices(): Device[] {
    return this.deviceStore.groupSelectableDevices;
  }

  get uiSelectionSectionData() {
    return this.deviceStore.groupByRoom(this.selectableDevices);
  }

  get uiIsSelectionEmpty(): boolean {
    return !this.selectableDevices.some(this.selection.has);
  }

  get uiIsSelectionChanged(): boolean {
    return this.selectableDevices.some((device) => this.selection.has(device) !== this.isWanted(device));
  }

  get uiIsProcessing(): boolean {
    return this.uiProcessState === 'loading';
  }

  get uiIsError(): boolean {
    return this.uiProcessState === 'error';
  }

  get uiIsRetryAvailable(): boolean {
    return this.deviceEntries.some(({ status }) => status !== 'completed');
  }

  get uiIsDeleteRetryAvailable(): boolean {
    return this.deviceEntries.some(({ status }) => status === 'deleting');
  }

  loadDeviceSelection(): void {
    this.loadGroupDevices();
    this.selection.choose(this.selectableDevices.filter((device) => this.isWanted(device)));
  }

  setUiDeletionState(state: Group['uiDeletionState']): void {
    this.uiDeletionState = state;
  }

  async onPressSave(): Promise<void> {
    this.takeNameAndIcon();
    const { groupStore } = this.ctx;
    if (!groupStore.findGroupById(this.id)) groupStore.appendGroup(this);
    await this.save();
  }

  /** For a new room. */
  async onPressSaveRoom(): Promise<void> {
    this.takeNameAndIcon();
    this.ctx.groupStore.addGroup(this);
    await this.save();
  }

  /**
   * Stores the group with the selected devices, then tells these; those who tell them later themselves pass false.
   * Answers whether everything is stored.
   */
  async onPressCreateGroup(isProcessed = true): Promise<boolean> {
    this.setUiProcessState('loading');
    this.takeNameAndIcon();
    this.takeSelection();
    this.ctx.groupStore.addGroup(this);
    return isProcessed ? this.runProcess() : this.startProcess();
  }

  async onPressConfirmEditDeviceList(): Promise<void> {
    this.setUiProcessState('loading');
    this.takeSelection();
    await this.runProcess();
  }

  /** The group is deleted even if not all devices could be told. */
  async onPressDeleteGroup(): Promise<void> {
    this.setUiDeletionState('prepare');
    for (const id of this.deviceIdList) this.upsertDeletingDevice(id);
    this.setUIProcessDeviceList();
    await this.startProcess();
    this.setUiDeletionState('removing_devices');
    await this.process.process();
    this.setUiDeletionState('removing_group');
    for (const device of this.deviceList) await device.place.noteGroup(this);
    await this.delete();
    this.setUiDeletionState('done');
  }

  async onPressDeleteRoom(): Promise<void> {
    if (this.deviceEntries.length > 0) {
      this.logger.error('Can not delete room with devices');
      return;
    }
    this.setUiDeletionState('removing_group');
    await this.delete();
    this.setUiDeletionState('done');
  }

  async onPressRetry(): Promise<void> {
    if (!this.process.done) {
      await this.process.retry();
      return;
    }
    this.setUiProcessState('loading');
    this.loadGroupDevices();
    this.setUIProcessDeviceList();
    try {
      await this.startGroupProcessing();
      this.setUiProcessState('success');
    } catch (error) {
      // The step has set the state that the screen shows.
      this.logger.error('could not finish the group', error);
    }
  }

  onPressMoveRoomDevices(): void {
    this.setMovingTask(new MovingTask({}, this));
  }

  setMovingTask(task: MovingTask): void {
    this.movingTask = task;
  }

  /** Members of the device's kind that tell the group what they do, or are going to. */
  deviceTypePublishing(device: Device, furtherIds: readonly string[] = []): string[] {
    const kind = lightKindOf(device);
    const publishing = this.deviceList.filter(
      (member) =>
        kind !== undefined &&
        lightKindOf(member)?.asNumber === kind.asNumber &&
        (member.place.publish === this.multicastAddress.asNumber || furtherIds.includes(member.id)),
    );
    this.logger.debug('group already has device that publishes:', publishing.length);
    return publishing.map(({ id }) => id);
  }

  override dispose(): void {
    super.dispose();
    this.process.cancel();
  }

  /** A device whose removal was interrupted is none of the group's members any more. */
  private isWanted(device: Device): boolean {
    const status = this.statusOf(device);
    return status !== undefined && status !== 'deleting';
  }

  private takeSelection(): void {
    for (const device of this.selectableDevices) {
      const isSelected = this.selection.has(device);
      if (isSelected && !this.isWanted(device)) {
        this.upsertDevice(device.id);
        if (!this.groupDevices.includes(device)) this.groupDevices.push(device);
      } else if (!isSelected && this.hasDevice(device)) {
        this.upsertDeletingDevice(device.id);
      }
    }
    this.setUIProcessDeviceList();
  }

  private async runProcess(): Promise<boolean> {
    await this.startProcess();
    await this.process.process();
    const isStored = await this.save();
    this.setUiProcessState(isStored ? 'success' : 'error');
    return isStored;
  }

  /** What is open is stored before any device is told. */
  private startProcess(): Promise<boolean> {
    this.process = this.createProcess().replace(this.process);
    return this.save();
  }

  private createProcess(): Process<GroupProcessContext> {
    return new Process(
      this.deviceEntries.flatMap(({ deviceId, status }): ProcessStep<GroupProcessContext>[] => {
        const device = status === 'completed' ? undefined : this.deviceStore.findById(deviceId);
        if (!device) return [];
        const isAdded = status === 'pending';
        const tell = async () => {
          // Other work may have done it by now.
          if (this.statusOf(device) !== status) return;
          await (isAdded ? this.addDevice(device) : this.removeDevice(device));
        };
        return [
          {
            uiContext: { device, type: isAdded ? 'creation' : 'deletion' },
            task: Effect.tryPromise(this.ctx.env.featureFlags.e2eDemoStuckGroupCreation ? failLate : tell),
          },
        ];
      }),
    );
  }
}

async function failLate(): Promise<never> {
  await stdlib.promise.timeout(1000);
  throw new Error('It was asked to fail');
}
