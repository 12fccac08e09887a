export default {
  add_title: 'Add title',
  add_button: 'Add button',
  selection: {
    title: 'Selection',
    single: 'Single',
    double: 'Double',
    manufacturer: 'Manufacturer',
  },
  naming: {
    placeholder: 'Placeholder',
  },
  position: {
    title: 'Position',
    instructions: 'Instructions',
  },
  parent: {
    title: 'Parent',
    config_error: 'Config error',
    count: 'Count {{enocean}} {{slot}}',
  },
  scan: {
    title: 'Scan',
    instructions: 'Instructions',
    teach_in_instead: 'Teach in instead',
  },
  teach_in: {
    title: 'Teach in',
    instructions_single: 'Instructions single',
    instructions_double: 'Instructions double',
    seconds: 'Seconds {{seconds}}',
    second: 'Second',
    scan_instead: 'Scan instead',
  },
  orientation: {
    title: 'Orientation',
    instructions: 'Instructions',
  },
  room: {
    title: 'Room',
  },
} as const;
