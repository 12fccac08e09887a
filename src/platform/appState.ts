import { AppState as NativeAppState } from 'react-native';

export interface AppState {
  /** The app was left, or the phone is locked. */
  readonly isUnseen: boolean;
  /** Hears "active" when the app comes to the front, "background" and others as the system names them. */
  onChange(listener: (state: string) => void): () => void;
}

export const appState: AppState = {
  get isUnseen() {
    return NativeAppState.currentState === 'background';
  },
  onChange(listener) {
    const subscription = NativeAppState.addEventListener('change', listener);
    return () => subscription.remove();
  },
};
