import { interpolateColor, useAnimatedStyle } from 'react-native-reanimated';
import type { ReadableValue } from './ReadableValue';

type ColorProperty = 'backgroundColor' | 'borderColor' | 'color';

/** A style whose colour goes from the first to the second while `progress` goes from 0 to 1. */
export const useColorMix = (
  property: ColorProperty,
  progress: ReadableValue<number>,
  from: string,
  to: string,
) => useAnimatedStyle(() => ({ [property]: interpolateColor(progress.get(), [0, 1], [from, to]) }));
