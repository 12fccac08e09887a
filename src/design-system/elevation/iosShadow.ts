import type { SharedValue } from 'react-native-reanimated';
import { clamp } from '../utilities/clamp';
import { shadowMap } from './shadowMap';

export interface Shadow {
  shadowColor: string;
  shadowOffset: { width: number; height: number };
  shadowOpacity: number;
  shadowRadius: number;
}

/** The shadow of a whole elevation level; any other value throws the shadow of level 0. */
export function calculateIOSElevation(elevation: number): Shadow {
  const [height, shadowOpacity, shadowRadius] = shadowMap[elevation] ?? shadowMap[0];
  return { shadowColor: 'black', shadowOffset: { width: 0, height }, shadowOpacity, shadowRadius };
}

/** The shadow of an animated elevation, between two levels too. */
export function getIOSElevationShadow(elevation: SharedValue<number>): Shadow {
  'worklet';
  const value = elevation.get();
  const level = clamp(Math.floor(value), 0, 24);
  const lower = shadowMap[level];
  const upper = shadowMap[Math.min(level + 1, 24)];
  const share = clamp(value - level, 0, 1);
  return {
    shadowColor: '#000',
    shadowOffset: { width: 0, height: lower[0] + (upper[0] - lower[0]) * share },
    shadowOpacity: lower[1] + (upper[1] - lower[1]) * share,
    shadowRadius: lower[2] + (upper[2] - lower[2]) * share,
  };
}
