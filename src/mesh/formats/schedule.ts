import { Schema } from 'effect';
import { StandardUUIDJson } from './configValues';
import { GroupScheduleAction, KvoScheduleRegisterSchema, SceneNumber } from './scheduleRegister';

export const GroupId = StandardUUIDJson.pipe(Schema.brand('GroupId'));
export type GroupId = typeof GroupId.Type;
export const SceneId = StandardUUIDJson.pipe(Schema.brand('SceneId'));
export type SceneId = typeof SceneId.Type;
export const ScheduleId = StandardUUIDJson.pipe(Schema.brand('ScheduleId'));
export type ScheduleId = typeof ScheduleId.Type;
/** Names one register entry, the start or the end of a schedule, on every device that holds it. */
export const KvoMeshScheduleIdSchema = StandardUUIDJson.pipe(Schema.brand('MeshScheduleId'));
export type MeshScheduleId = typeof KvoMeshScheduleIdSchema.Type;

export const KvoMeshScheduleDataSchema = Schema.Struct({
  scheduleRegister: KvoScheduleRegisterSchema,
  id: KvoMeshScheduleIdSchema,
});
export type KvoMeshScheduleData = typeof KvoMeshScheduleDataSchema.Type;

export const KvoGroupScheduleTargetSchema = Schema.Struct({
  groupId: GroupId,
  action: GroupScheduleAction,
});

export const KvoGroupScheduleSchema = Schema.Struct({
  ...KvoGroupScheduleTargetSchema.fields,
  start: KvoMeshScheduleDataSchema,
  end: Schema.NullOr(KvoMeshScheduleDataSchema),
});
export type KvoGroupSchedule = typeof KvoGroupScheduleSchema.Type;

export const KvoSceneScheduleTargetSchema = Schema.Struct({ sceneNumber: SceneNumber });

export const KvoSceneScheduleSchema = Schema.Struct({
  ...KvoSceneScheduleTargetSchema.fields,
  start: KvoMeshScheduleDataSchema,
});

export const ScheduleTarget = Schema.Union([KvoGroupScheduleSchema, KvoSceneScheduleSchema]);
export type ScheduleTarget = typeof ScheduleTarget.Type;

export const isGroupScheduleTarget = (target: ScheduleTarget): target is KvoGroupSchedule =>
  'groupId' in target;

export const ScheduleState = Schema.Literals([
  'activating',
  'active',
  'deactivating',
  'inactive',
  'deleting',
  'updating',
  'creating',
]);
export type ScheduleState = typeof ScheduleState.Type;

/** A schedule as the network document keeps it. */
export const ScheduleDatabaseSchema = Schema.Struct({
  name: Schema.String,
  id: ScheduleId,
  target: ScheduleTarget,
  /** Absent in older documents, where the action of the start entry tells. */
  state: Schema.optional(ScheduleState),
  /** It was switched off between its start and its end, and happens only once. */
  isInterrupted: Schema.optional(Schema.Boolean),
});
export type ScheduleDatabase = typeof ScheduleDatabaseSchema.Type;
