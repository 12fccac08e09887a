/**
 * In which phones' time pickers count. They follow the phone to another time zone at once, and dates do so some time
 * later.
 */
export const PICKER_ZONE = 'GMT';

/** What shows the date's time of day there. */
export const toPickerTime = (date: Date): Date =>
  new Date(Date.UTC(2000, 0, 1, date.getHours(), date.getMinutes()));

/** The time that was picked, on a day that has all its hours: where clocks are put forward, today may lack this one. */
export function fromPickerTime(picked: Date): Date {
  const date = new Date(2000, 0, 1);
  const set = () => date.setHours(picked.getUTCHours(), picked.getUTCMinutes(), 0, 0);
  set();
  // This may have been the moment in which dates noticed the other zone.
  if (date.getHours() !== picked.getUTCHours()) set();
  return date;
}
