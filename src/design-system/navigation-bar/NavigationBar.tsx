/*
 * Puts the pages and the row of tabs in one column and hands both the same props. The bar has room
 * of its own below the pages until the keyboard shows; then it leaves the layout and the pages get
 * that room too.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useTheme } from '../theme/ThemeContext';
import { createViewStyle } from '../utilities/createStyle';
import { NavigationBarPages } from './NavigationBarPages';
import { NavigationBarTabs } from './NavigationBarTabs';
import type { NavigationBarProps, NavigationRoute } from './NavigationState';
import { containerStyle } from './navigationBarLayout';

/**
 * Together with the zero offsets in `barStyle`, this pins the bar to the container's lower edge.
 */
const overlaid = createViewStyle({ position: 'absolute' });

/** Pages above an opaque bar of tabs. */
export function NavigationBar<Route extends NavigationRoute>({
  style,
  ...bar
}: NavigationBarProps<Route> & { style?: StyleProp<ViewStyle> }) {
  const { tokens } = useTheme();
  return (
    <View style={[containerStyle, style]}>
      <NavigationBarPages {...bar} />
      <NavigationBarTabs
        {...bar}
        style={[{ backgroundColor: tokens['md.sys.color.background'] }, style]}
        styleUnderKeyboard={overlaid}
      />
    </View>
  );
}
