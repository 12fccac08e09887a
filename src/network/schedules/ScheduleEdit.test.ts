/*
 * Drives the schedule form and the helpers around it: which targets may end, saving once, times on
 * odd clock days, fades and the texts people read. Each form test starts from `openEdit`, whose
 * spy shows what would be saved. Steps within a test build on each other, because one edit keeps
 * its state between expectations. Tests that replace the clock put it back with `onTestFinished`,
 * so that a failure can't leak it into the next test.
 */
import { Time } from '@internationalized/date';
import { Result } from 'effect';
import { expect, onTestFinished, test, vi } from 'vitest';
import { useTranslation } from '@/core/translation/translations';
import { GroupId, type ScheduleId } from '@/mesh/formats/schedule';
import { SCHEDULE_ACTION, SceneNumber } from '@/mesh/formats/scheduleRegister';
import { NetworkTime } from '@/mesh/schedules/networkTime';
import { dateAt, timeOf } from '@/simulator/phone/timeInput';
import { toNearestTransitionTime } from './customFade';
import { ScheduleEdit } from './ScheduleEdit';
import type { ScheduleEditData } from './scheduleRegisters';
import { endTitle, formatTime, secondsToLabel, timeDescription } from './scheduleTexts';
import { TimeEdit } from './TimeEdit';

const { TURN_ON, TURN_OFF } = SCHEDULE_ACTION;
const translate = useTranslation().t;
const groupId = GroupId.make('6F1B2C3D-0000-4000-8000-000000000001');
const group = (type: typeof TURN_ON | typeof TURN_OFF) => ({ groupId, action: { type } });

function openEdit() {
  const addSchedule = vi.fn((_data: ScheduleEditData) => 'new' as ScheduleId);
  // `ScheduleEdit` reads nothing but the name of other schedules, so a bare object will do.
  const taken = { name: 'Evening' } as never;
  return {
    addSchedule,
    edit: new ScheduleEdit({ addSchedule, updateSchedule: vi.fn(), otherSchedules: [taken] }),
  };
}

test('only what is turned on can end, and not when it starts', () => {
  const { edit } = openEdit();
  edit.startTime.setEditTime(new Date(2026, 2, 2, 22));
  edit.startTime.commitEdit();
  const typeFor = (target: Parameters<typeof edit.setTarget>[0]) => {
    edit.setTarget(target);
    return edit.timeSelectionType.type;
  };
  // The same edit takes the three targets in turn. The group that is turned on has to come last:
  // it leaves the end edit that is used below.
  expect([
    typeFor(group(TURN_OFF)),
    typeFor({ sceneNumber: SceneNumber.make(3) }),
    typeFor(group(TURN_ON)),
  ]).toEqual(['start', 'activation', 'start-end']);
  // The end exists but has no time yet, which counts as valid.
  expect(edit.isTimeValid).toBe(true);
  // Months and days differ on purpose: 22:00 against 22:00 is refused whatever the dates.
  edit._endTime!.setEditTime(new Date(2026, 5, 5, 22));
  edit._endTime!.commitEdit();
  expect(edit.isTimeValid).toBe(false);
});

test('it is saved once, with a name of its own', () => {
  const { edit, addSchedule } = openEdit();
  edit.setTarget(group(TURN_ON));
  // Without a start nothing is saved or remembered, so the later calls can still save.
  expect(edit.commit()).toBeUndefined();
  edit.startTime.setEditTime(new Date(2026, 2, 2, 7, 30));
  edit.startTime.commitEdit();
  const validFor = (name: string) => {
    edit.naming.setName(name);
    return edit.valid;
  };
  // Spaces don't make a name differ from the taken "Evening". "Morning " comes last and stays in
  // the field, to be saved without its space.
  expect(['', ' ', 'Evening ', 'Morning '].map(validFor)).toEqual([false, false, false, true]);
  expect([edit.commit(), edit.commit()]).toEqual(['new', 'new']);
  expect(addSchedule).toHaveBeenCalledTimes(1);
  expect(addSchedule.mock.calls[0]![0]).toMatchObject({
    name: 'Morning',
    start: { hour: 7, minute: 30 },
    end: undefined,
    transitionTime: { resolution: 1, steps: 5 },
  });
});

test('on the day on which the clocks skip an hour, people plan that hour for other days', () => {
  // The fake "now" lies after the skipped hour. A `Date` made for 02:30 on this very day would
  // move to 03:30.
  vi.useFakeTimers({ now: Date.parse('2026-03-29T12:00+02:00') });
  onTestFinished(() => void vi.useRealTimers());
  const edit = new TimeEdit(NetworkTime(new Time(2, 30)));
  edit.resetEdit();
  expect(timeOf(edit.editTime!)).toBe('02:30');
  edit.setEditTime(dateAt('02:15'));
  edit.commitEdit();
  expect(edit.time).toMatchObject({ hour: 2, minute: 15 });
});

test('after a journey, people see the hour that they have planned, and the present one for what is new', () => {
  // The clock is faked before `PhoneDate` is declared, so that the class extends the faked `Date`
  // and knows the fake "now".
  vi.useFakeTimers({ now: Date.parse('2026-03-02T12:40+01:00') });
  let hoursAhead = 0;
  /** As on phones: dates stay in the former time zone until one is made of its parts, which is still one of that zone. */
  class PhoneDate extends Date {
    /**
     * The empty tuple lets the spread pass the overloads of `Date`; at run time it holds whatever
     * was given.
     */
    constructor(...parts: []) {
      super(...parts);
      if (parts.length < 2) return;
      // The former zone is an hour ahead: 7:30 made there is 6:30 here. Code that trusts its first
      // date made of parts would show 06:30.
      this.setTime(this.getTime() - hoursAhead * 3_600_000);
      hoursAhead = 0;
    }
    override getHours() {
      return super.getHours() + hoursAhead;
    }
  }
  vi.stubGlobal('Date', PhoneDate);
  onTestFinished(() => {
    // The stub goes first. The other way round, it would put the faked `Date` back after the real
    // one.
    vi.unstubAllGlobals();
    vi.useRealTimers();
  });
  const shownAfterJourney = (edit: TimeEdit) => {
    hoursAhead = 1;
    edit.resetEdit();
    return timeOf(edit.shownTime);
  };
  expect(shownAfterJourney(new TimeEdit(NetworkTime(new Time(7, 30))))).toBe('07:30');
  expect(shownAfterJourney(new TimeEdit())).toBe('12:40');
});

// A step is worth 0.1 s, 1 s, 10 s or 10 min for resolutions 0 to 3. So 70 s are 7 steps of 10 s,
// shown as 70 / 60 = 1.17 minutes, and 700 minutes stop at 62 steps, which are 620.
test.each([
  [0.04, 'seconds', 0, 0, '0', 'seconds'],
  [3, 'seconds', 0, 30, '3', 'seconds'],
  [6.2, 'seconds', 1, 6, '6', 'seconds'],
  [30.5, 'seconds', 1, 31, '31', 'seconds'],
  [70, 'seconds', 2, 7, '1.17', 'minutes'],
  [90, 'seconds', 2, 9, '1.5', 'minutes'],
  [30, 'minutes', 3, 3, '30', 'minutes'],
  [11, 'minutes', 3, 1, '10', 'minutes'],
  [700, 'minutes', 3, 62, '620', 'minutes'],
  [-1, 'minutes', 0, 0, '0', 'minutes'],
] as const)('a fade of %d %s: resolution %d, %d steps', (value, unit, resolution, steps, text, shownUnit) => {
  expect(toNearestTransitionTime(value, unit)).toEqual({
    transitionTime: { resolution, steps },
    steps: text,
    unit: shownUnit,
  });
});

test('a typed fade keeps its number when its unit changes', () => {
  const { edit } = openEdit();
  expect([edit.fade, edit.customFadeSteps, edit.fadeSeconds]).toEqual(['smooth', '5', 5]);
  edit.onSetFade('custom');
  edit.setCustomFadeSteps(' 30 s');
  expect(edit.fadeSeconds).toBe(30);
  edit.updateCustomFadeUnit('minutes');
  expect([edit.customFadeSteps, edit.customFadeUnit, edit.fadeSeconds]).toEqual(['30', 'minutes', 1800]);
  // The unit may be chosen before the number. The press takes the focus from the field.
  edit.setCustomFadeSteps('');
  // With an empty field only the unit changes. The fade is still 1800 s, shown in minutes, so
  // leaving the field in seconds fills in nothing.
  edit.updateCustomFadeUnit('seconds');
  edit.blurCustomFadeSteps();
  expect([edit.customFadeSteps, edit.customFadeUnit, edit.fadeSeconds]).toEqual(['', 'seconds', 1800]);
  // A field that was only touched changes nothing.
  edit.updateCustomFadeUnit('minutes');
  edit.blurCustomFadeSteps();
  expect([edit.customFadeSteps, edit.customFadeUnit, edit.fadeSeconds]).toEqual(['30', 'minutes', 1800]);
});

// Below an hour a fraction is shown, from an hour on the minutes are told apart: 90 s are 1.5 min,
// but 5400 s are 1 h 30 min.
test.each([
  [0.3, '0.3 s'],
  [1, '1 s'],
  [60, '1 min'],
  [90, '1.5 min'],
  [3600, '1 h'],
  [4200, '1 h 10 min'],
  [5400, '1 h 30 min'],
  [9000, '2 h 30 min'],
  [21600, '6 h'],
])('%d seconds read %s', (seconds, text) => {
  expect(secondsToLabel(seconds, translate)).toBe(text);
});

test.each([
  [0, 5, '00:05', '12:05 AM'],
  [11, 59, '11:59', '11:59 AM'],
  [12, 0, '12:00', '12:00 PM'],
  [13, 30, '13:30', '1:30 PM'],
])('%d:%d reads %s or %s', (hour, minute, long, short) => {
  expect([formatTime({ hour, minute }, true), formatTime({ hour, minute }, false)]).toEqual([long, short]);
});

test('special times are told in words', () => {
  const start = Result.fail(NetworkTime(new Time(23, 5)));
  const startAdvanced = { hour: 'every', second: 'fifteen' } as const;
  // "Every hour" takes the place of the 23, while the minute stays a plain number.
  expect(timeDescription({ start, startAdvanced }, translate)).toBe('Every hour:5:Every 15 seconds');
});

test.each([
  ['22:00', '6:30', 'End (next day)'],
  ['6:30', '6:15', 'End (next day)'],
  ['6:30', '22:00', 'End'],
])('what starts at %s and stops at %s has its end under "%s"', (...texts) => {
  // The third text is split as well, but its `NaN` is dropped by the destructuring.
  const [start, end] = texts.map((text) => {
    const [hour = 0, minute = 0] = text.split(':').map(Number);
    return { hour, minute };
  });
  expect(endTitle(start, end, translate)).toBe(texts[2]);
});
