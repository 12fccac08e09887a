import { onTestFinished, vi } from 'vitest';
import { type Stores, stores } from '@/app/stores';
import type { DeviceType } from '@/catalogue/vendorMap';
import { computeEnv, type EnvOverrides } from '@/core/environment/computeEnv';
import { defaultEnv } from '@/core/environment/Env';
import { mmkvService } from '@/core/services/MMKVService';
import { openKeyValueStore } from '@/platform/keyValueStore';
import type { Piece } from '../home/seedNode';
import { storeNetwork } from '../home/storeNetwork';
import { simulator } from '../simulator';

interface AppOptions {
  /** Members of the app's one network, as it has set them up; without any, the app starts for the first time. */
  devices?: readonly (DeviceType | Piece)[];
  env?: EnvOverrides;
}

/**
 * The app without its pages, started in a simulated home: every store as the composition root makes it, and the
 * active network, connected. Timers are fake and run as soon as nothing else is left to do.
 *
 *     const { network, hardware: [lamp], restart } = await openApp({ devices: ['com.orvanta.led.white'] });
 */
export async function openApp({ devices = [], env = {} }: AppOptions = {}) {
  vi.useFakeTimers({ now: new Date('2026-03-02T12:00:00Z') }).setTimerTickMode('nextTimerAsync');
  const { phone } = simulator;
  phone.permissions.set('BLUETOOTH_SCAN', true);
  phone.permissions.set('BLUETOOTH_CONNECT', true);
  simulator.clear();
  simulator.log.clear();
  mmkvService.mmkv.clearAll();
  openKeyValueStore('ble-mesh-stack').clearAll();
  const document = devices.length > 0 ? simulator.seed(devices) : undefined;
  if (document) storeNetwork(document, mmkvService.mmkv, phone.information.appVersion);

  let app: Stores;
  const start = async () => {
    app = stores(computeEnv(defaultEnv, env));
    await app.didStoresLoad;
    const network = app.networkStore.networkActive;
    const isHere = document !== undefined && network?.id === document.meshUUID;
    if (isHere) await vi.waitUntil(() => network.isNetworkConnected);
    return { ...app, network: network! };
  };
  const end = () => app.networkStore.networkActive?.dispose();
  onTestFinished(() => {
    end();
    vi.useRealTimers();
  });

  return {
    ...(await start()),
    simulator,
    document,
    hardware: simulator.devices,
    /** The phone ends the app, and its user opens it again. */
    async restart() {
      end();
      return start();
    },
  };
}
