import { Schema } from 'effect';
import { KvoDeviceJsonSchema } from './deviceRecord';
import { KvoNodeJsonSchema } from './nodeRecord';
import { StoredDate } from './storedDate';

/** What a device belonged to, so that it can join again after it was reset. */
const DeviceMemberships = Schema.Struct({
  groups: Schema.Array(Schema.String),
  scenes: Schema.Array(Schema.Struct({ id: Schema.String, value: Schema.Array(Schema.Finite) })),
  schedules: Schema.Array(Schema.String),
});

export const KvoDeviceWithBackupJsonSchema = Schema.Struct({
  ...KvoDeviceJsonSchema.fields,
  backup: DeviceMemberships,
});
export type KvoDeviceWithBackupJson = typeof KvoDeviceWithBackupJsonSchema.Type;

export const KvoNodeWithBackupJsonSchema = Schema.Struct({
  ...KvoNodeJsonSchema.fields,
  kvo_devices: Schema.Array(KvoDeviceWithBackupJsonSchema),
});
export type KvoNodeWithBackupJson = typeof KvoNodeWithBackupJsonSchema.Type;

export const KvoNodeWithBackupSchema = Schema.fromJsonString(KvoNodeWithBackupJsonSchema);
export const encodeKvoNodeWithBackup = Schema.encodeEffect(KvoNodeWithBackupSchema);
export const decodeKvoNodeWithBackup = Schema.decodeEffect(KvoNodeWithBackupSchema);

/** A node as it was before it was reset, with the name and room for the restored device. */
export const BackupSchema = Schema.Struct({
  node: KvoNodeWithBackupJsonSchema,
  name: Schema.String,
  roomId: Schema.String,
  /** The node only gets firmware: if it comes back under its key, it has lost nothing. */
  isForUpdate: Schema.optional(Schema.Boolean),
});
export type NodeBackup = typeof BackupSchema.Type;

export const BackupJsonString = Schema.fromJsonString(BackupSchema);
export const encodeBackup = Schema.encodeEffect(BackupJsonString);
export const decodeBackup = Schema.decodeEffect(BackupJsonString);

/** Which backups exist. */
export const BackupStoreSchema = Schema.Array(
  Schema.Struct({ updatedAt: StoredDate, backupId: Schema.String }),
);
export type BackupIndex = typeof BackupStoreSchema.Type;

const BackupStoreJsonSchema = Schema.fromJsonString(BackupStoreSchema);
export const encodeBackupStore = Schema.encodeEffect(BackupStoreJsonSchema);
export const decodeBackupStore = Schema.decodeEffect(BackupStoreJsonSchema);
