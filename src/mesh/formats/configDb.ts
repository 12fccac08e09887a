import { Schema } from 'effect';
import { AppKeyJsonSchema, NetKeyJson } from './configKeys';
import { NodeJsonSchema } from './configNode';
import { ProvisionerJsonSchema } from './configProvisioner';
import {
  AnyAddressJson,
  GroupAddressOrLabelUUIDJson,
  IdentifierJson,
  ParentAddressJson,
  StandardUUIDJson,
  TimeStampJson,
  UnicastAddressJson,
} from './configValues';

/** What `$schema` of a database holds. */
export const JSON_SCHEMA_DRAFT_4 = 'http://json-schema.org/draft-04/schema#';
/** What `id` of a database must be: the published schema of format 1.0.1. */
export const CONFIG_DB_SCHEMA_ID =
  'https://www.bluetooth.com/specifications/specs/mesh-cdb-1-0-1-schema.json#';
export const CONFIG_DB_VERSION = '1.0.1';

export const GroupJsonSchema = Schema.Struct({
  name: Schema.String,
  address: GroupAddressOrLabelUUIDJson,
  parentAddress: ParentAddressJson,
});
export type GroupJson = typeof GroupJsonSchema.Type;

export const SceneJsonSchema = Schema.Struct({
  name: Schema.String,
  addresses: Schema.Array(UnicastAddressJson),
  number: IdentifierJson,
});
export type SceneJson = typeof SceneJsonSchema.Type;

export const NetworkExclusionJsonSchema = Schema.Struct({
  ivIndex: Schema.Int,
  addresses: Schema.Array(AnyAddressJson),
});

/** A Bluetooth Mesh configuration database, the form in which mesh tools exchange networks. */
export const ConfigDbSchema = Schema.Struct({
  $schema: Schema.String,
  id: Schema.Literal(CONFIG_DB_SCHEMA_ID),
  version: Schema.String,
  meshName: Schema.String,
  meshUUID: StandardUUIDJson,
  timestamp: TimeStampJson,
  netKeys: Schema.Array(NetKeyJson),
  appKeys: Schema.Array(AppKeyJsonSchema),
  provisioners: Schema.Array(ProvisionerJsonSchema),
  nodes: Schema.Array(NodeJsonSchema),
  groups: Schema.Array(GroupJsonSchema),
  scenes: Schema.Array(SceneJsonSchema),
  networkExclusions: Schema.optional(Schema.Array(NetworkExclusionJsonSchema)),
  partial: Schema.Boolean,
}).annotate({ description: 'Mesh Configuration Database of a Bluetooth Mesh network' });
export type ConfigDb = typeof ConfigDbSchema.Type;

/** Validates a parsed value as a database and returns it typed. Throws a parse error. */
export const parseConfigDb = Schema.decodeUnknownSync(ConfigDbSchema);
export const encodeConfigDb = Schema.encodeSync(ConfigDbSchema);

export const ConfigDbJsonSchema = Schema.fromJsonString(ConfigDbSchema);
export const encodeConfigDbJsonSync = Schema.encodeSync(ConfigDbJsonSchema);
