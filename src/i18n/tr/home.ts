export default {
  tabs_title: {
    dashboard: 'Ana sayfa',
    project: 'Genel bakış',
    scenes: 'Sahneler',
    schedules: 'Programlar',
    groups: 'Gruplar',
    settings: 'Ayarlar',
  },
  section_title: {
    sensors: 'Sensörler',
    lights: 'Işıklar',
    groups: 'Gruplar',
    lights_and_motors: 'Işıklar ve motorlar',
    switches_and_remotes: 'Anahtarlar ve kumandalar',
    quendra: 'Zentrio',
  },
  damaged_devices: {
    title: 'Eksik cihazlar: {{count}}',
    unnamed: 'bilinmeyen bir cihaz',
    description:
      'Bu telefon şunların verilerini kaybetti: {{names}}.\nBu ağın bir dosyası varsa tekrar içe aktarın. Yoksa eksik olanları sıfırlayıp yeniden ekleyin.',
  },
  fab_button: {
    device: 'Cihaz ekle',
    group: 'Grup oluştur',
    scene: 'Sahne oluştur',
    network: 'Ağ ekle',
    schedule: 'Program oluştur',
  },
};
