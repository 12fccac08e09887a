import { Stream } from 'effect';
import { filter, map, type Observable, of, take } from 'rxjs';
import { appBridge } from '@/bluetooth-mesh/appBridge';
import { type ConnectionEvent, type ManagerEvent, ManagerMessageType } from '@/bluetooth-mesh/client/events';
import type { ScanRecord } from '@/bluetooth-mesh/client/ScanRecord';
import type { MeshBridge } from '@/bluetooth-mesh/MeshBridge';
import { BleAdapterState } from '@/link/phone/BleAdapterState';
import { bluetoothAdapter } from '@/platform/bluetoothAdapter';
import { links } from '@/platform/links';
import { locationServices } from '@/platform/locationServices';
import { os } from '@/platform/os';
import { ScanAdvertisement } from '../scan/ScanAdvertisement';
import { streamFromObservable } from './streamFromObservable';

const ANDROID_12 = 31;

type Bridge = Pick<
  MeshBridge,
  | 'checkBluetoothEnabled'
  | 'keepScan'
  | 'listConnectedPeripherals'
  | 'rxConnectionEventsShared'
  | 'rxIsScanning'
  | 'rxManagerEventsShared'
  | 'rxScan'
>;

/** The phone's Bluetooth as the stores use it. iOS tells apps little of it, so some answers are fixed there. */
export class BleManagerService {
  constructor(private readonly bridge: Bridge = appBridge) {}

  /** The phone scans while somebody listens. */
  get rxScan(): Observable<ScanRecord> {
    return this.bridge.rxScan;
  }

  /** Emits once, when the phone scans: Android may make those wait who listen to `rxScan`. */
  get rxScanBegins(): Observable<boolean> {
    return this.bridge.rxIsScanning.pipe(filter(Boolean), take(1));
  }

  /** For those who are about to leave `rxScan`, and may be back at once. */
  keepScan = (): void => this.bridge.keepScan();

  scanStream = (): Stream.Stream<ScanRecord> => streamFromObservable(this.rxScan);

  advScanStream = (): Stream.Stream<ScanAdvertisement> =>
    this.scanStream().pipe(
      Stream.map(ScanAdvertisement.fromNative),
      Stream.filter((advertisement) => advertisement !== undefined),
    );

  connectionStateStream = (): Stream.Stream<ConnectionEvent> =>
    streamFromObservable(this.bridge.rxConnectionEventsShared);

  /** iPhones begin to tell when the app uses Bluetooth for the first time. */
  rxBleAdapterState = (): Observable<BleAdapterState> =>
    this.settingChanges('BluetoothSettingsChanged').pipe(map(adapterStateOf));

  rxLocationState = (): Observable<boolean> =>
    os.name === 'ios' ? of(true) : this.settingChanges('LocationSettingsChanged');

  getBleAdapterState = async (): Promise<BleAdapterState> =>
    adapterStateOf(os.name === 'ios' || (await this.bridge.checkBluetoothEnabled()));

  /** Only older Android versions need the location services to find devices. */
  getLocationState = async (): Promise<boolean> =>
    os.name === 'ios' || os.version >= ANDROID_12 || locationServices.isOn();

  /** Android asks its owner, and rejects when the answer is no. iPhones let no app ask, but show their settings. */
  enableBleAdapter = (): Promise<void> =>
    os.name === 'ios' ? links.openAppSettings() : bluetoothAdapter.requestOn();

  /** Rejects when the phone's owner refuses. */
  enableLocation = async (): Promise<void> => {
    if (os.name === 'android') await locationServices.requestOn();
  };

  /** Mesh devices that the phone is connected to. Android tells only of the app's own connections. */
  listConnectedPeripherals = () => this.bridge.listConnectedPeripherals();

  private settingChanges(type: keyof typeof ManagerMessageType): Observable<boolean> {
    return this.bridge.rxManagerEventsShared.pipe(
      filter((event: ManagerEvent) => event.type === ManagerMessageType[type]),
      map(({ data }) => data.enabled),
    );
  }
}

const adapterStateOf = (isOn: boolean): BleAdapterState =>
  isOn ? BleAdapterState.poweredOn : BleAdapterState.poweredOff;

export const bleManagerService = new BleManagerService();
