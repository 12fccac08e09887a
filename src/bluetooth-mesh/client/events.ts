import type { ProvisioningCapabilities } from '../stack/provisioning/ProvisioningCapabilities';

export const MeshMessageType = {
  AccessMessageSent: 'AccessMessageSent',
  AccessMessageFailed: 'AccessMessageFailed',
  AccessMessageReceived: 'AccessMessageReceived',
} as const;

export type MeshMessageEvent =
  /** `sendId` is the number that `sendAccessMessage` has answered. */
  | {
      type: typeof MeshMessageType.AccessMessageSent | typeof MeshMessageType.AccessMessageFailed;
      data: { sendId: number };
    }
  | {
      type: typeof MeshMessageType.AccessMessageReceived;
      source: number;
      /** The phone's own address or a group. */
      destination: number;
      data: { accessPdu: number[] };
    };

export const ManagerMessageType = {
  BluetoothSettingsChanged: 'onBluetoothSettingsChanged',
  LocationSettingsChanged: 'onLocationSettingsChanged',
} as const;

export interface ManagerEvent {
  type: (typeof ManagerMessageType)[keyof typeof ManagerMessageType];
  data: { enabled: boolean };
}

export interface ConnectedPeripheral {
  id: string;
  name: string | null;
  /** The service that decides what the connection is for stands first. */
  services: string[];
}

/** The road to a usable connection, in this order. */
type ConnectionStep = 'onDeviceConnecting' | 'onDeviceConnected' | 'onServicesDiscovered' | 'onDeviceReady';

/** Each connection has exactly one of these, as its last event. */
export type ConnectionEnd =
  /** It was open, or somebody asked to end it. */
  | 'onDeviceDisconnected'
  | 'onDeviceFailedToConnect'
  /** The device has no mesh service. */
  | 'onDeviceNotSupported';

/** Known from radios that bond with their devices; mesh devices don't need it, so none of these comes. */
type BondingEvent = 'onError' | 'onBondingFailed' | 'onBonded' | 'onLinklossOccur' | 'onProxyFound';

export interface ConnectionEvent {
  type: ConnectionStep | ConnectionEnd | BondingEvent;
  data: ConnectedPeripheral;
}

interface NewNode {
  /** The address of its first element. */
  source: number;
  /** 32 hexadecimal digits. */
  deviceKey: string;
}

export type ProvisioningEvent =
  | { type: 'PROVISIONING_CAPABILITIES'; data: ProvisioningCapabilities }
  | { type: 'PROVISIONING_FAILED' }
  /** The device gets its keys now. It may be unable to say that it has them. */
  | { type: 'PROVISIONING_ADMITTED'; data: NewNode }
  | { type: 'PROVISIONING_COMPLETE'; data: NewNode };
