export default {
  tabs_title: {
    dashboard: 'Dashboard',
    project: 'Project',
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
    quendra: 'Quendra',
  },
  fab_button: {
    device: 'Device',
    group: 'Group',
    scene: 'Scene',
    network: 'Network',
    schedule: 'Schedule',
  },
} as const;
