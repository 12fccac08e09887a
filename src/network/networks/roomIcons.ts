export const COMMON_ROOM_ICONS = [
  'rooms/livingroom',
  'rooms/kitchen',
  'rooms/bedroom',
  'rooms/dressingroom',
] as const;

export const DEFAULT_ROOM_ICON = 'rooms/defaultroom';

/** What the room screens offer. */
export const ROOM_ICONS = [
  ...COMMON_ROOM_ICONS,
  'rooms/deskroom',
  'rooms/bathroom',
  'rooms/balcony',
  'rooms/diningroom',
  'rooms/fitnessroom',
  'rooms/garage',
  'rooms/gazebo',
  'rooms/laundryroom',
  'rooms/nursery',
  'rooms/toilet',
  'rooms/warehouse',
  DEFAULT_ROOM_ICON,
] as const;
