/*
 * Defines the states of a connection and turns the library's data about a peripheral into the form
 * that these states carry. The name and the first service are read once, when an event is parsed,
 * so whoever receives a state finds the parts ready.
 */
import type { ConnectedPeripheral } from '@/bluetooth-mesh/client/events';
import { decodeTypeFromNativeName } from '@/catalogue/format/decodeName';
import { serviceUUIDToShort } from '@/link/scan/ServiceUUID';
import type { ScanAdvertisement } from '../scan/ScanAdvertisement';
import { type IdleScanState, type ScanState, scanStateDebugDescription } from '../scan/ScanState';

/** The device at the other end of the connection, with what its name tells. */
export interface ConnectionPeripheral extends ConnectedPeripheral {
  type: string;
  macBytes: string;
  revision: string;
  /** What the connection is for: the short id of the proxy or the provisioning service. */
  serviceUUID: string | null;
}

/**
 * Narrow by type first and, for idle, by reason as well: lastPeripheral, for example, exists only
 * after a disconnect, not after an error.
 */
export type ConnectionState =
  | { type: 'idle'; reason: 'unknown' | 'timeout' | 'error' }
  | { type: 'idle'; reason: 'disconnect'; lastPeripheral: ConnectionPeripheral }
  | { type: 'idle'; reason: 'scanError'; cause: IdleScanState }
  | { type: 'idle'; reason: 'wrongService'; advertisement: ScanAdvertisement }
  | { type: 'scanning'; taskState: ScanState }
  | { type: 'connecting' | 'connected'; peripheral: ConnectionPeripheral }
  | { type: 'disconnecting'; peripheral: ConnectionPeripheral; reason: 'wrongTarget' | 'cancel' };

export function parseConnectionPeripheral(data: ConnectedPeripheral): ConnectionPeripheral {
  // The order of this tuple isn't that of the name, where the revision stands before the digits:
  // VYN1210ABCDEF has 10, then ABCDEF.
  const [type, macBytes, revision] = decodeTypeFromNativeName(data.name);
  // Only the first service decides what the connection is for. Without a short id for it the field
  // is null, never undefined.
  return { ...data, type, macBytes, revision, serviceUUID: serviceUUIDToShort(data.services[0]) ?? null };
}

export function connectionStateDebugDescription(state: ConnectionState): string {
  switch (state.type) {
    case 'idle':
      return `idle/${state.reason}`;
    case 'scanning':
      return `scanning/${scanStateDebugDescription(state.taskState)}`;
    // The types left over all carry a peripheral and give texts such as connected/VYN1210ABCDEF. A
    // new type without one needs its own case above.
    default:
      return `${state.type}/${state.peripheral.name}`;
  }
}
