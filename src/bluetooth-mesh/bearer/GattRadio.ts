/** What a phone hears of a device that advertises. UUIDs are in full form and upper case. */
export interface Advertisement {
  /** The platform's id of the device. */
  id: string;
  name: string | null;
  localName: string | null;
  /** In dBm. */
  rssi: number;
  serviceUuids: string[];
  serviceData: Record<string, Uint8Array>;
  /** As it is on the air: the company id first, its low byte first. */
  manufacturerData?: Uint8Array;
}

export interface Peripheral {
  id: string;
  name: string | null;
}

/** A scan that ended by itself. */
export class ScanFailure extends Error {
  override readonly name = 'ScanFailure';

  constructor(
    message: string,
    readonly errorCode: number,
  ) {
    super(message);
  }
}

export const ScanErrorCode = {
  PermissionMissing: 101,
  BluetoothOff: 102,
  CannotStart: 600,
  LocationOff: 601,
} as const;

export interface ScanListener {
  /** The phone looks for devices from now on. It may have had to wait, and may begin anew. */
  begun?(): void;
  found(advertisement: Advertisement): void;
  failed(failure: ScanFailure): void;
}

export interface RadioSetting {
  setting: 'bluetooth' | 'location';
  isOn: boolean;
}

export interface ConnectOptions {
  /** Reads the device's services anew, although the phone remembers some. */
  refreshServices: boolean;
  /** Called once, when an open connection has ended for whatever reason. */
  closed(): void;
}

export interface GattConnection extends Peripheral {
  readonly services: string[];
  /** Bytes that fit into one write. */
  readonly longestWrite: number;
  /** For how many milliseconds the device is busy with each message that it puts on the air, if that is known. */
  messageTime?(): number;
  /** Writes without response. */
  write(service: string, characteristic: string, value: Uint8Array): Promise<void>;
  /** What is written afterwards reaches a device that may answer. */
  listen(service: string, characteristic: string, listener: (value: Uint8Array) => void): Promise<void>;
}

/** Bluetooth Low Energy as a phone uses it: the phone's own, or a simulated one. */
export interface GattRadio {
  isBluetoothOn(): Promise<boolean>;
  /** Older phones scan only while their location services are on. */
  isLocationOn(): Promise<boolean>;
  /** Shows the phone's setting for location services. */
  requestLocation(): Promise<void>;
  /** Answers a function that ends the listening, as the next one does. */
  onSettingChange(listener: (change: RadioSetting) => void): () => void;
  scan(listener: ScanListener): () => void;
  connect(id: string, options: ConnectOptions): Promise<GattConnection>;
  /** Ends a connection, or the attempt to make one. */
  disconnect(id: string): Promise<void>;
  /** Devices that any app of the phone is connected to. */
  connectedPeripherals(): Promise<Peripheral[]>;
}
