import Animated, { useAnimatedProps } from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';
import { clockwiseArc, TURN } from '@/design-system';
import { STROKE_WIDTH } from './controlConstants';
import type { ReadableValue } from './ReadableValue';

interface TrimmedArcProps {
  /** The edge of the drawing, in whose middle the arc has its centre. */
  size: number;
  radius: number;
  /** The angle at which the arc begins, and how far it runs clockwise. */
  start: number;
  length: number;
  trackColor: string;
  color: string;
  /** How much of the track is filled, 0 to 1. */
  progress: ReadableValue<number>;
}

const AnimatedPath = Animated.createAnimatedComponent(Path);

/** A track that fills up. */
export function TrimmedArc({ size, radius, start, length, trackColor, color, progress }: TrimmedArcProps) {
  const d = clockwiseArc({ x: size / 2, y: size / 2 }, radius, start, length);
  const distance = radius * length;
  const isOpen = length < TURN;
  const line = {
    d,
    fill: 'none',
    strokeWidth: STROKE_WIDTH,
    strokeLinecap: isOpen ? 'round' : 'butt',
  } as const;
  // One dash as long as the track, drawn back by what is still empty.
  const trimmed = useAnimatedProps(() => ({ strokeDashoffset: distance * (1 - progress.get()) }));
  return (
    <Svg width={size} height={size}>
      <Path {...line} stroke={trackColor} />
      <AnimatedPath
        {...line}
        stroke={color}
        strokeDasharray={[distance, 2 * distance]}
        animatedProps={trimmed}
      />
    </Svg>
  );
}
