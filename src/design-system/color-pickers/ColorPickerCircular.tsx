/*
 * Measures its own width and hands it to WheelPicker. Nothing is drawn before the first layout,
 * because a width of 0 would give the wheel a negative radius. A width passed by the caller stands
 * after the measured one and replaces it.
 */
import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { createViewStyle } from '../utilities/createStyle';
import { WheelPicker, type WheelPickerProps } from './WheelPicker';

export interface ColorPickerCircularProps extends Partial<WheelPickerProps> {
  style?: StyleProp<ViewStyle>;
}

const filling = createViewStyle({ flex: 1 });

/** A wheel of all hues and saturations, as wide as its parent lets it be. */
export function ColorPickerCircular({ style, ...wheelProps }: ColorPickerCircularProps) {
  const [width, setWidth] = useState(0);
  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={[filling, style]}>
      {width > 0 ? <WheelPicker width={width} {...wheelProps} /> : null}
    </View>
  );
}
ColorPickerCircular.displayName = 'ColorPickerCircular';
