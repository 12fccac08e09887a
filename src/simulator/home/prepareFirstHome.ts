import { toHex } from '@/bluetooth-mesh/values/bytes';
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

/**
 * Leaves the furnished home where there is none. It comes as it was once stored: setting up its devices would
 * take longer than the rest of a first visit. `firstHome.test.ts` keeps it up to date.
 */
export function prepareFirstHome(
  homeStore: KeyValueStore,
  appStore: KeyValueStore,
  appVersion: string,
): void {
  const home = new HomeStore(homeStore);
  if (home.read()) return;
  const { devices, app } = withOwnKeys(firstHome as unknown as StoredHome);
  for (const [id, record] of Object.entries(devices)) home.writeDevice(id, record);
  home.writeHome({ devices: Object.keys(devices), lead: 0, now: Date.now() });
  appStore.clearAll();
  for (const [key, record] of Object.entries(app)) {
    const isList = key === NETWORK_LIST_KEY;
    appStore.set(key, JSON.stringify(isList ? { ...record, onboardingAppVersion: appVersion } : record));
  }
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
