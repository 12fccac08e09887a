export default {
  tabs_title: {
    dashboard: 'Home',
    project: 'Dashboard',
    scenes: 'Scenes',
    schedules: 'Schedules',
    groups: 'Groups',
    settings: 'Settings',
  },
  section_title: {
    sensors: 'Sensors',
    lights: 'Lights',
    groups: 'Groups',
    lights_and_motors: 'Lights and motors',
    switches_and_remotes: 'Switches and remotes',
    quendra: 'Zentrio',
  },
  damaged_devices: {
    title: 'Missing devices: {{count}}',
    unnamed: 'an unknown device',
    description:
      'This phone has lost its data for: {{names}}.\nIf you have a file of this network, import it again. Otherwise, reset what is missing and add it again.',
  },
  fab_button: {
    device: 'Add device',
    group: 'Create group',
    scene: 'Create scene',
    network: 'Add network',
    schedule: 'Create schedule',
  },
} as const;
