import type { ComponentType } from 'react';
import Animated, { type AnimatedProps } from 'react-native-reanimated';
import { createAnimatedIcon, type IconProps } from './createAnimatedIcon';

export type AnimatedIconProps = Omit<IconProps, 'style'> & Pick<AnimatedProps<IconProps>, 'style'>;

/** An `Icon` whose colour, opacity and position may follow animated values in `style`. */
export const AnimatedIcon = createAnimatedIcon(Animated) as ComponentType<AnimatedIconProps>;
