import type { ViewProps } from 'react-native';
import {
  createViewStyle,
  Divider,
  drawnColors,
  isIOS,
  selectAndroidOrIOS,
  type Theme,
  useTheme,
} from '@/design-system';

export const LIST_ITEM_HEIGHT = 56;

/** The cell of what stands before or after the texts of a row. */
export const LIST_ITEM_DETAIL_CONTAINER_STYLE = createViewStyle({
  width: LIST_ITEM_HEIGHT,
  height: LIST_ITEM_HEIGHT,
  alignItems: 'center',
  justifyContent: 'center',
});

/** For the tile of a card, which is as high as the card: names may take several lines. */
export const CARD_TILE_STYLE = createViewStyle({
  height: 'auto',
  minHeight: LIST_ITEM_HEIGHT,
  alignSelf: 'stretch',
});

export const SCHEDULE_LIST_ITEM_STYLE = createViewStyle(selectAndroidOrIOS({}, { height: 60 }));

/** How a row and its icon look. */
export interface RowLook {
  disabled?: boolean;
  inactive?: boolean;
  variant?: 'primary' | 'tertiary';
  iconColor?: string;
}

export function getIconColorForProps(
  theme: Theme,
  { disabled, inactive, iconColor, variant }: RowLook,
): string {
  const tokens = drawnColors(theme);
  if (disabled) return tokens['md.custom.color.on-surface.content.disabled'];
  if (iconColor) return iconColor;
  if (inactive) return tokens['md.sys.color.on-surface-variant'];
  return tokens[variant === 'tertiary' ? 'md.sys.color.on-tertiary-container' : 'md.sys.color.primary'];
}

export const getListItemPositions = (list: readonly unknown[], index: number) => ({
  isFirst: index === 0,
  isLast: index === list.length - 1,
});

/** The corners of list rows and of the tiles in them. */
export function useListItemBorderRadiusStyle(): { borderRadius: number } {
  const { tokens } = useTheme();
  return { borderRadius: isIOS ? 14 : tokens['md.sys.shape.corner.small'] };
}

/** A rule between rows that begins where their texts do. */
export const cellSeparatorWithMargin =
  (marginLeft: number) =>
  ({ style, ...viewProps }: ViewProps) => <Divider {...viewProps} style={[style, { marginLeft }]} />;
