/*
 * Lays the design system's tokens over one of the library's two themes.
 */
import { DarkTheme, DefaultTheme, type Theme } from '@react-navigation/native';
import { useTheme } from '@/design-system';
import { useColorScheme } from '@/platform/colorScheme';

/** The colours of the navigation container. They follow the phone's appearance. */
export function useNavigationTheme(): Theme {
  const { tokens } = useTheme();
  // Any scheme but 'light', none included, takes the dark theme, whose other colours, such as
  // `card`, stay as they are.
  const base = useColorScheme() === 'light' ? DefaultTheme : DarkTheme;
  return {
    ...base,
    colors: {
      ...base.colors,
      primary: tokens['md.sys.color.primary'],
      background: 'transparent',
      border: tokens['md.sys.color.outline'],
      text: tokens['md.sys.color.on-surface'],
    },
  };
}
