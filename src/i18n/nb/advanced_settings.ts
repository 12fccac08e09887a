/**
 * Holds the Norwegian texts for the expert options: mesh parameters, progress of a configuration
 * run, resetting, the provisioner address, the gateway and the update mode. Under parameter,
 * network speaks of messages a device sends itself and relay of those it passes on, a difference
 * the wording has to keep. The process texts know two endings: info for a run that reached the
 * whole network, and info_without, which lists in names the devices left out. The remaining-time
 * texts are bare units without a placeholder, and ota.help.description is plain text, since its
 * key doesn't end in .text as the markdown help pages do.
 */
export default {
  update_devices_header: 'Oppdater enheter',
  advanced_section_header: 'Avanserte appinnstillinger',
  device_list_info: {
    header: 'Vis enhetsinformasjon',
    description: 'Vis navnet på tilhørende Zentrio',
  },
  group_publish: {
    header: 'Synkroniser enheter i grupper',
    description: 'Alle enheter publiserer statusendringer',
  },
  enable: {
    header: 'Aktiver parameterinnstillinger',
    description: 'Juster tekniske parametere',
    info: {
      header: 'Viktig',
      description:
        'Bruk disse innstillingene bare hvis du kjenner parameterne for Bluetooth Mesh. Ellers kan det oppstå problemer!',
    },
  },
  global: {
    parameter_header: 'Globale parametere',
    network_paramerters: {
      header: 'Overføring fra enhetene',
      description: 'Endre nettverksparametere',
    },
    process: {
      title: 'Oppdaterer nettverksparametere',
      done: 'Nettverksparametere oppdatert',
      info: 'Parameterne gjelder nå for alle enheter i nettverket',
      info_without: 'Enheter som alltid er våkne, har de nye parameterne. Ikke oppdatert: {{names}}',
      description: 'Konfigurerer {{deviceName}}',
    },
  },
  parameter: {
    time: { header: 'Tidsforespørsler', description: 'Enhetene spør hverandre hva klokken er' },
    time_reach: {
      header: 'Rekkevidde for tidsforespørsler (TTL)',
      description: 'Hvor mange enheter en forespørsel sendes videre gjennom',
    },
    presets_header: 'Ferdige nettverksparametere',
    set_all: 'Angi for alle enheter',
    preset: {
      description: 'Nettverksstørrelse',
      default: 'Standardinnstilling',
      small: 'Lite',
    },
    network: {
      retransmissions_count: {
        header: 'Antall utgående meldinger',
        description: 'Hvor mange ganger hver melding sendes',
      },
      transmissions_interval: {
        header: 'Intervall for utgående meldinger',
        description: 'Forsinkelse mellom utgående meldinger (i ms)',
      },
    },
    relay: {
      count: {
        header: 'Antall videresendte meldinger',
        description: 'Hvor mange ganger hver melding sendes videre',
      },
      interval: {
        header: 'Intervall for videresendte meldinger',
        description: 'Forsinkelse mellom videresendte meldinger (i ms)',
      },
    },
  },
  generic: {
    progress: 'Fremdrift',
    configured: 'Konfigurerte enheter',
    failed: 'Mislykkede enheter',
    retry: 'Prøv på nytt',
    minutes_remaining: 'minutt gjenstående',
    seconds_remaining: 'sekunder gjenstående',
  },
  reset: {
    header: 'Tilbakestill enheter',
    title: 'Tilbakestill enheter via appen',
    description: 'Søk etter enheter som kan tilbakestilles',
  },
  expert: {
    activate: 'Aktiver ekspertinnstillinger',
  },
  provisioner: {
    title: 'Provisioner',
    address: 'Gjeldende provisioner-adresse',
    alert: {
      title: 'Endre provisioner-adresse?',
      description: 'Unicast-adressen til gjeldende provisioner (telefon eller nettbrett) endres',
      change: 'Endre',
    },
  },
  gateway: {
    title: 'Linvo Gateway',
    wifi: {
      title: 'Aktiver WiFi-alternativ',
      subtitle: 'Eksperimentell WiFi-støtte',
    },
  },
  ota: {
    title: 'Oppdateringsmodus',
    item: {
      title: 'Oppdateringsmodus via appen',
      description: 'Sett enheter i oppdateringsmodus',
    },
    help: {
      title: 'Hjelp',
      description:
        'Slå av og på strømmen til enheten du vil sette i oppdateringsmodus. Vent minst tre sekunder etter at den har dukket opp i listen, og trykk på den. Hold inne en knapp på batteridrevne enheter, så de holder seg våkne.',
      button_title: 'Les mer',
    },
  },
};
