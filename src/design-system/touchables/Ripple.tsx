import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface RippleHandle {
  start(x: number, y: number): void;
  end(): void;
}

export interface RippleProps {
  ref: Ref<RippleHandle>;
  color: string;
  radius?: number | null;
  cornersOf?: StyleProp<ViewStyle>;
}

/** Phones draw the ripple of a touch target themselves. */
export const Ripple = (_: RippleProps) => null;
