import { action, computed, makeObservable, observable, observableRef } from 'mobx';
import { MeshAddress } from '@/bluetooth-mesh/values/MeshAddress';
import { mayBeActuator } from '@/catalogue/deviceTypes';
import { Logger } from '@/core/logger/Logger';
import type { TranslatedText } from '@/core/translation/TranslatedText';
import { tk } from '@/i18n/tk';
import type { GroupJson } from '@/mesh/formats/configDb';
import type { GroupDeviceEntryJson, KvoGroupJson } from '@/mesh/formats/groupRecord';
import { actsOnGroup } from './controlModules';
import { deviceCountLabel } from './deviceCountLabel';
import type { GroupContext } from './GroupContext';

export interface GroupIcon {
  type: 'icon';
  name: string;
  source: string;
}

export const iconOf = (name: string): GroupIcon => ({ type: 'icon', name, source: name });

const baseLogger = new Logger('group');

/** So many lamps that tell nobody what they do make a group worth improving. */
const SILENT_MEMBERS = 5;

/** A set of devices that one message reaches: a group, a room, or all devices of the network. */
export class GroupModel {
  /** Replaced by `update`, never changed. */
  record: KvoGroupJson;

  // Fractions that the screens show. Nobody knows what the devices do when the app starts.
  lightness = 1;
  lastLightness = 1;
  temperature = 0.5;
  hue = 0.5;
  saturation = 1;

  isDeleted = false;
  protected readonly logger: Logger;

  constructor(
    readonly ctx: GroupContext,
    record: KvoGroupJson,
  ) {
    this.record = record;
    this.logger = baseLogger.child({
      context: { addresses: this.addresses.map(({ asString }) => asString) },
      prefix: `${this.debugDescription}: `,
    });
    makeObservable(this, {
      record: observableRef,
      lightness: observable,
      lastLightness: observable,
      temperature: observable,
      hue: observable,
      saturation: observable,
      icon: computed,
      deviceEntries: computed,
      deviceIdList: computed,
      deviceList: computed,
      actuatorDeviceList: computed,
      deviceCount: computed,
      groupNeedsOptimization: computed,
      roomNodeList: computed,
      roomPrimaryDevices: computed,
      update: action,
      setLightness: action,
      setLastLightness: action,
    });
  }

  /** Changes fields of the record; `save` stores them. */
  update(changes: Partial<KvoGroupJson>): void {
    this.record = { ...this.record, ...changes };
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

  get isFavorite(): boolean {
    return this.record.isFavorite;
  }

  get deviceEntries(): readonly GroupDeviceEntryJson[] {
    return this.record.deviceEntries;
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

  /** The four groups that other mesh tools see. */
  get asLinvoJson(): GroupJson[] {
    const roles = ['(Control)', '(CTL Temp)', '(HSL Hue)', '(HSL Sat)'];
    return this.addresses.map(({ asString }, index) => ({
      name: `${this.name} ${roles[index]}`,
      address: asString,
      parentAddress: '0000',
    }));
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

  /** What the group is called while nobody has named it, too. */
  get uiNameLabel(): string {
    const { group_name, room_name } = tk.group_management.default;
    const { translations } = this.ctx.translationService;
    return this.name || translations(this.type === 'group' ? group_name : room_name);
  }

  get deviceIdList(): string[] {
    return this.deviceEntries.map(({ deviceId }) => deviceId);
  }

  get deviceList() {
    const members = new Set(this.deviceIdList);
    return this.deviceStore.devices.filter(({ id }) => members.has(id));
  }

  get actuatorDeviceList() {
    return this.deviceList.filter((device) => mayBeActuator(device.type));
  }

  get actuatorDeviceCount(): number {
    return this.actuatorDeviceList.length;
  }

  /** What a switch or a schedule reaches with it. A room has devices that nobody switches, so it says no number. */
  get extentLabel(): TranslatedText {
    const { translations } = this.ctx.translationService;
    return this.type === 'room'
      ? translations(tk.device.target.room_subtitle)
      : deviceCountLabel(this.actuatorDeviceCount, translations);
  }

  /** With the devices that control the group. */
  get deviceCount(): number {
    const controls = this.deviceStore.devices.filter((device) =>
      device.controls?.modules.some(({ current }) => actsOnGroup(current, this.id)),
    );
    return this.deviceEntries.length + controls.length;
  }

  get isPowerOn(): boolean {
    return this.lightness > 0;
  }

  get groupNeedsOptimization(): boolean {
    return this.actuatorDeviceList.filter(({ place }) => !place.publish).length >= SILENT_MEMBERS;
  }

  get iconType(): string {
    return this.record.icon;
  }

  /** Empty unless this is a room. */
  get roomNodeList() {
    return this.type === 'room' ? this.deviceStore.nodes.filter(({ roomId }) => roomId === this.id) : [];
  }

  get roomPrimaryDevices() {
    const nodes = new Set(this.roomNodeList);
    return this.deviceStore.realDevices.filter(({ node }) => nodes.has(node));
  }

  /** With the parts of boxes, which have names of their own. */
  get roomDeviceCount(): number {
    return this.deviceStore.devices.filter(({ roomId }) => roomId === this.id).length;
  }

  get roomNodeCount(): number {
    return this.roomNodeList.length;
  }

  get roomNodeMigratedCount(): number {
    return this.roomNodeList.filter((node) => !node.hasUpdateToCome).length;
  }

  get isRoomMigrationRequired(): boolean {
    return this.roomNodeMigratedCount < this.roomNodeCount;
  }

  /** Says what is wanted of a device. */
  upsertDeviceEntry(entry: GroupDeviceEntryJson): void {
    const { deviceEntries } = this;
    const isNew = !this.hasDevice({ id: entry.deviceId });
    this.update({
      deviceEntries: isNew
        ? [...deviceEntries, entry]
        : deviceEntries.map((other) => (other.deviceId === entry.deviceId ? entry : other)),
    });
  }

  removeDeviceById(id: string): void {
    this.update({ deviceEntries: this.deviceEntries.filter(({ deviceId }) => deviceId !== id) });
  }

  hasDevice({ id }: { id: string }): boolean {
    return this.deviceEntries.some(({ deviceId }) => deviceId === id);
  }

  setLightness(lightness: number): void {
    this.lightness = lightness;
  }

  setLastLightness(lightness: number): void {
    this.lastLightness = lightness;
  }

  setFavorite(isFavorite: boolean): void {
    this.update({ isFavorite });
    this.save();
  }

  save(): Promise<boolean> {
    return this.ctx.groupStore.save();
  }

  delete(): Promise<void> {
    return this.ctx.groupStore.removeGroup(this);
  }

  dispose(): void {
    this.isDeleted = true;
  }

  protected get deviceStore() {
    return this.ctx.network.deviceStore;
  }
}
