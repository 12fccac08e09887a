import { useMemo } from 'react';
import { ListItemSliderInput, type ListItemSliderInputProps } from '@/design-system';
import { rangeTransform } from './rangeTransform';

interface ListItemSliderWithRangeProps extends ListItemSliderInputProps {
  /** The values to choose from, in ascending order. Typed ones may lie between them. */
  range: readonly number[];
}

/** A number of a list, to drag or to type. */
export const ListItemSliderWithRange = ({ range, ...sliderProps }: ListItemSliderWithRangeProps) => (
  <ListItemSliderInput
    minimumValue={range[0]}
    maximumValue={range.at(-1)}
    valueSliderTransform={useMemo(() => rangeTransform(range), [range])}
    {...sliderProps}
  />
);
