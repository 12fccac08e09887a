import { Schema } from 'effect';
import { ConfigDbSchema } from './configDb';

/** The form in which the mesh library takes a network. */
export const InternalDbSchema = Schema.Struct({
  ...ConfigDbSchema.fields,
  /** The address that the library sends from. */
  unicastAddress: Schema.String,
});

export const InternalDbJsonSchema = Schema.fromJsonString(InternalDbSchema);
export const encodeInternalDbJsonSync = Schema.encodeSync(InternalDbJsonSchema);
export const decodeInternalDbJsonSync = Schema.decodeSync(InternalDbJsonSchema);
