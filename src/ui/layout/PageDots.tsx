/*
 * Draws a row of page dots, each animating itself when the active page changes. One shared number
 * per dot, 0 at rest and 1 when active, drives its width, opacity and colour together.
 */
import { useEffect } from 'react';
import Animated, {
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';
import { HStack, useDrawnColors } from '@/design-system';

interface PageDotsProps {
  /** The number of pages. */
  size: number;
  activeIndex: number;
}

/** A dot for each page; that of the page shown is long and coloured. */
export const PageDots = ({ size, activeIndex }: PageDotsProps) => (
  <HStack spacing={8}>
    {Array.from({ length: size }, (_, page) => (
      <PageDot key={page} index={page} activeIndex={activeIndex} />
    ))}
  </HStack>
);

export function PageDot({ index, activeIndex }: { index: number; activeIndex: number }) {
  const tokens = useDrawnColors();
  const colors = [tokens['md.sys.color.on-background'], tokens['md.sys.color.primary']];
  const target = index === activeIndex ? 1 : 0;
  // Starting at the target draws the first active dot at full length, without an animation.
  const active = useSharedValue(target);
  useEffect(() => {
    active.set(withSpring(target, { mass: 0.9, damping: 6, stiffness: 100 }));
  }, [active, target]);
  // At 0 the dot is 8 wide with opacity 0.38, at 1 it is 16 wide and opaque.
  const look = useAnimatedStyle(() => ({
    width: 8 + 8 * active.get(),
    opacity: 0.38 + 0.62 * active.get(),
    backgroundColor: interpolateColor(active.get(), [0, 1], colors),
  }));
  return <Animated.View style={[{ height: 8, borderRadius: 4 }, look]} />;
}
