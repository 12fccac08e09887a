export default {
  update_devices_header: 'Actualizează dispozitivele',
  advanced_section_header: 'Setări avansate ale aplicației',
  device_list_info: {
    header: 'Arată informații despre dispozitiv',
    description: 'Arată numele dispozitivului Zentrio corespunzător',
  },
  group_publish: {
    header: 'Sincronizează dispozitivele din grup',
    description: 'Toate dispozitivele vor raporta schimbările de stare',
  },
  enable: {
    header: 'Activează setarea parametrilor',
    description: 'Modificări ale parametrilor tehnici',
    info: {
      header: 'Important',
      description: 'Folosește aceste setări doar dacă știi parametrii Bluetooth Mesh. Așa eviți problemele!',
    },
  },
  global: {
    parameter_header: 'Setări globale ale parametrilor',
    network_paramerters: {
      header: 'Setări de transmisie ale dispozitivelor',
      description: 'Schimbă parametrii rețelei',
    },
    process: {
      title: 'Se actualizează parametrii rețelei',
      done: 'Parametrii rețelei sunt actualizați',
      info: 'Parametrii sunt acum valabili pentru toate dispozitivele din rețea',
      info_without: 'Dispozitivele care nu adorm niciodată au noii parametri. Fără schimbare: {{names}}',
      description: 'Configurare: {{deviceName}}',
    },
  },
  parameter: {
    time: { header: 'Solicitarea orei', description: 'Dispozitivele își cer ora unul altuia' },
    time_reach: {
      header: 'Raza solicitării orei (TTL)',
      description: 'Prin câte dispozitive trece o solicitare',
    },
    presets_header: 'Parametri de rețea predefiniți',
    set_all: 'Setează pentru toate dispozitivele',
    preset: {
      description: 'Mărimea rețelei',
      default: 'Mod implicit',
      small: 'Mică',
    },
    network: {
      retransmissions_count: {
        header: 'Număr de mesaje trimise',
        description: 'De câte ori este trimis fiecare mesaj',
      },
      transmissions_interval: {
        header: 'Interval între mesajele trimise',
        description: 'Întârzierea dintre mesajele trimise (ms)',
      },
    },
    relay: {
      count: {
        header: 'Număr de mesaje retransmise',
        description: 'De câte ori este dat mai departe fiecare mesaj',
      },
      interval: {
        header: 'Interval între mesajele retransmise',
        description: 'Întârzierea dintre mesajele retransmise (ms)',
      },
    },
  },
  generic: {
    progress: 'Progres',
    configured: 'Dispozitive configurate',
    failed: 'Dispozitive cu erori',
    retry: 'Reîncercați',
    minutes_remaining: 'min. rămase',
    seconds_remaining: 'sec. rămase',
  },
  reset: {
    header: 'Resetare dispozitive',
    title: 'Resetează dispozitive din aplicație',
    description: 'Caută dispozitive care pot fi resetate',
  },
  expert: {
    activate: 'Activează setările pentru experți',
  },
  provisioner: {
    title: 'Provizioner',
    address: 'Adresa provizionerului actual',
    alert: {
      title: 'Schimbi adresa provizionerului?',
      description: 'Se va modifica adresa unicast a provizionerului actual (telefon sau tabletă)',
      change: 'Schimbă',
    },
  },
  gateway: {
    title: 'Linvo Gateway',
    wifi: {
      title: 'Permite conectarea prin WiFi',
      subtitle: 'Suport WiFi experimental',
    },
  },
  ota: {
    title: 'Mod de actualizare',
    item: {
      title: 'Mod de actualizare din aplicație',
      description: 'Puneți dispozitive în modul de actualizare',
    },
    help: {
      title: 'Ajutor',
      description:
        'Opriți și reporniți alimentarea dispozitivului pe care vreți să îl puneți în modul de actualizare. După ce apare în listă, așteptați cel puțin trei secunde, apoi atingeți-l. La dispozitivele cu baterie, țineți apăsat orice buton, ca să nu adoarmă.',
      button_title: 'Aflați mai multe',
    },
  },
};
