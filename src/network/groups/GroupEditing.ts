/*
 * Holds a name and an icon apart from the group's record while a page edits them. The constructor
 * copies both from the record, the handlers change only the copies, and takeNameAndIcon writes
 * them back. A flag tells typed names from those that follow the icon.
 */
import { actionBound, computed, makeObservable, observable, observableRef } from 'mobx';
import type { KvoGroupJson } from '@/mesh/formats/groupRecord';
import { DEFAULT_ROOM_ICON } from '../networks/roomIcons';
import type { GroupContext } from './GroupContext';
import { GroupControl } from './GroupControl';
import type { GroupIcon } from './GroupModel';

/** The name and the icon of a group while they are edited. */
export class GroupEditing extends GroupControl {
  uiName: string;
  uiIcon: GroupIcon;
  /** Until the user types a name, the group is called after its icon. */
  uiDidEditGroupName: boolean;

  constructor(ctx: GroupContext, record: KvoGroupJson) {
    super(ctx, record);
    this.uiName = this.name;
    this.uiIcon = this.icon;
    // A preset name counts as not typed, so the next icon may replace it.
    this.uiDidEditGroupName = !ctx.translationService.isPresetRoomText(this.name);
    makeObservable(this, {
      uiName: observable,
      uiIcon: observableRef,
      uiDidEditGroupName: observable,
      uiHasUniqueName: computed,
      onChangeGroupName: actionBound,
      onChangeGroupIcon: actionBound,
      onChangeRoomIcon: actionBound,
      resetUIGroupName: actionBound,
      onPressToggleFavorite: actionBound,
    });
  }

  /** No other group or room has the name. */
  get uiHasUniqueName(): boolean {
    // Trimmed as in takeNameAndIcon, so that the name is compared as it would be saved.
    const name = this.uiName.trim();
    return (
      !this.uiName ||
      !this.ctx.groupStore.groupNames.some((other) => other.id !== this.id && other.name === name)
    );
  }

  onChangeGroupName(name: string): void {
    this.uiName = name;
    this.uiDidEditGroupName = true;
  }

  onChangeGroupIcon(icon: GroupIcon): void {
    this.uiIcon = icon;
    // An emptied name is free again, even if the user has typed before.
    if (this.uiName && this.uiDidEditGroupName) return;
    this.uiName = this.ctx.translationService.getNameForIcon(icon.source, '');
    this.uiDidEditGroupName = false;
  }

  onChangeRoomIcon(icon: GroupIcon): void {
    const isNamedByIcon = !this.uiName || !this.uiDidEditGroupName;
    this.onChangeGroupIcon(icon);
    // "Kitchen", taken from an icon, gives way to an empty name here, while a typed "Den" stays.
    if (isNamedByIcon && icon.source === DEFAULT_ROOM_ICON) this.uiName = '';
  }

  resetUIGroupName(): void {
    this.uiName = this.name;
    this.uiIcon = this.icon;
  }

  onPressToggleFavorite(): void {
    this.setFavorite(!this.isFavorite);
  }

  protected takeNameAndIcon(): void {
    this.update({ name: this.uiName.trim(), icon: this.uiIcon.source });
  }
}
