/*
 * Sets the slider above the favourites and leads both to the same onSlidingComplete, so the owner
 * needn't tell a drag or a typed number from a tapped favourite. Both hand over a fraction of the
 * range between minValue and maxValue. While the store is in edit mode, the slider is disabled.
 */
import { observerFC, VStack } from '@/design-system';
import { useForget } from '../screen/useForget';
import { usePresetStore } from '../stores/storeHooks';
import { settled } from './settled';
import { TemperaturePresetsViewController } from './TemperaturePresetsViewController';
import { TemperatureSlider, type TemperatureSliderProps } from './TemperatureSlider';

interface TemperatureControlViewControllerProps extends TemperatureSliderProps {
  /**
   * Optional for the slider but required here, since a tapped favourite is reported through it as
   * well.
   */
  onSlidingComplete: (value: number) => unknown;
}

/** The colour temperature of a light, a group or a preset, with the network's favourites. */
export const TemperatureControlViewController = observerFC<TemperatureControlViewControllerProps>(
  'TemperatureControlVC',
  ({ value, minValue, maxValue, disabled = false, onSlidingStart, onSlidingComplete, ...sliderProps }) => {
    // Without a store, the slider gets no callbacks for the start and the end of a touch.
    const store = usePresetStore();
    useForget(store?.endEditMode);
    return (
      <VStack spacing={24} paddingTop={24} alignItems="center">
        <TemperatureSlider
          value={value}
          minValue={minValue}
          maxValue={maxValue}
          disabled={disabled || store?.isEditMode}
          onSlidingStart={store && onSlidingStart}
          onSlidingComplete={store && onSlidingComplete}
          {...sliderProps}
        />
        <TemperaturePresetsViewController
          currentTemperature={value}
          kelvinMin={minValue}
          kelvinMax={maxValue}
          onSelect={(temperature) => void settled(onSlidingComplete(temperature))}
        />
      </VStack>
    );
  },
);
