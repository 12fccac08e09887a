import { action, actionBound, makeObservable, observable } from 'mobx';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import type { KvoDeviceJson } from '@/mesh/formats/deviceRecord';
import {
  type HoldAction,
  isControlGroupSwitchBehaviour,
  type ModuleTarget,
  type SwitchBehaviour,
} from '@/mesh/formats/moduleTarget';
import type { PublicationOptions } from '@/mesh/nodes/MeshDbModel';
import type { Group } from '@/network/groups/Group';
import type { Device } from '../../model/Device';
import { DeviceControls } from './DeviceControls';
import { heldQuantity } from './heldQuantity';
import { SWITCH_BEHAVIOUR_DEFAULT_ON } from './switchBehaviours';

const { GENERIC_LEVEL_CLIENT } = ModelId.mesh;

/** The buttons of a switch: as long as they do nothing, they can all be chosen in one go. */
export abstract class ButtonControls extends DeviceControls {
  private selectedId: number | null = null;
  private isQuickSetupOn: boolean;

  constructor(device: Device) {
    super(device);
    this.isQuickSetupOn = !device.record.modules?.some(({ target, current }) => target ?? current);
    makeObservable<ButtonControls, 'isQuickSetupOn' | 'selectedId'>(this, {
      selectedId: observable,
      isQuickSetupOn: observable,
      onPressModuleId: actionBound,
      setQuickSetup: action,
      resetQuickSetup: actionBound,
    });
  }

  /** Chooses what all buttons do to a group. The device learns of it in the next configuration. */
  abstract quickSetup(groupId: string): void;

  /** Whether what is chosen for a button holds for all of them. Never once one of them has something to act on. */
  get useQuickSetup(): boolean {
    return this.isQuickSetupOn && this.uiIsEmpty;
  }

  get showQuickSetup(): boolean {
    return this.useQuickSetup;
  }

  /** What a button does as long as nobody has chosen anything else. */
  get defaultBehaviour(): SwitchBehaviour {
    return SWITCH_BEHAVIOUR_DEFAULT_ON;
  }

  protected override behaviourInGroup(former: ModuleTarget | null): SwitchBehaviour {
    const { tap, hold, tapTap, tapHold } = isControlGroupSwitchBehaviour(former)
      ? former
      : this.defaultBehaviour;
    return { tap, hold, tapTap, tapHold };
  }

  /** The button that the device's page shows. Not every switch has a first one. */
  get uiSelectedModuleId(): number {
    const { modules, selectedId } = this;
    return (modules.find(({ id }) => id === selectedId) ?? modules[0])?.id ?? 0;
  }

  onPressModuleId(id: number): void {
    this.selectedId = id;
  }

  setQuickSetup(isOn: boolean): void {
    this.isQuickSetupOn = isOn;
  }

  /** Quick set-up is offered again once no button does anything. */
  override resetQuickSetup(): void {
    this.device.logger.verbose('reset quick setup');
    this.setQuickSetup(!this.modules.some(({ held }) => held));
  }

  override async restore(former: KvoDeviceJson): Promise<void> {
    await super.restore(former);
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
