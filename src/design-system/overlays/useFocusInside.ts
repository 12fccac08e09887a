import { type ComponentRef, type RefObject, useRef } from 'react';
import type { View } from 'react-native';

/**
 * Keeps the keyboard's focus inside an overlay while it is open, and closes it with the Escape key. Phones look
 * after that themselves.
 */
export const useFocusInside = (
  _isOpen: boolean,
  _close?: () => void,
): RefObject<ComponentRef<typeof View> | null> => useRef(null);
