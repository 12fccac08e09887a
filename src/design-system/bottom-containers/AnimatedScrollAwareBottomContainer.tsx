/*
 * Draws a footer whose background fades in when content comes to lie beneath it and out when none
 * is left. A derived value runs between 0 and 1 with a timed animation, and the animated style
 * turns it into a colour. Unlike the blurred footer, it asks only whether there is content, not
 * how much.
 */
import Color from 'color';
import type { StyleProp, ViewProps, ViewStyle } from 'react-native';
import Animated, {
  interpolateColor,
  useAnimatedStyle,
  useDerivedValue,
  withTiming,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSharedScrollViewValue } from '../animated/SharedScrollViewValueContext';
import { animationCurves } from '../motion/animationCurves';
import { animationDurations } from '../motion/animationDurations';
import { useTheme } from '../theme/ThemeContext';
import { containerStyle } from './containerStyle';
import { contentBeneath } from './contentBeneath';

export interface AnimatedScrollAwareBottomContainerProps extends Omit<ViewProps, 'style'> {
  backgroundColorWithContentBehind?: string;
  style?: StyleProp<ViewStyle>;
}

const timing = { duration: animationDurations.short4, easing: animationCurves.linear };

/** Has a background while content is scrolled beneath it, as on Android. */
export function AnimatedScrollAwareBottomContainer({
  backgroundColorWithContentBehind,
  style,
  ...viewProps
}: AnimatedScrollAwareBottomContainerProps) {
  const { tokens } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const scroll = useSharedScrollViewValue();
  const { size, rest } = containerStyle(style, bottom);
  const color = Color(backgroundColorWithContentBehind ?? tokens['md.custom.color.surface.elevation1']);
  // Both ends are the same colour, so only the opacity changes on the way. A translucent colour
  // from the caller ends up opaque, because its alpha is replaced by 1.
  const colors = [color.alpha(0).rgb().string(), color.alpha(1).rgb().string()];

  // Anything up to 0.01 counts as nothing, so a tiny remainder at the end of the content doesn't
  // keep the background.
  const opaque = useDerivedValue(() => withTiming(contentBeneath(scroll) > 0.01 ? 1 : 0, timing));
  const background = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(opaque.get(), [0, 1], colors),
  }));
  return <Animated.View style={[size, background, rest]} {...viewProps} />;
}
AnimatedScrollAwareBottomContainer.displayName = 'AnimatedScrollAwareBottomContainer';
