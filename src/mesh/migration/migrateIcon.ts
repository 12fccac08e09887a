/*
 * Translates a former icon into the name of a new one. An icon of type 'icon' passes with its
 * source unchanged, a preset goes through the table, and everything else gets the fallback that
 * the caller may choose.
 */
import type { LegacyIcon } from './LegacyNetwork';

/** By the names of the former app's pictures. */
export const defaultIcons = new Map([
  ['cosy', 'ui/menuBook'],
  ['day', 'ui/sun'],
  ['evening', 'ui/sunset'],
  ['food', 'scenes/dining'],
  ['friends', 'scenes/guests'],
  ['morning', 'ui/sunset'],
  ['night', 'ui/moon'],
  ['notAtHome', 'scenes/leave'],
  ['party', 'ui/celebration'],
  ['romantic', 'ui/favorite'],
  ['winter', 'ui/snow'],
  ['basement', 'rooms/warehouse'],
  ['bedRoom', 'rooms/bedroom'],
  ['default', 'rooms/defaultroom'],
  ['diningRoom', 'rooms/diningroom'],
  ['garage', 'rooms/garage'],
  ['garden', 'scenes/christmasTree'],
  ['kitchen', 'rooms/kitchen'],
  ['livingRoom', 'rooms/livingroom'],
  ['nursery', 'rooms/nursery'],
  ['bathroom', 'rooms/bathroom'],
  ['deskroom', 'rooms/deskroom'],
  ['gazebo', 'rooms/gazebo'],
  ['allLights', 'ui/allDevices'],
  ['ambientLights', 'rooms/kitchen'],
  ['glassDoorLights', 'rooms/kitchen'],
  ['taskLights', 'scenes/cooking'],
  ['visibleLights', 'ui/eye'],
  ['woodenDoorLights', 'devices/plindoClosed'],
  ['fitnessRoom', 'rooms/fitnessroom'],
]);

/** Pictures that users took themselves aren't carried over. */
export function migrateIcon(icon: LegacyIcon | null | undefined, fallback = 'rooms/defaultroom'): string {
  if (icon?.type === 'icon') return icon.source;
  // The preset 'cosy' gives 'ui/menuBook'. A missing icon, another type or a name outside the
  // table ends at the fallback.
  return (icon?.type === 'preset' && defaultIcons.get(icon.name)) || fallback;
}
