/** The current time as mesh databases write it: UTC, to the whole second. */
export const timestamp = (): string => new Date().toISOString().replace(/\.\d+Z$/, 'Z');
