/*
 * Lists the debug actions for clock, time zone and scheduler of a device. Most are made by `ask`,
 * which shows the complete answer as JSON. Times to be sent are taken from the schedule store when
 * the action runs, not when the list is built. Scheduler entries are addressed by register number:
 * the two test entries go to registers 0 and 1, and deleting overwrites the registers one by one.
 */
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { ScheduledTime } from '@/bluetooth-mesh/values/ScheduledTime';
import {
  EveryDay,
  EveryDayOfWeek,
  EveryFifteenSeconds,
  EveryHour,
  EveryMinute,
  EveryMonthByAll,
  EveryTwentySeconds,
  EveryYear,
  scheduleRegisterCount,
} from '@/mesh/formats/scheduleRegister';
import { jsonText } from '../jsonText';
import { action, type DebugAction, type DebugSection, type DebugSubject } from './DebugAction';

const { mesh } = ModelId;
/**
 * The same number as the position of "Time Client" in the role list of `modelRows`.
 */
const TIME_CLIENT = 3;
const ON = 1;
const OFF = 0;
/**
 * Zero steps give a transition of no length, whatever the resolution.
 */
const AT_ONCE = { steps: 0, resolution: 0 };
/**
 * An entry with zero in each field, its arguments in the same order as in `switchEvery`.
 * `deleteAllSchedules` writes it over a register to empty it.
 */
const NOTHING = ScheduledTime(0, 0, 0, 0, 0, 0, 0, OFF, AT_ONCE, 0);

const models = [
  mesh.TIME_SERVER,
  mesh.TIME_SETUP_SERVER,
  mesh.SCHEDULER_SERVER,
  mesh.SCHEDULER_SETUP_SERVER,
  mesh.GENERIC_ON_OFF_SERVER,
  mesh.GENERIC_LEVEL_SERVER,
  mesh.LIGHT_LIGHTNESS_SERVER,
];

/** Shows the whole answer. */
const ask = (title: string, run: (subject: DebugSubject) => Promise<object>): DebugAction =>
  action(title, { log: title, run, answers: jsonText });

/**
 * Fixes the second and the state first and returns a function that still needs the subject and the
 * register, so one entry can be written to any register. The other time fields match everything,
 * which leaves the second to decide when the entry fires.
 */
const switchEvery = (second: number, state: number) => (subject: DebugSubject, register: number) =>
  subject.device.mesh.setSchedulerAction(
    register,
    ScheduledTime(
      EveryYear,
      EveryMonthByAll,
      EveryDay,
      EveryHour,
      EveryMinute,
      second,
      EveryDayOfWeek,
      state,
      AT_ONCE,
      0,
    ),
  );

/**
 * The two entries are used with different registers, so setting one does not overwrite the other.
 */
const switchOn = switchEvery(EveryFifteenSeconds, ON);
const switchOff = switchEvery(EveryTwentySeconds, OFF);

/**
 * Works on all devices of the node, one at a time, and stops at the first rejection; devices
 * already done stay cleared.
 */
async function deleteAllSchedules({ device: { node }, network }: DebugSubject): Promise<void> {
  for (const device of node.devices) {
    const { schedules } = device;
    if (!schedules) continue;
    // The scheduler models need an application key before they accept the writes below, so binding
    // comes first.
    await schedules.bindSchedulerModels(true);
    // Runs from 0 to `scheduleRegisterCount - 1` and writes each register, whether or not it is
    // known to be in use.
    for (let register = 0; register < scheduleRegisterCount; register++) {
      await device.mesh.setSchedulerAction(register, NOTHING);
    }
    // Reached only when all registers were written. If a write fails, the app keeps its own
    // schedules for this device, although some registers may already be empty.
    schedules.clearAllSchedules();
    await device.saveToStorage();
    network.scheduleStore.willDeleteDevice(device);
  }
}

export const timeActions: DebugSection = {
  title: 'Time',
  actions: [
    action('Bind Time and server', {
      log: 'Bind Time and server',
      run: async ({ device }) => {
        // Binds in sequence; a failure leaves the models after it unbound.
        for (const model of models) {
          await device.models.bindElementApplicationKey(model, device.deviceMeshAddress.asNumber);
        }
      },
    }),
    ask('Get Time', ({ device }) => device.mesh.getTime()),
    ask('Set Time', ({ device, network }) => {
      // `setTime` gets the time zone offset as it is, while "Set Timezone" passes a quarter of it:
      // an offset of 8 is sent there as 2.
      const { taiSeconds, taiSubseconds, taiUTCDelta, timezoneOffset } =
        network.scheduleStore.getNetworkTime();
      return device.mesh.setTime(taiSeconds, taiSubseconds, 0, false, taiUTCDelta, timezoneOffset);
    }),
    ask('Get Timezone', ({ device }) => device.mesh.getTimezone()),
    ask('Set Timezone', ({ device, network }) =>
      device.mesh.setTimezone(network.scheduleStore.getNetworkTime().timezoneOffset / 4, 0),
    ),
    ask('Get Time Role', ({ device }) => device.mesh.getTimeRole()),
    ask('Set Time Role to Client', ({ device }) => device.mesh.setTimeRole(TIME_CLIENT)),
    ask('Get TAI UTC Delta', ({ device }) => device.mesh.getTaiUtcDelta()),
    ask('Set TAI UTC Delta', ({ device, network }) =>
      device.mesh.setTaiUtcDelta(network.scheduleStore.getNetworkTime().taiUTCDelta, 0),
    ),
    ask('Get Scheduler', ({ device }) => device.mesh.getScheduler()),
    ask('Get Scheduler Action at 0', ({ device }) => device.mesh.getSchedulerAction(0)),
    ask('Set Scheduler Action at 0', (subject) => switchOn(subject, 0)),
    ask('Set Scheduler Action at 1', (subject) => switchOff(subject, 1)),
    action('Delete All Schedules', { log: 'Delete All Schedules', run: deleteAllSchedules }),
  ],
};
