/*
 * Builds the data of an old-style home from the same seeding that serves current networks. Each
 * piece goes through seedNode, which sets the device up and fills the shared group and scene as it
 * goes. The results are then rewritten in the former shape: one list of app devices, one of
 * library nodes, and BLE addresses in place of UUIDs. The group and scene may therefore be read
 * only after all the pieces are seeded.
 */
import { toHex } from '@/bluetooth-mesh/values/bytes';
import type { DeviceType } from '@/catalogue/vendorMap';
import { v4 } from '@/core/stdlib/uuid';
import { defaultPresets } from '@/mesh/lights/lightPresets';
import type { LegacyDevice, LegacyNetwork, LibraryNode } from '@/mesh/migration/LegacyNetwork';
import { randomBytes } from '@/platform/random';
import type { DeviceRecord } from './DeviceRecord';
import type { SeededGroup, SeededNetwork, SeededPreset } from './SeededNetwork';
import { nameGiver } from './seedNetwork';
import { type Piece, seedNode } from './seedNode';

/** The last firmware that the former app brought. */
const FORMER_FIRMWARE = '4.9.0';
/**
 * Far above the addresses of the devices, which are counted up from 1.
 */
const PHONE = 0x7ff0;
const ON_AND_OFF = 3;

const newKey = (): string => toHex(randomBytes(16));

type SeededNode = ReturnType<typeof seedNode>['node'];

/**
 * A home as the former app left it: rooms without addresses, old firmware, and one group, "Evening", of all lights
 * with its scene "Dinner". Answers the file that the former app shared, too.
 */
export function seedFormerHome(
  rooms: Record<string, readonly (DeviceType | Piece)[]>,
  macAddresses: Set<string>,
): {
  network: LegacyNetwork;
  devices: DeviceRecord[];
} {
  // It is the only group and also stands in as the room, so a piece that switches or tells its
  // room reaches this group. Its members start empty, and seedNode adds the id of each
  // controllable device.
  const group: SeededGroup = {
    id: v4(),
    type: 'room',
    name: 'Evening',
    icon: 'rooms/livingroom',
    addresses: [0xc010, 0xc011, 0xc012, 0xc013],
    members: [],
  };
  // The settings start empty too: seedNode enters a value under the id of each device that can
  // store the scene.
  const scene: SeededPreset = { sceneNumber: 7, lightPreset: defaultPresets[1]!, deviceSettings: {} };
  const keys = { networkKey: newKey(), applicationKey: newKey() };
  const seeded: SeededNetwork = {
    ...keys,
    groups: [group],
    room: group,
    presets: [scene],
    nameFor: nameGiver(),
    macAddresses,
  };
  // The next free unicast address. Each node takes one per element, so a node with three elements
  // at 1 makes the next one start at 4.
  let address = 1;
  const legacyRooms = Object.keys(rooms).map((name) => ({ id: v4(), name }));
  const members = Object.values(rooms).flatMap((pieces, room) =>
    pieces.map((piece) => {
      // A bare type is short for a piece without wishes. The piece is spread after the old
      // firmware, so one that names its own version keeps it.
      const facts = typeof piece === 'string' ? { type: piece } : piece;
      const member = seedNode({ firmware: FORMER_FIRMWARE, ...facts }, address, seeded);
      address += member.device.node!.elementCount;
      return { ...member, roomId: legacyRooms[room]!.id };
    }),
  );
  const [first, second, third, fourth] = group.addresses;
  // The former app never got to know the UUIDs: it called devices as phones do.
  const addresses = new Map(members.map(({ node }) => [node.UUID, node.kvo_node.proxyBleAddress]));
  // Only the first device of a node bears the node's UUID and gets the BLE address instead. The
  // ids of further devices are not in the map and stay as they are.
  const formerId = (id: string): string => addresses.get(id) ?? id;
  const network: LegacyNetwork = {
    id: v4(),
    name: 'Old home',
    ...keys,
    presharedKey: newKey(),
    provisionerAddress: PHONE,
    devices: members.flatMap(({ node, roomId }) => devicesOf(node, roomId, formerId(node.UUID))),
    rooms: legacyRooms,
    groups: [
      {
        id: group.id,
        name: group.name,
        multicastAddress: first,
        multicastAddress2: second,
        multicastAddress3: third,
        multicastAddress4: fourth,
        deviceEntries: group.members.map((id) => ({ deviceId: formerId(id) })),
        sceneList: [
          {
            id: v4(),
            name: 'Dinner',
            sceneNumber: scene.sceneNumber,
            deviceSettings: Object.fromEntries(
              Object.entries(scene.deviceSettings).map(([id, { sceneValue }]) => [
                formerId(id),
                [...sceneValue],
              ]),
            ),
          },
        ],
      },
    ],
    nordic: { nodes: members.map(({ node }) => libraryNodeOf(node)) },
  };
  return { network, devices: members.map(({ device }) => device) };
}

/**
 * Turns a node into one legacy entry for each device on it. The first carries what belongs to the
 * node, such as key, versions and composition; the others only point to it.
 */
function devicesOf(node: SeededNode, roomId: string, nodeId: string): LegacyDevice[] {
  // The node holds its address as hexadecimal text: '000A' becomes 10.
  const unicastAddress = Number.parseInt(node.unicastAddress, 16);
  const { firmwareVersion, bootloaderVersion, macBytes, proxyBleAddress } = node.kvo_node;
  return node.kvo_devices.map((device, index): LegacyDevice => {
    const { id, name, type, meshAddress, ports, value, modules, boxConfiguration } = device;
    const part: LegacyDevice = {
      id,
      name,
      type,
      roomId,
      element: meshAddress ?? undefined,
      ports: ports && [...ports],
      value: value && [...value],
      modules: modules?.map((module) => {
        // A module without a target, or with one that is no group, gets null for both fields.
        const groupId = module.target?.type === 'group' ? module.target.groupId : null;
        return { id: module.id, icon: module.icon, groupId, target: groupId, switchingBehaviour: ON_AND_OFF };
      }),
    };
    // Later devices name the first one's id, which must be the same BLE address that the group and
    // scene use for it.
    if (index > 0) return { ...part, virtual: nodeId };
    return {
      ...part,
      id: nodeId,
      unicastAddress,
      deviceKey: node.deviceKey,
      bleAddress: proxyBleAddress,
      version: firmwareVersion ?? undefined,
      bootloaderVersion: bootloaderVersion ?? undefined,
      macBytes: macBytes ?? undefined,
      boxConfiguration: boxConfiguration && [...boxConfiguration],
      compositionData: {
        elements: Object.fromEntries(
          node.elements.map((element) => [
            element.index,
            {
              unicast: unicastAddress + element.index,
              models: Object.fromEntries(
                element.models.map(({ modelId, bind }) => [modelId, { boundAppKeyIndexes: [...bind] }]),
              ),
            },
          ]),
        ),
      },
    };
  });
}

/**
 * Keeps the subscriptions of each model but not its key bindings; those are in the composition
 * data of the first device.
 */
const libraryNodeOf = ({ unicastAddress, deviceKey, cid, pid, vid, elements }: SeededNode): LibraryNode => ({
  unicastAddress,
  deviceKey,
  cid,
  pid,
  vid,
  elements: elements.map(({ index, models }) => ({
    index,
    models: models.map(({ modelId, subscribe }) => ({ modelId, subscribe: [...subscribe] })),
  })),
});
