/*
 * Describes lights that run on the ESP firmware part. The vendor part adds what they have in
 * common, and tunableEsp joins it with the tunable white light part. The one white light skips
 * tunableEsp and combines the vendor part with lightWithController.
 */
import { tk } from '@/i18n/tk';
import type { CatalogueEntries, EntryPart } from '../VendorEntry';
import { espFirmware, lightWithController, tunableWhiteLight } from './shared';

const names = tk.data.device_name;

const rozizeEsp = {
  ...espFirmware,
  vendor: 'Rozize',
  enoceanSlots: 1,
  preconfigured: 'withOwnModels',
  isSingleDevice: true,
} as const satisfies EntryPart;

/**
 * Sets isLitWhenNew here and not in rozizeEsp, so the white light does not get it.
 */
const tunableEsp = {
  ...tunableWhiteLight,
  ...rozizeEsp,
  isLitWhenNew: true,
} as const satisfies EntryPart;

/**
 * The R1M entry states its colour itself because lightWithController has none; the others inherit
 * 'tunableWhite'.
 */
export const rozizeEspLights = {
  'de.rozize.esp.l9mw': {
    ...tunableEsp,
    kind: 'tunableLight',
    name: names.rozize.lsc.linear_spot,
    vendorNames: ['L9MW'],
    icon: 'devices/L9MW',
  },
  'de.rozize.esp.l4mw': {
    ...tunableEsp,
    kind: 'tunableLight',
    name: names.rozize.lsc.tt_spot,
    vendorNames: ['L4MW'],
    icon: 'devices/L4MW',
  },
  'de.rozize.esp.lsmw': {
    ...tunableEsp,
    kind: 'tunableLight',
    name: names.rozize.lsc.led_ribbon,
    vendorNames: ['LSMW'],
    icon: 'devices/LSMW',
  },
  'de.rozize.esp.r1m': {
    ...lightWithController,
    ...rozizeEsp,
    kind: 'controlledLight',
    name: names.rozize.r1.mono,
    vendorNames: ['R1M'],
    icon: 'devices/R1M',
    color: 'white',
  },
  'de.rozize.esp.r1mw': {
    ...tunableEsp,
    kind: 'tunableLight',
    name: names.rozize.r1.mw,
    vendorNames: ['R1MW'],
    icon: 'devices/R1MW',
  },
} as const satisfies CatalogueEntries;
