import { Schema } from 'effect';
import { impliedBy } from './impliedBy';

/** Whether the devices hold a membership or setting already; the other two still have to be written. */
export const DeviceEntryStatus = Schema.Literals(['completed', 'deleting', 'pending']);
export type DeviceEntryStatus = typeof DeviceEntryStatus.Type;

export const GroupDeviceEntry = Schema.Struct({
  deviceId: Schema.String,
  /** Set when a module of the device is the member, not the device itself. */
  moduleId: Schema.NullOr(Schema.Finite),
  status: DeviceEntryStatus,
});
export type GroupDeviceEntryJson = typeof GroupDeviceEntry.Type;

/** A group or a room. "all" is the one group of all actuators. */
export const KvoGroupJsonSchema = Schema.Struct({
  id: Schema.String,
  type: Schema.Literals(['all', 'group', 'room']),
  name: Schema.String,
  icon: Schema.String,
  isFavorite: Schema.Boolean,
  /** On/off, level and lightness. */
  multicastAddress: Schema.Finite,
  /** Colour temperature. */
  multicastAddress2: Schema.Finite,
  /** Hue. */
  multicastAddress3: Schema.Finite,
  /** Saturation. */
  multicastAddress4: Schema.Finite,
  deviceEntries: Schema.Array(GroupDeviceEntry),
  /** Somebody has deleted it, and it goes as soon as its devices have left. */
  isToBeDeleted: Schema.optional(Schema.Boolean),
});
export type KvoGroupJson = typeof KvoGroupJsonSchema.Type;

/** Without a mark, what all devices are to leave is being deleted. */
export const impliedDeletion = (
  isToBeDeleted: boolean | undefined,
  members: readonly { status: DeviceEntryStatus }[],
) =>
  isToBeDeleted === undefined && members.length > 0 && members.every(({ status }) => status === 'deleting')
    ? { isToBeDeleted: true }
    : undefined;

/** A room is left by all when its devices move, too. */
export const StoredGroup = KvoGroupJsonSchema.pipe(
  Schema.decode(
    impliedBy<KvoGroupJson>(
      ({ type, isToBeDeleted, deviceEntries }) =>
        type === 'group' ? impliedDeletion(isToBeDeleted, deviceEntries) : undefined,
      { isToBeDeleted: false },
    ),
  ),
);

/** Under which a group record has its addresses. */
export const ADDRESS_NAMES = [
  'multicastAddress',
  'multicastAddress2',
  'multicastAddress3',
  'multicastAddress4',
] as const;
