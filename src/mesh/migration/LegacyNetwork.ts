/*
 * Describes the data of the former app that the migration takes as input. Devices, groups and
 * rooms refer to each other by id, while a device finds its counterpart under `nordic` by unicast
 * address. The two sides write numbers differently: the app's own records hold addresses as
 * numbers, the library's nodes as hexadecimal texts. Many fields are optional or nullable, so
 * readers have to supply a fallback.
 */
import type { BoxConfigurationEntryJson } from '../formats/deviceSettings';

/** A network as the former app wrote it, so far as it is read. Its own library's part is under `nordic`. */
export interface LegacyNetwork {
  id: string;
  name: string;
  networkKey: string;
  applicationKey: string;
  presharedKey: string;
  provisionerAddress?: number;
  appVersion?: string | null;
  platform?: string | null;
  platformDevice?: string | null;
  platformVersion?: number | string | null;
  defaultNetworkTransmissionCount?: number;
  defaultNetworkTransmissionInterval?: number;
  defaultRelayCount?: number;
  defaultRelayInterval?: number;
  powerManagementDefault?: number;
  devices: LegacyDevice[];
  groups?: LegacyGroup[];
  rooms?: LegacyRoom[];
  nordic?: { provisioners?: { UUID: string }[]; nodes?: LibraryNode[] };
}

export interface LegacyIcon {
  /**
   * With 'icon' the source is taken over as it is, with 'preset' the name is looked up in
   * defaultIcons.
   */
  type: string;
  name: string;
  source: string;
}

export type LegacyValue = boolean | number | number[] | null | undefined;

export interface LegacyModule {
  id: number;
  icon: string;
  groupId?: string | null;
  /** The id of a group or scene. */
  target?: string | null;
  /**
   * 1 becomes a button that switches on, 2 one that switches off; other values and a missing one
   * get the gestures for both.
   */
  switchingBehaviour?: number;
  /**
   * Kept if it has exactly four entries, otherwise replaced by null.
   */
  sceneIdList?: number[] | null;
  publishRetransmitCount?: number;
  publishRetransmitIntervalSteps?: number;
}

export interface LegacyDevice {
  /** A UUID or a MAC address. */
  id: string;
  name: string;
  type: string;
  /** The id of the device that this one is a part of. */
  virtual?: string | null;
  /**
   * Missing or 0 means that the device isn't migrated.
   */
  unicastAddress?: number;
  compositionData?: {
    elements?: Record<
      string,
      {
        /**
         * Less the device's own unicastAddress, this gives the element's index.
         */
        unicast: number;
        location?: string;
        models?: Record<string, { boundAppKeyIndexes?: number[] }>;
      }
    >;
  };
  deviceKey?: string;
  bleAddress?: string;
  version?: string;
  bootloaderVersion?: string;
  hardwareVersion?: string;
  macBytes?: string;
  networkTransmitCount?: number;
  networkTransmitInterval?: number;
  relayCount?: number;
  relayInterval?: number;
  /**
   * Becomes the meshAddress of the device record, or null if missing.
   */
  element?: number;
  icon?: LegacyIcon;
  roomId?: string | null;
  modules?: LegacyModule[] | null;
  /**
   * A single boolean or number is wrapped in a list if the type's off value has one entry.
   */
  value?: LegacyValue;
  lastValue?: LegacyValue;
  powerManagementDefaultValue?: LegacyValue;
  /**
   * A position in the list of power settings; a missing or unknown code means 'turnOff'.
   */
  powerManagementDefault?: number;
  boxConfiguration?: BoxConfigurationEntryJson[] | null;
  enoceanTeachedInList?: { address: string; secret: string }[] | null;
  furnitureSensorSettings?: Record<
    'maxBrightness' | 'switchOnDelay' | 'followUpTime' | 'offDimming',
    number
  > | null;
  ports?: number[] | null;
  isFavorite?: boolean;
  lastMigration?: string | null;
}

export interface LegacyScene {
  id: string;
  name: string;
  sceneNumber: number;
  icon?: LegacyIcon;
  deviceSettings?: Record<string, LegacyValue>;
}

export interface LegacyGroup {
  id: string;
  name: string;
  icon?: LegacyIcon;
  /**
   * Any of the four that is no group address from 0xC000 to 0xFEFF is replaced by a fresh one.
   */
  multicastAddress?: number;
  multicastAddress2?: number;
  multicastAddress3?: number;
  multicastAddress4?: number;
  deviceEntries?: { deviceId: string; moduleId?: number | null; status?: string }[];
  sceneList?: LegacyScene[];
}

export interface LegacyRoom {
  id: string;
  name: string;
  icon?: LegacyIcon;
}

interface LibraryTransmit {
  count: number;
  interval: number;
}

export interface LibraryModel {
  /**
   * Compared letter by letter with the keys of a device's `models`, so the case has to agree.
   */
  modelId: string;
  /** Hexadecimal texts. */
  bind?: string[];
  subscribe?: string[];
  publish?: {
    address: string;
    index: string;
    ttl: number;
    retransmit?: { count: number };
    credentials: number;
  };
}

export interface LibraryNode {
  unicastAddress: string;
  elements?: { index: number; models?: LibraryModel[] }[];
  cid?: string;
  vid?: string;
  pid?: string;
  crpl?: string;
  features?: Record<'relay' | 'proxy' | 'friend' | 'lowPower', 0 | 1 | 2>;
  ttl?: number;
  deviceKey?: string;
  networkTransmit?: LibraryTransmit;
  relayRetransmit?: LibraryTransmit;
}
