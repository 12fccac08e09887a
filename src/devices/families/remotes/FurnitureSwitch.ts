/*
 * Ties a furniture wheel to a single group. Adding a module goes through the place of the device,
 * while joinGroup does the publishing with a priority taken from the target of the module. Both
 * ways of leaving end in the same unpublishing.
 */
import { isFurnitureSwitchType } from '@/catalogue/typePredicates';
import { ONCE } from '@/mesh/nodes/MeshDbModel';
import type { Group } from '@/network/groups/Group';
import type { GroupMembership } from '@/network/groups/GroupMembership';
import type { DeviceModule } from '../../model/modules/DeviceModule';
import { SettingWrites } from '../../model/modules/SettingWrites';
import { ControlWheelBatteryDevice, priorityOf } from './ControlWheelBatteryDevice';

/** A wheel in a piece of furniture, for one group. */
export class FurnitureSwitch extends ControlWheelBatteryDevice {
  override get elementCount(): number {
    return 4;
  }

  /**
   * Undefined when there are no modules, which joinGroup allows for by passing null to priorityOf.
   */
  get module() {
    return this.modules[0];
  }

  protected override async bindOwnModels(): Promise<void> {
    await this.bindControlWheel();
  }

  override async moduleAddToGroup(group: Group, module: DeviceModule): Promise<void> {
    await this.place.addToGroup(group, module.elementModuleOffset, module.publishOptions);
  }

  override async joinGroup(group: GroupMembership, offset = 0, options = ONCE): Promise<void> {
    const writes = new SettingWrites(this);
    const priority = priorityOf(this.module?.target ?? null);
    await this.publishControlWheelToGroup(group, writes, options, offset, priority);
    // Comes last, so that a publication that fails is never confirmed.
    writes.confirm();
  }

  /**
   * The arguments of the caller are not needed, as the wheel serves one group.
   */
  override async moduleRemoveFromGroup(): Promise<void> {
    await this.unpublishControlWheelFromGroup();
  }

  override async leaveGroup(): Promise<void> {
    await this.unpublishControlWheelFromGroup();
  }
}

export const isFurnitureSwitch = (device: { type: string }): device is FurnitureSwitch =>
  isFurnitureSwitchType(device.type);
