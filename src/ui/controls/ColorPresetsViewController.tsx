/*
 * Links the favourites to the preset store. Adding and deleting go through save, while a chosen
 * favourite is handed up as a wheel colour.
 */
import { observerFC, type WheelColor } from '@/design-system';
import { hexToHsv, hsvToHex } from '../color/colorTexts';
import { useSave } from '../screen/useSave';
import { usePresetStore } from '../stores/storeHooks';
import { FavoriteColors } from './FavoriteColors';

interface ColorPresetsViewControllerProps {
  currentColor: WheelColor;
  onSelect: (color: WheelColor) => void;
}

/** The favourite colours of the network. */
export const ColorPresetsViewController = observerFC<ColorPresetsViewControllerProps>(
  'ColorPresetsVC',
  ({ currentColor, onSelect }) => {
    const store = usePresetStore();
    const { save } = useSave();
    // Without a store there are no colours and room for none, and adding does nothing.
    const colors = store?.colorPresetsHexList ?? [];
    // Brightness is fixed at 1, as a wheel colour has only hue and saturation. The favourite is
    // found below only if its text is exactly the same.
    const current = hsvToHex(currentColor.h, currentColor.s, 1);
    return (
      <FavoriteColors
        colors={colors}
        maxColorCount={store?.maxPresetCount ?? 0}
        isEditMode={store?.isEditMode ?? false}
        selectedIndex={colors.indexOf(current)}
        onAdd={() => store && void save(() => store.addColorPreset(current))}
        onDelete={(index) => store && void save(() => store.deleteColorPreset(store.colorPresets[index]!))}
        onSelect={(index) => {
          // Degrees and percent become fractions: 180 and 50 give 0.5 and 0.5.
          const { h, s } = hexToHsv(colors[index]!);
          onSelect({ h: h / 360, s: s / 100 });
        }}
        onToggleMode={(isEditMode) => store?.onToggleMode(isEditMode)}
      />
    );
  },
);
