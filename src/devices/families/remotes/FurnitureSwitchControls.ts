/*
 * Connects a furniture wheel to one group through connect, the common path of adding a module and
 * joining a group. Leaving and removing both unpublish the wheel.
 */
import type { GroupTarget } from '@/mesh/formats/moduleTarget';
import { ONCE, type PublicationOptions } from '@/mesh/nodes/MeshDbModel';
import type { Group } from '@/network/groups/Group';
import type { DeviceModule } from '../../parts/controls/DeviceModule';
import { SettingWrites } from '../../parts/controls/SettingWrites';
import { priorityOf, WheelControls, type WheelPriority } from './WheelControls';

/** A wheel in a piece of furniture, for one group. */
export class FurnitureSwitchControls extends WheelControls {
  protected override async bindOwnModels(): Promise<void> {
    await this.bindControlWheel();
  }

  /**
   * The priority comes from the target passed in, not from what the module holds so far.
   */
  override async moduleAddToGroup(group: Group, module: DeviceModule, target: GroupTarget): Promise<void> {
    await this.connect(group, module.elementModuleOffset, module.publishOptions, priorityOf(target));
  }

  /**
   * No target is given here, so the priority comes from the one held by the module, or from null
   * if there is no module.
   */
  override async joinGroup(group: Group, offset = 0, options = ONCE): Promise<void> {
    await this.connect(group, offset, options, priorityOf(this.module?.held ?? null));
  }

  override async moduleRemoveFromGroup(): Promise<void> {
    await this.unpublishControlWheelFromGroup();
  }

  override async leaveGroup(): Promise<void> {
    await this.unpublishControlWheelFromGroup();
  }

  /**
   * The writes are collected per call and confirmed only after publishing has succeeded; an error
   * passes to the caller unconfirmed.
   */
  private async connect(
    group: Group,
    offset: number,
    options: PublicationOptions,
    priority: WheelPriority,
  ): Promise<void> {
    const writes = new SettingWrites(this.device);
    await this.publishControlWheelToGroup(group, writes, options, offset, priority);
    writes.confirm();
  }
}
