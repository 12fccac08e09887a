import { type StyleProp, TextInput, type TextProps, type TextStyle } from 'react-native';
import Animated, { type SharedValue, useAnimatedProps } from 'react-native-reanimated';

export interface ReTextProps extends Pick<TextProps, 'numberOfLines' | 'testID'> {
  text: SharedValue<string>;
  style?: StyleProp<TextStyle>;
}

// The UI thread can change the text of no other view.
const AnimatedTextInput = Animated.createAnimatedComponent(TextInput);

/** A text that follows an animated value without a new drawing. */
export function ReText({ text, style, ...textProps }: ReTextProps) {
  // "defaultValue" is the first text, "text" each one after it.
  const animatedProps = useAnimatedProps(() => ({ text: text.get(), defaultValue: text.get() }) as object);
  return (
    <AnimatedTextInput
      {...textProps}
      editable={false}
      underlineColorAndroid="transparent"
      animatedProps={animatedProps}
      style={[{ padding: 0 }, style]}
    />
  );
}
