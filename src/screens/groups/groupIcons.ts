/** What a group can look like. */
export const GROUP_ICONS = [
  'ui/grid',
  'ui/allDevices',
  'modules/group',
  'devices/plindoGroup',
  'devices/lock',
  'devices/bulb',
  'modules/color',
  'modules/temperature',
  'ui/home',
  'rooms/defaultroom',
] as const;
