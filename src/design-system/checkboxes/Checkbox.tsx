/*
 * Draws a checkbox as two layers in one box: a border that stays, and a filled square with the
 * glyph that fades and scales in over it. The fill follows `value` alone, so a press changes the
 * picture only after the owner has passed the new value. Colours come as token names from
 * checkboxColors and are looked up in the drawn colours, while TouchableTarget handles the
 * presses.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useControlAccessibility } from '../accessibility/controlAccessibility';
import { CompatIcon } from '../icons/CompatIcon';
import { animationDurations } from '../motion/animationDurations';
import { animationMotionTokens } from '../motion/animationMotionTokens';
import { InteractionState } from '../state-layer/InteractionState';
import { TouchableTarget, type TouchableTargetProps } from '../state-layer/TouchableTarget';
import { useDrawnColors } from '../theme/drawnColors';
import { getRippleColor } from '../utilities/getRippleColor';
import { selectAndroidOrIOS } from '../utilities/platform';
import { checkboxColors } from './checkboxColors';

/**
 * `stateValue` is left out because each checkbox creates its own shared value for it.
 */
export interface CheckboxProps extends Omit<TouchableTargetProps, 'stateValue'> {
  value?: boolean;
  error?: boolean;
  /** Marks a checked box with a dash: some of what it stands for is checked. */
  indeterminate?: boolean;
}

const SIDE = selectAndroidOrIOS(18, 24);
/**
 * Larger than the box on purpose of the layout: 24 in 18, or 30 in 24, reaches 3 beyond each side
 * when centred, which works as long as the layers don't clip.
 */
const GLYPH_SIZE = selectAndroidOrIOS(24, 30);
const BORDER_WIDTH = selectAndroidOrIOS(2, 1.5);
const { short1, short3, medium3 } = animationDurations;
const { easingLinear, easingEmphasizedAccelerate, easingEmphasizedDecelerate } = animationMotionTokens;

/** A square to tick. The owner keeps the value. */
export function Checkbox({
  value = false,
  error = false,
  enabled = true,
  indeterminate = false,
  'aria-label': label,
  ...targetProps
}: CheckboxProps) {
  const tokens = useDrawnColors();
  const interaction = useSharedValue(InteractionState.default);
  // Reported as 'mixed' only when `value` is true as well. An indeterminate box without a value
  // counts as unchecked, which agrees with the picture, since its dash lies in the invisible fill.
  const accessibility = useControlAccessibility({
    role: 'checkbox',
    'aria-checked': value && indeterminate ? 'mixed' : value,
    disabled: !enabled,
    label,
  });
  const colors = checkboxColors(enabled, error);
  // Going on, the fill grows to 1.05 so that it slightly overlaps the border: a side of 18 becomes
  // 18.9. Going off, it shrinks towards 0.6 while the opacity drops to 0. The glyph is a child of
  // this layer and moves with it.
  const fill = useAnimatedStyle(() => ({
    opacity: withTiming(value ? 1 : 0, { duration: short1, easing: easingLinear }),
    transform: [
      {
        scale: value
          ? withTiming(1.05, { duration: medium3, easing: easingEmphasizedDecelerate })
          : withTiming(0.6, { duration: short3, easing: easingEmphasizedAccelerate }),
      },
    ],
  }));
  // The target props come after the accessibility props, so a caller can override those. A checked
  // box that is disabled loses its border and shows only the fill.
  return (
    <TouchableTarget
      stateValue={interaction}
      rippleColor={getRippleColor(tokens[error ? 'md.sys.color.error' : 'md.sys.color.primary'])}
      enabled={enabled}
      {...accessibility}
      {...targetProps}
    >
      <View style={styles.box}>
        <View
          style={[
            styles.layer,
            { borderColor: tokens[colors.border], borderWidth: value && !enabled ? 0 : BORDER_WIDTH },
          ]}
        />
        <Animated.View style={[styles.layer, { backgroundColor: tokens[colors.fill] }, fill]}>
          <CompatIcon
            kind={indeterminate ? 'ui/checkIndeterminateSmall' : 'ui/checkSmall'}
            size={GLYPH_SIZE}
            color={tokens[colors.glyph]}
          />
        </Animated.View>
      </View>
    </TouchableTarget>
  );
}
Checkbox.displayName = 'Checkbox';

/**
 * Both layers share one style and so lie exactly on each other with the same corners.
 */
const styles = StyleSheet.create({
  box: { width: SIDE, height: SIDE },
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: selectAndroidOrIOS(2, 5),
  },
});
