import { Schema } from 'effect';
import { LinvoSchema } from './networkDocument';

const { nodes: _, ...networkFields } = LinvoSchema.fields;

/** A network as it is stored: its nodes lie under keys of their own, and this record names them in order. */
export const NetworkDatabaseSchema = Schema.Struct({
  ...networkFields,
  nodes: Schema.Array(Schema.String),
  /** Each time that the record is written has its own. */
  edition: Schema.optional(Schema.String),
});
export type NetworkDatabase = typeof NetworkDatabaseSchema.Type;

export const NetworkDatabaseJsonSchema = Schema.fromJsonString(NetworkDatabaseSchema);
export const encodeNetworkDatabaseJson = Schema.encodeEffect(NetworkDatabaseJsonSchema);
export const decodeNetworkDatabaseJson = Schema.decodeEffect(NetworkDatabaseJsonSchema);

/** Groups and scenes that have changed since the record was written. They replace those in that edition alone. */
const NetworkChangesJsonSchema = Schema.fromJsonString(
  Schema.Struct({
    edition: Schema.String,
    kvo_groups: networkFields.kvo_groups,
    kvo_scenes: networkFields.kvo_scenes,
  }),
);
export const encodeNetworkChangesJson = Schema.encodeEffect(NetworkChangesJsonSchema);
export const decodeNetworkChangesJson = Schema.decodeEffect(NetworkChangesJsonSchema);
