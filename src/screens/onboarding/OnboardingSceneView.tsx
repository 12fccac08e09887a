import { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import type { DrawingSource } from '@/ui/pictures/DrawingSource';
import { OnboardingPicture } from './OnboardingPicture';

interface OnboardingSceneViewProps {
  image: DrawingSource;
  index: number;
  activeIndex: number;
  testID?: string;
}

const IMAGE_ANIMATION_DURATION = 1300;

/** A page's picture. It fades in over the one before, and uncovers that on the way back. */
export function OnboardingSceneView({ image, index, activeIndex, testID }: OnboardingSceneViewProps) {
  const isVisible = index <= activeIndex;
  const fade = useAnimatedStyle(
    () => ({ opacity: withTiming(isVisible ? 1 : 0, { duration: IMAGE_ANIMATION_DURATION }) }),
    [isVisible],
  );
  return <OnboardingPicture image={image} style={fade} testID={testID} />;
}
