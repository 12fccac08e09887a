// Has to meet the time zone in which the app starts.
import '@/platform/calendar';
import { createApp, type Entry } from './createApp';
import { register } from './register';

/** Each entry calls it once. */
export const start = (entry: Entry): void => register(createApp(entry));
