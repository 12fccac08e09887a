import { toHex } from '@/bluetooth-mesh/values/bytes';
import { APP_SETTINGS_KEY, type AppSettings } from '@/core/app-settings/appSettings';
import { NETWORK_LIST_KEY } from '@/mesh/formats/storageKeys';
import type { KeyValueStore } from '@/platform/keyValueStore';
import { randomBytes } from '@/platform/random';
import type { DeviceRecord } from './DeviceRecord';
import firstHome from './firstHome.json';
import { HomeStore } from './HomeStore';

interface StoredHome {
  /** By their ids. */
  devices: Record<string, DeviceRecord>;
  /** What the app has stored about them. */
  app: Record<string, object>;
}

/** Of the app. */
interface AppStores {
  networks: KeyValueStore;
  settings: KeyValueStore;
}

/**
 * The furnished home, and what it leaves in the app's stores. It comes as its owners once set it up with the app:
 * doing that anew would take longer than the rest of a first visit. `npm run build:home` does it.
 */
export function moveIntoFirstHome(
  { networks, settings }: AppStores,
  appVersion: string,
): readonly (readonly [id: string, record: DeviceRecord])[] {
  const { devices, app } = withOwnKeys(firstHome as unknown as StoredHome);
  networks.clearAll();
  for (const [key, record] of Object.entries(app)) {
    const isList = key === NETWORK_LIST_KEY;
    networks.set(key, JSON.stringify(isList ? { ...record, onboardingAppVersion: appVersion } : record));
  }
  if (!settings.getString(APP_SETTINGS_KEY))
    settings.set(APP_SETTINGS_KEY, JSON.stringify(ofResidents(appVersion)));
  return Object.entries(devices);
}

/** Everything is set up: they operate it. */
const ofResidents = (appVersion: string): AppSettings => ({
  appVersion,
  appMode: 'user',
  appTheme: null,
  deviceDetailExtended: null,
});

/** Leaves the furnished home where there is none. */
export function prepareFirstHome(homeStore: KeyValueStore, app: AppStores, appVersion: string): void {
  const home = new HomeStore(homeStore);
  if (home.read()) return;
  const devices = moveIntoFirstHome(app, appVersion);
  for (const [id, record] of devices) home.writeDevice(id, record);
  home.writeHome({ devices: devices.map(([id]) => id), lead: 0, now: Date.now() });
}

/** No two visitors have the same network. */
function withOwnKeys(home: StoredHome): StoredHome {
  const keys = new Map<string, string>();
  const text = JSON.stringify(home).replace(/(?<=[kK]ey":")[0-9A-F]{32}/g, (key) => {
    if (!keys.has(key)) keys.set(key, toHex(randomBytes(16)));
    return keys.get(key)!;
  });
  return JSON.parse(text);
}
