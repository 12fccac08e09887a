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
const catalogue = {
  ...mireloDevices,
  ...boxOutputs,
  ...boxInputs,
  ...quendraBoxes,
  ...espDevices,
  ...drivers,
  ...rozizeEspLights,
  ...ecoBoxes,
  ...standaloneDevices,
  ...rozizeDevices,
  ...felaSwitches,
  ...socketsAndInsets,
  ...steinelDevices,
  ...jungControls,
  ...genericDevices,
};

/** The id of a device type that the catalogue knows. */
export type DeviceType = keyof typeof catalogue;

/** Also checks that entries refer to types that exist. */
const entries: Record<DeviceType, CatalogueEntry<DeviceType>> = catalogue;

interface VendorMap extends ReadonlyMap<DeviceType, VendorEntry> {
  get(type: DeviceType): VendorEntry;
  get(type: string | null | undefined): VendorEntry | undefined;
}

/** Everything that the app knows of each device type, in catalogue order. */
export const vendorMap = new Map<string, VendorEntry>(
  Object.entries(entries).map(([type, entry]) => [type, { ...commonFacts, ...entry }]),
) as VendorMap;
