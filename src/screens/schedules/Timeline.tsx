/*
 * Draws a hollow dot, a dashed line and a filled dot below each other, hidden from screen readers.
 */
import { View } from 'react-native';
import Svg, { Line } from 'react-native-svg';
import { createViewStyle, useDrawnColors } from '@/design-system';

const column = createViewStyle({ width: 56, alignItems: 'center', justifyContent: 'center' });
const end = createViewStyle({ width: 8, height: 8, borderRadius: 4 });
const open = createViewStyle({ borderWidth: 2 });

/** Joins the start of something, above, with its end. */
export function Timeline() {
  const color = useDrawnColors()['md.sys.color.on-surface-variant'];
  // The drawing is 80 high: two dots of 8 and a line of 64. Centred at x 1 with a stroke of 2, the
  // line exactly fills its 2 wide canvas.
  return (
    <View aria-hidden style={column}>
      <View style={[end, open, { borderColor: color }]} />
      <Svg width={2} height={64}>
        <Line x1={1} y1={0} x2={1} y2={64} stroke={color} strokeWidth={2} strokeDasharray={[5, 5]} />
      </Svg>
      <View style={[end, { backgroundColor: color }]} />
    </View>
  );
}
