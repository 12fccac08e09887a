import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { Surface } from '../surfaces/Surface';
import { useTheme } from '../theme/ThemeContext';
import { selectAndroidOrIOS } from '../utilities/platform';
import { AppBarConstants, collapseDistance, type EnlargedAppBarVariant } from './AppBarConstants';
import { AppBarTitle } from './AppBarTitle';

export interface AppBarEnlargedProps extends Omit<ComponentProps<typeof Animated.View>, 'children'> {
  variant?: EnlargedAppBarVariant;
  title?: ReactNode;
  /** How far the content is scrolled from its rest. */
  translationY: SharedValue<number>;
  /** Shows what lies behind the bar. */
  transparentLargeHeader?: boolean;
  /** Takes the place of the title in an "extraLarge" bar. */
  children?: ReactNode;
}

/** What fits below the small row. */
const titleLines = { medium: 1, large: selectAndroidOrIOS(2, 1) };

/** The big title behind the small row. It leaves with the content and fades. */
export function AppBarEnlarged({
  variant = 'large',
  title,
  translationY,
  transparentLargeHeader = false,
  style,
  children,
  ...viewProps
}: AppBarEnlargedProps) {
  const { tokens } = useTheme();
  const level = useSharedValue(1);
  const distance = collapseDistance(variant);
  const collapse = useAnimatedStyle(() => ({
    transform: [{ translateY: interpolate(translationY.get(), [0, distance], [0, -distance], 'clamp') }],
  }));
  const fade = useAnimatedStyle(() => ({
    opacity: interpolate(translationY.get(), [0, distance], [1, 0], 'clamp'),
  }));
  return (
    <Animated.View
      style={[styles.bar, { height: AppBarConstants.height[variant] }, collapse, style]}
      {...viewProps}
    >
      <Surface
        elevation={level}
        disableShadow
        // The very colour of the small row, which a tint would only come near.
        disableTint
        backgroundColor={
          transparentLargeHeader ? 'transparent' : tokens['md.custom.color.surface.elevation1']
        }
        style={styles.surface}
      >
        <Animated.View style={fade}>
          {variant === 'extraLarge' ? (
            children
          ) : (
            <AppBarTitle size={variant} numberOfLines={titleLines[variant]}>
              {title}
            </AppBarTitle>
          )}
        </Animated.View>
      </Surface>
    </Animated.View>
  );
}
AppBarEnlarged.displayName = 'AppBarEnlarged';

const styles = StyleSheet.create({
  bar: { position: 'absolute', left: 0, right: 0, zIndex: 5 },
  surface: {
    height: '100%',
    justifyContent: 'flex-end',
    paddingHorizontal: 16,
    paddingTop: 20,
    paddingBottom: selectAndroidOrIOS(20, 12),
  },
});
