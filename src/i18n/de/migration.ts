export default {
  title: 'Migration',
  info: {
    title:
      'Für diese Version der App brauchen Ihre Geräte ein Update. Danach können Sie alles nutzen, was neu ist.',
    hint: 'Je nach Größe Ihres Netzwerks kann das etwas dauern.',
    features: {
      look: 'Neues Design und einfachere Bedienung',
      cloud: 'Linvo Cloud und Alexa',
      scheduling: 'Zeitpläne und Farbwechsel',
      scenes: 'Szenen mit Geräten aus allen Räumen',
    },
  },
  wallswitch: {
    title: 'Neu bei Wandschaltern',
    subtitle:
      'Bisher hat derselbe Druck eine Gruppe ein- und ausgeschaltet. Nach dem Update gibt es zwei getrennte Aktionen: Die eine schaltet die Gruppe ein, die andere schaltet sie aus.\nSo tun Ihre Leuchten immer, was Sie erwarten.',
  },
  location: {
    title: 'Gehen Sie in den Raum',
    room: 'Raum: {{roomName}}',
    subtitle: 'Gehen Sie in diesen Raum, damit Ihr Smartphone die beste Verbindung zu seinen Geräten hat.',
    confirm: 'Ich bin da',
  },
  room: {
    title: 'Raum auswählen',
    updated: 'Aktualisiert',
    updated_count: 'Aktualisiert ({{updatedDeviceCount}}/{{deviceCount}})',
  },
  task: {
    not_updated: 'Noch nicht aktualisiert',
    progress: 'Update läuft...',
    error: 'Update fehlgeschlagen. Tippen Sie, um es noch einmal zu versuchen.',
    low_battery: 'Batterie zu schwach',
  },
  loading: {
    title: '{{roomName}} wird aktualisiert',
    all: 'Alle aktualisieren',
    stop: 'Nach diesem Gerät anhalten',
    tasks: {
      prepare: 'Update wird vorbereitet',
      update: 'Gerät wird aktualisiert',
      migrate: 'Konfiguration wird wiederhergestellt',
    },
    abort_alert: {
      title: 'Bitte warten',
      description:
        'Wenn Sie jetzt abbrechen, kann das Netzwerk unbrauchbar werden. Warten Sie, bis das Update abgeschlossen ist, und lassen Sie die App geöffnet.',
    },
  },
  success: {
    title: 'Geschafft!',
    subtitle: 'Alle Geräte in diesem Raum sind aktualisiert: {{roomName}}',
    configuration: 'Die Konfiguration aller Geräte in diesem Raum ist aktualisiert: {{roomName}}',
  },
  onboarding: {
    app: {
      title:
        'Willkommen in der neuen App!\nIhr Netzwerk ist auf dem neuesten Stand. Sehen Sie sich kurz an, was neu ist.',
      button: 'Neues ansehen',
    },
    scenes: {
      title: 'Szenen',
      description:
        'Szenen gehören nicht mehr zu einer Gruppe. Sie haben jetzt einen eigenen Tab und können Geräte aus allen Räumen enthalten.',
    },
    home: {
      title: 'Zuhause',
      description:
        'Die Startseite führt Sie zu Ihren Räumen und Geräten. Markieren Sie Gruppen, Szenen und Geräte als Favoriten, um sie dort zu finden.',
    },
    schedules: {
      title: 'Zeitpläne',
      description: 'Lassen Sie Ihre Leuchten von selbst an- und ausgehen, wann Sie es möchten.',
    },
  },
  configuration: {
    title: 'Einige Konfigurationen ändern sich',
    description:
      'Um Platz für neue Funktionen wie Zeitpläne zu schaffen, kann ein Gerät jetzt weniger Funktionen gleichzeitig haben. EnOcean wird darum hier ausgeschaltet:',
    info: 'Um später wieder einen EnOcean-Schalter hinzuzufügen, nutzen Sie weniger Ports.',
    device_subtitle: 'Kein Platz mehr für EnOcean',
  },
  furniture_sensor: {
    title: 'Neu bei Möbelsensoren',
    description:
      'Der Sensor kann keine Szene mehr aktivieren.\nWählen Sie stattdessen eine Lichtstimmung für ihn.',
  },
  help: {
    title: 'Hilfe',
    description:
      'Bleiben Sie nah an dem Gerät, das gerade aktualisiert wird, und nehmen Sie es nicht vom Strom. Trennen Sie andere Apps wie Orvanta Linvo Mesh v1 vom Netzwerk.',
    button_title: 'Mehr erfahren',
  },
};
