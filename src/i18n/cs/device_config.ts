/**
 * Gives the Czech texts for configuring a newly added device, from the four progress steps through
 * success to the offer of linking a switch to devices straight away, plus pairing of EnOcean
 * switches by QR code or by pressing buttons. The wake-up texts differ by device kind because the
 * action does: remotes and switches need a button held, while the furniture sensor needs a hand
 * moving in front of it. Inserted names follow a colon, as in "Probuďte: {{deviceName}}", so a
 * name can stand in its basic form without Czech case endings; moving it into the sentence would
 * lose that.
 */
export default {
  storage: 'Paměť',
  after_setup_quick_group: {
    title: 'Připojit hned?',
    description: 'Vyberte zařízení, která má nový vypínač ovládat. Aplikace z nich vytvoří skupinu.',
    hint: 'Kdykoli to můžete změnit na stránce vypínače.',
    skip_button: 'Teď ne',
    start_button: 'Vybrat zařízení',
  },
  heading: {
    ports: 'Porty',
    sensors: 'Senzory',
    enocean: 'EnOcean',
    sensors_empty: 'Žádné senzory',
  },
  enocean: {
    qr_description: 'Naskenujte QR kód na zadní straně vypínače',
    detail: {
      device_id_title: 'ID zařízení',
      unlink_button: 'Odpojit vypínač',
      title: 'EnOcean vypínač',
    },
    autocommission: {
      description: 'Postupujte podle obrázku. Vypínač je připravený, jakmile zařízení přijme jeho signál.',
      wait_label: 'Čekání na vypínač...',
      button: {
        autocommission_instead: 'Přidat tlačítky',
        qr_instead: 'Naskenovat QR kód',
      },
    },
    pairing: {
      title: 'EnOcean vypínač',
      subtitle: 'K tomuto zařízení půjde přidat EnOcean vypínač',
    },
    limit: {
      title: 'EnOcean není k dispozici',
      description: 'Porty zabírají příliš mnoho paměti, EnOcean vypínač už se nevejde. Použijte méně portů.',
    },
  },
  loading: {
    title: 'Konfigurace zařízení',
    step_1: 'Připojování k zařízení',
    step_2: 'Konfigurace zařízení',
    step_3: 'Načítání informací o zařízení',
    step_4: 'Dokončování konfigurace',
    optional: 'Volitelné',
  },
  success: {
    title: 'Hotovo!',
    description: 'Zařízení je připravené k použití v síti',
  },
  removal: {
    title: 'Smazat ze sítě?',
    text: 'Z vaší sítě, jejích skupin a scén se smaže: {{names}}',
  },
  wakeup: {
    title: 'Probuďte: {{deviceName}}',
    remote: 'Držte libovolné tlačítko dálkového ovladače, dokud se nepřipojí.',
    wallswitch: 'Držte libovolné tlačítko vypínače, dokud se nepřipojí.',
    furnitureSwitch: 'Držte libovolné tlačítko nábytkového vypínače, dokud se nepřipojí.',
    furnitureSensor: 'Pohybujte rukou před nábytkovým senzorem, dokud se nepřipojí.',
  },
  sensor_port: {
    enable: 'Port senzoru',
    info: 'Zapněte, pokud je zapojený senzor',
  },
};
