import { openKeyValueStore } from '@/platform/keyValueStore';
import { openGattBearer } from './bearer/GattBearer';
import { MeshBridge } from './MeshBridge';

const store = openKeyValueStore('ble-mesh-stack');

/** The app's one bridge, on the phone's own radio or the simulated one. */
export const appBridge = new MeshBridge(openGattBearer(store), store);
