import type { TextInputProps } from 'react-native';
import { SliderLabel, type SliderLabelProps } from './SliderLabel';
import { submittedText } from './submittedText';
import { TypedValue, type TypedValueProps } from './TypedValue';

export interface SliderInputProps
  extends Pick<SliderLabelProps, 'sharedValue' | 'labelTransformer'>,
    Omit<TypedValueProps, 'shown' | 'accept' | 'prefix' | 'fieldProps' | 'title'> {
  label?: string;
  /** The bounds of what can be typed. */
  min?: number;
  max?: number;
}

const numericKeyboard: TextInputProps = { keyboardType: 'numeric', inputMode: 'numeric' };

/** The value of a slider. Tapped, it takes a number, and hands it over as text. */
export const SliderInput = ({
  sharedValue,
  labelTransformer,
  label,
  min,
  max,
  style,
  ...inputProps
}: SliderInputProps) => (
  <TypedValue
    title={label}
    style={style}
    shown={
      <SliderLabel
        sharedValue={sharedValue}
        labelTransformer={labelTransformer}
        label={label}
        style={style}
      />
    }
    accept={(text) => submittedText(text, min, max)}
    fieldProps={numericKeyboard}
    {...inputProps}
  />
);
