/*
 * One number drives the whole look: progress runs between 0 and 1 when the shared value turns from
 * off to on or back, and the fill, the ring and the icon colour are all mixed from it. The squeeze
 * under a finger has a shared value of its own, so both can run at the same time. The button never
 * writes the value it shows. A press plays a haptic and calls onPress, and the light changes only
 * once the owner has changed the value.
 */
import type { ComponentProps } from 'react';
import Animated, {
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import {
  AnimatedIcon,
  animationCurves,
  animationDurations,
  createViewStyle,
  isHeld,
  Touchable,
  useDrawnColors,
  useTheme,
} from '@/design-system';
import { haptics } from '@/platform/haptics';
import { ButtonWrapper } from './ButtonWrapper';
import type { ReadableValue } from './ReadableValue';
import { useColorMix } from './useColorMix';

/**
 * Props not picked out below are spread over the Touchable's own, so a passed onHandlerStateChange
 * would replace the squeeze. The style goes to the coloured disc and testID to the outer frame
 * instead.
 */
export interface OnOffButtonProps extends Omit<ComponentProps<typeof Touchable>, 'children'> {
  /** On while it is neither false nor 0. */
  sharedValue: ReadableValue<number | boolean>;
  /** The diameter. */
  size: number;
  /** "outlined" draws a ring around the button. */
  variant?: 'default' | 'outlined';
}

const fade = { duration: animationDurations.medium1, easing: animationCurves.linear };
const squeeze = { duration: animationDurations.short2 };
/**
 * Used for the squeezed view and the Touchable alike. The hidden overflow keeps the press underlay
 * inside the circle.
 */
const filling = createViewStyle({ flex: 1, borderRadius: 999, overflow: 'hidden' });
const disc = createViewStyle({ flex: 1, borderRadius: 999, alignItems: 'center', justifyContent: 'center' });

/** Switches what it stands for, and is lit while that is on. */
export function OnOffButton({
  sharedValue,
  size,
  variant = 'default',
  onPress,
  style,
  testID,
  ...touchableProps
}: OnOffButtonProps) {
  const { tokens } = useTheme();
  const drawn = useDrawnColors();
  // Reduced to 1 or 0 before the animation, so a lamp dimmed to 0.3 is lit as fully as one at 1. A
  // flip halfway starts from the colour reached so far, without a jump.
  const progress = useDerivedValue(() => withTiming(sharedValue.get() ? 1 : 0, fade));
  const off = tokens['md.custom.color.surface.elevation5'];
  const on = tokens['md.sys.color.primary'];
  const fill = useColorMix('backgroundColor', progress, off, on);
  // Mixed for both variants, since hooks must run in the same order at each render. Only the
  // outlined frame receives it.
  const border = useColorMix('borderColor', progress, off, on);
  const iconColor = useColorMix(
    'color',
    progress,
    drawn['md.sys.color.on-surface-variant'],
    tokens['md.sys.color.on-primary'],
  );
  const scale = useSharedValue(1);
  // Applied inside the frame: at a size of 100 the disc shrinks to 96 while held, and the frame
  // keeps its 100.
  const pressed = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));

  const Frame = variant === 'outlined' ? ButtonWrapper : Animated.View;
  return (
    <Frame testID={testID} style={[{ width: size, height: size }, variant === 'outlined' && border]}>
      <Animated.View style={[filling, pressed]}>
        <Touchable
          role="button"
          underlayColor={tokens['md.sys.color.on-surface']}
          activeOpacity={tokens['md.sys.state.pressed.state-layer-opacity']}
          onHandlerStateChange={({ nativeEvent }) =>
            scale.set(withTiming(isHeld(nativeEvent.state) ? 0.96 : 1, squeeze))
          }
          onPress={
            onPress &&
            (() => {
              // Reached only when there is an onPress. Without one the whole handler is undefined,
              // so no haptic plays for a press that does nothing.
              haptics.play('impactLight');
              onPress();
            })
          }
          style={filling}
          {...touchableProps}
        >
          <Animated.View style={[disc, fill, style]}>
            <AnimatedIcon kind="scenes/standby" size={32} style={iconColor} />
          </Animated.View>
        </Touchable>
      </Animated.View>
    </Frame>
  );
}
