import isEqual from 'lodash/isEqual';
import { action, computed, makeObservable, observableRef } from 'mobx';
import type { MeshAddress } from '@/bluetooth-mesh/values/MeshAddress';
import { isLightingPadSensorType } from '@/catalogue/deviceTypes';
import { defaultNetworkConfig } from '@/catalogue/networkConfig';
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
  /** Replaced by `update`, never changed. */
  record: KvoDeviceModuleJson;
  /** What the screens work on. */
  uiTarget: ModuleTarget | null;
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
    this.record = record;
    this.uiTarget = record.target;
    this.deviceModuleMeshAddress = device.deviceMeshAddress.withOffset(this.elementModuleOffset);
    this.logger = moduleLogger.child({
      prefix: `${this.debugDescription}: `,
      context: { node: device.nodeMeshAddress.asNumber, element: this.element },
    });
    makeObservable<ModuleModel, 'unconfirmed'>(this, {
      record: observableRef,
      uiTarget: observableRef,
      deviceModuleConfigurationState: observableRef,
      unconfirmed: observableRef,
      hasChanges: computed,
      setConfigurationState: action,
      update: action,
      setUiTarget: action,
      confirmTarget: action,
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
    const none: ModuleTarget | null = isLightingPadSensorType(this.parentDeviceType)
      ? { type: 'self' }
      : null;
    this.update({ target: target ?? none });
  }

  setUiTarget(target: ModuleTarget | null): void {
    this.uiTarget = target;
  }

  onChangePublishRetransmitInterval = (milliseconds: number): void => {
    const steps = Math.max(Math.floor(milliseconds / RETRANSMIT_STEP) - 1, 0);
    this.update({ publishRetransmitIntervalSteps: steps });
  };

  /** The device has confirmed that it does what is wanted. */
  confirmTarget(): void {
    this.update({ current: this.target });
    this.unconfirmed = null;
  }
}
