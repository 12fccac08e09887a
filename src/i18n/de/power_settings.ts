/**
 * Supplies the German texts for choosing how lights start after a power cut: off, on, last state
 * or a custom state. Some texts quote button labels word for word: info.description repeats
 * default.button and default.update repeats default.button_update, so a renamed button needs both
 * places edited. The info text says the setting covers devices added from now on, and the alert
 * asks whether existing ones should change too. When that run ends, process.info fits full
 * success, while info_without lists the unchanged devices in its names placeholder.
 */
export default {
  header: 'Verhalten nach Stromausfall',
  configured: 'Konfigurierte Geräte',
  failed: 'Geräte mit Fehler',
  not_supported: 'Für dieses Gerät lässt sich das Verhalten nach einem Stromausfall nicht einstellen.',
  not_supported_short: 'Nicht unterstützt',
  turn: {
    off: {
      title: 'Aus',
      description: 'Leuchten bleiben aus',
    },
    on: {
      title: 'Ein',
      description: 'Leuchten gehen an',
    },
  },
  alert: {
    title: 'Auch vorhandene Leuchten ändern?',
    description: 'In einem großen Netzwerk kann das eine Weile dauern.',
    later: 'Später',
    now: 'Jetzt',
  },
  remember: {
    title: 'Letzter Zustand',
    description: 'Leuchten kehren in ihren letzten Zustand zurück',
  },
  default: {
    title: 'Eigener Zustand',
    subtitle: 'Leuchten starten so, wie Sie es eingestellt haben',
    button: 'Für alle Geräte übernehmen',
    update:
      'Tippen Sie auf „Aktuelle Einstellungen verwenden“, damit die Leuchte so startet, wie sie jetzt eingestellt ist',
    button_update: 'Aktuelle Einstellungen verwenden',
    description: {
      title: 'Eigener Zustand',
      description:
        'Sie können auch festlegen, wie eine Leuchte startet. Tun Sie das für jede Leuchte einzeln: Öffnen Sie die Leuchte und dann ihre Einstellungen.',
    },
  },
  info: {
    title: 'Standard nach einem Stromausfall',
    description:
      'Diese Einstellung gilt für Geräte, die Sie ab jetzt hinzufügen. Um vorhandene Geräte zu ändern, tippen Sie auf „Für alle Geräte übernehmen“.',
  },
  process: {
    title: 'Verhalten nach Stromausfall wird aktualisiert',
    done: 'Verhalten nach Stromausfall aktualisiert',
    info: 'Die Einstellung gilt jetzt für alle Geräte Ihres Netzwerks',
    info_without: 'Die Einstellung gilt jetzt für alle Geräte, die sie unterstützen. Unverändert: {{names}}',
    description: '{{deviceName}} wird konfiguriert',
  },
};
