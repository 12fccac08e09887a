/*
 * Checks the scroll layout for Android, iOS and the browser on an iOS device, with a bottom inset
 * of 34. Each row names a platform, changes the plain configuration, and lists the expected top
 * padding, bottom margin and bottom padding, followed by the remaining props.
 */
import { afterEach, expect, test, vi } from 'vitest';
import type { ScreenConfiguration } from './ScreenConfigurationContext';

afterEach(() => {
  vi.doUnmock('@/platform/os');
  vi.doUnmock('../app-bar/contentInset');
});

const plain: ScreenConfiguration = {
  appBarVariant: 'center-aligned',
  bottomContainerHeight: 0,
};

// The bottom padding of 50 is 16 plus the inset of 34. An overlay of 68 makes it 118, and an
// Android footer leaves only the 16.
test.each<[string, Partial<ScreenConfiguration>, number[], object]>([
  ['android', {}, [0, 0, 50], { contentInset: { bottom: 0 } }],
  [
    'android',
    { appBarVariant: 'large', bottomContainerHeight: 88 },
    [88, 0, 16],
    { contentInset: { top: 88, bottom: 0 }, contentOffset: { x: 0, y: -88 } },
  ],
  ['ios', { overlayHeight: 68 }, [0, 20, 118], { contentInset: { bottom: 0 } }],
  [
    'ios',
    { appBarVariant: 'medium', bottomContainerHeight: 88 },
    [0, 156, 50],
    { contentInset: { top: 68, bottom: 88 }, contentOffset: { x: 0, y: -68 } },
  ],
  [
    'android',
    { isAboveInset: true },
    [0, 0, 50],
    { contentInset: { bottom: 0 }, style: { marginBottom: -34 } },
  ],
  [
    'ios form of the browser',
    { appBarVariant: 'medium', bottomContainerHeight: 88 },
    [68, 88, 50],
    { contentInset: { top: 68, bottom: 88 }, contentOffset: { x: 0, y: -68 } },
  ],
])('%s with %j', async (platform, configuration, [paddingTop, marginBottom, paddingBottom], insets) => {
  // The layout module reads its platform constants through imports, so the cache is cleared and
  // the mocks are set before it is imported anew.
  vi.resetModules();
  vi.doMock('@/platform/os', () => ({ os: { name: platform.split(' ')[0], version: 34 } }));
  vi.doMock('../app-bar/contentInset', () => ({ usesContentInset: platform === 'ios' }));
  const { screenScrollLayout } = await import('./screenScrollLayout');
  expect(screenScrollLayout({ ...plain, ...configuration }, 34, { flexGrow: false })).toEqual({
    contentContainerStyle: { paddingTop, marginBottom, paddingBottom },
    ...insets,
  });
});
