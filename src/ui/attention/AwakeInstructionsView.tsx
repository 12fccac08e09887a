import { AnimationPlayer } from '../pictures/animations/AnimationPlayer';
import { wakeInstructions } from './wakeInstructions';

/** Shows how to wake a device of this type. */
export const AwakeInstructionsView = ({ type }: { type: string }) => (
  <AnimationPlayer resource="wakeup" artboard={wakeInstructions(type).artboard} />
);
