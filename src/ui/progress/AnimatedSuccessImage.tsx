/*
 * Lets the success illustration enter from the lower left while it grows to full size.
 */
import { Keyframe } from 'react-native-reanimated';
import { animationCurves, animationDurations } from '@/design-system';
import { illustrations } from '../pictures/illustrations';
import { YieldingIllustration } from '../pictures/YieldingIllustration';

/**
 * Starts 225 to the left and 225 below, at 60 % of the size. It ends without offset at scale 1,
 * the resting place, so nothing jumps when the animation is over.
 */
const flyIn = new Keyframe({
  from: { transform: [{ translateX: -225 }, { translateY: 225 }, { scale: 0.6 }] },
  to: {
    transform: [{ translateX: 0 }, { translateY: 0 }, { scale: 1 }],
    easing: animationCurves.easeOut,
  },
}).duration(animationDurations.medium3);

/** The picture of something that went well comes flying in. */
export const AnimatedSuccessImage = () => (
  <YieldingIllustration source={illustrations.success} entering={flyIn} />
);
