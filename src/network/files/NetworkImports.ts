import { Effect, Result } from 'effect';
import difference from 'lodash/difference';
import omit from 'lodash/omit';
import { action, computed, makeObservable, observableRef } from 'mobx';
import { NetworkId } from '@/bluetooth-mesh/values/NetworkId';
import { Logger } from '@/core/logger/Logger';
import { LINVO_DB_VERSION, type NetworkDocument, uploadIdsOf } from '@/mesh/formats/networkDocument';
import { recordsOfNetwork } from '@/mesh/formats/recordsOfNetwork';
import {
  dbNameForNetwork,
  dbNameForNetworkChanges,
  dbNameForNode,
  NETWORK_LIST_KEY,
} from '@/mesh/formats/storageKeys';
import { checkVersionSupport } from '@/mesh/migration/checkVersionSupport';
import { migrateNetwork } from '@/mesh/migration/migrateNetwork';
import { apiService } from '../auto-setup/apiService';
import { isSetupLink } from '../auto-setup/isSetupLink';
import { lowerProvisionerAddress } from '../auto-setup/lowerProvisionerAddress';
import { nodeIdsOf, type StoredNetwork } from '../networks/loadNetworkDatabase';
import { Network } from '../networks/Network';
import type { NetworkStore } from '../networks/NetworkStore';
import { joinProvisioners, provisionerAt, settlePhone } from '../networks/provisioners';
import { writtenAt } from '../networks/timestamp';
import type { UnreadableNode } from '../networks/UnreadableNode';
import { devicesIn, type NodeJson } from '../versions/compareNetworks';
import { isInStep } from '../versions/homeContent';
import { KnownNetwork, readStored } from '../versions/KnownNetwork';
import { isStranger, withKnownIds } from '../versions/recogniseNetwork';
import type { DownloadStatus, ImportStatus } from './ImportStatus';
import { type LeftOut, readNetwork } from './readNetwork';
import { writeTogether } from './writeTogether';

const logger = new Logger('store:network');

const unknownError = (): ImportStatus => ({ type: 'error', reason: 'unknown', errorDate: Date.now() });

const idsIn = (network: NetworkDocument): ReadonlySet<unknown> => {
  const { kvo_groups, kvo_scenes, kvo_schedules } = network;
  return new Set([...devicesIn(network), ...kvo_groups, ...kvo_scenes, ...kvo_schedules].map(({ id }) => id));
};

/** Others still have what nobody could read here: what the phone makes of the rest doesn't go on with theirs. */
const withoutCopies = (network: NetworkDocument): NetworkDocument => ({
  ...network,
  kvo_network: omit(network.kvo_network, 'uploadId', 'formerUploadIds'),
});

/** The network of the phone whose place another version takes. */
interface Replaced {
  id: string;
  /** Their records stay as they are. */
  damaged: readonly UnreadableNode[];
  /** The phone goes on with the copies in the cloud that it knew. */
  keepsCopies: boolean;
}

/** Brings networks onto the phone: from files and links, from the cloud, and from the auto-setup service. */
export class NetworkImports {
  importStatus: ImportStatus = { type: 'idle' };
  downloadStatus: DownloadStatus = { type: 'idle' };
  /** What nobody could read of the last network that came, and the phone lacks now. */
  leftOut: readonly LeftOut[] = [];

  constructor(private readonly networkStore: NetworkStore) {
    makeObservable(this, {
      importStatus: observableRef,
      downloadStatus: observableRef,
      leftOut: observableRef,
      isAtWork: computed,
      uiIsProcessing: computed,
      uiIsDownloadError: computed,
      uiIsSuccess: computed,
      uiIsImportError: computed,
      setImportStatus: action,
      setDownloadStatus: action,
      setLeftOut: action,
    });
  }

  /** Nothing else can be imported meanwhile. A download that has led to a failed import is over. */
  get isAtWork(): boolean {
    const { type } = this.importStatus;
    return type === 'loading' || (type !== 'error' && this.uiIsProcessing);
  }

  get uiIsProcessing(): boolean {
    return this.downloadStatus.type === 'loading';
  }

  get uiIsDownloadError(): boolean {
    return this.downloadStatus.type === 'error';
  }

  get uiIsSuccess(): boolean {
    return this.downloadStatus.type === 'success';
  }

  get uiIsImportError(): boolean {
    return this.importStatus.type === 'error';
  }

  setImportStatus(status: ImportStatus): void {
    this.importStatus = status;
  }

  setDownloadStatus(status: DownloadStatus): void {
    this.downloadStatus = status;
  }

  setLeftOut(leftOut: readonly LeftOut[]): void {
    this.leftOut = leftOut;
  }

  async processImport(uri: string): Promise<void> {
    this.setImportStatus({ type: 'loading' });
    const document = await this.readFile(uri);
    if (document === null) {
      this.setImportStatus(unknownError());
    } else if (await this.importAndActivateNetwork(document)) {
      this.setImportStatus({ type: 'success' });
    }
  }

  async readFile(uri: string): Promise<unknown> {
    try {
      const text = await Effect.runPromise(this.networkStore.ctx.fileService.readFileUri(uri));
      // Some programs put a byte order mark before whatever they save.
      return JSON.parse(text.replace(/^\uFEFF/, ''));
    } catch {
      // The error of a text that is no JSON quotes the text.
      logger.error('error reading file');
      this.setImportStatus(unknownError());
      return null;
    }
  }

  /**
   * Stores a network that the phone doesn't have, whichever way it came, and leaves the active one active. What went
   * wrong otherwise is in `importStatus`.
   */
  async importNetwork(document: unknown, isForThisPhone = false): Promise<Network | null> {
    const support = Effect.runSync(Effect.result(checkVersionSupport(document)));
    if (Result.isFailure(support)) {
      const versions = { maxSupportedVersion: LINVO_DB_VERSION, foundVersion: support.failure };
      this.setImportStatus({ type: 'error', reason: 'version', ...versions });
      return null;
    }
    try {
      const { network: read, leftOut } = this.readDocument(document);
      this.setLeftOut(leftOut);
      const network = leftOut.length > 0 ? withoutCopies(read) : read;
      const { meshUUID: id } = network;
      if (!this.networkStore.list.getNetworkOverviewById(id))
        return this.storeImported(network, isForThisPhone);
      if (this.refuseStranger(id, network)) return null;
      const known = this.knownNetwork(id);
      const comparison = known?.compareWith(network) ?? { missing: [], clashes: [] };
      const isSuccessor = this.isSuccessor(read);
      const isComplete = leftOut.length === 0 && known?.isCompleteIn(network) === true;
      const duplicate = { network, comparison, isSuccessor, isComplete };
      this.setImportStatus({ type: 'error', reason: 'duplicate', ...duplicate });
      return null;
    } catch (error) {
      this.refuseImport(error);
      return null;
    }
  }

  /** `isForThisPhone` tells that no other phone gets the address in the document to send from. */
  async importAndActivateNetwork(document: unknown, isForThisPhone = false): Promise<Network | null> {
    const network = await this.importNetwork(document, isForThisPhone);
    if (network) await this.networkStore.openNetwork(network);
    return network;
  }

  /**
   * With `keepsRest`, what only the known network has goes over into the new one. If that can't be stored, the old
   * one is still there, and active if it was. With a copy from the cloud, another active network stays active.
   */
  async replaceNetworkById(
    id: string,
    document: NetworkDocument,
    keepsRest = false,
    copy?: { isSuccessor: boolean; losesNothing: boolean },
  ): Promise<void> {
    this.setImportStatus({ type: 'loading' });
    try {
      if (this.refuseStranger(id, document)) return;
      const known = this.knownNetwork(id);
      const next = known?.join(document, keepsRest, copy?.isSuccessor) ?? { document, damaged: [] };
      const settings = { ...next.document.kvo_network, isTakenOver: true };
      const taken = { ...next.document, kvo_network: settings };
      // A file may go back to others, and what somebody gives up here, others still have.
      const keepsCopies = copy !== undefined && (keepsRest || copy.losesNothing);
      const network = this.storeImported(taken, false, { id, damaged: next.damaged, keepsCopies });
      // The phone may have some of it from before.
      const kept = keepsRest ? idsIn(next.document) : new Set();
      this.setLeftOut(this.leftOut.filter(({ id: lostId }) => !kept.has(lostId)));
      if (!copy || this.networkStore.networkActive?.id === id) {
        await this.networkStore.openNetwork(network);
      } else {
        network.dispose();
      }
      this.setImportStatus({ type: 'success' });
    } catch (error) {
      this.refuseImport(error);
    }
  }

  /** Whether a scanned text is a link of the auto-setup service. Its token must not go anywhere else. */
  validateQrCode(text: string): boolean {
    return isSetupLink(text);
  }

  async processQrCode(link: string): Promise<void> {
    this.setImportStatus({ type: 'idle' });
    this.setDownloadStatus({ type: 'loading' });
    const document = await this.downloadNetwork(link);
    if (document && (await this.importAndActivateNetwork(document, true))) {
      this.setDownloadStatus({ type: 'success' });
    }
  }

  async downloadNetwork(link: string): Promise<unknown> {
    try {
      if (!this.validateQrCode(link)) throw new Error('This is no link of the auto-setup service');
      const { network, count } = Result.getOrThrow(await apiService.fetchNetwork(link));
      return this.processDownloadedNetwork(network, count);
    } catch (error) {
      logger.error('download error: ', error instanceof Error ? error.name : undefined);
      const errorDate = Date.now();
      const reason = apiService.isWrongCode(error) ? 'wrongCode' : 'unknown';
      this.setDownloadStatus({ type: 'error', reason, errorDate, errorUrl: link });
      return null;
    }
  }

  processDownloadedNetwork = lowerProvisionerAddress;

  async retryDownload(): Promise<void> {
    const { downloadStatus: status } = this;
    if (status.type === 'error' && status.errorUrl) await this.processQrCode(status.errorUrl);
    else logger.debug('qrCode is null');
  }

  /** Throws what makes no network. */
  private readDocument(document: unknown): ReturnType<typeof readNetwork> {
    if (typeof document === 'object' && document !== null && 'kvo_network' in document) {
      return readNetwork(document);
    }
    const groupSuffix = this.networkStore.ctx.translationService.getGroupSuffix();
    return readNetwork(migrateNetwork(document, groupSuffix));
  }

  /** Writes the network over the one that it replaces, if there is one, and deletes last what is left of that. */
  private storeImported(imported: NetworkDocument, isForThisPhone: boolean, replaced?: Replaced): Network {
    const { id: replacedId, damaged = [], keepsCopies } = replaced ?? {};
    const former = replacedId === undefined ? undefined : readStored(this.networkStore.ctx, replacedId);
    const document = this.settle(imported, isForThisPhone, former?.document);
    const { list, ctx } = this.networkStore;
    const network = new Network(this.networkStore.networkContext, document, [...damaged]);
    const damagedIds = damaged.map(({ id }) => id);
    const openBefore = former
      ? nodeIdsOf(former).filter((nodeId) => ctx.backupStore.hasBackup(nodeId, network.id))
      : [];
    try {
      network.migrate();
      const { id, name } = network;
      const unfinished = this.resumeSetups(network, document);
      // As the app goes on writing it: what phones make of the same file is the same.
      const latest = network.asKvoJson;
      const records = recordsOfNetwork(latest, damagedIds);
      const cloudInfo = list.getNetworkOverviewById(replacedId ?? id)?.cloudInfo ?? null;
      const isNews = !former || !isInStep(former.document, latest);
      const overview = list.overviewOf({
        id,
        name,
        isArchived: false,
        cloudInfo: cloudInfo && {
          ...cloudInfo,
          updatedLocally: cloudInfo.updatedLocally || isNews,
          // Nobody knows what had been told devices that can't be read any more.
          uploadIds: keepsCopies && former?.unreadableNodes.length === 0 ? cloudInfo.uploadIds : undefined,
        },
      });
      const others = list.networks.filter((other) => other.id !== id && other.id !== replacedId);
      const networks = [...others, overview];
      records.set(NETWORK_LIST_KEY, list.encodeRecord(networks));
      writeTogether(this.storage, records);
      list.setNetworks(networks);
      if (replacedId !== undefined) this.deleteRest(replacedId, former, records, unfinished, damagedIds);
      return network;
    } catch (error) {
      network.dispose();
      // No set-up is open that wasn't before.
      ctx.backupStore.cleanBackups(network.id, openBefore);
      throw error;
    }
  }

  /** Whether the phone has just what the document says of a network that it knows. */
  isInStepWith(document: NetworkDocument): boolean {
    const stored = readStored(this.networkStore.ctx, document.meshUUID)?.document;
    return stored !== undefined && isInStep(withKnownIds(stored, document), stored);
  }

  /**
   * How the phone's version of a network stands to a copy: whether the two are the same, and whether the copy went into
   * a file from which the phone has its version. Nothing if either can't be read as a whole.
   */
  compareWithCopy(document: unknown) {
    const { network: copy, leftOut } = this.readDocument(document);
    const { meshUUID: id } = copy;
    const stored = readStored(this.networkStore.ctx, id);
    const isDamaged = ({ UUID }: NodeJson) =>
      stored?.unreadableNodes.some(({ id: nodeId }) => nodeId === UUID);
    if (!stored || leftOut.length > 0 || copy.nodes.some(isDamaged)) return undefined;
    const uploadIds = uploadIdsOf(copy);
    const { formerUploadIds = [] } = stored.document.kvo_network;
    const isIncluded = formerUploadIds.some((uploadId) => uploadId === uploadIds[0]);
    return { id, uploadIds, isSame: this.isInStepWith(copy), isIncluded };
  }

  /** Nothing has changed here since a copy that went into this one: whoever has made it knew all that the phone knows. */
  private isSuccessor(document: NetworkDocument): boolean {
    const { cloudInfo } = this.networkStore.list.getNetworkOverviewById(document.meshUUID) ?? {};
    const [present] = cloudInfo?.uploadIds ?? [];
    return (
      present !== undefined && cloudInfo?.updatedLocally === false && uploadIdsOf(document).includes(present)
    );
  }

  private knownNetwork(id: string): KnownNetwork | undefined {
    const { ctx } = this.networkStore;
    const stored = readStored(ctx, id);
    return stored && new KnownNetwork(ctx, stored);
  }

  /**
   * Devices whose set-up was cut off on the phone that the file comes from can be finished on this one. Answers which
   * these are.
   */
  private resumeSetups({ deviceStore }: Network, { nodes, timestamp }: NetworkDocument): string[] {
    const unfinished = nodes.filter(({ configComplete }) => !configComplete).map(({ UUID }) => UUID);
    for (const node of deviceStore.nodes) {
      if (!unfinished.includes(node.id)) node.setSetupComplete(true);
      else if (node.setupComplete) node.backups.create(writtenAt(timestamp));
    }
    return unfinished;
  }

  /**
   * Others may have got the same file, so the address in it is nobody's. The phone goes on from the one that the
   * devices know it by.
   */
  private settle(
    imported: NetworkDocument,
    isForThisPhone: boolean,
    former?: NetworkDocument,
  ): NetworkDocument {
    const { bleMeshLibrary } = this.networkStore.ctx;
    const [netKey] = imported.netKeys;
    const known = netKey && bleMeshLibrary.ownAddressIn(NetworkId.ofKey(netKey.key));
    const given = isForThisPhone
      ? Number.parseInt(imported.kvo_network.provisionerMeshAddress, 16)
      : undefined;
    const formers = former?.provisioners ?? [];
    const own = known === undefined ? undefined : provisionerAt(formers, known);
    const provisioners = joinProvisioners(formers, imported.provisioners, own?.UUID);
    const document = settlePhone({ ...imported, provisioners }, known ?? given);
    const { kvo_network } = document;
    const { provisionerMeshAddress, shareCount, forgottenDevices } = former?.kvo_network ?? {};
    const devices = new Set(devicesIn(document).map(({ id }) => id));
    const isSame = provisionerMeshAddress === kvo_network.provisionerMeshAddress;
    const settings = {
      ...kvo_network,
      shareCount: isSame ? shareCount : 0,
      forgottenDevices: forgottenDevices?.filter(({ id }) => !devices.has(id)),
    };
    return { ...document, kvo_network: settings };
  }

  private deleteRest(
    id: string,
    former: StoredNetwork | undefined,
    kept: ReadonlyMap<string, string>,
    unfinishedNodeIds: readonly string[],
    damagedNodeIds: readonly string[],
  ): void {
    if (this.networkStore.networkActive?.id === id) this.networkStore.networkActive.dispose();
    const nodeIds = former ? difference(nodeIdsOf(former), damagedNodeIds) : [];
    const nodeKeys = nodeIds.map((nodeId) => dbNameForNode(id, nodeId));
    for (const key of [...nodeKeys, dbNameForNetworkChanges(id), dbNameForNetwork(id)]) {
      if (!kept.has(key)) this.storage.delete(key);
    }
    this.networkStore.ctx.backupStore.cleanBackups(id, [...unfinishedNodeIds, ...damagedNodeIds]);
  }

  private get storage() {
    return this.networkStore.ctx.mmkvService.mmkv;
  }

  private refuseStranger(id: string, document: NetworkDocument): boolean {
    const text = this.storage.getString(dbNameForNetwork(id)) ?? '';
    if (!isStranger(text, document)) return false;
    const { name = '' } = this.networkStore.list.getNetworkOverviewById(id) ?? {};
    this.setImportStatus({ type: 'error', reason: 'stranger', name });
    return true;
  }

  private refuseImport(error: unknown): void {
    // Its message may quote keys.
    logger.error('error importing network', error instanceof Error ? error.name : undefined);
    this.setImportStatus(unknownError());
  }
}
