/*
 * Joins a trigger to its menu in one of two ways, chosen once when the module loads. With a
 * NativeMenu the actions are handed to it. Otherwise opening measures the trigger and sets a
 * record in the menu context, from which MenuContainer draws.
 */
import { type ComponentRef, type ReactNode, useRef } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { measureWidth } from '@/platform/measureWidth';
import { useTheme } from '../theme/ThemeContext';
import { typographyStyleForVariant } from '../typography/typographyStyleForVariant';
import { clamp } from '../utilities/clamp';
import { useSetMenu } from './MenuContext';
import { isShown, type MenuAction, type MenuRecord } from './MenuRecord';
import { MENU_HORIZONTAL_PADDING, MENU_MAX_WIDTH, MENU_MIN_WIDTH, MENU_SPACING } from './menuLayout';
import { NativeMenu } from './nativeMenu';

export interface MenuViewProps extends Pick<MenuRecord, 'actions' | 'onPressAction'> {
  /** Draws what opens the menu. */
  control: (open: () => void) => ReactNode;
  /** As wide as the trigger. */
  fullWidth?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Room for an icon or a dot at the end of an item. */
const TRAILING_WIDTH = 24;

/** A trigger and the menu that it opens. */
export const MenuView = NativeMenu ? NativeMenuView : OwnMenuView;

/**
 * MenuView names this function and the native one before they appear, which works because function
 * declarations are hoisted; as constants they would throw on loading.
 */
function OwnMenuView({ actions, onPressAction, control, fullWidth = false, ...viewProps }: MenuViewProps) {
  const trigger = useRef<ComponentRef<typeof View>>(null);
  const theme = useTheme();
  const insets = useSafeAreaInsets();
  const setMenu = useSetMenu();

  // Counts the room at the end for each item, whether or not something stands there.
  const itemWidth = ({ title }: MenuAction) =>
    measureWidth(title, typographyStyleForVariant(theme, 'labelLarge')) +
    2 * MENU_HORIZONTAL_PADDING +
    MENU_SPACING +
    TRAILING_WIDTH;
  // Measured at the moment of opening, because scrolling may have moved the trigger. The upper
  // inset is taken off `y`, as the record expects: 140 with an inset of 40 becomes 100. If no
  // action is shown, `Math.max` gives -Infinity, and the clamp has to bring that up to the least
  // width.
  const open = () =>
    trigger.current?.measureInWindow((x, y, w, h) =>
      setMenu({
        actions,
        onPressAction,
        menuTriggerLayout: { x, y: y - insets.top, w, h },
        menuContainerWidth: fullWidth
          ? w
          : clamp(
              Math.ceil(Math.max(...actions.filter(isShown).map(itemWidth))),
              MENU_MIN_WIDTH,
              MENU_MAX_WIDTH,
            ),
        fullWidth,
      }),
    );
  // `collapsable={false}` keeps Android from removing a View that draws nothing itself; without it
  // there might be nothing to measure.
  return (
    <View ref={trigger} collapsable={false} {...viewProps}>
      {control(open)}
    </View>
  );
}

/** The phone's menu opens by itself when it is pressed, unless its content takes the press. */
function NativeMenuView({ actions, onPressAction, control, fullWidth: _, ...viewProps }: MenuViewProps) {
  // Narrows the type for TypeScript, as MenuView picks this component just when NativeMenu is set.
  if (!NativeMenu) return null;
  // Hidden actions aren't filtered here but go along with their `attributes`. Fields meant for a
  // drawn MenuItem, such as `leadingIcon`, are left behind.
  return (
    <NativeMenu
      actions={actions.map(({ id, title, image, attributes }) => ({ id, title, image, attributes }))}
      onPressAction={onPressAction}
      {...viewProps}
    >
      <View pointerEvents="none">{control(() => {})}</View>
    </NativeMenu>
  );
}
