import { action, computed, makeObservable, observable, observableRef, observableShallow } from 'mobx';
import { MeshAddress } from '@/bluetooth-mesh/values/MeshAddress';
import { deviceFormatter } from '@/catalogue/format/deviceFormatter';
import { Logger } from '@/core/logger/Logger';
import type { TranslatedText } from '@/core/translation/TranslatedText';
import { tk } from '@/i18n/tk';
import type { GroupJson } from '@/mesh/formats/configDb';
import type { GroupDeviceEntryJson, KvoGroupJson } from '@/mesh/formats/groupRecord';
import { DEFAULT_ROOM_ICON } from '../networks/roomIcons';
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
  id: string;
  name: string;
  icon: GroupIcon;
  type: KvoGroupJson['type'];
  isFavorite: boolean;
  /** Of messages to the whole group. */
  multicastAddress: MeshAddress;
  /** Of the elements for colour temperature. */
  multicastAddress2: MeshAddress;
  /** Of the elements for hue. */
  multicastAddress3: MeshAddress;
  /** Of the elements for saturation. */
  multicastAddress4: MeshAddress;
  deviceEntries: GroupDeviceEntryJson[];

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
    /** As it was read. Fields that nobody changes here are stored again. */
    private readonly record: KvoGroupJson,
  ) {
    this.id = record.id;
    this.name = record.name;
    this.icon = iconOf(record.icon);
    this.type = record.type;
    this.isFavorite = record.isFavorite;
    this.multicastAddress = MeshAddress.fromNumber(record.multicastAddress);
    this.multicastAddress2 = MeshAddress.fromNumber(record.multicastAddress2);
    this.multicastAddress3 = MeshAddress.fromNumber(record.multicastAddress3);
    this.multicastAddress4 = MeshAddress.fromNumber(record.multicastAddress4);
    this.deviceEntries = [...record.deviceEntries];
    this.logger = baseLogger.child({
      context: { addresses: this.addresses.map(({ asString }) => asString) },
      prefix: `${this.debugDescription}: `,
    });
    makeObservable(this, {
      id: observable,
      name: observable,
      icon: observableRef,
      type: observable,
      isFavorite: observable,
      multicastAddress: observableRef,
      multicastAddress2: observableRef,
      multicastAddress3: observableRef,
      multicastAddress4: observableRef,
      deviceEntries: observableShallow,
      lightness: observable,
      lastLightness: observable,
      temperature: observable,
      hue: observable,
      saturation: observable,
      deviceIdList: computed,
      deviceList: computed,
      actuatorDeviceList: computed,
      deviceCount: computed,
      groupNeedsOptimization: computed,
      roomNodeList: computed,
      roomPrimaryDevices: computed,
      upsertDeviceEntry: action,
      removeDeviceById: action,
      setName: action,
      setLightness: action,
      setLastLightness: action,
      setImage: action,
      setFavorite: action,
    });
  }

  get asKvoJson(): KvoGroupJson {
    return {
      ...this.record,
      id: this.id,
      icon: this.icon.source,
      deviceEntries: this.deviceEntries.map(({ deviceId, moduleId, status }) => ({
        deviceId,
        moduleId,
        status,
      })),
      isFavorite: this.isFavorite,
      multicastAddress: this.multicastAddress.asNumber,
      multicastAddress2: this.multicastAddress2.asNumber,
      multicastAddress3: this.multicastAddress3.asNumber,
      multicastAddress4: this.multicastAddress4.asNumber,
      name: this.name,
      type: this.type,
    };
  }

  toJSON(): KvoGroupJson {
    return this.asKvoJson;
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
    return this.deviceList.filter((device) => deviceFormatter.getIsActuator(device));
  }

  get actuatorDeviceCount(): number {
    return this.actuatorDeviceList.length;
  }

  get actuatorDeviceCountLabel(): TranslatedText {
    return deviceCountLabel(this.actuatorDeviceCount, this.ctx.translationService.translations);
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
    return typeof this.icon.source === 'string' ? this.icon.source : DEFAULT_ROOM_ICON;
  }

  /** Empty unless this is a room. */
  get roomNodeList() {
    return this.type === 'room' ? this.deviceStore.nodes.filter(({ roomId }) => roomId === this.id) : [];
  }

  get roomPrimaryDevices() {
    const nodes = new Set(this.roomNodeList);
    return this.deviceStore.realDevices.filter(({ node }) => nodes.has(node));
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

  upsertDeviceEntry(entry: GroupDeviceEntryJson): void {
    const index = this.deviceEntries.findIndex(({ deviceId }) => deviceId === entry.deviceId);
    if (index < 0) this.deviceEntries.push(entry);
    else this.deviceEntries[index] = entry;
  }

  removeDeviceById(id: string): void {
    this.deviceEntries = this.deviceEntries.filter(({ deviceId }) => deviceId !== id);
  }

  hasDevice({ id }: { id: string }): boolean {
    return this.deviceEntries.some(({ deviceId }) => deviceId === id);
  }

  setName(name: string): void {
    this.name = name;
  }

  setLightness(lightness: number): void {
    this.lightness = lightness;
  }

  setLastLightness(lightness: number): void {
    this.lastLightness = lightness;
  }

  setImage(icon: GroupIcon): void {
    this.icon = icon;
  }

  setIcon(name: string): void {
    this.setImage(iconOf(name));
  }

  setFavorite(isFavorite: boolean): void {
    this.isFavorite = isFavorite;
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
