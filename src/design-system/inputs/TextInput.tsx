/*
 * Builds a text field from a label, a framed native input with an optional detail at its end, and
 * a supporting line below. Focus is tracked here because the frame needs it for its border, while
 * error goes to both the frame and the bottom text. The caller's focus and blur handlers still
 * run, after the field's own work. The remaining props go to the native input.
 */
import { type ComponentRef, type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  type TextInputProps as NativeProps,
  TextInput as NativeTextInput,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { InputLabel } from '../input-labels/InputLabel';
import { TextInputBottomText } from '../input-labels/TextInputBottomText';
import { drawnColors } from '../theme/drawnColors';
import { useTheme } from '../theme/ThemeContext';
import { textColors } from '../typography/textColors';
import { typographyStyleForVariant } from '../typography/typographyStyleForVariant';
import { VStack } from '../utilities/Stack';
import { endEditingProps } from './endEditing';
import { InputContainer, type InputContainerProps } from './InputContainer';

/**
 * The native style is left out because style here belongs to the outer column, not to the input.
 */
export interface TextInputProps extends Omit<NativeProps, 'style'> {
  label?: string;
  /** Marks the label with an asterisk. */
  required?: boolean;
  variant?: InputContainerProps['variant'];
  /** A line below the field, in the error colour while `error` is set. */
  supportingText?: string;
  error?: boolean;
  /**
   * When false, the input is not editable, is marked as disabled for accessibility and takes the
   * disabled text colour.
   */
  enabled?: boolean;
  /** Stands at the end of the field. */
  rightDetail?: ReactNode;
  /** Of the field with its label and its supporting text. */
  style?: StyleProp<ViewStyle>;
  ref?: Ref<ComponentRef<typeof NativeTextInput>>;
}

export function TextInput({
  label,
  required = false,
  variant,
  supportingText,
  error = false,
  enabled = true,
  rightDetail,
  clearTextOnFocus = false,
  multiline = false,
  onFocus,
  onBlur,
  onEndEditing,
  style,
  ref,
  ...fieldProps
}: TextInputProps) {
  const theme = useTheme();
  const tokens = drawnColors(theme);
  const field = useRef<ComponentRef<typeof NativeTextInput>>(null);
  // The field keeps its own ref for clearing the text, so the caller's ref is pointed at the same
  // native input.
  useImperativeHandle(ref, () => field.current!);
  const [isFocused, setFocused] = useState(false);
  // Placed before the multiline style and after the base field style, so its settings win over the
  // base ones.
  const font = typographyStyleForVariant(theme, 'bodyLarge', 'auto', enabled ? 'primary' : 'disabled', false);
  return (
    <VStack spacing={4} style={style}>
      <InputLabel label={label} required={required} />
      <InputContainer variant={variant} focused={isFocused} error={error}>
        <NativeTextInput
          aria-label={label}
          aria-disabled={!enabled}
          placeholderTextColor={textColors(theme).hint}
          selectionColor={tokens['md.sys.color.primary']}
          editable={enabled}
          multiline={multiline}
          {...fieldProps}
          {...endEditingProps({
            onEndEditing,
            onBlur(event) {
              // Runs first, so the frame has been told to drop its focus look before the caller's
              // handler is called.
              setFocused(false);
              onBlur?.(event);
            },
          })}
          ref={field}
          onFocus={(event) => {
            setFocused(true);
            // Clearing on focus is done here, as the prop is taken out of those passed to the
            // native input. The native text is emptied first, then onChangeText gets an empty
            // string so that a value held by the caller follows, and only then does the caller's
            // onFocus run.
            if (clearTextOnFocus) {
              field.current?.clear();
              fieldProps.onChangeText?.('');
            }
            onFocus?.(event);
          }}
          style={[styles.field, font, multiline && styles.multiline]}
        />
        {rightDetail ? <View style={styles.detail}>{rightDetail}</View> : null}
      </InputContainer>
      <TextInputBottomText supportingText={supportingText} error={error} textColor="secondary" />
    </VStack>
  );
}
TextInput.displayName = 'TextInput';

/**
 * A multiline field's minimum of 96 exceeds the frame's own minimum height, so the frame grows
 * around it; its text starts at the top.
 */
const styles = StyleSheet.create({
  field: {
    flex: 1,
    alignSelf: 'stretch',
    paddingHorizontal: 16,
    paddingVertical: 12,
    // Or else a browser makes it as wide as 20 letters.
    minWidth: 0,
    // The frame shows the focus.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  multiline: { minHeight: 96, textAlignVertical: 'top' },
  detail: { marginRight: 4 },
});
