/*
 * Builds a whole network document in memory from a short list of device types and names. The nodes
 * are made first, then a room whose entries point back at them by UUID; the ROOM id and one key
 * index tie the parts together. Keys come from the caller's newKey, called once per device and
 * three times for the network itself.
 */
import { getIconForType } from '@/catalogue/deviceTypes';
import type { DeviceType } from '@/catalogue/vendorMap';
import { v4 } from '@/core/stdlib/uuid';
import { emptyDevice } from '@/devices/model/record/emptyDevice';
import { encodeAddress } from '@/mesh/formats/addressText';
import { KeyIndexJson } from '@/mesh/formats/configValues';
import type { NetworkDocument } from '@/mesh/formats/networkDocument';
import { emptyNode } from '@/mesh/nodes/emptyNode';
import { emptyNetwork } from '@/network/networks/emptyNetwork';

export interface ExampleDevice {
  type: DeviceType;
  name: string;
}

/** More than any device has. */
const ELEMENTS = 16;
const index = KeyIndexJson.make(0);
/**
 * Made once per module, so networks built later share this room id, while meshUUID is new for
 * each.
 */
const ROOM = v4();

function exampleNode({ type, name }: ExampleDevice, position: number, newKey: () => string) {
  const node = emptyNode(v4(), type, '000000000000', 'ABCDEF', '10');
  // Leaves 16 addresses to each device so that their elements can't overlap: positions 0, 1 and 2
  // get 1, 17 and 33. Counting starts at 1 because Bluetooth mesh reserves address 0 for
  // unassigned.
  const meshAddress = 1 + position * ELEMENTS;
  const icon = getIconForType(type);
  return {
    ...node,
    configComplete: true,
    unicastAddress: encodeAddress(meshAddress),
    deviceKey: newKey(),
    appKeys: [{ index, updated: false }],
    kvo_node: { ...node.kvo_node, firmwareVersion: '5.1.0', bootloaderVersion: '4.2.4' },
    kvo_devices: [{ ...emptyDevice, id: node.UUID, type, icon, name, meshAddress, roomId: ROOM }],
  };
}

/** A demo network with one room. Its devices have old firmware, and haven't told yet what they can do. */
export function exampleNetwork(devices: readonly ExampleDevice[], newKey: () => string): NetworkDocument {
  const nodes = devices.map((device, position) => exampleNode(device, position, newKey));
  return {
    ...emptyNetwork,
    meshUUID: v4(),
    meshName: 'Demo',
    netKeys: [{ index, key: newKey(), minSecurity: 'secure', name: 'Net Key', phase: 0 }],
    appKeys: [{ index, boundNetKey: index, key: newKey(), name: 'App Key' }],
    kvo_network: { ...emptyNetwork.kvo_network, presharedKey: newKey(), demoMode: true },
    kvo_groups: [
      {
        id: ROOM,
        type: 'room',
        name: 'Kitchen',
        icon: 'rooms/kitchen',
        isFavorite: false,
        multicastAddress: 0xc001,
        multicastAddress2: 0xc002,
        multicastAddress3: 0xc003,
        multicastAddress4: 0xc004,
        deviceEntries: nodes.map(({ UUID }) => ({ deviceId: UUID, moduleId: null, status: 'completed' })),
      },
    ],
    nodes,
  };
}
