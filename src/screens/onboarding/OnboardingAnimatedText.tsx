import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, withDelay, withTiming } from 'react-native-reanimated';
import { createTextStyle, Typography, useTheme } from '@/design-system';

interface OnboardingAnimatedTextProps {
  title: string;
  index: number;
  activeIndex: number;
}

const FADE = 400;
const narrow = createTextStyle({ maxWidth: 295 });

/** A page's title. It waits until the former one has gone. */
export function OnboardingAnimatedText({ title, index, activeIndex }: OnboardingAnimatedTextProps) {
  const { tokens } = useTheme();
  const isVisible = index === activeIndex;
  const fade = useAnimatedStyle(
    () => ({
      opacity: isVisible
        ? withDelay(FADE, withTiming(1, { duration: FADE }))
        : withTiming(0, { duration: FADE }),
    }),
    [isVisible],
  );
  return (
    <Animated.View
      aria-hidden={!isVisible}
      pointerEvents="none"
      style={[StyleSheet.absoluteFill, styles.centered, fade]}
    >
      <Typography
        variant="titleLarge"
        align="center"
        preventWrapSingleWord
        style={[narrow, { color: tokens['md.ref.palette.primary100'] }]}
      >
        {title}
      </Typography>
    </Animated.View>
  );
}

const styles = StyleSheet.create({ centered: { alignItems: 'center' } });
