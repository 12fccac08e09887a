/*
 * Measures how long a stored network takes to open, up to the sections of the home screen, for
 * three sizes of home. Each home is seeded, spread over rooms and stored once, then loaded several
 * times through the real network store. The stores must have loaded before the first network is
 * opened. The middle time for each size is reported.
 */
import { stores } from '@/app/stores';
import type { DeviceType } from '@/catalogue/vendorMap';
import { computeEnv } from '@/core/environment/computeEnv';
import { defaultEnv } from '@/core/environment/Env';
import { mmkvService } from '@/core/services/MMKVService';
import type { NetworkDocument } from '@/mesh/formats/networkDocument';
import { seedNetwork } from '@/simulator/home/seedNetwork';
import { storeNetwork } from '@/simulator/home/storeNetwork';
import type { Measurement } from './run.mts';

const SIZES = [30, 300, 500];
const RUNS = 7;
/**
 * Dealt out in turn, so each size has the same mix: 30 devices are six of each kind.
 */
const KINDS: readonly DeviceType[] = [
  'com.orvanta.led.white',
  'de.rozize.zen',
  'com.generic.led.rgb',
  'com.orvanta.socket.actuator',
  'com.orvanta.wallswitch',
];

const DEVICES_IN_ROOM = 12;

/** The seeded home has all its devices in one room. */
function furnishRooms(network: NetworkDocument): NetworkDocument {
  // Rooms are dealt by the node's index, so the devices of one node stay together. 30 nodes give
  // rooms 0 and 1 with 12 nodes each and room 2 with 6.
  const place = network.nodes.flatMap(({ kvo_devices }, index) =>
    kvo_devices.map(({ id }) => [id, `room ${Math.floor(index / DEVICES_IN_ROOM)}`] as const),
  );
  const roomOf = new Map(place);
  const rooms = [...new Set(roomOf.values())];
  // Devices and groups both name the room, so both are rewritten from the same map. The seeded
  // room becomes one copy for each new room with only its own entries, and other groups stay as
  // they are. A second seeded room would give the same ids twice.
  return {
    ...network,
    nodes: network.nodes.map((node) => ({
      ...node,
      kvo_devices: node.kvo_devices.map((device) => ({ ...device, roomId: roomOf.get(device.id)! })),
    })),
    kvo_groups: network.kvo_groups.flatMap((group) =>
      group.type === 'room'
        ? rooms.map((id) => ({
            ...group,
            id,
            deviceEntries: group.deviceEntries.filter(({ deviceId }) => roomOf.get(deviceId) === id),
          }))
        : [group],
    ),
  };
}

/** From the stored records to the sections of the home screen. */
export async function run(): Promise<Measurement[]> {
  const { networkStore, didStoresLoad } = stores(computeEnv(defaultEnv, {}));
  await didStoresLoad;
  const measurements: Measurement[] = [];
  for (const size of SIZES) {
    const seeded = seedNetwork(
      Array.from({ length: size }, (_, i) => ({ type: KINDS[i % KINDS.length]! })),
      new Set(),
    );
    const network = furnishRooms(seeded.network);
    // Stored outside the clock; the loads below find it by its mesh UUID.
    storeNetwork(network, mmkvService.mmkv, '1.0.0');
    const times: number[] = [];
    for (let i = 0; i < RUNS; i++) {
      const start = performance.now();
      const opened = await networkStore.loadNetwork(network.meshUUID);
      // Read before the clock stops, so that work done for the sections on demand counts as well.
      // An empty result throws instead of passing for a fast one.
      if (!opened?.deviceStore.sectionData.length) throw new Error('The network has no devices');
      times.push(performance.now() - start);
      // Each opened network is disposed of before the next load, and after its time is taken.
      opened.dispose();
    }
    // The fourth smallest of seven.
    const value = times.sort((a, b) => a - b)[Math.floor(RUNS / 2)]!;
    measurements.push({ name: `Opening a network of ${size} devices`, value, unit: 'ms' });
  }
  return measurements;
}
