import { Effect, Option, type Schema } from 'effect';
import { Logger } from '@/core/logger/Logger';
import { runSyncSafe } from '@/core/runtime/linvoRuntime';
import { NotStoredError } from '@/core/services/NotStoredError';
import type { KeyValueStore } from '@/platform/keyValueStore';
import { failingFields } from '../formats/failingFields';
import {
  type BackupIndex,
  decodeBackup,
  decodeBackupStore,
  decodeKvoNodeWithBackup,
  encodeBackup,
  encodeBackupStore,
  type KvoNodeWithBackupJson,
  type NodeBackup,
} from '../formats/nodeBackup';

export const BACKUP_DB_NAME = 'mirelo_backup_store';
export const BACKUP_DB_PREFIX = 'mirelo_node_backup';

type BackupId = string & { readonly BackupId: unique symbol };

const backupIdOf = (networkId: string, nodeId: string) => `${networkId}:${nodeId}` as BackupId;
const entryKey = (id: BackupId): string => `${BACKUP_DB_PREFIX}:${id}`;

/** Records hold keys, so the log only ever gets their ids. */
const logger = new Logger('store:backup');

/** Keeps what nodes were before they lose their configuration, until their devices have it back. */
export class BackupStore {
  /** Every backup that exists, and since when its node is what it says no more. */
  private backups: ReadonlyMap<BackupId, Date> = new Map();

  constructor(private readonly ctx: { mmkvService: { readonly mmkv: KeyValueStore } }) {}

  init(): Effect.Effect<void> {
    return Effect.map(this.loadFromStorage(), (index) => {
      this.backups = new Map(index.map(({ backupId, updatedAt }) => [backupId as BackupId, updatedAt]));
      logger.verbose('loaded from storage result', [...this.backups.keys()]);
    });
  }

  /** An index that can't be read counts as empty. */
  loadFromStorage(): Effect.Effect<BackupIndex> {
    return Effect.suspend(() => decodeBackupStore(this.store.getString(BACKUP_DB_NAME) ?? '[]')).pipe(
      Effect.orElseSucceed(() => []),
    );
  }

  /**
   * Throws when the backup can't be stored: whoever is about to reset the device must not do it then. Without a
   * name or room, those of the node's first device count.
   */
  addBackup(
    id: string,
    nodeBackup: KvoNodeWithBackupJson,
    networkId: string,
    nodeName?: string,
    nodeRoomId?: string,
    openedAt = new Date(),
    isForUpdate = false,
  ): NodeBackup {
    const [device] = nodeBackup.kvo_devices;
    const name = nodeName ?? device?.name;
    const roomId = nodeRoomId ?? device?.roomId;
    if (!name) throw new Error('name must be set');
    if (!roomId) throw new Error('roomId must be set');
    const backup = { node: nodeBackup, name, roomId, ...(isForUpdate && { isForUpdate }) };
    const backupId = backupIdOf(networkId, id);
    logger.trace(`add backup for ${backupId}`);
    // The index is written last, so that it never names an entry that isn't there.
    this.write(entryKey(backupId), runSyncSafe(Effect.mapError(encodeBackup(backup), misfit)));
    this.changeIndex((backups) => backups.set(backupId, openedAt));
    return backup;
  }

  getBackup(id: string, networkId: string): Option.Option<NodeBackup> {
    const backupId = backupIdOf(networkId, id);
    logger.trace(`get backup for ${backupId}`);
    const text = this.backups.has(backupId) ? this.store.getString(entryKey(backupId)) : undefined;
    if (text === undefined) return Option.none();
    const decoded = runSyncSafe(
      Effect.option(
        Effect.catch(decodeBackup(text), () => Effect.map(decodeKvoNodeWithBackup(text), withNameAndRoom)),
      ),
    );
    if (Option.isSome(decoded)) logger.verbose('loaded backup', backupId);
    else logger.error('error decoding backup', backupId);
    return decoded;
  }

  hasBackup(id: string, networkId: string): boolean {
    return this.backups.has(backupIdOf(networkId, id));
  }

  openedAt(id: string, networkId: string): Date | undefined {
    return this.backups.get(backupIdOf(networkId, id));
  }

  deleteBackup(id: string, networkId: string): void {
    this.deleteEntry(backupIdOf(networkId, id));
  }

  /** Deletes the network's backups but those of the given nodes. What the phone can't delete now keeps nobody waiting. */
  async cleanBackups(networkId: string, nodeIds: readonly string[]): Promise<void> {
    logger.trace('clean backups');
    const kept = new Set(nodeIds.map((id) => backupIdOf(networkId, id)));
    const left = [...this.backups.keys()].filter((id) => id.startsWith(`${networkId}:`) && !kept.has(id));
    try {
      for (const id of left) this.deleteEntry(id);
    } catch (error) {
      logger.error('could not delete backups', error);
    }
  }

  private get store(): KeyValueStore {
    return this.ctx.mmkvService.mmkv;
  }

  private deleteEntry(id: BackupId): void {
    logger.trace(`delete backup entry ${id}`);
    if (!this.backups.has(id)) {
      logger.verbose('no backup to delete');
      return;
    }
    this.changeIndex((backups) => backups.delete(id));
    this.store.delete(entryKey(id));
  }

  /** What isn't stored doesn't hold here either. */
  private changeIndex(change: (backups: Map<BackupId, Date>) => void): void {
    const backups = new Map(this.backups);
    change(backups);
    const index = [...backups].map(([backupId, updatedAt]) => ({ updatedAt, backupId }));
    this.write(BACKUP_DB_NAME, runSyncSafe(Effect.orDie(encodeBackupStore(index))));
    this.backups = backups;
  }

  private write(key: string, text: string): void {
    try {
      this.store.set(key, text);
    } catch (cause) {
      throw new NotStoredError(cause);
    }
  }
}

const misfit = (error: Schema.SchemaError) =>
  new Error(`the backup does not fit its format: ${failingFields(error).join(', ')}`);

/** Earlier versions stored the node alone. */
const withNameAndRoom = (node: KvoNodeWithBackupJson): NodeBackup => {
  const [device] = node.kvo_devices;
  return { node, name: device?.name ?? '', roomId: device?.roomId ?? '' };
};
