import type { ComponentProps } from 'react';
import { View } from 'react-native';
import Animated, { Keyframe } from 'react-native-reanimated';
import { animationCurves, animationDurations, createViewStyle } from '@/design-system';
import { ILLUSTRATION_SIZE } from '../pictures/ILLUSTRATION_SIZE';
import { Illustration } from '../pictures/Illustration';
import { illustrations } from '../pictures/illustrations';

const box = createViewStyle({ width: ILLUSTRATION_SIZE, height: ILLUSTRATION_SIZE });

const flyIn = new Keyframe({
  from: { transform: [{ translateX: -225 }, { translateY: 225 }, { scale: 0.6 }] },
  to: {
    transform: [{ translateX: 0 }, { translateY: 0 }, { scale: 1 }],
    easing: animationCurves.easeOut,
  },
}).duration(animationDurations.medium3);

/** The picture of something that went well comes flying in. */
export const AnimatedSuccessImage = (viewProps: ComponentProps<typeof Animated.View>) => (
  <View style={box}>
    <Animated.View entering={flyIn} {...viewProps}>
      <Illustration source={illustrations.success} />
    </Animated.View>
  </View>
);
