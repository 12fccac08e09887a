import { Linking } from 'react-native';
import {
  type BleError,
  BleErrorCode,
  BleManager,
  type ConnectionOptions,
  type Device,
  ScanMode,
  State,
} from 'react-native-ble-plx';
import type { KeyValueStore } from '@/platform/keyValueStore';
import { os } from '@/platform/os';
import { fromBase64 } from './base64';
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
import { MESH_SERVICES, PROVISIONING_SERVICE } from './gattServices';
import { PhoneConnection } from './PhoneConnection';
import { ScanPace } from './ScanPace';
import { ScanSeries } from './ScanSeries';

const CONNECT_TIMEOUT = 30_000;
const REFUSALS = [
  BleErrorCode.DeviceAlreadyConnected,
  BleErrorCode.DeviceConnectionFailed,
  BleErrorCode.DeviceDisconnected,
];
const MOST_ATTEMPTS = 3;
const PAUSE = 500;
/** A device that is out of reach costs the phone more time. */
const LONGEST_REFUSAL = 5000;
/** Lets every mesh message pass in one write; phone and device settle on less if they must. */
const WANTED_MTU = 100;

/** The phone's own Bluetooth. */
class GattBearer implements GattRadio {
  private openedManager: BleManager | undefined;
  private readonly pace: ScanPace;
  private readonly settingListeners = new Set<(change: RadioSetting) => void>();
  private isBluetoothFollowed = false;
  /** The service that each mesh device has offered last: it changes when the device joins or leaves a network. */
  private readonly offered = new Map<string, string>();
  /** Devices that were met before they joined a network: they may have joined since. */
  private readonly newcomers = new Set<string>();
  /** Devices that somebody wants to connect to, each with what the latest one asked for. */
  private readonly wanted = new Map<string, ConnectOptions>();

  constructor(store: KeyValueStore) {
    this.pace = new ScanPace(store);
  }

  isBluetoothOn = async (): Promise<boolean> => (await this.manager.state()) === State.PoweredOn;

  /** Only a scan that fails without location services tells that they are off: the listeners learn it then. */
  isLocationOn = async (): Promise<boolean> => true;

  requestLocation = (): Promise<void> => Linking.sendIntent('android.settings.LOCATION_SOURCE_SETTINGS');

  onSettingChange(listener: (change: RadioSetting) => void): () => void {
    this.settingListeners.add(listener);
    if (os.name === 'android') this.followBluetooth();
    return () => this.settingListeners.delete(listener);
  }

  scan(listener: ScanListener): () => void {
    let isRunning = true;
    let hasBegun = false;
    let refusals = 0;
    const fail = ({ message, errorCode }: { message: string; errorCode: number }) => {
      if (!isRunning) return;
      this.manager.stopDeviceScan().catch(() => {});
      if (errorCode === ScanErrorCode.CannotStart && refusals === 0) {
        refusals++;
        this.pace.handleRefusal();
        void scans.next();
        return;
      }
      isRunning = false;
      scans.end();
      if (errorCode === ScanErrorCode.LocationOff) this.tell({ setting: 'location', isOn: false });
      listener.failed(new ScanFailure(message, errorCode));
    };
    const begin = async (isNamed: boolean) => {
      const formerRefusals = refusals;
      // Android would go on with both, and nobody could end the former one.
      if (hasBegun) this.manager.stopDeviceScan().catch(() => {});
      hasBegun = true;
      await this.manager.startDeviceScan(
        isNamed ? MESH_SERVICES : null,
        { allowDuplicates: true, scanMode: ScanMode.LowLatency },
        (error, device) => {
          if (error) fail(error);
          if (!device || !isRunning) return;
          const advertisement = toAdvertisement(device);
          this.rememberService(advertisement);
          listener.found(advertisement);
        },
      );
      // The phone has told of a refusal by now.
      if (isRunning && refusals === formerRefusals) listener.begun?.();
    };
    const scans = new ScanSeries(this.pace, (isNamed) => void begin(isNamed).catch(fail));
    this.settledState()
      .then(() => scans.next())
      .catch(fail);
    return () => {
      if (isRunning) this.manager.stopDeviceScan().catch(() => {});
      isRunning = false;
      scans.end();
    };
  }

  async connect(id: string, options: ConnectOptions): Promise<GattConnection> {
    this.wanted.set(id, options);
    await this.settledState();
    // Android remembers the services of former connections, and looks again only when it is told to.
    const looksAgain = options.refreshServices || this.newcomers.has(id);
    const connection = await this.open(id, looksAgain, options);
    const offered = this.offered.get(id);
    if (looksAgain || !offered || connection.services.includes(offered)) return connection;
    await connection.abandon();
    return this.open(id, true, options);
  }

  async disconnect(id: string): Promise<void> {
    this.wanted.delete(id);
    await this.manager.cancelDeviceConnection(id);
  }

  async connectedPeripherals(): Promise<Peripheral[]> {
    const devices = await this.manager.connectedDevices(MESH_SERVICES);
    return devices.map(({ id, name }) => ({ id, name }));
  }

  private async open(
    id: string,
    refreshServices: boolean,
    options: ConnectOptions,
  ): Promise<PhoneConnection> {
    const device = await this.reach(id, () => this.wanted.get(id) === options, {
      requestMTU: WANTED_MTU,
      timeout: CONNECT_TIMEOUT,
      ...(refreshServices && { refreshGatt: 'OnConnected' }),
    });
    const connection = new PhoneConnection(this.manager, device, options.closed);
    await connection.readServices();
    if (connection.services.includes(PROVISIONING_SERVICE.uuid)) this.newcomers.add(id);
    else this.newcomers.delete(id);
    return connection;
  }

  /** Android refuses many a connection for no reason, and each while it still lets go of the device. */
  private async reach(id: string, isWanted: () => boolean, options: ConnectionOptions): Promise<Device> {
    for (let count = 1; ; count++) {
      if (!isWanted()) throw new Error('Nobody wants the connection any more');
      const begin = Date.now();
      try {
        return await this.manager.connectToDevice(id, options);
      } catch (error) {
        const isRefusal = REFUSALS.includes((error as BleError).errorCode);
        if (!isRefusal || count === MOST_ATTEMPTS || Date.now() - begin > LONGEST_REFUSAL) throw error;
        await new Promise((resolve) => setTimeout(resolve, PAUSE));
      }
    }
  }

  private rememberService({ id, serviceUuids, serviceData }: Advertisement): void {
    const offered = [...serviceUuids, ...Object.keys(serviceData)];
    const service = MESH_SERVICES.find((uuid) => offered.includes(uuid));
    if (service) this.offered.set(id, service);
  }

  /** Opened late, since iOS asks the person for permission at that moment. */
  private get manager(): BleManager {
    this.openedManager ??= new BleManager();
    return this.openedManager;
  }

  /** On iPhones it waits for the first scan or connection, since the person is asked for permission then. */
  private followBluetooth(): void {
    if (this.isBluetoothFollowed || this.settingListeners.size === 0) return;
    this.isBluetoothFollowed = true;
    this.manager.onStateChange((state) => {
      const isOn = state === State.PoweredOn;
      if (isOn || state === State.PoweredOff) this.tell({ setting: 'bluetooth', isOn });
    }, true);
  }

  private tell(change: RadioSetting): void {
    for (const changed of this.settingListeners) changed(change);
  }

  /** A fresh manager on iOS needs a moment before it does anything. */
  private async settledState(): Promise<void> {
    this.followBluetooth();
    if ((await this.manager.state()) !== State.Unknown) return;
    await new Promise<void>((resolve) => {
      const subscription = this.manager.onStateChange((state) => {
        if (state === State.Unknown) return;
        subscription.remove();
        resolve();
      }, true);
    });
  }
}

export const openGattBearer = (store: KeyValueStore): GattRadio => new GattBearer(store);

function toAdvertisement(device: Device): Advertisement {
  const { id, name, localName, rssi, serviceUUIDs, serviceData, manufacturerData } = device;
  return {
    id,
    name,
    localName,
    rssi: rssi ?? 0,
    serviceUuids: (serviceUUIDs ?? []).map((uuid) => uuid.toUpperCase()),
    serviceData: Object.fromEntries(
      Object.entries(serviceData ?? {}).map(([uuid, data]) => [uuid.toUpperCase(), fromBase64(data)]),
    ),
    ...(manufacturerData && { manufacturerData: fromBase64(manufacturerData) }),
  };
}
