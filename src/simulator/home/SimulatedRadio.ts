import {
  type Advertisement,
  type ConnectOptions,
  type GattConnection,
  ScanErrorCode,
  ScanFailure,
  type ScanListener,
} from '@/bluetooth-mesh/bearer/GattRadio';
import { MESH_SERVICES } from '@/bluetooth-mesh/bearer/gattServices';
import { type GattPeripheral, MemoryRadio } from '@/bluetooth-mesh/bearer/MemoryRadio';
import { ScanPace } from '@/bluetooth-mesh/bearer/ScanPace';
import { ScanSeries } from '@/bluetooth-mesh/bearer/ScanSeries';
import { appState } from '@/platform/appState';
import { os } from '@/platform/os';
import { LateLink } from './LateLink';

const WHOLE = 0;
const LAST_PART = 3;

const MOST_SCANS = 5;
const SCAN_PERIOD = 30_000;

/** For which phones try to reach a device. */
const LONGEST_ATTEMPT = 30_000;
const PAUSE_AFTER_ATTEMPT = 500;

const pause = (milliseconds: number) => new Promise<void>((resolve) => setTimeout(resolve, milliseconds));

/** The phone's Bluetooth in the simulated home. */
export class SimulatedRadio extends MemoryRadio {
  /**
   * What becomes of the confirmations of the next messages, which reach the device all the same: so many
   * milliseconds pass until the phone learns of them, or it never does.
   */
  confirmations: (number | 'lost')[] = [];
  /** How long all other messages take to leave the phone. */
  delay = () => 0;
  /** How long a message is on its way to the device that the phone is connected to, in milliseconds. */
  travelTime = () => 0;
  /** How long it takes to connect, in milliseconds: real phones need 1000 to 3000. */
  connectTime = () => 0;
  /**
   * How many milliseconds pass until the phone learns that the device has gone to which it is connected: 5000 on Android,
   * and 20,000 before version 12. What it sends until then gets lost, and nobody says so.
   */
  lossTime = 0;
  /** A phone is about to look for devices. */
  onSearch: () => void = () => {};
  /** Whether the phone's owner lets the app scan. */
  askPermission: () => Promise<boolean> = async () => this.isPermitted;

  private pace = new ScanPace();
  private scans: number[] = [];
  private readonly links = new Map<string, LateLink>();
  /** Those of other phones in the home. */
  private readonly others = new Set<MemoryRadio>();

  /** The other phone finds from now on what this one finds. */
  share(other: MemoryRadio): void {
    this.others.add(other);
    for (const peripheral of this.peripherals.values()) other.add(peripheral);
  }

  override add(peripheral: GattPeripheral): void {
    super.add(peripheral);
    for (const other of this.others) other.add(peripheral);
  }

  override remove(id: string): void {
    super.remove(id);
    for (const other of this.others) other.remove(id);
  }

  /** The app runs on another phone from now on. On the same one, both remember the scans when it is started anew. */
  changePhone(): void {
    this.pace = new ScanPace();
    this.scans = [];
  }

  override scan(listener: ScanListener): () => void {
    let stop = () => {};
    const scans = new ScanSeries(this.pace, (isNamed) => {
      stop();
      this.onSearch();
      const found = (advertisement: Advertisement) => {
        if (passesOn(advertisement, isNamed)) listener.found(advertisement);
      };
      if (this.takesScan()) stop = super.scan({ ...listener, found });
      else listener.failed(new ScanFailure('The app scans too often', ScanErrorCode.CannotStart));
    });
    const start = async () => {
      this.isPermitted = await this.askPermission();
      await scans.next();
    };
    start();
    return () => {
      scans.end();
      stop();
    };
  }

  override async connect(id: string, options: ConnectOptions): Promise<GattConnection> {
    this.onSearch();
    const link = new LateLink(options.closed, () => this.lossTime);
    this.links.set(id, link);
    const connection = await this.reach(id, { ...options, closed: link.lose }, link);
    const write: GattConnection['write'] = async (service, characteristic, value) => {
      const travelTime = this.travelTime();
      if (travelTime > 0) await pause(travelTime);
      if (!link.isLost) await connection.write(service, characteristic, value);
      if (!endsMessage(value)) return;
      const delay = this.confirmations.shift() ?? this.delay();
      if (delay === 'lost') throw new Error('The phone lost the confirmation');
      if (delay > 0) await pause(delay);
    };
    const { name, services, longestWrite, messageTime } = connection;
    const listen: GattConnection['listen'] = (...wanted) => connection.listen(...wanted);
    return { id, name, services, longestWrite, messageTime, write, listen };
  }

  /** Whoever hangs up knows it at once. */
  override async disconnect(id: string): Promise<void> {
    this.links.get(id)?.hangUp();
    await super.disconnect(id);
  }

  override disconnectAll(): void {
    for (const link of this.links.values()) link.hangUp();
    super.disconnectAll();
  }

  /** A phone that takes its time also goes on trying to reach a device that isn't there. */
  private async reach(id: string, options: ConnectOptions, link: LateLink): Promise<GattConnection> {
    const connectTime = this.connectTime();
    if (connectTime === 0) return super.connect(id, options);
    const latest = Date.now() + LONGEST_ATTEMPT;
    await pause(connectTime);
    for (;;) {
      if (!link.isWanted) throw new Error('Nobody wants the connection any more');
      try {
        return await super.connect(id, options);
      } catch (error) {
        if (Date.now() > latest) throw error;
        await pause(PAUSE_AFTER_ATTEMPT);
      }
    }
  }

  /** Android stops apps that begin a sixth scan within 30 seconds. */
  private takesScan(): boolean {
    const now = Date.now();
    const recent = this.scans.filter((begun) => begun <= now && begun > now - SCAN_PERIOD);
    const isAllowed = os.name === 'ios' || recent.length < MOST_SCANS;
    this.scans = isAllowed ? [...recent, now] : recent;
    return isAllowed;
  }
}

/** As with a dark screen, whenever the app isn't seen. */
const passesOn = ({ serviceUuids }: Advertisement, isNamed: boolean): boolean =>
  isNamed ? serviceUuids.some((uuid) => MESH_SERVICES.includes(uuid)) : !appState.isUnseen;

/** The first byte of each write tells whether more of the message follows. */
const endsMessage = ([head = 0]: Uint8Array): boolean => [WHOLE, LAST_PART].includes(head >> 6);
