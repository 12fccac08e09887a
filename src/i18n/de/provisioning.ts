/**
 * Supplies the German texts for adding a device, from connecting through configuring to naming it
 * and picking a room. Failures are split by stage: no connection, configuration not completed, or
 * device not added to the network. The connection checklist is a template literal, so its line
 * breaks and dashes are shown as typed and indenting those lines would add visible spaces. The
 * returning texts ask for consent before a device with a new identifier receives the network keys,
 * and one answer counts for all devices coming back at that time, so the warning must survive
 * rewording.
 */
export default {
  title: 'Gerät hinzufügen',
  error_retry_button: 'Erneut versuchen',
  connection_error: {
    title: 'Verbindungsfehler',
    instructions: `Bitte prüfen Sie:
- Ist Ihr Smartphone nah am Gerät? Halten Sie es ruhig.
- Hat das Gerät Strom?
- Läuft es mit Batterie? Drücken Sie eine seiner Tasten, um es aufzuwecken.
- Blinkt seine LED regelmäßig?`,
  },
  configuration_error: {
    title: 'Konfigurationsfehler',
    instructions:
      'Die Einrichtung konnte nicht abgeschlossen werden. Bitte versuchen Sie es noch einmal. Wenn das nicht hilft, setzen Sie das Gerät zurück.',
    unconfigured:
      'Die Einrichtung dieses Geräts wurde nicht abgeschlossen. Versuchen Sie es noch einmal oder löschen Sie das Gerät.',
  },
  v3: {
    naming: {
      placeholder: '{{deviceDefaultName}}: Name',
      unique_warning_label: 'Ein Gerät mit diesem Namen gibt es schon',
    },
    room: {
      title: 'Raum auswählen',
      button: 'Zum Netzwerk hinzufügen',
    },
  },
  device: {
    notification_complete: 'Gerät hinzugefügt',
  },
  loading: {
    step_1: 'Verbindung zum Gerät wird hergestellt',
    step_2: 'Geräteinformationen werden abgerufen',
    step_3: 'Gerät wird konfiguriert',
    abort_alert: {
      title: 'Bitte warten',
      description:
        'Wenn Sie jetzt abbrechen, kann das Gerät unbrauchbar werden. Warten Sie, bis alles erledigt ist, und lassen Sie die App geöffnet.',
    },
  },
  provisioning_error: {
    title: 'Gerät nicht hinzugefügt',
    instructions:
      'Das Gerät konnte nicht zu Ihrem Netzwerk hinzugefügt werden. Halten Sie Ihr Smartphone nah ans Gerät und versuchen Sie es noch einmal. Wenn das nicht hilft, setzen Sie das Gerät zurück.',
  },
  returning: {
    title: 'Ist das Ihr Gerät?',
    description:
      '{{deviceName}} ist anscheinend zurück, meldet sich aber mit einer neuen Kennung. Wenn Sie Ja sagen, bekommt das Gerät die Schlüssel Ihres Netzwerks. Tun Sie das nur, wenn in der Nähe gerade niemand anderes ein Gerät einrichtet. Ihre Antwort gilt für alle Geräte, die jetzt zurückkommen.',
    own: 'Ja, das ist meins',
    foreign: 'Nein',
    waiting: 'Wartet auf Ihre Antwort',
    waiting_hint:
      'Das Gerät ist vielleicht zurück. Sagen Sie, ob es Ihres ist, damit die App weitermachen kann.',
  },
};
