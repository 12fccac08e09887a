import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useTheme } from '../theme/ThemeContext';
import { createViewStyle } from '../utilities/createStyle';
import { observerFC } from '../utilities/observerFC';
import { HStack } from '../utilities/Stack';

export interface IndicatorProps {
  /** The number of pages. */
  size: number;
  /** How far the pages are scrolled. */
  translationX: SharedValue<number>;
  /** The width of a page. */
  windowWidth: number;
}

const row = createViewStyle({ marginVertical: 16 });
const dot = createViewStyle({ width: 8, height: 8, borderRadius: 4, margin: 4 });

/** A dot for each page; that of the page in view is brighter and larger. */
export const Indicator = observerFC<IndicatorProps>('Indicator', ({ size, translationX, windowWidth }) => (
  <HStack justifyContent="center" style={row}>
    {Array.from({ length: size }, (_, page) => (
      <IndicatorDot key={page} page={page} translationX={translationX} windowWidth={windowWidth} />
    ))}
  </HStack>
));

function IndicatorDot({ page, translationX, windowWidth }: Omit<IndicatorProps, 'size'> & { page: number }) {
  const { tokens } = useTheme();
  const look = useAnimatedStyle(() => {
    const offset = translationX.get();
    const range = [(page - 1) * windowWidth, page * windowWidth, (page + 1) * windowWidth];
    return {
      opacity: interpolate(offset, range, [0.3, 1, 0.3], 'clamp'),
      transform: [{ scale: interpolate(offset, range, [1, 1.2, 1], 'clamp') }],
    };
  });
  return <Animated.View style={[dot, { backgroundColor: tokens['md.ref.palette.neutral100'] }, look]} />;
}
