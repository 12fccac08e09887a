import { defaultNetworkConfig } from '@/catalogue/networkConfig';
import { type CustomColorToken, customDarkColors } from '@/core/colors/customColors';
import { uuidFor } from '@/core/stdlib/uuid';
import { encodeAddress } from '../formats/addressText';
import { CONFIG_DB_SCHEMA_ID, CONFIG_DB_VERSION, JSON_SCHEMA_DRAFT_4 } from '../formats/configDb';
import { LINVO_DB_VERSION, type LinvoSchema } from '../formats/networkDocument';
import type { KvoNodeJsonSchema } from '../formats/nodeRecord';
import type { KvoPresetSceneJson, KvoSceneDeviceValues, KvoSimpleSceneJson } from '../formats/sceneRecord';
import { defaultPresets, presetSceneValueFor } from '../lights/lightPresets';
import type { LegacyDevice, LegacyGroup } from './LegacyNetwork';
import { type IdMaker, migratePowerSettings, migrateUUID, migrateValue, named } from './legacyValues';
import { migrateDevicesToNodes } from './migrateDevicesToNodes';
import { migrateGroupsAndRooms } from './migrateGroupsAndRooms';
import { migrateIcon } from './migrateIcon';
import { readLegacy } from './readLegacy';
import { deduplicateNames } from './uniqueNames';

/** The presets are numbered after the scenes. */
const HIGHEST_SCENE = 0xff00;

const completed = (sceneValue: readonly number[]): KvoSceneDeviceValues[string] => ({
  sceneValue,
  lightControllerValue: 0,
  status: 'completed',
});

/**
 * Turns a network of the former app into one of this app, with the same ids each time. Values are taken as they stand:
 * whoever stores the network has to check them.
 */
export function migrateNetwork(document: unknown, groupSuffix: string): typeof LinvoSchema.Encoded {
  const legacy = readLegacy(document);
  const idOf: IdMaker = (thing) => uuidFor(`${migrateUUID(legacy.id)} ${thing}`);
  const timestamp = new Date().toISOString().replace(/\.\d+Z$/, 'Z');
  const { nordic } = legacy;
  const groups = named(legacy.groups);
  const rooms = named(legacy.rooms);
  const defaultRoomId = idOf('default room');
  const devices = deduplicateNames(named(legacy.devices?.map((device) => withId(device, idOf))));
  const nodes = migrateDevicesToNodes({ devices, nodes: nordic?.nodes ?? [], rooms, defaultRoomId, idOf });
  const scenes = scenesOf(groups, devices);
  return {
    id: CONFIG_DB_SCHEMA_ID,
    $schema: JSON_SCHEMA_DRAFT_4,
    partial: nodes.some(({ deviceKey }) => !deviceKey),
    version: CONFIG_DB_VERSION,
    meshName: legacy.name,
    meshUUID: migrateUUID(legacy.id),
    timestamp,
    netKeys: [
      { name: 'Network Key', index: 0, key: legacy.networkKey, phase: 0, minSecurity: 'secure', timestamp },
    ],
    appKeys: [{ name: 'App Key 0', index: 0, key: legacy.applicationKey, boundNetKey: 0 }],
    provisioners: [
      {
        UUID: nordic?.provisioners?.[0]?.UUID ?? idOf('provisioner'),
        provisionerName: 'Phone',
        allocatedUnicastRange: [{ lowAddress: '0001', highAddress: '0F00' }],
        allocatedGroupRange: [],
        allocatedSceneRange: [],
      },
    ],
    nodes,
    groups: [],
    scenes: [],
    kvo_network: {
      version: LINVO_DB_VERSION,
      appVersion: legacy.appVersion ?? null,
      platform: legacy.platform ?? null,
      platformVersion: legacy.platformVersion == null ? null : String(legacy.platformVersion),
      platformDevice: legacy.platformDevice ?? null,
      presharedKey: legacy.presharedKey,
      provisionerMeshAddress: encodeAddress(legacy.provisionerAddress ?? 0),
      defaultNetworkTransmissionCount:
        legacy.defaultNetworkTransmissionCount ?? defaultNetworkConfig.networkTransmitCount,
      defaultNetworkTransmissionInterval:
        legacy.defaultNetworkTransmissionInterval ?? defaultNetworkConfig.networkTransmitInterval,
      defaultRelayCount: legacy.defaultRelayCount ?? defaultNetworkConfig.relayCount,
      defaultRelayInterval: legacy.defaultRelayInterval ?? defaultNetworkConfig.relayInterval,
      powerManagementDefault: migratePowerSettings(legacy.powerManagementDefault),
    },
    kvo_groups: migrateGroupsAndRooms({ groups, rooms, nodes, defaultRoomId, groupSuffix, idOf }),
    kvo_scenes: [...scenes, ...presetScenesOf(nodes, scenes, idOf)],
    kvo_schedules: [],
    kvo_presets: { color_presets: [], temperature_presets: [] },
  };
}

/** One without an id is in no room or group, but it has its key. */
const withId = (device: LegacyDevice, idOf: IdMaker): LegacyDevice =>
  device.id ? device : { ...device, id: idOf(`device ${device.unicastAddress}`) };

/** The former app kept the scenes of each group apart. */
function scenesOf(groups: readonly LegacyGroup[], devices: readonly LegacyDevice[]): KvoSimpleSceneJson[] {
  const types = new Map(devices.map(({ id, type }) => [id, type]));
  return groups.flatMap((group) =>
    named(group.sceneList).flatMap((scene) => {
      const settings = Object.entries(scene.deviceSettings ?? {});
      if (settings.length === 0) return [];
      const values = settings.flatMap(([id, value]) => {
        const type = types.get(id);
        if (type === undefined) return [];
        // Lights whose ports can change have no value by type, but scenes hold one for them.
        const levels = presetSceneValueFor(type, defaultPresets[0]!)?.length;
        const isFitting = Array.isArray(value) && value.length === levels;
        const sceneValue = isFitting ? value : migrateValue(value, type);
        return sceneValue.length > 0 ? [[id, completed(sceneValue)] as const] : [];
      });
      return {
        id: migrateUUID(scene.id),
        kind: 'scene' as const,
        sceneNumber: scene.sceneNumber,
        name: `${group.name} - ${scene.name}`,
        icon: migrateIcon(scene.icon, 'ui/scene'),
        color: customDarkColors['md.custom.color.gray'],
        isFavorite: false,
        deviceSettings: Object.fromEntries(values),
        groupId: migrateUUID(group.id),
      };
    }),
  );
}

function presetScenesOf(
  nodes: readonly (typeof KvoNodeJsonSchema.Encoded)[],
  scenes: readonly KvoSimpleSceneJson[],
  idOf: IdMaker,
): KvoPresetSceneJson[] {
  const numbers = scenes.map(({ sceneNumber }) => sceneNumber);
  const highest = Math.max(1, ...numbers.filter((number) => number > 0 && number < HIGHEST_SCENE));
  const devices = nodes.flatMap((node) => node.kvo_devices);
  return defaultPresets.map((lightPreset, index) => {
    const values = devices.flatMap(({ id, type }) => {
      const sceneValue = presetSceneValueFor(type, lightPreset);
      return sceneValue ? [[id, completed(sceneValue)] as const] : [];
    });
    return {
      id: idOf(lightPreset.name),
      name: lightPreset.name,
      icon: lightPreset.icon,
      kind: 'preset',
      sceneNumber: highest + index + 1,
      groupId: null,
      deviceSettings: Object.fromEntries(values),
      color: customDarkColors[lightPreset.colorToken as CustomColorToken],
      isFavorite: false,
      lightPreset,
    };
  });
}
