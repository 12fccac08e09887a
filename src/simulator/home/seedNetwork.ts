import { toHex } from '@/bluetooth-mesh/values/bytes';
import { defaultNetworkConfig } from '@/catalogue/networkConfig';
import { v4 } from '@/core/stdlib/uuid';
import { encodeAddress } from '@/mesh/formats/addressText';
import { CONFIG_DB_SCHEMA_ID, CONFIG_DB_VERSION, JSON_SCHEMA_DRAFT_4 } from '@/mesh/formats/configDb';
import { decodeLinvoSync, LINVO_DB_VERSION, type NetworkDocument } from '@/mesh/formats/networkDocument';
import { randomBytes } from '@/platform/random';
import type { DeviceRecord } from './DeviceRecord';
import { type Piece, type SeededGroup, seedNode } from './seedNode';

const FIRST_GROUP_ADDRESS = 0xc001;
const ROLES = ['(Control)', '(CTL Temp)', '(HSL Hue)', '(HSL Sat)'];

const newKey = (): string => toHex(randomBytes(16));

/** A group or room with its four addresses. */
const newGroup = (type: SeededGroup['type'], name: string, index: number): SeededGroup => ({
  id: v4(),
  type,
  name,
  addresses: ROLES.map((_, role) => FIRST_GROUP_ADDRESS + ROLES.length * index + role),
  members: [],
});

/** A network that has been set up completely, and the devices that belong to it. */
export function seedNetwork(pieces: readonly Piece[]): {
  network: NetworkDocument;
  devices: DeviceRecord[];
} {
  const keys = { network: newKey(), application: newKey() };
  const groups = [newGroup('all', 'KVO_Internal_All', 0), newGroup('room', 'Living room', 1)];
  let address = 1;
  const seeded = pieces.map((piece) => {
    const node = seedNode(piece, address, keys, groups);
    address += node.device.node!.elementCount;
    return node;
  });
  const timestamp = `${new Date().toISOString().slice(0, -5)}Z`;
  const network = decodeLinvoSync({
    $schema: JSON_SCHEMA_DRAFT_4,
    id: CONFIG_DB_SCHEMA_ID,
    version: CONFIG_DB_VERSION,
    meshName: 'Home',
    meshUUID: v4(),
    timestamp,
    netKeys: [
      { name: 'Network Key', index: 0, key: keys.network, minSecurity: 'secure', phase: 0, timestamp },
    ],
    appKeys: [{ name: 'App Key 0', index: 0, boundNetKey: 0, key: keys.application }],
    provisioners: [
      {
        UUID: v4(),
        provisionerName: 'Provisioner',
        allocatedUnicastRange: [{ lowAddress: '0001', highAddress: '1000' }],
        allocatedGroupRange: [{ lowAddress: 'C000', highAddress: 'CFFF' }],
        allocatedSceneRange: [{ firstScene: '0001', lastScene: '0fff' }],
      },
    ],
    groups: groups.flatMap(({ name, addresses }) =>
      addresses.map((group, role) => ({
        name: `${name} ${ROLES[role]}`,
        address: encodeAddress(group),
        parentAddress: '0000',
      })),
    ),
    scenes: [],
    networkExclusions: [],
    partial: false,
    kvo_network: {
      version: LINVO_DB_VERSION,
      appVersion: null,
      platform: null,
      platformVersion: null,
      platformDevice: null,
      presharedKey: newKey(),
      provisionerMeshAddress: '7FFF',
      defaultNetworkTransmissionCount: defaultNetworkConfig.networkTransmitCount,
      defaultNetworkTransmissionInterval: defaultNetworkConfig.networkTransmitInterval,
      defaultRelayCount: defaultNetworkConfig.relayCount,
      defaultRelayInterval: defaultNetworkConfig.relayInterval,
      powerManagementDefault: 'lastState',
    },
    kvo_schedules: [],
    kvo_scenes: [],
    kvo_groups: groups.map(({ id, type, name, addresses, members }) => ({
      id,
      type,
      name,
      icon: 'rooms/defaultroom',
      isFavorite: false,
      multicastAddress: addresses[0],
      multicastAddress2: addresses[1],
      multicastAddress3: addresses[2],
      multicastAddress4: addresses[3],
      deviceEntries: members.map((deviceId) => ({ deviceId, moduleId: null, status: 'completed' })),
    })),
    kvo_presets: { color_presets: [], temperature_presets: [] },
    nodes: seeded.map(({ node }) => node),
  });
  return { network, devices: seeded.map(({ device }) => device) };
}
