/*
 * Builds the new group records: one for all actuators, one for each former group and one for each
 * room. It runs on nodes that are already migrated, because rooms find their members by the roomId
 * of the device records. Every record needs four multicast addresses; valid ones of former groups
 * are kept, and a shared counter hands out the rest. Rooms draw from that counter first, then
 * groups, then the group of all devices, so another order of these steps gives other addresses.
 */
import { Schema } from 'effect';
import { isActuator } from '@/catalogue/deviceTypes';
import { integerBetween } from '../formats/boundedValues';
import { ADDRESS_NAMES, type GroupDeviceEntryJson, type KvoGroupJson } from '../formats/groupRecord';
import type { KvoNodeJsonSchema } from '../formats/nodeRecord';
import type { LegacyGroup, LegacyRoom } from './LegacyNetwork';
import { type IdMaker, isEqualCaseInsensitive, migrateUUID } from './legacyValues';
import { lagacyDefaultRoomId } from './migrateDevicesToNodes';
import { migrateIcon } from './migrateIcon';
import { addSuffixToDuplicates, deduplicateNames } from './uniqueNames';

interface LegacyHome {
  groups: readonly LegacyGroup[];
  rooms: readonly LegacyRoom[];
  nodes: readonly (typeof KvoNodeJsonSchema.Encoded)[];
  defaultRoomId: string;
  /** Follows the name of a group that is called like a room. */
  groupSuffix: string;
  idOf: IdMaker;
}

/**
 * Fresh addresses wrap round to this one, while 0xC000 is still accepted from a former group.
 */
const FIRST_ADDRESS = 0xc001;
const LAST_ADDRESS = 0xfeff;
const isGroupAddress = Schema.is(integerBetween(0xc000, LAST_ADDRESS));

const STATUSES = ['completed', 'deleting', 'pending'] as const;

/** The group of all devices, the groups, the rooms. */
export function migrateGroupsAndRooms(home: LegacyHome): KvoGroupJson[] {
  const { groups, nodes, defaultRoomId, groupSuffix, idOf } = home;
  const devices = nodes.flatMap((node) => node.kvo_devices);
  // Collected from all groups before any address is handed out, so a fresh one can't collide with
  // a group that is converted later.
  const used = new Set(
    groups.flatMap((group) => ADDRESS_NAMES.map((name) => group[name])).filter(isGroupAddress),
  );
  // Counting starts above the highest address in use. If none is, the first room gets 0xC002 to
  // 0xC005 and the next one goes on at 0xC006.
  let last = Math.max(FIRST_ADDRESS, ...used);
  const nextAddress = () => {
    // After 0xFEFF it goes on at 0xC001 and skips what former groups hold.
    do last = last < LAST_ADDRESS ? last + 1 : FIRST_ADDRESS;
    while (used.has(last));
    return last;
  };
  // Called without a group, it draws four fresh addresses.
  const addressesOf = (group: Partial<LegacyGroup> = {}) => {
    const [first, second, third, fourth] = ADDRESS_NAMES.map((name) => {
      const address = group[name];
      return isGroupAddress(address) ? address : nextAddress();
    });
    return {
      multicastAddress: first!,
      multicastAddress2: second!,
      multicastAddress3: third!,
      multicastAddress4: fourth!,
    };
  };

  const rooms = roomsOf(home).map(
    (room): KvoGroupJson => ({
      name: room.name,
      id: migrateUUID(room.id),
      icon: migrateIcon(room.icon),
      ...addressesOf(),
      type: 'room',
      isFavorite: false,
      deviceEntries: devices
        .filter(({ roomId }) => roomId && isEqualCaseInsensitive(roomId, room.id))
        .map(({ id }) => joining(id)),
    }),
  );
  const roomNames = rooms.map(({ name }) => name);
  // The suffix comes first, so that deduplicateNames sees the names as they are after it.
  const named = deduplicateNames(addSuffixToDuplicates(groups, roomNames, groupSuffix));
  // Entries keep a known status; an unknown or missing one counts as 'completed', unlike the
  // entries made for rooms.
  const others = named.map(
    (group): KvoGroupJson => ({
      name: group.name,
      id: migrateUUID(group.id),
      icon: migrateIcon(group.icon),
      ...addressesOf(group),
      type: 'group',
      isFavorite: false,
      deviceEntries: (group.deviceEntries ?? []).map(({ deviceId, moduleId = null, status }) => ({
        deviceId,
        moduleId,
        status: STATUSES.find((known) => known === status) ?? 'completed',
      })),
    }),
  );
  const all: KvoGroupJson = {
    name: 'KVO_Internal_All',
    id: idOf('all devices'),
    icon: 'rooms/defaultroom',
    ...addressesOf(),
    type: 'all',
    isFavorite: false,
    deviceEntries: devices.filter(({ type }) => isActuator(type)).map(({ id }) => joining(id)),
  };
  return [all, ...others, ...rooms];

  function roomsOf({ rooms: legacyRooms }: LegacyHome): LegacyRoom[] {
    // The former default room takes the new id here, the one that devices without another room
    // carry.
    const migrated = deduplicateNames(
      legacyRooms.map((room) =>
        isEqualCaseInsensitive(room.id, lagacyDefaultRoomId) ? { ...room, id: defaultRoomId } : room,
      ),
    );
    const hasDefault = migrated.some(({ id }) => id === defaultRoomId);
    // Devices may point to the default room even if the old network didn't list it, so it is
    // added, with an empty name.
    return hasDefault ? migrated : [...migrated, { id: defaultRoomId, name: '' }];
  }
}

/** The device still has to be configured for the group. */
const joining = (deviceId: string): GroupDeviceEntryJson => ({ deviceId, moduleId: null, status: 'pending' });
