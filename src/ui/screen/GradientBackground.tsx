/*
 * Draws a gradient from the elevated surface colour at the top to the background colour at the
 * bottom. It fills the view without taking room in the layout, and comes before the children so
 * that they lie over it.
 */
import { useId } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import Svg, { Defs, LinearGradient, Rect, Stop } from 'react-native-svg';
import { useTheme } from '@/design-system';

/** The background of a page: it goes on where the app bar ends. */
export function GradientBackground({ children, ...viewProps }: ViewProps) {
  const { tokens } = useTheme();
  // Ties the rectangle's fill to its gradient, with a separate id for each background on show.
  const id = useId();
  return (
    <View {...viewProps}>
      <Svg width="100%" height="100%" style={StyleSheet.absoluteFill}>
        <Defs>
          <LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
            <Stop offset="0" stopColor={tokens['md.custom.color.surface.elevation1']} />
            <Stop offset="1" stopColor={tokens['md.sys.color.background']} />
          </LinearGradient>
        </Defs>
        <Rect width="100%" height="100%" fill={`url(#${id})`} />
      </Svg>
      {children}
    </View>
  );
}
