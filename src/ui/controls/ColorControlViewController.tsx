/*
 * Puts the colour wheel above the network's favourites and sends the final colour of either to the
 * same onSlidingComplete. The preset store decides how far the wheel works: without a store it
 * reports neither the start nor the end of a touch, and in edit mode it is disabled.
 */
import { observerFC, VStack, type WheelColor } from '@/design-system';
import { useForget } from '../screen/useForget';
import { usePresetStore } from '../stores/storeHooks';
import { testIds } from '../testIds';
import { ColorPresetsViewController } from './ColorPresetsViewController';
import { ColorWheelPicker, type ColorWheelPickerProps } from './ColorWheelPicker';
import { settled } from './settled';

interface ColorControlViewControllerProps extends ColorWheelPickerProps {
  /**
   * Required here, though optional for the wheel, because a tap on a favourite calls it too.
   */
  onSlidingComplete: (value: WheelColor) => unknown;
}

/** The colour of a light, a group or a preset, with the network's favourites. */
export const ColorControlViewController = observerFC<ColorControlViewControllerProps>(
  'ColorControlVC',
  ({ value, disabled = false, onSlidingStart, onSlidingComplete, ...pickerProps }) => {
    const store = usePresetStore();
    useForget(store?.endEditMode);
    return (
      <VStack spacing={24} paddingTop={24} alignItems="center">
        <ColorWheelPicker
          value={value}
          disabled={disabled || store?.isEditMode}
          onSlidingStart={store && onSlidingStart}
          onSlidingComplete={store && onSlidingComplete}
          testID={testIds.group.controls.color}
          {...pickerProps}
        />
        <ColorPresetsViewController
          currentColor={value}
          onSelect={(color) => void settled(onSlidingComplete(color))}
        />
      </VStack>
    );
  },
);
