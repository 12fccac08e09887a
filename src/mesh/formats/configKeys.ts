/*
 * Describes network and application keys in full, and the short entries by which a node refers to
 * them by index.
 */
import { Schema } from 'effect';
import { KeyIndexJson, KeyJson, KeyRefreshPhaseJson, SecurityLevelJson, TimeStampJson } from './configValues';

/**
 * The phase is 0, 1 or 2, and oldKey may be absent in each of them.
 */
export const NetKeyJson = Schema.Struct({
  name: Schema.String,
  index: KeyIndexJson,
  key: KeyJson,
  oldKey: Schema.optional(KeyJson),
  minSecurity: SecurityLevelJson,
  phase: KeyRefreshPhaseJson,
  timestamp: Schema.optional(TimeStampJson),
});
export type NetKeyJson = typeof NetKeyJson.Type;

/**
 * Network and application keys share the index range 0 to 4095.
 */
export const AppKeyJsonSchema = Schema.Struct({
  name: Schema.String,
  index: KeyIndexJson,
  boundNetKey: KeyIndexJson,
  key: KeyJson,
  oldKey: Schema.optional(KeyJson),
});

/** Says that a node holds the network or application key with this index. */
export const NodeKeyJsonSchema = Schema.Struct({
  index: KeyIndexJson,
  updated: Schema.Boolean,
});
export type NodeKeyJson = typeof NodeKeyJsonSchema.Type;
