/*
 * Defines what one register of a device's scheduler may hold: a time, an action, a transition and
 * a scene number, all as plain numbers. The time fields mix ordinary values with special codes
 * that lie just outside the ordinary range, so one number tells both. Schemas are built from small
 * helpers that attach descriptions, and the parsers at the end apply them to unknown input.
 * Entries that are switched off keep their time and lose only their action.
 */
import { Schema } from 'effect';
import { numberBetween } from './boundedValues';

/** How many schedules a device can hold. */
export const scheduleRegisterCount = 16;

export const EveryYear = 100;
export const EveryMonthByNone = 0;
/**
 * Twelve set bits, 4095. January alone is 1, March alone is 4, and the two together are 5.
 */
export const EveryMonthByAll = 0b1111_1111_1111;
/**
 * Real days begin at 1, which leaves 0 free for this.
 */
export const EveryDay = 0;
export const EveryHour = 24;
export const RandomHour = 25;
export const EveryMinute = 60;
export const EveryFifteenMinutes = 61;
export const EveryTwentyMinutes = 62;
export const RandomMinute = 63;
export const EverySecond = 60;
export const EveryFifteenSeconds = 61;
export const EveryTwentySeconds = 62;
export const RandomSecond = 63;
/**
 * Seven set bits, 127. Monday alone is 1, Sunday alone is 64, and a weekend is 32 + 64 = 96.
 */
export const EveryDayOfWeek = 0b111_1111;

/**
 * The description is only an annotation on the schema and has no say in which numbers pass.
 */
const described = (minimum: number, maximum: number, description: string) =>
  numberBetween(minimum, maximum).annotate({ description });
const special = (value: number, description: string) => Schema.Literal(value).annotate({ description });

const ScheduledYear = Schema.Union([
  described(0, 99, '2 least significant digits of the year'),
  special(EveryYear, 'Every year'),
]);

/** Bit 0 is January. */
export const ScheduledMonth = described(0, EveryMonthByAll, 'Bitfield for the months of the schedule');

const ScheduledDay = Schema.Union([
  described(1, 31, 'Day of the month'),
  special(EveryDay, 'Any day of the month'),
]);

/**
 * Range and special codes don't overlap, so the number alone decides: 23 is an hour, 24 and 25 are
 * codes, and 26 fits no member and is refused.
 */
const ScheduledHour = Schema.Union([
  described(0, 23, 'Hour of the day'),
  special(EveryHour, 'Any hour of the day'),
  special(RandomHour, 'Once a day (at a random hour)'),
]);

const ScheduledMinute = Schema.Union([
  described(0, 59, 'Minute of the hour'),
  special(EveryMinute, 'Any minute of the hour'),
  special(EveryFifteenMinutes, 'Every 15 minutes'),
  special(EveryTwentyMinutes, 'Every 20 minutes'),
  special(RandomMinute, 'Once a hour (at a random minute)'),
]);

const ScheduledSecond = Schema.Union([
  described(0, 59, 'Second of the hour'),
  special(EverySecond, 'Any second of the hour'),
  special(EveryFifteenSeconds, 'Every 15 seconds'),
  special(EveryTwentySeconds, 'Every 20 seconds'),
  special(RandomSecond, 'Once a minute (at a random second)'),
]);

/** Bit 0 is Monday. */
export const ScheduledDayOfWeek = described(0, EveryDayOfWeek, 'Bitfield for the day of the week');

/** When a register fires, as the device's scheduler holds it. */
export const ScheduleRegisterTime = Schema.Struct({
  year: ScheduledYear,
  month: ScheduledMonth,
  day: ScheduledDay,
  hour: ScheduledHour,
  minute: ScheduledMinute,
  second: ScheduledSecond,
  dayOfWeek: ScheduledDayOfWeek,
});
export type ScheduleRegisterTime = typeof ScheduleRegisterTime.Type;

/**
 * These numbers are what the records contain, so renumbering a member would change what stored
 * schedules do. Codes from 3 to 14 are refused on reading.
 */
export enum SCHEDULE_ACTION {
  TURN_OFF = 0,
  TURN_ON = 1,
  SCENE_RECALL = 2,
  /** What the registers of a switched-off schedule hold. */
  NONE = 15,
}

/**
 * The type parameter keeps the literal type of each code. With plain `SCHEDULE_ACTION` it would
 * widen to the whole enum, and the type of a group's action would admit `NONE`.
 */
const action = <A extends SCHEDULE_ACTION>(code: A, description: string) =>
  Schema.Literal(code).annotate({ description });

export const ScheduleActionNone = action(SCHEDULE_ACTION.NONE, 'No action');
/**
 * Both unions below build on this tuple: a group's target takes these three alone, while a
 * register may also hold `NONE`.
 */
const GROUP_ACTIONS = [
  action(SCHEDULE_ACTION.TURN_OFF, 'Turn off'),
  action(SCHEDULE_ACTION.TURN_ON, 'Turn on'),
  action(SCHEDULE_ACTION.SCENE_RECALL, 'SceneRecall'),
] as const;
/** What a schedule can do with a group. */
export const GroupScheduleAction = Schema.Union(GROUP_ACTIONS);
export type GroupScheduleAction = typeof GroupScheduleAction.Type;
export const ScheduleAction = Schema.Union([...GROUP_ACTIONS, ScheduleActionNone]);

/**
 * Tells by a boolean and doesn't throw, unlike the parsers below.
 */
export const isScheduleActionNone = Schema.is(ScheduleActionNone);

/** The unit of a transition's steps. */
const TransitionResolution = Schema.Union([
  Schema.Literal(0).annotate({ description: '100ms' }),
  Schema.Literal(1).annotate({ description: '1s' }),
  Schema.Literal(2).annotate({ description: '10s' }),
  Schema.Literal(3).annotate({ description: '10min' }),
]);

/**
 * The duration is steps times unit: 5 steps at resolution 2 last 50 seconds, and the longest, 62
 * steps at resolution 3, lasts 620 minutes.
 */
export const TransitionTime = Schema.Struct({
  resolution: TransitionResolution,
  steps: described(0, 62, 'Number of steps'),
});
export type TransitionTime = typeof TransitionTime.Type;

/**
 * The brand exists for the type checker alone; at run time this is a number up to 65535. Nothing
 * here ties it to the action, so a scene number beside another action passes.
 */
export const SceneNumber = described(0, 0xffff, 'Scene number').pipe(Schema.brand('SceneNumber'));
export type SceneNumber = typeof SceneNumber.Type;

/** The content of one register. */
export const KvoScheduleRegisterSchema = Schema.Struct({
  ...ScheduleRegisterTime.fields,
  action: ScheduleAction,
  transitionTime: TransitionTime,
  /** 0 unless the action recalls a scene. */
  sceneNumber: SceneNumber,
});
export type KvoScheduleRegister = typeof KvoScheduleRegisterSchema.Type;

/** What a register holds of an entry that is switched off, or was taken away. */
export const withoutAction = (register: KvoScheduleRegister): KvoScheduleRegister => ({
  ...register,
  action: SCHEDULE_ACTION.NONE,
});

/**
 * These parsers throw on a value that doesn't fit, so callers with doubtful input have to catch.
 */
export const parseScheduleRegister = Schema.decodeUnknownSync(KvoScheduleRegisterSchema);
export const parseScheduleRegisterTime = Schema.decodeUnknownSync(ScheduleRegisterTime);
export const parseScheduledDayOfWeek = Schema.decodeUnknownSync(ScheduledDayOfWeek);
export const parseScheduledMonth = Schema.decodeUnknownSync(ScheduledMonth);
export const parseTransitionTime = Schema.decodeUnknownSync(TransitionTime);
