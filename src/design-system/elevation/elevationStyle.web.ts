import type { ViewStyle } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { calculateIOSElevation, getIOSElevationShadow, type Shadow } from './iosShadow';

/** A browser's blur reaches half as far as the phone's radius of the same number. */
function boxShadow({ shadowOffset, shadowOpacity, shadowRadius }: Shadow): ViewStyle {
  'worklet';
  const opacity = shadowOpacity.toFixed(3);
  return { boxShadow: `0px ${shadowOffset.height}px ${2 * shadowRadius}px rgba(0, 0, 0, ${opacity})` };
}

export const fixedElevationStyle = (elevation: number): ViewStyle =>
  boxShadow(calculateIOSElevation(elevation));

export function animatedElevationStyle(elevation: SharedValue<number>): ViewStyle {
  'worklet';
  return boxShadow(getIOSElevationShadow(elevation));
}
