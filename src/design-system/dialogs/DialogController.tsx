import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';
import { animationDurations } from '../motion/animationDurations';
import { Backdrop } from '../overlays/Backdrop';
import { useTheme } from '../theme/ThemeContext';
import { clamp } from '../utilities/clamp';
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

/** What a dialog with long buttons needs. On small phones the margins make way for it. */
const ROOMY_WIDTH = 312;

/** A dialog over the whole screen, there as long as it is drawn. */
export function DialogController({ onBackdropPress, containerStyle, ...dialogProps }: DialogControllerProps) {
  const { spacing } = useTheme();
  const { width } = useSafeAreaFrame();
  const { top, bottom } = useSafeAreaInsets();
  const padding = clamp((width - ROOMY_WIDTH) / 2, spacing(2), spacing(6));
  const margins = { padding, paddingVertical: Math.max(padding, top, bottom) };
  return (
    <Animated.View entering={fadeIn} style={StyleSheet.absoluteFill}>
      <Backdrop onBackdropPress={onBackdropPress} style={[centering, margins, containerStyle]}>
        <Dialog {...dialogProps} />
      </Backdrop>
    </Animated.View>
  );
}
DialogController.displayName = 'DialogController';
