/*
 * Draws one tab and reports its presses, leaving it to the bar what a press does. The navigator's
 * descriptor supplies the label, the icon and the test ID, while the variant decides whether icon
 * and label are stacked or side by side. One colour is worked out from the focus and shared by
 * both.
 */
import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { drawnColors } from '../theme/drawnColors';
import { useTheme } from '../theme/ThemeContext';
import { TouchableWithoutFeedback } from '../touchables/TouchableWithoutFeedback';
import { Typography } from '../typography/Typography';
import { type TextColorRole, textColors } from '../typography/textColors';
import { getRouteLabel } from './getRouteLabel';
import type { TabBarVariant } from './TabBarVariant';

type Route = MaterialTopTabBarProps['state']['routes'][number];
type Descriptor = MaterialTopTabBarProps['descriptors'][string];

export interface TabBarItemProps {
  route: Route;
  descriptor?: Descriptor;
  isFocused: boolean;
  variant: TabBarVariant;
  style?: StyleProp<ViewStyle>;
  /**
   * Told whether the tab is already focused, since `tabPresser` still emits the event then but
   * doesn't navigate.
   */
  onPress: (route: Route, isFocused: boolean) => void;
  onLongPress: (route: Route) => void;
}

/**
 * The text colour of a focused tab; an unfocused one looks the same in both variants.
 */
const focusedColors: Readonly<Record<TabBarVariant, TextColorRole>> = {
  primary: 'accent',
  secondary: 'primary',
};

export function TabBarItem({
  route,
  descriptor,
  isFocused,
  variant,
  style,
  onPress,
  onLongPress,
}: TabBarItemProps) {
  const theme = useTheme();
  // Has to stay below `useTheme`: hooks must run in the same order on every render.
  if (!descriptor) return null;
  const color = isFocused
    ? textColors(theme)[focusedColors[variant]]
    : drawnColors(theme)['md.sys.color.on-surface-variant'];
  // The page draws its own icon and is given the colour of the label. Without `tabBarIcon` this is
  // undefined, and the tab takes neither extra height nor a margin.
  const icon = descriptor.options.tabBarIcon?.({ focused: isFocused, color });
  const label = getRouteLabel(descriptor);
  // Only a primary tab with an icon stacks two things, so it alone is at least 64 high instead of
  // 48.
  const isPrimary = variant === 'primary';
  return (
    <TouchableWithoutFeedback
      role="tab"
      aria-selected={isFocused}
      testID={descriptor.options.tabBarButtonTestID}
      onPress={() => onPress(route, isFocused)}
      onLongPress={() => onLongPress(route)}
      style={[{ minHeight: isPrimary && icon ? 64 : 48 }, style]}
    >
      <View style={[styles.content, { flexDirection: isPrimary ? 'column' : 'row' }]}>
        {icon}
        {label ? (
          <Typography
            variant="titleSmall"
            numberOfLines={1}
            style={{ color, marginLeft: !isPrimary && icon ? theme.spacing(1) : 0 }}
          >
            {label}
          </Typography>
        ) : null}
      </View>
    </TouchableWithoutFeedback>
  );
}

const styles = StyleSheet.create({ content: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
