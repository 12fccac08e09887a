/*
 * Draws a device's tile with a coloured overlay that blinks while the device is asked to show
 * itself or does so. Two shared values drive it: light moves between the dark and the lit colour,
 * and opacity sets how strongly that is seen. The state picks the opacity and starts or stops the
 * blinking, and the animated style joins both values in the overlay.
 */
import { type ComponentProps, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  interpolateColor,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { useTheme } from '@/design-system';
import { useCustomTokens } from '@/ui/color/useCustomTokens';
import { ListItemDeviceButton } from '@/ui/device-icons/ListItemDeviceButton';

/** "invited": asked to show itself, "identifying": it does. */
export type IdentifyButtonState = 'normal' | 'invited' | 'identifying';

interface ListItemIdentifyDeviceButtonProps
  extends Omit<ComponentProps<typeof ListItemDeviceButton>, 'animatedBackground'> {
  state: IdentifyButtonState;
}

/**
 * An invited tile blinks at a fifth of the strength, an identifying one in full.
 */
const overlayOpacity: Record<IdentifyButtonState, number> = { normal: 0, invited: 0.2, identifying: 1 };
const flash = { duration: 150, easing: Easing.linear };
/**
 * Spent going from 0 to 0, so it just holds the tile dark. One round takes four flashes and this
 * pause: 4 × 150 + 550 = 1150 ms.
 */
const pause = { duration: 550, easing: Easing.steps(1) };

/** The tile of a device that is asked to show itself. It blinks like the device. */
export function ListItemIdentifyDeviceButton({
  state,
  backgroundColor,
  inactive = true,
  variant = 'primary',
  ...buttonProps
}: ListItemIdentifyDeviceButtonProps) {
  const { tokens } = useTheme();
  const custom = useCustomTokens();
  // Serves as the tile's own background and as the overlay's colour at 0, so between flashes the
  // overlay blends in with the tile.
  const dark = backgroundColor ?? tokens['md.custom.color.surface.elevation5'];
  const lit =
    variant === 'primary'
      ? custom['md.custom.color.background-active']
      : tokens['md.sys.color.tertiary-container'];
  // The same for invited and identifying, so a change between them alters the opacity without
  // restarting the blinking.
  const isBlinking = state !== 'normal';
  const light = useSharedValue(0);
  const opacity = useSharedValue(0);
  useEffect(() => {
    opacity.set(withTiming(overlayOpacity[state], { duration: 200 }));
  }, [state, opacity]);
  useEffect(() => {
    if (!isBlinking) return;
    // The run before may have been cancelled halfway, which leaves the value where it stood.
    light.set(0);
    light.set(
      withRepeat(
        withSequence(
          withTiming(1, flash),
          withTiming(0, flash),
          withTiming(1, flash),
          withTiming(0, flash),
          withTiming(0, pause),
        ),
        -1,
        true,
        undefined,
        // Whoever has removed animations would see no difference.
        ReduceMotion.Never,
      ),
    );
    // A repetition of -1 has no end of its own. The overlay fades out within 200 ms, which hides
    // the colour it stopped at.
    return () => cancelAnimation(light);
  }, [isBlinking, light]);
  const overlay = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    backgroundColor: interpolateColor(light.get(), [0, 1], [dark, lit]),
  }));
  return (
    <ListItemDeviceButton
      inactive={inactive}
      variant={variant}
      backgroundColor={dark}
      animatedBackground={<Animated.View style={[StyleSheet.absoluteFill, overlay]} />}
      {...buttonProps}
    />
  );
}
