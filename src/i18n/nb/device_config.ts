export default {
  storage: 'Lagring',
  after_setup_quick_group: {
    title: 'Koble den til med en gang?',
    description: 'Velg enhetene som den nye bryteren skal styre. Appen samler dem i en gruppe for deg.',
    hint: 'Du kan endre dette når som helst på siden til bryteren.',
    skip_button: 'Ikke nå',
    start_button: 'Velg enheter',
  },
  heading: {
    ports: 'Porter',
    sensors: 'Sensorer',
    enocean: 'EnOcean',
    sensors_empty: 'Ingen sensorer',
  },
  enocean: {
    qr_description: 'Skann QR-koden på baksiden av bryteren',
    detail: {
      device_id_title: 'Enhets-ID',
      unlink_button: 'Koble fra bryteren',
      title: 'EnOcean-bryter',
    },
    autocommission: {
      description: 'Følg trinnene på bildet. Bryteren er klar så snart enheten har mottatt signalet fra den.',
      wait_label: 'Venter på bryteren...',
      button: {
        autocommission_instead: 'Bruk innlæring i stedet',
        qr_instead: 'Skann QR-kode i stedet',
      },
    },
    pairing: {
      title: 'EnOcean-bryter',
      subtitle: 'Lar deg legge til en EnOcean-bryter på denne enheten',
    },
    limit: {
      title: 'EnOcean er ikke tilgjengelig',
      description:
        'Portene tar for mye plass til at du kan legge til en EnOcean-bryter. Bruk færre porter for å få plass.',
    },
  },
  loading: {
    title: 'Konfigurerer enheten',
    step_1: 'Kobler til enheten',
    step_2: 'Konfigurerer enheten',
    step_3: 'Henter informasjon om enheten',
    step_4: 'Fullfører konfigurasjonen',
    optional: 'Valgfritt',
  },
  success: {
    title: 'Fullført!',
    description: 'Enheten er klar til bruk i nettverket ditt',
  },
  removal: {
    title: 'Slette fra nettverket ditt?',
    text: 'Dette slettes fra nettverket ditt og fra gruppene og scenene i det: {{names}}',
  },
  wakeup: {
    title: 'Vekk {{deviceName}}',
    remote: 'Hold inne en av knappene på fjernkontrollen til den er koblet til.',
    wallswitch: 'Hold inne en av knappene på bryteren til den er koblet til.',
    furnitureSwitch: 'Hold inne en av knappene på møbelbryteren til den er koblet til.',
    furnitureSensor: 'Beveg hånden foran møbelsensoren til den er koblet til.',
  },
  sensor_port: {
    enable: 'Sensorport',
    info: 'Slå på denne hvis en sensor er plugget inn',
  },
};
