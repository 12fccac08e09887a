import Animated, { interpolateColor, useAnimatedStyle } from 'react-native-reanimated';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import {
  AppBarConstants,
  ChipSelection,
  useSharedScrollViewValue,
  useStripStyle,
  useTheme,
} from '@/design-system';
import type { FavoritesFilter } from './favoriteSections';

interface AnimatedChipSelectionProps {
  value: FavoritesFilter;
  onChange: (filter: FavoritesFilter) => void;
}

const filters = ['all', 'groups', 'scenes', 'devices'] as const;

/** The filter below the app bar. Its ground changes with that of the bar when the content scrolls below both. */
export function AnimatedChipSelection({ value, onChange }: AnimatedChipSelectionProps) {
  const { t } = useTranslation();
  const { tokens } = useTheme();
  const { contentOffsetY } = useSharedScrollViewValue();
  const rest = tokens['md.custom.color.surface.elevation1'];
  const scrolled = tokens['md.custom.color.surface.elevation2'];
  const barHeight = AppBarConstants.height['center-aligned'];
  const ground = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(contentOffsetY.get(), [0, barHeight], [rest, scrolled]),
  }));
  return (
    <Animated.View style={[ground, useStripStyle()]}>
      <ChipSelection<FavoritesFilter>
        elevated
        selectable={filters.map((filter) => ({ value: filter, label: t(tk.favorites.filter[filter]) }))}
        selected={value}
        onSelect={onChange}
        showsHorizontalScrollIndicator={false}
        style={{ paddingHorizontal: 16 }}
      />
    </Animated.View>
  );
}
