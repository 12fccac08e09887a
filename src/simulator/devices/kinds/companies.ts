import type { Vendor } from '@/catalogue/VendorEntry';

/** The Bluetooth ids of makers that have one of their own, or none. */
export const companyIds: { readonly [Name in Vendor]?: number } = {
  Jung: 0x0527,
  Steinel: 0x0563,
  // No id of their own is known: they count as devices of nobody.
  Ledvance: 0xffff,
  Sengled: 0xffff,
  Generic: 0xffff,
};

/** Their devices follow the standard alone, or rules of their own. The others have Orvanta's module inside. */
const strangers: ReadonlySet<Vendor> = new Set(['Jung', 'Ledvance', 'Sengled', 'Generic']);
export const hasOrvantaModule = (vendor: Vendor): boolean => !strangers.has(vendor);
