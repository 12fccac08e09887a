/*
 * Gives a touchable surface the shape of its place in the row, an outline colour and, while
 * selected, a fill. The caller's style comes last and can override the shape.
 */
import { TouchableSurface, type TouchableSurfaceProps } from '../surfaces/TouchableSurface';
import { useTheme } from '../theme/ThemeContext';
import { type SegmentType, segmentShape } from './segmentShape';

export interface SegmentedButtonContainerProps extends TouchableSurfaceProps {
  type: SegmentType;
  /**
   * Each step adds 4 to the height of 40, so -2 gives 32.
   */
  density?: number;
  selected?: boolean;
}

/** The outline of one segment. */
export function SegmentedButtonContainer({
  type,
  density = 0,
  selected = false,
  style,
  ...surfaceProps
}: SegmentedButtonContainerProps) {
  const { tokens } = useTheme();
  return (
    <TouchableSurface
      backgroundColor={selected ? tokens['md.sys.color.secondary-container'] : undefined}
      style={[segmentShape(type, density), { borderColor: tokens['md.sys.color.outline'] }, style]}
      {...surfaceProps}
    />
  );
}
SegmentedButtonContainer.displayName = 'SegmentedButtonContainer';
