/*
 * Draws a round button to start and stop a colour run, with a ring that turns while isOn is true.
 * A press only asks for the opposite of isOn; the animation follows once the prop changes. Two
 * shared values drive the picture: progress blends the colours and sets the ring's opacity, and
 * angle turns the ring. A stop fades first and resets the angle only when the fade has finished.
 */
import { type ComponentProps, useEffect, useRef } from 'react';
import Animated, {
  cancelAnimation,
  Easing,
  useDerivedValue,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import {
  AnimatedIcon,
  animationDurations,
  TouchableWithoutFeedback,
  TURN,
  useDrawnColors,
  useTheme,
} from '@/design-system';
import type { ColorEffectSpeed } from '@/mesh/lights/ColorEffectSpeed';
import { BUTTON_SIZE, ICON_SIZE } from './controlConstants';
import { discStyle } from './discStyle';
import { TailedRing } from './TailedRing';
import { useColorMix } from './useColorMix';

export interface ColorRunButtonProps
  extends Omit<ComponentProps<typeof TouchableWithoutFeedback>, 'children' | 'onPress'> {
  size?: number;
  /** While the run is on. */
  backgroundColor?: string;
  speed: ColorEffectSpeed;
  isOn: boolean;
  /** Told whether the run shall be on. */
  onPress?: (isOn: boolean) => void;
}

/** How long a light takes for all its colours. */
export const secondsMap: Readonly<Record<ColorEffectSpeed, number>> = { slow: 80, default: 48, fast: 16 };

/** In milliseconds: the ring turns so much faster than the colours. */
const turnTime = (speed: ColorEffectSpeed) => secondsMap[speed] * 36;

const fade = { duration: animationDurations.long2 };

/** Starts and stops a run through the colours. Its ring turns meanwhile. */
export function ColorRunButton({
  size = BUTTON_SIZE,
  backgroundColor,
  speed,
  isOn,
  onPress,
  enabled = true,
  style,
  ...touchableProps
}: ColorRunButtonProps) {
  const { tokens } = useTheme();
  const drawn = useDrawnColors();
  const surface = tokens['md.custom.color.surface.elevation3'];
  const color = backgroundColor ?? tokens['md.sys.color.primary'];
  const angle = useSharedValue(0);
  const progress = useSharedValue(0);
  // 1 while stopped, 0 in a full run.
  const ringOpacity = useDerivedValue(() => 1 - progress.get());
  const fill = useColorMix('backgroundColor', progress, surface, color);
  const iconColor = useColorMix('color', progress, drawn['md.sys.color.on-surface-variant'], surface);

  const start = () => {
    progress.set(withTiming(1, fade));
    cancelAnimation(angle);
    // Goes on from where the ring stands, so a change of speed doesn't make it jump. The remainder
    // keeps the number from growing with each start.
    const from = angle.get() % TURN;
    angle.set(from);
    // Repeats without end (-1). Each repeat begins again at from, which looks the same as from +
    // TURN. At the default speed a turn takes 48 * 36 = 1728 ms.
    angle.set(withRepeat(withTiming(from + TURN, { duration: turnTime(speed), easing: Easing.linear }), -1));
  };
  const stop = () => {
    progress.set(
      withTiming(0, fade, (finished) => {
        'worklet';
        // A new start meanwhile has cut this fade short, and its ring goes on turning.
        if (!finished) return;
        cancelAnimation(angle);
        angle.set(0);
      }),
    );
  };

  // Holds the functions of the current render, so that the effect below can depend on isOn and
  // speed alone. The effect that fills it must stand first, because effects run in order.
  const latest = useRef({ start, stop });
  useEffect(() => {
    latest.current = { start, stop };
  });
  // Runs on mount as well. A new speed during a run calls start again, which gives the ring its
  // new pace.
  useEffect(() => (isOn ? latest.current.start() : latest.current.stop()), [isOn, speed]);

  const opacity = enabled ? 1 : tokens['md.custom.disabled.content.opacity'];
  return (
    <TouchableWithoutFeedback
      role="button"
      aria-pressed={isOn}
      enabled={enabled}
      onPress={() => onPress?.(!isOn)}
      style={[{ width: size, height: size, borderRadius: size, opacity }, style]}
      {...touchableProps}
    >
      <TailedRing
        size={size}
        tailColor={color}
        ringColor={surface}
        rotation={angle}
        ringOpacity={ringOpacity}
      />
      <Animated.View style={[discStyle, fill]}>
        <AnimatedIcon kind={isOn ? 'ui/stopPlayback' : 'ui/play'} size={ICON_SIZE} style={iconColor} />
      </Animated.View>
    </TouchableWithoutFeedback>
  );
}
