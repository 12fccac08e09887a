/**
 * Supplies the Romanian texts for setting up a device: four progress steps, the success message,
 * an optional quick group for a new switch, EnOcean pairing, removal and waking. EnOcean pairing
 * has two routes, scanning a QR code or pressing the buttons, and each route has a button text
 * that offers it instead of the other. The limit text explains that ports and an EnOcean switch
 * compete for the same memory, so using fewer ports makes room. In the removal text {{names}}
 * follows a colon, so one name or several fit without changing the sentence. Wake-up instructions
 * differ by device, since the furniture sensor reacts to a hand, not a button.
 */
export default {
  storage: 'Memorie',
  after_setup_quick_group: {
    title: 'Îl conectezi acum?',
    description:
      'Alege dispozitivele pe care să le controleze noul întrerupător. Aplicația le pune într-un grup.',
    hint: 'Poți schimba asta oricând pe pagina întrerupătorului.',
    skip_button: 'Nu acum',
    start_button: 'Alege dispozitive',
  },
  heading: {
    ports: 'Porturi',
    sensors: 'Senzori',
    enocean: 'EnOcean',
    sensors_empty: 'Niciun senzor',
  },
  enocean: {
    qr_description: 'Scanează codul QR de pe spatele întrerupătorului',
    detail: {
      device_id_title: 'ID dispozitiv',
      unlink_button: 'Deconectează întrerupătorul',
      title: 'Întrerupător EnOcean',
    },
    autocommission: {
      description:
        'Urmează pașii din imagine. Întrerupătorul este gata imediat ce dispozitivul îi primește semnalul.',
      wait_label: 'Se așteaptă întrerupătorul...',
      button: {
        autocommission_instead: 'Adaugă cu butoanele',
        qr_instead: 'Scanează codul QR',
      },
    },
    pairing: {
      title: 'Întrerupător EnOcean',
      subtitle: 'Îți permite să adaugi un întrerupător EnOcean la acest dispozitiv',
    },
    limit: {
      title: 'EnOcean indisponibil',
      description:
        'Porturile ocupă prea multă memorie ca să mai încapă un întrerupător EnOcean. Folosește mai puține porturi.',
    },
  },
  loading: {
    title: 'Se configurează dispozitivul',
    step_1: 'Conectare la dispozitiv',
    step_2: 'Configurarea dispozitivului',
    step_3: 'Citirea informațiilor',
    step_4: 'Încheierea configurării',
    optional: 'Opțional',
  },
  success: {
    title: 'Gata!',
    description: 'Dispozitivul este gata de folosit în rețeaua ta',
  },
  removal: {
    title: 'Ștergi din rețea?',
    text: 'Din rețeaua ta, din grupurile și scenele ei se va șterge: {{names}}',
  },
  wakeup: {
    title: 'Trezește: {{deviceName}}',
    remote: 'Ține apăsat orice buton al telecomenzii până se conectează.',
    wallswitch: 'Ține apăsat orice buton al întrerupătorului până se conectează.',
    furnitureSwitch: 'Ține apăsat orice buton al întrerupătorului de mobilă până se conectează.',
    furnitureSensor: 'Mișcă mâna prin fața senzorului de mobilă până se conectează.',
  },
  sensor_port: {
    enable: 'Port senzor',
    info: 'Pornește-l dacă este conectat un senzor',
  },
};
