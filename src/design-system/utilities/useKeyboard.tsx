/*
 * Turns the platform's keyboard events into Reanimated shared values, which change without a React
 * render. useKeyboard subscribes while its component is mounted. KeyboardContextProvider calls it
 * once and hands the same state to the views below, which read it through useSharedKeyboard.
 */
import { createContext, type ReactNode, useContext, useEffect, useMemo } from 'react';
import { type SharedValue, useSharedValue } from 'react-native-reanimated';
import { type KeyboardFrame, keyboard } from '@/platform/keyboard';

export interface KeyboardState {
  keyboardShown: SharedValue<boolean>;
  /** The height that the last event told, that of hiding included. */
  keyboardHeight: SharedValue<number>;
  dismiss: () => void;
}

export interface KeyboardListeners {
  onShow?: (frame: KeyboardFrame) => void;
  onHide?: (frame: KeyboardFrame) => void;
}

/** Follows the on-screen keyboard. */
export function useKeyboard({ onShow, onHide }: KeyboardListeners): KeyboardState {
  const keyboardShown = useSharedValue(false);
  const keyboardHeight = useSharedValue(0);

  // A new onShow or onHide ends both subscriptions and starts them again, so callers do best to
  // pass stable functions.
  useEffect(() => {
    const follow = (shown: boolean, listener?: (frame: KeyboardFrame) => void) => (frame: KeyboardFrame) => {
      keyboardShown.set(shown);
      keyboardHeight.set(frame.height);
      listener?.(frame);
    };
    const stopShow = keyboard.onShow(follow(true, onShow));
    const stopHide = keyboard.onHide(follow(false, onHide));
    return () => {
      stopShow();
      stopHide();
    };
  }, [onShow, onHide, keyboardShown, keyboardHeight]);

  // Keeps one object between renders, so that context readers aren't drawn anew each time the
  // provider is.
  return useMemo(
    () => ({ keyboardShown, keyboardHeight, dismiss: keyboard.dismiss }),
    [keyboardShown, keyboardHeight],
  );
}

const KeyboardContext = createContext<KeyboardState | undefined>(undefined);
const noListeners: KeyboardListeners = {};

/** Follows the keyboard once for all the views below. */
export function KeyboardContextProvider({ children }: { children?: ReactNode }) {
  return <KeyboardContext value={useKeyboard(noListeners)}>{children}</KeyboardContext>;
}

/**
 * Undefined when no provider lies above.
 */
export const useSharedKeyboard = (): KeyboardState | undefined => useContext(KeyboardContext);
