import { type PropsWithChildren, useEffect } from 'react';
import type { KeyboardHandler } from 'react-native-keyboard-controller';
import { type SharedValue, useSharedValue, withTiming } from 'react-native-reanimated';
import { simulatedPhone } from '@/simulator/phone/SimulatedPhone';

export { useWindowDimensions } from 'react-native';

const { keyboard } = simulatedPhone;
const DURATION = 250;

export const KeyboardProvider = ({ children }: PropsWithChildren) => children;

/** The simulated keyboard takes one frame to move. */
export function useKeyboardHandler(handler: KeyboardHandler, dependencies?: unknown[]): void {
  useEffect(() => {
    const move = ({ height }: { height: number }) => {
      const event = { height, progress: height > 0 ? 1 : 0, duration: DURATION, target: -1 } as Parameters<
        NonNullable<KeyboardHandler['onMove']>
      >[0];
      handler.onStart?.(event);
      handler.onMove?.(event);
      handler.onEnd?.(event);
    };
    const removers = [keyboard.onShow(move), keyboard.onHide(move)];
    return () => {
      for (const remove of removers) remove();
    };
  }, dependencies);
}

const focusedField = {
  get: () => {
    const { activeElement } = document;
    if (!activeElement || activeElement === document.body) return null;
    const { top, height } = activeElement.getBoundingClientRect();
    return { layout: { absoluteY: top, height } };
  },
};
export const useFocusedField = () => focusedField;

/** As on phones, the height is negative: it is how far a view has to move. */
export function useReanimatedKeyboardAnimation(): {
  height: SharedValue<number>;
  progress: SharedValue<number>;
} {
  const height = useSharedValue(-keyboard.height);
  const progress = useSharedValue(keyboard.height > 0 ? 1 : 0);
  useKeyboardHandler(
    {
      onStart: (event) => {
        height.value = withTiming(-event.height, { duration: DURATION });
        progress.value = withTiming(event.progress, { duration: DURATION });
      },
    },
    [],
  );
  return { height, progress };
}
