/*
 * Turns the former app's flat list of devices into node records, one for each main device that was
 * set up. The library's node with the same unicast address adds what the app's own record lacks,
 * such as key bindings, subscriptions and publications. A device that is part of another gets no
 * node of its own: it becomes one more entry in the kvo_devices of the main device. Values, icons,
 * modules and room ids pass through the helpers of this folder on the way.
 */
import { encodeAddress } from '../formats/addressText';
import type { MeshModelSchema } from '../formats/configModel';
import { UUIDRegex } from '../formats/configValues';
import type { KvoDeviceJson } from '../formats/deviceRecord';
import type { KvoNodeJsonSchema } from '../formats/nodeRecord';
import type { LegacyDevice, LegacyRoom, LibraryModel, LibraryNode } from './LegacyNetwork';
import {
  type IdMaker,
  isEqualCaseInsensitive,
  migratePowerSettings,
  migrateUUID,
  migrateValue,
  parseAddress,
} from './legacyValues';
import { migrateIcon } from './migrateIcon';
import { migrateModules } from './migrateModules';
import { splitLightingPad } from './splitLightingPad';

type NodeRecord = typeof KvoNodeJsonSchema.Encoded;
type ModelRecord = typeof MeshModelSchema.Encoded;

interface Rooms {
  rooms: readonly LegacyRoom[];
  /** Takes the devices that are in no other room. */
  defaultRoomId: string;
}

interface LegacyDevices extends Rooms {
  devices: readonly LegacyDevice[];
  nodes: readonly LibraryNode[];
  idOf: IdMaker;
}

/** The id of the former app's default room. */
export const lagacyDefaultRoomId = 'default';

/**
 * Open at the end, so an id that goes on after the MAC address counts as one too.
 */
const MAC_ADDRESS = /^(?:[0-9A-F]{2}:){5}[0-9A-F]{2}/;
/**
 * The unassigned address of Bluetooth mesh, which means that a model doesn't publish.
 */
const NO_ADDRESS = '0000';

/** A device without an address or elements was never set up: it is left out, with its parts. */
export function migrateDevicesToNodes({ devices, nodes, idOf, ...rooms }: LegacyDevices): NodeRecord[] {
  return devices.flatMap((device) => {
    const { unicastAddress, compositionData } = device;
    // A part ends here as well, since its main device collects it below. A part whose main device
    // is left out or absent thus goes with it.
    if (device.virtual || !unicastAddress || !compositionData?.elements) return [];
    // The library writes addresses in hexadecimal, so they are compared as numbers. No match is
    // fine: what depends on the library's node then falls back or is left out.
    const known = nodes.find((node) => parseAddress(node.unicastAddress) === unicastAddress);
    // The ids are compared exactly, including their case.
    const parts = devices.filter(({ virtual }) => virtual === device.id);
    return [
      {
        UUID: migrateIdToUUID(device.id, idOf),
        name: device.name,
        unicastAddress: encodeAddress(unicastAddress),
        security: 'secure',
        elements: elementsOf(compositionData.elements, unicastAddress, known),
        configComplete: true,
        netKeys: [{ index: 0, updated: false }],
        appKeys: [{ index: 0, updated: false }],
        excluded: false,
        ...settingsOf(device, known),
        kvo_devices: splitLightingPad(
          [device, ...parts].map((part) => deviceRecordOf(part, part === device, rooms)),
          idOf,
        ),
        kvo_node: {
          type: device.type,
          provisionerBleAddress: device.bleAddress ?? '',
          proxyBleAddress: device.bleAddress ?? '',
          firmwareVersion: device.version ?? null,
          bootloaderVersion: device.bootloaderVersion ?? null,
          hardwareVersion: device.hardwareVersion ?? null,
          macBytes: device.macBytes ?? null,
          networkTransmitCount: device.networkTransmitCount ?? null,
          networkTransmitInterval: device.networkTransmitInterval ?? null,
          relayCount: device.relayCount ?? null,
          relayInterval: device.relayInterval ?? null,
          joinedAt: 0,
        },
      },
    ];
  });
}

function migrateIdToUUID(id: string, idOf: IdMaker): string {
  // Of a longer id only the part that UUIDRegex matches is kept. A MAC address, or an id without a
  // match, gets an id made from the text 'node ' and the old id; the prefix keeps that text apart
  // from those of other things.
  return (!MAC_ADDRESS.test(id) && UUIDRegex.exec(id)?.[0]) || idOf(`node ${id}`);
}

function elementsOf(
  elements: NonNullable<NonNullable<LegacyDevice['compositionData']>['elements']>,
  address: number,
  known: LibraryNode | undefined,
): NodeRecord['elements'] {
  const migrated = Object.values(elements).map(({ unicast, location = '0000', models = {} }) => {
    // The index is the distance from the node's first address: with address 5, the element at 7
    // has index 2.
    const index = unicast - address;
    const element = known?.elements?.find((other) => other.index === index);
    return {
      index,
      location,
      models: Object.entries(models).map(([modelId, { boundAppKeyIndexes = [] }]): ModelRecord => {
        // The library's bindings win over the app's own, even if its list is empty, because only a
        // missing list leads to boundAppKeyIndexes.
        const model = element?.models?.find((other) => other.modelId === modelId);
        return {
          modelId,
          bind: model?.bind?.map(parseAddress) ?? boundAppKeyIndexes,
          subscribe: model?.subscribe ?? [],
          ...publicationOf(model?.publish),
        };
      }),
    };
  });
  // The elements came from a record keyed by text, whose order needn't be that of the addresses.
  return migrated.sort((a, b) => a.index - b.index);
}

function publicationOf(publish: LibraryModel['publish']): Pick<ModelRecord, 'publish'> {
  // An empty object adds no `publish` key when it is spread into the model.
  if (!publish || publish.address === NO_ADDRESS) return {};
  const { address, index, ttl, retransmit, credentials } = publish;
  // Zero steps mean no periodic publishing. The old record's publication type has no period and no
  // retransmission interval, so both are fixed here.
  return {
    publish: {
      address,
      index: parseAddress(index),
      ttl,
      period: { numberOfSteps: 0, resolution: 100 },
      retransmit: { count: retransmit?.count ?? 0, interval: 50 },
      credentials,
    },
  };
}

/** Only what is known. */
function settingsOf(device: LegacyDevice, known: LibraryNode | undefined): Partial<NodeRecord> {
  // An interval of 1 becomes 10, others stay as they are. Without a setting the result is
  // undefined and the filter below removes it.
  const transmit = (setting: LibraryNode['networkTransmit']) =>
    setting && { count: setting.count, interval: setting.interval === 1 ? 10 : setting.interval };
  const settings: Partial<NodeRecord> = {
    deviceKey: device.deviceKey ?? known?.deviceKey,
    cid: known?.cid,
    vid: known?.vid,
    pid: known?.pid,
    crpl: known?.crpl,
    features: known?.features,
    defaultTTL: known?.ttl,
    networkTransmit: transmit(known?.networkTransmit),
    relayRetransmit: transmit(known?.relayRetransmit),
  };
  // Drops null and undefined but keeps 0, which is a valid value, for example for defaultTTL.
  return Object.fromEntries(Object.entries(settings).filter(([, value]) => value != null));
}

/**
 * The main device and its parts share this path; the difference is that a part gets no
 * boxConfiguration. Values are fitted to the type, so a missing or unsuitable one becomes the
 * type's off value.
 */
function deviceRecordOf(device: LegacyDevice, isPrimary: boolean, rooms: Rooms): KvoDeviceJson {
  const { type } = device;
  return {
    id: device.id,
    type,
    name: device.name,
    icon: migrateIcon(device.icon),
    meshAddress: device.element ?? null,
    boxConfiguration: (isPrimary && device.boxConfiguration) || null,
    enoceanTeachedInList: device.enoceanTeachedInList ?? [],
    furnitureSensorSettings: device.furnitureSensorSettings ?? null,
    gatewaySettings: null,
    isFavorite: device.isFavorite === true,
    lastMigration: device.lastMigration ?? null,
    lastValue: migrateValue(device.lastValue, type),
    roomId: migrateRoomId(device.roomId, rooms),
    modules: migrateModules(device),
    ports: device.ports ?? null,
    powerManagementDefault: migratePowerSettings(device.powerManagementDefault),
    powerManagementDefaultValue: migrateValue(device.powerManagementDefaultValue, type),
    value: migrateValue(device.value, type),
    scheduleData: null,
  };
}

/**
 * The result has to name a room that migrateGroupsAndRooms creates, for it fills the rooms by this
 * id. No room, the former default room and an unknown room lead to defaultRoomId; a listed room
 * keeps its id in capitals.
 */
function migrateRoomId(roomId: string | null | undefined, { rooms, defaultRoomId }: Rooms): string {
  const isOther = roomId && !isEqualCaseInsensitive(roomId, lagacyDefaultRoomId);
  const isKnown = isOther && rooms.some(({ id }) => isEqualCaseInsensitive(id, roomId));
  return isKnown ? migrateUUID(roomId) : defaultRoomId;
}
