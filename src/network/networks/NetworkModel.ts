import { Effect } from 'effect';
import { action, computed, makeObservable, observable, observableRef } from 'mobx';
import { ApplicationKey } from '@/bluetooth-mesh/values/ApplicationKey';
import { toHex } from '@/bluetooth-mesh/values/bytes';
import { MeshAddress } from '@/bluetooth-mesh/values/MeshAddress';
import type { NetworkId } from '@/bluetooth-mesh/values/NetworkId';
import { Logger } from '@/core/logger/Logger';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import type { DeviceStore } from '@/devices/store/DeviceStore';
import { tk } from '@/i18n/tk';
import { CONFIG_DB_VERSION, type ConfigDb } from '@/mesh/formats/configDb';
import type { ProvisionerJson } from '@/mesh/formats/configProvisioner';
import { KeyIndexJson } from '@/mesh/formats/configValues';
import { encodeInternalDbJsonSync } from '@/mesh/formats/libraryDb';
import type { NetworkDocument } from '@/mesh/formats/networkDocument';
import { encodeNetworkDatabaseJson } from '@/mesh/formats/networkRecord';
import { dbNameForNetwork } from '@/mesh/formats/storageKeys';
import { randomBytes } from '@/platform/random';
import type { GroupStore } from '../groups/GroupStore';
import type { PresetStore } from '../presets/PresetStore';
import type { SceneStore } from '../scenes/SceneStore';
import type { ScheduleStore } from '../schedules/ScheduleStore';
import { emptyNetwork } from './emptyNetwork';
import type { NetworkContext } from './NetworkContext';
import { NetworkSettings } from './NetworkSettings';
import { NetworkStorage } from './NetworkStorage';
import { nextOwnAddress } from './ownAddress';
import {
  givenOutBy,
  isWithin,
  movePhone,
  type NumberRange,
  provisionerAt,
  settlePhone,
  unicastRangesOf,
} from './provisioners';
import { timestamp } from './timestamp';
import type { UnreadableNode } from './UnreadableNode';

const baseLogger = new Logger('model:network', { level: 'verbose' });

/** One mesh network: its keys, the phone's own address, the counters, and how it is stored. */
export abstract class NetworkModel extends NetworkSettings {
  id: string;
  name: string;
  /** 32 hexadecimal digits, like the other keys. */
  networkKey: string;
  networkKeyIndex: number;
  applicationKey: ApplicationKey;
  /** The phones that are known to give out addresses in the network, this one among them. */
  provisioners: readonly ProvisionerJson[];
  /** What devices advertise of the network. */
  readonly networkId: NetworkId;

  abstract readonly deviceStore: DeviceStore;
  abstract readonly groupStore: GroupStore;
  abstract readonly sceneStore: SceneStore;
  abstract readonly presetStore: PresetStore;
  abstract readonly scheduleStore: ScheduleStore;

  /** The network's own records and those of its nodes. */
  protected readonly storage: NetworkStorage;
  protected readonly logger: Logger;
  /** What this phone may give out. */
  private readonly range: { groups: NumberRange; scenes: NumberRange };
  /** The highest ones given away. */
  private multicastAddress: number;
  private sceneNumber: number;
  /** Devices drop what repeats the last message for some seconds, in which the app may have been started anew. */
  private TID = randomBytes(1)[0]!;
  private nextSave?: Promise<boolean>;

  constructor(
    readonly ctx: NetworkContext,
    stored: NetworkDocument,
    /** Stored nodes that aren't among the document's. */
    protected readonly damagedNodes: UnreadableNode[],
  ) {
    const storedAddress = Number.parseInt(stored.kvo_network.provisionerMeshAddress, 16);
    const isSettled = provisionerAt(stored.provisioners, storedAddress) !== undefined;
    // Earlier versions went on from the address in a file, which others may have opened as well.
    const document = isSettled ? stored : settlePhone(stored);
    super(document.kvo_network, !ctx.env.featureFlags.includeDisableGroupPublishingToggle);
    const [netKey] = document.netKeys;
    const [appKey] = document.appKeys;
    if (!netKey || !appKey) throw new Error('A network needs a network key and an application key');
    this.id = document.meshUUID;
    this.name = document.meshName;
    this.networkKey = netKey.key;
    this.networkKeyIndex = netKey.index;
    this.applicationKey = ApplicationKey.fromJSON(appKey);
    this.provisioners = document.provisioners;
    const { NetworkId: Id, NetworkKey: Key } = ctx.meshService;
    this.networkId = Id.fromKey(Key.fromString(0, this.networkKey));
    this.range = givenOutBy(this.ownProvisioner);
    this.multicastAddress = highestWithin(this.range.groups, groupAddressesIn(document));
    this.sceneNumber = highestWithin(this.range.scenes, [
      ...document.kvo_scenes.map((scene) => scene.sceneNumber),
      ...this.deletedSceneNumbers,
    ]);
    if (!isSettled) this.save();
    this.storage = new NetworkStorage(ctx.mmkvService.mmkv);
    this.logger = baseLogger.child({ context: { network: this.id } });
    makeObservable(this, {
      id: observable,
      name: observable,
      networkKey: observable,
      networkKeyIndex: observable,
      applicationKey: observableRef,
      nameLabel: computed,
      isActive: computed,
      setName: action,
      setNetworkId: action,
      moveOwnAddress: action,
    });
  }

  /** Devices that the app has lost sight of. They stay stored as they are until they are set up anew. */
  get unreadableNodes(): UnreadableNode[] {
    const nodes = new Set(this.deviceStore.nodes.map(({ UUID }) => UUID));
    return this.damagedNodes.filter(({ id }) => !nodes.has(id));
  }

  /** What this phone sends from. */
  get provisionerMeshAddress(): MeshAddress {
    return MeshAddress.fromString(this.record.provisionerMeshAddress);
  }

  /** How many phones got an address below the own one. */
  private get shareCount(): number {
    return this.record.shareCount ?? 0;
  }

  /** Decides alone whether messages go to simulated devices. */
  get demoMode(): boolean {
    return this.record.demoMode ?? false;
  }

  get bleMeshLibrary() {
    return this.ctx.bleMeshLibrary;
  }

  get nameLabel(): string {
    return this.name || this.ctx.translationService.translations(tk.network_settings.new_title);
  }

  get isActive(): boolean {
    return this.ctx.networkStore.networkActive?.id === this.id;
  }

  get isDemoModus(): boolean {
    const { isSimulator, featureFlags } = this.ctx.env;
    return isSimulator || this.demoMode || featureFlags.e2eDemoEnabled;
  }

  get networkOverview() {
    return this.ctx.networkStore.getNetworkOverviewById(this.id);
  }

  setName(name: string): void {
    this.name = name;
  }

  setNetworkId(id: string): void {
    this.id = id;
  }

  /** One sequence for all unacknowledged messages: devices take a repeated id for a repeated message. */
  nextTID(): number {
    this.TID = (this.TID + 1) % 256;
    return this.TID;
  }

  getNextMulticastAddress(): number {
    if (this.multicastAddress >= this.range.groups.high)
      throw new Error('The phone has no group address left');
    this.multicastAddress += 1;
    return this.multicastAddress;
  }

  private get deletedSceneNumbers(): readonly number[] {
    return this.record.deletedSceneNumbers ?? [];
  }

  /** No other scene gets the number, since switches that sleep go on recalling it. */
  retireSceneNumber(number: number): void {
    this.update({ deletedSceneNumbers: [...this.deletedSceneNumbers, number] });
  }

  getNextSceneNumber(): number {
    if (this.sceneNumber >= this.range.scenes.high) throw new Error('The phone has no scene number left');
    this.sceneNumber += 1;
    return this.sceneNumber;
  }

  /** To an address that no other phone has. */
  incrementProvisionerAddress(): void {
    this.moveOwnAddress(this.nextOwnAddress());
    this.save();
  }

  async changeProvisionerAddress(): Promise<void> {
    this.incrementProvisionerAddress();
    await this.nativeNetworkInject();
  }

  moveOwnAddress(address: MeshAddress): void {
    const own = this.ownProvisioner;
    const moved = movePhone(own, address.asNumber);
    this.provisioners = this.provisioners.map((other) => (other === own ? moved : other));
    this.update({ provisionerMeshAddress: address.asString, shareCount: 0 });
  }

  /** An address for one other phone. */
  getNextProvisionerAddressForSharing(): MeshAddress {
    const next = this.nextOwnAddress();
    this.update({ shareCount: this.shareCount + 1 });
    this.save();
    return next;
  }

  private nextOwnAddress(): MeshAddress {
    const claimed = this.provisioners.flatMap(unicastRangesOf);
    return nextOwnAddress(this.provisionerMeshAddress, this.shareCount, (address) =>
      claimed.some(isWithin(address)),
    );
  }

  private get ownProvisioner(): ProvisionerJson {
    const own = provisionerAt(this.provisioners, this.provisionerMeshAddress.asNumber);
    if (!own) throw new Error('The phone has no place in the network');
    return own;
  }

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

  async saveWithNodes(): Promise<boolean> {
    for (const node of this.deviceStore.nodes) await node.save();
    return this.save();
  }

  /** Answers whether the network's record was written. Each node has a record of its own. */
  saveToStorage(): Effect.Effect<boolean> {
    return Effect.suspend(() => encodeNetworkDatabaseJson(this.storedRecord)).pipe(
      Effect.map((text) => {
        this.logger.debug('saving network', this.id);
        this.storage.set(dbNameForNetwork(this.id), text);
        return true;
      }),
      Effect.catchCause(() =>
        Effect.sync(() => {
          // The cause quotes what it can't encode, and that may be a key.
          this.logger.error('error saving network to storage');
          return false;
        }),
      ),
    );
  }

  /** Hands the network to the mesh library, which keeps the former one if that fails. */
  async nativeNetworkInject(): Promise<void> {
    this.logger.debug('inject network into internal library');
    try {
      // Nodes whose key is lost are among them: the library would give their addresses to new devices.
      const text = encodeInternalDbJsonSync({
        ...this.asLinvoJson,
        // The library gives new devices whatever is free in the ranges that it finds.
        provisioners: [this.ownProvisioner],
        unicastAddress: this.provisionerMeshAddress.asString,
      });
      this.logger.verbose('injecting', this.id);
      await this.bleMeshLibrary.asyncImportJson(text);
    } catch (error) {
      this.logger.debug('error while importing network', error instanceof Error ? error.name : undefined);
    }
  }

  private async saveNow(): Promise<boolean> {
    if (this.storage.isClosed) return false;
    this.logger.verbose('save network', this.id);
    const isWritten = await runPromiseSafe(this.saveToStorage());
    const { networkStore } = this.ctx;
    networkStore.updateNetworkOverview({ id: this.id, name: this.name });
    const isListed = await networkStore.save();
    return isWritten && isListed;
  }

  private get storedRecord() {
    const known = this.deviceStore.nodes.map(({ UUID }) => UUID);
    const unreadable = this.unreadableNodes.filter(({ isStored }) => isStored).map(({ id }) => id);
    return { ...this.database, ...this.ownSections, nodes: [...known, ...unreadable] };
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
      provisioners: this.provisioners,
      groups: this.groupStore.groups.flatMap((group) => group.asLinvoJson),
      scenes: this.sceneStore.scenes.map((scene) => scene.asLinvoJson),
      networkExclusions: [],
      partial: false,
    };
  }

  /** What only this app knows of a network. */
  private get ownSections(): Omit<NetworkDocument, keyof ConfigDb> {
    const { env, networkStore } = this.ctx;
    return {
      kvo_network: {
        ...this.record,
        demoMode: this.isDemoModus,
        appVersion: networkStore.appVersion,
        platform: env.platform,
        platformVersion: env.platformVersion,
        platformDevice: networkStore.ctx.deviceInformationService.getDeviceId(),
      },
      kvo_groups: this.groupStore.groups.map(({ record }) => record),
      kvo_scenes: this.sceneStore.scenes.map(({ record }) => record),
      kvo_schedules: this.scheduleStore.scheduleList.map(({ record }) => record),
      kvo_presets: this.presetStore.record,
    };
  }
}

/**
 * Devices may still listen to the addresses of a group whose deletion didn't reach them. A new group with such an
 * address would switch their lights too.
 */
function groupAddressesIn({ kvo_groups, nodes }: NetworkDocument): number[] {
  const ofGroups = kvo_groups.flatMap((group) => [
    group.multicastAddress,
    group.multicastAddress2,
    group.multicastAddress3,
    group.multicastAddress4,
  ]);
  const ofNodes = nodes.flatMap(({ elements }) =>
    elements.flatMap(({ models }) =>
      models.flatMap(({ subscribe, publish }) =>
        [...subscribe, publish?.address ?? ''].map((text) => Number.parseInt(text, 16)),
      ),
    ),
  );
  return [...ofGroups, ...ofNodes];
}

/** What others have given out lies elsewhere. */
const highestWithin = (range: NumberRange, numbers: readonly number[]): number =>
  numbers.reduce((highest, next) => (next > highest && next <= range.high ? next : highest), range.low);
