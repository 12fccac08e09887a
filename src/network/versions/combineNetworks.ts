/*
 * Merges two versions of a network into one document, with the other version as the base and
 * additions from the known one. What is missing there is worked out and renamed first, then nodes
 * are merged, then groups and scenes get the entries of the added devices. Rooms are read from the
 * merged nodes, so that step has to follow theirs. For a device that both versions have, gaps in
 * its settings are filled and its schedule registers are shared out again. New objects are built
 * throughout, and neither input is changed.
 */
import isEqual from 'lodash/isEqual';
import isNil from 'lodash/isNil';
import pick from 'lodash/pick';
import pickBy from 'lodash/pickBy';
import unionWith from 'lodash/unionWith';
import { changeChoice } from '@/devices/parts/controls/sceneChoice';
import { deviceSettings, type SettingName } from '@/devices/parts/settings/deviceSettings';
import type { KvoDeviceJson } from '@/mesh/formats/deviceRecord';
import type { ScheduleRegisterIndex } from '@/mesh/formats/deviceSchedule';
import type { KvoGroupJson } from '@/mesh/formats/groupRecord';
import type { NetworkDocument } from '@/mesh/formats/networkDocument';
import type { MeshScheduleId } from '@/mesh/formats/schedule';
import { scheduleRegisterCount } from '@/mesh/formats/scheduleRegister';
import { deduplicateNames } from '@/mesh/migration/uniqueNames';
import { devicesIn, lastingIdOf, type NodeJson, onlyIn } from './compareNetworks';
import { entriesOf } from './openWork';

/**
 * The other network, with what only the known one has. In everything else the other one is right, and keeps its names:
 * what is added gets a number if it is called like something there.
 */
export function combineNetworks(known: NetworkDocument, other: NetworkDocument): NetworkDocument {
  const missing = withFreeNames(onlyIn(known, other), other);
  // Covers new parts of nodes that both have as well as the devices of missing nodes. Group
  // entries and scene settings are carried over for these ids alone, so a device that both know
  // isn't put back into a group from which the other network has removed it.
  const missingDevices = new Set(
    [...missing.parts, ...missing.nodes.flatMap(({ kvo_devices }) => kvo_devices)].map(({ id }) => id),
  );
  // The entry ids of each known schedule stay together, because combineRegisters has to find the
  // rest of a schedule when one entry has no room.
  const schedules = known.kvo_schedules.map((schedule) => entriesOf(schedule).map(({ id }) => id));
  const nodes = other.nodes.map((node) => {
    // Matched by the lasting id, so a device that has joined again under a new UUID still finds
    // its former record.
    const former = known.nodes.find((before) => lastingIdOf(before) === lastingIdOf(node));
    const parts = missing.parts.filter(({ id }) => former?.kvo_devices.some((part) => part.id === id));
    return former ? combineNodes(node, former, parts, schedules) : node;
  });
  // Built from the merged nodes, so added parts are in it. Devices of missing nodes aren't, which
  // is why isMember looks at missingDevices first. If a room that only the known network has lists
  // a lamp that the other one puts in the kitchen, the lamp is dropped from that room's entries.
  const rooms = new Map(
    nodes.flatMap(({ kvo_devices }) => kvo_devices.map(({ id, roomId }) => [id, roomId])),
  );
  // A device is in one room, and the other network knows in which.
  const isMember = ({ id, type }: KvoGroupJson, deviceId: string) =>
    type !== 'room' || missingDevices.has(deviceId) || rooms.get(deviceId) === id;
  // onlyIn doesn't deal with presets. They are compared by value here: the other network's come
  // first, and a known one is added unless an equal one is there.
  const { color_presets, temperature_presets } = other.kvo_presets;
  return {
    ...other,
    nodes: [...nodes, ...missing.nodes],
    kvo_groups: [
      ...other.kvo_groups.map((group) => {
        const former = known.kvo_groups.find(({ id }) => id === group.id)?.deviceEntries ?? [];
        const added = former.filter(({ deviceId }) => missingDevices.has(deviceId));
        return { ...group, deviceEntries: [...group.deviceEntries, ...added] };
      }),
      ...missing.groups.map((group) => ({
        ...group,
        deviceEntries: group.deviceEntries.filter(({ deviceId }) => isMember(group, deviceId)),
      })),
    ],
    kvo_scenes: [
      ...other.kvo_scenes.map((scene) => {
        const former = known.kvo_scenes.find(({ id }) => id === scene.id)?.deviceSettings ?? {};
        const added = Object.entries(former).filter(([deviceId]) => missingDevices.has(deviceId));
        return { ...scene, deviceSettings: { ...scene.deviceSettings, ...Object.fromEntries(added) } };
      }),
      ...missing.scenes,
    ],
    kvo_schedules: [...other.kvo_schedules, ...missing.schedules],
    kvo_presets: {
      color_presets: unionWith(color_presets, known.kvo_presets.color_presets, isEqual),
      temperature_presets: unionWith(temperature_presets, known.kvo_presets.temperature_presets, isEqual),
    },
  };
}

type Missing = ReturnType<typeof onlyIn>;
/** Of one schedule. */
type Entries = readonly MeshScheduleId[];

function withFreeNames(missing: Missing, other: NetworkDocument): Missing {
  const { nodes, parts, groups, scenes, schedules } = missing;
  // Nodes and parts are numbered in one go, so that two added devices can't end up with the same
  // name. The map then brings each renamed device back to its place by id.
  const devices = numbered([...devicesIn(missing), ...parts], devicesIn(other));
  const named = new Map(devices.map((device) => [device.id, device]));
  return {
    nodes: nodes.map((node) => ({
      ...node,
      kvo_devices: node.kvo_devices.map((device) => named.get(device.id) ?? device),
    })),
    parts: parts.map((part) => named.get(part.id) ?? part),
    groups: numbered(groups, other.kvo_groups),
    scenes: numbered(scenes, other.kvo_scenes),
    schedules: numbered(schedules, other.kvo_schedules),
  };
}

/** Nobody could tell two of one name apart. Some rooms have none. */
const numbered = <Item extends { name: string }>(
  items: readonly Item[],
  others: readonly { name: string }[],
): Item[] =>
  deduplicateNames([...others, ...items])
    .slice(others.length)
    .map(({ name }, index) => ({ ...items[index]!, ...(items[index]!.name && { name }) }));

const combineNodes = (
  node: NodeJson,
  former: NodeJson,
  parts: readonly KvoDeviceJson[],
  schedules: readonly Entries[],
): NodeJson => ({
  ...node,
  kvo_devices: [
    ...node.kvo_devices.map((device) => {
      // Choices are filled in before the registers, since combineRegisters spreads the device it
      // is given and so keeps them.
      const before = former.kvo_devices.find(({ id }) => id === device.id);
      return before ? combineRegisters(withChoices(device, before), before, schedules) : device;
    }),
    ...parts,
  ],
});

/** What its buttons are for, and its settings, where the other network has none. */
const withChoices = (device: KvoDeviceJson, former: KvoDeviceJson): KvoDeviceJson => ({
  ...device,
  modules:
    device.modules?.map((module) => {
      // Where both have modules, one that only the former record has isn't added. Its list is used
      // as a whole if the device has none.
      const before = former.modules?.find(({ id }) => id === module.id);
      return {
        ...module,
        target: module.target ?? before?.target ?? null,
        sceneIdList: module.sceneIdList ?? before?.sceneIdList ?? null,
        sceneChoice:
          changeChoice(module.sceneChoice, (number) => number) ??
          // Without what the remote does by now.
          changeChoice(before?.sceneChoice, (number, button) =>
            number === module.sceneIdList?.[button] ? null : number,
          ),
      };
    }) ?? former.modules,
  ...pickBy(
    pick(former, Object.keys(deviceSettings)),
    (_, name) => isNil(device[name as SettingName]) || isEqual(device[name as SettingName], []),
  ),
});

/**
 * Where both phones have used the same register, nobody knows whose schedule it holds: both are written again. If there
 * isn't room for all of a schedule, the device is to forget the rest of it, too: it would turn on a light, and never off.
 */
function combineRegisters(
  device: KvoDeviceJson,
  { scheduleData: former }: KvoDeviceJson,
  schedules: readonly Entries[],
): KvoDeviceJson {
  const { scheduleData } = device;
  // With registers on one side at most there is nothing to settle, and whichever exists is kept.
  if (!scheduleData || !former) return { ...device, scheduleData: scheduleData ?? former };
  const registers = new Map(scheduleData.scheduleRegisters.map((register) => [register.index, register]));
  const left: MeshScheduleId[] = [];
  const known = new Set(scheduleData.scheduleRegisters.map(({ meshScheduleId }) => meshScheduleId));
  // An entry that the other network holds in any register stays where that one has it, even if the
  // known network used a different index.
  const added = former.scheduleRegisters.filter(({ meshScheduleId }) => !known.has(meshScheduleId));
  // Has to be worked out before the loop below fills the map, or every added entry would seem to
  // have lost its register.
  const homeless = added.filter(({ index }) => registers.has(index));
  for (const register of added) {
    const rival = registers.get(register.index);
    registers.set(register.index, rival ? { ...rival, state: 'setting', held: undefined } : register);
  }
  // Runs once the other added entries have their own index, so none of those is taken. Say the
  // other network has a morning entry in 0, and the known one an "on" entry in 0 and an "off"
  // entry in 1. Morning stays in 0 and is set again, "off" keeps 1, and "on" moves to 2 if that is
  // the first free one.
  for (const { meshScheduleId } of homeless) {
    const index = allRegisters.find((free) => !registers.has(free));
    // Compared with undefined because register 0 is a valid find.
    if (index === undefined) left.push(meshScheduleId);
    else registers.set(index, { index, meshScheduleId, state: 'setting' });
  }
  // If "on" found no room, "off" of the same schedule is in this set too and its register turns to
  // clearing, while "on" alone is added to the conflicting schedules.
  const incomplete = new Set(schedules.filter((entries) => entries.some((id) => left.includes(id))).flat());
  return {
    ...device,
    scheduleData: {
      ...scheduleData,
      scheduleRegisters: [...registers.values()].map((register) =>
        incomplete.has(register.meshScheduleId) ? { ...register, state: 'clearing' } : register,
      ),
      conflictingSchedules: [...scheduleData.conflictingSchedules, ...left],
    },
  };
}

/**
 * Ascending from 0, so the search for a free register finds the lowest.
 */
const allRegisters = Array.from(
  { length: scheduleRegisterCount },
  (_, index) => index as ScheduleRegisterIndex,
);
