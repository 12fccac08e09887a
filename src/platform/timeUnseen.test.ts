/*
 * Checks both ways in which timeUnseen.after can wait: for the native module's "due" events on
 * Android, for setTimeout on an iPhone. The fake module only records reminders and listeners, so
 * the test itself decides when a reminder is due.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
// The browser's form would be taken without the ending.
import { timeUnseen } from './timeUnseen.ts';

type Listener = (reminder: { id: number }) => void;

const phone = vi.hoisted(() => ({
  os: { name: 'android', version: 34 },
  reminders: [] as { id: number; milliseconds: number }[],
  listeners: new Set<unknown>(),
}));
vi.mock('./os', () => ({ os: phone.os }));
// timeUnseen.ts registers its task as soon as it is imported, so this must exist even though the
// test never runs the task.
vi.mock('react-native', () => ({ AppRegistry: { registerHeadlessTask: () => {} } }));
vi.mock('expo', () => ({
  requireOptionalNativeModule: () => ({
    remind: async (id: number, milliseconds: number) => void phone.reminders.push({ id, milliseconds }),
    addListener(_event: 'due', listener: Listener) {
      phone.listeners.add(listener);
      return { remove: () => phone.listeners.delete(listener) };
    },
  }),
}));

test('Android tells when the time is over, since an app that was left may have no timers', () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const ends: string[] = [];
  timeUnseen.after(8000, () => ends.push('glance'));
  const cancel = timeUnseen.after(60_000, () => ends.push('minute'));
  timeUnseen.after(1000, () => ends.push('second'));
  cancel();
  // The faked clock passes all three times, yet nothing has run: on Android, after sets no timer.
  vi.advanceTimersByTime(100_000);
  expect(ends).toEqual([]);
  // Each listener hears all reminders and acts on its own id alone. The cancelled one is still
  // sent here, but its listener is gone.
  for (const reminder of phone.reminders.sort((a, b) => a.milliseconds - b.milliseconds))
    for (const listener of [...phone.listeners]) (listener as Listener)(reminder);
  expect(ends).toEqual(['second', 'glance']);
  expect(phone.listeners.size).toBe(0);

  // The system's name is read at each call of after, so changing the shared object is enough.
  phone.os.name = 'ios';
  timeUnseen.after(8000, () => ends.push('iPhone'));
  vi.advanceTimersByTime(8000);
  expect(ends.at(-1)).toBe('iPhone');
});
