import { action, computed, makeObservable, observable, observableRef, observableShallow } from 'mobx';
import { v4 } from '@/core/stdlib/uuid';
import type { TranslatedText } from '@/core/translation/TranslatedText';
import type { Device } from '@/devices/model/Device';
import { DeviceStore } from '@/devices/store/DeviceStore';
import { tk } from '@/i18n/tk';
import type { NetworkDocument } from '@/mesh/formats/networkDocument';
import { GroupStore } from '../groups/GroupStore';
import { PresetStore } from '../presets/PresetStore';
import { SceneStore } from '../scenes/SceneStore';
import { ScheduleStore } from '../schedules/ScheduleStore';
import type { NetworkContext } from './NetworkContext';
import { NetworkFile } from './NetworkFile';
import { NetworkLink } from './NetworkLink';
import { NetworkTaskScheduler } from './NetworkTaskScheduler';
import { COMMON_ROOM_ICONS, DEFAULT_ROOM_ICON, ROOM_ICONS } from './roomIcons';
import { SelectableRoomUIController } from './SelectableRoomUIController';
import type { UnreadableNode } from './UnreadableNode';

interface RoomSection {
  title: TranslatedText;
  data: SelectableRoomUIController[];
}

/** A network with everything that belongs to it, and what its screens ask of it. */
export class Network extends NetworkLink {
  readonly deviceStore: DeviceStore;
  readonly groupStore: GroupStore;
  readonly sceneStore: SceneStore;
  readonly presetStore: PresetStore;
  readonly scheduleStore: ScheduleStore;
  readonly networkTaskScheduler: NetworkTaskScheduler;

  /** The name as it is being edited. */
  uiName: string;
  uiRooms: SelectableRoomUIController[];
  newUIRoom: SelectableRoomUIController | null = null;
  private readonly file: NetworkFile;
  private creation?: Promise<boolean>;

  constructor(ctx: NetworkContext, document: NetworkDocument, damagedNodes: UnreadableNode[] = []) {
    super(ctx, document, damagedNodes);
    const { env, bleMeshLibrary, backupStore, translationService, timeService } = ctx;
    this.uiName = this.name;
    this.deviceStore = new DeviceStore(
      { network: this, mmkvService: { mmkv: this.storage }, backupStore, translationService },
      document.nodes,
    );
    const { deviceStore } = this;
    for (const {
      UUID: id,
      kvo_devices: [device],
    } of document.nodes) {
      const isOpen = deviceStore.nodes.some(({ UUID }) => UUID === id);
      if (!isOpen) this.damagedNodes.push({ id, name: device?.name, isStored: true });
    }
    this.groupStore = new GroupStore(
      { network: this, translationService, bleMeshLibrary, env },
      document.kvo_groups,
    );
    this.sceneStore = new SceneStore({ deviceStore, network: this, translationService }, document.kvo_scenes);
    this.presetStore = new PresetStore({ network: this }, document.kvo_presets);
    if (this.unreadableNodes.length === 0) this.settleMembers();
    this.scheduleStore = new ScheduleStore({ network: this, timeService }, document.kvo_schedules);
    this.networkTaskScheduler = new NetworkTaskScheduler(this);
    this.file = new NetworkFile(this);
    this.uiRooms = this.defaultRooms();
    makeObservable(this, {
      uiName: observable,
      uiRooms: observableShallow,
      newUIRoom: observableRef,
      unreadableNodes: computed,
      uiHasUniqueName: computed,
      roomSelectionSectionData: computed,
      uiIsRoomSelected: computed,
      uiHasNewGroupUniqueName: computed,
      isMigrationRequired: computed,
      isUpdateAvailable: computed,
      uiIsForgetEnabled: computed,
      onChangeNetworkName: action,
      resetUIName: action,
      setNewUIRoom: action,
      addUIRoom: action,
    });
  }

  get translations() {
    return this.ctx.translationService.translations;
  }

  async initStore(): Promise<void> {
    this.migrate();
    // It deletes the backups of nodes that it doesn't know, and a damaged record may need its backup yet.
    if (this.unreadableNodes.length === 0) await this.deviceStore.initStore();
  }

  /** The app may have ended after it had stored that a device has gone or moved, and before it stored who is where. */
  private settleMembers(): void {
    const { groupStore, sceneStore, deviceStore } = this;
    const devices = deviceStore.nodes.flatMap((node) => node.devices);
    const rooms = new Map(devices.map(({ id, roomId }) => [id, roomId]));
    const listed = [
      ...groupStore.groups.flatMap((group) => group.members.ids),
      ...sceneStore.scenes.flatMap((scene) => scene.members.ids),
    ];
    for (const id of new Set(listed)) {
      if (rooms.has(id)) groupStore.keepInRoom({ id }, rooms.get(id));
      else for (const store of [groupStore, sceneStore]) store.willDeleteDevice({ id });
    }
  }

  /** Answers whether something was missing that every network has by now. */
  migrate(): boolean {
    return this.groupStore.migrate();
  }

  /** The network writes nothing from here on, and sends nothing. */
  dispose(): void {
    this.disconnect();
    this.scheduleStore.dispose();
    this.storage.isClosed = true;
    this.groupStore.dispose();
    this.sceneStore.dispose();
    this.deviceStore.disposeNodes();
  }

  willDeleteDevice(device: Device): void {
    this.groupStore.willDeleteDevice(device);
    this.sceneStore.willDeleteDevice(device);
    this.scheduleStore.willDeleteDevice(device);
  }

  onChangeNetworkName(name: string): void {
    this.uiName = name;
  }

  resetUIName(): void {
    this.uiName = this.name;
  }

  get uiHasUniqueName(): boolean {
    const name = this.uiName.trim();
    return this.ctx.networkStore.networks.every((other) => other.id === this.id || other.name !== name);
  }

  async onPressSaveName(): Promise<void> {
    this.setName(this.uiName.trim());
    await this.save();
  }

  /** Ends the creation of the network: it is listed, stored and active then. Answers whether it could be stored. */
  onPressSave(): Promise<boolean> {
    this.creation ??= this.create().finally(() => {
      this.creation = undefined;
    });
    return this.creation;
  }

  private async create(): Promise<boolean> {
    this.logger.debug('save network after user edit');
    if (!this.id) this.setNetworkId(v4());
    if (!this.uiName.trim()) this.onChangeNetworkName(this.translations(tk.data.default.network_name));
    this.setName(this.uiName.trim());
    const rooms = this.groupStore.createSelectedRooms(this.uiRooms.filter(({ selected }) => selected));
    const { networkStore } = this.ctx;
    networkStore.upsertNetwork(this);
    if (!(await this.save())) {
      // Another attempt begins where this one did.
      this.groupStore.discardRooms(rooms);
      networkStore.dropNetwork(this.id);
      return false;
    }
    await networkStore.activateNetwork(this);
    await networkStore.save();
    networkStore.setNewNetwork(null);
    return true;
  }

  get roomSelectionSectionData(): RoomSection[] {
    const { rooms } = tk.network_manager;
    const sections: RoomSection[] = [
      { title: this.translations(rooms.custom.title), data: this.uiRooms.filter((room) => !room.default) },
      { title: this.translations(rooms.common), data: this.uiRooms.filter((room) => room.common) },
      {
        title: this.translations(rooms.others),
        data: this.uiRooms.filter((room) => room.default && !room.common),
      },
    ];
    return sections.filter(({ data }) => data.length > 0);
  }

  get uiIsRoomSelected(): boolean {
    return this.uiRooms.some(({ selected }) => selected);
  }

  setNewUIRoom(): void {
    this.newUIRoom = new SelectableRoomUIController({ name: '', icon: DEFAULT_ROOM_ICON, selected: true });
  }

  get uiHasNewGroupUniqueName(): boolean {
    const name = this.newUIRoom?.name.trim();
    return this.uiRooms.every((room) => room.name !== name);
  }

  addUIRoom(): void {
    if (!this.newUIRoom) return;
    this.newUIRoom.onChangeName(this.newUIRoom.name.trim());
    this.uiRooms.push(this.newUIRoom);
  }

  get isMigrationRequired(): boolean {
    return this.deviceStore.migrationRequiredNodes.length > 0;
  }

  get isUpdateAvailable(): boolean {
    return this.deviceStore.updateAvailableNodes.length > 0;
  }

  /** There has to be another network to go on with. */
  get uiIsForgetEnabled(): boolean {
    return this.ctx.networkStore.networks.length > 1;
  }

  onPressShare = (): Promise<void> => this.file.share();
  prepareNetworkForUpload = (): Promise<string> => this.file.writeForUpload();
  saveNetworkToPublicDisk = (): Promise<string | undefined> => this.file.writeToPublicFolder();

  private defaultRooms(): SelectableRoomUIController[] {
    const { translationService } = this.ctx;
    const fallback = translationService.roomDefaultNameLabel;
    return ROOM_ICONS.filter((icon) => icon !== DEFAULT_ROOM_ICON).map(
      (icon) =>
        new SelectableRoomUIController({
          name: translationService.getNameForIcon(icon, fallback),
          icon,
          common: (COMMON_ROOM_ICONS as readonly string[]).includes(icon),
          isDefault: true,
        }),
    );
  }
}
