/*
 * Turns a schedule's target into the translation key of its action, which the caller still has to
 * translate.
 */
import { tk } from '@/i18n/tk';
import { SCHEDULE_ACTION } from '@/mesh/formats/scheduleRegister';
import { isGroupScheduleTargetType, type ScheduleTargetType } from '@/network/schedules/scheduleTarget';

const texts = tk.device.wallswitch;
/**
 * Only group targets look up their action type here; a scene target gets the scene text whatever
 * it recalls.
 */
const groupActions = {
  [SCHEDULE_ACTION.TURN_ON]: texts.action_turn_on,
  [SCHEDULE_ACTION.TURN_OFF]: texts.action_turn_off,
  [SCHEDULE_ACTION.SCENE_RECALL]: texts.preset,
};

/** What a schedule does. */
export const actionText = (target: ScheduleTargetType) =>
  isGroupScheduleTargetType(target) ? groupActions[target.action.type] : texts.scene;
