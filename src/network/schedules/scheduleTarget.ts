import { type GroupId, isGroupScheduleTarget, type ScheduleDatabase } from '@/mesh/formats/schedule';
import { SCHEDULE_ACTION, type SceneNumber } from '@/mesh/formats/scheduleRegister';
import type { MeshSchedule } from './MeshSchedule';

/** What happens to a group. */
export type GroupAction =
  | { type: SCHEDULE_ACTION.TURN_ON | SCHEDULE_ACTION.TURN_OFF }
  | { type: SCHEDULE_ACTION.SCENE_RECALL; sceneNumber: SceneNumber };

/** Rooms and all devices are groups, too. */
export interface GroupScheduleTargetType {
  groupId: GroupId;
  action: GroupAction;
}
export interface SceneScheduleTargetType {
  sceneNumber: SceneNumber;
}
/** What a schedule acts on. */
export type ScheduleTargetType = GroupScheduleTargetType | SceneScheduleTargetType;

/** With the entries that the devices hold. */
export interface GroupSchedule extends GroupScheduleTargetType {
  start: MeshSchedule;
  /** Turns the group off. */
  end: MeshSchedule | null;
}
export interface SceneSchedule extends SceneScheduleTargetType {
  start: MeshSchedule;
}
export type ScheduleTarget = GroupSchedule | SceneSchedule;

export const isGroupScheduleTargetType = (target: ScheduleTargetType): target is GroupScheduleTargetType =>
  'groupId' in target;

export const isGroupSchedule = (target: ScheduleTarget): target is GroupSchedule => 'groupId' in target;

export const kindOf = (target: ScheduleTargetType) => (isGroupScheduleTargetType(target) ? 'group' : 'scene');

export function targetOf(
  chosen: ScheduleTargetType,
  start: MeshSchedule,
  end: MeshSchedule | null,
): ScheduleTarget {
  if (!isGroupScheduleTargetType(chosen)) return { sceneNumber: chosen.sceneNumber, start };
  const { groupId, action } = chosen;
  return { groupId, action, start, end };
}

/** Which scene a group recalls is stored in the entry alone. */
export function chosenTargetOf(stored: ScheduleDatabase['target']): ScheduleTargetType {
  if (!isGroupScheduleTarget(stored)) return { sceneNumber: stored.sceneNumber };
  const { groupId, action: type, start } = stored;
  if (type !== SCHEDULE_ACTION.SCENE_RECALL) return { groupId, action: { type } };
  return { groupId, action: { type, sceneNumber: start.scheduleRegister.sceneNumber } };
}
