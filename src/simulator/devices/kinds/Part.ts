import type { VendorEntry } from '@/catalogue/VendorEntry';
import type { Appliance } from '../Appliance';
import type { Behaviour } from '../Behaviour';

/** Makes the elements of a device, or of something on the ports of a box: a list of behaviours for each. */
export type Part = (device: Appliance, facts: VendorEntry) => Behaviour[][];
