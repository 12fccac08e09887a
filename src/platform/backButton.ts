import { BackHandler } from 'react-native';

/** Returns true when it used the press, so that nobody else is asked. */
export type BackListener = () => boolean;

export interface BackButton {
  /** The listener added last is asked first. Returns the function that removes it. */
  add(listener: BackListener): () => void;
  /**
   * Asked when no listener used the press. On phones the navigation library goes back by itself and this
   * listener is never called; in the browser the root navigator has to do it here.
   */
  onUnhandled(listener: BackListener): () => void;
}

export const backButton: BackButton = {
  add(listener) {
    const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
    return () => subscription.remove();
  },
  onUnhandled: () => () => {},
};
