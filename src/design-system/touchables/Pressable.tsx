import { Touchable, type TouchableProps } from './Touchable';

/** A touch target whose ripple may reach beyond it. */
export function Pressable({ rippleColor = 'rgba(0, 0, 0, .10)', ...touchableProps }: TouchableProps) {
  return <Touchable rippleColor={rippleColor} {...touchableProps} />;
}
