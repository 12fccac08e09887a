import { commonFacts } from './commonFacts';
import { boxInputs } from './entries/boxInputs';
import { boxOutputs } from './entries/boxOutputs';
import { drivers } from './entries/drivers';
import { ecoBoxes } from './entries/ecoBoxes';
import { espDevices } from './entries/espDevices';
import { felaSwitches } from './entries/fela';
import { genericDevices } from './entries/generic';
import { jungControls } from './entries/jungControls';
import { mireloDevices } from './entries/mirelo';
import { quendraBoxes } from './entries/quendraBoxes';
import { rozizeDevices } from './entries/rozize';
import { rozizeEspLights } from './entries/rozizeEspLights';
import { socketsAndInsets } from './entries/socketsAndInsets';
import { standaloneDevices } from './entries/standalone';
import { steinelDevices } from './entries/steinel';
import type { CatalogueEntry, VendorEntry } from './VendorEntry';

/** Where two types share an advertised name or a box code, the first one is meant: the order counts. */
const catalogue = [
  mireloDevices,
  boxOutputs,
  boxInputs,
  quendraBoxes,
  espDevices,
  drivers,
  rozizeEspLights,
  ecoBoxes,
  standaloneDevices,
  rozizeDevices,
  felaSwitches,
  socketsAndInsets,
  steinelDevices,
  jungControls,
  genericDevices,
];

type TypesIn<Entries> = Entries extends unknown ? keyof Entries : never;
/** The id of a device type that the catalogue knows. */
export type DeviceType = TypesIn<(typeof catalogue)[number]>;

type EntryIn<Entries> = Entries extends unknown ? Entries[keyof Entries] : never;
/** The kinds of devices that have to be woken before the app talks to them. */
export type SleepingKind = Extract<EntryIn<(typeof catalogue)[number]>, { needsAttention: true }>['kind'];

/** Also checks that entries refer to types that exist. */
const entries: readonly { readonly [type in DeviceType]?: CatalogueEntry<DeviceType> }[] = catalogue;

interface VendorMap extends ReadonlyMap<DeviceType, VendorEntry> {
  get(type: DeviceType): VendorEntry;
  get(type: string | null | undefined): VendorEntry | undefined;
}

const vendors = new Map<string, VendorEntry>();
for (const [type, entry] of entries.flatMap((part) => Object.entries(part))) {
  if (vendors.has(type)) throw new Error(`The catalogue has two entries for ${type}`);
  vendors.set(type, { ...commonFacts, ...entry });
}

/** Everything that the app knows of each device type, in catalogue order. */
export const vendorMap = vendors as VendorMap;
