import { Schema } from 'effect';
import { numberBetween } from './boundedValues';

export const PowerManagementDefault = Schema.Literals(['turnOff', 'defaultValues', 'lastState']);
/** What a device does when its power comes back. */
export type PowerManagementDefault = typeof PowerManagementDefault.Type;

export const EnoceanTeachedIn = Schema.Struct({
  address: Schema.String,
  /** The switch's security key, needed to teach it in again. */
  secret: Schema.String,
  bottomLeft: Schema.optional(numberBetween(0, 4)),
});
export type EnoceanTeachedIn = typeof EnoceanTeachedIn.Type;

/** What sits on which ports of a box. */
export const BoxConfigurationEntry = Schema.Struct({
  type: Schema.String,
  ports: Schema.Array(Schema.Finite),
  /** Reads as true when absent. */
  configurable: Schema.optional(Schema.NullOr(Schema.Boolean)),
  /** Reads as false when absent. */
  skipCreation: Schema.optional(Schema.NullOr(Schema.Boolean)),
});
export type BoxConfigurationEntryJson = typeof BoxConfigurationEntry.Type;

export const FurnitureSensorSettings = Schema.Struct({
  /** Raw units of the sensor; 65535 is no limit. */
  maxBrightness: Schema.Finite,
  /** Seconds. */
  switchOnDelay: Schema.Finite,
  /** Seconds. */
  followUpTime: Schema.Finite,
  /** Tenths of a second. */
  offDimming: Schema.Finite,
});
export type FurnitureSensorSettings = typeof FurnitureSensorSettings.Type;

export const GatewaySettings = Schema.Struct({ syncedToken: Schema.NullOr(Schema.String) });
export type GatewaySettings = typeof GatewaySettings.Type;

/** The password is only ever sent to the gateway. */
export const GatewayMqttSettings = Schema.Struct({
  url: Schema.String,
  topic: Schema.String,
  username: Schema.optional(Schema.String),
  clientId: Schema.optional(Schema.String),
});
export type GatewayMqttSettings = typeof GatewayMqttSettings.Type;

/** A file that was uploaded to the gateway. */
export const GatewayCertificate = Schema.Struct({ name: Schema.String, blobId: Schema.Finite });
export type GatewayCertificate = typeof GatewayCertificate.Type;

export const KvoFlapFittingSettingsJsonSchema = Schema.Struct({
  blockingTime: Schema.Finite,
  holdOpenTime: Schema.Finite,
});
export type KvoFlapFittingSettings = typeof KvoFlapFittingSettingsJsonSchema.Type;
