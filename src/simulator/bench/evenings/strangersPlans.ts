import type { KvoScheduleRegister } from '@/mesh/formats/scheduleRegister';
import type { Owner } from './Owner';

/** What lamps do for people of whose schedules the owner's phone knows nothing, by their addresses and registers. */
export type StrangersPlans = Map<number, Map<number, KvoScheduleRegister | undefined>>;

/**
 * Adds what somebody has planned besides what they knew already, or has told lamps that were full before; nothing where
 * that is still open.
 */
export function notePlans(
  plans: StrangersPlans,
  stranger: Owner,
  known: ReadonlySet<string>,
  owner: Owner,
): void {
  const isFullForOwner = (schedule: string, lamp: number) =>
    owner.schedules.some(
      ({ id, fullDevices }) =>
        id === schedule && fullDevices.some(({ deviceMeshAddress }) => deviceMeshAddress.asNumber === lamp),
    );
  for (const { deviceMeshAddress, schedules } of stranger.app.network.scheduleStore.scheduledDevices) {
    const registers =
      plans.get(deviceMeshAddress.asNumber) ?? new Map<number, KvoScheduleRegister | undefined>();
    plans.set(deviceMeshAddress.asNumber, registers);
    const own = stranger.schedules.filter(
      ({ id }) => !known.has(id) || isFullForOwner(id, deviceMeshAddress.asNumber),
    );
    for (const entry of own.flatMap(({ entries }) => entries)) {
      const info = schedules.scheduleInfo(entry);
      if (info) registers.set(info.index, info.state === 'set' ? entry.scheduleRegister : undefined);
    }
  }
}
