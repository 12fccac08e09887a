/**
 * Supplies the Dutch texts for the advanced app settings, from mesh network parameters to
 * resetting, the provisioner address, the gateway and update mode. Under `global.process`,
 * `description` names the device being configured, and the run ends in one of two messages: `info`
 * says the parameters hold for all devices, while `info_without` says that only devices that are
 * always awake have them and lists the rest in {{names}}. The remaining-time texts under `generic`
 * have no placeholder, so the number has to be put in front, as in 5 and "min. resterend". Both
 * interval descriptions state milliseconds, so the values shown beside them must use that unit.
 */
export default {
  update_devices_header: 'Apparaten bijwerken',
  advanced_section_header: 'Geavanceerde app-instellingen',
  device_list_info: {
    header: 'Apparaatinfo inschakelen',
    description: 'Toon de bijbehorende Zentrio-naam',
  },
  group_publish: {
    header: 'Synchroniseer apparaten in een groep',
    description: 'Alle apparaten melden hun statuswijzigingen',
  },
  enable: {
    header: 'Schakel parameterinstellingen in',
    description: 'Technische parameters aanpassen',
    info: {
      header: 'Belangrijk',
      description:
        'Gebruik deze instellingen alleen als je de parameters van Bluetooth Mesh kent. Anders kunnen er problemen ontstaan!',
    },
  },
  global: {
    parameter_header: 'Algemene parameters',
    network_paramerters: {
      header: 'Overdracht van de apparaten',
      description: 'Netwerkparameters wijzigen',
    },
    process: {
      title: 'Netwerkparameters bijwerken',
      done: 'Netwerkparameters bijgewerkt',
      info: 'De parameters gelden nu voor alle apparaten in het netwerk',
      info_without:
        'De apparaten die altijd wakker zijn, hebben de nieuwe parameters. Niet bijgewerkt: {{names}}',
      description: '{{deviceName}} configureren',
    },
  },
  parameter: {
    time: { header: 'Tijd opvragen', description: 'Apparaten vragen elkaar hoe laat het is' },
    time_reach: {
      header: 'Bereik bij tijd opvragen (TTL)',
      description: 'Via hoeveel apparaten een vraag wordt doorgestuurd',
    },
    presets_header: 'Vaste netwerkparameters',
    set_all: 'Instellen voor alle apparaten',
    preset: {
      description: 'Netwerkgrootte',
      default: 'Standaard',
      small: 'Klein',
    },
    network: {
      retransmissions_count: {
        header: 'Aantal uitgaande berichten',
        description: 'Hoe vaak elk bericht wordt verzonden',
      },
      transmissions_interval: {
        header: 'Interval van uitgaande berichten',
        description: 'Tijd tussen twee berichten (in ms)',
      },
    },
    relay: {
      count: {
        header: 'Aantal doorgestuurde berichten',
        description: 'Hoe vaak elk bericht wordt doorgestuurd',
      },
      interval: {
        header: 'Interval van doorgestuurde berichten',
        description: 'Tijd tussen twee doorgestuurde berichten (in ms)',
      },
    },
  },
  generic: {
    progress: 'Voortgang',
    configured: 'Geconfigureerde apparaten',
    failed: 'Niet gelukt',
    retry: 'Probeer opnieuw',
    minutes_remaining: 'min. resterend',
    seconds_remaining: 'sec. resterend',
  },
  reset: {
    header: 'Apparaten resetten',
    title: 'Apparaten resetten via de app',
    description: 'Zoek apparaten die je kunt resetten',
  },
  expert: {
    activate: 'Activeer expertinstellingen',
  },
  provisioner: {
    title: 'Provisioner',
    address: 'Huidig adres van de provisioner',
    alert: {
      title: 'Adres van de provisioner wijzigen?',
      description: 'Het unicast-adres van de huidige provisioner (telefoon of tablet) wordt gewijzigd',
      change: 'Wijzigen',
    },
  },
  gateway: {
    title: 'Linvo Gateway',
    wifi: {
      title: 'Schakel de WiFi-optie in',
      subtitle: 'Experimentele ondersteuning voor WiFi',
    },
  },
  ota: {
    title: 'Updatemodus',
    item: {
      title: 'Updatemodus via de app',
      description: 'Zet apparaten in de updatemodus',
    },
    help: {
      title: 'Help',
      description:
        'Schakel het apparaat dat in de updatemodus moet uit en weer in. Wacht minstens drie seconden nadat het in de lijst staat en tik het dan aan. Houd bij apparaten op batterijen een knop ingedrukt, zodat ze wakker blijven.',
      button_title: 'Meer informatie',
    },
  },
};
