export const BleAdapterState = {
  unknown: 'unknown',
  resetting: 'resetting',
  unsupported: 'unsupported',
  unauthorized: 'unauthorized',
  /** Android finds no devices while the location service is off. */
  locationMissing: 'locationMissing',
  poweredOff: 'poweredOff',
  poweredOn: 'poweredOn',
} as const;
export type BleAdapterState = (typeof BleAdapterState)[keyof typeof BleAdapterState];
