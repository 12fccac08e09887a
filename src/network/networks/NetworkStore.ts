import { Effect } from 'effect';
import { action, computed, makeObservable, observable, observableRef } from 'mobx';
import { NetworkId } from '@/bluetooth-mesh/values/NetworkId';
import { Logger } from '@/core/logger/Logger';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import { MeshService } from '@/core/services/MeshService';
import { v4 } from '@/core/stdlib/uuid';
import { KeyIndexJson } from '@/mesh/formats/configValues';
import { dbNameForNetwork, dbNameForNetworkChanges, dbNameForNode } from '@/mesh/formats/storageKeys';
import { AdminStore } from '../admin/AdminStore';
import { isPlainPin, makePinVerifier } from '../admin/pinVerifier';
import { deleteSharedFiles } from '../files/NetworkFile';
import { NetworkImports } from '../files/NetworkImports';
import { bringToDevices } from '../link/bringToDevices';
import { OnboardingUIController } from '../onboarding/OnboardingUIController';
import { DebugMode } from './DebugMode';
import { demoResponderOf } from './demoResponderOf';
import { emptyNetwork } from './emptyNetwork';
import { loadNetworkDatabase, nodeIdsOf, type StoredNetwork } from './loadNetworkDatabase';
import { Network } from './Network';
import type { NetworkContext } from './NetworkContext';
import { NetworkList } from './NetworkList';
import type { NetworkOverviewModel } from './NetworkOverviewModel';
import type { NetworkStoreContext } from './NetworkStoreContext';
import { networkKeyOf } from './networkKeyOf';
import { withPlaceForPhone } from './provisioners';
import { timestamp } from './timestamp';

const logger = new Logger('store:network');

const messageOf = (error: unknown): string => (error instanceof Error ? error.name : 'unknown');

/** Makes, opens, closes and deletes networks, of which one at most is active, and knows how far the app has started. */
export class NetworkStore {
  networkActive: Network | null = null;
  /** The one whose creation hasn't ended: neither listed nor stored. */
  newNetwork: Network | null = null;
  isFirstStart = false;
  isLoadingAppComplete = false;
  /** The link or file that the app was last opened with. */
  appStartUrl: string | null = null;
  /** The one that opens with the app. While that one is being loaded, it isn't active yet. */
  startId: string | null = null;
  private readonly shared = new Set<Network>();
  uiOverviewSelection: NetworkOverviewModel | null = null;
  isResettingNetwork = false;
  readonly appVersion: string;
  readonly isPrereleaseApp: boolean;

  readonly list: NetworkList;
  readonly imports: NetworkImports;
  readonly debug: DebugMode;
  readonly adminStore: AdminStore;
  readonly onboardingUIController: OnboardingUIController;

  constructor(readonly ctx: NetworkStoreContext) {
    this.appVersion = ctx.deviceInformationService.getVersion();
    this.isPrereleaseApp = ctx.deviceInformationService.isPrereleaseApp();
    makeObservable<NetworkStore, 'setActive'>(this, {
      networkActive: observableRef,
      newNetwork: observableRef,
      isFirstStart: observable,
      isLoadingAppComplete: observable,
      appStartUrl: observable,
      uiOverviewSelection: observableRef,
      isResettingNetwork: observable,
      hasActiveNetwork: computed,
      networkContext: computed,
      setActive: action,
      setNewNetwork: action,
      setIsFirstStart: action,
      setIsLoadingAppComplete: action,
      setAppStartUrl: action,
      uiSetOverviewSelection: action,
      setIsResettingNetwork: action,
    });
    this.list = new NetworkList(this);
    this.imports = new NetworkImports(this);
    this.debug = new DebugMode(this);
    this.adminStore = new AdminStore({ networkList: this.list });
    this.onboardingUIController = new OnboardingUIController({ networkStore: this });
  }

  get connectionStore() {
    return this.ctx.connectionStore;
  }

  get hasActiveNetwork(): boolean {
    return this.networkActive !== null;
  }

  get networkContext(): NetworkContext {
    const { ctx } = this;
    return {
      env: ctx.env,
      networkStore: this,
      bleMeshLibrary: ctx.bleMeshLibrary,
      translationService: ctx.translationService,
      timeService: ctx.timeService,
      backupStore: ctx.backupStore,
      mmkvService: ctx.mmkvService,
      metricsService: ctx.metricsService,
    };
  }

  async initStore(): Promise<void> {
    // Before anything can save: the record would be written without its networks and without the PIN.
    const record = this.list.readRecord();
    const { onboardingAutoSkip } = this.ctx.env.featureFlags;
    this.list.setNetworks(record.networks.map((entry) => this.list.overviewOf(entry)));
    this.list.setAdminPin(record.adminPin);
    this.setIsFirstStart(record.onboardingAppVersion === null && !onboardingAutoSkip);
    this.startId = record.active;

    await this.connectionStore.initStore();
    this.setAppStartUrl((await this.ctx.linkingService.getInitialURL()) ?? null);
    void this.deleteFiles();
    await runPromiseSafe(
      Effect.map(MeshService, (service) =>
        service.addMessageListener((message) => this.networkActive?.link.handleMeshMessage(message)),
      ),
    );
    if (record.active && (await this.activateNetworkById(record.active))) this.networkActive?.link.connect();
    if (onboardingAutoSkip && this.list.networks.length === 0) await this.createFirstNetwork();
    if (record.adminPin && isPlainPin(record.adminPin)) this.hidePlainPin(record.adminPin);
  }

  async dismissOnboarding(): Promise<void> {
    this.setIsFirstStart(false);
    await this.list.save();
  }

  setIsFirstStart(isFirst: boolean): void {
    this.isFirstStart = isFirst;
  }

  setIsLoadingAppComplete(isComplete: boolean): void {
    this.isLoadingAppComplete = isComplete;
  }

  setAppStartUrl(url: string | null): void {
    this.appStartUrl = url;
  }

  uiSetOverviewSelection(overview: NetworkOverviewModel | null): void {
    this.uiOverviewSelection = overview;
  }

  setIsResettingNetwork(isResetting: boolean): void {
    this.isResettingNetwork = isResetting;
  }

  setNewNetwork(network: Network | null): void {
    // Its default name is for those who type none.
    network?.draft.onChangeNetworkName('');
    this.newNetwork = network;
  }

  async createNetwork(addDefaultRoom = false, demoMode = false): Promise<Network> {
    const { env, bleMeshLibrary, translationService } = this.ctx;
    const presharedKey = await bleMeshLibrary.generateKey();
    const networkKey = env.debugNetkey ?? (await bleMeshLibrary.generateKey());
    const applicationKey = env.debugAppkey ?? (await bleMeshLibrary.generateKey());
    const index = KeyIndexJson.make(0);
    const network = new Network(this.networkContext, {
      ...emptyNetwork,
      meshUUID: v4(),
      timestamp: timestamp(),
      kvo_network: { ...emptyNetwork.kvo_network, presharedKey, demoMode },
      netKeys: [{ index, key: networkKey, minSecurity: 'secure', name: 'Net Key', phase: 0 }],
      appKeys: [{ index, boundNetKey: index, key: applicationKey, name: 'App Key' }],
    });
    const { networkDefaultNameLabel, networkDefaultDemoNameLabel } = translationService;
    network.setName(demoMode ? networkDefaultDemoNameLabel : networkDefaultNameLabel);
    network.groupStore.createDefaultAllGroup();
    network.sceneStore.createDefaultScenes();
    if (addDefaultRoom || env.featureFlags.e2eDemoAddDefaultRoom) network.groupStore.createDefaultRoom();
    return network;
  }

  async onPressCreateNetwork(addDefaultRoom = false): Promise<void> {
    this.setNewNetwork(await this.createNetwork(addDefaultRoom));
  }

  async onPressDemoMode(): Promise<void> {
    this.setNewNetwork(await this.createNetwork(false, true));
  }

  async createActiveNetwork(addDefaultRoom = false, demoMode = false): Promise<void> {
    await this.adoptNetwork(await this.createNetwork(addDefaultRoom, demoMode));
  }

  /** Stores a network that the app didn't have, and opens it. */
  private async adoptNetwork(network: Network): Promise<void> {
    this.list.upsertNetwork(network);
    await network.saveWithNodes();
    await this.openNetwork(network);
  }

  /** Makes a network the one with which the app is connected, and starts. */
  async openNetwork(network: Network): Promise<void> {
    await this.activateNetwork(network);
    // In the archive it could neither be opened nor taken out again.
    network.networkOverview?.update({ isArchived: false });
    await this.list.save();
    if (network === this.networkActive) network.link.connect();
  }

  /** Answers whether there was such a network. */
  async openNetworkById(id: string): Promise<boolean> {
    const network = await this.loadNetwork(id);
    // Whoever has opened another one meanwhile has closed this one.
    if (network?.isClosed) return this.openNetworkById(id);
    if (network) await this.openNetwork(network);
    return network !== null;
  }

  /** Neither connects nor saves. The mesh library has taken the network when this ends. */
  async activateNetwork(network: Network): Promise<void> {
    const former = this.networkActive;
    if (former === network) former.link.disconnect();
    else former?.dispose();
    this.ctx.setDemoMode(network.isDemoModus);
    this.ctx.bleMeshLibrary.demoResponder = network.demoMode ? demoResponderOf(network) : undefined;
    this.setActive(network);
    await network.nativeNetworkInject();
    await network.numbers.keepBeingHeard();
    await network.deviceStore.admission.takeJoined();
    await network.groupStore.finishDeletions();
    if (network !== former) void bringToDevices(network);
  }

  /** Answers whether there was such a network. */
  async activateNetworkById(id: string): Promise<boolean> {
    const network = await this.loadNetwork(id);
    if (network) this.activateNetwork(network);
    else logger.error(`could not activate network ${id}`);
    return network !== null;
  }

  async loadNetwork(id: string): Promise<Network | null> {
    if (this.networkActive?.id === id) return this.networkActive;
    try {
      const { document, unreadableNodes, written } = Effect.runSync(loadNetworkDatabase(this.storage, id));
      for (const node of unreadableNodes) logger.error('a device of the network is unreadable', node);
      const settled = withPlaceForPhone(document);
      const network = new Network(this.networkContext, settled, unreadableNodes, written);
      await network.initStore();
      if (settled !== document) await network.save();
      return network;
    } catch (error) {
      logger.error(`could not load network ${id}`, messageOf(error));
      return null;
    }
  }

  disconnect(): void {
    this.networkActive?.dispose();
    this.setActive(null);
    this.ctx.setDemoMode(false);
    this.list.save();
  }

  /** Rejects when nothing could be shared. */
  async shareNetworkById(id: string): Promise<void> {
    const network = await this.loadNetwork(id);
    if (!network || !this.list.getNetworkOverviewById(id)) {
      logger.error(`could not share network ${id}`);
      throw new Error('The network could not be read');
    }
    this.shared.add(network);
    try {
      await network.onPressShare();
    } finally {
      this.shared.delete(network);
      // Whoever opens it meanwhile gets an object of its own, and this one would store what it knew before.
      if (network !== this.networkActive) network.dispose();
    }
  }

  /** Deletes the network and answers whether it is gone. One that can't be read stays. */
  async forgetNetworkById(id: string): Promise<boolean> {
    let stored: StoredNetwork | undefined;
    try {
      const isStored = this.storage.getString(dbNameForNetwork(id)) !== undefined;
      if (isStored) stored = Effect.runSync(loadNetworkDatabase(this.storage, id));
    } catch (error) {
      logger.error(`could not load network ${id}`, messageOf(error));
      logger.error(`could not forget network ${id}`);
      return false;
    }
    const { networks } = this.list;
    this.list.setNetworks(networks.filter((overview) => overview.id !== id));
    // Still listed, a network that is only half there could be neither opened nor forgotten.
    if (!(await this.list.save())) {
      this.list.setNetworks(networks);
      logger.error(`could not forget network ${id}`);
      return false;
    }
    // Somebody has imported it again in this moment.
    if (this.list.getNetworkOverviewById(id)) return false;
    // Work that is under way must not store anything of it anew.
    for (const network of [this.networkActive, ...this.shared]) if (network?.id === id) network.dispose();
    this.forgetJoiningDevices(id);
    for (const nodeId of stored ? nodeIdsOf(stored) : []) this.storage.delete(dbNameForNode(id, nodeId));
    this.storage.delete(dbNameForNetworkChanges(id));
    this.storage.delete(dbNameForNetwork(id));
    await this.ctx.backupStore.cleanBackups(id, []);
    await this.deleteFiles();
    return true;
  }

  async forgetNetworkAndActivateNext(id: string): Promise<void> {
    const isForgotten = await this.forgetNetworkById(id);
    if (!isForgotten || this.networkActive?.id !== id) return;
    const { networks } = this.list;
    const next = networks.find(({ isArchived }) => !isArchived) ?? networks[0];
    if (!next) return this.resetAll();
    if (await this.openNetworkById(next.id)) return;
    this.setActive(null);
    await this.list.save();
  }

  /** Deletes everything that the app knows of any network. */
  async resetAll(): Promise<void> {
    this.networkActive?.dispose();
    for (const { id } of this.list.networks) this.forgetJoiningDevices(id);
    this.storage.clearAll();
    this.setActive(null);
    this.list.setNetworks([]);
    await this.deleteFiles();
  }

  /** The mesh library has the key of a device whose joining was cut off. */
  private forgetJoiningDevices(id: string): void {
    const networkKey = networkKeyOf(this.storage, id);
    if (networkKey) this.ctx.bleMeshLibrary.forgetPerhapsJoinedIn(NetworkId.ofKey(networkKey));
  }

  /** Those that hold networks, but for the one that has opened the app. */
  private async deleteFiles(): Promise<void> {
    const { fileService } = this.ctx;
    await deleteSharedFiles(fileService);
    await fileService.deleteLeftCopies(this.appStartUrl);
  }

  private get storage() {
    return this.ctx.mmkvService.mmkv;
  }

  private setActive(network: Network | null): void {
    this.networkActive = network;
    this.startId = network?.id ?? null;
  }

  private async createFirstNetwork(): Promise<void> {
    if (!this.ctx.env.featureFlags.loadTestNetwork) return this.createActiveNetwork(true);
    const { testNetwork } = await import('@/mesh/fixtures/testNetwork');
    await this.adoptNetwork(new Network(this.networkContext, withPlaceForPhone(testNetwork())));
  }

  /** Takes a while, in which the lock holds. */
  private async hidePlainPin(pin: string): Promise<void> {
    const verifier = await makePinVerifier(pin);
    if (this.list.adminPin !== pin) return;
    this.list.setAdminPin(verifier);
    await this.list.save();
  }
}
