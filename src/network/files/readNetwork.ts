/*
 * Builds a NetworkDocument out of a value of unknown shape, repairing what it can. Each section is
 * first mended field by field against its schema, with values of a new record in place of those
 * that don't fit. Nodes, further devices, groups, scenes and schedules then pass one shared Sieve,
 * which drops and notes what their schema still refuses. Duplicates go only after that, so an
 * unreadable record can't displace a readable one with the same id. The decoder has the last word
 * on the whole and throws if an essential part is still wrong.
 */
import { Schema } from 'effect';
import isPlainObject from 'lodash/isPlainObject';
import mapValues from 'lodash/mapValues';
import partition from 'lodash/partition';
import pickBy from 'lodash/pickBy';
import uniqBy from 'lodash/uniqBy';
import { GENERIC_TYPE } from '@/catalogue/genericType';
import { customDarkColors } from '@/core/colors/customColors';
import { Logger } from '@/core/logger/Logger';
import { uuidFor } from '@/core/stdlib/uuid';
import { UNKNOWN_ORIENTATION } from '@/devices/families/enocean/commissionRecord';
import { emptyDevice } from '@/devices/model/record/emptyDevice';
import { decodeAddress } from '@/mesh/formats/addressText';
import { integerBetween, textLike } from '@/mesh/formats/boundedValues';
import { AppKeyJsonSchema, NetKeyJson } from '@/mesh/formats/configKeys';
import { MeshModelSchema } from '@/mesh/formats/configModel';
import { ElementJsonSchema } from '@/mesh/formats/configNode';
import { ProvisionerJsonSchema } from '@/mesh/formats/configProvisioner';
import {
  GroupAddressJson,
  KeyIndexJson,
  StandardUUIDJson,
  UnicastAddressJson,
} from '@/mesh/formats/configValues';
import { KvoDeviceJsonSchema, KvoDeviceModuleJsonSchema } from '@/mesh/formats/deviceRecord';
import { EnoceanTeachedIn } from '@/mesh/formats/deviceSettings';
import {
  ADDRESS_NAMES,
  GroupDeviceEntry,
  type GroupDeviceEntryJson,
  KvoGroupJsonSchema,
} from '@/mesh/formats/groupRecord';
import {
  decodeLinvoSync,
  KvoNetworkJsonSchema,
  LinvoSchema,
  type NetworkDocument,
} from '@/mesh/formats/networkDocument';
import { type KvoNodeJson, KvoNodeJsonSchema, KvoNodePropertiesJsonSchema } from '@/mesh/formats/nodeRecord';
import { TemperaturePresetDatabaseSchema } from '@/mesh/formats/presetsRecord';
import {
  KvoLightPresetJsonSchema,
  KvoPresetSceneJsonSchema,
  KvoSceneDeviceValuesJsonSchema,
  KvoSceneJsonSchema,
  KvoSimpleSceneJsonSchema,
} from '@/mesh/formats/sceneRecord';
import { ScheduleDatabaseSchema } from '@/mesh/formats/schedule';
import { defaultPresets } from '@/mesh/lights/lightPresets';
import { emptyNode } from '@/mesh/nodes/emptyNode';
import { emptyNetwork } from '../networks/emptyNetwork';
import { DEFAULT_ROOM_ICON } from '../networks/roomIcons';
import { emptyScene } from '../scenes/emptyScene';

const logger = new Logger('network:file');

type Json = Record<string, unknown>;
/**
 * Whatever exposes its fields, so that mend can judge them one by one.
 */
type Shape = { readonly fields: Schema.Struct.Fields };

/**
 * With this and listOf, a section that is missing, null or of the wrong type reads as an empty
 * one, so the code below needs no checks of its own.
 */
const recordOf = (value: unknown): Json => (isPlainObject(value) ? (value as Json) : {});
const listOf = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);
/**
 * Only tests a value and converts nothing, so what fits is passed on as it was.
 */
const fits = (schema: Schema.Constraint) => Schema.is(schema as Schema.Schema<unknown>);

/** Far more than anybody types. */
const LONGEST_NAME = 100;

/** One line, since names stand within questions, and must neither hide nor turn round what these say. */
const readName = (name: unknown): unknown =>
  typeof name === 'string'
    ? Array.from(name.replace(/[\s\u202A-\u202E\u2066-\u2069]/g, ' '))
        .slice(0, LONGEST_NAME)
        .join('')
    : name;

/** What doesn't fit is as in a new record, or missing if it may be. Fields that a new record lacks have to fit. */
const mend = ({ fields }: Shape, value: unknown, fresh: Json = {}): Json => {
  const record = recordOf(value);
  // Goes by the fields of the schema, not by those of the record, so anything the schema doesn't
  // know is dropped here.
  return mapValues(fields, (field, name) => {
    const isFitting = fits(field);
    // Names are cleaned before they are judged, so that the cleaned text is what stays. The cut
    // counts whole code points and can't split an emoji made of two units.
    const held = name === 'name' || name === 'meshName' ? readName(record[name]) : record[name];
    // There are three outcomes. A fitting value stays. One that doesn't fit gives way to the fresh
    // one, or to undefined if the field is optional. A required field without a fresh value keeps
    // its bad value on purpose, so that the schema refuses the record later: a group with the id 7
    // still has it when it reaches the Sieve.
    return isFitting(held) || !(name in fresh || isFitting(undefined)) ? held : fresh[name];
  });
};

/**
 * Keeps number and order of the entries. One that is no object at all becomes a record made of
 * fresh values, and it is up to the caller to drop what still doesn't fit.
 */
const mendEach = (shape: Shape, values: unknown, fresh?: Json): Json[] =>
  listOf(values).map((value) => mend(shape, value, fresh));

/**
 * Drops without a note, unlike the Sieve, and repairs nothing.
 */
const fitting = (schema: Schema.Constraint, values: unknown): unknown[] =>
  listOf(values).filter(fits(schema));

/** Something that nobody can make sense of. */
export interface LeftOut {
  kind: 'device' | 'group' | 'room' | 'all' | 'scene' | 'schedule';
  /**
   * Unchecked, since a bad id may be the very reason why the thing was left out.
   */
  id: unknown;
  /** Empty if it has none that people know. */
  name: string;
}

/** Each thing that nobody can make sense of costs itself alone, and is noted. */
class Sieve {
  readonly leftOut: LeftOut[] = [];

  readable(kind: LeftOut['kind'], schema: Schema.Constraint, things: readonly Json[]): Json[] {
    const [readable, others] = partition(things, fits(schema));
    for (const thing of others.map(recordOf)) {
      // A node means nothing to people, so a refused one is noted by its devices: one with two
      // devices gives two entries. Things without devices are noted themselves.
      const devices = listOf(thing.kvo_devices).map(recordOf);
      for (const { id, name } of devices.length > 0 ? devices : [thing])
        this.leftOut.push({
          kind: thing.type === 'room' || thing.type === 'all' ? thing.type : kind,
          id,
          name: typeof name === 'string' && thing.type !== 'all' ? name : '',
        });
    }
    return readable;
  }
}

/**
 * A network from a file, a code or the cloud, and what had to be left out. Other apps, earlier versions and people have
 * written there what this app never reads, and that must not cost anybody a home. Throws what makes no network.
 */
export function readNetwork(value: unknown): { network: NetworkDocument; leftOut: LeftOut[] } {
  const sieve = new Sieve();
  const document = recordOf(value);
  const { netKeys, appKeys, nodes, kvo_groups, kvo_scenes, kvo_schedules } = document;
  const { color_presets, temperature_presets } = recordOf(document.kvo_presets);
  // Setting meshUUID to undefined keeps a file without a proper one from getting a value of
  // emptyNetwork, so the decoder refuses it. Of the keys only the first counts, and a broken
  // second one does no harm. Nodes that are no list are handed on as they are, to be refused too,
  // whereas groups, scenes and schedules that are no list merely become empty.
  const network = decodeLinvoSync({
    ...mend(LinvoSchema, document, { ...emptyNetwork, meshUUID: undefined }),
    netKeys: mendEach(NetKeyJson, listOf(netKeys).slice(0, 1), newNetworkKey),
    appKeys: mendEach(AppKeyJsonSchema, listOf(appKeys).slice(0, 1), newApplicationKey),
    provisioners: fitting(ProvisionerJsonSchema, document.provisioners),
    nodes: Array.isArray(nodes) ? withOwnIds(readNodes(nodes, sieve)) : nodes,
    kvo_network: mend(KvoNetworkJsonSchema, document.kvo_network, emptyNetwork.kvo_network),
    kvo_groups: uniqBy(sieve.readable('group', KvoGroupJsonSchema, readGroups(kvo_groups)), 'id'),
    kvo_scenes: uniqBy(sieve.readable('scene', KvoSceneJsonSchema, readScenes(kvo_scenes)), 'id'),
    kvo_schedules: uniqBy(
      sieve.readable('schedule', ScheduleDatabaseSchema, readSchedules(kvo_schedules)),
      'id',
    ),
    kvo_presets: {
      color_presets: fitting(Schema.Struct({ hex: Color }), color_presets),
      temperature_presets: fitting(TemperaturePresetDatabaseSchema, temperature_presets),
    },
  });
  const { leftOut } = sieve;
  if (leftOut.length > 0) logger.error(`left out ${leftOut.length}`);
  return { network, leftOut };
}

function readNodes(values: readonly unknown[], sieve: Sieve): KvoNodeJson[] {
  const nodes = values.map((value) => readNode(value, sieve));
  // The Sieve has checked the nodes against the schema, which is what makes the cast hold. Of
  // several nodes with one UUID the first stays, and the others go without a note.
  return uniqBy(sieve.readable('device', KvoNodeJsonSchema, nodes) as KvoNodeJson[], 'UUID');
}

const readSchedules = (values: unknown) => mendEach(ScheduleDatabaseSchema, values, { name: '' });

/** Rooms, groups, scenes and lists know devices by their ids alone. */
function withOwnIds(nodes: readonly KvoNodeJson[]): KvoNodeJson[] {
  // Ids serve as keys of plain objects, such as deviceSettings, where '__proto__' or 'constructor'
  // would meet what each object inherits. They count as taken from the start.
  const taken = new Set(Object.getOwnPropertyNames(Object.prototype));
  // Asking also takes the id, so a second call for the same device would answer false. Call it
  // once for each.
  const isNew = ({ id }: { id: string }) => !taken.has(id) && taken.add(id);
  return nodes.map((node) => {
    const [first, ...parts] = node.kvo_devices;
    // A node can't do without its first device, so that one gets an id derived from the UUID of
    // the node if its own is taken. Further devices with a taken id are dropped. If the first
    // devices of two nodes share an id, the earlier node keeps it.
    const primary = isNew(first!) ? first! : { ...first!, id: uuidFor(node.UUID) };
    return { ...node, kvo_devices: [primary, ...parts.filter(isNew)] };
  });
}

/**
 * The unicast range of Bluetooth mesh, in which 0 means that no address is assigned.
 */
const ElementAddress = integerBetween(0x0001, 0x7fff);
const GroupAddress = integerBetween(0xc000, 0xfeff);
/** Counts the elements of the device. */
const ModuleId = integerBetween(0, 255);
const SceneNumber = integerBetween(0x0001, 0xffff);
/** With any other, no page could be drawn. */
const Color = textLike(/^#(?:[0-9A-F]{3}|[0-9A-F]{6})$/i, 'a colour');
/**
 * Narrower than the schema of the file: a colorToken has to be a name that customDarkColors knows.
 */
const LightPreset = Schema.Struct({
  ...KvoLightPresetJsonSchema.fields,
  colorToken: Schema.Literals(Object.keys(customDarkColors)),
});

/**
 * Neither this nor the application key below has a value for the key itself, which can't be made
 * up. Without a fitting one the network is refused.
 */
const newNetworkKey = { name: 'NetKey', index: 0, minSecurity: 'secure', phase: 0 };
const newApplicationKey = { name: 'App Key', index: 0, boundNetKey: 0 };

function readNode(value: unknown, sieve: Sieve): Json {
  const node = recordOf(value);
  const [first, ...others] = listOf(node.kvo_devices).map(recordOf);
  // The first string wins, so a first device without an id takes the UUID of its node. If there is
  // neither, id stays undefined.
  const id = [first?.id, node.UUID].find(fits(Schema.String));
  const type = [first?.type, recordOf(node.kvo_node).type].find(fits(Schema.String)) ?? GENERIC_TYPE;
  // Runs even if the node lists no devices, so each node gets a first one. An address outside the
  // unicast range has become null by then, which lets the address of the node take its place
  // below.
  const primary = readDevice({ ...first, id, type });
  // The node is a device, too, and answers where its first element is.
  if (primary.meshAddress === null && fits(UnicastAddressJson)(node.unicastAddress))
    primary.meshAddress = decodeAddress(String(node.unicastAddress));
  const fresh = { ...emptyNode('', String(primary.type), '', null, null), configComplete: true };
  // What follows the mended fields overrides them. Deriving the UUID from id and address keeps
  // nodes with unusable ones apart, which would otherwise be merged as duplicates. Further devices
  // are sieved singly, so a bad one costs only itself, while a bad first device costs the node.
  return {
    ...mend(KvoNodeJsonSchema, node, fresh),
    // Nobody knows what the device calls itself, but its key and address are here.
    UUID: fits(StandardUUIDJson)(node.UUID) ? node.UUID : uuidFor(`${id} ${node.unicastAddress}`),
    elements: listOf(node.elements).map(readElement),
    kvo_node: mend(KvoNodePropertiesJsonSchema, node.kvo_node, { ...fresh.kvo_node }),
    kvo_devices: [primary, ...sieve.readable('device', KvoDeviceJsonSchema, others.map(readDevice))],
  };
}

function readElement(value: unknown, index: number): Json {
  const element = recordOf(value);
  const models = listOf(element.models).map((model) => {
    const { subscribe, bind } = recordOf(model);
    // Filtered entry by entry before the model is judged, so one bad address or key index doesn't
    // cost the model its whole list.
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
  // There is no id here, because nothing could tell which element is meant. A module without a
  // proper one is filtered out below.
  const newModule = {
    icon: '',
    target: null,
    current: null,
    sceneIdList: null,
    publishRetransmitCount: null,
    publishRetransmitIntervalSteps: null,
  };
  // Modules that are no list become null, while a missing enoceanTeachedInList becomes an empty
  // one. A bottomLeft that doesn't fit, such as 9 in the test, turns into UNKNOWN_ORIENTATION and
  // the rest of the entry stays.
  return mend(
    KvoDeviceJsonSchema,
    {
      ...device,
      meshAddress: fits(ElementAddress)(meshAddress) ? meshAddress : null,
      modules: Array.isArray(modules)
        ? mendEach(KvoDeviceModuleJsonSchema, modules, newModule).filter(({ id }) => fits(ModuleId)(id))
        : null,
      enoceanTeachedInList: mendEach(EnoceanTeachedIn, enoceanTeachedInList, {
        bottomLeft: UNKNOWN_ORIENTATION,
      }),
    },
    { ...emptyDevice, icon: '' },
  );
}

/** Groups and scenes without the numbers by which devices know them get free ones, which no device has heard of. */
const newNumbers = (first: number, taken: readonly unknown[]) => {
  // The returned function remembers what it has given out, so one must serve all records of a
  // file. Starting at 0xc001 with 0xc001 and 0xc003 taken, it gives 0xc002 and then 0xc004.
  const used = new Set(taken);
  let next = first;
  return () => {
    while (used.has(next)) next += 1;
    used.add(next);
    return next;
  };
};

/**
 * Marks an entry as still to be sent, whatever its status in the file, since the device can't know
 * the new number.
 */
const untold = (entry: unknown): Json => ({ ...recordOf(entry), status: 'pending' });

function readGroups(values: unknown): Json[] {
  const groups = listOf(values).map(recordOf);
  const addressesOf = (group: Json) => ADDRESS_NAMES.map((name) => group[name]);
  // Addresses of all groups are gathered before the first gets a new one, so none is handed out
  // that a later group already uses.
  const newAddress = newNumbers(0xc001, groups.flatMap(addressesOf));
  return groups.map((group) => {
    // Mending comes before the comparison: an entry without a moduleId gets null and so counts as
    // the same as one of that device that says null.
    const deviceEntries = uniqBy(
      fitting(
        GroupDeviceEntry,
        mendEach(GroupDeviceEntry, group.deviceEntries, { moduleId: null, status: 'pending' }),
      ) as GroupDeviceEntryJson[],
      ({ deviceId, moduleId }) => `${deviceId} ${moduleId}`,
    );
    const fresh = { name: '', icon: DEFAULT_ROOM_ICON, isFavorite: false };
    // The addresses of a group stand or fall together. One outside the range, such as a
    // multicastAddress of 0, replaces all of them, and then each entry has to become pending.
    if (addressesOf(group).every(fits(GroupAddress)))
      return mend(KvoGroupJsonSchema, { ...group, deviceEntries }, fresh);
    const addresses = Object.fromEntries(ADDRESS_NAMES.map((name) => [name, newAddress()]));
    const changed = { ...group, ...addresses, deviceEntries: deviceEntries.map(untold) };
    return mend(KvoGroupJsonSchema, changed, fresh);
  });
}

function readScenes(values: unknown): Json[] {
  const scenes = listOf(values).map(recordOf);
  const newNumber = newNumbers(
    1,
    scenes.map(({ sceneNumber }) => sceneNumber),
  );
  return scenes.map((scene) => {
    const shape = scene.kind === 'preset' ? KvoPresetSceneJsonSchema : KvoSimpleSceneJsonSchema;
    // Settings of a device that don't fit are dropped one by one, and the scene keeps those of the
    // others.
    const known = pickBy(recordOf(scene.deviceSettings), fits(KvoSceneDeviceValuesJsonSchema.value));
    const color = fits(Color)(scene.color) ? scene.color : emptyScene.color;
    // The name of the scene stands in only if the preset has none at all; a null counts as a name
    // and finds no usual preset.
    const { name = scene.name } = recordOf(scene.lightPreset);
    const usual = defaultPresets.find((preset) => preset.name === name);
    // Bad values come from the usual preset of that name, so a hue of 'red' turns into its hue.
    // Without such a preset there is nothing to fill in.
    const lightPreset = mend(LightPreset, scene.lightPreset, { ...usual });
    // A usable number keeps the statuses as they are. Otherwise the scene gets a free one and its
    // devices become pending: with 0 and 2 in the file, the scene with 0 gets 1.
    const numbers = fits(SceneNumber)(scene.sceneNumber)
      ? { deviceSettings: known }
      : { sceneNumber: newNumber(), deviceSettings: mapValues(known, untold) };
    return mend(shape, { ...scene, color, lightPreset, ...numbers }, emptyScene);
  });
}
