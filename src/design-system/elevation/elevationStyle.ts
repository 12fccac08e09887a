import type { ViewStyle } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { isAndroid } from '../utilities/platform';
import { calculateIOSElevation, getIOSElevationShadow } from './iosShadow';

/** What draws the shadow of a view at a fixed level. */
export const fixedElevationStyle = (elevation: number): ViewStyle => ({
  elevation,
  ...calculateIOSElevation(elevation),
});

/** What draws the shadow of a view whose level moves; for animated styles. */
export function animatedElevationStyle(elevation: SharedValue<number>): ViewStyle {
  'worklet';
  return isAndroid ? { elevation: elevation.get() } : getIOSElevationShadow(elevation);
}
