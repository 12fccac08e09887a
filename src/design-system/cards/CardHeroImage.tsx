/*
 * Draws a picture with a black gradient over it, so that white texts near the bottom stay
 * readable. Both sit in one animated view and therefore fade in together. The gradient is
 * stretched over the whole picture and rises from clear at the top to 0.5 in the middle and 0.7 at
 * the bottom.
 */
import { StyleSheet } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import Svg, { Defs, LinearGradient, Rect, Stop } from 'react-native-svg';
import { animationDurations } from '../motion/animationDurations';
import { createImageStyle } from '../utilities/createStyle';
import { CardPicture, type CardPictureProps } from './CardPicture';

export interface CardHeroImageProps extends Pick<CardPictureProps, 'source'> {
  /** Fades in when it is first shown. */
  animating?: boolean;
}

/**
 * The height follows from the width: 280 wide gives 280 * 13 / 28 = 130, exactly the size of the
 * card in CardSettingsHero.
 */
const shape = createImageStyle({ width: '100%', height: 'auto', aspectRatio: 28 / 13 });
/**
 * Built once and shared by all hero images, as it depends on no props.
 */
const fadeIn = FadeIn.duration(animationDurations.long2);

/** A picture that darkens towards its bottom, where texts stand. */
export const CardHeroImage = ({ source, animating = true }: CardHeroImageProps) => (
  <Animated.View entering={animating ? fadeIn : undefined}>
    <CardPicture source={source} style={shape} />
    <Svg width="100%" height="100%" style={StyleSheet.absoluteFill}>
      <Defs>
        <LinearGradient id="grad" x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor="#000000" stopOpacity="0" />
          <Stop offset="0.5" stopColor="#000000" stopOpacity="0.5" />
          <Stop offset="1" stopColor="#000000" stopOpacity="0.7" />
        </LinearGradient>
      </Defs>
      <Rect x="0" y="0" width="100%" height="100%" fill="url(#grad)" />
    </Svg>
  </Animated.View>
);
CardHeroImage.displayName = 'CardHeroImage';
