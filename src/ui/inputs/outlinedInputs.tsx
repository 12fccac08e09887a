/*
 * Draws two outlined form fields that share a border and an optional label underneath: one opens a
 * choice made elsewhere, the other takes typing. Neither keeps its value, so a change shows only
 * once the caller passes the new one back. Both hand their remaining view props to the labelled
 * column around the field, not to the field itself.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, TextInput, type ViewProps } from 'react-native';
import {
  CompatIcon,
  HStack,
  Touchable,
  Typography,
  typographyStyleForVariant,
  useDrawnColors,
  useTheme,
  VStack,
} from '@/design-system';

interface LabelledProps extends ViewProps {
  /** Below the field. */
  label?: string;
  children: ReactNode;
}

/**
 * An empty label counts as none, so no line of text is drawn for it.
 */
const Labelled = ({ label, children, ...viewProps }: LabelledProps) => (
  <VStack spacing={4} {...viewProps}>
    {children}
    {label ? (
      <Typography variant="labelMedium" textColor="secondary">
        {label}
      </Typography>
    ) : null}
  </VStack>
);

interface InputDropdownButtonProps extends Omit<LabelledProps, 'children'> {
  placeholder: string;
  /**
   * Undefined shows the placeholder in the secondary colour. An empty string counts as a value and
   * leaves the field blank.
   */
  value?: string;
  onPress?: () => void;
  /**
   * Applied after onPress, so a handler in here takes its place.
   */
  touchableProps?: Partial<ComponentProps<typeof Touchable>>;
}

/** A field whose value is chosen elsewhere. */
export function InputDropdownButton({
  placeholder,
  value,
  onPress,
  touchableProps,
  ...labelledProps
}: InputDropdownButtonProps) {
  const tokens = useDrawnColors();
  return (
    <Labelled {...labelledProps}>
      <Touchable onPress={onPress} {...touchableProps}>
        <HStack
          alignItems="center"
          justifyContent="space-between"
          style={[styles.outline, { borderColor: tokens['md.sys.color.outline'] }]}
        >
          <Typography textColor={value === undefined ? 'secondary' : 'primary'}>
            {value ?? placeholder}
          </Typography>
          <CompatIcon kind="ui/arrowDown" size={16} />
        </HStack>
      </Touchable>
    </Labelled>
  );
}

interface InputTextProps extends Omit<LabelledProps, 'children'> {
  placeholder: string;
  value: string;
  onChange?: (text: string) => void;
  /**
   * Applied last, so these win over the props above: a style replaces the text style and outline
   * as a whole, and an onChangeText keeps onChange from being called.
   */
  textInputProps?: ComponentProps<typeof TextInput>;
}

/** A field to type in, which selects its text when it gets the focus. */
export function InputText({
  placeholder,
  value,
  onChange,
  textInputProps,
  ...labelledProps
}: InputTextProps) {
  const theme = useTheme();
  const tokens = useDrawnColors();
  return (
    <Labelled {...labelledProps}>
      <TextInput
        selectTextOnFocus
        underlineColorAndroid="transparent"
        placeholder={placeholder}
        placeholderTextColor={tokens['md.sys.color.on-surface-variant']}
        value={value}
        onChangeText={onChange}
        style={[
          typographyStyleForVariant(theme, 'bodyMedium', undefined, 'primary', false),
          styles.outline,
          { borderColor: tokens['md.sys.color.outline'] },
        ]}
        {...textInputProps}
      />
    </Labelled>
  );
}

const styles = StyleSheet.create({
  outline: { borderWidth: StyleSheet.hairlineWidth, borderRadius: 4, padding: 8 },
});
