/**
 * Carries the Slovak texts for setting up a device, from the numbered loading steps to the success
 * message and the offer to connect a new switch to devices straight away. EnOcean switches can be
 * added by QR code or by pairing with their buttons, and each of the two button labels names the
 * alternative method. The limit text explains that ports and the EnOcean switch share memory, so
 * fewer ports make room for it. Wake-up instructions depend on the device: the remote, wall switch
 * and furniture switch need a button held, whereas the furniture sensor needs a hand moved in
 * front of it.
 */
export default {
  storage: 'Pamäť',
  after_setup_quick_group: {
    title: 'Pripojiť hneď?',
    description: 'Vyberte zariadenia, ktoré má nový vypínač ovládať. Aplikácia ich spojí do skupiny.',
    hint: 'Kedykoľvek to môžete zmeniť na stránke vypínača.',
    skip_button: 'Teraz nie',
    start_button: 'Vybrať zariadenia',
  },
  heading: {
    ports: 'Porty',
    sensors: 'Senzory',
    enocean: 'EnOcean',
    sensors_empty: 'Žiadne senzory',
  },
  enocean: {
    qr_description: 'Naskenujte QR kód na zadnej strane vypínača',
    detail: {
      device_id_title: 'ID zariadenia',
      unlink_button: 'Odpojiť vypínač',
      title: 'Vypínač EnOcean',
    },
    autocommission: {
      description: 'Postupujte podľa obrázka. Vypínač je pripravený, hneď ako zariadenie prijme jeho signál.',
      wait_label: 'Čaká sa na vypínač...',
      button: {
        autocommission_instead: 'Spárovať tlačidlami',
        qr_instead: 'Naskenovať QR kód',
      },
    },
    pairing: {
      title: 'Vypínač EnOcean',
      subtitle: 'K tomuto zariadeniu sa bude dať pridať vypínač EnOcean',
    },
    limit: {
      title: 'EnOcean nie je k dispozícii',
      description: 'Porty zaberajú priveľa pamäte, vypínač EnOcean sa už nezmestí. Použite menej portov.',
    },
  },
  loading: {
    title: 'Konfigurácia zariadenia',
    step_1: 'Pripájanie k zariadeniu',
    step_2: 'Konfigurácia zariadenia',
    step_3: 'Načítanie informácií o zariadení',
    step_4: 'Dokončovanie konfigurácie',
    optional: 'Voliteľné',
  },
  success: {
    title: 'Hotovo!',
    description: 'Zariadenie je pripravené na používanie v sieti',
  },
  removal: {
    title: 'Vymazať zo siete?',
    text: 'Z vašej siete, jej skupín a scén sa vymaže: {{names}}',
  },
  wakeup: {
    title: 'Zobuďte zariadenie {{deviceName}}',
    remote: 'Držte ľubovoľné tlačidlo ovládača, kým sa nepripojí.',
    wallswitch: 'Držte ľubovoľné tlačidlo vypínača, kým sa nepripojí.',
    furnitureSwitch: 'Držte ľubovoľné tlačidlo nábytkového vypínača, kým sa nepripojí.',
    furnitureSensor: 'Pohybujte rukou pred nábytkovým senzorom, kým sa nepripojí.',
  },
  sensor_port: {
    enable: 'Port senzora',
    info: 'Zapnite, ak je zapojený senzor',
  },
};
