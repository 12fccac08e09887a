import { type ComponentRef, type RefObject, useRef } from 'react';
import type { View } from 'react-native';

/** Keeps the keyboard's focus inside an overlay while it is open. Phones look after that themselves. */
export const useFocusInside = (_isOpen: boolean): RefObject<ComponentRef<typeof View> | null> => useRef(null);
