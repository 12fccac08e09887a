import type { SimulatedDevice } from '../../home/SimulatedDevice';

/** What people call the distances of a device. */
export const reaches: Readonly<Record<SimulatedDevice['reach'], string>> = {
  'by everybody': 'In reach',
  'by devices': 'Far from the phone',
  'by nobody': 'Out of reach',
};
