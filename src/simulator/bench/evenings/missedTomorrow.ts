/*
 * Works out for each scheduled lamp which entry should be the last to act within a day, moves the
 * home's clock on by that day, and compares the lamps with it. Expectations must be gathered
 * first, because they are reckoned from the present time.
 */
import { Result } from 'effect';
import compact from 'lodash/compact';
import sortBy from 'lodash/sortBy';
import { type KvoScheduleRegister, SCHEDULE_ACTION } from '@/mesh/formats/scheduleRegister';
import { getRecurringTimeOrDateTime } from '@/mesh/schedules/registerTime';
import { outputsOf } from '../../devices/Appliance';
import type { Simulator } from '../../home/Simulator';
import { elementsOf } from './disagreements';
import type { Owner } from './Owner';
import type { StrangersPlans } from './strangersPlans';

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;

/** Lets a day pass, and names the lamps that then don't do what they were last told by a schedule. */
export function missedTomorrow(
  { app: { network } }: Owner,
  home: Simulator,
  plans: StrangersPlans,
): string[] {
  const { clock, scheduleList, scheduledDevices } = network.scheduleStore;
  const end = Date.now() + DAY;
  // A register that gives no date fails with a time instead, which becomes its next occurrence.
  const timeOf = (register: KvoScheduleRegister) =>
    clock
      .toDeviceDate(
        Result.getOrElse(getRecurringTimeOrDateTime(register), (time) =>
          clock.getNextOccuranceForNetworkTime(time),
        ),
      )
      .getTime();
  const lamps = scheduledDevices.flatMap((device) => {
    const member = home.devices.find(({ address }) => address === device.node.meshAddress.asNumber);
    const own = member && elementsOf(member, device.node.devices).find((part) => part.device === device);
    const [output] = outputsOf(own?.elements.flatMap(({ behaviours }) => behaviours) ?? []);
    if (!member?.isRunning || !device.node.setupComplete || !output) return [];
    const theirs = [...(plans.get(device.deviceMeshAddress.asNumber)?.values() ?? [])];
    // A lamp whose registers were full doesn't hold the schedule, so nothing is expected of it.
    const followed = scheduleList.filter(
      (schedule) =>
        schedule.active && schedule.devices.includes(device) && !schedule.fullDevices.includes(device),
    );
    const planned = [
      ...followed.flatMap(({ name, entries }) =>
        entries.map((entry) => ({ name, ...entry.scheduleRegister })),
      ),
      ...compact(theirs).map((register) => ({ name: 'the schedule of somebody else', ...register })),
    ].map((register) => ({ ...register, time: timeOf(register) }));
    // Looks a minute beyond the day on purpose: an entry 30 seconds after its end is then the last
    // one and makes the lamp uncertain, instead of leaving an earlier entry to be trusted.
    const last = sortBy(planned, 'time').findLast(({ time }) => time < end + MINUTE);
    // Scenes may hold any light, and what comes at the edges of the day may have happened or not.
    const isCertain =
      last &&
      !theirs.includes(undefined) &&
      last.time > Date.now() + MINUTE &&
      last.time < end - MINUTE &&
      last.action !== SCHEDULE_ACTION.SCENE_RECALL;
    return isCertain ? [{ device, output, last }] : [];
  });
  home.clock.advance(DAY);
  // The output is read only now, after the day has passed. Any action other than turning on
  // expects the lamp to be off.
  return lamps.flatMap(({ device, output, last: { name, action } }) =>
    output.isOn === (action === SCHEDULE_ACTION.TURN_ON)
      ? []
      : [`A day later ${device.name} is ${output.isOn ? 'on' : 'off'}, against ${name}`],
  );
}
