import { toHex } from '@/bluetooth-mesh/values/bytes';
import { GENERIC_TYPE } from '@/catalogue/genericType';
import { type DeviceType, vendorMap } from '@/catalogue/vendorMap';
import { readManufacturerData } from './manufacturerData';

const COMPANY = '0527';
const LENGTH = 15;

/** The partner has so many products; some have no type here. */
const LAST_PRODUCT = 12;
const types = new Map([...vendorMap].map(([type, { jungProduct }]) => [jungProduct, type]));

function typeOf(product: number): DeviceType | null {
  if (product < 1 || product > LAST_PRODUCT) return null;
  return types.get(product) ?? GENERIC_TYPE;
}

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
    deviceType: typeOf(view.getUint16(3, true)),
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
