/*
 * Fills the page with the theme's surface colour; the caller's `style` comes last and can override
 * both colour and flex.
 */
import { View, type ViewProps } from 'react-native';
import { useTheme } from '../theme/ThemeContext';

/** The background of a page under tabs. */
export function TabScreenContainer({ style, ...viewProps }: ViewProps) {
  const { tokens } = useTheme();
  return (
    <View {...viewProps} style={[{ flex: 1, backgroundColor: tokens['md.sys.color.surface'] }, style]} />
  );
}
TabScreenContainer.displayName = 'TabScreenContainer';
