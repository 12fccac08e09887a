/*
 * Lays out the left buttons, the title and the right buttons in a row whose colour and title
 * follow the scrolling. The widths come from layout events, so the first render knows none of
 * them. The state they set leads to another render, which centres the title and chooses a tighter
 * form if it is too long. Scrolling only runs the animated styles and sets no state.
 */
import { type ComponentType, type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  interpolate,
  interpolateColor,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTheme } from '../theme/ThemeContext';
import { isIOS } from '../utilities/platform';
import { HStack } from '../utilities/Stack';
import { AppBarConstants, type AppBarVariant, isEnlarged } from './AppBarConstants';
import { AppBarTitle, type AppBarTitleProps } from './AppBarTitle';
import { longTitle } from './longTitle';

export interface AppBarTopSmallProps {
  /** The variant of the whole bar. */
  baseVariant: AppBarVariant;
  title?: ReactNode;
  TitleComponent?: ComponentType<AppBarTitleProps>;
  /** How far the content is scrolled from its rest. */
  translationY: SharedValue<number>;
  headerLeft?: ReactNode;
  headerRight?: ReactNode;
  titleAlign?: 'left' | 'center';
  /** The height of the phone's status bar above the row. */
  insetTop?: number;
  height?: number;
  style?: StyleProp<ViewStyle>;
}

/** The row of buttons and title. Below an enlarged bar its title shows once that has collapsed. */
export function AppBarTopSmall({
  baseVariant,
  title,
  TitleComponent = AppBarTitle,
  translationY,
  headerLeft,
  headerRight,
  titleAlign,
  insetTop = 0,
  height = AppBarConstants.height.small,
  style,
}: AppBarTopSmallProps) {
  const theme = useTheme();
  const { tokens } = theme;
  const { left, right } = useSafeAreaInsets();
  const sides = { paddingLeft: left, paddingRight: right };
  const [width, setWidth] = useState<number>();
  const [leftWidth, setLeftWidth] = useState<number>();
  const [rightWidth, setRightWidth] = useState<number>();

  const isCentered = baseVariant === 'center-aligned' || titleAlign === 'center' || isIOS;
  // Both groups get the width of the wider one, or else the title would be centred between unequal
  // sides. Buttons of 48 and 96 make both groups 96 wide.
  const sideWidth =
    isCentered && leftWidth !== undefined && rightWidth !== undefined
      ? Math.max(leftWidth, rightWidth)
      : undefined;

  const paddingLeft = titlePadding(baseVariant, headerLeft, isCentered);
  // Until the row is measured the room is infinite, so a title counts as fitting and isn't made
  // smaller on a guess. A row of 360 without insets, with buttons of 48 and 96, leaves 216.
  const room = width === undefined ? Infinity : width - left - right - (leftWidth ?? 0) - (rightWidth ?? 0);
  // Only a string can be measured, so other titles keep the usual form. With a room of 216 and a
  // left padding of 0, longTitle gets 216 - 0 - 12 = 204 as the usual room and 216 - 2 * 4 = 208
  // as the whole.
  const long =
    typeof title === 'string'
      ? longTitle(title, theme, room - paddingLeft - PADDING_RIGHT, room - 2 * LEAST_PADDING)
      : undefined;

  const fullHeight = AppBarConstants.height[baseVariant];
  // A background colour in the caller's style switches off the change of colour while scrolling.
  const fixedColor = StyleSheet.flatten(style)?.backgroundColor;
  const restColor = tokens['md.custom.color.surface.elevation1'];
  const scrolledColor = tokens['md.custom.color.surface.elevation2'];
  // The colour changes over the full height of the bar, the title below only over the part that
  // collapses. For "large" on Android that is 152 against 152 - 64 = 88.
  const background = useAnimatedStyle(() => ({
    backgroundColor:
      fixedColor ?? interpolateColor(translationY.get(), [0, fullHeight], [restColor, scrolledColor]),
  }));

  const hidesTitle = isEnlarged(baseVariant);
  // Or else it would be seen to jump there.
  const hasPlace = !isCentered || sideWidth !== undefined;
  // With the default height the title appears over the same distance in which AppBarEnlarged fades
  // its own, so one takes over from the other.
  const fade = useAnimatedStyle(() => {
    // A side without buttons is measured too, with a width of 0, so it doesn't keep the title
    // hidden.
    if (!hasPlace) return { opacity: 0 };
    return {
      opacity: hidesTitle ? interpolate(translationY.get(), [0, fullHeight - height], [0, 1], 'clamp') : 1,
    };
  });

  // The order of the styles matters: longTitle stands after paddingLeft to replace it, and the
  // caller's style comes last in the row.
  return (
    <Animated.View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[styles.row, { height: height + insetTop, paddingTop: insetTop }, sides, background, style]}
    >
      <HStack justifyContent="flex-start" style={[styles.group, { width: sideWidth, minWidth: leftWidth }]}>
        <View style={styles.buttons} onLayout={({ nativeEvent }) => setLeftWidth(nativeEvent.layout.width)}>
          {headerLeft}
        </View>
      </HStack>
      <Animated.View
        // The big title of an enlarged bar is the one to read out.
        aria-hidden={hidesTitle}
        style={[styles.title, { paddingLeft }, long && styles.longTitle, fade]}
      >
        <TitleComponent
          size="small"
          numberOfLines={1}
          align={titleAlign ?? (isCentered ? 'center' : 'left')}
          {...long}
        >
          {title}
        </TitleComponent>
      </Animated.View>
      <HStack justifyContent="flex-end" style={[styles.group, { width: sideWidth, minWidth: rightWidth }]}>
        <View style={styles.buttons} onLayout={({ nativeEvent }) => setRightWidth(nativeEvent.layout.width)}>
          {headerRight}
        </View>
      </HStack>
    </Animated.View>
  );
}

/**
 * Used for the drawn padding as well as for the room given to longTitle. If the two came apart,
 * titles would be cut off or shrink too early.
 */
const PADDING_RIGHT = 12;
const LEAST_PADDING = 4;

function titlePadding(variant: AppBarVariant, headerLeft: ReactNode, isCentered: boolean): number {
  if (variant === 'center-aligned') return PADDING_RIGHT;
  // Only null and undefined count as no buttons. A headerLeft of false is treated like a button,
  // and the title loses the wider padding.
  if (headerLeft === null || headerLeft === undefined) return 16;
  return isCentered ? PADDING_RIGHT : 0;
}

/**
 * The huge flexShrink makes the groups give way before the title does, but not below their
 * minWidth, the measured width of their buttons.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', zIndex: 10 },
  // Equally wide groups centre the title. One that needs the room may take it from the narrower group.
  group: { alignItems: 'center', flexShrink: 1e6 },
  buttons: { flexDirection: 'row', alignItems: 'center', flexShrink: 0 },
  title: { flexGrow: 1, flexShrink: 1, paddingRight: PADDING_RIGHT },
  longTitle: { paddingLeft: LEAST_PADDING, paddingRight: LEAST_PADDING },
});
