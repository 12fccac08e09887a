import type { ViewProps } from 'react-native';
import { isIOS } from '../utilities/platform';

/** Told by how many steps a control shall go to the right and upwards. */
export type StepListener = (right: number, up: number) => void;

const steps: Readonly<Record<string, readonly [right: number, up: number]>> = {
  ArrowRight: [1, 0],
  ArrowLeft: [-1, 0],
  ArrowUp: [0, 1],
  ArrowDown: [0, -1],
  increment: [1, 0],
  decrement: [-1, 0],
};

/** Lets people move a control without dragging it: with arrow keys, or with the gestures of a screen reader. */
export const stepActions = (onStep: StepListener): ViewProps => ({
  accessible: true,
  tabIndex: 0,
  onKeyDown: (event) => {
    const step = steps[event.nativeEvent.key];
    if (!step) return;
    event.preventDefault();
    onStep(...step);
  },
  accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
  onAccessibilityAction: ({ nativeEvent }) => onStep(...(steps[nativeEvent.actionName] ?? [0, 0])),
});

/** The same for a slider. VoiceOver moves only what is "adjustable", and never hears of the ARIA role "slider". */
export const sliderActions = (onStep: StepListener): ViewProps => ({
  ...stepActions(onStep),
  accessibilityRole: 'adjustable',
  // What can be adjusted has both steps there by itself. Listed, they would be offered again, in English.
  ...(isIOS && { accessibilityActions: undefined }),
});
