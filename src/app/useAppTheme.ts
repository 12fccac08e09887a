import type { Theme } from '@/design-system/theme';
import { useColorScheme } from '@/platform/colorScheme';

/** The theme that goes with the phone's appearance; dark where the phone doesn't tell. */
export const useAppTheme = (light: Theme, dark: Theme): Theme =>
  useColorScheme() === 'light' ? light : dark;
