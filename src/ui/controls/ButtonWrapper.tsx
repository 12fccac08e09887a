/*
 * Draws a centred round border around its children; the caller's style is laid over the defaults,
 * and all other view props are passed on.
 */
import type { ComponentProps } from 'react';
import Animated from 'react-native-reanimated';
import { createViewStyle } from '@/design-system';
import { GAP, STROKE_WIDTH } from './controlConstants';

const ring = createViewStyle({
  alignSelf: 'center',
  borderWidth: STROKE_WIDTH,
  borderRadius: 999,
  padding: GAP,
});

/** The ring around a large round button. */
export const ButtonWrapper = ({ style, ...viewProps }: ComponentProps<typeof Animated.View>) => (
  <Animated.View style={[ring, style]} {...viewProps} />
);
