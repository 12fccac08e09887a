/*
 * Translates between the kelvins that the store keeps and the fractions that a light's slider
 * uses. The current fraction becomes kelvins to be marked or added as a favourite, and a tapped
 * favourite becomes a fraction again. FavoriteColors reports an index, so the colours and names
 * must stay in the order of the store's list.
 */
import { observerFC, useTheme } from '@/design-system';
import { useSave } from '../screen/useSave';
import { usePresetStore } from '../stores/storeHooks';
import { FavoriteColors } from './FavoriteColors';
import { getTemperatureColor, useTemperatureColors } from './temperatureColors';
import { fractionOfKelvin, kelvinOf } from './temperatureDisc';

interface TemperaturePresetsViewControllerProps {
  /** From 0 to 1 of the range in kelvin. */
  currentTemperature: number;
  kelvinMin: number;
  kelvinMax: number;
  onSelect: (temperature: number) => void;
}

/** The favourite colour temperatures of the network. One that this light can't show has no colour. */
export const TemperaturePresetsViewController = observerFC<TemperaturePresetsViewControllerProps>(
  'TemperaturePresetsVC',
  ({ currentTemperature, kelvinMin, kelvinMax, onSelect }) => {
    // While there is no store, the list is empty, its limit is 0, and adding or deleting does
    // nothing.
    const store = usePresetStore();
    const { save } = useSave();
    // Also serves as a mark: colorOf returns it for a kelvin outside the range, and validate
    // recognises such favourites by comparing with it.
    const outOfRange = useTheme().tokens['md.custom.color.surface.elevation3'];
    const colors = useTemperatureColors();
    const kelvins = store?.temperaturePresetKelvinList ?? [];
    // Looked up by exact equality: at 2701 a favourite of 2700 isn't selected, and the index is
    // -1.
    const current = kelvinOf(currentTemperature, kelvinMin, kelvinMax);
    // Both bounds count as inside. In a range of 2200 to 4000, a favourite of 4000 gets its colour
    // and one of 6500 doesn't.
    const colorOf = (kelvin: number) =>
      kelvin < kelvinMin || kelvin > kelvinMax
        ? outOfRange
        : getTemperatureColor(colors, fractionOfKelvin(kelvin, kelvinMin, kelvinMax));
    return (
      <FavoriteColors
        colors={kelvins.map(colorOf)}
        names={kelvins.map((kelvin) => `${kelvin} K`)}
        maxColorCount={store?.maxPresetCount ?? 0}
        isEditMode={store?.isEditMode ?? false}
        selectedIndex={kelvins.indexOf(current)}
        validate={(color) => color !== outOfRange}
        onAdd={() => store && void save(() => store.addTemperaturePreset(current))}
        onDelete={(index) =>
          store && void save(() => store.deleteTemperaturePreset(store.temperaturePresets[index]!))
        }
        onSelect={(index) => onSelect(fractionOfKelvin(kelvins[index]!, kelvinMin, kelvinMax))}
        onToggleMode={(isEditMode) => store?.onToggleMode(isEditMode)}
      />
    );
  },
);
