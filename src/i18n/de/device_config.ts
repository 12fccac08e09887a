/**
 * Supplies the German wording for setting up a device, from the offer to group devices for a new
 * switch, through port and sensor headings and EnOcean pairing, to progress, success and removal
 * texts. Nothing is computed here: callers look up nested keys, so renaming a key breaks its
 * lookup while rewording a value does not. The wake-up hints are separate sentences because both
 * the gesture and the German pronoun depend on the device: a remote is "sie", a switch "er", and
 * the furniture sensor needs a hand movement instead of a button press. `{{names}}` stands after a
 * colon, so one name or several fit the same sentence.
 */
export default {
  storage: 'Speicher',
  after_setup_quick_group: {
    title: 'Gleich verbinden?',
    description:
      'Wählen Sie die Geräte, die Ihr neuer Schalter steuern soll. Die App fasst sie für Sie zu einer Gruppe zusammen.',
    hint: 'Sie können das jederzeit auf der Seite des Schalters ändern.',
    skip_button: 'Nicht jetzt',
    start_button: 'Geräte auswählen',
  },
  heading: {
    ports: 'Ports',
    sensors: 'Sensoren',
    enocean: 'EnOcean',
    sensors_empty: 'Keine Sensoren',
  },
  enocean: {
    qr_description: 'Scannen Sie den QR-Code auf der Rückseite des Schalters',
    detail: {
      device_id_title: 'Geräte-ID',
      unlink_button: 'Schalter trennen',
      title: 'EnOcean-Schalter',
    },
    autocommission: {
      description:
        'Folgen Sie den Schritten im Bild. Sobald das Gerät das Signal empfangen hat, ist der Schalter bereit.',
      wait_label: 'Warten auf den Schalter...',
      button: {
        autocommission_instead: 'Stattdessen anlernen',
        qr_instead: 'Stattdessen QR-Code scannen',
      },
    },
    pairing: {
      title: 'EnOcean-Schalter',
      subtitle: 'Damit lässt sich an diesem Gerät ein EnOcean-Schalter anlernen',
    },
    limit: {
      title: 'EnOcean nicht verfügbar',
      description:
        'Die Ports belegen zu viel Speicher für einen EnOcean-Schalter. Nutzen Sie weniger Ports, um Platz zu schaffen.',
    },
  },
  loading: {
    title: 'Gerät wird konfiguriert',
    step_1: 'Verbindung zum Gerät wird hergestellt',
    step_2: 'Gerät wird konfiguriert',
    step_3: 'Geräteinformationen werden abgerufen',
    step_4: 'Konfiguration wird abgeschlossen',
    optional: 'Optional',
  },
  success: {
    title: 'Geschafft!',
    description: 'Das Gerät ist in Ihrem Netzwerk einsatzbereit',
  },
  removal: {
    title: 'Aus dem Netzwerk löschen?',
    text: 'Damit löschen Sie aus Ihrem Netzwerk, seinen Gruppen und Szenen: {{names}}',
  },
  wakeup: {
    title: '{{deviceName}} aufwecken',
    remote: 'Halten Sie eine beliebige Taste der Fernbedienung gedrückt, bis sie verbunden ist.',
    wallswitch: 'Halten Sie eine beliebige Taste des Schalters gedrückt, bis er verbunden ist.',
    furnitureSwitch: 'Halten Sie eine beliebige Taste des Möbelschalters gedrückt, bis er verbunden ist.',
    furnitureSensor: 'Bewegen Sie Ihre Hand vor dem Möbelsensor, bis er verbunden ist.',
  },
  sensor_port: {
    enable: 'Sensorport',
    info: 'Einschalten, wenn ein Sensor angeschlossen ist',
  },
};
