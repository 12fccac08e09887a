/*
 * Shows favourite colours as swatches and reports presses by index; it keeps no state and leaves
 * every change to its callbacks. isEditMode decides whether a press on a swatch chooses or
 * deletes. The button at the bottom adds the first favourite while the list is empty, and
 * otherwise switches the mode.
 */
import { View } from 'react-native';
import { useTranslation } from '@/core/translation/translations';
import {
  Button,
  CompatIcon,
  createViewStyle,
  IconButton,
  IconButtonConstants,
  type StackProps,
  TouchableSurface,
  useDrawnColors,
  useTheme,
  VStack,
} from '@/design-system';
import { tk } from '@/i18n/tk';
import { SelectableColor } from '../color/SelectableColor';

export interface FavoriteColorsProps extends Omit<StackProps, 'children'> {
  /**
   * Drawn as they are, and used as names if none are given. Names that are given need an entry at
   * the same index for each colour shown.
   */
  colors: readonly string[];
  /** What screen readers call them, in place of their codes. */
  names?: readonly string[];
  /** A press on a colour deletes it. */
  isEditMode: boolean;
  /**
   * When this many are shown, the plus disappears; 0 shows neither swatches nor plus.
   */
  maxColorCount?: number;
  /** The favourite that the light shows, or -1. */
  selectedIndex: number;
  onAdd: () => void;
  onDelete: (index: number) => void;
  onSelect: (index: number) => void;
  onToggleMode: (isEditMode: boolean) => void;
  /** Whether the light can show a colour. */
  validate?: (color: string) => boolean;
}

const SWATCH = IconButtonConstants.container;
const GAP_BETWEEN = 12;
/**
 * Five swatches and four gaps take 5 * SWATCH + 48, and maxWidth below allows 5 * SWATCH + 96. A
 * sixth would need SWATCH + 12 more than five, so SWATCH must stay above 36 for the row to break
 * after five.
 */
const IN_A_ROW = 5;

const swatches = createViewStyle({
  flexDirection: 'row',
  flexWrap: 'wrap',
  justifyContent: 'center',
  gap: GAP_BETWEEN,
  // Edges are rounded to whole pixels, and the last swatch must not slip into the next line.
  maxWidth: IN_A_ROW * (SWATCH + GAP_BETWEEN) + GAP_BETWEEN + 24,
  minHeight: SWATCH,
});

/** The colours that somebody keeps, to choose from and to tidy up. */
export function FavoriteColors({
  colors,
  names = colors,
  isEditMode,
  maxColorCount = 10,
  selectedIndex,
  onAdd,
  onDelete,
  onSelect,
  onToggleMode,
  validate = () => true,
  ...stackProps
}: FavoriteColorsProps) {
  const { t } = useTranslation();
  const primary = useDrawnColors()['md.sys.color.primary'];
  // Cuts off the end only, so an index here is also the index in colors. Of 12 colours with a
  // maximum of 10, the last two are left out.
  const shown = colors.slice(0, maxColorCount);
  // A colour that is already a favourite can't be added a second time.
  const canAdd = selectedIndex < 0;
  return (
    <VStack spacing={24} alignItems="center" {...stackProps}>
      <View style={swatches}>
        {shown.map((color, index) =>
          isEditMode ? (
            <DeletableColor key={index} color={color} name={names[index]!} onPress={() => onDelete(index)} />
          ) : (
            <SelectableColor
              key={index}
              color={color}
              aria-label={names[index]!}
              isSelected={index === selectedIndex}
              disabled={!validate(color)}
              onPress={() => onSelect(index)}
            />
          ),
        )}
        {shown.length < maxColorCount ? (
          <IconButton
            icon="ui/add"
            variant="outlined"
            borderColor={primary}
            iconColor={primary}
            enabled={canAdd && !isEditMode}
            onPress={onAdd}
            aria-label={t(tk.favorites.colors.add)}
          />
        ) : null}
      </View>
      {colors.length === 0 ? (
        <Button disabled={!canAdd} onPress={onAdd}>
          {t(tk.favorites.colors.add)}
        </Button>
      ) : (
        <Button onPress={() => onToggleMode(!isEditMode)}>
          {t(isEditMode ? tk.common.done : tk.favorites.colors.manage)}
        </Button>
      )}
    </VStack>
  );
}

/**
 * As large as the disc inside it, so a swatch takes up the same room as the plus.
 */
const cell = createViewStyle({ width: SWATCH, height: SWATCH });
const disc = createViewStyle({
  width: SWATCH,
  height: SWATCH,
  borderRadius: SWATCH / 2,
  alignItems: 'center',
  justifyContent: 'center',
});

/** A favourite with a cross: a press deletes it. */
export function DeletableColor({
  color,
  name,
  onPress,
}: {
  color: string;
  /**
   * Read out after the word for deleting, since the cross itself has no text.
   */
  name: string;
  onPress: () => void;
}) {
  const { t } = useTranslation();
  const { tokens } = useTheme();
  return (
    <View style={cell}>
      <TouchableSurface
        role="button"
        aria-label={`${t(tk.common.delete)} ${name}`}
        rippleRadius={SWATCH / 2}
        fixedElevation={1}
        disableTint
        backgroundColor={color}
        onPress={onPress}
        style={disc}
      >
        <CompatIcon kind="ui/cancel" color={tokens['md.sys.color.background']} />
      </TouchableSurface>
    </View>
  );
}
