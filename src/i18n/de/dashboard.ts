/**
 * German start page texts: favourites, rooms, notices about open tasks and a checklist for
 * finishing the installation. Checklist entries pair a title with one text per outcome, so the
 * caller picks the key from the state it finds. For rooms without devices the choice follows the
 * count: 0 takes none, which has no number, 1 takes single and gives '1 Raum hat noch kein Gerät',
 * and 4 takes multiple and gives '4 Räume haben noch kein Gerät'. Batteries have three outcomes,
 * since no_warning reports missing warnings rather than good condition. The \n in some texts is a
 * deliberate line break that translations should keep.
 */
export default {
  room_title: 'Räume',
  empty_hint:
    'Noch keine Favoriten.\nMarkieren Sie Gruppen, Szenen und Geräte als Favoriten, um sie hier zu sammeln',
  finish_installation: 'Installation abschließen',
  room_title_all: 'Alle Räume',
  unconfigured_gateway: {
    title: 'Gateway konfigurieren',
    description:
      'Zum Netzwerk wurde ein Gateway hinzugefügt. Der Besitzer des Netzwerks kann es jetzt konfigurieren.',
    button: 'Konfiguration starten',
  },
  unlinked: {
    title: 'Alexa-Skill verknüpfen',
    description: 'Verknüpfen Sie Ihr Linvo-Cloud-Konto mit Alexa, um Ihre Geräte mit der Stimme zu steuern',
    button: 'Alexa-Skill verknüpfen',
  },
  checklist: {
    unfinished: {
      title: 'Geräte fertig einrichten',
    },
    sensors: {
      title: 'Sensoren verbinden',
      connected: 'Alle Sensoren sind verbunden',
      not_connected: 'Einige Sensoren sind nicht verbunden',
    },
    batteries: {
      title: 'Batterien prüfen',
      good_condition: 'Alle Batterien sind in Ordnung',
      bad_condition: 'Einige Batterien müssen ersetzt werden',
      no_warning: 'Keine Batteriewarnungen',
    },
    firmware: {
      title: 'Firmware aktualisieren',
      updated: 'Alle Geräte sind aktuell',
      update_required: 'Einige Geräte brauchen ein Update',
    },
    rooms: {
      title: 'Geräte auf Räume verteilen',
      empty: {
        none: 'Alle Räume haben Geräte',
        single: '{{count}} Raum hat noch kein Gerät',
        multiple: '{{count}} Räume haben noch kein Gerät',
      },
    },
  },
  unfinished_device: {
    title: 'Einrichtung nicht abgeschlossen',
    description: 'Eines Ihrer Geräte funktioniert noch nicht, weil seine Einrichtung unterbrochen wurde.',
  },
  battery_infobox: {
    title: 'Batterie ersetzen',
    description:
      'Die Batterie eines Ihrer Geräte ist fast leer.\nErsetzen Sie sie möglichst bald, damit alles weiter funktioniert.',
    goto: 'Zum Gerät',
  },
  empty: {
    hint: 'Hier erscheinen Gruppen, Szenen und Geräte, die Sie als Favoriten markieren.',
    button: 'Favoriten verwalten',
  },
  migration: {
    title: 'Migration noch nicht abgeschlossen',
    description:
      'Noch sind nicht alle Geräte migriert. Schließen Sie die Migration ab, um alle neuen Funktionen zu nutzen.',
    button: 'Fortfahren',
  },
};
