/*
 * A press starts two animations of equal length and blocks further presses for that time. The
 * ring's opacity falls to 0 and returns, which uncovers the tails that TailedRing draws, while the
 * rotation carries them around twice. TailedRing only reads the two values; they are written here.
 * The result of onPress is not awaited, so the ring turns equally long whatever comes of the
 * press.
 */
import { type ComponentProps, useRef } from 'react';
import { View } from 'react-native';
import {
  cancelAnimation,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import {
  animationDurations,
  CompatIcon,
  type IconKind,
  TouchableWithoutFeedback,
  TURN,
  useTheme,
} from '@/design-system';
import { useLineColor } from '../color/useLineColor';
import { useSymbolColor } from '../color/useSymbolColor';
import { BUTTON_SIZE, ICON_SIZE } from './controlConstants';
import { discStyle } from './discStyle';
import { TailedRing } from './TailedRing';

export interface SceneActivationButtonProps
  extends Omit<ComponentProps<typeof TouchableWithoutFeedback>, 'children'> {
  size?: number;
  icon: IconKind;
  /** The colour of the scene. */
  backgroundColor: string;
}

/**
 * Each run begins at this angle and ends one turn further, which looks the same, so neither the
 * repeat nor the next start shows a jump.
 */
const REST = TURN / 8;
const TURNS = 2;
const { extraLong1: turnTime, long2: fadeTime } = animationDurations;

/** Shows a scene. While its ring turns, further presses are ignored. */
export function SceneActivationButton({
  size = BUTTON_SIZE,
  icon,
  backgroundColor,
  onPress,
  enabled = true,
  style,
  ...touchableProps
}: SceneActivationButtonProps) {
  const { tokens } = useTheme();
  const lineColor = useLineColor(backgroundColor);
  const symbolColor = useSymbolColor(backgroundColor);
  const rotation = useSharedValue(REST);
  const ringOpacity = useSharedValue(1);
  // A ref, since a change to it needs no render. The initial 0 lies in the past and lets the first
  // press through.
  const busyUntil = useRef(0);

  const activate = () => {
    // By the clock: an animation that the phone cuts short would leave the button dead.
    if (Date.now() < busyUntil.current) return;
    busyUntil.current = Date.now() + TURNS * turnTime;
    onPress?.();
    // Makes both fades and the pause add up to the turning time. If a turn took 700 and a fade
    // 500, the pause would be 2 * 200 = 400, and 500 + 400 + 500 = 1400, just as long as two
    // turns.
    const pause = TURNS * (turnTime - fadeTime);
    ringOpacity.set(
      withSequence(
        withTiming(0, { duration: fadeTime }),
        withDelay(pause, withTiming(1, { duration: fadeTime })),
      ),
    );
    cancelAnimation(rotation);
    // A finished run leaves the rotation at REST + TURN. Without going back first, the next timing
    // would already be at its target and nothing would turn.
    rotation.set(REST);
    rotation.set(withRepeat(withTiming(REST + TURN, { duration: turnTime }), TURNS));
  };
  const opacity = enabled ? 1 : tokens['md.custom.disabled.content.opacity'];
  return (
    <TouchableWithoutFeedback
      role="button"
      enabled={enabled}
      onPress={activate}
      style={[{ width: size, height: size, borderRadius: size, opacity }, style]}
      {...touchableProps}
    >
      <TailedRing
        size={size}
        tailColor={lineColor}
        ringColor={lineColor}
        rotation={rotation}
        ringOpacity={ringOpacity}
      />
      <View style={[discStyle, { backgroundColor }]}>
        <CompatIcon kind={icon} size={ICON_SIZE} color={symbolColor} />
      </View>
    </TouchableWithoutFeedback>
  );
}
