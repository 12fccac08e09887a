import {
  type GroupId,
  isGroupScheduleTarget,
  type KvoMeshScheduleData,
  type ScheduleTarget,
} from '@/mesh/formats/schedule';
import { SCHEDULE_ACTION, type SceneNumber } from '@/mesh/formats/scheduleRegister';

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

export const isGroupScheduleTargetType = (target: ScheduleTargetType): target is GroupScheduleTargetType =>
  'groupId' in target;

export const kindOf = (target: ScheduleTargetType) => (isGroupScheduleTargetType(target) ? 'group' : 'scene');

/** Which scene a group recalls is stored in the entry alone. */
export function chosenTargetOf(stored: ScheduleTarget): ScheduleTargetType {
  if (!isGroupScheduleTarget(stored)) return { sceneNumber: stored.sceneNumber };
  const { groupId, action: type, start } = stored;
  if (type !== SCHEDULE_ACTION.SCENE_RECALL) return { groupId, action: { type } };
  return { groupId, action: { type, sceneNumber: start.scheduleRegister.sceneNumber } };
}

/** What else the former target says stays, unless the schedule acts on something else now. */
export function storedTargetOf(
  chosen: ScheduleTargetType,
  start: KvoMeshScheduleData,
  end: KvoMeshScheduleData | null,
  former?: ScheduleTarget,
): ScheduleTarget {
  const isGroup = isGroupScheduleTargetType(chosen);
  const rest = former && isGroupScheduleTarget(former) === isGroup ? former : {};
  if (!isGroup) return { ...rest, sceneNumber: chosen.sceneNumber, start };
  return { ...rest, groupId: chosen.groupId, action: chosen.action.type, start, end };
}

/** The scene that the schedule recalls, if it does that. */
export function sceneNumberOf(target: ScheduleTargetType): number | undefined {
  if (!isGroupScheduleTargetType(target)) return target.sceneNumber;
  return 'sceneNumber' in target.action ? target.action.sceneNumber : undefined;
}
