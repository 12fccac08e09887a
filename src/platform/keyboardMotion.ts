/** The keyboard frame by frame, for what rides on it. Handlers are worklets. */
export {
  KeyboardProvider,
  useKeyboardHandler,
  useReanimatedKeyboardAnimation,
} from 'react-native-keyboard-controller';
