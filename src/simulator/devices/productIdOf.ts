import type { DeviceType } from '@/catalogue/vendorMap';

/** The number by which a device tells what product it is. It stays the same whatever else the catalogue gets. */
export const productIdOf = (type: DeviceType): number =>
  Array.from(type).reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) & 0xffff, 0);
