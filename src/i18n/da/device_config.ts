/**
 * Supplies the Danish text for configuring a device, from waking it through progress steps to the
 * success message, plus adding an EnOcean switch to it. The wakeup hints depend on the kind of
 * device: remote, wallswitch and furnitureSwitch ask for a button to be held down, while
 * furnitureSensor asks for movement in front of it, so mixing up the keys gives an instruction the
 * user can't follow. {{deviceName}} in wakeup.title and {{names}} in removal.text are filled from
 * outside and must keep their spelling. The loading steps are separate keys, step_1 to step_4, not
 * an array, so their order lies in the key names.
 */
export default {
  storage: 'Lager',
  after_setup_quick_group: {
    title: 'Forbind den med det samme?',
    description: 'Vælg de enheder, som din nye kontakt skal styre. Appen samler dem i en gruppe for dig.',
    hint: 'Du kan altid ændre det på kontaktens side.',
    skip_button: 'Ikke nu',
    start_button: 'Vælg enheder',
  },
  heading: {
    ports: 'Porte',
    sensors: 'Sensorer',
    enocean: 'EnOcean',
    sensors_empty: 'Ingen sensorer',
  },
  enocean: {
    qr_description: 'Scan QR-koden bag på kontakten',
    detail: {
      device_id_title: 'Enheds-id',
      unlink_button: 'Afbryd kontakten',
      title: 'EnOcean-kontakt',
    },
    autocommission: {
      description: 'Følg trinnene på billedet. Kontakten er klar, så snart enheden har modtaget dens signal.',
      wait_label: 'Venter på kontakten...',
      button: {
        autocommission_instead: 'Brug indlæring i stedet',
        qr_instead: 'Scan QR-kode i stedet',
      },
    },
    pairing: {
      title: 'EnOcean-kontakt',
      subtitle: 'Lader dig føje en EnOcean-kontakt til denne enhed',
    },
    limit: {
      title: 'EnOcean ikke tilgængelig',
      description:
        'Portene fylder for meget til, at der er plads til en EnOcean-kontakt. Brug færre porte for at gøre plads.',
    },
  },
  loading: {
    title: 'Konfigurerer enhed',
    step_1: 'Forbinder til enheden',
    step_2: 'Konfigurerer enheden',
    step_3: 'Henter oplysninger om enheden',
    step_4: 'Afslutter konfigurationen',
    optional: 'Valgfrit',
  },
  success: {
    title: 'Udført!',
    description: 'Enheden er klar til brug i dit netværk',
  },
  removal: {
    title: 'Slet fra dit netværk?',
    text: 'Dette slettes fra dit netværk, dets grupper og scenarier: {{names}}',
  },
  wakeup: {
    title: 'Væk {{deviceName}}',
    remote: 'Hold en vilkårlig knap på fjernbetjeningen nede, indtil den er forbundet.',
    wallswitch: 'Hold en vilkårlig knap på kontakten nede, indtil den er forbundet.',
    furnitureSwitch: 'Hold en vilkårlig knap på møbelkontakten nede, indtil den er forbundet.',
    furnitureSensor:
      'Bevæg dig foran møbelsensorens bevægelsessensor, indtil der er forbindelse til enheden.',
  },
  sensor_port: {
    enable: 'Sensorport',
    info: 'Slå den til, hvis der er tilsluttet en sensor',
  },
};
