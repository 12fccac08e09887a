/*
 * Nests a picture in two views: the outer one takes its size from `yielding`, the inner one plays
 * the entrance.
 */
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { createImageStyle, createViewStyle } from '@/design-system';
import { Image, type ImageProps } from './Image';
import { yielding } from './yielding';

/**
 * Passes the outer view's height on; without it the picture, which has just `flex: 1`, would have
 * none to fill.
 */
const moving = createViewStyle({ flex: 1 });
const picture = createImageStyle({ flex: 1 });

interface YieldingIllustrationProps
  extends Pick<ImageProps, 'source'>,
    Pick<ComponentProps<typeof Animated.View>, 'entering'> {}

/** An illustration that makes way on small phones. */
export const YieldingIllustration = ({ source, entering }: YieldingIllustrationProps) => (
  <View style={yielding}>
    <Animated.View entering={entering} style={moving}>
      <Image source={source} style={picture} />
    </Animated.View>
  </View>
);
