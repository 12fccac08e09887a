/*
 * Packs what a new node is given into 25 bytes and unpacks it: key 16, key index 2, flags 1, IV
 * index 4, address 2. Sealing adds 8 bytes, which makes the 33 that the dialogue demands of a Data
 * PDU.
 */
import { bigEndian, concat, readBigEndian } from '../bytes';
import type { SecureBeacon } from '../network-layer/secureBeacon';

/** What a device needs to become a node. */
export interface ProvisioningData {
  networkKey: Uint8Array;
  networkKeyIndex: number;
  iv: SecureBeacon;
  /** Of the first element. */
  address: number;
}

const IV_UPDATE = 0x02;

export const encodeProvisioningData = ({ networkKey, networkKeyIndex, iv, address }: ProvisioningData) =>
  concat(
    networkKey,
    bigEndian(networkKeyIndex, 2),
    [iv.isIvUpdating ? IV_UPDATE : 0],
    bigEndian(iv.ivIndex, 4),
    bigEndian(address, 2),
  );

/**
 * `slice` copies the key, so that it doesn't share memory with the opened bytes.
 */
export const decodeProvisioningData = (bytes: Uint8Array): ProvisioningData => ({
  networkKey: bytes.slice(0, 16),
  networkKeyIndex: readBigEndian(bytes, 16, 2),
  iv: { isIvUpdating: (bytes[18]! & IV_UPDATE) !== 0, ivIndex: readBigEndian(bytes, 19, 4) },
  address: readBigEndian(bytes, 23, 2),
});
