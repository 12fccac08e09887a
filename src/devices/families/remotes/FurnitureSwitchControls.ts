import { ONCE } from '@/mesh/nodes/MeshDbModel';
import type { Group } from '@/network/groups/Group';
import type { DeviceModule } from '../../parts/controls/DeviceModule';
import { SettingWrites } from '../../parts/controls/SettingWrites';
import { priorityOf, WheelControls } from './WheelControls';

/** A wheel in a piece of furniture, for one group. */
export class FurnitureSwitchControls extends WheelControls {
  protected override async bindOwnModels(): Promise<void> {
    await this.bindControlWheel();
  }

  override async moduleAddToGroup(group: Group, module: DeviceModule): Promise<void> {
    await this.device.membership.addToGroup(group, module.elementModuleOffset, module.publishOptions);
  }

  override async joinGroup(group: Group, offset = 0, options = ONCE): Promise<void> {
    const writes = new SettingWrites(this.device);
    const priority = priorityOf(this.module?.target ?? null);
    await this.publishControlWheelToGroup(group, writes, options, offset, priority);
    writes.confirm();
  }

  override async moduleRemoveFromGroup(): Promise<void> {
    await this.unpublishControlWheelFromGroup();
  }

  override async leaveGroup(): Promise<void> {
    await this.unpublishControlWheelFromGroup();
  }
}
