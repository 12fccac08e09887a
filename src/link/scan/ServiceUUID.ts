/** The 16-bit ids of the Bluetooth services by which the app tells its devices. */
export const ServiceUUID = {
  /** Advertised by devices that have not joined a network. */
  provision: '1827',
  /** Advertised by nodes of a network. */
  proxy: '1828',
  /** Advertised by devices that wait for firmware. */
  dfu: 'FE59',
} as const;
export type ServiceUUID = (typeof ServiceUUID)[keyof typeof ServiceUUID];

export const ServiceShortUUIDSList: ServiceUUID[] = [
  ServiceUUID.provision,
  ServiceUUID.proxy,
  ServiceUUID.dfu,
];

const toLong = (short: ServiceUUID) => `0000${short}-0000-1000-8000-00805F9B34FB`;
export const ServiceLongUUIDS = ServiceShortUUIDSList.map(toLong);

/** The 16-bit id in a service UUID as the scanner reports it, or nothing for another maker's UUID. */
export function serviceUUIDToShort(uuid: string | null | undefined): string | undefined {
  if (uuid?.length === 4) return uuid;
  return uuid?.match(/0000(.{4})-/)?.[1]?.toUpperCase();
}

export function serviceUUIDMatches(
  uuid: string | null | undefined,
  service: string | null | undefined,
): boolean {
  if (!uuid || !service) return false;
  return uuid.toUpperCase() === service || serviceUUIDToShort(uuid) === service;
}

/** The name of a service for the log. */
export const serviceDescription = (service: string | null | undefined): string =>
  Object.entries(ServiceUUID).find(([, id]) => id === service)?.[0] ?? 'unknown';
