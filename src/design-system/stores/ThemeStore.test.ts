/*
 * Checks that variant, mode and custom colour together choose the theme, comparing theme objects
 * by identity.
 */
import { expect, test } from 'vitest';
import { defaultThemeDark, nextThemeDark, nextThemeLight } from '../theme';
import { ThemeStore } from './ThemeStore';

test('a theme is chosen by its variant and mode', () => {
  const store = new ThemeStore({ env: {} });
  expect(store.theme).toBe(nextThemeDark);
  store.onPressToggleDarkMode();
  expect(store.theme).toBe(nextThemeLight);
  store.onPressToggleDarkMode();
  // No colour has been set yet, so the custom variant still holds the default themes.
  store.setVariant('custom');
  expect(store.theme).toBe(defaultThemeDark);
});

// Hues 0 and 1 are the same red, at 0 and 360 degrees, and without saturation any hue gives white.
test.each([
  [0, 1, '#FF0000'],
  [1, 1, '#FF0000'],
  [0.3, 0, '#FFFFFF'],
])('hue %d and saturation %d make a light and a dark theme of %s', (hue, saturation, color) => {
  const store = new ThemeStore({ env: {} });
  store.setMode('light');
  store.setCustomColor(hue, saturation);
  expect(store.customColor).toBe(color);
  expect(store.theme).toBe(store.customLigthTheme);
  store.onPressToggleDarkMode();
  expect(store.theme).toBe(store.customDarkTheme);
  const primaries = [store.customLigthTheme, store.customDarkTheme].map(
    ({ tokens }) => tokens['md.sys.color.primary'],
  );
  // The light and the dark theme must not share a primary colour.
  expect(new Set(primaries).size).toBe(2);
});
