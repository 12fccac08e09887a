import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';
import { clockwiseArc, TURN } from '@/design-system';
import { STROKE_WIDTH } from './controlConstants';
import type { ReadableValue } from './ReadableValue';

interface TailedRingProps {
  size: number;
  /** Of the two tails that chase each other. */
  tailColor: string;
  /** Of the plain ring that covers them at rest. */
  ringColor: string;
  /** In radians, clockwise. */
  rotation: ReadableValue<number>;
  ringOpacity: ReadableValue<number>;
}

/** The ring of a large button, which shows by turning that something goes on. */
export function TailedRing({ size, tailColor, ringColor, rotation, ringOpacity }: TailedRingProps) {
  const turned = useAnimatedStyle(() => ({
    // At rest they would shine through at the edges.
    opacity: ringOpacity.get() < 1 ? 1 : 0,
    transform: [{ rotate: `${rotation.get()}rad` }],
  }));
  const covering = useAnimatedStyle(() => ({ opacity: ringOpacity.get() }));
  return (
    <View style={StyleSheet.absoluteFill}>
      <Animated.View style={[StyleSheet.absoluteFill, turned]}>
        <Svg width={size} height={size}>
          <Tail size={size} color={tailColor} start={TURN / 2} />
          <Tail size={size} color={tailColor} start={0} />
        </Svg>
      </Animated.View>
      <Animated.View style={[styles.ring, { borderColor: ringColor }, covering]} />
    </View>
  );
}

/** Half a ring that begins transparent and ends full, clockwise. */
function Tail({ size, color, start }: { size: number; color: string; start: number }) {
  const gradient = useId();
  const middle = size / 2;
  const radius = middle - STROKE_WIDTH;
  const begin = middle + Math.cos(start) * radius;
  return (
    <>
      <Defs>
        <LinearGradient
          id={gradient}
          gradientUnits="userSpaceOnUse"
          x1={begin}
          y1={middle}
          x2={size - begin}
          y2={middle}
        >
          <Stop offset={0} stopColor={color} stopOpacity={0} />
          <Stop offset={1} stopColor={color} stopOpacity={1} />
        </LinearGradient>
      </Defs>
      <Path
        d={clockwiseArc({ x: middle, y: middle }, radius, start, TURN / 2)}
        fill="none"
        stroke={`url(#${gradient})`}
        strokeWidth={STROKE_WIDTH}
      />
    </>
  );
}

const styles = StyleSheet.create({
  ring: {
    position: 'absolute',
    top: STROKE_WIDTH / 2,
    right: STROKE_WIDTH / 2,
    bottom: STROKE_WIDTH / 2,
    left: STROKE_WIDTH / 2,
    borderWidth: STROKE_WIDTH,
    borderRadius: 999,
  },
});
