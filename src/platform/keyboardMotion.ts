import { useReanimatedFocusedInput } from 'react-native-keyboard-controller';

/** The keyboard frame by frame, for what rides on it. Handlers are worklets. */
export {
  KeyboardProvider,
  useKeyboardHandler,
  useReanimatedKeyboardAnimation,
  useWindowDimensions,
} from 'react-native-keyboard-controller';

/** In which somebody types, with its place in the window when it got the focus. */
export const useFocusedField = () => useReanimatedFocusedInput().input;
