import { useSharedValue, withTiming } from 'react-native-reanimated';
import { useTouchesOfThisPage } from '../screen/useTouchesOfThisPage';
import { valueAnimationDuration } from './controlConstants';
import { RadialSlider, type RadialSliderProps } from './RadialSlider';
import { useFollowing } from './useFollowing';

export interface BrightnessControlProps extends Omit<RadialSliderProps, 'sharedValue' | 'onComplete'> {
  /** How bright the light is, 0 to 1. */
  value: number;
  /** Told the last value of a drag. While its promise is open, the ring stays where the finger left it. */
  onComplete?: (value: number) => unknown;
}

/** A finger can't stop at the very end of the ring, and a light at "0 %" is off. */
const readsZero = (value: number) => Math.round(100 * value) === 0;

/** The brightness ring of a light. It goes where the light is, unless a finger moves it. */
export function BrightnessControl({
  value,
  onSlidingStart,
  onComplete,
  ...sliderProps
}: BrightnessControlProps) {
  const shown = useSharedValue(value);
  const { hold, release } = useFollowing(value, (target) =>
    shown.set(withTiming(target, { duration: valueAnimationDuration })),
  );
  return (
    <RadialSlider
      sharedValue={shown}
      buttonStyle={useTouchesOfThisPage()}
      onSlidingStart={() => {
        hold();
        onSlidingStart?.();
      }}
      onComplete={(final) => void release(onComplete?.(readsZero(final) ? 0 : final))}
      {...sliderProps}
    />
  );
}
