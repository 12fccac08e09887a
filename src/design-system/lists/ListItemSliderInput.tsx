import { useState } from 'react';
import { type StyleProp, TextInput, type TextStyle, type ViewStyle } from 'react-native';
import { BasicSlider, type BasicSliderProps } from '../sliders/BasicSlider';
import { drawnColors } from '../theme/drawnColors';
import { useTheme } from '../theme/ThemeContext';
import { typographyStyleForVariant } from '../typography/typographyStyleForVariant';
import { createTextStyle, createViewStyle } from '../utilities/createStyle';
import { selectAndroidOrIOS } from '../utilities/platform';
import { HStack } from '../utilities/Stack';
import { submittedNumber } from './submittedNumber';

export interface ListItemSliderInputProps extends BasicSliderProps {
  value: number;
  /** Told each value that the slider moves to, and the one that is typed. */
  onValueChange: (value: number) => void;
  containerStyle?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
}

const filling = createViewStyle({ flex: 1 });
const field = createTextStyle({ width: 67, height: 44, textAlign: 'center', textAlignVertical: 'center' });

/** A number to drag or to type, under a row that names it. */
export function ListItemSliderInput({
  value,
  onValueChange,
  containerStyle,
  inputStyle,
  ...sliderProps
}: ListItemSliderInputProps) {
  const theme = useTheme();
  const tokens = drawnColors(theme);
  const [text, setText] = useState(String(value));
  const [textValue, setTextValue] = useState(value);
  if (textValue !== value) {
    setTextValue(value);
    setText(String(value));
  }

  const submit = () => {
    const number = submittedNumber(text, sliderProps);
    if (number === undefined) return;
    onValueChange(number);
    setText(String(number));
  };

  return (
    <HStack alignItems="center" spacing={8} padding={8} style={containerStyle}>
      <BasicSlider
        value={value}
        onValueChange={onValueChange}
        hitSlop={{ top: 40, bottom: 40 }}
        thumbTintColor={tokens['md.sys.color.primary']}
        minimumTrackTintColor={tokens['md.sys.color.primary']}
        maximumTrackTintColor={tokens['md.sys.color.surface-variant']}
        style={filling}
        {...sliderProps}
      />
      <TextInput
        value={text}
        onChangeText={setText}
        onSubmitEditing={submit}
        keyboardType="number-pad"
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
