import { BlurView } from 'expo-blur';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewProps, type ViewStyle } from 'react-native';
import Animated, {
  interpolate,
  useAnimatedProps,
  useAnimatedStyle,
  useDerivedValue,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSharedScrollViewValue } from '../animated/SharedScrollViewValueContext';
import { useTheme } from '../theme/ThemeContext';
import { createViewStyle } from '../utilities/createStyle';
import { containerStyle } from './containerStyle';
import { contentBeneath } from './contentBeneath';

export interface AnimatedBlurBottomContainerProps extends Pick<ViewProps, 'onLayout'> {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const AnimatedBlurView = Animated.createAnimatedComponent(BlurView);
const overLowerEdge = createViewStyle({ position: 'absolute', bottom: 0, width: '100%' });

/** Blurs the content that is scrolled beneath it, as iOS does. */
export function AnimatedBlurBottomContainer({ style, children, onLayout }: AnimatedBlurBottomContainerProps) {
  const { dark, tokens } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const scroll = useSharedScrollViewValue();
  const { height, size, rest } = containerStyle(style, bottom);
  const share = useDerivedValue(() =>
    height > 0 ? interpolate(contentBeneath(scroll, height), [0, height], [0, 1], 'clamp') : 0,
  );
  const blur = useAnimatedProps(() => ({ intensity: 100 * share.get() }));
  const border = useAnimatedStyle(() => ({ borderTopWidth: share.get() }));
  const borderTopColor = tokens['md.custom.color.surface.elevation1'];
  return (
    <Animated.View onLayout={onLayout} style={[overLowerEdge, size, { borderTopColor }, border, rest]}>
      <AnimatedBlurView
        animatedProps={blur}
        tint={dark ? 'dark' : 'extraLight'}
        style={StyleSheet.absoluteFill}
      />
      {children}
    </Animated.View>
  );
}
AnimatedBlurBottomContainer.displayName = 'AnimatedBlurBottomContainer';
