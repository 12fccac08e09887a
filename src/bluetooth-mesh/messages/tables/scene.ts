/*
 * Lays out the messages that store and recall scenes and that program a node's scheduler. Storing
 * and deleting go to the setup server, yet are answered by SceneRegisterStatus, which is listed
 * under the scene server.
 */
import { ModelId } from '../../values/ModelId';
import { bits, group, list, optional, transition, uint8, uint16 } from '../codec/fields';
import { change, remainingTime } from '../codec/transitions';
import { message, messagesOf, request } from '../MessageLine';

const scene = uint16('sceneNumber');
/**
 * Four bits, so 0 to 15. SchedulerActionGet sends the same index as a whole octet instead.
 */
const index = bits('index', 4);
/**
 * Must follow the four bits of the index. The fields from year to action make 7 + 12 + 5 + 5 + 6 +
 * 6 + 7 + 4 = 52 bits, and with the index 56, so the transition starts on the eighth octet.
 * Changing one width shifts all that follows.
 */
const scheduledTime = group(
  'scheduledTime',
  bits('year', 7),
  bits('month', 12),
  bits('day', 5),
  bits('hour', 5),
  bits('minute', 6),
  bits('second', 6),
  bits('dayOfWeek', 7),
  bits('action', 4),
  transition('transition'),
  uint16('scene'),
);

/** Scenes, and the schedule by which nodes recall them. */
export const scenes = {
  ...messagesOf(ModelId.mesh.SCENE_SERVER, {
    SceneGet: request(0x8241, 'SceneStatus'),
    SceneRecall: request(0x8242, 'SceneStatus', scene, ...change),
    SceneRecallUnacknowledged: message(0x8243, scene, ...change),
    SceneStatus: message(
      0x5e,
      uint8('status'),
      uint16('currentScene'),
      ...optional(uint16('targetScene'), remainingTime),
    ),
    SceneRegisterGet: request(0x8244, 'SceneRegisterStatus'),
    SceneRegisterStatus: message(0x8245, uint8('status'), uint16('currentScene'), list('sceneList', uint16)),
  }),
  ...messagesOf(ModelId.mesh.SCENE_SETUP_SERVER, {
    SceneStore: request(0x8246, 'SceneRegisterStatus', scene),
    SceneStoreUnacknowledged: message(0x8247, scene),
    SceneDelete: request(0x829e, 'SceneRegisterStatus', scene),
    SceneDeleteUnacknowledged: message(0x829f, scene),
  }),

  ...messagesOf(ModelId.mesh.SCHEDULER_SERVER, {
    SchedulerGet: request(0x8249, 'SchedulerStatus'),
    SchedulerStatus: message(0x824a, uint16('schedules')),
    SchedulerActionGet: request(0x8248, 'SchedulerActionStatus', uint8('index')),
    // Some nodes answer for an empty register with its index alone.
    SchedulerActionStatus: message(0x5f, index, ...optional(scheduledTime)),
  }),
  ...messagesOf(ModelId.mesh.SCHEDULER_SETUP_SERVER, {
    SchedulerActionSet: request(0x60, 'SchedulerActionStatus', index, scheduledTime),
    SchedulerActionSetUnacknowledged: message(0x61, index, scheduledTime),
  }),
};
