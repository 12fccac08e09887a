import { useSyncExternalStore } from 'react';
import { useSimulator } from '../SimulatorContext';

type Phone = SimulatorControls['phone'];
type Subscribe = (listener: () => void) => () => void;

/** Reads something of the phone, and reads it again after each of the events. */
export function usePhone<Value>(read: (phone: Phone) => Value, events: (phone: Phone) => Subscribe[]): Value {
  const { phone } = useSimulator();
  const subscribe: Subscribe = (listener) => {
    const removers = events(phone).map((add) => add(listener));
    return () => {
      for (const remove of removers) remove();
    };
  };
  return useSyncExternalStore(subscribe, () => read(phone));
}

export const useScheme = () =>
  usePhone(
    ({ appearance }) => appearance.scheme,
    ({ appearance }) => [appearance.onChange],
  );

/** Of what the phone draws in the app. */
export const useSchemeOfApp = () =>
  usePhone(
    ({ appearance }) => appearance.ofApp,
    ({ appearance }) => [appearance.onChange],
  );

export const useKeyboardHeight = () =>
  usePhone(
    ({ keyboard }) => keyboard.height,
    ({ keyboard }) => [keyboard.onShow, keyboard.onHide],
  );
