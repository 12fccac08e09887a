/*
 * Places a snack bar 8 points from the left, right and lower edges of its parent. `containerStyle`
 * goes to the positioned wrapper and can move it, while `style` still reaches the strip inside.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { createViewStyle } from '../utilities/createStyle';
import { SnackBar, type SnackBarProps } from './SnackBar';

export interface SnackBarFloatingProps extends SnackBarProps {
  containerStyle?: StyleProp<ViewStyle>;
}

const overLowerEdge = createViewStyle({ position: 'absolute', bottom: 8, left: 8, right: 8 });

/** A snack bar over the lower edge of its parent. */
export function SnackBarFloating({ containerStyle, ...snackBarProps }: SnackBarFloatingProps) {
  return (
    <View style={[overLowerEdge, containerStyle]}>
      <SnackBar {...snackBarProps} />
    </View>
  );
}
SnackBarFloating.displayName = 'SnackBarFloating';
