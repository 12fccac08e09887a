/*
 * Assembles the schema of a whole mesh node from the key, model and value schemas. A node holds
 * elements, and each element holds its models; the node's keys are listed only by index. The two
 * functions at the end run the schema in either direction, so a change to a nested schema affects
 * both reading and writing.
 */
import { Schema } from 'effect';
import { numberBetween } from './boundedValues';
import { NodeKeyJsonSchema } from './configKeys';
import { MeshModelSchema } from './configModel';
import {
  AnyAddressJson,
  ElementJsonIndex,
  ElementJsonLocation,
  ElementJsonName,
  FeatureSetJson,
  IdentifierJson,
  KeyIndexJson,
  KeyJson,
  SecurityLevelJson,
  StandardUUIDJson,
  SubscriptionAddressJson,
  TTLJson,
  UnicastAddressJson,
} from './configValues';

export const ElementJsonSchema = Schema.Struct({
  index: ElementJsonIndex,
  location: ElementJsonLocation,
  name: Schema.optional(ElementJsonName),
  models: Schema.Array(MeshModelSchema),
});
export type ElementJson = typeof ElementJsonSchema.Type;

/**
 * A node may lack its features altogether, but if they are there, all four have to be given.
 */
export const FeaturesJsonSchema = Schema.Struct({
  relay: FeatureSetJson,
  proxy: FeatureSetJson,
  friend: FeatureSetJson,
  lowPower: FeatureSetJson,
});

/**
 * An interval of 310 fits, 320 is too long, and 15 fails as it is no multiple of 10.
 */
const NetworkRetransmitJson = Schema.Struct({
  count: numberBetween(0, 7),
  /** Milliseconds. */
  interval: numberBetween(10, 310).check(Schema.isMultipleOf(10)),
});

/** Seconds: off, or a power of two up to 2^16. */
const HEARTBEAT_PERIODS = [0, ...Array.from({ length: 17 }, (_, exponent) => 2 ** exponent)];

/**
 * A period of 65536 passes and 3 fails, being no power of two. Unlike a model's publication, this
 * one refuses 255 as its ttl.
 */
const HeartbeatPublicationJson = Schema.Struct({
  address: AnyAddressJson,
  period: Schema.Literals(HEARTBEAT_PERIODS),
  ttl: TTLJson,
  index: KeyIndexJson,
  features: Schema.Array(Schema.Literals(['relay', 'proxy', 'friend', 'lowPower'])),
});

/**
 * The source is a single element, never a group; the destination may also be a fixed group such as
 * FF00.
 */
const HeartbeatSubscriptionJson = Schema.Struct({
  source: UnicastAddressJson,
  destination: SubscriptionAddressJson,
});

export const NodeJsonSchema = Schema.Struct({
  UUID: StandardUUIDJson,
  unicastAddress: UnicastAddressJson,
  security: SecurityLevelJson,
  name: Schema.optional(Schema.String),
  deviceKey: Schema.optional(KeyJson),
  cid: Schema.optional(IdentifierJson),
  vid: Schema.optional(IdentifierJson),
  pid: Schema.optional(IdentifierJson),
  crpl: Schema.optional(IdentifierJson),
  features: Schema.optional(FeaturesJsonSchema),
  elements: Schema.Array(ElementJsonSchema),
  configComplete: Schema.Boolean,
  netKeys: Schema.Array(NodeKeyJsonSchema),
  appKeys: Schema.Array(NodeKeyJsonSchema),
  secureNetworkBeacon: Schema.optional(Schema.Boolean),
  defaultTTL: Schema.optional(TTLJson),
  networkTransmit: Schema.optional(NetworkRetransmitJson),
  relayRetransmit: Schema.optional(NetworkRetransmitJson),
  excluded: Schema.Boolean,
  heartbeatPub: Schema.optional(HeartbeatPublicationJson),
  heartbeatSub: Schema.optional(HeartbeatSubscriptionJson),
});
export type NodeJson = typeof NodeJsonSchema.Type;

/** Validates a parsed value as a node and returns it typed. Throws a parse error. */
export const parseNode = Schema.decodeUnknownSync(NodeJsonSchema);
/**
 * Takes a typed node, and throws when a value breaks a rule of the schema.
 */
export const encodeNode = Schema.encodeSync(NodeJsonSchema);
