/*
 * Adds to a group's membership an observable flag for whether it is being edited, changed through
 * an action so that screens observing it follow.
 */
import { action, makeObservable, observable } from 'mobx';
import type { KvoGroupJson } from '@/mesh/formats/groupRecord';
import type { GroupContext } from './GroupContext';
import { GroupMembership } from './GroupMembership';

/** A group as its screens work on it. */
export class GroupUIController extends GroupMembership {
  uiIsEditActive = false;

  constructor(ctx: GroupContext, record: KvoGroupJson) {
    super(ctx, record);
    makeObservable(this, { uiIsEditActive: observable, uiSetIsEditActive: action });
  }

  uiSetIsEditActive(isActive: boolean): void {
    this.uiIsEditActive = isActive;
  }
}
