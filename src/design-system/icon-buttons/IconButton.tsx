/*
 * Draws an icon in a round container inside a touch target. The shared value `interaction` links
 * the parts: the target gets it as `stateValue`, and the dimming style and, on iOS, the state
 * layer read the press from it. `iconButtonColors` settles the colours from variant, state and
 * overrides, and its content colour serves icon, ripple and state layer alike.
 */
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { CompatIcon } from '../icons/CompatIcon';
import type { IconKind } from '../icons/IconKind';
import { InteractionState } from '../state-layer/InteractionState';
import { StateLayer } from '../state-layer/StateLayer';
import { TouchableTarget, type TouchableTargetProps } from '../state-layer/TouchableTarget';
import { useTheme } from '../theme/ThemeContext';
import { getRippleColor } from '../utilities/getRippleColor';
import { isIOS } from '../utilities/platform';
import { IconButtonConstants } from './IconButtonConstants';
import { type IconButtonVariant, iconButtonColors } from './iconButtonColors';

/**
 * `stateValue` and `children` are left out because the button supplies both itself.
 */
export interface IconButtonProps extends Omit<TouchableTargetProps, 'stateValue' | 'children'> {
  icon: IconKind;
  /** What a press does, in words: screen readers have nothing else to say. */
  'aria-label': string;
  variant?: IconButtonVariant;
  selected?: boolean;
  iconColor?: string;
  backgroundColor?: string;
  borderColor?: string;
  /**
   * Has an effect only where `iconButtonColors` yields a border colour.
   */
  borderWidth?: number;
  /**
   * Only sets the default of `enabled`: when both are given, `enabled` wins.
   */
  disabled?: boolean;
  /**
   * Leaves out the state layer, which is drawn on iOS alone and only while the button is enabled.
   */
  disableIOSHighlight?: boolean;
  /** Paints the touch area green. */
  debug?: boolean;
}

/** A round button that holds an icon alone. */
export function IconButton({
  icon,
  variant = 'default',
  selected = false,
  iconColor,
  backgroundColor,
  borderColor,
  borderWidth = IconButtonConstants.defaultBorderWidth,
  onPress,
  disabled = false,
  enabled = !disabled,
  activeOpacity = 1,
  disableIOSHighlight = false,
  debug = false,
  testID,
  style,
  ...targetProps
}: IconButtonProps) {
  const theme = useTheme();
  // A shared value can change without rendering the button again, so a press restyles it directly.
  const interaction = useSharedValue(InteractionState.default);
  const look = { variant, selected, enabled, iconColor, backgroundColor, borderColor };
  const colors = iconButtonColors(theme, look);
  const corners = { borderRadius: theme.tokens['md.sys.shape.corner.full'] };
  // With the default `activeOpacity` of 1 a press dims nothing; a caller has to pass a lower value
  // to see it.
  const dimmed = useAnimatedStyle(() => ({
    opacity: interaction.get() === InteractionState.press ? activeOpacity : 1,
  }));
  // `hitSlop` gives each side half of what the container lacks to the target: if they were 40 and
  // 48, that would be 4. `targetProps` follow the button's own props, so a `hitSlop` or
  // `rippleColor` from the caller replaces the one set here. `testID` and `style` are taken out
  // beforehand and go to the inner view, where `style` comes last and wins over size, colours and
  // dimming.
  return (
    <TouchableTarget
      onPress={onPress}
      enabled={enabled}
      hitSlop={(IconButtonConstants.target - IconButtonConstants.container) / 2}
      stateValue={interaction}
      rippleColor={getRippleColor(colors.content)}
      style={[corners, debug && styles.debug]}
      {...targetProps}
    >
      <Animated.View
        testID={testID}
        style={[
          corners,
          { backgroundColor: colors.container },
          styles.container,
          colors.border !== undefined && { borderWidth, borderColor: colors.border },
          dimmed,
          style,
        ]}
      >
        {enabled && isIOS && !disableIOSHighlight ? (
          <StateLayer stateColor={colors.content} state={interaction} style={corners} />
        ) : null}
        <CompatIcon
          kind={icon}
          size={IconButtonConstants.icon}
          filled={selected}
          style={{ color: colors.content }}
        />
      </Animated.View>
    </TouchableTarget>
  );
}

const styles = StyleSheet.create({
  container: {
    width: IconButtonConstants.container,
    height: IconButtonConstants.container,
    alignItems: 'center',
    justifyContent: 'center',
  },
  debug: { backgroundColor: 'green' },
});
