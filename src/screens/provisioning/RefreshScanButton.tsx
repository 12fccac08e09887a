/*
 * Shows an app bar button that turns and fades in when it mounts. Two shared values drive the
 * wrapping animated view, so the frames run without rendering the button again, while the press
 * handler and label pass straight through.
 */
import { type ComponentProps, useEffect } from 'react';
import Animated, { useAnimatedStyle, useSharedValue, withSpring, withTiming } from 'react-native-reanimated';
import { AppBarButtonContainer, AppBarIconButton, isIOS, useDrawnColors } from '@/design-system';

type RefreshScanButtonProps = Pick<
  ComponentProps<typeof AppBarIconButton>,
  'onPress' | 'disabled' | 'aria-label'
>;

/** Comes spinning in. */
export function RefreshScanButton({ disabled = false, ...button }: RefreshScanButtonProps) {
  const tokens = useDrawnColors();
  // One full turn back from 0, so the button starts and ends upright.
  const turn = useSharedValue(-360);
  const opacity = useSharedValue(0);
  useEffect(() => {
    turn.set(withSpring(0, { mass: 1, damping: 12, stiffness: 110 }));
    opacity.set(withTiming(1, { duration: 300 }));
  }, [turn, opacity]);
  const entrance = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ rotate: `${turn.get()}deg` }],
  }));
  // Being disabled wins over the platform's own colour.
  const color = disabled
    ? 'md.custom.color.on-surface.content.disabled'
    : isIOS
      ? 'md.sys.color.primary'
      : 'md.sys.color.on-surface-variant';
  return (
    <AppBarButtonContainer>
      <Animated.View style={entrance}>
        <AppBarIconButton icon="ui/restart" iconColor={tokens[color]} disabled={disabled} {...button} />
      </Animated.View>
    </AppBarButtonContainer>
  );
}
