import type { Device } from '@/devices/model/Device';
import type { DeviceModule } from '@/devices/parts/controls/DeviceModule';
import { actsOnGroup } from '../groups/controlModules';
import type { Group } from '../groups/Group';
import type { Scene } from '../scenes/Scene';
import type { Schedule } from '../schedules/Schedule';
import { sceneNumberOf } from '../schedules/scheduleTarget';
import type { Network } from './Network';

/** What goes with a group, room or scene when that is deleted, and what does nothing any more without it. */
export function dependentsOf(
  { scheduleStore, deviceStore }: Network,
  target: Group | Scene,
): { schedules: Schedule[]; controls: Device[] } {
  const { id } = target;
  const isScene = 'sceneNumber' in target;
  // What they do already, and what they are to do.
  const usesTarget = ({ target: wish, possible, sceneIdList, sceneChoice }: DeviceModule) =>
    [wish, ...possible].some((one) =>
      isScene ? one?.type === 'scene' && one.sceneId === id : actsOnGroup(one, id),
    ) ||
    (isScene && [...(sceneIdList ?? []), ...(sceneChoice ?? [])].includes(target.sceneNumber));
  return {
    schedules: scheduleStore.scheduleList.filter(({ target: planned }) =>
      isScene
        ? sceneNumberOf(planned) === target.sceneNumber
        : 'groupId' in planned && planned.groupId === id,
    ),
    controls: deviceStore.devices.filter((device) => device.controls?.modules.some(usesTarget)),
  };
}
