/*
 * Wraps a touchable in a view that takes an equal share of the row. The margin is padding on that
 * outer view, while the caller's style goes to the touchable inside.
 */
import { View } from 'react-native';
import { Touchable, type TouchableProps } from '../touchables/Touchable';
import { createViewStyle } from '../utilities/createStyle';

export interface SegmentedControlTouchableProps extends TouchableProps {
  /** Room around the touch area. */
  containerMargin?: number;
}

export const equalShare = createViewStyle({ flex: 1, flexShrink: 0 });

export const SegmentedControlTouchable = ({
  containerMargin = 0,
  style,
  ...touchableProps
}: SegmentedControlTouchableProps) => (
  <View style={[equalShare, { padding: containerMargin }]}>
    <Touchable style={[equalShare, style]} {...touchableProps} />
  </View>
);
SegmentedControlTouchable.displayName = 'SegmentedControlTouchable';
