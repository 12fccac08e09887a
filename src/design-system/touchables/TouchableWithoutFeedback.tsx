import { withDefaultProps } from '../utilities/withDefaultProps';
import { Touchable } from './Touchable';

/** A touch target that looks the same while it is pressed. */
export const TouchableWithoutFeedback = withDefaultProps(Touchable, {
  rippleRadius: null,
  rippleColor: 'transparent',
  underlayColor: 'transparent',
});
TouchableWithoutFeedback.displayName = 'TouchableWithoutFeedback';
