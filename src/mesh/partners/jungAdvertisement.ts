import { toHex } from '@/bluetooth-mesh/values/bytes';
import type { DeviceType } from '@/catalogue/vendorMap';
import { readManufacturerData } from './manufacturerData';

const COMPANY = '0527';
const LENGTH = 15;

const GENERIC = 'com.generic.ble.device';
const DEVICE_TYPES: Readonly<Record<number, DeviceType>> = {
  1: 'de.jung.wallswitch.1button.mains',
  2: 'de.jung.wallswitch.2button.mains',
  3: GENERIC,
  4: GENERIC,
  5: GENERIC,
  6: GENERIC,
  7: 'de.jung.sensor.motion.1m',
  8: 'de.jung.sensor.motion.2m',
  9: GENERIC,
  10: GENERIC,
  11: GENERIC,
  12: 'de.jung.socket',
};

export interface JungAdvertisement {
  deviceType: DeviceType | null;
  version: number;
  /** 12 hexadecimal digits in display order. */
  macAddress: string;
  /** The last six of them. */
  macBytes: string;
  /** Which kind of load the insert switches: relay, dimmer, curtain and so on. */
  actuatorFunctionId: number;
  sensorCfgId: number;
}

export function parseJungManufacturerData(data: string | null | undefined): JungAdvertisement | null {
  const view = readManufacturerData(data, COMPANY, LENGTH);
  if (!view) return null;
  const macAddress = toHex([14, 13, 12, 11, 10, 9].map((offset) => view.getUint8(offset)));
  return {
    deviceType: DEVICE_TYPES[view.getUint16(3, true)] ?? null,
    version: view.getUint8(2),
    macAddress,
    macBytes: macAddress.slice(-6),
    actuatorFunctionId: view.getUint16(5, true),
    sensorCfgId: view.getUint16(7, true),
  };
}

/** Whether a mesh UUID is made of a MAC address, as these devices make theirs. */
export const isJungMeshUUID = (uuid: string): boolean => /.{6}FF-FE.{2}-.{4}-0000-000000000000/.test(uuid);

/** The 12 digits of the MAC address around the FF and FE of such a UUID. */
export const extractMacAddressFromJungNodeId = (id: string): string =>
  id.slice(0, 6) + id.slice(11, 13) + id.slice(14, 18);
