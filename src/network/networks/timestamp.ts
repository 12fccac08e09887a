/** The current time as mesh databases write it: UTC, to the whole second. */
export const timestamp = (): string => new Date().toISOString().replace(/\.\d+Z$/, 'Z');

/** Files of other programs may hold no time. */
export const writtenAt = (text: string): Date => {
  const date = new Date(text);
  return Number.isNaN(date.getTime()) ? new Date() : date;
};
