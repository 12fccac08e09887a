/*
 * Base class for a store that knows all networks, the active one and the admin PIN's hash, and
 * keeps them in a single stored record. Loading and saving are built as effects: loadFromStorage
 * yields the record without putting it into the fields, which is left to whoever runs it, and
 * saveToStorage encodes the fields as they are when it is called. Loading therefore has to be
 * taken over before the first save, or the stored networks are replaced by those in memory.
 * Subclasses reach the storage, the encoding and the replacement of the list through the protected
 * members.
 */
import { Effect } from 'effect';
import { action, computed, makeObservable, observable, observableRef, observableShallow } from 'mobx';
import { Logger } from '@/core/logger/Logger';
import type { TranslatedText } from '@/core/translation/TranslatedText';
import {
  type CloudInfo,
  decodeNetworkStoreDatabaseJson,
  encodeNetworkStoreDatabaseJson,
  type NetworkStoreDatabase,
} from '@/mesh/formats/networkList';
import { NETWORK_LIST_KEY } from '@/mesh/formats/storageKeys';
import type { Network } from './Network';
import { NetworkOverviewModel, type NetworkOverviewUpdate } from './NetworkOverviewModel';
import type { NetworkStoreContext } from './NetworkStoreContext';
import { salvageNetworkList } from './salvageNetworkList';

interface NetworkSection {
  title: TranslatedText;
  data: NetworkOverviewModel[];
}

const RECORD_VERSION = 2;
/** A list that can't be read is put aside here: the next save would be its end. */
const UNREADABLE_LIST_KEY = `${NETWORK_LIST_KEY}.unreadable`;

/**
 * Handed out uncopied when nothing is stored, so whoever loads it must not change its networks
 * array in place.
 */
const firstRecord: NetworkStoreDatabase = {
  version: RECORD_VERSION,
  active: null,
  networks: [],
  adminPin: null,
  onboardingAppVersion: null,
};

export const logger = new Logger('store:network');

/** The list of all networks on the phone, and the lock, in the one record that holds both. */
export abstract class NetworkListStore {
  static readonly DB_NAME = NETWORK_LIST_KEY;

  networks: NetworkOverviewModel[] = [];
  networkActive: Network | null = null;
  /** A salted hash; null while nothing is locked. */
  adminPin: string | null = null;
  readonly appVersion: string;
  readonly isPrereleaseApp: boolean;

  constructor(readonly ctx: NetworkStoreContext) {
    // Read once, before any record is encoded; this same value then goes into each record that is
    // written.
    this.appVersion = ctx.deviceInformationService.getVersion();
    this.isPrereleaseApp = ctx.deviceInformationService.isPrereleaseApp();
    // The protected setNetworks has to be named in the type argument, as TypeScript doesn't accept
    // it among the keys otherwise. networkActive is observed by reference: putting another network
    // there is noticed, while changes inside the network are its own concern.
    makeObservable<NetworkListStore, 'setNetworks'>(this, {
      networks: observableShallow,
      networkActive: observableRef,
      adminPin: observable,
      hasActiveNetwork: computed,
      sectionData: computed,
      upsertNetwork: action,
      setNetworks: action,
      setAdminPin: action,
    });
  }

  get connectionStore() {
    return this.ctx.connectionStore;
  }

  get hasActiveNetwork(): boolean {
    return this.networkActive !== null;
  }

  get sectionData(): NetworkSection[] {
    const { networkSectionLabel, networkSectionArchivedLabel } = this.ctx.translationService;
    const sections = [
      { title: networkSectionLabel, data: this.networks.filter(({ isArchived }) => !isArchived) },
      { title: networkSectionArchivedLabel, data: this.networks.filter(({ isArchived }) => isArchived) },
    ];
    // A section without networks isn't shown at all, so if every network is archived only the
    // archived section remains.
    return sections.filter(({ data }) => data.length > 0);
  }

  getNetworkOverviewById(id: string): NetworkOverviewModel | undefined {
    return this.networks.find((overview) => overview.id === id);
  }

  /** Takes the id that the cloud gave the network. */
  getCloudNetworkById(cloudId: string): NetworkOverviewModel | undefined {
    return this.networks.find(({ cloudInfo }) => cloudInfo?.id === cloudId);
  }

  /** The caller saves. */
  upsertNetwork({ id, name }: { id: string; name: string }): void {
    // Looking the id up first prevents a second entry for the same network. An existing one keeps
    // everything but its name.
    const overview = this.getNetworkOverviewById(id);
    if (overview) overview.updateNetworkOverview({ name });
    else this.networks.push(this.overviewOf({ id, name, isArchived: false, cloudInfo: null }));
  }

  /** Leaves what is stored of the network. The caller saves. */
  dropNetwork(id: string): void {
    // Builds a new array rather than removing in place. An id that isn't listed leaves the same
    // entries.
    this.setNetworks(this.networks.filter((overview) => overview.id !== id));
  }

  updateNetworkOverview({ id, ...update }: NetworkOverviewUpdate & { id: string }): void {
    this.getNetworkOverviewById(id)?.updateNetworkOverview(update);
  }

  archiveNetworkById(id: string, isArchived: boolean): void {
    const overview = this.getNetworkOverviewById(id);
    // For an unknown id nothing is written either.
    if (!overview) return;
    overview.setArchived(isArchived);
    this.save();
  }

  setCloudInfo(id: string, cloudInfo: Pick<CloudInfo, 'id' | 'updateDate'>): void {
    // Whatever the cloud reports counts as the current state, so the mark for local updates is
    // cleared along with it. Unknown ids are ignored.
    this.getNetworkOverviewById(id)?.setCloudInfo({ ...cloudInfo, updatedLocally: false });
  }

  removeCloudInfo(cloudId: string): void {
    const overview = this.getCloudNetworkById(cloudId);
    if (overview) overview.setCloudInfo(null);
    else this.save();
  }

  setAdminPin(verifier: string | null): void {
    this.adminPin = verifier;
  }

  /** Whether the record was written. */
  async save(): Promise<boolean> {
    // Running it synchronously works only while no step of the effect waits for something. An
    // asynchronous step in the encoding or writing would make runSync throw.
    return Effect.runSync(this.saveToStorage());
  }

  saveToStorage(): Effect.Effect<boolean> {
    // The record is encoded here, at the call, and not when the effect runs. An effect that is
    // kept and run later would write the older state.
    return this.encodeRecord().pipe(
      Effect.map((text) => {
        // If the storage throws here, catchCause below still gets it, since it handles defects as
        // well as expected failures. The effect thus ends in true or false.
        this.store.set(NETWORK_LIST_KEY, text);
        return true;
      }),
      Effect.catchCause(() =>
        Effect.sync(() => {
          logger.error('error saving networks to storage');
          return false;
        }),
      ),
    );
  }

  loadFromStorage(): Effect.Effect<NetworkStoreDatabase> {
    // Suspended so that the storage is read on each run and within the span, not when the effect
    // is built.
    return Effect.suspend(() => {
      const text = this.store.getString(NETWORK_LIST_KEY);
      if (text === undefined) return Effect.succeed(firstRecord);
      return decodeNetworkStoreDatabaseJson(text).pipe(
        Effect.withSpan('network.load.decode'),
        Effect.catchCause(() =>
          Effect.sync(() => {
            logger.error('the list of networks is unreadable');
            // Comes before the salvage and before any save can overwrite the main key. Only the
            // latest unreadable text is kept.
            this.store.set(UNREADABLE_LIST_KEY, text);
            const salvaged = salvageNetworkList(text, this.store);
            const isFirstStart = salvaged.networks.length === 0;
            // The order of the spreads matters: salvaged values override the defaults, and the
            // onboarding version is set last. Two salvaged networks give the current app version,
            // none gives null.
            return {
              ...firstRecord,
              ...salvaged,
              onboardingAppVersion: isFirstStart ? null : this.appVersion,
            };
          }),
        ),
      );
    }).pipe(Effect.withSpan('network.load.get'));
  }

  protected get store() {
    return this.ctx.mmkvService.mmkv;
  }

  /** As it would be written with the given networks. */
  protected encodeRecord(networks: readonly NetworkOverviewModel[] = this.networks) {
    // The active id comes from networkActive and isn't looked up in the given networks, so a
    // caller who passes a list without the active network still gets its id in the record.
    return encodeNetworkStoreDatabaseJson({
      version: RECORD_VERSION,
      active: this.networkActive?.id ?? null,
      adminPin: this.adminPin,
      networks: networks.map((overview) => overview.toJSON()),
      onboardingAppVersion: this.appVersion,
    });
  }

  protected overviewOf(entry: ConstructorParameters<typeof NetworkOverviewModel>[1]): NetworkOverviewModel {
    // The overview gets this store along with its entry, so it belongs to this list and shouldn't
    // be moved to that of another store.
    return new NetworkOverviewModel({ networkStore: this }, entry);
  }

  protected setNetworks(networks: NetworkOverviewModel[]): void {
    // Replaces the whole array, so a reference to the former one no longer follows the list.
    this.networks = networks;
  }
}
