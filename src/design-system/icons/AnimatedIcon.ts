import Animated from 'react-native-reanimated';
import { createAnimatedIcon } from './createAnimatedIcon';

/** An `Icon` whose colour, opacity and position may follow animated values in `style`. */
export const AnimatedIcon = createAnimatedIcon(Animated);
