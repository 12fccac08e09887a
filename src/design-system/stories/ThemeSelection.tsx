/*
 * Offers a colour picker and chips for the theme variants, both writing straight to the theme
 * store. The panel keeps no state of its own; it reads the store while drawing, as an observer.
 */
import { ChipSelection } from '../chips/ChipSelection';
import { ColorPicker } from '../color-pickers/ColorPicker';
import { Divider } from '../dividers/Divider';
import { useThemeStore } from '../stores/FeedbackStoreContext';
import { ThemeVariant } from '../stores/ThemeStore';
import { observerFC } from '../utilities/observerFC';
import { HStack, VStack } from '../utilities/Stack';

/**
 * Built once from the values of ThemeVariant, so a variant added there gets a chip here, labelled
 * with its raw value.
 */
const variants = Object.values(ThemeVariant).map((value) => ({ label: value, value }));

/** The panel that changes the look of the catalogue. */
export const ThemeSelection = observerFC('ThemeSelection', () => {
  // Without a store, or while it is not open, nothing is drawn.
  const store = useThemeStore();
  if (!store?.isOpen) return null;
  return (
    <VStack>
      <VStack padding={store.theme.spacing(2)}>
        <ColorPicker
          aria-label="Colour"
          onValueChange={(hue, saturation) => store.setCustomColor(hue, saturation)}
        />
      </VStack>
      <HStack>
        <ChipSelection
          selectable={variants}
          selected={store.themeVariant}
          onSelect={(variant) => store.setVariant(variant)}
        />
      </HStack>
      <Divider />
    </VStack>
  );
});
