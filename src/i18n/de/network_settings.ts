export default {
  suggestions: 'Vorschläge',
  new_title: 'Neues Netzwerk',
  suggestion_back: '-Netzwerk',
  forget_button: 'Netzwerk vergessen',
  forget: {
    only_one: 'Dies ist das einzige Netzwerk auf diesem Smartphone. Fügen Sie zuerst ein anderes hinzu.',
    title: 'Netzwerk vergessen?',
    description: 'Das Netzwerk wird von diesem Smartphone entfernt.',
    success: 'Das Netzwerk wurde von diesem Smartphone entfernt',
    error: {
      title: 'Netzwerk nicht entfernt',
      description:
        'Das Netzwerk konnte nicht gelesen werden und ist noch auf diesem Smartphone. Bitte versuchen Sie es noch einmal.',
    },
    description_extended:
      'Wenn Sie „{{name}}“ vergessen, verschwindet es von diesem Smartphone, und Sie können seine Geräte nicht mehr steuern. Um es zu behalten, teilen Sie es vorher.',
    button: {
      cancel: 'Abbrechen',
      confirm: 'Vergessen',
    },
  },
  firmware_section: {
    title: 'Firmware-Version',
    some: {
      outdated: 'Einige Geräte brauchen ein Update',
      outdated_description: 'Aktualisieren Sie sie auf Version {{version}}, um alle Funktionen zu nutzen',
    },
    all_updated: {
      title: 'Alle Geräte sind aktuell',
      description: 'Viel Freude mit Orvanta Linvo Mesh Version {{version}}',
    },
  },
  assistant: {
    section_title: 'Optimierungsassistent',
    done: {
      title: 'Ihr Netzwerk ist optimiert',
      hint: 'Es gibt nichts mehr zu tun',
    },
    optimize: {
      title: 'Optimieren Sie Ihr Netzwerk',
      hint: 'Es gibt bessere Verbindungseinstellungen',
      button: 'Optimieren',
    },
  },
  manual: {
    bootloader_update_title: 'Basis-Firmware der Geräte aktualisieren',
    resettable_title: 'Geräte suchen, die sich zurücksetzen lassen',
    update_title: 'Geräte im Updatemodus suchen',
  },
  input: {
    name_label: 'Name des Netzwerks',
    location: {
      label: 'Ort',
      placeholder: 'Zum Beispiel Zuhause',
    },
  },
  transmit: {
    count: 'Sendungen im Netzwerk: {{transmitCount}}',
    interval: 'Sendeabstand im Netzwerk: {{interval}}',
    button: 'Senden einstellen',
  },
  relay: {
    count: 'Wiederholungen beim Weiterleiten: {{relayCount}}',
    interval: 'Abstand beim Weiterleiten: {{interval}}',
    button: 'Weiterleiten einstellen',
  },
  archive: {
    title: 'Archivieren',
  },
  unarchive: {
    title: 'Aus dem Archiv holen',
  },
};
