import { useEffect, useRef } from 'react';
import type { ViewProps } from 'react-native';
import { announce } from '@/platform/screenReader';
import { type StepListener, sliderActions } from '../gestures/stepActions';
import { isAndroid } from '../utilities/platform';
import { type SpokenValue, spokenValue } from './spokenValue';

interface SliderAccessibility {
  label?: string;
  value: SpokenValue;
  disabled?: boolean;
  onStep: StepListener;
}

/** What a slider tells screen readers, and how it is moved without dragging. */
export function useSliderAccessibility({
  label,
  value,
  disabled = false,
  onStep,
}: SliderAccessibility): ViewProps {
  const { onAccessibilityAction, ...steps } = sliderActions((right, up) => {
    if (!disabled) onStep(right, up);
  });
  // iPhones read the new value of the slider that they moved. Android does so for bare numbers alone.
  const isStepped = useRef(false);
  useEffect(() => {
    if (isStepped.current && isAndroid) announce(value.text);
    isStepped.current = false;
  }, [value.text]);
  return {
    ...steps,
    onAccessibilityAction: (event) => {
      isStepped.current = true;
      onAccessibilityAction?.(event);
    },
    'aria-label': label,
    'aria-disabled': disabled,
    tabIndex: disabled ? -1 : 0,
    ...spokenValue(value),
  };
}
