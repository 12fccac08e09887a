import { action, actionBound, computed, makeObservable, observable } from 'mobx';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import type { HoldAction } from '@/mesh/formats/moduleTarget';
import type { KvoDeviceWithBackupJson } from '@/mesh/formats/nodeBackup';
import type { PublicationOptions } from '@/mesh/nodes/MeshDbModel';
import type { Group } from '@/network/groups/Group';
import type { Device } from '../../model/Device';
import { DeviceControls } from './DeviceControls';
import { heldQuantity } from './heldQuantity';

const { GENERIC_LEVEL_CLIENT } = ModelId.mesh;

/** The buttons of a switch: as long as they do nothing, they can all be chosen in one go. */
export abstract class ButtonControls extends DeviceControls {
  /** The button that the device's page shows. */
  uiSelectedModuleId = 0;
  private isQuickSetupOn: boolean;

  constructor(device: Device) {
    super(device);
    this.isQuickSetupOn = !device.record.modules?.some(({ target }) => target);
    makeObservable<ButtonControls, 'isQuickSetupOn'>(this, {
      uiSelectedModuleId: observable,
      isQuickSetupOn: observable,
      showQuickSetup: computed,
      setUiSelectedModuleId: action,
      onPressModuleId: actionBound,
      setQuickSetup: action,
    });
  }

  /** Chooses what all buttons do to a group. The device learns of it in the next configuration. */
  abstract quickSetup(groupId: string): void;

  override get useQuickSetup(): boolean {
    return this.isQuickSetupOn;
  }

  get showQuickSetup(): boolean {
    return this.useQuickSetup && this.uiIsEmpty;
  }

  setUiSelectedModuleId(id: number): void {
    this.uiSelectedModuleId = id;
  }

  onPressModuleId(id: number): void {
    this.setUiSelectedModuleId(id);
  }

  setQuickSetup(isOn: boolean): void {
    this.isQuickSetupOn = isOn;
  }

  /** Quick set-up is offered again once no button does anything. */
  override resetQuickSetup(): void {
    this.device.logger.verbose('reset quick setup');
    this.setQuickSetup(!this.modules.some(({ current }) => current));
  }

  override async restore(backup: KvoDeviceWithBackupJson): Promise<void> {
    await super.restore(backup);
    this.resetQuickSetup();
  }

  /** Tells an element to whom it sends what a hold changes. One that switches does that like a press. */
  protected async directHold(
    element: number,
    { type }: HoldAction,
    group: Group,
    options: PublicationOptions,
  ): Promise<void> {
    const quantity = heldQuantity[type];
    if (quantity) {
      const address = group[quantity].asNumber;
      await this.device.models.publishModelAsync(GENERIC_LEVEL_CLIENT, address, element, options);
    } else if (type === 'none') await this.silence(element, GENERIC_LEVEL_CLIENT);
  }
}

export type ButtonDevice = Device & { readonly controls: ButtonControls };

export const hasButtons = (device: Device): device is ButtonDevice =>
  device.controls instanceof ButtonControls;
