/**
 * Supplies the Romanian texts for the home screen: tab names, section headings, the notice about
 * devices whose data this phone has lost, and the add and create actions. The double-brace marks
 * are plain characters here, so the caller has to fill them. The count stands after a colon, which
 * avoids Romanian plural forms: 3 gives "Dispozitive lipsă: 3".
 */
export default {
  tabs_title: {
    dashboard: 'Acasă',
    project: 'Panou',
    scenes: 'Scene',
    schedules: 'Programe',
    groups: 'Grupuri',
    settings: 'Setări',
  },
  section_title: {
    sensors: 'Senzori',
    lights: 'Lumini',
    groups: 'Grupuri',
    lights_and_motors: 'Lumini și motoare',
    switches_and_remotes: 'Întrerupătoare și telecomenzi',
    quendra: 'Zentrio',
  },
  damaged_devices: {
    title: 'Dispozitive lipsă: {{count}}',
    unnamed: 'un dispozitiv necunoscut',
    description:
      'Acest telefon a pierdut datele pentru: {{names}}.\nDacă ai un fișier al acestei rețele, importă-l din nou. Dacă nu, resetează ce lipsește și adaugă din nou.',
  },
  fab_button: {
    device: 'Adaugă dispozitiv',
    group: 'Creează grup',
    scene: 'Creează scenă',
    network: 'Adaugă rețea',
    schedule: 'Creează program',
  },
};
