/*
 * Builds the scan and connection stores for tests on top of a simulated home. The home's radio
 * feeds one bridge, and both the mesh library and the phone's BLE manager work through it, so
 * scanning and connecting meet the same devices. The parts are returned together, so a test can
 * act on the home and watch the stores.
 */
import { BleMeshLibrary } from '@/bluetooth-mesh/BleMeshLibrary';
import { networkJson, TestHome } from '@/bluetooth-mesh/device/testHome';
import { MeshBridge } from '@/bluetooth-mesh/MeshBridge';
import { defaultEnv } from '@/core/environment/Env';
import { dynamicText } from '@/core/translation/TranslatedText';
import { openKeyValueStore } from '@/platform/keyValueStore';
import { ConnectionStore } from './connection/ConnectionStore';
import { BleManagerService } from './phone/BleManagerService';
import { ScanStore } from './scan/ScanStore';

/** The stores of one phone, with simulated devices around it. Bluetooth is on and allowed. */
export async function testLink() {
  const home = new TestHome();
  // A random name gives each call a storage of its own, so nothing carries over from one test to
  // the next.
  const bridge = new MeshBridge(home.radio, openKeyValueStore(crypto.randomUUID()));
  const library = new BleMeshLibrary(bridge);
  // Awaited before the stores are built, so they start with a library that has its network.
  await library.asyncImportJson(networkJson());
  const bleAdapterStore = { isBleAvailable: true };
  const permissionsStore = { isBleMeshPermissionsGranted: true, handleScanPermissionError: () => {} };
  const scanStore = new ScanStore({
    env: defaultEnv,
    bleAdapterStore,
    permissionsStore,
    bleManagerService: new BleManagerService(bridge),
    translationService: { getDeviceNameForType: (type) => dynamicText(`${type}`) },
  });
  const connectionStore = new ConnectionStore({
    env: defaultEnv,
    bleAdapterStore,
    scanStore,
    bleMeshService: library,
  });
  /** A node of the network that advertises this name. */
  const addNode = (name: string, address: number) => Object.assign(home.addNode(name, address), { name });
  return { home, bridge, library, bleAdapterStore, permissionsStore, scanStore, connectionStore, addNode };
}
