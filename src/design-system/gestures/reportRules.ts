type Reporting = 'always' | 'whenDue' | 'never' | 'startWaiting';

/** When a control that follows a finger tells its owner the value. */
export interface ReportRules {
  touch: Reporting;
  move: Reporting;
  release: Reporting;
}

export const colorStripReports: ReportRules = { touch: 'always', move: 'whenDue', release: 'always' };
export const colorWheelReports: ReportRules = { touch: 'never', move: 'whenDue', release: 'never' };
export const sliderReports: ReportRules = { touch: 'startWaiting', move: 'whenDue', release: 'always' };

/** `lastReport` keeps the time of the last report, and `eventThrottle` is the least time until the next one. */
export function isReportDue(
  reporting: Reporting,
  lastReport: { get(): number; set(time: number): void },
  eventThrottle: number,
): boolean {
  'worklet';
  const now = Date.now();
  const isDue = reporting === 'always' || (reporting === 'whenDue' && now - lastReport.get() > eventThrottle);
  if (isDue || reporting === 'startWaiting') lastReport.set(now);
  return isDue;
}
