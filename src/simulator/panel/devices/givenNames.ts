import type { DeviceType } from '@/catalogue/vendorMap';
import { dbNameForNode, NETWORK_LIST_KEY } from '@/mesh/formats/storageKeys';
import { openKeyValueStore } from '@/platform/keyValueStore';
import { withHyphens } from '../../home/identity';
import type { SimulatedDevice } from '../../home/SimulatedDevice';

interface Named {
  type: string;
  name: string;
}

const store = openKeyValueStore('kvo-mesh-db');
const read = new Map<string, { text: string; devices: readonly Named[] }>();

/** Only what has changed is parsed again: the home draws all cards after each press. */
function devicesAt(key: string): readonly Named[] {
  const text = store.getString(key);
  if (!text) return [];
  const known = read.get(key);
  if (known?.text === text) return known.devices;
  const { kvo_devices: devices } = JSON.parse(text) as { kvo_devices: readonly Named[] };
  read.set(key, { text, devices });
  return devices;
}

/** What the phone's owner calls a device and the things on it, each by its type; nothing if the phone doesn't know it. */
export function givenNames({ record, address }: SimulatedDevice): (type: DeviceType) => string | undefined {
  const list = store.getString(NETWORK_LIST_KEY);
  if (address === undefined || !list) return () => undefined;
  const { networks } = JSON.parse(list) as { networks: readonly { id: string }[] };
  const nodeId = withHyphens(record.uuid);
  const left = networks.flatMap(({ id }) => devicesAt(dbNameForNode(id, nodeId)));
  // A box may have several of a type: they have the order of its ports.
  return (type) => {
    const index = left.findIndex((device) => device.type === type);
    return index < 0 ? undefined : left.splice(index, 1)[0]!.name;
  };
}
