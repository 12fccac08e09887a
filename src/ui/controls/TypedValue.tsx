import { type ComponentRef, type ReactNode, type RefObject, useId, useRef, useState } from 'react';
import { TextInput, type TextInputProps, View } from 'react-native';
import {
  createTextStyle,
  endEditingProps,
  TouchableWithoutFeedback,
  Typography,
  typographyStyleForVariant,
  useTheme,
} from '@/design-system';
import { useEndTyping } from '../inputs/endTyping';
import { ControlLabel, type ControlLabelProps } from './ControlLabel';

export interface TypedValueProps extends Omit<ControlLabelProps, 'children'> {
  /** The value that is shown while nobody types. */
  shown: ReactNode;
  /** The same for screen readers. */
  spoken: string;
  /** What a typed text stands for, or nothing if it stands for no value. */
  accept: (text: string) => string | undefined;
  onSubmit: (text: string) => void;
  isFocused: boolean;
  onFocusChange: (isFocused: boolean) => void;
  disabled?: boolean;
  prefix?: string;
  suffix?: string;
  fieldProps?: TextInputProps;
  /** Lets the owner end what is typed. */
  ref: RefObject<ComponentRef<typeof TextInput> | null>;
}

const field = createTextStyle({ width: 52, flexGrow: 1, flexShrink: 1, padding: 0, textAlign: 'center' });

/** In milliseconds. Browsers send the clicks of a tap after it, and one beside the new field would close it. */
const OPENING = 300;

/** A value that becomes a text field when it is tapped. */
export function TypedValue({
  shown,
  spoken,
  accept,
  onSubmit,
  isFocused,
  onFocusChange,
  disabled = false,
  prefix,
  suffix,
  fieldProps,
  title,
  'aria-label': name = title,
  ref,
  ...labelProps
}: TypedValueProps) {
  const theme = useTheme();
  const [text, setText] = useState('');
  const valueId = useId();
  const openedAt = useRef(0);
  // Both the return key and a touch elsewhere end here, once.
  const finish = () => {
    if (text === '' && Date.now() - openedAt.current < OPENING) return ref.current?.focus();
    const accepted = accept(text);
    if (accepted !== undefined) {
      setText('');
      onSubmit(accepted);
    }
    onFocusChange(false);
  };
  useEndTyping(isFocused, finish);
  if (!isFocused) {
    return (
      <TouchableWithoutFeedback
        enabled={!disabled}
        hitSlop={8}
        aria-label={name}
        aria-valuetext={spoken}
        aria-describedby={valueId}
        onPress={() => {
          setText('');
          openedAt.current = Date.now();
          onFocusChange(true);
        }}
      >
        {/* Android would read what moves in it as a text field of its own. */}
        <View id={valueId} pointerEvents="none" importantForAccessibility="no-hide-descendants">
          {shown}
        </View>
      </TouchableWithoutFeedback>
    );
  }
  return (
    <ControlLabel title={title} {...labelProps}>
      {prefix ? <Typography>{prefix}</Typography> : null}
      <TextInput
        ref={ref}
        aria-label={name}
        autoFocus
        editable={!disabled}
        returnKeyType="done"
        selectionColor={theme.tokens['md.sys.color.primary']}
        value={text}
        onChangeText={setText}
        {...endEditingProps({ onEndEditing: finish })}
        {...fieldProps}
        style={[
          typographyStyleForVariant(theme, 'bodyMedium', 'center', 'primary'),
          field,
          // The label's box is frame enough.
          { outlineStyle: 'none' } as object,
        ]}
      />
      {suffix ? <Typography>{suffix}</Typography> : null}
    </ControlLabel>
  );
}
