import { action, actionBound, computed, makeObservable, observable, observableRef } from 'mobx';
import { MeshAddress } from '@/bluetooth-mesh/values/MeshAddress';
import { Logger } from '@/core/logger/Logger';
import { changeRecord } from '@/core/stdlib/changeRecord';
import type { TranslatedText } from '@/core/translation/TranslatedText';
import { tk } from '@/i18n/tk';
import type { GroupJson } from '@/mesh/formats/configDb';
import type { GroupDeviceEntryJson, KvoGroupJson } from '@/mesh/formats/groupRecord';
import { deviceCountLabel } from './deviceCountLabel';
import type { GroupContext } from './GroupContext';
import { GroupDraft } from './GroupDraft';
import { GroupMembers } from './GroupMembers';
import { GroupOutput } from './GroupOutput';
import { RoomContents } from './RoomContents';

export interface GroupIcon {
  type: 'icon';
  name: string;
  source: string;
}

export const iconOf = (name: string): GroupIcon => ({ type: 'icon', name, source: name });

const baseLogger = new Logger('group');

/** A set of devices that one message reaches: a group, a room, or all devices of the network. */
export class Group {
  /** Replaced by `update`, never changed. */
  record: KvoGroupJson;
  isDeleted = false;
  /** When somebody has used a switch for it, as far as the app has noticed. */
  usedAt = Number.NEGATIVE_INFINITY;
  uiDeletionState: 'prepare' | 'removing_devices' | 'removing_group' | 'done' = 'prepare';
  readonly logger: Logger;

  /** Who belongs to it. */
  readonly members: GroupMembers;
  /** The light of all members together. */
  readonly output: GroupOutput;
  /** What pages have chosen and not saved. */
  readonly draft: GroupDraft;
  /** What stands in a room. */
  readonly contents: RoomContents;

  constructor(
    readonly ctx: GroupContext,
    record: KvoGroupJson,
  ) {
    this.record = record;
    makeObservable(this, {
      record: observableRef,
      uiDeletionState: observable,
      icon: computed,
      deviceEntries: computed,
      update: action,
      setUiDeletionState: action,
      onPressToggleFavorite: actionBound,
      onPressDeleteGroup: actionBound,
      onPressRetry: actionBound,
      onPressDeleteRoom: actionBound,
    });
    this.logger = baseLogger.child({
      context: { addresses: this.addresses.map(({ asString }) => asString) },
      prefix: `${this.debugDescription}: `,
    });
    this.members = new GroupMembers(this);
    this.output = new GroupOutput(this);
    this.draft = new GroupDraft(this);
    this.contents = new RoomContents(this);
  }

  noteUse(): void {
    this.usedAt = Date.now();
  }

  /** Changes fields of the record; `save` stores them. */
  update(changes: Partial<KvoGroupJson>): void {
    this.record = { ...this.record, ...changes };
  }

  /** Changes and stores the record, or leaves it as it is and rejects. */
  change(changes: Partial<KvoGroupJson>): Promise<void> {
    return changeRecord(this, changes, () => this.ctx.network.store());
  }

  toJSON(): KvoGroupJson {
    return this.record;
  }

  get id(): string {
    return this.record.id;
  }

  get type() {
    return this.record.type;
  }

  get name(): string {
    return this.record.name;
  }

  get icon(): GroupIcon {
    return iconOf(this.record.icon);
  }

  get iconType(): string {
    return this.record.icon;
  }

  get isFavorite(): boolean {
    return this.record.isFavorite;
  }

  /** What is wanted of each device, and whether it has confirmed that. */
  get deviceEntries(): readonly GroupDeviceEntryJson[] {
    return this.record.deviceEntries;
  }

  get isAllGroup(): boolean {
    return this.ctx.groupStore.allGroup === this;
  }

  /** Of messages to the whole group. */
  get multicastAddress(): MeshAddress {
    return MeshAddress.fromNumber(this.record.multicastAddress);
  }

  /** Of the elements for colour temperature. */
  get multicastAddress2(): MeshAddress {
    return MeshAddress.fromNumber(this.record.multicastAddress2);
  }

  /** Of the elements for hue. */
  get multicastAddress3(): MeshAddress {
    return MeshAddress.fromNumber(this.record.multicastAddress3);
  }

  /** Of the elements for saturation. */
  get multicastAddress4(): MeshAddress {
    return MeshAddress.fromNumber(this.record.multicastAddress4);
  }

  get addresses(): MeshAddress[] {
    return [this.multicastAddress, this.multicastAddress2, this.multicastAddress3, this.multicastAddress4];
  }

  get hexAddress(): string {
    return this.multicastAddress.asString;
  }

  get debugDescription(): string {
    return `Grp[${this.hexAddress}]`;
  }

  /** The four groups that other mesh tools see. */
  get asLinvoJson(): GroupJson[] {
    const roles = ['(Control)', '(CTL Temp)', '(HSL Hue)', '(HSL Sat)'];
    return this.addresses.map(({ asString }, index) => ({
      name: `${this.name} ${roles[index]}`,
      address: asString,
      parentAddress: '0000',
    }));
  }

  /** What people call the group, also while nobody has named it. Other phones know that of all devices by its name. */
  get uiNameLabel(): string {
    const { default: unnamed, all_devices } = tk.group_management;
    const { translations } = this.ctx.translationService;
    if (this.type === 'all') return translations(all_devices);
    return this.name || translations(this.type === 'group' ? unnamed.group_name : unnamed.room_name);
  }

  /** What a switch or a schedule reaches with it. */
  get extentLabel(): TranslatedText {
    return deviceCountLabel(this.members.actuators.length, this.ctx.translationService.translations);
  }

  setFavorite(isFavorite: boolean): Promise<void> {
    return this.change({ isFavorite });
  }

  onPressToggleFavorite(): Promise<void> {
    return this.setFavorite(!this.isFavorite);
  }

  save(): Promise<boolean> {
    return this.ctx.groupStore.save();
  }

  setUiDeletionState(state: Group['uiDeletionState']): void {
    this.uiDeletionState = state;
  }

  /** Rejects, with nothing changed, if the phone has no room for it: the group would be back after a restart. */
  async markForDeletion(): Promise<void> {
    if (!this.record.isToBeDeleted) await this.change({ isToBeDeleted: true });
  }

  /** The group is deleted even if not all devices could be told. */
  async onPressDeleteGroup(): Promise<void> {
    const { members } = this;
    await this.markForDeletion();
    this.setUiDeletionState('removing_devices');
    for (const id of members.ids) members.dismiss({ id });
    await members.tell();
    this.setUiDeletionState('removing_group');
    for (const device of members.devices) await device.membership.noteGroup(this);
    await this.delete();
    this.setUiDeletionState('done');
  }

  /** Goes on with what is open, also with a deletion that the end of the app has cut off. */
  onPressRetry(): Promise<void> {
    const isCutOff = this.record.isToBeDeleted && this.uiDeletionState === 'prepare';
    return isCutOff ? this.onPressDeleteGroup() : this.members.tell();
  }

  async onPressDeleteRoom(): Promise<void> {
    await this.markForDeletion();
    this.setUiDeletionState('removing_devices');
    if (this.contents.nodes.length === 0) await this.contents.sendGuestsHome();
    if (this.members.areFollowing) {
      this.logger.error('Can not delete room with devices');
      await this.change({ isToBeDeleted: undefined });
      this.setUiDeletionState('prepare');
      return;
    }
    this.setUiDeletionState('removing_group');
    await this.delete();
    this.setUiDeletionState('done');
  }

  delete(): Promise<void> {
    return this.ctx.groupStore.removeGroup(this);
  }

  dispose(): void {
    this.isDeleted = true;
    this.output.dispose();
    this.members.process.cancel();
  }
}
