/*
 * Shows an onboarding page that cycles through several pictures. Two shared values drive it: place
 * runs through the pictures in an endless loop, and pageOpacity fades the whole page in and out.
 * Each BlendedPicture multiplies its weight at the current place by the page's opacity, while a
 * plain ground behind them follows the page's opacity alone.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { useTheme } from '@/design-system';
import type { DrawingSource } from '@/ui/pictures/DrawingSource';
import { OnboardingPicture } from './OnboardingPicture';
import { pictureWeight } from './pictureWeight';

interface OnboardingSceneMultipleViewProps {
  images?: readonly DrawingSource[];
  index: number;
  activeIndex: number;
  testID?: string;
}

const IMAGE_ANIMATION_DURATION = 500;
/**
 * A factor for IMAGE_ANIMATION_DURATION: 5 × 500 gives each picture 2500 ms on average.
 */
const DURATIONS_PER_PICTURE = 5;

/** A page whose pictures blend into one another, without end. */
export function OnboardingSceneMultipleView({
  images = [],
  index,
  activeIndex,
  testID,
}: OnboardingSceneMultipleViewProps) {
  const count = images.length;
  const place = useSharedValue(0);
  useEffect(() => {
    // The length of one full round. Three pictures take 3 × 5 × 500 = 7500 ms.
    const duration = count * DURATIONS_PER_PICTURE * IMAGE_ANIMATION_DURATION;
    // -1 repeats without end, and each round starts from 0 again. The weights at count must
    // therefore equal those at 0, or the pictures would jump between rounds.
    place.set(withRepeat(withTiming(count, { duration }), -1));
  }, [place, count]);

  // A page stays visible beneath the later ones, so going back only has to fade out what lies
  // above it.
  const isVisible = index <= activeIndex;
  // Starts at its final value, so a page that is visible when mounted doesn't fade in.
  const pageOpacity = useSharedValue(isVisible ? 1 : 0);
  useEffect(() => {
    pageOpacity.set(withTiming(isVisible ? 1 : 0, { duration: IMAGE_ANIMATION_DURATION }));
  }, [pageOpacity, isVisible]);

  const ground = useAnimatedStyle(() => ({ opacity: pageOpacity.get() }));
  const { tokens } = useTheme();
  return (
    <View pointerEvents="none" style={StyleSheet.absoluteFill} testID={testID}>
      {/* While two pictures blend, the former page would shine through both. */}
      <Animated.View
        style={[StyleSheet.absoluteFill, { backgroundColor: tokens['md.sys.color.background'] }, ground]}
      />
      {images.map((image, picture) => (
        <BlendedPicture key={picture} {...{ image, picture, place, pageOpacity, count }} />
      ))}
    </View>
  );
}

interface BlendedPictureProps {
  image: DrawingSource;
  picture: number;
  count: number;
  /**
   * Passed on as a shared value and not as a number, so that the animation moves on without a
   * React render per frame.
   */
  place: SharedValue<number>;
  pageOpacity: SharedValue<number>;
}

/**
 * A component of its own because each picture needs its own useAnimatedStyle, and hooks can't be
 * called inside a map over a changing number of images.
 */
function BlendedPicture({ image, picture, count, place, pageOpacity }: BlendedPictureProps) {
  // Halfway through the page's fade, a picture with a weight of 0.5 is drawn at 0.5 × 0.5 = 0.25.
  const blend = useAnimatedStyle(() => ({
    opacity: pictureWeight(picture, place.get(), count) * pageOpacity.get(),
  }));
  return <OnboardingPicture image={image} style={blend} />;
}
