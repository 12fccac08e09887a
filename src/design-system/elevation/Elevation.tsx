import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { fixedElevationStyle } from './elevationStyle';

export interface ElevationProps extends ComponentProps<typeof View> {
  elevation?: number;
}

/** A white view that throws the shadow of its elevation. */
export function Elevation({ elevation = 2, style, ...viewProps }: ElevationProps) {
  return (
    <View {...viewProps} style={[fixedElevationStyle(elevation), { backgroundColor: 'white' }, style]} />
  );
}
