import type { ReactNode } from 'react';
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

/** One of several texts that lie in the same place. It waits until the former one has gone. */
export function TextInTurn({ isVisible, children }: { isVisible: boolean; children: ReactNode }) {
  const fade = useAnimatedStyle(
    () => ({
      opacity: isVisible
        ? withDelay(FADE, withTiming(1, { duration: FADE }))
        : withTiming(0, { duration: FADE }),
    }),
    [isVisible],
  );
  return (
    <Animated.View aria-hidden={!isVisible} pointerEvents="none" style={[styles.layer, fade]}>
      {children}
    </Animated.View>
  );
}

/** A page's title. */
export function OnboardingAnimatedText({ title, index, activeIndex }: OnboardingAnimatedTextProps) {
  const { tokens } = useTheme();
  return (
    <TextInTurn isVisible={index === activeIndex}>
      <Typography
        variant="titleLarge"
        align="center"
        preventWrapSingleWord
        style={[narrow, { color: tokens['md.ref.palette.primary100'] }]}
      >
        {title}
      </Typography>
    </TextInTurn>
  );
}

// As wide as the row and without a place of its own in it, so that the row is as high as the highest text.
const styles = StyleSheet.create({ layer: { width: '100%', marginRight: '-100%', alignItems: 'center' } });
