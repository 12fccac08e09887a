import { actionBound, computed, makeObservable, observableRef } from 'mobx';
import { Draft } from '@/core/stdlib/Draft';
import { storeOrUndo } from '@/core/stdlib/storeOrUndo';
import type { Device } from '@/devices/model/Device';
import { DeviceSelection } from '@/devices/store/DeviceSelection';
import { RoomMove } from '@/devices/tasks/RoomMove';
import { DEFAULT_ROOM_ICON } from '../networks/roomIcons';
import type { Group, GroupIcon } from './Group';

/** What pages have chosen for a group and not saved: its name, its symbol, its devices, and who moves out of a room. */
export class GroupDraft {
  private readonly draft: Draft<{
    name: string;
    icon: GroupIcon;
    /** Until the user types a name, the group is called after its icon. */
    isNamed: boolean;
  }>;
  /** Who is to belong to the group once that is confirmed. */
  readonly selection = new DeviceSelection();
  /** Moves devices of this room to another one. */
  move: RoomMove | null = null;

  constructor(private readonly group: Group) {
    this.draft = new Draft(() => ({
      name: group.name,
      icon: group.icon,
      isNamed: !group.ctx.translationService.isPresetRoomText(group.name),
    }));
    makeObservable(this, {
      move: observableRef,
      uiHasUniqueName: computed,
      selectableDevices: computed,
      uiSelectionSectionData: computed,
      uiIsSelectionEmpty: computed,
      uiIsSelectionChanged: computed,
      onChangeName: actionBound,
      onChangeIcon: actionBound,
      onChangeRoomIcon: actionBound,
      reset: actionBound,
      loadSelection: actionBound,
      onPressSave: actionBound,
      create: actionBound,
      onPressCreateGroup: actionBound,
      onPressSaveSelection: actionBound,
      beginMove: actionBound,
    });
  }

  get uiName(): string {
    return this.draft.values.name;
  }

  get uiIcon(): GroupIcon {
    return this.draft.values.icon;
  }

  /** No other group or room has the name. */
  get uiHasUniqueName(): boolean {
    const name = this.uiName.trim();
    const { groupNames } = this.groupStore;
    return !this.uiName || !groupNames.some((other) => other.id !== this.group.id && other.name === name);
  }

  get selectableDevices(): Device[] {
    return this.deviceStore.groupSelectableDevices;
  }

  get uiSelectionSectionData() {
    return this.deviceStore.groupByRoom(this.selectableDevices);
  }

  get uiIsSelectionEmpty(): boolean {
    return !this.selectableDevices.some(this.selection.has);
  }

  get uiIsSelectionChanged(): boolean {
    const { members } = this.group;
    return this.selectableDevices.some((device) => this.selection.has(device) !== members.isWanted(device));
  }

  onChangeName(name: string): void {
    this.draft.choose({ name, isNamed: true });
  }

  onChangeIcon(icon: GroupIcon): void {
    const { name, isNamed } = this.draft.values;
    this.draft.choose({ icon });
    if (name && isNamed) return;
    const nameOfIcon = this.group.ctx.translationService.getNameForIcon(icon.source, '');
    this.draft.choose({ name: nameOfIcon, isNamed: false });
  }

  onChangeRoomIcon(icon: GroupIcon): void {
    const { name, isNamed } = this.draft.values;
    const isNamedByIcon = !name || !isNamed;
    this.onChangeIcon(icon);
    if (isNamedByIcon && icon.source === DEFAULT_ROOM_ICON) this.draft.choose({ name: '' });
  }

  reset(): void {
    this.draft.forget();
  }

  loadSelection(): void {
    this.selection.choose(this.selectableDevices.filter((device) => this.group.members.isWanted(device)));
  }

  onPressSave(): Promise<void> {
    return this.group.change(this.looks);
  }

  /** Stores the new group or room, and tells nobody. Without room for it on the phone there is none, and this rejects. */
  create(): Promise<void> {
    return storeOrUndo(() => this.group.ctx.network.store(), this.add());
  }

  async onPressCreateGroup(): Promise<void> {
    this.add();
    await this.group.members.tell();
  }

  async onPressSaveSelection(): Promise<void> {
    this.takeSelection();
    await this.group.members.tell();
  }

  /** Some devices of the room are to leave it: the given ones, or those that are chosen next. */
  beginMove(devices?: readonly Device[]): void {
    this.move = new RoomMove(this.group, devices);
  }

  /** Answers how to undo it. */
  private add(): () => void {
    const { group, groupStore } = this;
    const { record } = group;
    const isNew = !groupStore.findGroupById(group.id);
    group.update(this.looks);
    this.takeSelection();
    groupStore.addGroup(group);
    return () => {
      group.update(record);
      if (isNew) groupStore.leaveOut(group);
    };
  }

  private get looks() {
    return { name: this.uiName.trim(), icon: this.uiIcon.source };
  }

  private takeSelection(): void {
    const { members } = this.group;
    // Whoever chooses its devices wants to keep it.
    this.group.update({ isToBeDeleted: undefined });
    for (const device of this.selectableDevices) {
      const isSelected = this.selection.has(device);
      if (isSelected && !members.isWanted(device)) members.enlist(device);
      else if (!isSelected && members.has(device)) members.dismiss(device);
    }
  }

  private get groupStore() {
    return this.group.ctx.groupStore;
  }

  private get deviceStore() {
    return this.group.ctx.network.deviceStore;
  }
}
