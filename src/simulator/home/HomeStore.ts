import type { KeyValueStore } from '@/platform/keyValueStore';
import type { DeviceRecord } from './DeviceRecord';

const HOME = 'home';
const deviceKey = (id: string): string => `device.${id}`;

interface HomeRecord {
  /** The ids of the devices, in the order in which they came. */
  devices: string[];
  /** How far the clocks of the home are ahead of the phone's. */
  lead: number;
  /** What they showed when the home was left. */
  now: number;
}

/** Devices that were left alone for longer have lived through this much of it. */
const LONGEST_ABSENCE = 24 * 60 * 60 * 1000;

/** Keeps a home, apart from what the app stores. */
export class HomeStore {
  constructor(private readonly store: KeyValueStore) {}

  /** `missed`: the time since the home was left. Nothing when there has never been a home, or it can't be read. */
  read(): { devices: DeviceRecord[]; lead: number; missed: number } | undefined {
    const home = this.readRecord<HomeRecord>(HOME);
    if (!Array.isArray(home?.devices) || !Number.isFinite(home.lead) || !Number.isFinite(home.now)) {
      return undefined;
    }
    const { devices, lead, now } = home;
    const missed = Math.min(Math.max(0, Date.now() + lead - now), LONGEST_ABSENCE);
    const records = devices.map((id) => this.readRecord<DeviceRecord>(deviceKey(id)));
    return { devices: records.filter((record) => record !== undefined), lead, missed };
  }

  writeHome(home: HomeRecord): void {
    this.store.set(HOME, JSON.stringify(home));
  }

  writeDevice(id: string, record: DeviceRecord): void {
    this.store.set(deviceKey(id), JSON.stringify(record));
  }

  removeDevice(id: string): void {
    this.store.delete(deviceKey(id));
  }

  private readRecord<Type>(key: string): Type | undefined {
    const text = this.store.getString(key);
    try {
      return text ? (JSON.parse(text) ?? undefined) : undefined;
    } catch {
      return undefined;
    }
  }
}
