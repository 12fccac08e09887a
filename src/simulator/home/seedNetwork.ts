/*
 * Creates a complete network document together with the simulated devices that match it. Keys, two
 * groups and the presets come first and are handed to seedNode for each piece, which configures
 * the device and writes its membership and preset values back into them. The document is put
 * together last, from the nodes and from what the groups and presets have gathered by then. Groups
 * and scenes appear in it twice: by mesh address in the standard part, and by id in the app's own.
 */
import { toHex } from '@/bluetooth-mesh/values/bytes';
import { defaultNetworkConfig } from '@/catalogue/networkConfig';
import { getLocalizedDeviceDefaultName } from '@/catalogue/typeName';
import type { DeviceType } from '@/catalogue/vendorMap';
import { customDarkColors } from '@/core/colors/customColors';
import { v4 } from '@/core/stdlib/uuid';
import { useTranslation } from '@/core/translation/translations';
import { encodeAddress } from '@/mesh/formats/addressText';
import { CONFIG_DB_SCHEMA_ID, CONFIG_DB_VERSION, JSON_SCHEMA_DRAFT_4 } from '@/mesh/formats/configDb';
import { decodeLinvoSync, LINVO_DB_VERSION, type NetworkDocument } from '@/mesh/formats/networkDocument';
import { defaultPresets } from '@/mesh/lights/lightPresets';
import { randomBytes } from '@/platform/random';
import type { DeviceRecord } from './DeviceRecord';
import type { SeededGroup, SeededPreset } from './SeededNetwork';
import { type Piece, seedNode } from './seedNode';

/**
 * Groups take consecutive blocks of four: index 0 gets 0xc001 to 0xc004, index 1 gets 0xc005 to
 * 0xc008.
 */
const FIRST_GROUP_ADDRESS = 0xc001;
/**
 * Presets are numbered on from here in their order, so the third one is scene 4.
 */
const FIRST_SCENE = 2;
/**
 * The length sets how many addresses a group has, and the order ties each name to its address.
 * joinGroup relies on the same order for its lists of models.
 */
const ROLES = ['(Control)', '(CTL Temp)', '(HSL Hue)', '(HSL Sat)'];

const newKey = (): string => toHex(randomBytes(16));

/** A group or room with its four addresses. */
const newGroup = (facts: Pick<SeededGroup, 'type' | 'name' | 'icon'>, index: number): SeededGroup => ({
  id: v4(),
  ...facts,
  addresses: ROLES.map((_, role) => FIRST_GROUP_ADDRESS + ROLES.length * index + role),
  members: [],
});

/** Gives each device the name of its kind and the lowest number that is free. */
export function nameGiver(): (type: DeviceType) => string {
  // Counted by the translated name, not by the type, so two types that share a name also share one
  // row of numbers. The counts live as long as the returned function, so a network needs a single
  // one for all its devices.
  const counts = new Map<string, number>();
  return (type) => {
    const name = getLocalizedDeviceDefaultName(type, useTranslation().t);
    const count = (counts.get(name) ?? 0) + 1;
    counts.set(name, count);
    return `${name} ${count}`;
  };
}

/** A network that has been set up completely, and the devices that belong to it. */
export function seedNetwork(
  pieces: readonly Piece[],
  macAddresses: Set<string>,
): {
  network: NetworkDocument;
  devices: DeviceRecord[];
} {
  const keys = { networkKey: newKey(), applicationKey: newKey() };
  const all = newGroup({ type: 'all', name: 'KVO_Internal_All', icon: 'ui/grid' }, 0);
  const room = newGroup({ type: 'room', name: 'Living room', icon: 'rooms/livingroom' }, 1);
  // Each controllable device joins both groups. The room is also passed on by itself, as the one
  // that buttons act on and that devices are placed in.
  const groups = [all, room];
  const presets = defaultPresets.map(
    (lightPreset, index): SeededPreset => ({
      sceneNumber: FIRST_SCENE + index,
      lightPreset,
      deviceSettings: {},
    }),
  );
  // Groups and presets are passed by reference, and seedNode adds to their members and settings.
  // Copies here would leave the document's groups and scenes empty.
  const seeded = { ...keys, groups, room, presets, nameFor: nameGiver(), macAddresses };
  // Moves on by the number of elements, so that no two nodes overlap: after a node with two
  // elements at 1, the next starts at 3.
  let address = 1;
  const nodes = pieces.map((piece) => {
    const node = seedNode(piece, address, seeded);
    address += node.device.node!.elementCount;
    return node;
  });
  // Preset settings are kept by device id, but a scene lists mesh addresses. All devices of a node
  // are entered, not just the first, because each can have settings of its own.
  const addresses = new Map(
    nodes.flatMap(({ node }) => node.kvo_devices.map(({ id, meshAddress }) => [id, meshAddress ?? 0])),
  );
  // Cuts the milliseconds off: the last five characters of '10:20:30.123Z' go and the 'Z' comes
  // back, which gives '10:20:30Z'.
  const timestamp = `${new Date().toISOString().slice(0, -5)}Z`;
  const network = decodeLinvoSync({
    $schema: JSON_SCHEMA_DRAFT_4,
    id: CONFIG_DB_SCHEMA_ID,
    version: CONFIG_DB_VERSION,
    meshName: 'Home',
    meshUUID: v4(),
    timestamp,
    netKeys: [{ name: 'NetKey', index: 0, key: keys.networkKey, minSecurity: 'secure', phase: 0, timestamp }],
    appKeys: [{ name: 'App Key', index: 0, boundNetKey: 0, key: keys.applicationKey }],
    provisioners: [
      {
        UUID: v4(),
        provisionerName: 'Provisioner',
        allocatedUnicastRange: [{ lowAddress: '0001', highAddress: '1000' }],
        allocatedGroupRange: [{ lowAddress: 'C000', highAddress: 'CFFF' }],
        allocatedSceneRange: [{ firstScene: '0001', lastScene: '0fff' }],
      },
    ],
    groups: groups.flatMap((group) =>
      group.addresses.map((groupAddress, role) => ({
        name: `${group.name} ${ROLES[role]}`,
        address: encodeAddress(groupAddress),
        parentAddress: '0000',
      })),
    ),
    scenes: presets.map(({ sceneNumber, deviceSettings }) => ({
      name: '',
      number: encodeAddress(sceneNumber),
      addresses: Object.keys(deviceSettings).map((id) => encodeAddress(addresses.get(id)!)),
    })),
    networkExclusions: [],
    partial: false,
    kvo_network: {
      version: LINVO_DB_VERSION,
      appVersion: null,
      platform: null,
      platformVersion: null,
      platformDevice: null,
      demoMode: false,
      presharedKey: newKey(),
      provisionerMeshAddress: '7FFF',
      shareCount: 0,
      defaultNetworkTransmissionCount: defaultNetworkConfig.networkTransmitCount,
      defaultNetworkTransmissionInterval: defaultNetworkConfig.networkTransmitInterval,
      defaultRelayCount: defaultNetworkConfig.relayCount,
      defaultRelayInterval: defaultNetworkConfig.relayInterval,
      powerManagementDefault: 'lastState',
    },
    kvo_schedules: [],
    kvo_scenes: presets.map(({ sceneNumber, lightPreset, deviceSettings }) => ({
      id: v4(),
      kind: 'preset',
      sceneNumber,
      name: '',
      icon: lightPreset.icon,
      color: customDarkColors['md.custom.color.gray'],
      isFavorite: false,
      deviceSettings,
      groupId: null,
      lightPreset,
    })),
    kvo_groups: groups.map(
      ({ id, type, name, icon, addresses: [first, second, third, fourth], members }) => ({
        id,
        type,
        name,
        icon,
        isFavorite: false,
        multicastAddress: first,
        multicastAddress2: second,
        multicastAddress3: third,
        multicastAddress4: fourth,
        deviceEntries: members.map((deviceId) => ({ deviceId, moduleId: null, status: 'completed' })),
      }),
    ),
    kvo_presets: { color_presets: [], temperature_presets: [] },
    nodes: nodes.map(({ node }) => node),
  });
  // Both lists keep the order of the pieces, so the device at an index belongs to the node at the
  // same index.
  return { network, devices: nodes.map(({ device }) => device) };
}
