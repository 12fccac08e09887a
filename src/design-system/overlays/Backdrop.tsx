import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTheme } from '../theme/ThemeContext';
import { TouchableWithoutFeedback } from '../touchables/TouchableWithoutFeedback';
import { createViewStyle } from '../utilities/createStyle';
import { useFocusInside } from './useFocusInside';

export interface BackdropProps {
  /** Dims what lies behind. */
  withScrim?: boolean;
  /** Called for a press that nothing in the content takes. */
  onBackdropPress?: () => void;
  /** The style of the area that holds the content. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const filling = createViewStyle({ flex: 1 });

/** A layer over the whole screen that lets no touch through. */
export function Backdrop({ withScrim = true, onBackdropPress, style, children }: BackdropProps) {
  const { tokens } = useTheme();
  const scrim = withScrim && { backgroundColor: tokens['md.custom.color.scrim.semitransparent'] };
  return (
    <View
      ref={useFocusInside(true, onBackdropPress)}
      accessibilityViewIsModal
      onAccessibilityEscape={onBackdropPress}
      style={[StyleSheet.absoluteFill, filling, scrim]}
    >
      <TouchableWithoutFeedback accessible={false} onPress={onBackdropPress} style={filling}>
        <View style={[filling, style]}>{children}</View>
      </TouchableWithoutFeedback>
    </View>
  );
}
Backdrop.displayName = 'Backdrop';
