import { type AirReceiver, MeshAir } from '@/bluetooth-mesh/device/MeshAir';
import type { MeshNodeState } from '@/bluetooth-mesh/stack/MeshNode';
import type { ProxyKind } from '@/bluetooth-mesh/stack/proxy/ProxyServer';
import type { DeviceType } from '@/catalogue/vendorMap';
import type { NetworkDocument } from '@/mesh/formats/networkDocument';
import type { LegacyNetwork } from '@/mesh/migration/LegacyNetwork';
import type { FirmwareUpload } from '@/platform/firmwareUploader';
import type { KeyValueStore } from '@/platform/keyValueStore';
import type { ApplianceSettings } from '../devices/Appliance';
import type { Telegram } from '../devices/behaviours/EnOceanSender';
import { HomeClock } from '../devices/HomeClock';
import type { DeviceRecord } from './DeviceRecord';
import type { Fault } from './Faults';
import { HomeStore } from './HomeStore';
import { MessageLog } from './MessageLog';
import { newRecord } from './newRecord';
import { type DeviceSurroundings, SimulatedDevice } from './SimulatedDevice';
import { SimulatedRadio } from './SimulatedRadio';
import { seedFormerHome } from './seedFormerHome';
import { seedNetwork } from './seedNetwork';
import type { Piece } from './seedNode';

/** Long enough for somebody who turns a dimmer. */
const STORE_PAUSE = 500;

export interface MeshManners {
  /** How the devices serve phones: as to be expected of each type, or all alike. */
  proxies: ProxyKind | 'by type';
  /** `MeshAir` tells more. */
  sendingTime: number;
}

/** Nodes of today send each message five times. */
const LIFELIKE_TIME = 150;
export const lifelikeMesh: MeshManners = { proxies: 'by type', sendingTime: LIFELIKE_TIME };
/** By the same rules as in life, and so quick that nobody waits. */
export const quickMesh: MeshManners = { proxies: 'by type', sendingTime: 20 };
/** Tests have it, if they don't ask for another one: nothing ever waits or gets lost. */
export const usualMesh: MeshManners = { proxies: 'sound', sendingTime: 0 };

/**
 * A home full of simulated devices, and everything that a person could do in it. Pages have it as
 * `window.simulator`; tests make their own.
 */
export class Simulator implements DeviceSurroundings {
  /** Bluetooth as a phone in the home hears it: `new MeshBridge(simulator.radio, store)`. */
  readonly radio = new SimulatedRadio();
  readonly air = new MeshAir(
    (_message, sender, receiver) =>
      (this.byPeripheral.get(sender)?.isHeard && this.byPeripheral.get(receiver)?.isOnAir) ?? false,
  );
  proxies = usualMesh.proxies;
  readonly clock: HomeClock;
  readonly log = new MessageLog();
  /** Nobody has been here before. */
  readonly isNew: boolean;
  /** The home as it was left, until somebody looks for a device: pages show the app sooner without. */
  private left: ReturnType<HomeStore['read']>;
  /** What befalls a message on its way to any device, besides the faults of that device. Repetitions are told alike. */
  accident: (message: string) => Fault['does'] | undefined = () => undefined;
  /** Counts the changes, so that a view can tell whether it is up to date. */
  version = 0;
  private readonly store: HomeStore | undefined;
  private readonly placed = new Map<string, SimulatedDevice>();
  private readonly byPeripheral = new Map<AirReceiver, SimulatedDevice>();
  private readonly listeners = new Set<() => void>();
  private readonly unstored = new Set<SimulatedDevice>();
  private announcement: ReturnType<typeof setTimeout> | undefined;
  private storing: ReturnType<typeof setTimeout> | undefined;

  /** With a store, the home is the one that was left there. */
  constructor(store?: KeyValueStore, time?: () => number) {
    this.store = store && new HomeStore(store);
    this.left = this.store?.read();
    this.isNew = !this.left;
    this.clock = new HomeClock(this.left?.lead, time);
    this.radio.onSearch = () => this.open();
    this.useMesh(usualMesh);
  }

  get devices(): readonly SimulatedDevice[] {
    return [...this.byId.values()];
  }

  /** From the phones' next connections on. */
  useMesh({ proxies, sendingTime }: MeshManners): void {
    this.proxies = proxies;
    this.air.sendingTime = sendingTime;
  }

  /** A device as it comes out of its box: on, in reach, in no network. Devices with a battery sleep. */
  add(type: DeviceType, settings: Partial<ApplianceSettings> = {}): SimulatedDevice {
    return this.install(newRecord(type, settings, this.macAddresses));
  }

  /** Adds devices that are members of a network already, and answers the network. */
  seed(pieces: readonly (DeviceType | Piece)[]): NetworkDocument {
    const { network, devices } = seedNetwork(
      pieces.map((piece) => (typeof piece === 'string' ? { type: piece } : piece)),
      this.macAddresses,
    );
    for (const record of devices) this.install(record);
    return network;
  }

  /** Adds devices that the former app has set up, by their rooms, and answers the file that it shared. */
  seedFormer(rooms: Parameters<typeof seedFormerHome>[0]): LegacyNetwork {
    const { network, devices } = seedFormerHome(rooms, this.macAddresses);
    for (const record of devices) this.install(record);
    return network;
  }

  /** Finds a device by its id, its name, its type or the address of one of its elements. */
  device(key: string | number): SimulatedDevice {
    const found = this.devices.find(({ id, name, type, address = 0, elementCount }) =>
      typeof key === 'number'
        ? address > 0 && key >= address && key < address + elementCount
        : [id, name, type].includes(key),
    );
    if (!found) throw new Error(`There is no device ${key} in the home`);
    return found;
  }

  remove(device: SimulatedDevice): void {
    device.leave();
    this.byId.delete(device.id);
    this.byPeripheral.delete(device.peripheral);
    this.unstored.delete(device);
    this.store?.removeDevice(device.id);
    this.storeHome();
    this.announce();
  }

  clear(): void {
    for (const device of this.devices) this.remove(device);
  }

  /** Calls the listener soon after any change. Answers the function that ends it. */
  subscribe = (listener: () => void): (() => void) => {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  };

  /** Lets time pass at once, for the devices and for whoever looks at a clock. */
  advance(milliseconds: number): void {
    this.open();
    this.clock.advance(milliseconds);
    this.announce();
  }

  /** Takes an upload of firmware for whichever device waits for it. */
  installFirmware = async (upload: FirmwareUpload, onProgress: (percent: number) => void): Promise<void> => {
    const address = upload.deviceAddress.toUpperCase();
    const bootloader = this.devices.map((device) => device.bootloader).find((each) => each?.id === address);
    if (!bootloader) throw Object.assign(new Error('GATT ERROR'), { code: 'DFUErrorDeviceNotFound' });
    await bootloader.install(upload, onProgress);
  };

  /** What a phone advertises reaches every device close by. */
  hearPhone = (payload: Uint8Array): void => {
    for (const device of this.devices) device.hearPhone(payload);
  };

  /** Drops the connections of all phones. */
  disconnectPhones(): void {
    for (const device of this.devices) device.disconnect();
  }

  /** None of the devices that were left here can be read. */
  protected lostAll(): void {}

  radiate(telegram: Telegram): void {
    for (const device of this.devices) device.hear(telegram);
  }

  nodes = (): readonly MeshNodeState[] =>
    this.devices.map(({ record }) => record.node).filter((node) => node !== undefined);

  changed(device: SimulatedDevice): void {
    this.announce();
    if (!this.store || !this.byId.has(device.id)) return;
    this.unstored.add(device);
    this.storing ??= setTimeout(() => this.storeNow(), STORE_PAUSE);
  }

  storeDevice(device: SimulatedDevice): void {
    this.store?.writeDevice(device.id, device.record);
    this.announce();
  }

  /** Before the page goes. */
  storeNow(): void {
    if (this.left) return;
    clearTimeout(this.storing);
    this.storing = undefined;
    for (const device of this.unstored) this.store?.writeDevice(device.id, device.record);
    this.unstored.clear();
    this.storeHome();
  }

  private get macAddresses(): Set<string> {
    return new Set(this.devices.map(({ record }) => record.memory.settings.macAddress));
  }

  private get byId(): Map<string, SimulatedDevice> {
    this.open();
    return this.placed;
  }

  private open(): void {
    if (!this.left) return;
    const { devices, missed } = this.left;
    this.left = undefined;
    this.clock.relive(missed, () => {
      for (const record of devices) this.putBack(record);
    });
    if (devices.length > 0 && this.placed.size === 0) this.lostAll();
  }

  protected install(record: DeviceRecord): SimulatedDevice {
    const device = this.place(record);
    this.storeDevice(device);
    this.storeHome();
    return device;
  }

  /** Devices of an earlier version may be beyond what this one knows. The others must not suffer from it. */
  private putBack(record: DeviceRecord): void {
    try {
      this.place(record);
    } catch (error) {
      console.warn(`The home has lost ${record.type}, whose record can't be read.`, error);
    }
  }

  private place(record: DeviceRecord): SimulatedDevice {
    const device = new SimulatedDevice(record, this);
    this.byId.set(device.id, device);
    this.byPeripheral.set(device.peripheral, device);
    return device;
  }

  private storeHome(): void {
    const { lead, now } = this.clock;
    this.store?.writeHome({ devices: [...this.byId.keys()], lead, now });
  }

  private announce(): void {
    this.version++;
    if (this.listeners.size === 0) return;
    this.announcement ??= setTimeout(() => {
      this.announcement = undefined;
      for (const listener of this.listeners) listener();
    });
  }
}
