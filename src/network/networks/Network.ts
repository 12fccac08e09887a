import { action, computed, makeObservable, observable, observableRef } from 'mobx';
import { ApplicationKey } from '@/bluetooth-mesh/values/ApplicationKey';
import { toHex } from '@/bluetooth-mesh/values/bytes';
import { NetworkId } from '@/bluetooth-mesh/values/NetworkId';
import { Logger } from '@/core/logger/Logger';
import { NotStoredError } from '@/core/services/NotStoredError';
import { changeRecord } from '@/core/stdlib/changeRecord';
import type { Device } from '@/devices/model/Device';
import { DeviceStore } from '@/devices/store/DeviceStore';
import { tk } from '@/i18n/tk';
import { CONFIG_DB_VERSION, type ConfigDb } from '@/mesh/formats/configDb';
import { KeyIndexJson } from '@/mesh/formats/configValues';
import { encodeInternalDbJsonSync } from '@/mesh/formats/libraryDb';
import { type KvoNetworkJson, LINVO_DB_VERSION, type NetworkDocument } from '@/mesh/formats/networkDocument';
import type { NetworkDatabase } from '@/mesh/formats/networkRecord';
import { NetworkFile } from '../files/NetworkFile';
import { GroupStore } from '../groups/GroupStore';
import { NetworkLink } from '../link/NetworkLink';
import { NetworkTaskScheduler } from '../link/NetworkTaskScheduler';
import { surroundingsOf } from '../link/surroundingsOf';
import { PresetStore } from '../presets/PresetStore';
import { SceneStore } from '../scenes/SceneStore';
import { ScheduleStore } from '../schedules/ScheduleStore';
import { isSameRecord } from '../versions/homeContent';
import { emptyNetwork } from './emptyNetwork';
import type { NetworkContext } from './NetworkContext';
import { NetworkDraft } from './NetworkDraft';
import { NetworkNumbers } from './NetworkNumbers';
import { NetworkRecordWriter, type WrittenRecord } from './NetworkRecordWriter';
import { NetworkSettings } from './NetworkSettings';
import { NetworkStorage } from './NetworkStorage';
import { timestamp } from './timestamp';
import type { UnreadableNode } from './UnreadableNode';

/** In milliseconds. */
const TIME_FOR_MORE = 1000;

const baseLogger = new Logger('model:network', { level: 'verbose' });

/** One mesh network: its keys, its record, and everything that belongs to it. */
export class Network {
  readonly id: string;
  name: string;
  /** Replaced by `update`, never changed. */
  record: KvoNetworkJson;
  /** 32 hexadecimal digits, like the other keys. */
  readonly networkKey: string;
  readonly networkKeyIndex: number;
  readonly applicationKey: ApplicationKey;
  /** What devices advertise of the network. */
  readonly networkId: NetworkId;

  readonly settings: NetworkSettings;
  readonly numbers: NetworkNumbers;
  readonly link: NetworkLink;
  readonly draft: NetworkDraft;
  readonly deviceStore: DeviceStore;
  readonly groupStore: GroupStore;
  readonly sceneStore: SceneStore;
  readonly presetStore: PresetStore;
  readonly scheduleStore: ScheduleStore;
  readonly networkTaskScheduler: NetworkTaskScheduler;

  readonly logger: Logger;
  /** The network's own records and those of its nodes. */
  private readonly storage: NetworkStorage;
  private readonly writer: NetworkRecordWriter;
  private readonly file: NetworkFile;
  /** As it was written last. */
  private stored: NetworkDatabase;
  /** False after a save that has failed. */
  private isStored = true;
  private nextSave?: Promise<boolean>;
  private laterSave?: ReturnType<typeof setTimeout>;

  constructor(
    readonly ctx: NetworkContext,
    document: NetworkDocument,
    /** Stored nodes that aren't among the document's. */
    private readonly damagedNodes: UnreadableNode[] = [],
    written?: WrittenRecord,
  ) {
    const [netKey] = document.netKeys;
    const [appKey] = document.appKeys;
    if (!netKey || !appKey) throw new Error('A network needs a network key and an application key');
    this.id = document.meshUUID;
    this.name = document.meshName;
    this.record = document.kvo_network;
    this.networkKey = netKey.key;
    this.networkKeyIndex = netKey.index;
    this.applicationKey = ApplicationKey.fromJSON(appKey);
    this.networkId = NetworkId.ofKey(this.networkKey);
    this.logger = baseLogger.child({ context: { network: this.id } });
    const stored = [...document.nodes.map(({ UUID }) => UUID), ...storedIdsOf(damagedNodes)];
    this.stored = { ...document, nodes: stored };
    this.storage = new NetworkStorage(ctx.mmkvService.mmkv);
    this.writer = new NetworkRecordWriter(this.storage, written);
    makeObservable(this, {
      name: observable,
      record: observableRef,
      nameLabel: computed,
      isActive: computed,
      unreadableNodes: computed,
      isMigrationRequired: computed,
      isUpdateAvailable: computed,
      setName: action,
      update: action,
    });

    this.settings = new NetworkSettings(this);
    this.numbers = new NetworkNumbers(this, document);
    this.link = new NetworkLink(this);
    const { env, bleMeshLibrary, backupStore, translationService, timeService } = ctx;
    this.deviceStore = new DeviceStore(
      { network: this, mmkvService: { mmkv: this.storage }, backupStore, translationService },
      document.nodes,
    );
    const { deviceStore } = this;
    const open = new Set(deviceStore.nodes.map(({ UUID }) => UUID));
    for (const { UUID: id, kvo_devices } of document.nodes) {
      if (!open.has(id)) this.damagedNodes.push({ id, name: kvo_devices[0]?.name, isStored: true });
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
    this.draft = new NetworkDraft(this);
  }

  get translations() {
    return this.ctx.translationService.translations;
  }

  get bleMeshLibrary() {
    return this.ctx.bleMeshLibrary;
  }

  /** Decides alone whether messages go to simulated devices. */
  get demoMode(): boolean {
    return this.record.demoMode ?? false;
  }

  get isDemoModus(): boolean {
    const { isSimulator, featureFlags } = this.ctx.env;
    return isSimulator || this.demoMode || featureFlags.e2eDemoEnabled;
  }

  get nameLabel(): string {
    return this.name || this.translations(tk.network_settings.new_title);
  }

  get isActive(): boolean {
    return this.ctx.networkStore.networkActive?.id === this.id;
  }

  /** It writes and sends nothing more. */
  get isClosed(): boolean {
    return this.storage.isClosed;
  }

  get networkOverview() {
    return this.ctx.networkStore.list.getNetworkOverviewById(this.id);
  }

  /** Devices that the app has lost sight of. They stay stored as they are until they are set up anew. */
  get unreadableNodes(): UnreadableNode[] {
    const nodes = new Set(this.deviceStore.nodes.map(({ UUID }) => UUID));
    return this.damagedNodes.filter(({ id }) => !nodes.has(id));
  }

  get isMigrationRequired(): boolean {
    return this.deviceStore.migrationRequiredNodes.length > 0;
  }

  get isUpdateAvailable(): boolean {
    return this.deviceStore.updateAvailableNodes.length > 0;
  }

  setName(name: string): void {
    this.name = name;
  }

  /** Changes fields of the record; `save` stores them. */
  update(changes: Partial<KvoNetworkJson>): void {
    this.record = { ...this.record, ...changes };
  }

  /** Changes and stores the record, or leaves it as it is and rejects. */
  change(changes: Partial<KvoNetworkJson>): Promise<void> {
    return changeRecord(this, changes, () => this.store());
  }

  async initStore(): Promise<void> {
    this.migrate();
    try {
      this.numbers.keepGiven(this.ownSections);
    } catch {
      // The next save tries again.
    }
    // It deletes the backups of nodes that it doesn't know, and a damaged record may need its backup yet.
    if (this.unreadableNodes.length === 0) await this.deviceStore.initStore();
    else this.doubtCopies();
  }

  /** Makes what every network has by now. No device is without a room: it could be moved to none. */
  migrate(): void {
    const { groupStore, deviceStore } = this;
    groupStore.migrate();
    for (const node of deviceStore.nodes) {
      for (const device of node.devices) {
        if (groupStore.findGroupById(device.roomId)) continue;
        const room = groupStore.findGroupById(node.roomId) ?? groupStore.getOrCreateDefaultRoom();
        device.update({ roomId: room.id });
      }
    }
  }

  /** The network writes nothing from here on, and sends nothing. */
  dispose(): void {
    this.link.disconnect();
    this.scheduleStore.dispose();
    clearTimeout(this.laterSave);
    this.storage.close();
    this.groupStore.dispose();
    this.sceneStore.dispose();
    this.deviceStore.disposeNodes();
  }

  willDeleteDevice(device: Device): void {
    this.groupStore.willDeleteDevice(device);
    this.sceneStore.willDeleteDevice(device);
    this.scheduleStore.willDeleteDevice(device);
  }

  onPressShare = (): Promise<void> => this.file.share();
  prepareNetworkForUpload = (uploadId?: string): Promise<string> => this.file.writeForUpload(uploadId);
  saveNetworkToPublicDisk = (): Promise<string | undefined> => this.file.writeToPublicFolder();

  /** In the form that the mesh library and other mesh tools take. */
  get asLinvoJson(): ConfigDb {
    return { ...this.database, nodes: this.deviceStore.nodes.map((node) => node.asLinvoJson) };
  }

  get asKvoJson(): NetworkDocument {
    return {
      ...this.database,
      ...this.ownSections,
      nodes: this.deviceStore.nodes.map((node) => node.asKvoJson),
    };
  }

  /** Whether everything was written. Saves that are asked for in one go are one. */
  save(): Promise<boolean> {
    // By the next microtask a network that is being built has all its stores.
    this.nextSave ??= Promise.resolve().then(() => {
      this.nextSave = undefined;
      return this.saveNow();
    });
    return this.nextSave;
  }

  /**
   * For what devices have confirmed, one after the other: the record of a large home is large. What the app hasn't stored
   * when it ends counts as open, and is done again.
   */
  saveSoon(): void {
    this.laterSave ??= setTimeout(() => void this.save(), TIME_FOR_MORE);
  }

  /** Rejects if something wasn't written. */
  async store(): Promise<void> {
    if (!(await this.save())) throw new NotStoredError();
  }

  /** Nobody is told what the phone has no room to note: it would do that for good, and the app know nothing of it. */
  async ensureStored(): Promise<void> {
    if (!this.isStored) await this.store();
  }

  async saveWithNodes(): Promise<boolean> {
    for (const node of this.deviceStore.nodes) await node.save();
    return this.save();
  }

  /** Hands the network to the mesh library, which keeps the former one if that fails. */
  async nativeNetworkInject(): Promise<void> {
    this.logger.debug('inject network into internal library');
    try {
      // Nodes whose key is lost are among them: the library would give their addresses to new devices.
      const text = encodeInternalDbJsonSync({
        ...this.asLinvoJson,
        // The library gives new devices whatever is free in the ranges that it finds.
        provisioners: [this.numbers.ownProvisioner],
        unicastAddress: this.numbers.provisionerMeshAddress.asString,
      });
      this.logger.verbose('injecting', this.id);
      this.bleMeshLibrary.surroundings = surroundingsOf(this);
      await this.bleMeshLibrary.asyncImportJson(text);
    } catch (error) {
      this.logger.debug('error while importing network', error instanceof Error ? error.name : undefined);
    }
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

  /** They may have what is unreadable here, and once the network is saved, nothing may tell so any more. */
  private doubtCopies(): void {
    this.update({ formerUploadIds: undefined });
    const { networkOverview: overview } = this;
    // One whose answer was lost is from before.
    if (overview?.upload) overview.endUpload();
    if (overview?.cloudInfo) overview.doubtCopy(overview.cloudInfo.id);
  }

  /** A copy in the cloud lacks something now. */
  noteChange(): void {
    // Another object may have taken the place of this one.
    if (!this.isClosed) this.ctx.networkStore.list.noteChange(this.id);
  }

  private async saveNow(): Promise<boolean> {
    if (this.storage.isClosed) return false;
    clearTimeout(this.laterSave);
    this.laterSave = undefined;
    this.logger.verbose('save network', this.id);
    // A network without a record could be neither opened nor forgotten.
    this.isStored = this.writeRecord() && (await this.ctx.networkStore.list.save());
    return this.isStored;
  }

  /** Answers whether the network's record was written. Each node has a record of its own. */
  private writeRecord(): boolean {
    try {
      const record = this.storedRecord;
      this.numbers.keepGiven(record);
      // The app may have ended before it had listed a new name.
      const isChange = this.networkOverview?.name !== this.name || !isSameRecord(this.stored, record);
      // Before it is written: if the app ended in between, nobody would ever back it up.
      if (isChange) this.noteChange();
      this.writer.write(record);
      this.stored = record;
      if (isChange) this.ctx.networkStore.list.updateNetworkOverview({ id: this.id, name: this.name });
      return true;
    } catch {
      // The error quotes what it can't encode, and that may be a key.
      this.logger.error('error saving network to storage');
      return false;
    }
  }

  private get storedRecord(): NetworkDatabase {
    const known = this.deviceStore.nodes.filter(({ isStored }) => isStored).map(({ UUID }) => UUID);
    return {
      ...this.database,
      ...this.ownSections,
      nodes: [...known, ...storedIdsOf(this.unreadableNodes)],
    };
  }

  /** What mesh tools know of a network, without its nodes. */
  private get database(): Omit<ConfigDb, 'nodes'> {
    const now = timestamp();
    const { index, boundNetKey, name, raw } = this.applicationKey;
    return {
      $schema: emptyNetwork.$schema,
      id: emptyNetwork.id,
      version: CONFIG_DB_VERSION,
      meshName: this.name,
      meshUUID: this.id,
      timestamp: now,
      netKeys: [
        {
          name: 'NetKey',
          index: KeyIndexJson.make(this.networkKeyIndex),
          key: this.networkKey,
          minSecurity: 'secure',
          phase: 0,
          timestamp: now,
        },
      ],
      appKeys: [
        {
          name,
          index: KeyIndexJson.make(index),
          boundNetKey: KeyIndexJson.make(boundNetKey),
          key: toHex(raw),
        },
      ],
      provisioners: this.numbers.provisioners,
      groups: this.groupStore.groups.flatMap((group) => group.asLinvoJson),
      scenes: this.sceneStore.scenes.map((scene) => scene.asLinvoJson),
      networkExclusions: [],
      partial: false,
    };
  }

  /** What only this app knows of a network. */
  get ownSections(): Omit<NetworkDocument, keyof ConfigDb> {
    const { env, networkStore } = this.ctx;
    return {
      kvo_network: {
        ...this.record,
        version: LINVO_DB_VERSION,
        demoMode: this.isDemoModus,
        appVersion: networkStore.appVersion,
        platform: env.platform,
        platformVersion: env.platformVersion,
        platformDevice: networkStore.ctx.deviceInformationService.getDeviceId(),
      },
      kvo_groups: this.groupStore.groups.map(({ record }) => record),
      kvo_scenes: [...this.sceneStore.scenes, ...this.sceneStore.leftScenes].map(({ record }) => record),
      kvo_schedules: this.scheduleStore.scheduleList.map(({ record }) => record),
      kvo_presets: this.presetStore.record,
    };
  }
}

const storedIdsOf = (nodes: readonly UnreadableNode[]): string[] =>
  nodes.filter(({ isStored }) => isStored).map(({ id }) => id);
