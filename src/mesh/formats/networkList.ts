import { Effect, Schema } from 'effect';
import { StoredDate } from './storedDate';

const CloudInfo = Schema.Struct({
  id: Schema.String,
  /** When the copy in the cloud was made. */
  updateDate: StoredDate,
  /** Whether the network has changed here since. */
  updatedLocally: Schema.Boolean.pipe(Schema.withDecodingDefault(Effect.succeed(false))),
  /** That copy, and those that went into what the phone has. */
  uploadIds: Schema.optional(Schema.Array(Schema.String)),
});
export type CloudInfo = typeof CloudInfo.Type;

/** A copy that was sent to the cloud, whose answer hasn't come. */
const Upload = Schema.Struct({
  id: Schema.String,
  /** Whether the network has changed here since. */
  isOutdated: Schema.Boolean,
});
export type Upload = typeof Upload.Type;

export const NetworkOverviewSchema = Schema.Struct({
  id: Schema.String,
  cloudInfo: Schema.NullOr(CloudInfo).pipe(Schema.withDecodingDefault(Effect.succeed(null))),
  upload: Schema.optional(Upload),
  name: Schema.String,
  isArchived: Schema.Boolean,
  /** When devices were last asked whether they still follow their schedules, unless another phone was heard since. */
  schedulesCheckedAt: Schema.optional(Schema.Finite),
  /** What the clocks of devices are to know since their turns began anew: their zone, and its next change. */
  clockNews: Schema.optional(Schema.String),
  /** When it was last the turn of each device's clock to be set, by its address; -1 if it lacks the time, 1 if it missed it. */
  clockTurns: Schema.optional(Schema.Record(Schema.String, Schema.Finite)),
  /** The home may have been without power: no lamp but the phone's proxy has said since that it knows the time. */
  hadPowerCut: Schema.optional(Schema.Boolean),
});
export type NetworkOverviewJson = typeof NetworkOverviewSchema.Type;

/** Every network that the app keeps, and what holds for all of them. */
export const NetworkStoreDatabaseSchema = Schema.Struct({
  version: Schema.Finite,
  active: Schema.NullOr(Schema.String),
  networks: Schema.Array(NetworkOverviewSchema),
  /** A salted hash; four plain digits in a record of an earlier version. */
  adminPin: Schema.NullOr(Schema.String),
  /** Null marks the first start. */
  onboardingAppVersion: Schema.NullOr(Schema.String),
});
export type NetworkStoreDatabase = typeof NetworkStoreDatabaseSchema.Type;

export const encodeNetworkStoreDatabase = Schema.encodeEffect(NetworkStoreDatabaseSchema);
export const encodeNetworkStoreDatabaseSync = Schema.encodeSync(NetworkStoreDatabaseSchema);

export const NetworkStoreDatabaseJsonSchema = Schema.fromJsonString(NetworkStoreDatabaseSchema);
export const encodeNetworkStoreDatabaseJson = Schema.encodeEffect(NetworkStoreDatabaseJsonSchema);
export const decodeNetworkStoreDatabaseJson = Schema.decodeEffect(NetworkStoreDatabaseJsonSchema);
