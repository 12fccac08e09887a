import type { CatalogueEntries, EntryPart } from '../VendorEntry';
import { espFirmware, lightWithController, tunableWhiteLight } from './shared';

const rozizeEsp = {
  ...espFirmware,
  vendor: 'Rozize',
  enoceanSlots: 1,
  preconfigured: 'withOwnModels',
  isSingleDevice: true,
  skipInConfigList: true,
} as const satisfies EntryPart;

export const rozizeEspLights = {
  'de.rozize.esp.l9mw': {
    ...tunableWhiteLight,
    ...rozizeEsp,
    vendorNames: ['L9MW'],
    icon: 'devices/L9MW',
  },
  'de.rozize.esp.l4mw': {
    ...tunableWhiteLight,
    ...rozizeEsp,
    vendorNames: ['L4MW'],
    icon: 'devices/L4MW',
  },
  'de.rozize.esp.lsmw': {
    ...tunableWhiteLight,
    ...rozizeEsp,
    vendorNames: ['LSMW'],
    icon: 'devices/LSMW',
  },
  'de.rozize.esp.r1m': {
    ...lightWithController,
    ...rozizeEsp,
    vendorNames: ['R1M'],
    icon: 'devices/R1M',
    color: 'white',
  },
  'de.rozize.esp.r1mw': {
    ...tunableWhiteLight,
    ...rozizeEsp,
    vendorNames: ['R1MW'],
    icon: 'devices/R1MW',
  },
} as const satisfies CatalogueEntries;
