/**
 * Holds the German texts for creating, editing and deleting groups, including progress,
 * unreachable devices and a group that already exists. Creation and deletion each have their own
 * abort alert, because group data is still being written to or removed from the devices and the
 * app has to stay open until that ends. `device_count` puts the label before the number, so
 * "Geräte: 1" and "Geräte: 5" both read correctly without a plural form. The duplicate notice
 * applies to a group with exactly the same devices and offers two ways on, using that group or
 * creating a new one.
 */
export default {
  naming_button_next: 'Weiter',
  edition_success: 'Die Gruppe wurde gespeichert',
  image_selection_title: 'Bild auswählen',
  device_count: 'Geräte: {{deviceCount}}',
  settings_controls: {
    on: 'Ein',
    off: 'Aus',
  },
  creation: {
    success: 'Die Gruppe ist einsatzbereit',
    success_title: 'Geschafft!',
    loading_abort_alert_description:
      'Die Gruppe wird noch auf ihren Geräten gespeichert. Bitte warten Sie, bis das erledigt ist, und lassen Sie die App geöffnet.',
    unreachable: {
      no_connection: 'Geräte nicht erreichbar',
      info: 'Einige Geräte antworten nicht. Prüfen Sie, ob sie Strom haben, und gehen Sie in ihre Nähe.',
    },
  },
  deletion: {
    title: 'Gruppe wird gelöscht',
    success: 'Die Gruppe wurde gelöscht',
    success_title: 'Geschafft!',
    loading_abort_alert_description:
      'Die Gruppe wird noch von ihren Geräten entfernt. Bitte warten Sie, bis das erledigt ist, und lassen Sie die App geöffnet.',
    progress: {
      prepare: 'Vorbereitung',
      remove: {
        devices: 'Geräte werden aus der Gruppe entfernt',
        group: 'Gruppe wird gelöscht',
      },
    },
  },
  problems: {
    processing: 'Einige Geräte haben eine Änderung verpasst',
  },
  existing: {
    title: 'Diese Gruppe gibt es schon',
    description: 'Sie haben schon eine Gruppe mit genau diesen Geräten. Möchten Sie sie verwenden?',
    create: 'Neue Gruppe erstellen',
    connect: 'Diese Gruppe verwenden',
  },
};
