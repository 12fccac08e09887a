import { actionBound, computed, makeObservable, observable, observableRef } from 'mobx';
import type { KvoGroupJson } from '@/mesh/formats/groupRecord';
import { DEFAULT_ROOM_ICON } from '../networks/roomIcons';
import type { GroupContext } from './GroupContext';
import { GroupControl } from './GroupControl';
import type { GroupIcon } from './GroupModel';

/** The name and the icon of a group while they are edited. */
export class GroupEditing extends GroupControl {
  uiIsEditActive = false;
  uiIsImageSelectionActive = false;
  uiName: string;
  uiIcon: GroupIcon;
  /** Until the user types a name, the group is called after its icon. */
  uiDidEditGroupName: boolean;

  constructor(ctx: GroupContext, record: KvoGroupJson) {
    super(ctx, record);
    this.uiName = this.name;
    this.uiIcon = this.icon;
    this.uiDidEditGroupName = !ctx.translationService.isPresetRoomText(this.name);
    makeObservable(this, {
      uiIsEditActive: observable,
      uiIsImageSelectionActive: observable,
      uiName: observable,
      uiIcon: observableRef,
      uiDidEditGroupName: observable,
      uiHasUniqueName: computed,
      uiSetIsEditActive: actionBound,
      uiSetIsImageSelectionActive: actionBound,
      onChangeGroupName: actionBound,
      onChangeGroupIcon: actionBound,
      onChangeRoomIcon: actionBound,
      resetUIGroupName: actionBound,
      onPressEdit: actionBound,
      onPressIcon: actionBound,
      onPressToggleFavorite: actionBound,
    });
  }

  /** No other group or room has the name. */
  get uiHasUniqueName(): boolean {
    const name = this.uiName.trim();
    return (
      !this.uiName ||
      !this.ctx.groupStore.groupNames.some((other) => other.id !== this.id && other.name === name)
    );
  }

  uiSetIsEditActive(isActive: boolean): void {
    this.uiIsEditActive = isActive;
  }

  uiSetIsImageSelectionActive(isActive: boolean): void {
    this.uiIsImageSelectionActive = isActive;
  }

  onChangeGroupName(name: string): void {
    this.uiName = name;
    this.uiDidEditGroupName = true;
  }

  onChangeGroupIcon(icon: GroupIcon): void {
    this.uiIcon = icon;
    if (this.uiName && this.uiDidEditGroupName) return;
    this.uiName = this.ctx.translationService.getNameForIcon(icon.source, '');
    this.uiDidEditGroupName = false;
  }

  onChangeRoomIcon(icon: GroupIcon): void {
    const isNamedByIcon = !this.uiName || !this.uiDidEditGroupName;
    this.onChangeGroupIcon(icon);
    if (isNamedByIcon && icon.source === DEFAULT_ROOM_ICON) this.uiName = '';
  }

  resetUIGroupName(): void {
    this.uiName = this.name;
    this.uiIcon = this.icon;
  }

  onPressEdit(): void {
    this.uiSetIsEditActive(true);
  }

  async onPressIcon(): Promise<void> {
    if (this.uiIsEditActive) {
      this.uiSetIsImageSelectionActive(!this.uiIsImageSelectionActive);
    } else if (this.ctx.network.isNetworkConnected) {
      await this.onPressToggleGenericOnOff();
      this.setCurrentSceneChanged(true);
    }
  }

  onPressToggleFavorite(): void {
    this.setFavorite(!this.isFavorite);
  }

  protected takeNameAndIcon(): void {
    this.setName(this.uiName.trim());
    this.setImage(this.uiIcon);
  }
}
