import { action, makeObservable, observable } from 'mobx';
import { tk } from '@/i18n/tk';
import type { KvoGroupJson } from '@/mesh/formats/groupRecord';
import type { GroupContext } from './GroupContext';
import { GroupModel } from './GroupModel';

/** A group as its screens work on it. */
export class GroupUIController extends GroupModel {
  uiIsEditActive = false;

  constructor(ctx: GroupContext, record: KvoGroupJson) {
    super(ctx, record);
    makeObservable(this, { uiIsEditActive: observable, uiSetIsEditActive: action });
  }

  /** What the group is called while nobody has named it, too. */
  get uiNameLabel(): string {
    const { group_name, room_name } = tk.group_management.default;
    const { translations } = this.ctx.translationService;
    return this.name || translations(this.type === 'group' ? group_name : room_name);
  }

  uiSetIsEditActive(isActive: boolean): void {
    this.uiIsEditActive = isActive;
  }

  willDeleteDevice({ id }: { id: string }): void {
    this.removeDeviceById(id);
  }
}
