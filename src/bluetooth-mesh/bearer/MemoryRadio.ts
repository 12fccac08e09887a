/*
 * Plays the part of a phone's Bluetooth for devices that live in the same process. A scan asks the
 * added devices for their advertisements at intervals. A connection gets a `GattServer` from the
 * device and hands it a `PhoneLink`: writes go to the server, notifications come back through the
 * link, both after a microtask. Whichever side closes, the server hears of it first, then the
 * connection leaves the radio's list and the caller's `closed` runs.
 */
import {
  type Advertisement,
  type ConnectOptions,
  type GattConnection,
  type GattRadio,
  type Peripheral,
  type RadioSetting,
  ScanErrorCode,
  ScanFailure,
  type ScanListener,
} from './GattRadio';

/** The device's end of a connection. */
export interface GattServer {
  readonly services: string[];
  messageTime?(): number;
  write(characteristic: string, value: Uint8Array): void;
  /** The phone listens to this characteristic from now on. */
  listening(characteristic: string): void;
  closed(): void;
}

/** What a device can do with a connection that a phone has made. */
export interface PhoneLink {
  notify(characteristic: string, value: Uint8Array): void;
  close(): void;
}

/** A device within reach of a `MemoryRadio`. */
export interface GattPeripheral {
  readonly id: string;
  readonly name: string;
  /** What the device advertises now; nothing while it is silent. */
  advertisement(): Omit<Advertisement, 'id'> | undefined;
  /** Nothing refuses the connection. */
  accept(link: PhoneLink): GattServer | undefined;
}

/**
 * In milliseconds. A running scan also notices only at this pace that a setting has changed.
 */
const ADVERTISING_INTERVAL = 500;
const LONGEST_WRITE = 20;

/** A radio that reaches devices in the same process. Messages cross in a later task, but without delay. */
export class MemoryRadio implements GattRadio {
  protected readonly peripherals = new Map<string, GattPeripheral>();
  private readonly connections = new Map<string, MemoryConnection>();
  private readonly settingListeners = new Set<(change: RadioSetting) => void>();
  private readonly settings = { bluetooth: true, location: true };
  /** Whether the person has allowed the app to use Bluetooth. */
  isPermitted = true;

  add(peripheral: GattPeripheral): void {
    this.peripherals.set(peripheral.id, peripheral);
  }

  /**
   * An open connection ends first, so that both its ends are told before the device is gone.
   */
  remove(id: string): void {
    this.connections.get(id)?.close();
    this.peripherals.delete(id);
  }

  /**
   * The new value is in place before anybody hears of it, so a listener that asks the radio gets
   * the same answer. Only Bluetooth ends connections; a scan fails at its next round for either
   * setting.
   */
  switch(setting: RadioSetting['setting'], isOn: boolean): void {
    this.settings[setting] = isOn;
    if (setting === 'bluetooth' && !isOn) this.disconnectAll();
    for (const listener of this.settingListeners) listener({ setting, isOn });
  }

  isBluetoothOn = async () => this.settings.bluetooth;
  isLocationOn = async () => this.settings.location;
  requestLocation = async () => this.switch('location', true);

  onSettingChange(listener: (change: RadioSetting) => void): () => void {
    this.settingListeners.add(listener);
    return () => this.settingListeners.delete(listener);
  }

  /**
   * A refusal is reported through `failed`, not thrown, and ends the scan: to go on, the caller
   * has to scan again.
   */
  scan({ begun, found, failed }: ScanListener): () => void {
    let isRunning = true;
    const stop = () => {
      isRunning = false;
      clearInterval(timer);
    };
    const advertise = () => {
      if (!isRunning) return;
      const refusal = this.refusal();
      if (refusal) {
        stop();
        failed(refusal);
        return;
      }
      // `found` may add or remove devices while the loop runs. The copy keeps the round finite,
      // and the second look into the map skips a device that has just gone.
      for (const { id } of [...this.peripherals.values()]) {
        const advertisement = this.peripherals.get(id)?.advertisement();
        // An earlier `found` of the same round may have stopped the scan.
        if (advertisement && isRunning) found({ ...advertisement, id });
      }
    };
    begun?.();
    // The first round mustn't run at once: a refusal calls `stop`, which reads `timer`, and that
    // has no value before the next line. It also lets the caller receive `stop` before the first
    // device is found.
    queueMicrotask(advertise);
    const timer = setInterval(advertise, ADVERTISING_INTERVAL);
    return stop;
  }

  /**
   * Rejects when the device is unknown, Bluetooth is off or the device refuses. The connection is
   * listed only after the device has accepted it, so a refusal leaves nothing behind and `closed`
   * isn't called.
   */
  async connect(id: string, { closed }: ConnectOptions): Promise<GattConnection> {
    await Promise.resolve();
    const peripheral = this.peripherals.get(id);
    if (!peripheral || !this.settings.bluetooth) throw new Error('The device is out of reach');
    const connection = new MemoryConnection(peripheral, () => {
      this.connections.delete(id);
      closed();
    });
    this.connections.set(id, connection);
    return connection;
  }

  async disconnect(id: string): Promise<void> {
    await Promise.resolve();
    this.connections.get(id)?.close();
  }

  disconnectAll(): void {
    // Each `close` deletes its own entry during the loop, which a `Map` allows.
    for (const connection of this.connections.values()) connection.close();
  }

  connectedPeripherals = async (): Promise<Peripheral[]> =>
    [...this.connections.values()].map(({ id, name }) => ({ id, name }));

  /**
   * The order decides what is named when several things are amiss: without permission and with
   * Bluetooth off, the scan fails with 101, not 102.
   */
  private refusal(): ScanFailure | undefined {
    if (!this.isPermitted) return new ScanFailure('Not permitted', ScanErrorCode.PermissionMissing);
    if (!this.settings.bluetooth) return new ScanFailure('Bluetooth is off', ScanErrorCode.BluetoothOff);
    if (!this.settings.location) return new ScanFailure('Location is off', ScanErrorCode.LocationOff);
    return undefined;
  }
}

class MemoryConnection implements GattConnection {
  readonly id: string;
  readonly name: string;
  readonly services: string[];
  readonly messageTime: GattServer['messageTime'];
  readonly longestWrite = LONGEST_WRITE;
  private readonly server: GattServer;
  private readonly listeners = new Map<string, (value: Uint8Array) => void>();
  private isOpen = true;

  constructor(
    peripheral: GattPeripheral,
    private readonly closed: () => void,
  ) {
    this.id = peripheral.id;
    this.name = peripheral.name;
    const server = peripheral.accept({
      notify: (characteristic, value) => this.deliver(characteristic, value),
      close: () => this.close(),
    });
    if (!server) throw new Error('The device refuses the connection');
    this.server = server;
    this.services = server.services;
    // Passed on as a bare function, so a server's `messageTime` can't rely on `this`.
    this.messageTime = server.messageTime;
  }

  async write(_service: string, characteristic: string, value: Uint8Array): Promise<void> {
    await Promise.resolve();
    // Asked after the wait, so a write rejects even if the connection ended just after the call.
    if (!this.isOpen) throw new Error('The connection has ended');
    this.server.write(characteristic, value);
  }

  async listen(
    _service: string,
    characteristic: string,
    listener: (value: Uint8Array) => void,
  ): Promise<void> {
    await Promise.resolve();
    // One listener for each characteristic: a later one takes the place of the earlier.
    this.listeners.set(characteristic, listener);
    this.server.listening(characteristic);
  }

  close(): void {
    if (!this.isOpen) return;
    // Set before anybody is told: a server or caller that closes again in response returns at
    // once, and both are told once.
    this.isOpen = false;
    this.server.closed();
    this.closed();
  }

  private deliver(characteristic: string, value: Uint8Array): void {
    queueMicrotask(() => {
      // Decided on arrival, not on sending: a value still under way when the connection closes is
      // dropped.
      if (this.isOpen) this.listeners.get(characteristic)?.(value);
    });
  }
}
