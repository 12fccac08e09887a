import { Schema } from 'effect';
import { NodeJsonSchema } from './configNode';
import { KvoDeviceJsonSchema } from './deviceRecord';

const reported = Schema.NullOr(Schema.Finite);

/** What the node last reported; null while unknown. */
export const KvoNodeNetworkSettingsJsonSchema = Schema.Struct({
  networkTransmitCount: reported,
  networkTransmitInterval: reported,
  relayState: Schema.optional(reported),
  relayCount: reported,
  relayInterval: reported,
});

export const KvoNodePropertiesJsonSchema = Schema.Struct({
  ...KvoNodeNetworkSettingsJsonSchema.fields,
  type: Schema.String,
  firmwareVersion: Schema.NullOr(Schema.String),
  bootloaderVersion: Schema.NullOr(Schema.String),
  hardwareVersion: Schema.NullOr(Schema.String),
  macBytes: Schema.NullOr(Schema.String),
  proxyBleAddress: Schema.String,
  provisionerBleAddress: Schema.String,
  /** When a phone gave the node the key that it has now, in milliseconds since 1970; 0 if the former app did. */
  joinedAt: Schema.optional(Schema.Finite),
});
export type KvoNodeProperties = typeof KvoNodePropertiesJsonSchema.Type;

/** A node with the devices that it carries, the primary device first. */
export const KvoNodeJsonSchema = Schema.Struct({
  ...NodeJsonSchema.fields,
  kvo_node: KvoNodePropertiesJsonSchema,
  kvo_devices: Schema.Array(KvoDeviceJsonSchema),
});
export type KvoNodeJson = typeof KvoNodeJsonSchema.Type;

const KvoNodeDatabaseJsonSchema = Schema.fromJsonString(KvoNodeJsonSchema);
export const encodeNodeDatabaseJson = Schema.encodeEffect(KvoNodeDatabaseJsonSchema);
export const decodeNodeDatabaseJson = Schema.decodeEffect(KvoNodeDatabaseJsonSchema);
