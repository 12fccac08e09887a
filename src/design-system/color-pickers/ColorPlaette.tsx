/*
 * Paints two rectangles over each other: the hues from left to right, then white that goes from
 * clear at the top to opaque at the bottom.
 */
import { StyleSheet } from 'react-native';
import Svg, { Defs, LinearGradient, Rect, Stop } from 'react-native-svg';

/**
 * Paired with offsets by index, so both lists need the same length. Red stands at both ends
 * because hues 0 and 360 are the same.
 */
const hues = ['#ff0000', '#ffff00', '#00ff00', '#00ffff', '#0000ff', '#ff00ff', '#ff0000'];
/**
 * Sixths of the width, rounded.
 */
const offsets = [0, 0.17, 0.33, 0.5, 0.67, 0.83, 1];

/** Every hue from left to right, fading to white at the lower edge. */
export const ColorPlaette = () => (
  <Svg width="100%" height="100%" style={StyleSheet.absoluteFill}>
    <Defs>
      <LinearGradient id="color" x1="0" y1="0" x2="1" y2="0">
        {offsets.map((offset, index) => (
          <Stop key={offset} offset={offset} stopColor={hues[index]} />
        ))}
      </LinearGradient>
      <LinearGradient id="grad" x1="0" y1="0" x2="0" y2="1">
        <Stop offset={0} stopColor="#fff" stopOpacity={0} />
        <Stop offset={1} stopColor="#fff" stopOpacity={1} />
      </LinearGradient>
    </Defs>
    <Rect width="100%" height="100%" fill="url(#color)" />
    <Rect width="100%" height="100%" fill="url(#grad)" />
  </Svg>
);
ColorPlaette.displayName = 'ColorPlaette';
