/*
 * Draws a component again whenever a phone switch reports a change.
 */
import { useSyncExternalStore } from 'react';
import type { PhoneSwitch } from '../../phone/PhoneSwitch';

export const useIsOn = (setting: PhoneSwitch): boolean =>
  useSyncExternalStore(setting.onChange, () => setting.isTurnedOn);
