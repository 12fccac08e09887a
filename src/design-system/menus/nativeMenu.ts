import type { MenuComponentProps } from '@react-native-menu/menu';
import type { ComponentType } from 'react';

/** The menu that the phone draws itself: only iPhones have one that fits the app. */
export const NativeMenu: ComponentType<MenuComponentProps> | undefined = undefined;
