/*
 * Draws one row of a menu: a label, perhaps an icon before it, and perhaps something at the end.
 * The enabled state picks the colours of icons and texts and decides whether the row is wrapped in
 * a further touchable. Props that the row doesn't use itself, such as `onPress`, go on to
 * Touchable.
 */
import { CompatIcon } from '../icons/CompatIcon';
import type { IconKind } from '../icons/IconKind';
import { useDrawnColors } from '../theme/drawnColors';
import { Touchable, type TouchableProps } from '../touchables/Touchable';
import { TouchableWithoutFeedback } from '../touchables/TouchableWithoutFeedback';
import { Typography } from '../typography/Typography';
import { createTextStyle, createViewStyle } from '../utilities/createStyle';
import { HStack } from '../utilities/Stack';
import {
  MENU_HORIZONTAL_PADDING,
  MENU_ICON_SIZE,
  MENU_ITEM_HEIGHT,
  MENU_MIN_WIDTH,
  MENU_SPACING,
} from './menuLayout';
import { TrailingIndicator } from './TrailingIndicator';

export interface MenuItemProps extends Omit<TouchableProps, 'children'> {
  /** The label. */
  children?: string;
  leadingIcon?: IconKind;
  /** What stands at the end: the icon if there is one, else the text, else the dot. */
  trailingIcon?: IconKind;
  trailingText?: string;
  withTrailingIndicator?: boolean;
}

/**
 * The height is fixed because MenuContainer gives menuFrame just the number of items: a row that
 * grew with its content would upset the height worked out from that.
 */
const size = createViewStyle({ height: MENU_ITEM_HEIGHT, minWidth: MENU_MIN_WIDTH });
/**
 * Lets a long label give way and end in an ellipsis, so that it doesn't push the icon or the end
 * piece out of the row.
 */
const shrinking = createTextStyle({ flexShrink: 1 });

export function MenuItem({
  children,
  leadingIcon,
  trailingIcon,
  trailingText,
  withTrailingIndicator = false,
  enabled = true,
  testID,
  ...touchableProps
}: MenuItemProps) {
  const tokens = useDrawnColors();
  const iconColor =
    tokens[enabled ? 'md.sys.color.on-surface-variant' : 'md.custom.color.on-surface.content.disabled'];
  // Tests for truth, so an empty `trailingText` counts as none and the dot can still appear.
  const trailing = () => {
    if (trailingIcon) return <CompatIcon kind={trailingIcon} color={iconColor} />;
    if (trailingText) {
      return (
        <Typography variant="labelLarge" textColor={enabled ? 'secondary' : 'disabled'}>
          {trailingText}
        </Typography>
      );
    }
    return withTrailingIndicator ? <TrailingIndicator /> : null;
  };
  // `touchableProps` is spread after the fixed props and can replace the role or the underlay
  // colour. `enabled` and `testID` were taken out before: the first also steers the colours, and
  // the second belongs to the inner row.
  const item = (
    <Touchable
      role="menuitem"
      underlayColor={tokens['md.sys.color.on-surface']}
      activeOpacity={tokens['md.sys.state.pressed.state-layer-opacity']}
      enabled={enabled}
      {...touchableProps}
    >
      <HStack
        testID={testID}
        spacing={MENU_SPACING}
        alignItems="center"
        justifyContent="space-between"
        paddingHorizontal={MENU_HORIZONTAL_PADDING}
        style={size}
      >
        <HStack flex spacing={MENU_SPACING} alignItems="center" justifyContent="flex-start">
          {leadingIcon ? <CompatIcon kind={leadingIcon} size={MENU_ICON_SIZE} color={iconColor} /> : null}
          <Typography
            variant="labelLarge"
            numberOfLines={1}
            ellipsizeMode="tail"
            textColor={enabled ? 'primary' : 'disabled'}
            style={shrinking}
          >
            {children}
          </Typography>
        </HStack>
        {trailing()}
      </HStack>
    </Touchable>
  );
  // A press on a disabled item would otherwise count as one beside the menu.
  return enabled ? item : <TouchableWithoutFeedback>{item}</TouchableWithoutFeedback>;
}
MenuItem.displayName = 'MenuItem';
