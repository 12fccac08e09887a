/*
 * Builds the schema of one model out of its subscriptions, its bound application keys and an
 * optional publication. Addresses, key indexes and TTLs take their rules from the shared value
 * schemas.
 */
import { Schema } from 'effect';
import { numberBetween } from './boundedValues';
import {
  AnyAddressJson,
  DefaultTTLJson,
  GroupAddressJson,
  KeyIndexJson,
  ModelIdJsonSchema,
  TTLJson,
} from './configValues';

/** Milliseconds between two transmissions. */
export const RetransmitIntervalJsonSchema = numberBetween(50, 1600).check(Schema.isMultipleOf(50));

export const RetransmitJsonSchema = Schema.Struct({
  count: numberBetween(0, 7),
  interval: RetransmitIntervalJsonSchema,
});

/**
 * The ttl is 0 to 127, or exactly 255 for the default; 128 is refused. An empty period passes, as
 * both its fields are optional, but the period itself has to be there.
 */
export const ModelPublishJsonSchema = Schema.Struct({
  address: AnyAddressJson,
  index: KeyIndexJson,
  ttl: Schema.Union([TTLJson, DefaultTTLJson]),
  period: Schema.Struct({
    numberOfSteps: Schema.optional(numberBetween(0, 63)),
    /** Milliseconds a step. */
    resolution: Schema.optional(Schema.Literals([100, 1000, 10000, 600000])),
  }),
  retransmit: RetransmitJsonSchema,
  credentials: numberBetween(0, 1),
});
export type ModelPublishJson = typeof ModelPublishJsonSchema.Type;

/**
 * Fixed groups such as FF00 and label UUIDs are refused here.
 */
export const MeshModelSubscribeSchema = Schema.Array(GroupAddressJson);
export const MeshModelBindSchema = Schema.Array(KeyIndexJson);

export const MeshModelSchema = Schema.Struct({
  modelId: ModelIdJsonSchema,
  subscribe: MeshModelSubscribeSchema,
  publish: Schema.optional(ModelPublishJsonSchema),
  bind: MeshModelBindSchema,
});
export type MeshModelJson = typeof MeshModelSchema.Type;
