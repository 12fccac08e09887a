import { useEffect } from 'react';
import type { Theme } from '@/design-system';
import { setColorScheme, useColorScheme } from '@/platform/colorScheme';
import { useAppStore } from '@/ui/stores/storeHooks';

/** The theme that the user chose, or else the one of the phone's appearance; dark where the phone doesn't tell. */
export function useAppTheme(light: Theme, dark: Theme): Theme {
  const { appTheme } = useAppStore();
  const colorScheme = useColorScheme();
  useEffect(() => setColorScheme(appTheme), [appTheme]);
  return (appTheme ?? colorScheme) === 'light' ? light : dark;
}
