import { NavigationBar } from 'expo-navigation-bar';
import { Appearance } from 'react-native';
import { os } from './os';

/** "light" or "dark", as the phone's owner chose, or as `setColorScheme` has it. */
export { useColorScheme } from 'react-native';

/** For what the phone draws in the app: alerts, its clock, the keyboard. `null` leaves it to the phone's owner. */
export const setColorScheme = (scheme: 'light' | 'dark' | null): void =>
  Appearance.setColorScheme(scheme ?? 'auto');

/**
 * For an activity that Android has just made: its buttons are light, and Expo tells it only what has changed since the
 * former one.
 */
export function noteNewActivity(): void {
  if (os.name === 'android') NavigationBar.setStyle('light');
}
