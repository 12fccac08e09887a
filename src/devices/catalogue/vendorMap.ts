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
import { currentFirmwareVersion, latestFirmwareVersion } from './firmware';
import type { CatalogueEntry, CommonFacts, VendorEntry } from './VendorEntry';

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

const commonFacts: CommonFacts = {
  requiredSlotCount: 0,
  boxConfigEntryType: -1,
  actuatorSlots: 0,
  sensorSlots: 0,
  actuatorSensorSlots: 0,
  enoceanSlots: 0,
  configurableActuators: [],
  configurableSensors: [],
  configuration: [],
  needsAttention: false,
  elementCount: 1,
  switchBehaviour: 'legacy',
  latestFirmware: latestFirmwareVersion,
  firmwareVersion: currentFirmwareVersion,
  requiredFirmware: '>=1.0.10',
  kelvinMin: 2700,
  kelvinMax: 5000,
  optionalSigModels: [],
  groupPublishBindings: [],
  groupSubscribeBindings: [],
};

interface VendorMap extends ReadonlyMap<string, VendorEntry> {
  get(type: DeviceType): VendorEntry;
  get(type: string): VendorEntry | undefined;
}

/** Everything that the app knows of each device type, in catalogue order. */
export const vendorMap = new Map(
  Object.entries(entries).map(([type, entry]) => [type, { ...commonFacts, ...entry }]),
) as VendorMap;
