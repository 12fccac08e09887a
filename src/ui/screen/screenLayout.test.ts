/*
 * Checks the bar's top inset and height for combinations of system, device type and sheet, loading
 * the layout module afresh for each row.
 */
import { afterEach, expect, test, vi } from 'vitest';

afterEach(() => vi.doUnmock('@/platform/os'));

const insets = { top: 30, bottom: 20, left: 0, right: 0 };

test.each([
  ['android', 'phone', false, { insetTop: 30, height: 64 }],
  ['android', 'tablet', true, { insetTop: 30, height: 64 }],
  ['ios', 'phone', false, { insetTop: 30, height: 44 }],
  ['ios', 'phone', true, { insetTop: 0, height: 56 }],
  ['ios', 'tablet', true, { insetTop: 30, height: 56 }],
  ['ios', 'desktop', false, { insetTop: 0, height: 56 }],
])('the app bar on an %s %s, as a sheet: %s', async (name, type, modal, layout) => {
  // `doMock` affects only later imports, so cached modules are dropped first and the device type
  // is set before the layout is computed.
  vi.resetModules();
  vi.doMock('@/platform/os', () => ({ os: { name, version: 34 } }));
  const { deviceInformation } = await import('@/platform/deviceInformation');
  Object.assign(deviceInformation, { type });
  const { appBarLayout } = await import('./screenLayout');
  expect(appBarLayout(modal, insets)).toEqual(layout);
});
