import { registerRootComponent } from 'expo';
import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';

const TITLE = 'Orvanta Linvo Mesh';

/** The phone knows the app by its title; Expo's native projects and the browser start the component at once. */
export function register(App: ComponentType): void {
  AppRegistry.registerComponent(TITLE, () => App);
  registerRootComponent(App);
}
