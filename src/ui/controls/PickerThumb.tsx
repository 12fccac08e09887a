/*
 * Draws a white disc with a shadow and a smaller disc centred in it, whose fill is read inside an
 * animated style, so a changing colour needs no new render.
 */
import { View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { createViewStyle } from '@/design-system';
import { THUMB_RADIUS } from './controlConstants';
import type { ReadableValue } from './ReadableValue';

/**
 * Leaves a white rim 4 wide on every side: with a THUMB_RADIUS of 16, the dot would measure 24
 * across in a thumb of 32.
 */
const DOT_RADIUS = THUMB_RADIUS - 4;

const thumb = createViewStyle({
  width: 2 * THUMB_RADIUS,
  height: 2 * THUMB_RADIUS,
  borderRadius: THUMB_RADIUS,
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: 'white',
  boxShadow: '0px 1px 2px rgba(0, 0, 0, 0.3), 0px 2px 6px rgba(0, 0, 0, 0.15)',
});
const dot = createViewStyle({ width: 2 * DOT_RADIUS, height: 2 * DOT_RADIUS, borderRadius: DOT_RADIUS });

/** The handle of a disc of colours, filled with the one below it. */
export function PickerThumb({ color }: { color: ReadableValue<string> }) {
  const filled = useAnimatedStyle(() => ({ backgroundColor: color.get() }));
  return (
    <View style={thumb}>
      <Animated.View style={[dot, filled]} />
    </View>
  );
}
