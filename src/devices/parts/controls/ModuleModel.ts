import isEqual from 'lodash/isEqual';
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
import { heldTarget, possibleTargets } from './heldTarget';
import type { ModuleConfigurationState } from './ModuleConfigurationState';
import { changeChoice, type SceneChoice, type SceneIdList } from './sceneChoice';

const moduleLogger = new Logger('model:module', { level: 'trace' });

/** A step of the mesh between two repetitions, in milliseconds. */
const RETRANSMIT_STEP = 50;

/** The sensor of a lighting pad acts on its own lamp when nothing else is chosen. */
export const idleTargetOf = (type: string): ModuleTarget | null =>
  isLightingPadSensorType(type) ? { type: 'self' } : null;

/**
 * A button, channel or sensor input. What it does is what its device holds (`held`, `sceneIdList`); what somebody
 * wishes beyond that (`target`, `sceneChoice`) is a change that isn't saved yet. Targets are replaced as a whole, never
 * changed.
 */
export abstract class ModuleModel {
  /** Replaced by `update`, never changed. */
  record: KvoDeviceModuleJson;
  /** Last picked in the list of scenes, confirmed or not, since the app started. */
  pickedSceneId?: string;
  protected readonly run: ConfigurationRun;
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

  /** What the device has confirmed. */
  get current(): ModuleTarget | null {
    return this.record.current;
  }

  /** The scenes that the buttons A to D of a remote's channel recall; 0 is none. */
  get sceneIdList(): SceneIdList | null {
    return this.record.sceneIdList;
  }

  /** The scenes that these buttons are to recall; null for those that stay as they are. */
  get sceneChoice(): SceneChoice | undefined {
    const { sceneChoice } = this.record;
    // Records may say that there is none.
    return sceneChoice?.length ? sceneChoice : undefined;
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

  /** What it does, for everybody who wants to know. */
  get held(): ModuleTarget | null {
    return heldTarget(this.record);
  }

  /** All that the device may act on. */
  get possible(): ModuleTarget[] {
    return possibleTargets(this.record);
  }

  /** Nobody knows whether the device holds what it should act on. */
  get isTargetOpen(): boolean {
    const { current, target, unconfirmed } = this;
    return unconfirmed !== null || !isEqual(target, current) || this.controls.isOutdated(this);
  }

  /** It recalls a scene when somebody comes, and can't switch that off later. */
  get leavesSceneOn(): boolean {
    return this.controls.leavesSceneOn(this);
  }

  /** The device is yet to be told what is wanted. */
  get hasChanges(): boolean {
    return this.isTargetOpen || this.sceneChoice !== undefined;
  }

  /** Something else is wished than what the module does. */
  get hasWish(): boolean {
    return this.sceneChoice !== undefined || !isEqual(this.target, this.held);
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
    // Without a group, a channel of a remote has no buttons either.
    this.keep({
      target: target ?? idleTargetOf(this.parentDeviceType),
      ...(!target && { sceneChoice: undefined }),
    });
  }

  /** A module does to another group what it did to the former one. */
  chooseGroup(groupId: string, isRoom = false): void {
    this.choose(this.controls.targetIn(groupId, isRoom, this.target));
  }

  /** Of a remote's channel: position 0 is button A, scene 0 is none. The remote learns of it in a configuration run. */
  chooseButtonScene(position: number, sceneNumber: number): void {
    const isHeld = !this.isTargetOpen && this.sceneIdList?.[position] === sceneNumber;
    this.keep({
      sceneChoice: changeChoice(this.sceneChoice, (former, index) => {
        if (index !== position) return former;
        return isHeld ? null : sceneNumber;
      }),
      // The channel stays what it is, whatever it was to become when nobody woke the remote.
      target: this.held ?? this.target,
    });
  }

  /** The module is to go on with what it does. */
  dropWish(): void {
    this.keep({ target: this.held, sceneChoice: undefined });
  }

  /** No button is to recall it any more. */
  dropScene(sceneNumber: number): void {
    if (!this.sceneChoice?.includes(sceneNumber)) return;
    this.keep({
      sceneChoice: changeChoice(this.sceneChoice, (former) => (former === sceneNumber ? null : former)),
    });
  }

  onChangePublishRetransmitInterval = (milliseconds: number): void => {
    const steps = Math.max(Math.floor(milliseconds / RETRANSMIT_STEP) - 1, 0);
    this.update({ publishRetransmitIntervalSteps: steps });
  };

  /** The device has confirmed that it acts on this. What was chosen meanwhile is still open. */
  confirm(target: ModuleTarget | null, sceneChoice?: SceneChoice): void {
    this.update({
      current: target,
      unconfirmed: undefined,
      ...(sceneChoice === this.sceneChoice && { sceneChoice: undefined }),
    });
  }

  private keep(choice: Partial<KvoDeviceModuleJson>): void {
    this.update(choice);
    this.device.saveInBackground();
  }

  private get targetGroup() {
    const { target } = this;
    return target?.type === 'group' ? this.device.place.groupStore.findGroupById(target.groupId) : null;
  }
}
