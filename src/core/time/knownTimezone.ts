import memoize from 'lodash/memoize';

/** Zones that keep their offset, by the minutes ahead of UTC; all others with such an offset change it in summer. */
const OFF_THE_HOUR: Readonly<Record<number, string>> = {
  [-570]: 'Pacific/Marquesas',
  210: 'Asia/Tehran',
  270: 'Asia/Kabul',
  330: 'Asia/Kolkata',
  345: 'Asia/Kathmandu',
  390: 'Asia/Yangon',
  525: 'Australia/Eucla',
  570: 'Australia/Darwin',
};

const isKnown = memoize((timezone: string): boolean => {
  try {
    new Intl.DateTimeFormat('en', { timeZone: timezone });
    return true;
  } catch {
    return false;
  }
});

/**
 * The time zone, or one with the phone's present offset: some phones answer names such as "GMT+03:00" or "Etc/Unknown",
 * with which nothing can be computed.
 */
export function knownTimezone(timezone: string): string {
  if (isKnown(timezone)) return timezone;
  // Dates may still know no other offset than that with which the app has started.
  const named = 0 - Date.parse(`1970-01-01T00:00${timezone.replace('GMT', '')}`) / 60_000;
  const minutes = Number.isNaN(named) ? 0 - new Date().getTimezoneOffset() : named;
  const hours = Math.round(minutes / 60);
  // These names count the other way round.
  const onTheHour = hours === 0 ? 'UTC' : `Etc/GMT${hours > 0 ? '-' : '+'}${Math.abs(hours)}`;
  return OFF_THE_HOUR[minutes] ?? onTheHour;
}
