/**
 * Gives the checklist and summary titles in English, with separate singular and plural forms for
 * devices and rooms. `one` is fixed text without a placeholder, while `other` inserts the number:
 * a `deviceCount` of 3 reads "3 devices". The fixed form suits a count of exactly 1, and zero
 * reads correctly through `other` as "0 devices".
 */
export default {
  checklist_title: 'Checklist',
  title: {
    devices: {
      one: '1 device',
      other: '{{deviceCount}} devices',
    },
    rooms: {
      one: '1 room',
      other: '{{roomCount}} rooms',
    },
  },
  summary: {
    title: 'Summary',
    view_details: 'View details',
  },
} as const;
