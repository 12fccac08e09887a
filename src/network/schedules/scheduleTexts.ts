/*
 * Turns the times and fades of a schedule into text for the user. Times on both clocks are first
 * reduced by getMeshTime, then go through formatTime as hours and minutes, or are put together
 * part by part where special labels exist. A time still being edited takes the same two ways.
 * Fades become either a fixed translated text or, from their seconds, a rounded length. The one
 * formatter for half-day clocks is made at first use and shared.
 */
import { Time } from '@internationalized/date';
import { Result } from 'effect';
import once from 'lodash/once';
import { timeService } from '@/core/services/TimeService';
import { dynamicText, type Translate, type TranslatedText } from '@/core/translation/TranslatedText';
import { useTranslation } from '@/core/translation/translations';
import { tk } from '@/i18n/tk';
import type { TransitionTime } from '@/mesh/formats/scheduleRegister';
import type { Fade } from '@/mesh/schedules/fade';
import { NetworkTime } from '@/mesh/schedules/networkTime';
import { getMeshTime, type TimeOnBothClocks } from '@/mesh/schedules/registerTime';
import { type AdvancedTimeLabels, advancedTimeLabels } from './advancedTimeLabels';
import { toSeconds } from './customFade';
import type { TimeOfDay } from './NetworkClock';
import type { ScheduleTimes } from './Schedule';
import { endsNextDay } from './scheduleRegisters';
import type { TimeEdit } from './TimeEdit';

/**
 * The zone has to match the Date.UTC in formatTime: with the phone's own zone, 07:05 would come
 * out shifted by its offset.
 */
const halfDayFormat = once(
  () =>
    new Intl.DateTimeFormat(useTranslation().language, {
      hour: 'numeric',
      minute: '2-digit',
      hour12: true,
      timeZone: 'UTC',
    }),
);

const twoDigits = (value: number): string => String(value).padStart(2, '0');

/** 07:05, or 7:05 AM in the words of the language. */
export function formatTime(
  { hour, minute }: TimeOfDay,
  uses24hourClock = timeService.uses24hourClock,
): TranslatedText {
  if (uses24hourClock) return dynamicText(`${twoDigits(hour)}:${twoDigits(minute)}`);
  // The date is arbitrary, as only hour and minute are printed.
  const time = halfDayFormat().format(Date.UTC(2000, 0, 1, hour, minute));
  // English has a blank of its own before AM, which few fonts know.
  return dynamicText(time.replace('\u202f', ' '));
}

export const toTimeString = (time: TimeOnBothClocks): TranslatedText => formatTime(getMeshTime(time));

export function toAdvancedTimeString(
  time: TimeOnBothClocks,
  labels: AdvancedTimeLabels | undefined,
  t: Translate,
): TranslatedText {
  // Without labels the seconds are left out: 07:05:01 reads as 07:05.
  if (!labels) return toTimeString(time);
  const { hour, minute, second } = getMeshTime(time);
  const texts = tk.schedule.time;
  // Each part is decided on its own, so words for one can stand beside plain numbers for the
  // others.
  return dynamicText(
    [
      labels.hour ? t(texts.hour[labels.hour]) : hour,
      labels.minute ? t(texts.minute[labels.minute]) : minute,
      labels.second ? t(texts.second[labels.second]) : second,
    ].join(':'),
  );
}

/** The time that the user has chosen, if any: hours and minutes, or the words of a special time. */
export function timeEditLabel({ time }: TimeEdit, t: Translate): TranslatedText | undefined {
  if (!time) return undefined;
  const { hour, minute, second } = time;
  // Time limits its parts to 23 and 59, so a special hour above that is lost here. The labels
  // therefore have to come from the unchanged time.
  const networkTime = NetworkTime(new Time(hour, minute, second));
  const labels = advancedTimeLabels(time);
  return labels ? toAdvancedTimeString(Result.fail(networkTime), labels, t) : formatTime(networkTime);
}

/** Names the row of the end, and says when it belongs to the day after the start. */
export const endTitle = (
  start: TimeOfDay | undefined,
  end: TimeOfDay | undefined,
  t: Translate,
): TranslatedText =>
  t(start && end && endsNextDay(start, end) ? tk.schedule.time.end_next_day : tk.schedule.time.end);

/** From when to when. */
export function timeDescription({ start, end, startAdvanced }: ScheduleTimes, t: Translate): TranslatedText {
  const from = toAdvancedTimeString(start, startAdvanced, t);
  return end ? dynamicText(`${from} - ${toTimeString(end)}`) : from;
}

export function fadingDescription(fade: Fade, transition: TransitionTime, t: Translate): TranslatedText {
  // Only a custom fade depends on the transition; the others have a fixed text.
  return fade === 'custom'
    ? secondsToLabel(toSeconds(transition), t)
    : t(tk.schedule.fading_description[fade]);
}

const MINUTE = 60;
const HOUR = 60 * MINUTE;
/**
 * 75 seconds are 1.25 minutes, shown as 1.3.
 */
const toTenths = (value: number): number => Math.round(value * 10) / 10;

export function secondsToLabel(seconds: number, t: Translate): TranslatedText {
  const texts = tk.schedule.fading_description.interpolated;
  // Exactly one second or one minute has a text without a number, so each is tested before the
  // range that follows.
  if (seconds === 1) return t(texts.second);
  if (seconds < MINUTE) return t(texts.seconds, { seconds: toTenths(seconds) });
  if (seconds === MINUTE) return t(texts.minute);
  if (seconds < HOUR) return t(texts.minutes, { minutes: toTenths(seconds / MINUTE) });
  // 5400 seconds take the text for a single hour, and the 30 minutes are added below.
  const isOneAndAHalf = seconds === 1.5 * HOUR;
  const hours =
    seconds === HOUR || isOneAndAHalf ? t(texts.hour) : t(texts.hours, { hours: Math.floor(seconds / HOUR) });
  // Whole minutes beyond the hours: 9000 seconds leave 1800, so 2 hours and 30 minutes. Seconds
  // left over are dropped, so 7230 is just 2 hours.
  const minutes = Math.floor((seconds % HOUR) / MINUTE);
  return minutes === 0 ? hours : dynamicText(`${hours} ${t(texts.minutes, { minutes })}`);
}
