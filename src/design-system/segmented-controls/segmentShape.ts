import type { ViewStyle } from 'react-native';
import { spacing } from '../theme/spacing';

/** Where a segment stands in its row. A single one is a "start". */
export type SegmentType = 'start' | 'middle' | 'end';

export const segmentType = (position: number, count: number): SegmentType => {
  if (position === 0) return 'start';
  return position < count - 1 ? 'middle' : 'end';
};

/** Neighbours share one line, and only the outer ends of a row are round. */
export function segmentShape(type: SegmentType, density: number): ViewStyle {
  const height = spacing(5 + density * 0.5);
  const radius = height / 2;
  return {
    height,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: height / 2,
    borderWidth: 1,
    ...(type !== 'start' && { borderLeftWidth: 0 }),
    ...(type === 'start' && { borderTopLeftRadius: radius, borderBottomLeftRadius: radius }),
    ...(type === 'end' && { borderTopEndRadius: radius, borderBottomEndRadius: radius }),
  };
}
