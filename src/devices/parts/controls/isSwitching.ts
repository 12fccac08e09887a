import type { HoldAction, TapAction } from '@/mesh/formats/moduleTarget';

/** The gesture turns its group on, off or to a fixed brightness. */
export const isSwitching = ({ type }: TapAction | HoldAction): boolean =>
  type === 'on' || type === 'off' || type === 'toggle' || type === 'value';
