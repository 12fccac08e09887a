import { useRef } from 'react';
import { observerFC, VStack } from '@/design-system';
import { useForget } from '../screen/useForget';
import { usePresetStore } from '../stores/storeHooks';
import { settled } from './settled';
import { TemperaturePresetsViewController } from './TemperaturePresetsViewController';
import { TemperatureSlider, type TemperatureSliderProps } from './TemperatureSlider';

interface TemperatureControlViewControllerProps
  extends Omit<TemperatureSliderProps, 'shouldUpdateSliderValues'> {
  onSlidingComplete: (value: number) => unknown;
}

/** The colour temperature of a light, a group or a preset, with the network's favourites. */
export const TemperatureControlViewController = observerFC<TemperatureControlViewControllerProps>(
  'TemperatureControlVC',
  ({ value, minValue, maxValue, disabled = false, onSlidingStart, onSlidingComplete, ...sliderProps }) => {
    const store = usePresetStore();
    useForget(store?.endEditMode);
    /** The thumb goes to a favourite, but stays where a finger left it. */
    const follows = useRef(false);
    return (
      <VStack spacing={24} paddingTop={24} alignItems="center">
        <TemperatureSlider
          value={value}
          minValue={minValue}
          maxValue={maxValue}
          disabled={disabled || store?.isEditMode}
          shouldUpdateSliderValues={follows}
          onSlidingStart={(start) => {
            if (!store) return;
            follows.current = false;
            onSlidingStart?.(start);
          }}
          onSlidingComplete={store && onSlidingComplete}
          {...sliderProps}
        />
        <TemperaturePresetsViewController
          currentTemperature={value}
          kelvinMin={minValue}
          kelvinMax={maxValue}
          onSelect={(temperature) => {
            void settled(onSlidingComplete(temperature));
            follows.current = true;
          }}
        />
      </VStack>
    );
  },
);
