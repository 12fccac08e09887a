/*
 * Draws a separator 1 high in the theme's outline colour. The caller's style comes last and can
 * change height and colour.
 */
import { View, type ViewProps } from 'react-native';
import { useTheme } from '../theme/ThemeContext';

/** A thin rule across its container. */
export function Divider({ style, ...viewProps }: ViewProps) {
  const { tokens } = useTheme();
  return (
    <View
      role="separator"
      {...viewProps}
      style={[{ height: 1, backgroundColor: tokens['md.sys.color.outline-variant'] }, style]}
    />
  );
}
Divider.displayName = 'Divider';
