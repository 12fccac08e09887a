/*
 * Draws the ring of a radio button, with a dot inside while it is selected. Ring and dot share one
 * colour, which follows from `selected` and `enabled`.
 */
import { View, type ViewProps } from 'react-native';
import Animated, { ZoomIn } from 'react-native-reanimated';
import { deviceInformation } from '@/platform/deviceInformation';
import { animationDurations } from '../motion/animationDurations';
import { useDrawnColors } from '../theme/drawnColors';
import type { ColorTokenKey } from '../tokens/TokenTable';
import { createViewStyle } from '../utilities/createStyle';
import { selectAndroidOrIOS } from '../utilities/platform';

export interface RadioButtonCircleProps extends ViewProps {
  selected?: boolean;
  enabled?: boolean;
}

const RING = selectAndroidOrIOS(20, 24);
/**
 * On tablets 10 becomes 12 and 14 becomes 16. Both still fit inside the ring, whose borders leave
 * 16 of 20 and 20 of 24.
 */
const DOT = selectAndroidOrIOS(10, 14) + (deviceInformation.type === 'tablet' ? 2 : 0);

const ring = createViewStyle({
  width: RING,
  height: RING,
  borderRadius: RING,
  borderWidth: 2,
  alignItems: 'center',
  justifyContent: 'center',
});
const dot = createViewStyle({ width: DOT, height: DOT, borderRadius: DOT });
const zoomIn = ZoomIn.duration(animationDurations.short2);

/**
 * Being disabled outweighs being selected, so only the dot then tells a selected button from the
 * others.
 */
function radioButtonColor(selected: boolean, enabled: boolean): ColorTokenKey {
  if (!enabled) return 'md.custom.color.on-surface.content.disabled';
  return selected ? 'md.sys.color.primary' : 'md.sys.color.on-surface-variant';
}

/**
 * Without `enabled` the circle is drawn in the disabled colour.
 */
export function RadioButtonCircle({
  selected = false,
  enabled = false,
  style,
  ...viewProps
}: RadioButtonCircleProps) {
  const tokens = useDrawnColors();
  const color = tokens[radioButtonColor(selected, enabled)];
  // The dot is mounted on selection, which plays the zoom. It has no exit animation and vanishes
  // at once.
  return (
    <View style={[ring, { borderColor: color }, style]} {...viewProps}>
      {selected ? <Animated.View entering={zoomIn} style={[dot, { backgroundColor: color }]} /> : null}
    </View>
  );
}
RadioButtonCircle.displayName = 'RadioButtonCircle';
