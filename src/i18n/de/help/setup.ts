export default {
  device_placement: {
    title: 'Gerät richtig platzieren',
    description1: {
      text: `# Gerät richtig platzieren
Ihre Geräte sprechen über Funk miteinander. Wie gut das klappt, hängt davon ab, wo sie sind.

- Bringen Sie jedes Gerät in der Nähe eines netzbetriebenen an: im selben Raum oder im Raum nebenan.
- Achten Sie darauf, dass kein Metall, kein Spiegel und kein dicker Beton dazwischen ist. Installieren Sie Geräte nicht in geschlossenen Metallschränken.
- Halten Sie Abstand zu WLAN-Routern und Mikrowellen.
- Liegt ein Raum weit weg von allen anderen? Bringen Sie auf halbem Weg ein netzbetriebenes Gerät an. Es gibt Nachrichten weiter.

_Tipp_: Fügen Sie ein Gerät zu Ihrem Netzwerk hinzu und probieren Sie es an seinem Platz aus, bevor Sie es fest montieren.

# Wenn ein Gerät langsam reagiert
Versetzen Sie es ein wenig oder fügen Sie zwischen ihm und dem nächsten ein netzbetriebenes Gerät hinzu. Mehr dazu steht auf der Seite **Reichweite**.`,
    },
  },
  setup_order: {
    title: 'Reihenfolge der Einrichtung',
    description1: {
      text: `# Reihenfolge der Einrichtung
So geht es am schnellsten:

1: Erstellen Sie ein Netzwerk und wählen Sie seine Räume.
2: Fügen Sie alle netzbetriebenen Geräte hinzu, zum Beispiel Leuchten und Boxen. Sie machen Ihr Netzwerk größer und zuverlässiger.
3: Öffnen Sie die Seite jeder Box und wählen Sie, welche Geräte angeschlossen sind.
4: Erstellen Sie Gruppen für Leuchten, die zusammengehören.
5: Fügen Sie Schalter, Fernbedienungen und Sensoren hinzu und wählen Sie, was sie steuern.
6: Erstellen Sie Szenen für Ihre liebsten Stimmungen.
7: Öffnen Sie die **Übersicht** und arbeiten Sie die Checkliste ab.
8: Tippen Sie auf **Installation abschließen**, um das Netzwerk zu teilen oder selbst zu nutzen.`,
    },
  },
  setup_mode: {
    title: 'Einrichtungsmodus',
    description1: {
      text: `# Einrichtungsmodus
Die App hat zwei Modi. Oben in den Einstellungen wechseln Sie zwischen ihnen.

**Der Einrichtungsmodus** ist zum Aufbau eines Netzwerks da: Fügen Sie Geräte hinzu, verteilen Sie sie auf Räume und Gruppen und bestimmen Sie, was Ihre Schalter steuern. Die Übersicht zeigt, was noch zu tun ist.

**Der Steuermodus** ist für jeden Tag: Ihre Favoriten und Räume stehen im Tab **Zuhause**, und Zeitpläne schalten Ihre Leuchten von selbst ein und aus.

Sie können jederzeit wechseln. Ihre Geräte und Einstellungen bleiben, wie sie sind.`,
    },
  },
  network_create: {
    title: 'Mesh-Netzwerk erstellen/importieren',
    description1: {
      text: `# Ein Netzwerk erstellen
1: Öffnen Sie die Einstellungen und tippen Sie auf **Verlassen**. Sie sehen jetzt alle Ihre Netzwerke.
2: Tippen Sie auf **Netzwerk hinzufügen** oder das Pluszeichen und dann auf **Netzwerk erstellen**.
3: Geben Sie dem Netzwerk einen Namen.
4: Wählen Sie die Räume, die Sie brauchen. Weitere Räume können Sie später hinzufügen.
5: Tippen Sie auf **Netzwerk erstellen** oder **Erstellen**.

# Ein Netzwerk importieren
1: Öffnen Sie die Einstellungen und tippen Sie auf **Verlassen**. Sie sehen jetzt alle Ihre Netzwerke.
2: Tippen Sie auf **Netzwerk hinzufügen** oder das Pluszeichen.
3: Haben Sie eine Datei? Tippen Sie auf **Netzwerk importieren** und wählen Sie die .linvo-Datei. Haben Sie einen QR-Code? Tippen Sie auf **QR-Code scannen**.

Sie können auch in Ihren Nachrichten auf eine .linvo-Datei tippen und sie mit dieser App öffnen.`,
    },
  },
  room: {
    title: 'Raum erstellen',
    description1: {
      text: `# Raum erstellen
Mit Räumen behalten Sie den Überblick über Ihre Geräte und können alle Leuchten eines Raums auf einmal steuern.

1: Öffnen Sie die Einstellungen und wechseln Sie in den Einrichtungsmodus.
2: Tippen Sie auf **Netzwerkeinstellungen** und dann auf **Räume**.
3: Tippen Sie auf **Raum hinzufügen** oder das Pluszeichen.
4: Geben Sie einen Namen ein und wählen Sie ein Symbol.
5: Tippen Sie auf **Raum erstellen** oder **Fertig**.

Sie können einen Raum auch erstellen, während Sie ein Gerät hinzufügen.

# Einen Raum ändern oder löschen
Öffnen Sie den Raum. Über das Menü oben können Sie ihn umbenennen, seine Geräte verschieben oder ihn löschen. Jedes Netzwerk behält mindestens einen Raum.`,
    },
  },
  led_status: {
    title: 'Status-LED der Geräte',
    description1: {
      text: `# Status-LED der Geräte
Viele Geräte haben eine kleine LED, die zeigt, was sie gerade tun.

- **Die LED blinkt regelmäßig:** Das Gerät wartet darauf, zu einem Netzwerk hinzugefügt zu werden.
- **Die LED blinkt nicht:** Das Gerät gehört vielleicht schon zu einem Netzwerk oder hat keinen Strom.

Was andere Signale bedeuten, ist bei jedem Gerät anders. Es steht in der Anleitung des Geräts.

# Welches Gerät ist es?
Sehen Sie beim Hinzufügen mehrere Geräte in der Liste? Tippen Sie auf das Symbol am Anfang einer Zeile. Das Gerät zeigt Ihnen dann, welches es ist, zum Beispiel durch Blinken. Tippen Sie noch einmal auf das Symbol, um es zu beenden.`,
    },
  },
  device_add: {
    title: 'Gerät hinzufügen',
    description1: {
      text: `# Gerät hinzufügen
1: Versorgen Sie das Gerät mit Strom und bleiben Sie in seiner Nähe.
2: Wechseln Sie in den Einrichtungsmodus, öffnen Sie den Tab **Geräte** und tippen Sie auf **Gerät hinzufügen** oder das Pluszeichen.
3: Warten Sie, bis Ihr Gerät in der Liste erscheint, und tippen Sie es an.
4: Geben Sie ihm einen Namen und wählen Sie seinen Raum.
5: Tippen Sie auf **Zum Netzwerk hinzufügen** oder **Hinzufügen** und warten Sie, bis die App fertig ist. Lassen Sie die App geöffnet.

Bei batteriebetriebenen Geräten: Halten Sie eine beliebige Taste gedrückt, wenn die App Sie bittet, das Gerät aufzuwecken.

# Ihr Gerät steht nicht in der Liste?
- Prüfen Sie, ob es Strom hat und Bluetooth eingeschaltet ist.
- Gehen Sie näher heran und tippen Sie auf **Erneut suchen**.
- War das Gerät schon in Gebrauch? Es gehört vielleicht noch zu einem anderen Netzwerk. Setzen Sie es zuerst zurück, wie es die Seite **Gerät zurücksetzen** beschreibt.

# Das Hinzufügen ist fehlgeschlagen?
Tippen Sie auf **Erneut versuchen**. Wenn das nicht hilft, setzen Sie das Gerät zurück und beginnen Sie von vorn.`,
    },
  },
  device_configure: {
    title: 'Gerät konfigurieren',
    description1: {
      text: `# Gerät konfigurieren
Die meisten Leuchten funktionieren gleich nach dem Hinzufügen. Manche Geräte müssen mehr wissen. Wechseln Sie in den Einrichtungsmodus und öffnen Sie den Tab **Geräte**.

- **Boxen:** Öffnen Sie die Seite der Box und tippen Sie auf **Geräte hinzufügen**. Wählen Sie für jeden Port, was angeschlossen ist.
- **Wandschalter:** Öffnen Sie die Seite des Schalters und tippen Sie auf **Schnelleinrichtung**. Wählen Sie, was er steuert.
- **Fernbedienungen und Sensoren:** Öffnen Sie das Gerät und tippen Sie auf **Verbinden**. Wählen Sie, was es steuert.
- **Gateway:** Folgen Sie den Schritten auf der Seite **Gateway und Amazon Alexa**.

Die Checkliste in der **Übersicht** zeigt, welche Sensoren noch nicht verbunden sind.

# Später ändern
Öffnen Sie das Gerät und das Menü oben. Dort können Sie das Gerät umbenennen, in einen anderen Raum verschieben, seine Einstellungen öffnen oder, bei Boxen, auf **Neu konfigurieren** tippen.`,
    },
  },
  device_reset: {
    title: 'Gerät zurücksetzen',
    description1: {
      text: `# Gerät zurücksetzen
Ein Gerät kann nur zu einem Netzwerk gehören. Setzen Sie es zurück, bevor Sie es zu einem anderen hinzufügen.

# Das Gerät ist in Ihrem Netzwerk
1: Wechseln Sie in den Einrichtungsmodus und öffnen Sie den Tab **Geräte**.
2: Öffnen Sie das Gerät und das Menü oben.
3: Tippen Sie auf **Löschen** und bestätigen Sie.

Die App entfernt das Gerät und setzt es zurück. Ohne Verbindung zu Ihrem Netzwerk können Sie das Gerät nur vergessen. Dann müssen Sie es selbst zurücksetzen.

# Das Gerät ist in einem anderen Netzwerk
1: Öffnen Sie die Einstellungen und wechseln Sie in den Einrichtungsmodus.
2: Tippen Sie auf **Experteneinstellungen** und dann auf **Geräte über die App zurücksetzen**.
3: Nehmen Sie das Gerät kurz vom Strom.
4: Warten Sie, bis es seit mindestens drei Sekunden in der Liste steht, und tippen Sie es an.

Bei batteriebetriebenen Geräten: Halten Sie eine beliebige Taste gedrückt, bis das Gerät zurückgesetzt ist.

# Von Hand zurücksetzen
Viele Geräte haben eine Reset-Taste. Wo sie ist und wie lange Sie sie drücken müssen, zeigt die Anleitung des Geräts.`,
    },
  },
  device_ota: {
    title: 'Firmware aktualisieren',
    description1: {
      text: `# Firmware aktualisieren
Updates bringen neue Funktionen und machen Ihre Geräte zuverlässiger. Die App bringt sie mit, Sie müssen also nichts herunterladen.

1: Wechseln Sie in den Einrichtungsmodus, öffnen Sie die **Übersicht** und tippen Sie auf **Firmware aktualisieren**.
2: Wählen Sie einen Raum, gehen Sie dorthin und tippen Sie auf **Ich bin da**.
3: Tippen Sie auf ein Gerät, um es zu aktualisieren. Bleiben Sie in seiner Nähe und lassen Sie die App geöffnet.

Um ein einzelnes Gerät zu aktualisieren, öffnen Sie es und sein Menü. Tippen Sie auf **Einstellungen**, **Firmware-Version** und dann auf **Aktualisieren**.

Bei batteriebetriebenen Geräten: Halten Sie eine der Tasten gedrückt, bis das Update abgeschlossen ist.

# Das Update ist fehlgeschlagen?
Versuchen Sie es zuerst noch einmal. Antwortet das Gerät nicht mehr, versetzen Sie es in den Updatemodus:

1: Öffnen Sie im Einrichtungsmodus die Einstellungen und tippen Sie auf **Experteneinstellungen** und dann auf **Updatemodus über die App**.
2: Nehmen Sie das Gerät kurz vom Strom.
3: Warten Sie, bis es seit mindestens drei Sekunden in der Liste steht, und tippen Sie es an.
4: Die Liste **Geräte im Updatemodus** öffnet sich. Tippen Sie dort auf das Gerät, um es zu aktualisieren.`,
    },
  },
  migration: {
    title: 'Migration von App 1.x zu App 2.x',
    description1: {
      text: `# Migration von App 1.x zu App 2.x
Bei Netzwerken aus der ersten App brauchen alle Geräte ein Update. Die App erledigt das Raum für Raum.

1: Teilen Sie das Netzwerk aus der alten App und importieren Sie es in diese.
2: Wechseln Sie in den Einrichtungsmodus, öffnen Sie die **Übersicht** und tippen Sie auf **Firmware aktualisieren**.
3: Wählen Sie einen Raum, gehen Sie dorthin und tippen Sie auf **Ich bin da**.
4: Tippen Sie auf **Alle aktualisieren** oder auf ein Gerät nach dem anderen. Die App sagt Ihnen, wenn Sie einen Schalter aufwecken müssen.

Bei jedem Gerät liest die App die Einstellungen, setzt es zurück, aktualisiert seine Firmware und stellt die Einstellungen so weit wie möglich wieder her. Das dauert bis zu zwei Minuten pro Gerät.

**Wichtig:** Sobald Sie begonnen haben, nutzen Sie die alte App für dieses Netzwerk nicht mehr. Schließen Sie sie auf allen Smartphones.

# Wenn etwas schiefgeht
- Bleiben Sie in der Nähe des Geräts und versuchen Sie es noch einmal.
- Schlägt das Update eines Geräts immer wieder fehl, setzen Sie das Gerät zurück, fügen Sie es neu hinzu und wählen Sie seine Einstellungen noch einmal.

# Noch nicht so weit?
Mit dieser App können Sie Ihre Geräte trotzdem steuern. Um etwas an Ihrem Netzwerk zu ändern, schließen Sie zuerst die Migration ab.`,
    },
  },
  compatibility: {
    title: 'Kompatibilität',
    description1: {
      text: `# Kompatibilität
Die App funktioniert mit Orvanta-Geräten für Linvo Mesh und mit ausgewählten Geräten anderer Hersteller:

- **Jung:** Wandschalter, Steckdosen und Bewegungssensoren von JUNG HOME
- **Rozize:** Modul Q, Cubic, Q Four, ZEN, Lighting Pad Lounge, Leggera, LSC-Leuchten und R One
- **Steinel:** Leuchten und Sensoren mit Bluetooth Mesh
- **Ledvance:** Bluetooth-Mesh-Steckdose
- **Kesseboehmer:** Klappenbeschlag Plindo
- **EnOcean:** Bluetooth-Schalter mit einer oder zwei Wippen

Welche Smartphones Sie verwenden können, steht auf der Seite **Unterstützte Betriebssysteme**.`,
    },
  },
};
