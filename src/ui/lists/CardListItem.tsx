import type { ReactNode } from 'react';
import { View } from 'react-native';
import {
  ControlName,
  createViewStyle,
  HStack,
  isIOS,
  linesFor,
  ProgressIndicator,
  selectAndroidOrIOS,
  TableViewSelectedIcon,
  Touchable,
  type TouchableAccessibility,
  TouchableFace,
  type TouchableProps,
  Typography,
  type TypographyProps,
  useDrawnColors,
  useTheme,
} from '@/design-system';
import {
  getIconColorForProps,
  LIST_ITEM_HEIGHT,
  type RowLook,
  useListItemBorderRadiusStyle,
} from '../layout/rowLayout';
import { ChoosingRow } from './choosingRow';

export interface CardListItemProps<Data = unknown>
  extends Omit<TouchableAccessibility, 'accessible'>,
    Pick<TouchableProps, 'enabled' | 'testID' | 'style'>,
    Omit<RowLook, 'iconColor'> {
  primary: string;
  secondary?: string;
  secondaryProps?: TypographyProps;
  leftDetail?: ReactNode;
  rightDetail?: ReactNode;
  /** Shows that what the row stands for is at work. */
  loading?: boolean;
  /** Ticks the row on iPhones. */
  selected?: boolean;
  /** Told `data`. `null` makes a row that is only looked at. */
  onPress?: ((data: Data) => void) | null;
  /** A press chooses what the row stands for. */
  chooses?: boolean;
  data?: Data;
  /** Lets the row reach from edge to edge. */
  withoutPadding?: boolean;
}

/**
 * The row of a device, a group, a scene or a room: a tile, a name and a state on a card of its own. Names that begin
 * alike need several lines on narrow phones, and other languages a second one for the state.
 */
export function CardListItem<Data = unknown>({
  primary,
  secondary,
  secondaryProps,
  leftDetail,
  rightDetail,
  loading = false,
  selected = false,
  disabled = false,
  inactive = false,
  variant = 'primary',
  enabled = !disabled,
  onPress,
  chooses = false,
  data,
  withoutPadding = false,
  testID,
  style,
  ...aria
}: CardListItemProps<Data>) {
  const theme = useTheme();
  const tokens = useDrawnColors();
  const corners = useListItemBorderRadiusStyle();
  const firstLine = disabled
    ? 'md.custom.color.on-surface.content.disabled'
    : inactive
      ? 'md.sys.color.on-surface'
      : 'md.sys.color.on-background';
  const isTicked = isIOS && selected;
  const press = onPress ? () => onPress(data as Data) : undefined;
  return (
    <ControlName value={primary}>
      <Touchable
        enabled={enabled && press !== undefined}
        onPress={press}
        // The tile may be a button of its own.
        accessible={false}
        underlayColor={tokens['md.sys.color.on-surface']}
        activeOpacity={tokens['md.sys.state.pressed.state-layer-opacity']}
        style={[
          row,
          corners,
          !withoutPadding && sideMargins,
          {
            backgroundColor:
              tokens[disabled ? 'md.custom.color.surface.elevation2' : 'md.custom.color.surface.elevation3'],
          },
          style,
        ]}
      >
        <ChoosingRow value={chooses}>{leftDetail}</ChoosingRow>
        <TouchableFace enabled={enabled} onPress={press} style={face} {...aria}>
          <View testID={testID} style={leftDetail ? texts : textsAtEdge}>
            <Typography
              variant="bodyLarge"
              ignoreLineHeight
              numberOfLines={linesFor(4)}
              style={{ color: tokens[firstLine] }}
            >
              {primary}
            </Typography>
            {secondary === undefined ? null : (
              <Typography
                variant="bodyMedium"
                ignoreLineHeight
                numberOfLines={linesFor(2)}
                {...secondaryProps}
                style={[
                  { color: getIconColorForProps(theme, { disabled, inactive, variant }) },
                  secondaryProps?.style,
                ]}
              >
                {secondary}
              </Typography>
            )}
          </View>
          {loading || rightDetail || isTicked ? (
            <HStack alignItems="center" spacing={8} style={trailing}>
              {loading ? <ProgressIndicator size="small" color={tokens['md.sys.color.primary']} /> : null}
              {rightDetail}
              {isTicked ? <TableViewSelectedIcon /> : null}
            </HStack>
          ) : null}
        </TouchableFace>
      </Touchable>
    </ControlName>
  );
}

const row = createViewStyle({
  flexDirection: 'row',
  alignItems: 'center',
  minHeight: LIST_ITEM_HEIGHT,
  overflow: 'hidden',
});
const face = createViewStyle({ flex: 1, flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch' });
const sideMargins = createViewStyle({ marginHorizontal: 16 });
const texts = createViewStyle({
  flex: 1,
  paddingHorizontal: 12,
  paddingVertical: 6,
  gap: selectAndroidOrIOS(0, 2),
});
const textsAtEdge = createViewStyle({ ...texts, paddingHorizontal: 16 });
const trailing = createViewStyle({ paddingRight: 16 });
