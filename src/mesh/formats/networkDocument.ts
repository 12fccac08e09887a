import { Effect, Schema } from 'effect';
import { ConfigDbSchema } from './configDb';
import { UnicastAddressJson } from './configValues';
import { PowerManagementDefault } from './deviceSettings';
import { StoredGroup } from './groupRecord';
import { KvoNodeJsonSchema } from './nodeRecord';
import { KvoPresetsJsonSchema } from './presetsRecord';
import { StoredScene } from './sceneRecord';
import { ScheduleDatabaseSchema } from './schedule';

/** The version of this format that the app writes, and the highest that it reads. */
export const LINVO_DB_VERSION = 2;

/** Where a device was, and since when. Earlier versions noted no time. */
const DepartureSchema = Schema.Struct({
  id: Schema.String,
  address: Schema.Finite,
  joinedAt: Schema.optional(Schema.Finite),
});

/** The app's own part of a network's settings. */
export const KvoNetworkJsonSchema = Schema.Struct({
  version: Schema.Finite,
  appVersion: Schema.NullOr(Schema.String),
  platform: Schema.NullOr(Schema.String),
  platformVersion: Schema.Union([Schema.String, Schema.Finite, Schema.Null]),
  platformDevice: Schema.NullOr(Schema.String),
  demoMode: Schema.optional(Schema.Boolean),
  presharedKey: Schema.String,
  provisionerMeshAddress: UnicastAddressJson,
  /** How many phones have received this network; each gets the next lower provisioner address. */
  shareCount: Schema.optional(Schema.Finite),
  /** Switches may still recall these. */
  deletedSceneNumbers: Schema.optional(Schema.Array(Schema.Finite)),
  /** Deleted once, and back on this phone: what others have noted of that is out of date. No other phone is told. */
  returnedSceneNumbers: Schema.optional(Schema.Array(Schema.Finite)),
  /** Devices that have left, for good or to join anew: other phones may still list them where they were. */
  leftDevices: Schema.optional(Schema.Array(DepartureSchema)),
  /** Those that this phone alone has forgotten: others may reach them. No other phone is told. */
  forgottenDevices: Schema.optional(Schema.Array(DepartureSchema)),
  /** From another phone, and the devices are yet to hear what is new. No other phone is told. */
  isTakenOver: Schema.optional(Schema.Boolean),
  defaultNetworkTransmissionCount: Schema.Finite,
  defaultNetworkTransmissionInterval: Schema.Finite,
  defaultRelayCount: Schema.Finite,
  defaultRelayInterval: Schema.Finite,
  powerManagementDefault: PowerManagementDefault,
  /** Of a copy in the cloud: the phone that has sent it knows it again. */
  uploadId: Schema.optional(Schema.String),
  /**
   * Of the copies that went into that one, or into a file: whoever has one of these goes on with it. Earlier versions
   * don't say.
   */
  formerUploadIds: Schema.optional(Schema.Array(Schema.String)),
});
export type KvoNetworkJson = typeof KvoNetworkJsonSchema.Type;

/** The copy in the cloud that a document is, and those that went into it; none of a file. */
export const uploadIdsOf = ({
  kvo_network: { uploadId, formerUploadIds = [] },
}: {
  kvo_network: Pick<KvoNetworkJson, 'uploadId' | 'formerUploadIds'>;
}): readonly string[] => (uploadId ? [uploadId, ...formerUploadIds] : []);

/** What the app adds to a configuration database. */
export const KvoNetworkExtraJsonSchema = Schema.Struct({
  kvo_network: KvoNetworkJsonSchema,
  kvo_schedules: Schema.Array(ScheduleDatabaseSchema),
  kvo_scenes: Schema.Array(StoredScene),
  kvo_groups: Schema.Array(StoredGroup),
  kvo_presets: KvoPresetsJsonSchema.pipe(
    Schema.withDecodingDefault(Effect.succeed({ color_presets: [], temperature_presets: [] })),
  ),
  nodes: Schema.Array(KvoNodeJsonSchema),
});

const { nodes: _, ...configDbFields } = ConfigDbSchema.fields;

/** A whole network: what is shared as a file, imported and uploaded. */
export const LinvoSchema = Schema.Struct({ ...configDbFields, ...KvoNetworkExtraJsonSchema.fields });
export type NetworkDocument = typeof LinvoSchema.Type;

export const encodeLinvoSync = Schema.encodeSync(LinvoSchema);
export const decodeLinvoSync = Schema.decodeUnknownSync(LinvoSchema);

export const LinvoJsonSchema = Schema.fromJsonString(LinvoSchema);
export const encodeLinvoJsonSync = Schema.encodeSync(LinvoJsonSchema);
export const decodeLinvoJsonSync = Schema.decodeSync(LinvoJsonSchema);
