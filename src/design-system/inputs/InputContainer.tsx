/*
 * Frames an input's content in a row and draws the border as a separate layer on top. As that
 * layer is absolutely positioned, a border growing from 1 to 2 does not shift the content.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';
import { useDrawnColors } from '../theme/drawnColors';
import { selectAndroidOrIOS } from '../utilities/platform';

export interface InputContainerProps extends ViewProps {
  variant?: 'outlined' | 'filled';
  focused?: boolean;
  error?: boolean;
}

/** The frame of an input. */
export function InputContainer({
  variant = 'outlined',
  focused = false,
  error = false,
  style,
  children,
  ...viewProps
}: InputContainerProps) {
  const tokens = useDrawnColors();
  // An error outranks focus, so a focused field with an error keeps the error colour.
  const borderColor = error
    ? tokens['md.sys.color.error']
    : focused
      ? tokens['md.sys.color.primary']
      : tokens['md.sys.color.outline'];
  // A marked frame has the thicker border in either variant. A filled one at rest has none; on
  // focus it gets a border of width 2. The layer ignores touches so that they reach the input
  // beneath.
  const isMarked = focused || error;
  return (
    <View
      {...viewProps}
      style={[
        styles.frame,
        variant === 'filled' && { backgroundColor: tokens['md.custom.color.surface.elevation2'] },
        style,
      ]}
    >
      {children}
      {variant === 'outlined' || isMarked ? (
        <View
          pointerEvents="none"
          style={[
            StyleSheet.absoluteFill,
            { borderColor, borderWidth: isMarked ? 2 : 1, borderRadius: styles.frame.borderRadius },
          ]}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: selectAndroidOrIOS(56, 48),
    borderRadius: selectAndroidOrIOS(8, 12),
  },
});
