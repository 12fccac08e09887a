/**
 * Swedish texts for the expert settings: mesh parameters, device reset, provisioner address,
 * gateway and update mode. `network` describes how often a message is sent and `relay` how often
 * it is passed on; both intervals are labelled in milliseconds, so the values shown beside them
 * must be too. `process.info` says that every device has the new parameters, while `info_without`
 * limits this to devices that are always awake and names the unchanged ones. The steps in
 * `ota.help` depend on order: power the device off and on, wait at least three seconds after it is
 * listed, then tap it. Battery devices need a button held to stay awake.
 */
export default {
  update_devices_header: 'Uppdatera enheter',
  advanced_section_header: 'Avancerade appinställningar',
  device_list_info: {
    header: 'Visa enhetsinformation',
    description: 'Visa namnet på tillhörande Zentrio',
  },
  group_publish: {
    header: 'Synkronisera enheter i en grupp',
    description: 'Alla enheter rapporterar sina statusändringar',
  },
  enable: {
    header: 'Aktivera parameterinställningar',
    description: 'Justera tekniska parametrar',
    info: {
      header: 'Viktigt',
      description:
        'Använd bara de här inställningarna om du känner till parametrarna för Bluetooth Mesh. Annars kan det uppstå problem!',
    },
  },
  global: {
    parameter_header: 'Globala parametrar',
    network_paramerters: {
      header: 'Enheternas sändning',
      description: 'Ändra nätverksparametrar',
    },
    process: {
      title: 'Uppdaterar nätverksparametrar',
      done: 'Nätverksparametrar uppdaterade',
      info: 'Parametrarna gäller nu för alla enheter i nätverket',
      info_without: 'Enheter som alltid är vakna har de nya parametrarna. Utan ändring: {{names}}',
      description: 'Konfigurerar {{deviceName}}',
    },
  },
  parameter: {
    time: { header: 'Tidsförfrågningar', description: 'Enheterna frågar varandra vad klockan är' },
    time_reach: {
      header: 'Räckvidd för tidsförfrågningar (TTL)',
      description: 'Hur många enheter en förfrågan skickas vidare genom',
    },
    presets_header: 'Färdiga nätverksparametrar',
    set_all: 'Ställ in för alla enheter',
    preset: {
      description: 'Nätverkets storlek',
      default: 'Standard',
      small: 'Litet',
    },
    network: {
      retransmissions_count: {
        header: 'Antal utgående meddelanden',
        description: 'Hur många gånger varje meddelande sänds',
      },
      transmissions_interval: {
        header: 'Intervall för utgående meddelanden',
        description: 'Fördröjning mellan utgående meddelanden (i ms)',
      },
    },
    relay: {
      count: {
        header: 'Antal vidarebefordrade meddelanden',
        description: 'Hur många gånger varje meddelande skickas vidare',
      },
      interval: {
        header: 'Intervall för vidarebefordrade meddelanden',
        description: 'Fördröjning mellan vidarebefordrade meddelanden (i ms)',
      },
    },
  },
  generic: {
    progress: 'Förlopp',
    configured: 'Konfigurerade enheter',
    failed: 'Misslyckades',
    retry: 'Försök igen',
    minutes_remaining: 'Återstående minuter.',
    seconds_remaining: 'Återstående sekunder.',
  },
  reset: {
    header: 'Återställ enheter',
    title: 'Återställ enheter via appen',
    description: 'Sök efter enheter som kan återställas',
  },
  expert: {
    activate: 'Aktivera expertinställningar',
  },
  provisioner: {
    title: 'Provisioner',
    address: 'Aktuell provisioners adress',
    alert: {
      title: 'Ändra provisioners adress?',
      description: 'Unicast-adressen för aktuell provisioner (telefon eller surfplatta) ändras',
      change: 'Ändra',
    },
  },
  gateway: {
    title: 'Linvo Gateway',
    wifi: {
      title: 'Aktivera WiFi-option',
      subtitle: 'Experimentellt WiFi-stöd',
    },
  },
  ota: {
    title: 'Uppdateringsläge',
    item: {
      title: 'Uppdateringsläge via appen',
      description: 'Sätt enheter i uppdateringsläge',
    },
    help: {
      title: 'Hjälp',
      description:
        'Stäng av och slå på enheten som ska sättas i uppdateringsläge. Vänta minst tre sekunder efter att den har dykt upp i listan och tryck sedan på den. Håll en knapp intryckt på batteridrivna enheter, så att de håller sig vakna.',
      button_title: 'Läs mer',
    },
  },
};
