/*
 * Draws a chip: a surface around an optional leading icon, a round picture, a colour disc, the
 * label and a trailing icon. colorsForProps turns the flags and the caller's styles into one set
 * of colours, which the surface, both icons and the label share. The leading icon sits in a slot
 * of animated width, so marking a filter chip opens room for its tick.
 */
import { Image, type ImageSourcePropType, type StyleProp, type TextStyle, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { CompatIcon } from '../icons/CompatIcon';
import type { IconKind } from '../icons/IconKind';
import { animationCurves } from '../motion/animationCurves';
import { TouchableSurface, type TouchableSurfaceProps } from '../surfaces/TouchableSurface';
import { drawnColors } from '../theme/drawnColors';
import { useTheme } from '../theme/ThemeContext';
import { Typography } from '../typography/Typography';
import { createViewStyle } from '../utilities/createStyle';
import { HStack } from '../utilities/Stack';
import { shrinking, withinParent } from '../utilities/shrinking';
import { type ChipVariant, colorsForProps } from './colorsForProps';

export interface ChipProps extends Omit<TouchableSurfaceProps, 'children'> {
  /** The label. */
  children?: string;
  variant?: ChipVariant;
  active?: boolean;
  /** Raised, without a border. */
  elevated?: boolean;
  icon?: IconKind;
  /** A small round picture before the label. */
  favIcon?: ImageSourcePropType;
  /** The colour of a small disc before the label. */
  circleColor?: string;
  trailingIcon?: IconKind;
  textStyle?: StyleProp<TextStyle>;
}

/**
 * Shared by both icons, the picture, the disc and the open width of the leading slot, so that they
 * line up.
 */
const ICON_SIZE = 18;

/**
 * Keeps a column parent from stretching the chip across its whole width.
 */
const hugging = createViewStyle({ alignSelf: 'flex-start', width: 'auto' });
const shape = createViewStyle({
  minHeight: 32,
  paddingVertical: 4,
  alignItems: 'center',
  justifyContent: 'center',
});
/** Fingers need more height than the chip has. */
const reach = { top: 8, bottom: 8 };
const timing = { duration: 195, easing: animationCurves.fastOutSlowIn };

export function Chip({
  children,
  variant = 'assist',
  active = false,
  elevated = false,
  enabled = true,
  icon,
  favIcon,
  circleColor,
  trailingIcon,
  onPress,
  style,
  textStyle,
  ...surfaceProps
}: ChipProps) {
  const theme = useTheme();
  const { spacing } = theme;
  const tokens = drawnColors(theme);
  // The drawn tokens replace those of the theme here, so colorsForProps reads the same table as
  // the code below.
  const colors = colorsForProps({
    variant,
    theme: { ...theme, tokens },
    disabled: !enabled,
    elevated,
    active,
    style,
    textStyle,
  });
  // An active filter chip shows the tick instead of its own icon. Other variants keep their icon
  // when active.
  const leadingIcon = active && variant === 'filter' ? 'ui/done' : icon;
  const hasLeading = Boolean(leadingIcon || favIcon || circleColor);
  // Icons get a disabled colour from the tokens, but a picture or disc brings its own colours and
  // has to fade by opacity.
  const picture = {
    width: ICON_SIZE,
    height: ICON_SIZE,
    borderRadius: tokens['md.sys.shape.corner.full'],
    opacity: enabled ? 1 : tokens['md.custom.disabled.content.opacity'],
  };
  // The slot stays mounted at width 0 without an icon, since a newly mounted view would have no
  // old width to animate from. When the icon goes, it disappears at once and the slot closes over
  // 195 ms.
  const leadingSlot = useAnimatedStyle(() => ({
    width: withTiming(leadingIcon ? ICON_SIZE : 0, timing),
    opacity: withTiming(leadingIcon ? 1 : 0, timing),
  }));

  // The remaining surface props come last, so a caller can replace defaults such as hitSlop. An
  // active flat chip loses its border of 1 point and gets 1 point of inner padding on each side
  // instead, so that marking it does not narrow it. The label's colour stands after textStyle
  // because colorsForProps has already weighed the caller's colour and drops it for a disabled
  // chip.
  return (
    <View style={[hugging, withinParent]}>
      <TouchableSurface
        fixedElevation={elevated ? undefined : 0}
        backgroundColor={colors.backgroundColor}
        stateColor={onPress && colors.stateColor}
        disableTint={active}
        enabled={enabled}
        hitSlop={reach}
        onPress={onPress}
        style={[
          shape,
          {
            paddingLeft: spacing(hasLeading ? 1 : 2),
            paddingRight: spacing(trailingIcon ? 1 : 2),
            borderRadius: tokens['md.sys.shape.corner.small'],
          },
          !elevated && !active && { borderWidth: 1, borderColor: colors.borderColor, overflow: 'hidden' },
          style,
        ]}
        {...surfaceProps}
      >
        <HStack
          alignItems="center"
          justifyContent="center"
          spacing={hasLeading ? spacing(1) : 0}
          paddingHorizontal={active && !elevated ? 1 : 0}
          style={withinParent}
        >
          <Animated.View style={leadingSlot}>
            {leadingIcon ? <CompatIcon kind={leadingIcon} size={ICON_SIZE} color={colors.iconColor} /> : null}
          </Animated.View>
          {favIcon ? <Image source={favIcon} style={picture} /> : null}
          {circleColor ? <View style={[picture, { backgroundColor: circleColor }]} /> : null}
          <Typography
            variant="labelLarge"
            numberOfLines={1}
            ignoreLineHeight
            style={[shrinking, textStyle, { color: colors.textColor }]}
          >
            {children}
          </Typography>
          {trailingIcon ? (
            <CompatIcon
              kind={trailingIcon}
              size={ICON_SIZE}
              color={colors.iconColor}
              style={{ paddingLeft: spacing(1) }}
            />
          ) : null}
        </HStack>
      </TouchableSurface>
    </View>
  );
}
Chip.displayName = 'Chip';
