import isEqual from 'lodash/isEqual';
import { action, computed, makeObservable, observable, observableRef } from 'mobx';
import type { MeshAddress } from '@/bluetooth-mesh/values/MeshAddress';
import { defaultNetworkConfig } from '@/catalogue/networkConfig';
import { isLightingPadSensorType } from '@/catalogue/typePredicates';
import { Logger } from '@/core/logger/Logger';
import type { KvoDeviceModuleJson } from '@/mesh/formats/deviceRecord';
import type { ModuleTarget } from '@/mesh/formats/moduleTarget';
import type { Device } from '../../model/Device';
import type { DeviceControls } from './DeviceControls';
import type { ModuleConfigurationState } from './ModuleConfigurationState';

const moduleLogger = new Logger('model:module', { level: 'trace' });

export type SceneIdList = NonNullable<KvoDeviceModuleJson['sceneIdList']>;

/** A step of the mesh between two repetitions, in milliseconds. */
const RETRANSMIT_STEP = 50;

/**
 * A button, channel or sensor input: what it should act on, and what the device has confirmed that it acts on.
 * Targets are replaced as a whole, never changed.
 */
export abstract class ModuleModel {
  readonly id: number;
  readonly icon: string;
  /** What the user wants. */
  target: ModuleTarget | null;
  /** What the device holds. */
  current: ModuleTarget | null;
  /** What the screens work on. */
  uiTarget: ModuleTarget | null;
  /** The scenes on the buttons A to D of a remote's channel; 0 is none. */
  sceneIdList: SceneIdList | null;
  publishRetransmitCount: number;
  publishRetransmitIntervalSteps: number;
  deviceModuleConfigurationState: ModuleConfigurationState = { type: 'idle' };
  /** A target that was sent without success: the device may hold parts of it. */
  protected unconfirmed: ModuleTarget | null = null;
  /** Of the module's first element. */
  readonly deviceModuleMeshAddress: MeshAddress;
  protected readonly logger: Logger;

  constructor(
    readonly controls: DeviceControls,
    record: KvoDeviceModuleJson,
  ) {
    const { device } = controls;
    this.id = record.id;
    this.icon = record.icon;
    this.target = record.target;
    this.current = record.current;
    this.uiTarget = record.target;
    this.sceneIdList = record.sceneIdList?.length === 4 ? record.sceneIdList : null;
    this.publishRetransmitCount =
      record.publishRetransmitCount ?? defaultNetworkConfig.publishRetransmitCount;
    this.publishRetransmitIntervalSteps =
      record.publishRetransmitIntervalSteps ?? defaultNetworkConfig.publishRetransmitIntervalSteps;
    this.deviceModuleMeshAddress = device.deviceMeshAddress.withOffset(this.elementModuleOffset);
    this.logger = moduleLogger.child({
      prefix: `${this.debugDescription}: `,
      context: { node: device.nodeMeshAddress.asNumber, element: this.element },
    });
    makeObservable<ModuleModel, 'unconfirmed'>(this, {
      target: observableRef,
      current: observableRef,
      uiTarget: observableRef,
      sceneIdList: observableRef,
      publishRetransmitCount: observable,
      publishRetransmitIntervalSteps: observable,
      deviceModuleConfigurationState: observableRef,
      unconfirmed: observableRef,
      hasChanges: computed,
      setConfigurationState: action,
      setTarget: action,
      setCurrent: action,
      setUiTarget: action,
      setSceneIdList: action,
      setPublishRetransmitCount: action,
      setPublishRetransmitIntervalSteps: action,
      confirmTarget: action,
    });
  }

  get device(): Device {
    return this.controls.device;
  }

  /** From the device's first element to the first one of the module. */
  get elementModuleOffset(): number {
    return this.id * this.controls.elementsPerModule;
  }

  get element(): number {
    return this.device.deviceMeshAddress.asNumber + this.elementModuleOffset;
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

  get asKvoJson(): KvoDeviceModuleJson {
    const { id, icon, target, current, sceneIdList, publishOptions } = this;
    return { id, icon, target, current, sceneIdList, ...publishOptions };
  }

  toJSON(): KvoDeviceModuleJson {
    return this.asKvoJson;
  }

  get publishOptions() {
    const { publishRetransmitCount, publishRetransmitIntervalSteps } = this;
    return { publishRetransmitCount, publishRetransmitIntervalSteps };
  }

  /** The device is yet to be told what is wanted. */
  get hasChanges(): boolean {
    return this.unconfirmed !== null || !isEqual(this.target, this.current);
  }

  setConfigurationState(state: ModuleConfigurationState): void {
    this.deviceModuleConfigurationState = state;
  }

  setTarget(target: ModuleTarget | null | undefined): void {
    // The sensor of a lighting pad acts on its own lamp when nothing else is chosen.
    this.target = target ?? (isLightingPadSensorType(this.parentDeviceType) ? { type: 'self' } : null);
  }

  setCurrent(target: ModuleTarget | null): void {
    this.current = target;
  }

  setUiTarget(target: ModuleTarget | null): void {
    this.uiTarget = target;
  }

  setSceneIdList(list: SceneIdList | null): void {
    this.sceneIdList = list;
  }

  setPublishRetransmitCount(count: number): void {
    this.publishRetransmitCount = count;
  }

  setPublishRetransmitIntervalSteps(steps: number): void {
    this.publishRetransmitIntervalSteps = steps;
  }

  onChangePublishRetransmitInterval = (milliseconds: number): void => {
    this.setPublishRetransmitIntervalSteps(Math.max(Math.floor(milliseconds / RETRANSMIT_STEP) - 1, 0));
  };

  /** The device has confirmed that it does what is wanted. */
  confirmTarget(): void {
    this.current = this.target;
    this.unconfirmed = null;
  }
}
