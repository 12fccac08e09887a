import { useEffect, useMemo } from 'react';
import { useWindowDimensions } from 'react-native';
import type { Theme } from '@/design-system';
import { setColorScheme, useColorScheme } from '@/platform/colorScheme';
import { useAppStore } from '@/ui/stores/storeHooks';

/**
 * The theme that the user chose, or else the one of the phone's appearance; dark where the phone doesn't tell. Letters
 * of another size make it a new one: whoever measures texts does so again.
 */
export function useAppTheme(light: Theme, dark: Theme): Theme {
  const { appTheme } = useAppStore();
  const colorScheme = useColorScheme();
  useEffect(() => setColorScheme(appTheme), [appTheme]);
  const { fontScale } = useWindowDimensions();
  const theme = (appTheme ?? colorScheme) === 'light' ? light : dark;
  return useMemo(() => ({ ...theme }), [theme, fontScale]);
}
