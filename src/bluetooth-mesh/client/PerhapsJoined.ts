import type { KeyValueStore } from '@/platform/keyValueStore';
import { fields, isCount, read } from './storedRecords';

/** A device that got all it needs to be a node, and whose key nobody else may have. */
export interface PerhapsJoinedDevice {
  /** As the caller of the provisioning has named it. */
  uuid: string;
  /** What it advertised. Earlier versions noted the name alone. */
  name?: string;
  manufacturerData?: string;
  /** Of the first element. */
  address: number;
  elementCount: number;
  /** 32 hexadecimal digits. */
  deviceKey: string;
  /** When it got the key, in milliseconds. Earlier versions didn't note it. */
  joinedAt?: number;
}

/** Keeps the only copy of a device key until somebody has stored it, or has found out that the device doesn't use it. */
export class PerhapsJoined {
  private readonly key: string;

  constructor(
    private readonly store: KeyValueStore,
    networkId: string,
  ) {
    this.key = `joining.${networkId}`;
  }

  forgetAll(): void {
    this.store.delete(this.key);
  }

  /** Read anew each time: a network that is opened again has the same list. */
  get devices(): PerhapsJoinedDevice[] {
    const stored = read(this.store, this.key);
    return Array.isArray(stored) ? stored.filter(isDevice) : [];
  }

  /** Throws when the store refuses: the device must not join then. */
  add(device: PerhapsJoinedDevice): void {
    const others = this.devices.filter(({ address }) => address !== device.address);
    this.store.set(this.key, JSON.stringify([...others, device]));
  }

  remove(isSettled: (device: PerhapsJoinedDevice) => boolean): void {
    const { devices } = this;
    const left = devices.filter((device) => !isSettled(device));
    if (left.length === devices.length) return;
    if (left.length > 0) this.store.set(this.key, JSON.stringify(left));
    else this.store.delete(this.key);
  }
}

function isDevice(value: unknown): value is PerhapsJoinedDevice {
  const { uuid, address, elementCount, deviceKey } = fields(value);
  const isPlaced = isCount(address, 0x8000) && isCount(elementCount, 256);
  return typeof uuid === 'string' && isPlaced && /^[0-9a-f]{32}$/i.test(`${deviceKey}`);
}
