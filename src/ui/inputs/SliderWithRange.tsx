/*
 * Draws a slider whose positions lie on another scale than the values they stand for. The value
 * and both limits become positions on the way in, and a moved position becomes a value again
 * before onValueChange hears of it.
 */
import { type ComponentProps, useMemo } from 'react';
import { BasicSlider, type SliderTransform } from '@/design-system';
import { rangeTransform } from '../lists/rangeTransform';

interface SliderWithTransformsProps extends ComponentProps<typeof BasicSlider> {
  value: number;
  minimumValue: number;
  maximumValue: number;
  onValueChange: (value: number) => void;
  /**
   * Without it positions equal values. Spoken numbers are taken before the conversion.
   */
  valueSliderTransform?: SliderTransform;
}

const same = (value: number) => value;
const plain: SliderTransform = { valueToSliderValue: same, sliderValueToValue: same };

/** A slider over other numbers than its values. */
export const SliderWithTransforms = ({
  value,
  minimumValue,
  maximumValue,
  onValueChange,
  valueSliderTransform: { valueToSliderValue, sliderValueToValue, keyStep } = plain,
  spokenValue,
  ...sliderProps
}: SliderWithTransformsProps) => (
  <BasicSlider
    hitSlop={{ top: 40, bottom: 40 }}
    value={valueToSliderValue(value)}
    minimumValue={valueToSliderValue(minimumValue)}
    maximumValue={valueToSliderValue(maximumValue)}
    onValueChange={(position) => onValueChange(sliderValueToValue(position))}
    keyStep={keyStep}
    spokenValue={{ now: value, min: minimumValue, max: maximumValue, ...spokenValue }}
    {...sliderProps}
  />
);

type SliderWithRangeProps = Omit<
  SliderWithTransformsProps,
  'minimumValue' | 'maximumValue' | 'valueSliderTransform'
> & {
  /** The values to choose from, in ascending order. */
  range: readonly number[];
};

/**
 * The list needs at least one number, since its ends become the limits: [1, 5, 20] gives 1 and 20.
 * A list built anew on each drawing also rebuilds the conversion.
 */
export const SliderWithRange = ({ range, ...sliderProps }: SliderWithRangeProps) => (
  <SliderWithTransforms
    minimumValue={range[0]!}
    maximumValue={range.at(-1)!}
    valueSliderTransform={useMemo(() => rangeTransform(range), [range])}
    {...sliderProps}
  />
);
