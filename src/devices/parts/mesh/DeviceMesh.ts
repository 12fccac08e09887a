/*
 * Reads and sets a device's scheduler entries, clock, time zone, TAI-UTC difference and time role.
 * Each method builds one request, converts plain numbers into the mesh's value types where needed,
 * and resolves with the matching status from the device. The scheduler entries share isActionOf,
 * which ties an answer to the index that was asked for. Requests go out once, except for
 * setSchedulerAction, which is repeated when no answer comes.
 */
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { TaiSeconds, TaiUtcDelta, TimeZoneOffset } from '@/bluetooth-mesh/values/meshTime';
import { ScheduledTime } from '@/bluetooth-mesh/values/ScheduledTime';
import { Transition } from '@/bluetooth-mesh/values/Transition';
import { accepting } from '@/mesh/messages/accepting';
import { DeviceStateMessages } from './DeviceStateMessages';

/** Everything that a device can be asked or told over the mesh; on this level its clock and its schedule. */
export class DeviceMesh extends DeviceStateMessages {
  getScheduler() {
    return this.ask(Messages.SchedulerGet(), Messages.isSchedulerStatus);
  }

  getSchedulerAction(index: number) {
    return this.ask(Messages.SchedulerActionGet(index), isActionOf(index));
  }

  /**
   * The rest parameter is a labelled tuple of eleven plain numbers, so the compiler can't notice
   * two swapped fields: callers must keep the order.
   */
  setSchedulerAction(
    index: number,
    ...[
      year,
      month,
      day,
      hour,
      minute,
      second,
      dayOfWeek,
      action,
      transitionSteps,
      transitionResolution,
      scene,
    ]: ScheduledTimeArguments
  ) {
    const transition = Transition.fromSteps(transitionSteps, transitionResolution);
    const time = ScheduledTime(year, month, day, hour, minute, second, dayOfWeek, action, transition, scene);
    this.device.logger.debug(`set scheduler action ${index}`, time);
    // A repeat is harmless here, because it writes the same entry to the same index again.
    return this.askRetried(Messages.SchedulerActionSet(index, time), isActionOf(index));
  }

  getTime() {
    return this.ask(Messages.TimeGet(), Messages.isTimeStatus);
  }

  /** The offset in quarter hours, as for the other two in the units of the mesh. */
  setTime(
    taiSeconds: number,
    subSeconds: number,
    uncertainty: number,
    timeAuthority: boolean,
    utcDelta: number,
    timeZoneOffset: number,
  ) {
    this.device.logger.debug('set time', { taiSeconds, utcDelta, timeZoneOffset });
    return this.ask(
      Messages.TimeSet(
        TaiSeconds.fromSeconds(taiSeconds),
        subSeconds,
        uncertainty,
        timeAuthority,
        TaiUtcDelta.fromSeconds(utcDelta),
        TimeZoneOffset.fromQuarterHours(timeZoneOffset),
      ),
      Messages.isTimeStatus,
    );
  }

  getTimezone() {
    return this.ask(Messages.TimeZoneGet(), Messages.isTimeZoneStatus);
  }

  /**
   * Takes hours where setTime takes quarter hours: an offset of 5.5 here is 22 there. The second
   * argument is the moment of the change, in TAI seconds.
   */
  setTimezone(newOffsetHours: number, taiOfZoneChange: number) {
    return this.ask(
      Messages.TimeZoneSet(TimeZoneOffset.fromHours(newOffsetHours), TaiSeconds.fromSeconds(taiOfZoneChange)),
      Messages.isTimeZoneStatus,
    );
  }

  getTaiUtcDelta() {
    return this.ask(Messages.TaiUtcDeltaGet(), Messages.isTaiUtcDeltaStatus);
  }

  setTaiUtcDelta(newDeltaSeconds: number, taiOfDeltaChange: number) {
    return this.ask(
      Messages.TaiUtcDeltaSet(
        TaiUtcDelta.fromSeconds(newDeltaSeconds),
        TaiSeconds.fromSeconds(taiOfDeltaChange),
      ),
      Messages.isTaiUtcDeltaStatus,
    );
  }

  getTimeRole() {
    return this.ask(Messages.TimeRoleGet(), Messages.isTimeRoleStatus);
  }

  /**
   * Resolves with whatever role the status reports; it isn't compared with the requested one.
   */
  setTimeRole(role: number) {
    return this.ask(Messages.TimeRoleSet(role), Messages.isTimeRoleStatus);
  }
}

/**
 * Entries share one status type, so without the index check a late answer about entry 3 could
 * settle a request for entry 4. The constant may stand below the class because it is read when a
 * method runs, after the module has loaded.
 */
const isActionOf = (index: number) =>
  accepting(Messages.isSchedulerActionStatus, (answer) => answer.index === index);

/** The fields of a scheduler register in their order. */
type ScheduledTimeArguments = [
  year: number,
  month: number,
  day: number,
  hour: number,
  minute: number,
  second: number,
  dayOfWeek: number,
  action: number,
  transitionSteps: number,
  transitionResolution: number,
  scene: number,
];
