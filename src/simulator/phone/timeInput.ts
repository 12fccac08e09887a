const twoDigits = (value: number) => String(value).padStart(2, '0');

/** As the time fields of browsers have it: "07:05". */
export const timeOf = (date: Date): string => `${twoDigits(date.getHours())}:${twoDigits(date.getMinutes())}`;

/** Some day at that time, also if today's clocks skip it; nothing while somebody is still typing it. */
export function dateAt(time: string): Date | undefined {
  const [hours, minutes] = time.split(':').map(Number);
  if (hours === undefined || minutes === undefined) return undefined;
  return new Date(2000, 0, 1, hours, minutes);
}
