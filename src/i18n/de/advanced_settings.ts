/**
 * German texts for expert settings: mesh parameters, device reset, provisioner address, gateway
 * and update mode. A parameter update ends with info when the new values hold for the whole
 * network, or with info_without, which lists in {{names}} the devices left out because they are
 * not permanently awake. Units are part of the wording, so the intervals must be given in
 * milliseconds. The remaining-time texts hold just the unit and need a number in front, as in '5
 * Min. verbleibend'. The update help depends on its order: cut the power briefly, wait at least
 * three seconds after the device is listed, then tap it.
 */
export default {
  update_devices_header: 'Geräte aktualisieren',
  advanced_section_header: 'Erweiterte App-Einstellungen',
  device_list_info: {
    header: 'Geräteinfo anzeigen',
    description: 'Namen der zugehörigen Zentrio anzeigen',
  },
  group_publish: {
    header: 'Geräte einer Gruppe synchronisieren',
    description: 'Alle Geräte melden ihre Statusänderungen',
  },
  enable: {
    header: 'Parameter einstellen',
    description: 'Technische Parameter anpassen',
    info: {
      header: 'Wichtig',
      description:
        'Ändern Sie diese Einstellungen nur, wenn Sie sich mit den Parametern von Bluetooth Mesh auskennen. Sonst können Probleme auftreten!',
    },
  },
  global: {
    parameter_header: 'Globale Parameter',
    network_paramerters: {
      header: 'Übertragung der Geräte',
      description: 'Netzwerkparameter ändern',
    },
    process: {
      title: 'Netzwerkparameter werden aktualisiert',
      done: 'Netzwerkparameter aktualisiert',
      info: 'Die Parameter gelten jetzt für alle Geräte des Netzwerks',
      info_without:
        'Alle Geräte, die immer wach sind, haben die neuen Parameter. Nicht übertragen an: {{names}}',
      description: '{{deviceName}} wird konfiguriert',
    },
  },
  parameter: {
    time: { header: 'Uhrzeit abfragen', description: 'Geräte fragen einander nach der Uhrzeit' },
    time_reach: {
      header: 'Reichweite der Zeitabfrage (TTL)',
      description: 'Über wie viele Geräte eine Abfrage weitergeleitet wird',
    },
    presets_header: 'Voreinstellung der Parameter',
    set_all: 'Für alle Geräte übernehmen',
    preset: {
      description: 'Netzwerkgröße',
      default: 'Standard',
      small: 'Klein',
    },
    network: {
      retransmissions_count: {
        header: 'Anzahl ausgehender Nachrichten',
        description: 'So oft wird jede Nachricht gesendet',
      },
      transmissions_interval: {
        header: 'Abstand ausgehender Nachrichten',
        description: 'Zeit zwischen zwei Nachrichten (in ms)',
      },
    },
    relay: {
      count: {
        header: 'Anzahl weitergeleiteter Nachrichten',
        description: 'So oft wird jede Nachricht weitergeleitet',
      },
      interval: {
        header: 'Abstand weitergeleiteter Nachrichten',
        description: 'Zeit zwischen zwei weitergeleiteten Nachrichten (in ms)',
      },
    },
  },
  generic: {
    progress: 'Fortschritt',
    configured: 'Konfigurierte Geräte',
    failed: 'Geräte mit Fehler',
    retry: 'Wiederholen',
    minutes_remaining: 'Min. verbleibend',
    seconds_remaining: 'Sek. verbleibend',
  },
  reset: {
    header: 'Geräte zurücksetzen',
    title: 'Geräte über die App zurücksetzen',
    description: 'Nach Geräten suchen, die sich zurücksetzen lassen',
  },
  expert: {
    activate: 'Experteneinstellungen aktivieren',
  },
  provisioner: {
    title: 'Provisioner',
    address: 'Aktuelle Adresse des Provisioners',
    alert: {
      title: 'Adresse des Provisioners ändern?',
      description: 'Die Unicast-Adresse des aktuellen Provisioners (Smartphone oder Tablet) wird geändert',
      change: 'Ändern',
    },
  },
  gateway: {
    title: 'Linvo Gateway',
    wifi: {
      title: 'WLAN-Option aktivieren',
      subtitle: 'Experimentelle Unterstützung für WLAN',
    },
  },
  ota: {
    title: 'Updatemodus',
    item: {
      title: 'Updatemodus über die App',
      description: 'Geräte in den Updatemodus versetzen',
    },
    help: {
      title: 'Hilfe',
      description:
        'Nehmen Sie das Gerät, das in den Updatemodus wechseln soll, kurz vom Strom. Warten Sie mindestens drei Sekunden, nachdem es in der Liste erschienen ist. Tippen Sie es dann an. Halten Sie bei batteriebetriebenen Geräten eine Taste gedrückt, damit sie wach bleiben.',
      button_title: 'Mehr erfahren',
    },
  },
};
