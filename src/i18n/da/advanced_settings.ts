/**
 * Supplies the Danish wording for expert settings: mesh parameters, device resets, the provisioner
 * address, the gateway and update mode. Network texts concern messages a device sends itself,
 * relay texts those it passes on, and both state intervals in ms. After an update, info_without
 * says that devices which are always awake have the new values and lists the rest in {{names}}.
 * The remaining-time labels are endings that need a number in front, as in "3 min. tilbage". The
 * update-mode help depends on its order: cycle the power, wait at least three seconds after the
 * device is listed, then tap it. Keep the key network_paramerters spelled as it is, since lookups
 * depend on it.
 */
export default {
  update_devices_header: 'Opdater enheder',
  advanced_section_header: 'Avancerede appindstillinger',
  device_list_info: {
    header: 'Vis enhedsoplysninger',
    description: 'Vis navnet på den tilhørende Zentrio',
  },
  group_publish: {
    header: 'Synkroniser enheder i grupper',
    description: 'Alle enheder sender deres statusændringer',
  },
  enable: {
    header: 'Aktiver parameterindstillinger',
    description: 'Tilpas tekniske parametre',
    info: {
      header: 'Vigtigt',
      description:
        'Brug kun disse indstillinger, hvis du kender parametrene for Bluetooth Mesh. Ellers kan der opstå problemer!',
    },
  },
  global: {
    parameter_header: 'Globale parametre',
    network_paramerters: {
      header: 'Enhedernes transmission',
      description: 'Rediger netværksparametre',
    },
    process: {
      title: 'Opdaterer netværksparametre',
      done: 'Netværksparametre opdateret',
      info: 'Parametrene gælder nu for alle enheder i netværket',
      info_without: 'Enheder, der altid er vågne, har de nye parametre. Ikke opdateret: {{names}}',
      description: 'Konfigurerer {{deviceName}}',
    },
  },
  parameter: {
    time: { header: 'Tidsforespørgsler', description: 'Enhederne spørger hinanden, hvad klokken er' },
    time_reach: {
      header: 'Rækkevidde for tidsforespørgsler (TTL)',
      description: 'Hvor mange enheder en forespørgsel sendes videre gennem',
    },
    presets_header: 'Færdige netværksparametre',
    set_all: 'Indstil for alle enheder',
    preset: {
      description: 'Netværkets størrelse',
      default: 'Standard',
      small: 'Lille',
    },
    network: {
      retransmissions_count: {
        header: 'Antal udgående meddelelser',
        description: 'Hvor mange gange hver meddelelse sendes',
      },
      transmissions_interval: {
        header: 'Interval for udgående meddelelser',
        description: 'Forsinkelse mellem udgående meddelelser (i ms)',
      },
    },
    relay: {
      count: {
        header: 'Antal videresendte meddelelser',
        description: 'Hvor mange gange hver meddelelse sendes videre',
      },
      interval: {
        header: 'Interval for videresendte meddelelser',
        description: 'Forsinkelse mellem videresendte meddelelser (i ms)',
      },
    },
  },
  generic: {
    progress: 'Status',
    configured: 'Konfigurerede enheder',
    failed: 'Mislykkede enheder',
    retry: 'Prøv igen',
    minutes_remaining: 'min. tilbage',
    seconds_remaining: 'sek. tilbage',
  },
  reset: {
    header: 'Nulstil enheder',
    title: 'Nulstil enheder via appen',
    description: 'Søg efter enheder, der kan nulstilles',
  },
  expert: {
    activate: 'Aktiver ekspertindstillinger',
  },
  provisioner: {
    title: 'Provisioner',
    address: 'Nuværende provisioner-adresse',
    alert: {
      title: 'Skift provisioner-adresse?',
      description: 'Unicast-adressen for den nuværende provisioner (telefon eller tablet) ændres',
      change: 'Skift',
    },
  },
  gateway: {
    title: 'Linvo Gateway',
    wifi: {
      title: 'Aktiver WiFi-mulighed',
      subtitle: 'Eksperimentel WiFi-understøttelse',
    },
  },
  ota: {
    title: 'Opdateringstilstand',
    item: {
      title: 'Opdateringstilstand via appen',
      description: 'Sæt enheder i opdateringstilstand',
    },
    help: {
      title: 'Hjælp',
      description:
        'Sluk og tænd for strømmen til den enhed, du vil sætte i opdateringstilstand. Vent mindst tre sekunder, efter at den er dukket op på listen, og tryk så på den. Hold en knap nede på batteridrevne enheder, så de holder sig vågne.',
      button_title: 'Få mere information',
    },
  },
};
