/*
 * Holds the known networks and the admin PIN's hash in memory and writes both as one JSON text
 * under a single storage key. Changes go into the overview models or the array first; a save then
 * encodes the whole state anew. readRecord only returns what is stored, so its caller has to put
 * the result into the list before the next save, which would otherwise replace the stored networks
 * with those in memory. Some methods save by themselves and others leave that to the caller. The
 * app version, the start network's id, the labels and the storage come from the network store.
 */
import { Effect } from 'effect';
import { action, computed, makeObservable, observable, observableShallow } from 'mobx';
import { Logger } from '@/core/logger/Logger';
import { runSyncSafe } from '@/core/runtime/linvoRuntime';
import { NotStoredError } from '@/core/services/NotStoredError';
import type { TranslatedText } from '@/core/translation/TranslatedText';
import {
  decodeNetworkStoreDatabaseJson,
  encodeNetworkStoreDatabaseJson,
  type NetworkStoreDatabase,
} from '@/mesh/formats/networkList';
import { NETWORK_LIST_KEY } from '@/mesh/formats/storageKeys';
import { NetworkOverviewModel, type NetworkOverviewUpdate } from './NetworkOverviewModel';
import type { NetworkStore } from './NetworkStore';
import { salvageNetworkList } from './salvageNetworkList';

interface NetworkSection {
  title: TranslatedText;
  data: NetworkOverviewModel[];
}

const RECORD_VERSION = 2;
/** A list that can't be read is put aside here: the next save would be its end. */
const UNREADABLE_LIST_KEY = `${NETWORK_LIST_KEY}.unreadable`;

/**
 * Returned as it is, not copied, when nothing is stored. A caller who pushed into its networks
 * array would change what later reads return.
 */
const firstRecord: NetworkStoreDatabase = {
  version: RECORD_VERSION,
  active: null,
  networks: [],
  adminPin: null,
  onboardingAppVersion: null,
};

const logger = new Logger('store:network');

/** The known networks and the lock, in the one record that holds both. */
export class NetworkList {
  networks: NetworkOverviewModel[] = [];
  /** A salted hash; null while nothing is locked. */
  adminPin: string | null = null;

  constructor(private readonly networkStore: NetworkStore) {
    // The shallow mark makes pushes to the array and its replacement observable, while the
    // overview models in it are left as they are.
    makeObservable(this, {
      networks: observableShallow,
      adminPin: observable,
      sectionData: computed,
      upsertNetwork: action,
      setNetworks: action,
      setAdminPin: action,
    });
  }

  get sectionData(): NetworkSection[] {
    const { networkSectionLabel, networkSectionArchivedLabel } = this.networkStore.ctx.translationService;
    const sections = [
      { title: networkSectionLabel, data: this.networks.filter(({ isArchived }) => !isArchived) },
      { title: networkSectionArchivedLabel, data: this.networks.filter(({ isArchived }) => isArchived) },
    ];
    // Empty sections are left out: with three networks and none archived there is one section, and
    // with no networks the result is an empty array.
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
    // A listed network only gets the new name, so its archive state and cloud entry are not reset.
    // An unknown id is added at the end.
    const overview = this.getNetworkOverviewById(id);
    if (overview) overview.updateNetworkOverview({ name });
    else this.networks.push(this.overviewOf({ id, name, isArchived: false, cloudInfo: null }));
  }

  /** Leaves what is stored of the network. The caller saves. */
  dropNetwork(id: string): void {
    this.setNetworks(this.networks.filter((overview) => overview.id !== id));
  }

  updateNetworkOverview({ id, ...update }: NetworkOverviewUpdate & { id: string }): void {
    // An unknown id is ignored. Nothing is saved here, and the id itself is kept out of the
    // update.
    this.getNetworkOverviewById(id)?.updateNetworkOverview(update);
  }

  /** Something of the network has been stored that isn't listed here. */
  noteChange(id: string): void {
    const overview = this.getNetworkOverviewById(id);
    if (!overview) return;
    // Both values have to be read before the update, since the comparison below needs the state
    // from before it.
    const { upload, changedLocallySinceLastUpload } = overview;
    // The overview is handed its own values: nothing listed is new, but the update may still alter
    // the upload state.
    overview.updateNetworkOverview(overview);
    // A first copy that is on its way goes out of date, too.
    const isNews = overview.upload?.isOutdated !== upload?.isOutdated;
    // Only a switch of one of the two marks is worth a write. If changedLocallySinceLastUpload
    // goes from false to true the list is saved; a further change that finds it true and leaves it
    // so writes nothing.
    if (isNews || overview.changedLocallySinceLastUpload !== changedLocallySinceLastUpload) this.save();
  }

  /** Rejects if that can't be stored. */
  async archiveNetworkById(id: string, isArchived: boolean): Promise<void> {
    const overview = this.getNetworkOverviewById(id);
    if (!overview) return;
    // Must come before the save, because the record is encoded from the overviews as they are at
    // that moment.
    overview.update({ isArchived });
    if (await this.save()) return;
    overview.update({ isArchived: !isArchived });
    throw new NotStoredError();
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
    try {
      // Encoding and writing share one try, so a failure of either ends in false and the promise
      // doesn't reject.
      this.storage.set(NETWORK_LIST_KEY, this.encodeRecord());
      return true;
    } catch {
      logger.error('error saving networks to storage');
      return false;
    }
  }

  /** What is stored; the caller takes it over. */
  readRecord(): NetworkStoreDatabase {
    const program = Effect.suspend(() => {
      const text = this.storage.getString(NETWORK_LIST_KEY);
      if (text === undefined) return Effect.succeed(firstRecord);
      // Only a failed decoding leads to the salvage below. A missing text has been answered above
      // and is no error.
      return decodeNetworkStoreDatabaseJson(text).pipe(
        Effect.withSpan('network.load.decode'),
        Effect.catchCause(() =>
          Effect.sync(() => {
            logger.error('the list of networks is unreadable');
            // Done before the salvage, so that the text is kept even if that throws. There is one
            // such place: a second unreadable list replaces the first.
            this.storage.set(UNREADABLE_LIST_KEY, text);
            const salvaged = salvageNetworkList(text, this.storage);
            // Salvaged networks show that the app was in use before, so the record gets the
            // present app version. With none it stays null, as on a first start.
            const isFirstStart = salvaged.networks.length === 0;
            return {
              ...firstRecord,
              ...salvaged,
              onboardingAppVersion: isFirstStart ? null : this.networkStore.appVersion,
            };
          }),
        ),
      );
    }).pipe(Effect.withSpan('network.load.get'));
    return runSyncSafe(program);
  }

  /** As it would be written with the given networks. */
  encodeRecord(networks: readonly NetworkOverviewModel[] = this.networks): string {
    // The start network is stored as active only if it is among the given ones: with startId "b"
    // and the networks "a" and "c", active becomes null.
    const { startId, appVersion } = this.networkStore;
    const record = {
      version: RECORD_VERSION,
      active: networks.find(({ id }) => id === startId)?.id ?? null,
      adminPin: this.adminPin,
      networks: networks.map((overview) => overview.toJSON()),
      onboardingAppVersion: appVersion,
    };
    // Throws if the record can't be encoded. Within save that becomes false; any other caller has
    // to deal with it.
    return Effect.runSync(encodeNetworkStoreDatabaseJson(record));
  }

  overviewOf(entry: ConstructorParameters<typeof NetworkOverviewModel>[1]): NetworkOverviewModel {
    return new NetworkOverviewModel({ list: this }, entry);
  }

  setNetworks(networks: NetworkOverviewModel[]): void {
    this.networks = networks;
  }

  private get storage() {
    return this.networkStore.ctx.mmkvService.mmkv;
  }
}
