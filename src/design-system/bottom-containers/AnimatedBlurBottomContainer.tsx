/*
 * Draws a footer over the lower edge of the screen's content and blurs what lies beneath. One
 * derived share between 0 and 1 sets both the strength of the blur and the width of the upper
 * border, so they come and go together. It needs the provider of the shared scroll values above
 * it.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewProps, ViewStyle } from 'react-native';
import Animated, { interpolate, useAnimatedStyle, useDerivedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ContentBlur } from '@/platform/ContentBlur';
import { useSharedScrollViewValue } from '../animated/SharedScrollViewValueContext';
import { useTheme } from '../theme/ThemeContext';
import { createViewStyle } from '../utilities/createStyle';
import { containerStyle } from './containerStyle';
import { contentBeneath } from './contentBeneath';

/**
 * AnimatedBottomContainer learns the footer's height through onLayout, so it has to stay on the
 * outermost view.
 */
export interface AnimatedBlurBottomContainerProps extends Pick<ViewProps, 'onLayout'> {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const overLowerEdge = createViewStyle({ position: 'absolute', left: 0, right: 0, bottom: 0 });

/** Blurs the content that is scrolled beneath it, as iOS does. */
export function AnimatedBlurBottomContainer({ style, children, onLayout }: AnimatedBlurBottomContainerProps) {
  const { dark, tokens } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const scroll = useSharedScrollViewValue();
  const { height, size, rest } = containerStyle(style, bottom);
  // A height of 0 would leave no range to interpolate over. With a height of 80, a result of 20
  // from contentBeneath gives 0.25, and 80 or more gives 1.
  const share = useDerivedValue(() =>
    height > 0 ? interpolate(contentBeneath(scroll, height), [0, height], [0, 1], 'clamp') : 0,
  );
  const border = useAnimatedStyle(() => ({ borderTopWidth: share.get() }));
  const borderTopColor = tokens['md.custom.color.surface.elevation1'];
  return (
    <Animated.View onLayout={onLayout} style={[overLowerEdge, size, { borderTopColor }, border, rest]}>
      <ContentBlur strength={share} dark={dark} />
      {children}
    </Animated.View>
  );
}
AnimatedBlurBottomContainer.displayName = 'AnimatedBlurBottomContainer';
