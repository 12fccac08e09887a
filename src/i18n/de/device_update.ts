/**
 * Contains the German texts for a firmware update, from finding and preparing the device through
 * installation to restoring or migrating its configuration, with separate wording for one device
 * and for several. Bootloader texts say "Basis-Firmware" throughout, which keeps that step
 * distinguishable from the ordinary firmware step. Placeholders are matched by name, not position:
 * `{{to}}` comes before `{{from}}`, and 3 and 5 for `{{done}}` and `{{total}}` give "Aktualisierte
 * Geräte: 3 von 5". The text around `{{percent}}` has no percent sign, so one appears only if the
 * value brings it. `location_hint` ends in a space, which keeps anything appended to it from
 * touching the colon.
 */
export default {
  title: 'Gerät aktualisieren',
  search: 'Gerät wird gesucht',
  successful: 'Update erfolgreich',
  failure: 'Update fehlgeschlagen',
  location: 'Gehen Sie zum Gerät',
  time: 'Warten Sie auf das Update',
  procedure_overview: 'So funktioniert es',
  search_hint: 'Warten Sie, bis es verbunden ist',
  successful_hint: 'Viel Freude mit Ihrem aktualisierten Gerät!',
  failure_hint: 'Das Gerät wurde nicht aktualisiert. Bitte versuchen Sie es noch einmal.',
  toast_progress: 'Update läuft...',
  location_hint: 'Hier ist Ihr Gerät: ',
  time_hint:
    'Das dauert etwa zwei Minuten. Das Gerät geht dabei vielleicht aus und an und reagiert nicht. Lassen Sie die App geöffnet.',
  news: {
    title: 'Neu in dieser Version',
    hint: 'Version {{to}} ersetzt {{from}} und macht das Gerät zuverlässiger. Seine Einstellungen bleiben erhalten.',
  },
  prepare: {
    title: 'Gerät vorbereiten',
    hint: 'Das Gerät wechselt von selbst in den Updatemodus',
  },
  found: {
    title: 'Gerät gefunden',
    hint: 'Bitte bleiben Sie in der Nähe des Geräts',
    unknown_name: 'Unbekanntes Gerät',
  },
  execute: {
    title: 'Firmware aktualisieren',
    bootloader: 'Basis-Firmware aktualisieren',
    hint: 'Warten Sie, bis die Firmware aktualisiert ist',
    bootloader_hint: 'Warten Sie, bis die Basis-Firmware aktualisiert ist',
  },
  placeholder: {
    title: 'Keine Geräte gefunden',
    description: 'In Ihrer Nähe sind keine Geräte.',
  },
  complete_multiple: {
    room: 'Geschafft!',
    button: 'Fertig',
    room_hint: '{{room}} ist auf dem neuesten Stand',
    battery: {
      devices: 'Batteriebetriebene Geräte',
      devices_hint: '{{done}} von {{total}} aktualisiert',
    },
    power: {
      devices: 'Netzbetriebene Geräte',
    },
  },
  fast: {
    successful: 'Schon auf dem neuesten Stand',
    successful_hint: 'Das Gerät hat die neueste Firmware',
  },
  restore: {
    config: 'Konfiguration wiederherstellen',
    config_hint: 'Das Gerät bekommt seine bisherige Konfiguration zurück',
  },
  migrate: {
    config: 'Konfiguration aktualisieren',
    config_hint: 'Die Konfiguration wird an die neue Firmware angepasst',
  },
  total: {
    title: 'Aktueller Schritt',
    progress: 'Fortschritt insgesamt: {{percent}}',
    label: 'Aktualisierte Geräte: {{done}} von {{total}}',
    update: {
      prepare_step: 'Gerät vorbereiten',
      bootloader_step: 'Basis-Firmware aktualisieren',
      firmware_step: 'Firmware aktualisieren',
    },
  },
  battery_label: {
    title: 'Batteriebetriebene Geräte',
    description:
      'Halten Sie eine Taste des Geräts gedrückt, bis das Update abgeschlossen ist. So bleibt es wach.',
  },
  button: {
    start: 'Update starten',
  },
  provisioning: {
    title: 'Update erforderlich',
    subtitle:
      'Aktualisieren Sie das Gerät jetzt, damit es in Ihrem Netzwerk gut und zuverlässig funktioniert.',
    button: 'Gerät aktualisieren',
  },
  settings: {
    title: 'Geräte im Updatemodus',
  },
  loading: {
    title: 'Gerät wird aktualisiert',
    step1: 'Verbindung zum Gerät wird hergestellt',
    step2: 'Gerät wird aktualisiert',
    step3: 'Update wird geprüft',
  },
  success: {
    title: 'Update abgeschlossen!',
    description: 'Das Gerät wurde aktualisiert',
  },
};
