export default {
  naming_button_next: 'Nästa',
  edition_success: 'Gruppen har sparats',
  image_selection_title: 'Välj en bild',
  device_count: 'Enheter: {{deviceCount}}',
  settings_controls: {
    on: 'På',
    off: 'Av',
  },
  creation: {
    success: 'Gruppen är redo att användas',
    success_title: 'Uppdrag slutfört!',
    loading_abort_alert_description:
      'Gruppen sparas fortfarande på sina enheter. Vänta tills det är klart och håll appen öppen.',
    unreachable: {
      no_connection: 'Enheter går inte att nå',
      info: 'Vissa enheter svarar inte. Kontrollera att de har ström och gå närmare.',
    },
  },
  deletion: {
    title: 'Tar bort gruppen',
    success: 'Gruppen har tagits bort',
    success_title: 'Uppdrag slutfört!',
    loading_abort_alert_description:
      'Gruppen tas fortfarande bort från sina enheter. Vänta tills det är klart och håll appen öppen.',
    progress: {
      prepare: 'Förbereder',
      remove: {
        devices: 'Tar bort enheterna ur gruppen',
        group: 'Tar bort gruppen',
      },
    },
  },
  problems: {
    processing: 'Vissa enheter missade en ändring',
  },
  existing: {
    title: 'Gruppen finns redan',
    description: 'Du har redan en grupp med exakt de här enheterna. Vill du använda den?',
    create: 'Skapa ny grupp',
    connect: 'Använd den här gruppen',
  },
};
