/*
 * Carries networks through their life, from generated keys to deleted databases. createNetwork
 * builds one in memory; it then either waits in newNetwork until its creation is finished, or goes
 * through adoptNetwork, which lists, stores and opens it. loadNetwork rebuilds a stored one, and
 * activateNetwork swaps it with the active one. The list of networks, networkActive and the
 * key-value store are the shared state, so the order in which they change matters, above all when
 * a network is forgotten.
 */
import { Effect } from 'effect';
import { action, makeObservable, observableRef } from 'mobx';
import { v4 } from '@/core/stdlib/uuid';
import { KeyIndexJson } from '@/mesh/formats/configValues';
import type { NetworkDocument } from '@/mesh/formats/networkDocument';
import { dbNameForNetwork, dbNameForNode } from '@/mesh/formats/storageKeys';
import { demoResponderOf } from './demoResponderOf';
import { emptyNetwork } from './emptyNetwork';
import { loadNetworkDatabase, type StoredNetwork } from './loadNetworkDatabase';
import { Network } from './Network';
import type { NetworkContext } from './NetworkContext';
import { deleteSharedFiles } from './NetworkFile';
import { logger, NetworkListStore } from './NetworkListStore';
import type { NetworkStoreContext } from './NetworkStoreContext';
import { withPlaceForPhone } from './provisioners';
import { timestamp } from './timestamp';

/**
 * Logs get the kind of error, not its message: a TypeError is logged as "TypeError", and a thrown
 * value that is no Error as "unknown".
 */
const messageOf = (error: unknown): string => (error instanceof Error ? error.name : 'unknown');

/** Makes, opens, closes and deletes networks. One at most is active. */
export abstract class NetworkLifecycleStore extends NetworkListStore {
  /** The one whose creation hasn't ended: neither listed nor stored. */
  newNetwork: Network | null = null;

  constructor(ctx: NetworkStoreContext) {
    super(ctx);
    makeObservable<NetworkLifecycleStore, 'setActive'>(this, {
      newNetwork: observableRef,
      setNewNetwork: action,
      setActive: action,
    });
  }

  abstract get networkContext(): NetworkContext;

  setNewNetwork(network: Network | null): void {
    this.newNetwork = network;
  }

  /**
   * The result exists in memory alone. Whoever calls this must list and store it, as adoptNetwork
   * and the network draft do.
   */
  async createNetwork(addDefaultRoom = false, demoMode = false): Promise<Network> {
    const { env, bleMeshLibrary, translationService } = this.ctx;
    const presharedKey = await bleMeshLibrary.generateKey();
    // A key set in the environment wins; otherwise a fresh one is generated. The preshared key
    // above has no such override.
    const networkKey = env.debugNetkey ?? (await bleMeshLibrary.generateKey());
    const applicationKey = env.debugAppkey ?? (await bleMeshLibrary.generateKey());
    // The network key and the application key both get index 0, and boundNetKey refers to the
    // network key by that same index, so the two must change together.
    const index = KeyIndexJson.make(0);
    // Later fields override the empty network's. kvo_network is spread once more because replacing
    // it whole would lose its other defaults.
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

  /**
   * Leaves the network waiting in newNetwork, neither listed nor stored, unlike
   * createActiveNetwork, which completes it at once.
   */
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
  protected async adoptNetwork(network: Network): Promise<void> {
    this.upsertNetwork(network);
    await network.saveWithNodes();
    await this.activateNetwork(network);
    // activateNetwork doesn't save, so the list is saved here, once the network is active.
    await this.save();
  }

  /** Neither connects nor saves. The mesh library has taken the network when this ends. */
  async activateNetwork(network: Network): Promise<void> {
    const former = this.networkActive;
    // Opening the active network again merely drops its connection. Disposing it would close the
    // very object that is about to be used, whereas a different former network is finished with.
    if (former === network) former.link.disconnect();
    else former?.dispose();
    this.ctx.setDemoMode(network.isDemoModus);
    // Set to undefined for an ordinary network, so that a demo network opened earlier stops
    // answering.
    this.ctx.bleMeshLibrary.demoResponder = network.demoMode ? demoResponderOf(network) : undefined;
    this.setActive(network);
    await network.nativeNetworkInject();
  }

  /** Answers whether there was such a network. */
  async activateNetworkById(id: string): Promise<boolean> {
    const network = await this.loadNetwork(id);
    if (network) this.activateNetwork(network);
    else logger.error(`could not activate network ${id}`);
    return network !== null;
  }

  async loadNetwork(id: string): Promise<Network | null> {
    // The active network is handed out as it is, so that no second object works on the same stored
    // data.
    if (this.networkActive?.id === id) return this.networkActive;
    try {
      // runSync throws when the effect fails, which leads to the catch below and a null result.
      // Single unreadable nodes don't fail it: they are logged and handed to the network along
      // with the rest.
      const { document, unreadableNodes } = Effect.runSync(this.loadNetworkDatabase(id));
      for (const node of unreadableNodes) logger.error('a device of the network is unreadable', node);
      const settled = withPlaceForPhone(document);
      const network = new Network(this.networkContext, settled, unreadableNodes);
      await network.initStore();
      // Compared by identity: the network is saved again only if withPlaceForPhone returned
      // another document than the one that was read.
      if (settled !== document) await network.save();
      return network;
    } catch (error) {
      logger.error(`could not load network ${id}`, messageOf(error));
      return null;
    }
  }

  loadNetworkDatabase(id: string): Effect.Effect<StoredNetwork, unknown> {
    return loadNetworkDatabase(this.store, id);
  }

  disconnect(): void {
    this.networkActive?.dispose();
    this.setActive(null);
    this.ctx.setDemoMode(false);
    this.save();
  }

  /** Rejects when nothing could be shared. */
  async shareNetworkById(id: string): Promise<void> {
    const network = await this.loadNetwork(id);
    if (!network) {
      logger.error(`could not share network ${id}`);
      throw new Error('The network could not be read');
    }
    try {
      await network.onPressShare();
    } finally {
      // A network loaded just for sharing is saved and closed again, even if sharing failed. The
      // active one stays open because it is still in use.
      if (network !== this.networkActive) {
        await network.save();
        network.dispose();
      }
    }
  }

  /** Deletes the network and answers whether it is gone. One that can't be read stays. */
  async forgetNetworkById(id: string): Promise<boolean> {
    let stored: StoredNetwork;
    try {
      // Read before anything is deleted, because the names of the node databases are built from
      // the node ids in it.
      stored = Effect.runSync(this.loadNetworkDatabase(id));
    } catch (error) {
      logger.error(`could not load network ${id}`, messageOf(error));
      logger.error(`could not forget network ${id}`);
      return false;
    }
    const { networks } = this;
    // The list goes first: if it can't be saved, the old list is put back and no data has been
    // lost yet.
    this.setNetworks(networks.filter((overview) => overview.id !== id));
    // Still listed, a network that is only half there could be neither opened nor forgotten.
    if (!(await this.save())) {
      this.setNetworks(networks);
      logger.error(`could not forget network ${id}`);
      return false;
    }
    // Work that is under way must not store anything of it anew.
    if (this.networkActive?.id === id) this.networkActive.dispose();
    await this.ctx.backupStore.cleanBackups(id, []);
    // Covers unreadable nodes too, whose databases would otherwise be left behind with nothing
    // pointing to them.
    for (const nodeId of nodeIdsOf(stored)) this.store.delete(dbNameForNode(id, nodeId));
    this.store.delete(dbNameForNetwork(id));
    await deleteSharedFiles(this.ctx.fileService);
    return true;
  }

  async forgetNetworkAndActivateNext(id: string): Promise<void> {
    const isForgotten = await this.forgetNetworkById(id);
    // forgetNetworkById disposes the active network but leaves networkActive pointing to it, which
    // is how this line can tell that a successor is needed. If another network was active, it
    // simply stays so.
    if (!isForgotten || this.networkActive?.id !== id) return;
    const [next] = this.networks;
    if (!next) return this.resetAll();
    // When the successor can't be loaded, no network is active, rather than the disposed one.
    if (!(await this.activateNetworkById(next.id))) this.setActive(null);
    await this.save();
  }

  /** Deletes everything that the app knows of any network. */
  async resetAll(): Promise<void> {
    // Disposed before the store is emptied, so that work under way doesn't write into it
    // afterwards.
    this.networkActive?.dispose();
    this.store.clearAll();
    this.setActive(null);
    this.setNetworks([]);
    await deleteSharedFiles(this.ctx.fileService);
  }

  protected setActive(network: Network | null): void {
    this.networkActive = network;
  }
}

/**
 * Lists the ids of readable and unreadable nodes alike: two nodes in the document and one
 * unreadable give three ids.
 */
export const nodeIdsOf = ({ document, unreadableNodes }: StoredNetwork): string[] => [
  ...document.nodes.map(({ UUID }: NetworkDocument['nodes'][number]) => UUID),
  ...unreadableNodes.map(({ id }) => id),
];
