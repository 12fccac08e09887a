import compact from 'lodash/compact';
import isEqual from 'lodash/isEqual';
import keyBy from 'lodash/keyBy';
import union from 'lodash/union';
import uniqBy from 'lodash/uniqBy';
import uniqWith from 'lodash/uniqWith';
import type { TypePredicate } from '@/catalogue/deviceTypes';
import { v4 } from '@/core/stdlib/uuid';
import { deviceSettings, type SettingName, settingOf } from '@/devices/parts/settings/deviceSettings';
import type { KvoDeviceJson, KvoDeviceModuleJson } from '@/mesh/formats/deviceRecord';
import type { GroupDeviceEntryJson, KvoGroupJson } from '@/mesh/formats/groupRecord';
import type { NetworkDocument } from '@/mesh/formats/networkDocument';
import type { KvoSceneDeviceValues, KvoSceneJson } from '@/mesh/formats/sceneRecord';
import {
  isGroupScheduleTarget,
  type KvoMeshScheduleData,
  KvoMeshScheduleIdSchema,
  type ScheduleDatabase,
} from '@/mesh/formats/schedule';
import { withoutAction } from '@/mesh/formats/scheduleRegister';
import { isSameMember, lastingIdOf, type NodeJson } from './compareNetworks';

type Registers = NonNullable<KvoDeviceJson['scheduleData']>['scheduleRegisters'];

interface ToldSetting {
  /** The one that it goes by, and what belongs to it. */
  fields: [keyof KvoDeviceJson, ...(keyof KvoDeviceJson)[]];
  isFor?: TypePredicate;
}

const TOLD: readonly ToldSetting[] = [
  { fields: ['powerManagementDefault', 'powerManagementDefaultValue'] },
  ...(Object.keys(deviceSettings) as SettingName[])
    .filter((name) => settingOf(name).write)
    .map((name): ToldSetting => ({ fields: [name], isFor: settingOf(name).isFor })),
];

/** What one phone says of the devices. */
const accountOf = (network: NetworkDocument) => ({
  nodes: new Map(network.nodes.map((node) => [lastingIdOf(node), node])),
  devices: keyBy(
    network.nodes.flatMap(({ kvo_devices }) => kvo_devices),
    'id',
  ),
  groups: keyBy(network.kvo_groups, 'id'),
  scenes: keyBy(network.kvo_scenes, 'id'),
  /** By the ids under which devices hold them. */
  entries: new Map(network.kvo_schedules.flatMap(entriesOf).map((entry) => [entry.id, entry])),
  deletedScenes: new Set(network.kvo_network.deletedSceneNumbers),
});

type Account = ReturnType<typeof accountOf>;

/**
 * A network that this phone takes over from another one. Both have told the devices things that the other doesn't know,
 * so what these hold is certain only where both say the same: all else is noted as not confirmed, and what nobody wants
 * any more as still to be taken away.
 *
 * A successor was made by somebody who knew all that the first phone has told them. It alone is believed where people would
 * have to see to it themselves: what buttons do, and which lamps have a scene.
 */
export function withOpenWork(
  network: NetworkDocument,
  phones: readonly NetworkDocument[],
  isSuccessor = false,
): NetworkDocument {
  const accounts = phones.map(accountOf);
  const own = accountOf(network);
  const witnesses = new Map<string, Account[]>();
  /** The same of what people would have to see to. */
  const believed = new Map<string, Account[]>();
  const nodes = network.nodes.map((node) => {
    // Whoever knows it elsewhere knows it from before it came back.
    const those = accounts.filter(({ nodes: known }) => {
      const same = known.get(lastingIdOf(node));
      return same && isSameMember(same, node);
    });
    // Of a device that the successor lacks, the first phone tells.
    const latest = isSuccessor ? those.slice(-1) : those;
    for (const { id } of node.kvo_devices) {
      witnesses.set(id, those);
      believed.set(id, latest);
    }
    return {
      ...withAllTold(node, those),
      kvo_devices: node.kvo_devices.map((device) => ({
        ...device,
        openSettings: openSettings(device, those),
        modules: device.modules?.map((module) => openModule(device.id, module, latest)) ?? null,
        scheduleData: openRegisters(device, own, those),
      })),
    };
  });
  const held = new Set(
    nodes.flatMap(({ kvo_devices }) =>
      kvo_devices.flatMap(({ scheduleData }) =>
        (scheduleData?.scheduleRegisters ?? []).map(({ meshScheduleId }) => meshScheduleId),
      ),
    ),
  );
  const left = <Item extends { id: string }>(items: (phone: NetworkDocument) => readonly Item[]) =>
    uniqBy([network, ...phones].flatMap(items), 'id').slice(items(network).length);
  const leftScenes = left(({ kvo_scenes }) => kvo_scenes)
    .map((scene) => openScene(scene, {}, witnesses))
    .filter(({ deviceSettings }) => Object.keys(deviceSettings).length > 0);
  return {
    ...network,
    nodes,
    kvo_network: {
      ...network.kvo_network,
      deletedSceneNumbers: union(
        network.kvo_network.deletedSceneNumbers,
        leftScenes.map(({ sceneNumber }) => sceneNumber),
      ),
    },
    kvo_groups: network.kvo_groups.map((group) => openGroup(group, witnesses)),
    kvo_scenes: [
      ...network.kvo_scenes.map((scene) => openScene(scene, scene.deviceSettings, believed)),
      ...leftScenes,
    ],
    kvo_schedules: [
      ...network.kvo_schedules,
      ...left(({ kvo_schedules }) => kvo_schedules)
        .filter((schedule) => entriesOf(schedule).some(({ id }) => held.has(id)))
        .map((schedule): ScheduleDatabase => ({ ...schedule, state: 'deleting' })),
    ],
  };
}

export function entriesOf({ target }: ScheduleDatabase): KvoMeshScheduleData[] {
  return isGroupScheduleTarget(target) && target.end ? [target.start, target.end] : [target.start];
}

/** It may listen and talk to all that one of the phones has told it. What it shouldn't is cleared when it is reached. */
const withAllTold = (node: NodeJson, witnesses: readonly Account[]): NodeJson => ({
  ...node,
  elements: node.elements.map((element) => ({
    ...element,
    models: element.models.map((model) => {
      const told = witnesses.flatMap(
        ({ nodes }) =>
          nodes
            .get(lastingIdOf(node))
            ?.elements.find(({ index }) => index === element.index)
            ?.models.find(({ modelId }) => modelId === model.modelId) ?? [],
      );
      const publish = model.publish ?? told.find((other) => other.publish)?.publish;
      const subscribe = union(model.subscribe, ...told.map((other) => other.subscribe));
      return { ...model, subscribe, ...(publish && { publish }) };
    }),
  })),
});

function openGroup(group: KvoGroupJson, witnesses: ReadonlyMap<string, Account[]>): KvoGroupJson {
  const deviceEntries = [...group.deviceEntries];
  for (const [id, accounts] of witnesses) {
    const isOfDevice = ({ deviceId }: GroupDeviceEntryJson) => deviceId === id;
    const index = deviceEntries.findIndex(isOfDevice);
    const wanted = deviceEntries[index];
    const told = accounts.map(({ groups }) => groups[group.id]?.deviceEntries.find(isOfDevice));
    const entry = wanted ?? told.find((one) => one !== undefined);
    if (!entry || told.every((one) => one?.status === wanted?.status)) continue;
    // Nobody leaves the group of all devices: who has joined it with one phone belongs to it.
    const isHeld = group.type === 'all' && told.some((one) => one?.status === 'completed');
    const openStatus = wanted && wanted.status !== 'deleting' ? 'pending' : 'deleting';
    const status = isHeld ? 'completed' : openStatus;
    deviceEntries.splice(index < 0 ? deviceEntries.length : index, 1, { ...entry, status });
  }
  return { ...group, deviceEntries };
}

/** A phone that never knew the scene has told nobody of it. One that has deleted it has had all forget it. */
function openScene<Scene extends KvoSceneJson>(
  scene: Scene,
  wanted: KvoSceneDeviceValues,
  witnesses: ReadonlyMap<string, Account[]>,
): Scene {
  const deviceSettings = { ...wanted };
  for (const [id, accounts] of witnesses) {
    const told = accounts.flatMap(({ scenes: { [scene.id]: known }, deletedScenes }) =>
      known || deletedScenes.has(scene.sceneNumber) ? [known?.deviceSettings[id]] : [],
    );
    const setting = wanted[id] ?? told.find((one) => one !== undefined);
    const isCertain = told.length > 0 && told.every((one) => isEqual(one, wanted[id]));
    if (!setting || isCertain) continue;
    const isWanted = wanted[id] && setting.status !== 'deleting';
    deviceSettings[id] = { ...setting, status: isWanted ? 'pending' : 'deleting' };
  }
  return { ...scene, deviceSettings };
}

/** What each phone says for sure that the device has, it has. */
function openSettings(device: KvoDeviceJson, witnesses: readonly Account[]): string[] | undefined {
  const told = witnesses.flatMap(({ devices }) => devices[device.id] ?? []);
  const open = TOLD.filter(({ isFor }) => isFor?.(device.type) ?? true).filter(({ fields }) =>
    told.some(
      (other) =>
        other.openSettings?.includes(fields[0]) ||
        fields.some((field) => !isEqual(other[field] ?? null, device[field] ?? null)),
    ),
  );
  return open.length > 0 ? open.map(({ fields: [name] }) => name) : undefined;
}

function openModule(
  deviceId: string,
  module: KvoDeviceModuleJson,
  witnesses: readonly Account[],
): KvoDeviceModuleJson {
  const told = witnesses.flatMap(
    (account) => account.devices[deviceId]?.modules?.find(({ id }) => id === module.id) ?? [],
  );
  const [first, ...others] = told.map(({ current, unconfirmed, sceneIdList }) => [
    current,
    unconfirmed,
    sceneIdList,
  ]);
  if (others.every((other) => isEqual(other, first))) return module;
  const held = uniqWith(
    told.flatMap(({ current, unconfirmed }) => [current, unconfirmed ?? null]),
    isEqual,
  ).filter((target) => target !== null);
  const unconfirmed = held.pop() ?? module.target ?? undefined;
  return { ...module, current: held.pop() ?? null, unconfirmed };
}

function openRegisters(
  { id, scheduleData }: KvoDeviceJson,
  own: Account,
  witnesses: readonly Account[],
): KvoDeviceJson['scheduleData'] {
  const told = witnesses.map((account) => ({ account, data: account.devices[id]?.scheduleData }));
  const registers: Registers = scheduleData?.scheduleRegisters ?? [];
  const wanted = registers.map((register) => {
    const { index, meshScheduleId, state } = register;
    const isConfirmed = told.every(
      ({ account, data }) =>
        data?.scheduleRegisters.some((other) => isSameRegister(other, register)) &&
        isEqual(account.entries.get(meshScheduleId), own.entries.get(meshScheduleId)),
    );
    if (isConfirmed) return register;
    const openState = state === 'clearing' ? state : ('setting' as const);
    return { index, meshScheduleId, state: openState, held: heldAt(index, told) };
  });
  const taken = new Set(wanted.map(({ index }) => index));
  const ids = new Set(wanted.map(({ meshScheduleId }) => meshScheduleId));
  const rest = uniqBy(
    told.flatMap(({ data }) => data?.scheduleRegisters ?? []),
    'index',
  ).filter(({ index }) => !taken.has(index));
  if (!scheduleData && rest.length === 0) return null;
  return {
    conflictingSchedules: [],
    ...scheduleData,
    scheduleModelsBound: told.every(({ data }) => data?.scheduleModelsBound),
    scheduleRegisters: [
      ...wanted,
      ...rest.map(({ index, meshScheduleId }) => ({
        index,
        // The schedule has another register by now.
        meshScheduleId: ids.has(meshScheduleId) ? KvoMeshScheduleIdSchema.make(v4()) : meshScheduleId,
        state: 'clearing' as const,
        held: heldAt(index, told),
      })),
    ],
  };
}

/** What is "set" is as the schedule says, whether or not a phone has noted that, too. */
const isSameRegister = (one: Registers[number], other: Registers[number]): boolean =>
  isEqual(one, other) ||
  (one.state === 'set' &&
    other.state === 'set' &&
    one.index === other.index &&
    one.meshScheduleId === other.meshScheduleId);

/**
 * All that the phones may have written to the register, and that it may be empty if one of them has given it back.
 * Nothing if one of them doesn't know.
 */
function heldAt(
  index: number,
  told: readonly { account: Account; data?: KvoDeviceJson['scheduleData'] }[],
): Registers[number]['held'] {
  const contents = told.flatMap(({ account, data }) =>
    (data?.scheduleRegisters ?? [])
      .filter((register) => register.index === index)
      .map(({ state, held, meshScheduleId }) => {
        const entry = account.entries.get(meshScheduleId);
        return state === 'set' && entry ? [entry.scheduleRegister] : held;
      }),
  );
  if (contents.includes(undefined)) return undefined;
  const held = uniqWith(compact(contents).flat(), isEqual);
  return contents.length < told.length ? [...held, ...held.slice(0, 1).map(withoutAction)] : held;
}
