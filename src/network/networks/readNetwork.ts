import { Schema } from 'effect';
import isPlainObject from 'lodash/isPlainObject';
import mapValues from 'lodash/mapValues';
import pickBy from 'lodash/pickBy';
import uniqBy from 'lodash/uniqBy';
import { Logger } from '@/core/logger/Logger';
import { UNKNOWN_ORIENTATION } from '@/devices/families/enocean/commissionRecord';
import { emptyDevice } from '@/devices/model/record/emptyDevice';
import { decodeAddress } from '@/mesh/formats/addressText';
import { integerBetween } from '@/mesh/formats/boundedValues';
import { AppKeyJsonSchema, NetKeyJson } from '@/mesh/formats/configKeys';
import { MeshModelSchema } from '@/mesh/formats/configModel';
import { ElementJsonSchema } from '@/mesh/formats/configNode';
import { ProvisionerJsonSchema } from '@/mesh/formats/configProvisioner';
import { GroupAddressJson, KeyIndexJson, UnicastAddressJson } from '@/mesh/formats/configValues';
import { KvoDeviceJsonSchema, KvoDeviceModuleJsonSchema } from '@/mesh/formats/deviceRecord';
import { EnoceanTeachedIn } from '@/mesh/formats/deviceSettings';
import { GroupDeviceEntry, KvoGroupJsonSchema } from '@/mesh/formats/groupRecord';
import {
  decodeLinvoSync,
  KvoNetworkJsonSchema,
  LinvoSchema,
  type NetworkDocument,
} from '@/mesh/formats/networkDocument';
import { KvoNodeJsonSchema, KvoNodePropertiesJsonSchema } from '@/mesh/formats/nodeRecord';
import { ColorPresetDatabaseSchema, TemperaturePresetDatabaseSchema } from '@/mesh/formats/presetsRecord';
import {
  KvoPresetSceneJsonSchema,
  KvoSceneDeviceValuesJsonSchema,
  KvoSceneJsonSchema,
  KvoSimpleSceneJsonSchema,
} from '@/mesh/formats/sceneRecord';
import { ScheduleDatabaseSchema } from '@/mesh/formats/schedule';
import { emptyNode } from '@/mesh/nodes/emptyNode';
import { emptyScene } from '../scenes/emptyScene';
import { emptyNetwork } from './emptyNetwork';
import { DEFAULT_ROOM_ICON } from './roomIcons';

const logger = new Logger('network:file');

type Json = Record<string, unknown>;
type Shape = { readonly fields: Schema.Struct.Fields };

const recordOf = (value: unknown): Json => (isPlainObject(value) ? (value as Json) : {});
const listOf = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);
const fits = (schema: Schema.Constraint) => Schema.is(schema as Schema.Schema<unknown>);

/** What doesn't fit is as in a new record, or missing if it may be. Fields that a new record lacks have to fit. */
const mend = ({ fields }: Shape, value: unknown, fresh: Json = {}): Json => {
  const record = recordOf(value);
  return mapValues(fields, (field, name) => {
    const isFitting = fits(field);
    if (isFitting(record[name]) || !(name in fresh || isFitting(undefined))) return record[name];
    return fresh[name];
  });
};

const mendEach = (shape: Shape, values: unknown, fresh?: Json): Json[] =>
  listOf(values).map((value) => mend(shape, value, fresh));

const fitting = (schema: Schema.Constraint, values: unknown): unknown[] =>
  listOf(values).filter(fits(schema));

/**
 * A network from a file, a code or the cloud. Other apps, earlier versions and people have written there what this app
 * never reads, and that must not cost anybody a home. Throws what makes no network.
 */
export function readNetwork(value: unknown): NetworkDocument {
  const document = recordOf(value);
  const { netKeys, appKeys, nodes, kvo_groups, kvo_scenes, kvo_schedules } = document;
  const { color_presets, temperature_presets } = recordOf(document.kvo_presets);
  return decodeLinvoSync({
    ...mend(LinvoSchema, document, { ...emptyNetwork, meshUUID: undefined }),
    netKeys: mendEach(NetKeyJson, listOf(netKeys).slice(0, 1), newNetworkKey),
    appKeys: mendEach(AppKeyJsonSchema, listOf(appKeys).slice(0, 1), newApplicationKey),
    provisioners: fitting(ProvisionerJsonSchema, document.provisioners),
    nodes: Array.isArray(nodes) ? thingsIn('UUID', KvoNodeJsonSchema, nodes.map(readNode)) : nodes,
    kvo_network: mend(KvoNetworkJsonSchema, document.kvo_network, emptyNetwork.kvo_network),
    kvo_groups: thingsIn('id', KvoGroupJsonSchema, listOf(kvo_groups).map(readGroup)),
    kvo_scenes: thingsIn('id', KvoSceneJsonSchema, listOf(kvo_scenes).map(readScene)),
    kvo_schedules: thingsIn(
      'id',
      ScheduleDatabaseSchema,
      mendEach(ScheduleDatabaseSchema, kvo_schedules, { name: '' }),
    ),
    kvo_presets: {
      color_presets: fitting(ColorPresetDatabaseSchema, color_presets),
      temperature_presets: fitting(TemperaturePresetDatabaseSchema, temperature_presets),
    },
  });
}

/** Each once. One that nobody could make sense of costs itself alone. */
function thingsIn(id: string, schema: Schema.Constraint, values: readonly Json[]): unknown[] {
  const things = uniqBy(fitting(schema, values), id);
  if (things.length < values.length)
    logger.error(`left out ${values.length - things.length} of ${values.length}`);
  return things;
}

const ElementAddress = integerBetween(0x0001, 0x7fff);
const GroupAddress = integerBetween(0xc000, 0xfeff);
const SceneNumber = integerBetween(0x0001, 0xffff);

const newNetworkKey = { name: 'NetKey', index: 0, minSecurity: 'secure', phase: 0 };
const newApplicationKey = { name: 'App Key', index: 0, boundNetKey: 0 };

function readNode(value: unknown): Json {
  const node = recordOf(value);
  const [first, ...others] = listOf(node.kvo_devices).map(recordOf);
  const itself = { id: node.UUID, type: recordOf(node.kvo_node).type };
  const primary = readDevice({ ...itself, ...first });
  // The node is a device, too, and answers where its first element is.
  if (primary.meshAddress === null && fits(UnicastAddressJson)(node.unicastAddress))
    primary.meshAddress = decodeAddress(String(node.unicastAddress));
  const fresh = { ...emptyNode('', String(primary.type), '', null, null), configComplete: true };
  return {
    ...mend(KvoNodeJsonSchema, node, fresh),
    elements: Array.isArray(node.elements) ? node.elements.map(readElement) : node.elements,
    kvo_node: mend(KvoNodePropertiesJsonSchema, node.kvo_node, { ...fresh.kvo_node }),
    kvo_devices: [primary, ...fitting(KvoDeviceJsonSchema, others.map(readDevice))],
  };
}

function readElement(value: unknown, index: number): Json {
  const element = recordOf(value);
  const models = listOf(element.models).map((model) => {
    const { subscribe, bind } = recordOf(model);
    const lists = { subscribe: fitting(GroupAddressJson, subscribe), bind: fitting(KeyIndexJson, bind) };
    return { ...mend(MeshModelSchema, model), ...lists };
  });
  return {
    ...mend(ElementJsonSchema, element, { index, location: '0000' }),
    models: fitting(MeshModelSchema, models),
  };
}

function readDevice(device: Json): Json {
  const { meshAddress, modules, enoceanTeachedInList } = device;
  const newModule = {
    icon: '',
    target: null,
    current: null,
    sceneIdList: null,
    publishRetransmitCount: null,
    publishRetransmitIntervalSteps: null,
  };
  return mend(
    KvoDeviceJsonSchema,
    {
      ...device,
      meshAddress: fits(ElementAddress)(meshAddress) ? meshAddress : null,
      modules: Array.isArray(modules) ? mendEach(KvoDeviceModuleJsonSchema, modules, newModule) : null,
      enoceanTeachedInList: mendEach(EnoceanTeachedIn, enoceanTeachedInList, {
        bottomLeft: UNKNOWN_ORIENTATION,
      }),
    },
    { ...emptyDevice, icon: '' },
  );
}

function readGroup(value: unknown): Json {
  const group = recordOf(value);
  const { multicastAddress, multicastAddress2, multicastAddress3, multicastAddress4 } = group;
  const addresses = [multicastAddress, multicastAddress2, multicastAddress3, multicastAddress4];
  if (!addresses.every(fits(GroupAddress))) return {};
  const deviceEntries = fitting(GroupDeviceEntry, group.deviceEntries);
  const fresh = { name: '', icon: DEFAULT_ROOM_ICON, isFavorite: false };
  return mend(KvoGroupJsonSchema, { ...group, deviceEntries }, fresh);
}

function readScene(value: unknown): Json {
  const scene = recordOf(value);
  if (!fits(SceneNumber)(scene.sceneNumber)) return {};
  const shape = scene.kind === 'preset' ? KvoPresetSceneJsonSchema : KvoSimpleSceneJsonSchema;
  const deviceSettings = pickBy(recordOf(scene.deviceSettings), fits(KvoSceneDeviceValuesJsonSchema.value));
  return mend(shape, { ...scene, deviceSettings }, emptyScene);
}
