export default {
  tabs_title: {
    dashboard: 'Hem',
    project: 'Översikt',
    scenes: 'Scener',
    schedules: 'Scheman',
    groups: 'Grupper',
    settings: 'Inställningar',
  },
  section_title: {
    sensors: 'Sensorer',
    lights: 'Lampor',
    groups: 'Grupper',
    lights_and_motors: 'Lampor och motorer',
    switches_and_remotes: 'Brytare och fjärrkontroller',
    quendra: 'Zentrio',
  },
  damaged_devices: {
    title: 'Saknade enheter: {{count}}',
    unnamed: 'en okänd enhet',
    description:
      'Den här telefonen har förlorat data för: {{names}}.\nOm du har en fil med nätverket importerar du den igen. Annars återställer du det som saknas och lägger till det på nytt.',
  },
  fab_button: {
    device: 'Lägg till enhet',
    group: 'Skapa grupp',
    scene: 'Skapa scen',
    network: 'Lägg till nätverk',
    schedule: 'Skapa schema',
  },
};
