import type { ComponentProps } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { createImageStyle, createViewStyle } from '@/design-system';
import { ILLUSTRATION_SIZE } from './ILLUSTRATION_SIZE';
import { Image, type ImageProps } from './Image';

const yielding = createViewStyle({
  width: ILLUSTRATION_SIZE,
  flexGrow: 1,
  flexBasis: ILLUSTRATION_SIZE / 2,
  minHeight: ILLUSTRATION_SIZE / 2,
  maxHeight: ILLUSTRATION_SIZE,
});
const moving = createViewStyle({ flex: 1 });
const picture = createImageStyle({ flex: 1 });

interface YieldingIllustrationProps
  extends Pick<ImageProps, 'source'>,
    Pick<ComponentProps<typeof Animated.View>, 'entering'> {}

/** An illustration that makes way on small phones, so that people see what stands below it. */
export const YieldingIllustration = ({ source, entering }: YieldingIllustrationProps) => (
  <View style={yielding}>
    <Animated.View entering={entering} style={moving}>
      <Image source={source} style={picture} />
    </Animated.View>
  </View>
);
