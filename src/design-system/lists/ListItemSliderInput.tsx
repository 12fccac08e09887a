import { useState } from 'react';
import { type StyleProp, TextInput, type TextInputProps, type TextStyle, type ViewStyle } from 'react-native';
import { numberText } from '@/platform/writing';
import { endEditingProps } from '../inputs/endEditing';
import { BasicSlider, type BasicSliderProps } from '../sliders/BasicSlider';
import { drawnColors } from '../theme/drawnColors';
import { useTheme } from '../theme/ThemeContext';
import { typographyStyleForVariant } from '../typography/typographyStyleForVariant';
import { useValueWidth } from '../typography/useValueWidth';
import { createTextStyle, createViewStyle } from '../utilities/createStyle';
import { selectAndroidOrIOS } from '../utilities/platform';
import { HStack } from '../utilities/Stack';
import { submittedNumber } from './submittedNumber';

/** Runs a slider over other numbers than its values. */
export interface SliderTransform {
  valueToSliderValue: (value: number) => number;
  sliderValueToValue: (position: number) => number;
  /** On the slider's scale, for each press of an arrow key. */
  keyStep?: number;
}

/** In what people read and type a value. */
export interface SliderUnit {
  /** Follows the number while nobody types. */
  text: string;
  /** How much of the value is one of it. */
  size: number;
}

export interface ListItemSliderInputProps extends BasicSliderProps {
  value: number;
  /** Its text alone, for the unit of the value itself; or what suits the present value. */
  unit?: string | SliderUnit;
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
const field = createTextStyle({ minHeight: 44, textAlign: 'center', textAlignVertical: 'center' });
const FIELD_WIDTH = 67;

/** A number to drag or to type, under a row that names it. */
export function ListItemSliderInput({
  value,
  onValueChange,
  unit = '',
  label,
  valueSliderTransform = plain,
  containerStyle,
  inputStyle,
  ...sliderProps
}: ListItemSliderInputProps) {
  const theme = useTheme();
  const tokens = drawnColors(theme);
  const width = useValueWidth(FIELD_WIDTH);
  const { valueToSliderValue, sliderValueToValue, keyStep } = valueSliderTransform;
  const { minimumValue, maximumValue, step, disabled = false } = sliderProps;
  const { text: unitText, size } = typeof unit === 'string' ? { text: unit, size: 1 } : unit;
  const number = numberText(Number((value / size).toFixed(2)));
  const shown = label ?? `${number}${unitText}`;
  /** What is typed, while somebody types, the value that it takes the place of, and in which unit that was read. */
  const [typed, setTyped] = useState<{ text: string; former: number; unitSize: number }>();
  /** All of the number at first, so that a new one takes its place. Later it is the user's. */
  const [selection, setSelection] = useState<TextInputProps['selection']>();

  const open = () => {
    setTyped({ text: number, former: value, unitSize: size });
    setSelection({ start: 0, end: number.length });
  };
  // Tells at once: on phones a press on "Save" leaves the field its focus.
  const type = (text: string) => {
    const { former, unitSize } = typed ?? { former: value, unitSize: size };
    setTyped({ text, former, unitSize });
    const range = { minimumValue, maximumValue, unitSize, ...(valueSliderTransform === plain && { step }) };
    onValueChange(submittedNumber(text, range) ?? former);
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
        keyStep={keyStep}
        spokenValue={{ now: value, min: minimumValue, max: maximumValue, text: shown }}
      />
      <TextInput
        value={typed?.text ?? shown}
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
          width,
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
