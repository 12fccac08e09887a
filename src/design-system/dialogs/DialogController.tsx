import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { animationDurations } from '../motion/animationDurations';
import { Backdrop } from '../overlays/Backdrop';
import { useTheme } from '../theme/ThemeContext';
import { createViewStyle } from '../utilities/createStyle';
import { Dialog, type DialogProps } from './Dialog';

export interface DialogControllerProps extends DialogProps {
  /** Called for a press beside the dialog. */
  onBackdropPress?: () => void;
  /** The style of the area in whose middle the dialog stands. */
  containerStyle?: StyleProp<ViewStyle>;
}

const fadeIn = FadeIn.duration(animationDurations.short3);
const centering = createViewStyle({ alignItems: 'center', justifyContent: 'center' });

/** A dialog over the whole screen, there as long as it is drawn. */
export function DialogController({ onBackdropPress, containerStyle, ...dialogProps }: DialogControllerProps) {
  const { spacing } = useTheme();
  return (
    <Animated.View entering={fadeIn} style={StyleSheet.absoluteFill}>
      <Backdrop
        onBackdropPress={onBackdropPress}
        style={[centering, { padding: spacing(6) }, containerStyle]}
      >
        <Dialog {...dialogProps} />
      </Backdrop>
    </Animated.View>
  );
}
DialogController.displayName = 'DialogController';
