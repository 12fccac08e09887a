import type { Device } from '@/devices/model/Device';
import { isGroupScheduleTargetType, type ScheduleTargetType } from '@/network/schedules/scheduleTarget';
import { useGroupStore, useSceneStore } from '@/ui/stores/storeHooks';

/** All that a schedule acts on. For observers. */
export function useTargetDevices(target: ScheduleTargetType | null): readonly Device[] {
  const groupStore = useGroupStore();
  const sceneStore = useSceneStore();
  if (!target) return [];
  const devices = isGroupScheduleTargetType(target)
    ? groupStore?.findGroupById(target.groupId)?.members.devices
    : sceneStore?.findSceneByNumber(target.sceneNumber)?.members.devices;
  return devices ?? [];
}
