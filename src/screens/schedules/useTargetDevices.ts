import type { Device } from '@/devices/model/Device';
import type { ScheduleTargetType } from '@/network/schedules/scheduleTarget';
import { useScheduleStore } from '@/ui/stores/storeHooks';

/** All that a schedule acts on. For observers. */
export function useTargetDevices(target: ScheduleTargetType | null): readonly Device[] {
  const scheduleStore = useScheduleStore();
  return target ? scheduleStore.membersOf(target) : [];
}
