import { type ComponentRef, type RefObject, useRef } from 'react';
import type { View } from 'react-native';

/** Keeps the keyboard's focus inside the view while it is shown. Phones look after that themselves. */
export const useFocusInside = (): RefObject<ComponentRef<typeof View> | null> => useRef(null);
