/*
 * Runs the dialog store once as on Android, where requests queue up, and once as on iOS, where
 * they go to the system's alert.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';

const alerts: unknown[] = [];

async function openStore(os: 'android' | 'ios') {
  // Makes the import below load the store afresh, as a cached one would keep the platform of the
  // earlier test.
  vi.resetModules();
  vi.doMock('@/platform/os', () => ({ os: { name: os, version: 34 } }));
  vi.doMock('@/platform/systemAlert', () => ({
    systemAlert: { show: (alert: unknown) => alerts.push(alert) },
  }));
  const { DialogStore } = await import('./DialogStore');
  return new DialogStore();
}

beforeEach(() => {
  alerts.length = 0;
});
afterEach(() => {
  vi.doUnmock('@/platform/os');
  vi.doUnmock('@/platform/systemAlert');
});

test('questions wait for each other, and each takes away only itself', async () => {
  const { dialogs, show, hide, hideAll } = await openStore('android');
  const titles = () => dialogs.map(({ title }) => title);
  for (const title of ['A', 'B', 'C', 'D']) show({ title });
  const [a, , c] = dialogs;
  c!.hide();
  expect(titles()).toEqual(['A', 'B', 'D']);
  // Takes away A, the first. A's own hide then finds nothing to remove and leaves B alone.
  hide();
  a!.hide();
  expect(titles()).toEqual(['B', 'D']);
  hideAll();
  hide();
  expect(titles()).toEqual([]);
});

test('iPhones show their own alert', async () => {
  const { dialogs, show } = await openStore('ios');
  const alert = { title: 'A', message: 'B', buttons: [{ text: 'C' }], options: { cancelable: true } };
  show({ ...alert, icon: 'ui/error' });
  // The icon is dropped on the way.
  expect(alerts).toEqual([alert]);
  expect(dialogs).toHaveLength(0);
});
