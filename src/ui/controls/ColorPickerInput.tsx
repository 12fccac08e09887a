/*
 * Shows a colour as text in a box and lets it be replaced by typing. The label takes the shared
 * value itself and not a string, so its text can follow a drag. TypedValue gets this label to show
 * and typedColor to judge what was typed.
 */
import type { TextInputProps } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { ReText, typographyStyleForVariant, useTheme, useValueWidth } from '@/design-system';
import { ControlLabel, type ControlLabelProps } from './ControlLabel';
import { labelText } from './SliderLabel';
import { TypedValue, type TypedValueProps } from './TypedValue';
import { typedColor } from './typedColor';

interface ColorPickerLabelProps extends Omit<ControlLabelProps, 'children'> {
  /** "#" and six hexadecimal digits. */
  color: SharedValue<string>;
}

/**
 * Label and typing field both take their width from this number, so that they are equally wide.
 */
const WIDTH = 90;

export function ColorPickerLabel({ color, style, ...labelProps }: ColorPickerLabelProps) {
  const theme = useTheme();
  const width = useValueWidth(WIDTH);
  return (
    <ControlLabel style={[width, style]} {...labelProps}>
      <ReText
        text={color}
        numberOfLines={1}
        style={[typographyStyleForVariant(theme, 'bodyMedium', 'center', 'primary'), labelText]}
      />
    </ControlLabel>
  );
}

interface ColorPickerInputProps extends Omit<TypedValueProps, 'shown' | 'accept' | 'prefix' | 'fieldProps'> {
  color: SharedValue<string>;
}

/**
 * Six characters are enough for the digits, since the "#" is given separately as a prefix.
 */
const hexKeyboard: TextInputProps = { autoCapitalize: 'none', autoCorrect: false, maxLength: 6 };

/** The colour as text. Tapped, it takes another. */
export const ColorPickerInput = ({ color, ...inputProps }: ColorPickerInputProps) => (
  <TypedValue
    shown={<ColorPickerLabel color={color} />}
    accept={typedColor}
    prefix="#"
    fieldProps={hexKeyboard}
    style={useValueWidth(WIDTH)}
    {...inputProps}
  />
);
