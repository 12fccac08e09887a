import { type ReactElement, useMemo } from 'react';
import { ScrollView, View, type ViewProps } from 'react-native';
import { ListHeader, typographyStyleForVariant, usePageWidth, useTheme } from '@/design-system';
import { measureWidth } from '@/platform/measureWidth';
import { LIST_ITEM_HEIGHT } from '@/ui/layout/rowLayout';
import { dynamicColumnLayout } from './dynamicColumnLayout';
import { useTileWidths } from './useTileWidths';

interface Tile {
  id: string;
  name: string;
}

interface TileGridProps<Item extends Tile> extends ViewProps {
  title: string;
  items: readonly Item[];
  maxRows: number;
  /** Told the padding that the tile gets at its right. */
  renderTile: (item: Item, paddingRight: number) => ReactElement;
}

const GAP = 8;
/** Left and right of the name. */
const NAME_PADDING = 16;

/** Tiles that grow with long names, in a grid that scrolls sideways. */
export function TileGrid<Item extends Tile>({
  title,
  items,
  maxRows,
  renderTile,
  ...columnProps
}: TileGridProps<Item>) {
  const theme = useTheme();
  const pageWidth = usePageWidth();
  const { minWidth, maxWidth } = useTileWidths();
  const { widths, rowCount, extraPadding } = useMemo(() => {
    const font = typographyStyleForVariant(theme, 'bodyLarge');
    const widths = items.map(({ name }) => {
      const needed = LIST_ITEM_HEIGHT + 2 * NAME_PADDING + Math.ceil(measureWidth(name, font));
      return Math.min(maxWidth, Math.max(minWidth, needed));
    });
    return { widths, ...dynamicColumnLayout(widths, pageWidth, maxRows) };
  }, [items, theme, maxRows, minWidth, maxWidth, pageWidth]);
  if (items.length === 0) return null;
  return (
    <View {...columnProps}>
      <ListHeader>{title}</ListHeader>
      <ScrollView horizontal showsHorizontalScrollIndicator={false}>
        <View style={{ flexDirection: 'row', gap: GAP, paddingHorizontal: 2 * GAP }}>
          {Array.from({ length: Math.ceil(items.length / rowCount) }, (_, column) => {
            const first = column * rowCount;
            const inColumn = items.slice(first, first + rowCount);
            return (
              <View key={inColumn[0]!.id} style={{ gap: GAP }}>
                {inColumn.map((item, row) => (
                  <View
                    key={item.id}
                    style={{
                      minWidth: widths[first + row]! + extraPadding,
                      maxWidth: maxWidth + extraPadding,
                    }}
                  >
                    {renderTile(item, extraPadding)}
                  </View>
                ))}
              </View>
            );
          })}
        </View>
      </ScrollView>
    </View>
  );
}
