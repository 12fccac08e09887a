/*
 * Replays one drag on a fake clock through the rules of three controls, and checks at which times
 * each one reports.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import {
  colorStripReports,
  colorWheelReports,
  isReportDue,
  type ReportRules,
  sliderReports,
} from './reportRules';

beforeEach(() => {
  vi.useFakeTimers({ now: 10_000 });
});
afterEach(() => {
  vi.useRealTimers();
});

/**
 * Milliseconds since the touch. The pair 200 and 201 tests the limit: the strip, which reported at
 * 0, is silent at 200 and reports at 201.
 */
const drag: [time: number, moment: keyof ReportRules][] = [
  [0, 'touch'],
  [50, 'move'],
  [200, 'move'],
  [201, 'move'],
  [260, 'move'],
  [410, 'move'],
  [450, 'release'],
];

test.each([
  ['colour strip', colorStripReports, [0, 201, 410, 450]],
  ['colour wheel', colorWheelReports, [50, 260]],
  ['slider', sliderReports, [201, 410, 450]],
])('a %s reports a drag at most every 200 ms', (_, rules, reported) => {
  // Zero lies far before the clock's 10 000, so the wheel, which ignores the touch, reports its
  // first move at 50.
  let last = 0;
  const lastReport = { get: () => last, set: (time: number) => (last = time) };
  const due = drag.filter(([time, moment]) => {
    vi.setSystemTime(10_000 + time);
    return isReportDue(rules[moment], lastReport, 200);
  });
  expect(due.map(([time]) => time)).toEqual(reported);
});
