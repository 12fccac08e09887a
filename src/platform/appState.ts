import { AppState as NativeAppState } from 'react-native';

export interface AppState {
  /** Hears "active" when the app comes to the front, "background" and others as the system names them. */
  onChange(listener: (state: string) => void): () => void;
}

export const appState: AppState = {
  onChange(listener) {
    const subscription = NativeAppState.addEventListener('change', listener);
    return () => subscription.remove();
  },
};
