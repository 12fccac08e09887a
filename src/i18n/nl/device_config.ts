/**
 * Supplies the Dutch texts for configuring a device, from its ports and sensors to EnOcean
 * switches, waking and removal. The `loading` steps are numbered in the order the user reads them:
 * connect, configure, receive data, finish. An EnOcean switch can be added by QR code or by
 * teaching it in, and the two `_instead` labels each offer the other way. The `wakeup` texts
 * differ by device because the action differs: buttons are held down, but the furniture sensor
 * needs a hand moved in front of it. `removal.text` puts {{names}} after a colon, so the same
 * sentence fits one name or several.
 */
export default {
  storage: 'Geheugen',
  after_setup_quick_group: {
    title: 'Meteen verbinden?',
    description: 'Kies de apparaten die je nieuwe schakelaar moet bedienen. De app maakt er een groep van.',
    hint: 'Je kunt dit altijd wijzigen op de pagina van de schakelaar.',
    skip_button: 'Niet nu',
    start_button: 'Apparaten kiezen',
  },
  heading: {
    ports: 'Poorten',
    sensors: 'Sensoren',
    enocean: 'EnOcean',
    sensors_empty: 'Geen sensoren',
  },
  enocean: {
    qr_description: 'Scan de QR-code op de achterkant van de schakelaar',
    detail: {
      device_id_title: 'Apparaat-ID',
      unlink_button: 'Schakelaar loskoppelen',
      title: 'EnOcean-schakelaar',
    },
    autocommission: {
      description:
        'Volg de stappen op de afbeelding. De schakelaar is klaar zodra het apparaat zijn signaal heeft ontvangen.',
      wait_label: 'Wachten op de schakelaar...',
      button: {
        autocommission_instead: 'Toch aanleren',
        qr_instead: 'Toch QR-code scannen',
      },
    },
    pairing: {
      title: 'EnOcean-schakelaar',
      subtitle: 'Hiermee kun je een EnOcean-schakelaar aan dit apparaat toevoegen',
    },
    limit: {
      title: 'EnOcean niet beschikbaar',
      description:
        'De poorten nemen te veel geheugen in voor een EnOcean-schakelaar. Gebruik minder poorten om ruimte te maken.',
    },
  },
  loading: {
    title: 'Apparaat configureren',
    step_1: 'Verbinden met het apparaat',
    step_2: 'Apparaat configureren',
    step_3: 'Apparaatgegevens ontvangen',
    step_4: 'Configuratie voltooien',
    optional: 'Optioneel',
  },
  success: {
    title: 'Missie geslaagd!',
    description: 'Het apparaat is klaar voor gebruik in je netwerk',
  },
  removal: {
    title: 'Uit je netwerk verwijderen?',
    text: 'Dit wordt verwijderd uit je netwerk en uit de groepen en scènes ervan: {{names}}',
  },
  wakeup: {
    title: '{{deviceName}} wakker maken',
    remote: 'Houd een willekeurige knop van de afstandsbediening ingedrukt tot hij verbonden is.',
    wallswitch: 'Houd een willekeurige knop van de schakelaar ingedrukt tot hij verbonden is.',
    furnitureSwitch: 'Houd een willekeurige knop van de meubelschakelaar ingedrukt tot hij verbonden is.',
    furnitureSensor: 'Beweeg je hand voor de meubelsensor tot hij verbonden is.',
  },
  sensor_port: {
    enable: 'Sensorpoort',
    info: 'Schakel dit in als er een sensor is aangesloten',
  },
};
