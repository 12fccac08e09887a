import { cloudUrl } from '../../cloudUrl';

export default {
  rooms: {
    title: 'Räume',
    description1: {
      text: `# Räume
Jedes Gerät gehört zu einem Raum. Im Steuermodus zeigt der Tab **Zuhause** Ihre Räume: Tippen Sie auf das Symbol eines Raums, um alle seine Leuchten ein- oder auszuschalten, oder öffnen Sie den Raum, um sie zu dimmen.

# Ein Gerät in einen anderen Raum verschieben
1: Wechseln Sie in den Einrichtungsmodus und öffnen Sie den Tab **Geräte**.
2: Öffnen Sie das Gerät und das Menü oben.
3: Tippen Sie auf **In anderen Raum verschieben** und wählen Sie den Raum.

Um mehrere Geräte auf einmal zu verschieben, öffnen Sie im Einrichtungsmodus die Einstellungen. Tippen Sie auf **Netzwerkeinstellungen** und dann auf **Räume**. Öffnen Sie den Raum und wählen Sie in seinem Menü **Geräte verschieben**.

Wie Sie einen Raum hinzufügen, steht auf der Seite **Raum erstellen**.

# Favoriten
Ihre liebsten Gruppen, Szenen und Geräte stehen im Tab **Zuhause**. Um einen Favoriten hinzuzufügen, wechseln Sie in den Steuermodus, öffnen Sie ihn und tippen Sie oben auf den Stern. Tippen Sie noch einmal auf den Stern, um ihn zu entfernen.`,
    },
  },
  groups: {
    title: 'Gruppen',
    description1: {
      text: `# Gruppen
Mit einer Gruppe steuern Sie mehrere Geräte auf einmal, auch in verschiedenen Räumen. Ein Gerät kann zu mehreren Gruppen gehören.

1: Öffnen Sie den Tab **Gruppen** und tippen Sie auf **Gruppe erstellen** oder das Pluszeichen.
2: Wählen Sie die Geräte.
3: Geben Sie der Gruppe einen Namen und ein Symbol.
4: Tippen Sie auf **Gruppe erstellen** oder **Hinzufügen** und warten Sie, bis die Gruppe auf ihren Geräten gespeichert ist.

# Eine Gruppe ändern
Öffnen Sie die Gruppe und ihr Menü. **Umbenennen** ändert Namen und Symbol, **Bearbeiten** die Geräte.

# Ein Gerät lässt sich nicht auswählen?
Jedes Gerät hat Platz für eine feste Zahl von Gruppen. Entfernen Sie es zuerst aus einer anderen.`,
    },
  },
  scenes: {
    title: 'Szenen',
    description1: {
      text: `# Szenen
Eine Szene merkt sich, wie Sie Ihre Leuchten eingestellt haben. Ein Fingertipp, und alles ist wieder so.

1: Öffnen Sie den Tab **Szenen** und tippen Sie auf **Szene erstellen** oder das Pluszeichen.
2: Wählen Sie die Geräte.
3: Stellen Sie jedes Gerät so ein, wie Sie es möchten.
4: Geben Sie der Szene einen Namen und ein Symbol und tippen Sie auf **Szene erstellen** oder **Weiter**.

Szenen lassen sich auch mit den Tasten Ihrer Schalter und Fernbedienungen, mit einem Zeitplan oder per Stimme aktivieren.

# Lichtstimmungen
Jedes Netzwerk hat vier Lichtstimmungen für alle seine Leuchten: **Hell**, **Gedimmt**, **Nacht** und **Gemütlich**. Um sie zu ändern, öffnen Sie die Einstellungen und tippen Sie auf **Netzwerkeinstellungen** und dann auf **Lichtstimmungen**.`,
    },
  },
  scheduling: {
    title: 'Zeitpläne',
    description1: {
      text: `# Zeitpläne
Mit einem Zeitplan gehen Ihre Geräte von selbst an und aus.

1: Wechseln Sie in den Steuermodus und öffnen Sie den Tab **Zeitpläne**.
2: Tippen Sie auf **Zeitplan erstellen** oder das Pluszeichen und geben Sie einen Namen ein.
3: Wählen Sie einen Raum, eine Gruppe, eine Szene oder alle Geräte.
4: Wählen Sie, was wann passieren soll. Sie können auch festlegen, wann es endet.
5: Wählen Sie die Tage, an denen sich der Zeitplan wiederholt, und tippen Sie auf **Erstellen** oder **Speichern**.

Der Zeitplan ist in Ihren Geräten gespeichert. Er läuft auch, wenn Ihr Smartphone aus oder nicht zu Hause ist.

# Gut zu wissen
- Ohne Tage zur Wiederholung läuft ein Zeitplan nur einmal.
- Geräte von Jung brauchen mindestens einen Tag zur Wiederholung.
- Öffnen Sie nach einem Stromausfall die App und verbinden Sie sich mit Ihrem Netzwerk, damit Ihre Geräte wieder die richtige Uhrzeit haben.
- Öffnen Sie die App mindestens alle sechs Monate einmal zu Hause. Ihre Geräte kennen nur die nächste Umstellung auf Sommer- oder Winterzeit.`,
    },
  },
  poweroff_behaviour: {
    title: 'Verhalten nach Stromausfall',
    description1: {
      text: `# Verhalten nach Stromausfall
Sie bestimmen, was Ihre Leuchten tun, wenn der Strom zurückkommt:

- **Aus:** Die Leuchten bleiben aus.
- **Letzter Zustand:** Die Leuchten sind wieder wie vorher.
- **Eigener Zustand:** Jede Leuchte startet mit der Helligkeit und Farbe, die Sie für sie eingestellt haben.

# Für alle Leuchten
Öffnen Sie die Einstellungen und tippen Sie auf **Netzwerkeinstellungen** und dann auf **Verhalten nach Stromausfall**. Ihre Wahl gilt für Leuchten, die Sie ab jetzt hinzufügen. Um auch vorhandene Leuchten zu ändern, tippen Sie auf **Für alle Geräte übernehmen**.

# Für eine einzelne Leuchte
1: Stellen Sie die Helligkeit und Farbe ein, mit der die Leuchte starten soll.
2: Öffnen Sie ihr Menü und tippen Sie auf **Einstellungen** und dann auf **Verhalten nach Stromausfall**.
3: Wählen Sie **Eigener Zustand** und tippen Sie auf **Aktuelle Einstellungen verwenden**.`,
    },
  },
  lock_mode: {
    title: 'App sperren',
    description1: {
      text: `# App sperren
Sperren Sie die App, um Ihr Netzwerk vor ungewollten Änderungen zu schützen, zum Beispiel durch Kinder oder Gäste. Alle können Ihre Geräte weiter steuern, aber niemand kann etwas hinzufügen, ändern oder löschen.

1: Wechseln Sie in den Steuermodus und öffnen Sie die Einstellungen.
2: Tippen Sie auf **Sperren** und dann auf **Aktivieren**.
3: Geben Sie eine PIN mit vier Ziffern ein und bestätigen Sie sie mit einer zweiten Eingabe.

# Die App entsperren
Öffnen Sie die Einstellungen, tippen Sie auf **Entsperren** und geben Sie Ihre PIN ein. Damit wird die PIN auch entfernt: Beim nächsten Mal legen Sie eine neue fest.

**Wichtig:** Merken Sie sich Ihre PIN. Die App kann sie Ihnen nicht anzeigen.

**PIN vergessen?** Löschen Sie die App und installieren Sie sie neu. Das löscht auch Ihre Netzwerke von diesem Smartphone. Stellen Sie deshalb vorher sicher, dass ein anderes Smartphone oder die Cloud sie hat.`,
    },
  },
  network_management: {
    title: 'Netzwerke verwalten',
    description1: {
      text: `# Netzwerke verwalten
Sie können mehrere Netzwerke haben, zum Beispiel für Ihr Zuhause und Ihr Büro. Die App steuert immer eines davon.

Um alle Ihre Netzwerke zu sehen, öffnen Sie die Einstellungen und tippen Sie auf **Verlassen**. Tippen Sie dann auf ein Netzwerk:

- **Verbinden** öffnet es. Wählen Sie vorher den Einrichtungsmodus oder den Steuermodus.
- **Teilen** schickt es jemand anderem.
- **Archivieren** legt es zu den archivierten Netzwerken. Tippen Sie auf **Aus dem Archiv holen**, um es wieder zu nutzen.
- **Vergessen** entfernt es von diesem Smartphone. Die Geräte funktionieren weiter, aber dieses Smartphone kann sie nicht mehr steuern.

**Wichtig:** Ohne seine Datei ist ein vergessenes Netzwerk endgültig weg, und Sie müssen alle Geräte zurücksetzen und neu hinzufügen. Teilen Sie es vorher und bewahren Sie die Datei sicher auf.

# Netzwerke in der Cloud
Ein Netzwerk mit Gateway ist auch in Ihrem Linvo-Cloud-Konto gespeichert. Um es auf ein anderes Smartphone zu laden, öffnen Sie dort die Einstellungen und tippen Sie oben auf das Kontosymbol. Melden Sie sich an, tippen Sie auf **Synchronisierte Netzwerke** und dann auf das Download-Symbol neben dem Netzwerk.

Hat dieses Smartphone noch kein Netzwerk, erstellen Sie dort zuerst ein neues. Sie können es später mit **Vergessen** entfernen.`,
    },
  },
  webapi: {
    title: 'WebAPI',
    description1: {
      text: `# WebAPI
Entwickler erreichen die Netzwerke in ihrem Linvo-Cloud-Konto über eine Web-API. Ihre Adresse ist ${cloudUrl}/api/core.`,
    },
  },
  veriviruvav: {
    title: 'VeriViruvav',
    description1: {
      text: `# VeriViruvav
Der Inhalt folgt in Kürze.`,
    },
  },
  app20: {
    title: 'Neu in App 2.0',
    description1: {
      text: `# Neu in App 2.0
Version 2 ist eine von Grund auf neue App:

- **Einrichtungsmodus und Steuermodus:** der eine zum Aufbau Ihres Netzwerks, der andere für jeden Tag.
- **Zuhause:** Ihre Favoriten und Räume auf einen Blick.
- **Szenen** können Geräte aus allen Räumen enthalten.
- **Zeitpläne** schalten Ihre Geräte von selbst ein und aus.
- **Linvo Cloud:** Steuern Sie Ihre Geräte mit Amazon Alexa per Stimme.
- **Dunkel und hell:** Wählen Sie das Design, das Ihnen gefällt, oder richten Sie es nach Ihrem Smartphone.

Haben Sie ein Netzwerk aus der ersten App? Die Seite **Migration von App 1.x zu App 2.x** zeigt, wie Sie es mitnehmen.`,
    },
  },
  mesh_network: {
    title: 'Was ist ein „Mesh-Netzwerk“?',
    description1: {
      text: `# Was ist ein Mesh-Netzwerk?
In einem Mesh-Netzwerk kann jedes Gerät Nachrichten an die anderen weitergeben. Ihr Smartphone muss nur ein Gerät erreichen, und die Nachricht findet ihren Weg durch Ihr Zuhause.

- **Kein Internet nötig:** Ihre Geräte sprechen über Bluetooth miteinander.
- **Große Reichweite:** Jedes netzbetriebene Gerät macht das Netzwerk größer.
- **Zuverlässig:** Fällt ein Gerät aus, nehmen Nachrichten einen anderen Weg.
- **Sicher:** Alle Nachrichten sind verschlüsselt. Nur Smartphones mit Ihrem Netzwerk können Ihre Geräte steuern.`,
    },
  },
  network_range: {
    title: 'Reichweite',
    description1: {
      text: `# Reichweite
Wie weit ein Gerät reicht, hängt von Ihrem Zuhause ab. Wände, Decken und Metall schwächen das Signal, freier Raum nicht.

Netzbetriebene Geräte geben Nachrichten weiter. Jedes weitere macht Ihr Netzwerk größer.

# Wenn ein Gerät nicht erreichbar ist
- Prüfen Sie, ob alle netzbetriebenen Geräte Strom haben. Nehmen Sie Leuchten nicht vom Strom, um sie auszuschalten. Nutzen Sie die App oder einen Schalter aus Ihrem Netzwerk.
- Fügen Sie auf halbem Weg zu diesem Gerät ein netzbetriebenes hinzu.
- Gehen Sie mit Ihrem Smartphone näher an Ihre Geräte.

Weitere Tipps stehen auf der Seite **Gerät richtig platzieren**.`,
    },
  },
  supported_langauges: {
    title: 'Unterstützte Sprachen',
    description1: {
      text: `# Unterstützte Sprachen
Die App spricht:

- Čeština
- Dansk
- Deutsch
- English
- Español
- Français
- Italiano
- Nederlands
- Norsk
- Polski
- Português
- Română
- Slovenčina
- Suomi
- Svenska
- Türkçe
- Русский
- 日本語
- 한국어
- 简体中文
- 繁體中文

Sie richtet sich nach der Sprache Ihres Smartphones. Spricht sie diese noch nicht, nimmt sie die nächste in der Sprachliste Ihres Smartphones, sonst Englisch.

Um die Sprache zu ändern, ändern Sie sie in den Einstellungen Ihres Smartphones und starten Sie die App neu.`,
    },
  },
  supported_os: {
    title: 'Unterstützte Betriebssysteme',
    description1: {
      text: `# Unterstützte Betriebssysteme
- **Android:** Version 7 oder neuer
- **iPhone und iPad:** iOS oder iPadOS 16.4 oder neuer

Ihr Smartphone oder Tablet braucht Bluetooth. Halten Sie sein System aktuell, um die beste Verbindung zu haben.

# Warum fragt Android nach meinem Standort?
Bis Android 11 brauchen Apps Zugriff auf den Standort, um Bluetooth-Geräte zu finden. Für etwas anderes nutzt diese App Ihren Standort nicht.`,
    },
  },
  mainspowered_devices: {
    title: 'Netzbetriebene Geräte',
    description1: {
      text: `# Netzbetriebene Geräte
Leuchten, Boxen, Steckdosen und das Gateway haben immer Strom. Sie erledigen zwei Aufgaben: ihre eigene und das Weitergeben von Nachrichten an andere Geräte. Je mehr Sie davon haben, desto besser funktioniert Ihr Netzwerk.

Nehmen Sie sie nicht vom Strom, um Leuchten auszuschalten. Nutzen Sie stattdessen die App, einen Schalter oder einen Sensor. Ein Gerät ohne Strom kann nicht

- gesteuert werden,
- Nachrichten weitergeben,
- einen Zeitplan starten.

**Warnung:** Lassen Sie Geräte, die an die Netzspannung angeschlossen werden, von einer Elektrofachkraft installieren.`,
    },
  },
  batteypowered_devices: {
    title: 'Batteriebetriebene Geräte',
    description1: {
      text: `# Batteriebetriebene Geräte
Wandschalter, Fernbedienungen und manche Sensoren laufen mit Batterien. Um Energie zu sparen, schlafen sie die meiste Zeit und wachen nur auf, wenn Sie sie benutzen. Nachrichten geben sie nicht weiter.

# Ein Gerät aufwecken
Wenn Sie die Einstellungen eines Geräts ändern, bittet die App Sie, es aufzuwecken:

- **Schalter und Fernbedienungen:** Halten Sie eine beliebige Taste gedrückt, bis das Gerät verbunden ist.
- **Sensoren:** Bewegen Sie Ihre Hand vor dem Sensor.

# Die Batterie prüfen
Wechseln Sie in den Einrichtungsmodus und öffnen Sie den Tab **Geräte**. Öffnen Sie das Gerät und sein Menü und tippen Sie auf **Batterie prüfen**. Die App warnt Sie auch im Tab **Zuhause**, wenn eine Batterie zur Neige geht.`,
    },
  },
  group_management: {
    title: 'Gruppen verwalten',
    description1: {
      text: `Öffnen Sie den Tab **Gruppen**, um eine Gruppe zu erstellen und ihre Geräte zu ändern.`,
    },
  },
  reset_update: {
    title: 'Zurücksetzen und aktualisieren',
    subtitle: 'Geräte zurücksetzen oder aktualisieren',
    description1: {
      title: 'Ein Gerät zurücksetzen oder aktualisieren',
      text: `Löschen Sie ein Gerät in der App, um es zurückzusetzen. Um Ihre Geräte zu aktualisieren, öffnen Sie die **Übersicht** und tippen Sie auf **Firmware aktualisieren**.`,
    },
  },
  time_based_functionality: {
    title: 'Zeitpläne',
    subtitle: 'Ihre Geräte gehen von selbst an und aus',
    description1: {
      title: 'Zeitplan erstellen',
      text: `Öffnen Sie im Steuermodus den Tab **Zeitpläne**, um Geräte zu bestimmten Zeiten ein- und auszuschalten.`,
    },
  },
  supported: {
    langauges: {
      title: 'Sprachen',
      subtitle: 'Sprachen der App',
      description1: {
        title: 'Sprache ändern',
        text: `Die App spricht die Sprache Ihres Smartphones oder Englisch, wenn sie diese nicht kennt.`,
      },
    },
    devices: {
      title: 'Geräte',
      subtitle: 'Geräte, die mit der App funktionieren',
      description1: {
        title: 'Unterstützte Geräte',
        text: `Die App funktioniert mit Orvanta-Geräten für Linvo Mesh und mit ausgewählten Geräten anderer Hersteller.`,
      },
    },
  },
  mesh: {
    network: {
      title: 'Mesh-Netzwerk',
      subtitle: 'So sprechen Ihre Geräte miteinander',
      description1: {
        title: 'Was ist ein Mesh-Netzwerk?',
        text: `In einem Mesh-Netzwerk geben Geräte Nachrichten aneinander weiter. Ihr Smartphone muss nur eines davon erreichen.`,
      },
    },
    provisioning: {
      title: 'Geräte hinzufügen',
      subtitle: 'So kommt ein Gerät in Ihr Netzwerk',
      description1: {
        title: 'Was passiert, wenn Sie ein Gerät hinzufügen?',
        text: `Beim Hinzufügen bekommt ein Gerät die Schlüssel Ihres Netzwerks. Von da an hört es nur noch auf Ihr Netzwerk.`,
      },
    },
  },
};
