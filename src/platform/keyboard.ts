import { type KeyboardEventName, Keyboard as NativeKeyboard } from 'react-native';
import { os } from './os';

export interface KeyboardFrame {
  /** How much of the window the keyboard covers once it has moved, in points. */
  height: number;
}

/** The on-screen keyboard. On iOS its events come before it moves, on Android after. */
export interface Keyboard {
  /** Both return the function that removes the listener. */
  onShow(listener: (frame: KeyboardFrame) => void): () => void;
  onHide(listener: (frame: KeyboardFrame) => void): () => void;
  dismiss(): void;
}

const [showEvent, hideEvent]: KeyboardEventName[] =
  os.name === 'ios' ? ['keyboardWillShow', 'keyboardWillHide'] : ['keyboardDidShow', 'keyboardDidHide'];

function listenTo(event: KeyboardEventName, listener: (frame: KeyboardFrame) => void): () => void {
  const subscription = NativeKeyboard.addListener(event, ({ endCoordinates }) =>
    listener({ height: endCoordinates.height }),
  );
  return () => subscription.remove();
}

export const keyboard: Keyboard = {
  onShow: (listener) => listenTo(showEvent, listener),
  onHide: (listener) => listenTo(hideEvent, listener),
  dismiss: () => NativeKeyboard.dismiss(),
};
