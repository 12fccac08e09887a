import { Appearance } from 'react-native';

/** "light" or "dark", as the phone's owner chose, or as `setColorScheme` has it. */
export { useColorScheme } from 'react-native';

/** For what the phone draws in the app: alerts, its clock, the keyboard. `null` leaves it to the phone's owner. */
export const setColorScheme = (scheme: 'light' | 'dark' | null): void =>
  Appearance.setColorScheme(scheme ?? 'auto');
