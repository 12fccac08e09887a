/*
 * Turns an advertisement from the radio into text and plain lists. Services that are named and
 * those that come with data end up in one list without duplicates.
 */
import type { Advertisement } from '../bearer/GattRadio';
import { toHex } from '../values/bytes';

/** An advertisement as the app reads it, bytes as hexadecimal text. */
export interface ScanRecord {
  data?: {
    id: string;
    name: string | null;
    localName: string | null;
    rssi: number;
    serviceUUIDs: string[];
    serviceData: Record<string, string>;
    /** The company id comes first, its high byte first. */
    manufacturerData: string | null;
  };
}

export function toScanRecord(advertisement: Advertisement): ScanRecord {
  const { id, name, localName, rssi, serviceUuids, serviceData, manufacturerData } = advertisement;
  return {
    data: {
      id,
      name,
      localName,
      rssi,
      serviceUUIDs: [...new Set([...serviceUuids, ...Object.keys(serviceData)])],
      serviceData: Object.fromEntries(Object.entries(serviceData).map(([uuid, data]) => [uuid, toHex(data)])),
      manufacturerData: manufacturerData ? toHex(companyIdHighFirst(manufacturerData)) : null,
    },
  };
}

/**
 * The id arrives low byte first: [0x34, 0x12, 0x01] becomes [0x12, 0x34, 0x01]. Missing bytes
 * count as 0, so empty data gives two zero bytes, not `null`.
 */
const companyIdHighFirst = ([low = 0, high = 0, ...rest]: Uint8Array): number[] => [high, low, ...rest];
