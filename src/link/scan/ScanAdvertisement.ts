/*
 * Turns a raw scan record into a read-only description of what a device broadcasts. The native
 * entry point picks the first mesh service with its data, and the constructor then decodes names,
 * maker data and mesh UUID in a fixed order in which later sources override earlier ones. The
 * getters classify the result by service and by the first byte of the service data. Matching
 * against a network or a node builds on them and leaves the comparison to the network id.
 */
import type { ScanRecord } from '@/bluetooth-mesh/client/ScanRecord';
import { fromHex } from '@/bluetooth-mesh/values/bytes';
import type { MeshAddress } from '@/bluetooth-mesh/values/MeshAddress';
import type { NetworkId } from '@/bluetooth-mesh/values/NetworkId';
import { decodeTypeFromNames } from '@/catalogue/format/decodeName';
import { Logger } from '@/core/logger/Logger';
import {
  ServiceShortUUIDSList,
  ServiceUUID,
  serviceDescription,
  serviceUUIDMatches,
  serviceUUIDToShort,
} from '@/link/scan/ServiceUUID';
import {
  extractMacAddressFromJungNodeId,
  isJungMeshUUID,
  type JungAdvertisement,
  parseJungManufacturerData,
} from '@/mesh/partners/jungAdvertisement';
import {
  parseSteinelManufacturerData,
  type SteinelAdvertisement,
} from '@/mesh/partners/steinelAdvertisement';

const logger = new Logger('store:scanAdvertisement', { level: 'trace' });

/**
 * These two are values of the first byte of the service data, which tells a network's id from a
 * node's identity.
 */
const NETWORK_IDENTITY = 0;
const NODE_IDENTITY = 1;

export type JungPayload = Pick<
  JungAdvertisement,
  'actuatorFunctionId' | 'sensorCfgId' | 'version' | 'macAddress'
>;
export type SteinelPayload = Pick<
  SteinelAdvertisement,
  'bootloaderVersion' | 'hashId' | 'hwVersion' | 'version' | 'productType'
>;

/**
 * Only the id is required. For the other fields null and undefined mean the same.
 */
interface AdvertisementRecord {
  id: string;
  name?: string | null;
  localName?: string | null;
  /** In dBm. */
  rssi?: number | null;
  /** Short id of the mesh service that the device offers. */
  serviceUUID?: string | null;
  serviceData?: string | null;
  manufacturerData?: string | null;
}

/** What a device says of itself to everybody around, read once. */
export class ScanAdvertisement {
  readonly id: string;
  /** The name that tells the type. */
  readonly name: string;
  readonly localName: string | null;
  readonly rssi: number;
  readonly serviceUUID: string | null;
  readonly serviceData: string | null;
  /**
   * The bytes of serviceData, or null when that is missing or empty.
   */
  readonly serviceDataBuffer: readonly number[] | null;
  readonly meshUUID: string | null;
  readonly type: string | null;
  readonly hardwareVersion: string | null;
  /** The last digits of the MAC address; for Steinel devices a number of their own. */
  readonly macBytes: string | null;
  readonly manufacturerData: string | null;
  readonly jung: JungPayload | null = null;
  readonly steinel: SteinelPayload | null = null;

  constructor(record: AdvertisementRecord) {
    const { id, name, localName, rssi, serviceUUID, serviceData, manufacturerData } = record;
    this.id = id;
    this.localName = localName ?? null;
    // A missing strength reads as 0, so it can't be told from a measured 0 later.
    this.rssi = rssi ?? 0;
    this.serviceUUID = serviceUUID ?? null;
    this.serviceData = serviceData ?? null;
    this.serviceDataBuffer = serviceData ? fromHex(serviceData) : null;
    this.meshUUID = uuidFromServiceData(serviceData);
    this.manufacturerData = manufacturerData ?? null;
    // Has to come first: it sets all four fields from the names, and the steps below replace some
    // of them.
    [this.type, this.macBytes, this.hardwareVersion, this.name] = decodeTypeFromNames(name, localName);

    const jung = parseJungManufacturerData(manufacturerData);
    if (jung) {
      const { deviceType, macBytes, actuatorFunctionId, sensorCfgId, version, macAddress } = jung;
      // Can be null for a kind that isn't known, and then replaces even a type that the names
      // gave. Name and hardware version stay as the names told them.
      this.type = deviceType;
      this.macBytes = macBytes;
      this.jung = { actuatorFunctionId, sensorCfgId, version, macAddress };
    }
    // Comes after the Jung data because the digits from the UUID take precedence. Six hex digits
    // are the last three bytes of the address.
    if (this.meshUUID && isJungMeshUUID(this.meshUUID)) {
      this.macBytes = extractMacAddressFromJungNodeId(this.meshUUID).slice(-6);
    }
    // Comes last, so its type and number win over all the sources above.
    const steinel = parseSteinelManufacturerData(manufacturerData);
    if (steinel) {
      const { deviceType, bootloaderVersion, hashId, hwVersion, version, productType } = steinel;
      this.type = deviceType;
      // Decimal text, not hex: a hashId of 10 becomes '10'.
      this.macBytes = String(hashId);
      this.steinel = { bootloaderVersion, hashId, hwVersion, version, productType };
    }
  }

  /** Nothing for a record without a device. */
  static fromNative({ data }: ScanRecord): ScanAdvertisement | undefined {
    if (!data) return undefined;
    // Searches in the order of the record, not of the list of known services, so the device's
    // first mesh service wins.
    const service = data.serviceUUIDs.find((uuid) =>
      ServiceShortUUIDSList.some((short) => serviceUUIDMatches(uuid, short)),
    );
    // The spread brings id, names, strength and maker data. The two fields after it must follow,
    // since serviceData of the record is a map by UUID and here becomes the one entry of the
    // chosen service. Without a mesh service both end as null.
    return new ScanAdvertisement({
      ...data,
      serviceUUID: serviceUUIDToShort(service),
      serviceData: service && data.serviceData[service],
    });
  }

  get isProvisioningAdvertisement(): boolean {
    return serviceUUIDMatches(this.serviceUUID, ServiceUUID.provision);
  }

  get isProxyAdvertisement(): boolean {
    return serviceUUIDMatches(this.serviceUUID, ServiceUUID.proxy);
  }

  get isDfuAdvertisement(): boolean {
    return serviceUUIDMatches(this.serviceUUID, ServiceUUID.dfu);
  }

  get isNetworkIdAdvertisement(): boolean {
    // One byte for the kind and eight for the network id make nine. The length matters because
    // other service data, such as a device UUID, can also begin with 0.
    return this.serviceDataBuffer?.length === 9 && this.serviceDataBuffer[0] === NETWORK_IDENTITY;
  }

  get isNodeIdAdvertisement(): boolean {
    return this.serviceDataBuffer?.[0] === NODE_IDENTITY;
  }

  isAdvertisingWithNetworkId(networkId: NetworkId): boolean {
    // The getter is false without a buffer, so testing it first is what makes the non-null
    // assertion hold.
    return this.isNetworkIdAdvertisement && networkId.matchesServiceData(this.serviceDataBuffer!);
  }

  /** Whether the device is the node of this address. Only its network can tell. */
  isAdvertisingWithNodeId(networkId: NetworkId, address: MeshAddress): boolean {
    // Also rules out a missing buffer, on which the assertion in the next line relies.
    if (!this.isNodeIdAdvertisement) return false;
    const matches = networkId.matchesNodeIdServiceData(this.serviceDataBuffer!, address.asUInt16BE);
    if (matches) logger.trace(`${this.serviceData} is the identity of node ${address}`);
    return matches;
  }

  toString(): string {
    const service = `${this.serviceData}/${serviceDescription(this.serviceUUID)}`;
    return `ScanAdvertisment(id=${this.id} name=${this.name} localName=${this.localName} rssi=${this.rssi} serviceData=${service} type=${this.type} hwVersion${this.hardwareVersion} macBytes=${this.macBytes} manufacturerData=${this.manufacturerData})`;
  }
}

/** The UUID with which the service data of a device without a network begins. */
export function uuidFromServiceData(serviceData: string | null | undefined): string | null {
  // A UUID has 16 bytes, or 32 hex digits. The nine bytes of a network id give only 18, and so
  // null.
  if (!serviceData || !/[0-9a-f]{32}/i.test(serviceData)) return null;
  // Digits after the 32nd are dropped. Upper case gives one spelling, so that UUIDs can be
  // compared as plain text.
  return serviceData
    .slice(0, 32)
    .replace(/^(.{8})(.{4})(.{4})(.{4})/, '$1-$2-$3-$4-')
    .toUpperCase();
}
