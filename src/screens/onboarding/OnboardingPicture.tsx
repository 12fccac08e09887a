/*
 * Lays one onboarding picture over the whole parent, centred and out of reach of touches, so that
 * several can be stacked. The animation comes from the caller's style.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { createImageStyle } from '@/design-system';
import type { DrawingSource } from '@/ui/pictures/DrawingSource';
import { Image } from '@/ui/pictures/Image';
import { ONBOARDING_PICTURE_RATIO } from '@/ui/pictures/onboardingPictures';

interface OnboardingPictureProps extends ComponentProps<typeof Animated.View> {
  image: DrawingSource;
}

// As high as the page. Phones are narrower than the picture and show its middle.
const fitted = createImageStyle({ height: '100%', aspectRatio: ONBOARDING_PICTURE_RATIO });

/**
 * The caller's style is last in the array, so an animated opacity takes effect.
 */
export const OnboardingPicture = ({ image, style, ...viewProps }: OnboardingPictureProps) => (
  <Animated.View pointerEvents="none" style={[StyleSheet.absoluteFill, styles.layer, style]} {...viewProps}>
    <Image source={image} style={fitted} />
  </Animated.View>
);

/**
 * Centring lets a picture that is too wide stick out equally on both sides, and `overflow` cuts
 * that off.
 */
const styles = StyleSheet.create({
  layer: { alignItems: 'center', overflow: 'hidden' },
});
