/*
 * Draws a circle six points wide in the theme's primary colour. The shape is made once, and only
 * the colour is read at each render.
 */
import { View } from 'react-native';
import { useDrawnColors } from '../theme/drawnColors';
import { createViewStyle } from '../utilities/createStyle';

const dot = createViewStyle({ width: 6, height: 6, borderRadius: 6 });

/** A dot that marks something new. */
export function TrailingIndicator() {
  const tokens = useDrawnColors();
  return <View style={[dot, { backgroundColor: tokens['md.sys.color.primary'] }]} />;
}
TrailingIndicator.displayName = 'TrailingIndicator';
