import type { HoldAction } from '@/mesh/formats/moduleTarget';

/** Which lights change while a button is held: each quantity has an address of its own in a group. */
export const heldQuantity: Partial<
  Record<HoldAction['type'], 'multicastAddress' | 'multicastAddress2' | 'multicastAddress3'>
> = {
  brightnessUp: 'multicastAddress',
  brightnessDown: 'multicastAddress',
  brightnessUpDown: 'multicastAddress',
  temperatureUp: 'multicastAddress2',
  temperatureDown: 'multicastAddress2',
  temperatureUpDown: 'multicastAddress2',
  colorLeft: 'multicastAddress3',
  colorRight: 'multicastAddress3',
  colorRightLeft: 'multicastAddress3',
};
