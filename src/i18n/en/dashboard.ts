/**
 * Supplies the English texts of a dashboard: empty states, setup prompts, a checklist and warnings
 * about single devices. Most checklist entries pair a title with one text per outcome, and the
 * code that reads them picks the outcome. For rooms without devices that means three forms: 0
 * takes `none`, which has no number in it, 1 takes `single` and gives "1 room has no device
 * assigned", and 4 takes `multiple`. Placeholders in double braces are plain characters here, so
 * their names must match the values passed in. `as const` keeps each text as a readonly literal
 * type, which lets key paths be checked at compile time.
 */
export default {
  room_title: 'Rooms',
  empty_hint: 'No favorites yet.\nMark groups, scenes and devices as a favorite to collect them here',
  finish_installation: 'Finish installation',
  room_title_all: 'All rooms',
  unconfigured_gateway: {
    title: 'Configure Gateway',
    description: 'A gateway has been added to the network and can be configured by the owner of the network',
    button: 'Start configuration',
  },
  unlinked: {
    title: 'Link Alexa Skill',
    description:
      'Linking your Linvo Cloud Account to Alexa allows you to control your devices with voice commands',
    button: 'Link Alexa Skill',
  },
  checklist: {
    unfinished: {
      title: 'Finish setting up devices',
    },
    sensors: {
      title: 'Connect sensors',
      connected: 'All sensors are connected',
      not_connected: 'Some sensors are not connected',
    },
    batteries: {
      title: 'Check batteries',
      good_condition: 'All batteries are ok',
      bad_condition: 'Some batteries need to be replaced',
      no_warning: 'No battery warnings',
    },
    firmware: {
      title: 'Update firmware',
      updated: 'All devices are up-to-date',
      update_required: 'Some devices need an update',
    },
    rooms: {
      title: 'Add devices to rooms',
      empty: {
        none: 'Devices were assigned to all rooms',
        single: '{{count}} room has no device assigned',
        multiple: '{{count}} rooms have no device assigned',
      },
    },
  },
  unfinished_device: {
    title: 'Setup not finished',
    description: "One of your devices doesn't work yet, because its setup was interrupted.",
  },
  battery_infobox: {
    title: 'Replace battery',
    description:
      'The battery of one of your devices is running low.\nReplace the battery as soon as possible to ensure proper functionality.',
    goto: 'Go to device',
  },
  empty: {
    hint: 'Favorited groups, scenes and devices will appear here.',
    button: 'Manage favorites',
  },
  migration: {
    title: 'Migration has not yet been completed',
    description:
      'Not all units have been migrated yet. Finish the migration process to unlock all new features.',
    button: 'Continue',
  },
} as const;
