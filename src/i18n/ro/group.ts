export default {
  naming_button_next: 'Înainte',
  edition_success: 'Grupul a fost salvat',
  image_selection_title: 'Alege o imagine',
  device_count: 'Dispozitive: {{deviceCount}}',
  settings_controls: {
    on: 'Pornit',
    off: 'Oprit',
  },
  creation: {
    success: 'Grupul este gata de folosit',
    success_title: 'Gata!',
    loading_abort_alert_description:
      'Grupul încă se salvează în dispozitivele lui. Așteaptă până se termină și ține aplicația deschisă.',
    unreachable: {
      no_connection: 'Dispozitive indisponibile',
      info: 'Unele dispozitive nu răspund. Verifică dacă sunt alimentate și apropie-te.',
    },
  },
  deletion: {
    title: 'Se șterge grupul',
    success: 'Grupul a fost șters',
    success_title: 'Gata!',
    loading_abort_alert_description:
      'Grupul încă se șterge din dispozitivele lui. Așteaptă până se termină și ține aplicația deschisă.',
    progress: {
      prepare: 'Pregătire',
      remove: {
        devices: 'Se scot dispozitivele din grup',
        group: 'Se șterge grupul',
      },
    },
  },
  problems: {
    processing: 'Unele dispozitive au ratat o schimbare',
  },
  existing: {
    title: 'Acest grup există deja',
    description: 'Ai deja un grup cu exact aceste dispozitive. Vrei să îl folosești?',
    create: 'Creează un grup nou',
    connect: 'Folosește acest grup',
  },
};
