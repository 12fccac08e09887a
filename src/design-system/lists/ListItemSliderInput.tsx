import { useState } from 'react';
import { type StyleProp, TextInput, type TextInputProps, type TextStyle, type ViewStyle } from 'react-native';
import { endEditingProps } from '../inputs/endEditing';
import { BasicSlider, type BasicSliderProps } from '../sliders/BasicSlider';
import { drawnColors } from '../theme/drawnColors';
import { useTheme } from '../theme/ThemeContext';
import { typographyStyleForVariant } from '../typography/typographyStyleForVariant';
import { createTextStyle, createViewStyle } from '../utilities/createStyle';
import { selectAndroidOrIOS } from '../utilities/platform';
import { HStack } from '../utilities/Stack';
import { submittedNumber } from './submittedNumber';

/** Runs a slider over other numbers than its values. */
export interface SliderTransform {
  valueToSliderValue: (value: number) => number;
  sliderValueToValue: (position: number) => number;
}

export interface ListItemSliderInputProps extends BasicSliderProps {
  value: number;
  /** Follows the value while nobody types. */
  unit?: string;
  /** What the field says while nobody types, in place of the value and its unit. */
  label?: string;
  /** `step` counts on the slider's scale then, the bounds are values all the same. */
  valueSliderTransform?: SliderTransform;
  /** Told each value that the slider moves to, and each that is typed. */
  onValueChange: (value: number) => void;
  containerStyle?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
}

const plain: SliderTransform = {
  valueToSliderValue: (value) => value,
  sliderValueToValue: (position) => position,
};
const filling = createViewStyle({ flex: 1 });
// Ends below what rows have at their right.
const row = createViewStyle({ paddingVertical: 8, paddingLeft: 16, paddingRight: 24 });
const field = createTextStyle({ width: 67, height: 44, textAlign: 'center', textAlignVertical: 'center' });

/** A number to drag or to type, under a row that names it. */
export function ListItemSliderInput({
  value,
  onValueChange,
  unit = '',
  label = `${value}${unit}`,
  valueSliderTransform: { valueToSliderValue, sliderValueToValue } = plain,
  containerStyle,
  inputStyle,
  ...sliderProps
}: ListItemSliderInputProps) {
  const theme = useTheme();
  const tokens = drawnColors(theme);
  const { minimumValue, maximumValue, disabled = false } = sliderProps;
  /** What is typed, while somebody types, and the value that it takes the place of. */
  const [typed, setTyped] = useState<{ text: string; former: number }>();
  /** All of the number at first, so that a new one takes its place. Later it is the user's. */
  const [selection, setSelection] = useState<TextInputProps['selection']>();

  const open = () => {
    const text = String(value);
    setTyped({ text, former: value });
    setSelection({ start: 0, end: text.length });
  };
  // Tells at once: on phones a press on "Save" leaves the field its focus.
  const type = (text: string) => {
    const former = typed?.former ?? value;
    setTyped({ text, former });
    onValueChange(submittedNumber(text, sliderProps) ?? former);
  };

  return (
    <HStack alignItems="center" spacing={16} style={[row, containerStyle]}>
      <BasicSlider
        hitSlop={{ top: 40, bottom: 40 }}
        thumbTintColor={tokens['md.sys.color.primary']}
        minimumTrackTintColor={tokens['md.sys.color.primary']}
        maximumTrackTintColor={tokens['md.sys.color.surface-variant']}
        style={filling}
        {...sliderProps}
        value={valueToSliderValue(value)}
        minimumValue={minimumValue === undefined ? undefined : valueToSliderValue(minimumValue)}
        maximumValue={maximumValue === undefined ? undefined : valueToSliderValue(maximumValue)}
        onValueChange={(position) => onValueChange(sliderValueToValue(position))}
      />
      <TextInput
        value={typed?.text ?? label}
        onFocus={open}
        selectTextOnFocus
        selection={selection}
        onSelectionChange={() => setSelection(undefined)}
        onChangeText={type}
        {...endEditingProps({ onEndEditing: () => setTyped(undefined) })}
        editable={!disabled}
        inputMode="numeric"
        returnKeyType="done"
        aria-label={sliderProps['aria-label']}
        style={[
          typographyStyleForVariant(theme, 'bodyMedium'),
          field,
          {
            backgroundColor:
              tokens[
                selectAndroidOrIOS('md.custom.color.surface.elevation3', 'md.custom.color.surface.elevation2')
              ],
            borderRadius: tokens['md.sys.shape.corner.small'],
          },
          inputStyle,
        ]}
      />
    </HStack>
  );
}
ListItemSliderInput.displayName = 'ListItemSliderInput';
