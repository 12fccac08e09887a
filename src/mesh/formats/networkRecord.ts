import { Schema } from 'effect';
import { LinvoSchema } from './networkDocument';

const { nodes: _, ...networkFields } = LinvoSchema.fields;

/** A network as it is stored: its nodes lie under keys of their own, and this record names them in order. */
export const NetworkDatabaseSchema = Schema.Struct({
  ...networkFields,
  nodes: Schema.Array(Schema.String),
});

export const NetworkDatabaseJsonSchema = Schema.fromJsonString(NetworkDatabaseSchema);
export const encodeNetworkDatabaseJson = Schema.encodeEffect(NetworkDatabaseJsonSchema);
export const decodeNetworkDatabaseJson = Schema.decodeEffect(NetworkDatabaseJsonSchema);
