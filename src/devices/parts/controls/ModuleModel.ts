import isEqual from 'lodash/isEqual';
import uniqWith from 'lodash/uniqWith';
import { action, computed, makeObservable, observableRef } from 'mobx';
import type { MeshAddress } from '@/bluetooth-mesh/values/MeshAddress';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { isLightingPadSensorType } from '@/catalogue/deviceTypes';
import { defaultNetworkConfig } from '@/catalogue/networkConfig';
import { Logger } from '@/core/logger/Logger';
import type { KvoDeviceModuleJson } from '@/mesh/formats/deviceRecord';
import type { ModuleTarget } from '@/mesh/formats/moduleTarget';
import type { Device } from '../../model/Device';
import { ConfigurationRun } from './ConfigurationRun';
import type { DeviceControls } from './DeviceControls';
import type { ModuleConfigurationState } from './ModuleConfigurationState';

const moduleLogger = new Logger('model:module', { level: 'trace' });

export type SceneIdList = NonNullable<KvoDeviceModuleJson['sceneIdList']>;

/** A step of the mesh between two repetitions, in milliseconds. */
const RETRANSMIT_STEP = 50;

/** The sensor of a lighting pad acts on its own lamp when nothing else is chosen. */
export const idleTargetOf = (type: string): ModuleTarget | null =>
  isLightingPadSensorType(type) ? { type: 'self' } : null;

/**
 * A button, channel or sensor input: what it should act on, and what the device has confirmed that it acts on.
 * Targets are replaced as a whole, never changed.
 */
export abstract class ModuleModel {
  /** Replaced by `update`, never changed. */
  record: KvoDeviceModuleJson;
  protected readonly run: ConfigurationRun;
  /** Tells a run whether somebody has chosen something since it began. */
  protected choiceCount = 0;
  /** Of the module's first element. */
  readonly deviceModuleMeshAddress: MeshAddress;
  protected readonly logger: Logger;

  constructor(
    readonly controls: DeviceControls,
    record: KvoDeviceModuleJson,
  ) {
    const { device } = controls;
    this.record = record;
    this.run = new ConfigurationRun(controls);
    this.deviceModuleMeshAddress = device.deviceMeshAddress.withOffset(this.elementModuleOffset);
    this.logger = moduleLogger.child({
      prefix: `${this.debugDescription}: `,
      context: { node: device.nodeMeshAddress.asNumber, element: this.element },
    });
    makeObservable(this, {
      record: observableRef,
      hasChanges: computed,
      uiGroupNeedsProcessing: computed,
      uiGroupName: computed,
      update: action,
    });
  }

  /** Changes fields of the record, which is stored with the device. */
  update(changes: Partial<KvoDeviceModuleJson>): void {
    this.record = { ...this.record, ...changes };
  }

  toJSON(): KvoDeviceModuleJson {
    return this.record;
  }

  get id(): number {
    return this.record.id;
  }

  /** What the user wants. */
  get target(): ModuleTarget | null {
    return this.record.target;
  }

  /** What the device holds. */
  get current(): ModuleTarget | null {
    return this.record.current;
  }

  /** The scenes on the buttons A to D of a remote's channel; 0 is none. */
  get sceneIdList(): SceneIdList | null {
    return this.record.sceneIdList;
  }

  get publishRetransmitCount(): number {
    return this.record.publishRetransmitCount ?? defaultNetworkConfig.publishRetransmitCount;
  }

  get publishRetransmitIntervalSteps(): number {
    return this.record.publishRetransmitIntervalSteps ?? defaultNetworkConfig.publishRetransmitIntervalSteps;
  }

  get device(): Device {
    return this.controls.device;
  }

  /** From the device's first element to the first one of the module. */
  get elementModuleOffset(): number {
    return this.controls.elementOffsetOf(this.id);
  }

  get element(): number {
    return this.device.deviceMeshAddress.asNumber + this.elementModuleOffset;
  }

  /** Some inputs can but switch and dim. */
  get canRecallScenes(): boolean {
    const { controls, device, element } = this;
    return controls.moduleTriggerScene !== undefined && device.hasModelAt(element, ModelId.mesh.SCENE_CLIENT);
  }

  /** From the node's first element. */
  get elementDeviceOffset(): number {
    return this.element - this.device.nodeMeshAddress.asNumber;
  }

  get debugDescription(): string {
    return `Mod[${this.deviceModuleMeshAddress}]`;
  }

  get parentDeviceType(): string {
    return this.device.type;
  }

  get publishOptions() {
    const { publishRetransmitCount, publishRetransmitIntervalSteps } = this;
    return { publishRetransmitCount, publishRetransmitIntervalSteps };
  }

  /** Sent without success: the device may hold parts of it. */
  get unconfirmed(): ModuleTarget | null {
    return this.record.unconfirmed ?? null;
  }

  /** What the device may act on. */
  get held(): ModuleTarget[] {
    return uniqWith([this.current, this.unconfirmed], isEqual).filter((target) => target !== null);
  }

  /** The device is yet to be told what is wanted. */
  get hasChanges(): boolean {
    return this.unconfirmed !== null || !isEqual(this.target, this.current);
  }

  get deviceModuleConfigurationState(): ModuleConfigurationState {
    return this.run.state;
  }

  get uiIsProcessing(): boolean {
    return this.deviceModuleConfigurationState.type === 'loading' || this.uiIsGroupProcessing;
  }

  get uiIsGroupProcessing(): boolean {
    return this.deviceModuleConfigurationState.type === 'addingDevicesToGroup';
  }

  get uiHasErrorWarning(): boolean {
    return this.deviceModuleConfigurationState.type === 'error';
  }

  get uiIsSuccess(): boolean {
    return this.deviceModuleConfigurationState.type === 'success';
  }

  /** Devices of the chosen group are yet to be told of it. */
  get uiGroupNeedsProcessing(): boolean {
    return this.targetGroup?.members.areOpen ?? false;
  }

  get uiGroupName(): string | undefined {
    return this.targetGroup?.uiNameLabel;
  }

  setConfigurationState(state: ModuleConfigurationState): void {
    this.run.setState(state);
  }

  /** What the module is to act on. The device learns of it in a configuration run. */
  choose(target: ModuleTarget | null): void {
    this.keep({ target: target ?? idleTargetOf(this.parentDeviceType) });
  }

  /** A module does to another group what it did to the former one. */
  chooseGroup(groupId: string, isRoom = false): void {
    this.choose(this.controls.targetIn(groupId, isRoom, this.target));
  }

  /** Of a remote's channel: position 0 is button A, scene 0 is none. The remote learns of it in a configuration run. */
  chooseButtonScene(position: number, sceneNumber: number): void {
    const [a, b, c, d] = (this.sceneIdList ?? [0, 0, 0, 0]).map((former, index) =>
      index === position ? sceneNumber : former,
    );
    // The channel stays what it is, whatever it was to become when nobody woke the remote.
    const target = this.current ?? this.target;
    // The target alone wouldn't show that the remote lacks something.
    this.keep({ sceneIdList: [a!, b!, c!, d!], target, unconfirmed: target ?? undefined });
  }

  onChangePublishRetransmitInterval = (milliseconds: number): void => {
    const steps = Math.max(Math.floor(milliseconds / RETRANSMIT_STEP) - 1, 0);
    this.update({ publishRetransmitIntervalSteps: steps });
  };

  /** The device has confirmed that it acts on this. */
  confirmTarget(target = this.target, choiceCount = this.choiceCount): void {
    const isAll = choiceCount === this.choiceCount;
    this.update({ current: target, unconfirmed: isAll ? undefined : (target ?? undefined) });
  }

  private keep(choice: Partial<KvoDeviceModuleJson>): void {
    this.choiceCount++;
    this.update(choice);
    this.device.saveInBackground();
  }

  private get targetGroup() {
    const { target } = this;
    return target?.type === 'group' ? this.device.place.groupStore.findGroupById(target.groupId) : null;
  }
}
