import type { StyleProp, ViewStyle } from 'react-native';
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

const centering = createViewStyle({ alignItems: 'center', justifyContent: 'center' });

/** A dialog over the whole screen, there as long as it is drawn. */
export function DialogController({ onBackdropPress, containerStyle, ...dialogProps }: DialogControllerProps) {
  const { spacing } = useTheme();
  return (
    <Backdrop onBackdropPress={onBackdropPress} style={[centering, { padding: spacing(6) }, containerStyle]}>
      <Dialog {...dialogProps} />
    </Backdrop>
  );
}
DialogController.displayName = 'DialogController';
