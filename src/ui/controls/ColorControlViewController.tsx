import { observerFC, VStack, type WheelColor } from '@/design-system';
import { usePresetStore } from '../stores/storeHooks';
import { testIds } from '../testIds';
import { ColorPicker, type ColorPickerProps } from './ColorPicker';
import { ColorPresetsViewController } from './ColorPresetsViewController';
import { settled } from './settled';

interface ColorControlViewControllerProps extends ColorPickerProps {
  onSlidingComplete: (value: WheelColor) => unknown;
}

/** The colour of a light, a group or a preset, with the network's favourites. */
export const ColorControlViewController = observerFC<ColorControlViewControllerProps>(
  'ColorControlVC',
  ({ value, disabled = false, onSlidingStart, onSlidingComplete, ...pickerProps }) => {
    const store = usePresetStore();
    return (
      <VStack spacing={24} paddingTop={24} alignItems="center">
        <ColorPicker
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
