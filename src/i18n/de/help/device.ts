export default {
  zentrio: {
    title: 'Zentrio',
    description1: {
      text: `# Allgemeine Informationen
Zentrio-Boxen bringen Ihre Möbelleuchten ins Netzwerk. Sie schließen Leuchten und andere Geräte an die Ports der Box an und steuern jedes davon in der App.

1: Fügen Sie die Box wie jedes andere Gerät hinzu.
2: Öffnen Sie die Seite der Box und tippen Sie auf **Geräte hinzufügen**.
3: Wählen Sie für jeden Port, was angeschlossen ist, und tippen Sie auf **Weiter**.

Manche Boxen kennen ihre Leuchten schon und sind sofort einsatzbereit.

# Box mit 6 Ports
![Box mit 6 Ports](local://img1)
1: Stromeingang
2: Stromausgang
3: Ports für Leuchten und andere Geräte
4: Sensorport

# Box mit 4 Ports
![Box mit 4 Ports](local://img2)
1: Stromeingang
2: Stromausgang
3: Ports für Leuchten und andere Geräte

# Box mit 2 Ports
![Box mit 2 Ports](local://img3)
1: Stromeingang
2: Stromausgang
3: Ports für Leuchten und andere Geräte

# Funktionen der Box
![Reset-Taste und Status-LED](local://img4)
1: Reset-Taste
2: Status-LED

- Die Box gibt Nachrichten an andere Geräte weiter.
- Ein Sensor am Sensorport kann jede Gruppe steuern.
- Sie können einen EnOcean-Schalter anlernen.
- Haben Sie etwas anderes angeschlossen? Wechseln Sie in den Einrichtungsmodus und öffnen Sie den Tab **Geräte**. Öffnen Sie die Seite der Box und ihr Menü und tippen Sie auf **Neu konfigurieren**.

Wohin die Box gehört, beschreibt die Seite **Gerät richtig platzieren**.`,
    },
  },
  wallswitch: {
    title: 'Wandschalter',
    description1: {
      text: `# Wandschalter
Der Wandschalter läuft mit Batterie, Sie können ihn also anbringen, wo Sie möchten. Jede seiner Tasten kann einen Raum, eine Gruppe oder eine Szene steuern.

# Alle Tasten auf einmal verbinden
1: Wechseln Sie in den Einrichtungsmodus und öffnen Sie den Tab **Geräte**.
2: Öffnen Sie die Seite des Schalters und tippen Sie auf **Schnelleinrichtung**.
3: Wählen Sie eine Gruppe, einen Raum oder einzelne Geräte.
4: Halten Sie eine beliebige Taste des Schalters gedrückt, wenn die App Sie bittet, ihn aufzuwecken.

# Jede Taste einzeln verbinden
1: Wechseln Sie in den Einrichtungsmodus und öffnen Sie den Tab **Geräte**.
2: Öffnen Sie die Seite des Schalters und tippen Sie auf **Anpassen**.
3: Tippen Sie im Bild auf eine Taste, dann auf **Verbinden**, und wählen Sie, was sie steuert.
4: Wählen Sie, was passiert, wenn Sie die Taste drücken, halten oder doppelt drücken.
5: Tippen Sie auf **Speichern** und wecken Sie den Schalter auf.

# Eine Taste mit etwas anderem verbinden
Tippen Sie im Abschnitt **Steuerung** auf das Tauschsymbol.

_Tipp_: Reagiert der Schalter langsam? Öffnen Sie sein Menü und tippen Sie auf **Batterie prüfen**.`,
    },
  },
  wallswitch_us: {
    title: 'US-Wandschalter',
    description1: {
      text: `# US-Wandschalter
Das ist der Wandschalter für die USA. Er läuft mit Batterie. Jede seiner Tasten kann einen Raum, eine Gruppe oder eine Szene steuern.

1: Wechseln Sie in den Einrichtungsmodus und öffnen Sie den Tab **Geräte**.
2: Öffnen Sie die Seite des Schalters und tippen Sie auf **Schnelleinrichtung**.
3: Wählen Sie eine Gruppe, einen Raum oder einzelne Geräte.
4: Halten Sie eine beliebige Taste des Schalters gedrückt, wenn die App Sie bittet, ihn aufzuwecken.

Um jede Taste einzeln zu verbinden, tippen Sie auf **Anpassen** statt auf **Schnelleinrichtung**.`,
    },
  },
  remote: {
    title: 'Fernbedienung',
    description1: {
      text: `# Fernbedienung
Die Fernbedienung hat sechs Kanäle. Jeder Kanal steuert eine eigene Gruppe oder einen eigenen Raum.

![Die Bedienelemente der Fernbedienung](local://img1)

1: **Mittlere Taste:** Ein kurzer Druck schaltet die Gruppe ein, ein langer schaltet sie aus.
2: **Steuerring:** Macht Ihre Leuchten heller oder dunkler und ändert Weißton und Farbe.
3: **Tasten A, B und C:** Aktivieren Ihre Szenen und Lichtstimmungen.

# Einen Kanal verbinden
1: Wechseln Sie in den Einrichtungsmodus und öffnen Sie den Tab **Geräte**.
2: Öffnen Sie die Seite der Fernbedienung und wählen Sie einen Kanal von 1 bis 6.
3: Tippen Sie auf **Verbinden** und wählen Sie eine Gruppe, einen Raum oder einzelne Geräte.
4: Halten Sie eine beliebige Taste der Fernbedienung gedrückt, wenn die App Sie bittet, sie aufzuwecken.

# Szenen für die Tasten auswählen
![Die Kanäle und Szenentasten der Fernbedienung](local://img2)
1: Kanäle 1 bis 6
2: Szenentasten A, B und C

Öffnen Sie den Kanal und tippen Sie auf **Taste A**, **Taste B** oder **Taste C**. Wählen Sie dann eine Szene oder eine Lichtstimmung und tippen Sie auf **Speichern** oder **Fertig**. Jeder Kanal hat eigene Szenen.

# Die Fernbedienung zurücksetzen
![Die Reset-Taste der Fernbedienung](local://img3)

Am besten löschen Sie die Fernbedienung in der App, während Sie mit Ihrem Netzwerk verbunden sind. Ist das nicht möglich, nutzen Sie die Reset-Taste, wie es in der Anleitung steht.`,
    },
  },
  remote_eco: {
    title: 'Eco-Fernbedienung',
    description1: {
      text: `# Eco-Fernbedienung
Die Eco-Fernbedienung steuert eine Gruppe oder einen Raum.

![Die Eco-Fernbedienung](local://img1)

- **Steuerring:** Macht Ihre Leuchten heller oder dunkler und ändert Weißton und Farbe.
- **Tasten 1 bis 4:** Aktivieren Ihre Szenen und Lichtstimmungen.

# Die Fernbedienung verbinden
1: Wechseln Sie in den Einrichtungsmodus und öffnen Sie den Tab **Geräte**.
2: Öffnen Sie die Seite der Fernbedienung und tippen Sie auf **Verbinden**.
3: Wählen Sie eine Gruppe, einen Raum oder einzelne Geräte.
4: Halten Sie eine beliebige Taste der Fernbedienung gedrückt, wenn die App Sie bittet, sie aufzuwecken.

# Szenen für die Tasten auswählen
Öffnen Sie die Seite der Fernbedienung und tippen Sie auf eine der Tasten. Wählen Sie dann eine Szene oder eine Lichtstimmung und tippen Sie auf **Speichern** oder **Fertig**.`,
    },
  },
  furniture_switch: {
    title: 'Möbelschalter',
    description1: {
      text: `# Möbelschalter
Der Möbelschalter ist ein kleiner Schalter für Ihre Möbel. Er läuft mit Batterie und steuert eine Gruppe oder einen Raum.

1: Wechseln Sie in den Einrichtungsmodus und öffnen Sie den Tab **Geräte**.
2: Öffnen Sie die Seite des Schalters und tippen Sie auf **Verbinden**.
3: Wählen Sie eine Gruppe, einen Raum oder einzelne Geräte.
4: Halten Sie eine beliebige Taste des Schalters gedrückt, wenn die App Sie bittet, ihn aufzuwecken.

Jetzt können Sie Ihre Leuchten ein- und ausschalten, dimmen und ihren Weißton und ihre Farbe ändern.

Um den Schalter mit etwas anderem zu verbinden, tippen Sie im Abschnitt **Steuerung** auf das Tauschsymbol.`,
    },
  },
  two_channel_interface: {
    title: '2-Kanal-Interface (80–230 V)',
    description1: {
      text: `# 2-Kanal-Interface (80–230 V)
Das Interface bringt gewöhnliche Wandschalter in Ihr Netzwerk. Es hat zwei Eingänge für Schalter und einen Ausgang für eine Lampe. In der App heißt es **2-Kanal-Schalter**.

**Warnung:** Dieses Gerät wird an die Netzspannung angeschlossen. Lassen Sie es von einer Elektrofachkraft installieren.

1: Fügen Sie das Interface wie jedes andere Gerät hinzu. Es steht nun zweimal in Ihrer Geräteliste: Der Eintrag mit der Glühlampe ist die Lampe an seinem Ausgang, der Eintrag mit dem Schalter steht für die beiden Eingänge.
2: Öffnen Sie den Eintrag mit dem Schalter.
3: Tippen Sie auf **Schnelleinrichtung** und wählen Sie die Gruppe oder den Raum, den Ihre Schalter steuern.

Um jedem Eingang eine eigene Aufgabe zu geben, tippen Sie stattdessen auf **Anpassen**.`,
    },
  },
  four_channel_interface: {
    title: '4-Kanal-Interface (Batterie)',
    description1: {
      text: `# 4-Kanal-Interface (Batterie)
Das Interface bringt bis zu vier gewöhnliche Taster in Ihr Netzwerk. Es läuft mit Batterie. In der App heißt es **4-Kanal-Schalter**.

1: Schließen Sie Ihre Taster an, wie es die Anleitung des Interface zeigt.
2: Fügen Sie das Interface wie jedes andere Gerät hinzu. Halten Sie einen der Taster gedrückt, damit es wach bleibt.
3: Öffnen Sie es und tippen Sie auf **Schnelleinrichtung**, um alle Tasten mit einer Gruppe oder einem Raum zu verbinden, oder auf **Anpassen**, um jede Taste einzeln zu verbinden.`,
    },
  },
  motion_sensor: {
    title: 'Bewegungssensor',
    description1: {
      text: `# Bewegungssensor
Der Möbelsensor schaltet Ihre Leuchten bei Bewegung ein und wieder aus, wenn niemand mehr da ist. Es gibt ihn mit Batterie und für Netzstrom.

1: Wechseln Sie in den Einrichtungsmodus und öffnen Sie den Tab **Geräte**.
2: Öffnen Sie die Seite des Sensors und tippen Sie auf **Verbinden**.
3: Wählen Sie eine Gruppe, einen Raum oder einzelne Geräte.
4: Beim Sensor mit Batterie: Bewegen Sie Ihre Hand davor, wenn die App Sie bittet, ihn aufzuwecken.

# Festlegen, wie er reagiert
Wechseln Sie in den Einrichtungsmodus und öffnen Sie den Tab **Geräte**. Öffnen Sie die Seite des Sensors und tippen Sie auf **Einstellungen**:

- **Helligkeitsschwelle:** Der Sensor reagiert nur, wenn es dunkel genug ist.
- **Ausschaltverzögerung:** So lange bleiben die Leuchten nach der letzten Bewegung an.
- **Ausblendzeit:** So langsam gehen die Leuchten aus.
- **Einschaltverzögerung:** So lange wartet der Sensor, bevor er die Leuchten einschaltet.

Möchten Sie nachts sanfteres Licht? Tippen Sie auf **Bei Bewegung**, wählen Sie eine Lichtstimmung und tippen Sie auf **Verbinden**.`,
    },
  },
  zentrio_sensors: {
    title: 'Zentrio-Sensoren',
    description1: {
      text: `# Zentrio-Sensoren
Manche Boxen haben einen Sensorport für einen Schalter, einen Dimmer oder einen Bewegungssensor in Ihren Möbeln.

1: Schließen Sie den Sensor an den Sensorport der Box an.
2: Wechseln Sie in den Einrichtungsmodus und öffnen Sie den Tab **Geräte**.
3: Öffnen Sie die Seite der Box und ihr Menü und tippen Sie auf **Neu konfigurieren**.
4: Schalten Sie **Sensorport** ein und tippen Sie auf **Weiter**.
5: Öffnen Sie die Seite des Sensors, der jetzt in Ihrer Geräteliste steht, und tippen Sie auf **Verbinden**.
6: Wählen Sie, was der Sensor steuert. Das kann jede Gruppe und jeder Raum sein, nicht nur die Leuchten dieser Box.`,
    },
  },
  modul_q: {
    title: 'Modul Q – Deckenleuchte',
    description1: {
      text: `# Modul Q – Deckenleuchte
Modul Q ist eine Deckenleuchte von Rozize mit Tunable White: Sie wählen zwischen warmem und kaltem Licht.

- **Helligkeit:** Öffnen Sie die Leuchte und ziehen Sie am Ring.
- **Weißton:** Öffnen Sie die Leuchte und tippen Sie auf **Farbtemperatur**.
- **Nach einem Stromausfall:** Öffnen Sie das Menü der Leuchte, tippen Sie auf **Einstellungen** und wählen Sie, wie sie startet.

**Warnung:** Diese Leuchte wird an die Netzspannung angeschlossen. Lassen Sie sie von einer Elektrofachkraft installieren.`,
    },
  },
  cubic: {
    title: 'Cubic – Deckenleuchte',
    description1: {
      text: `# Cubic – Deckenleuchte
Cubic ist eine Deckenleuchte von Rozize mit Tunable White: Sie wählen zwischen warmem und kaltem Licht.

- **Helligkeit:** Öffnen Sie die Leuchte und ziehen Sie am Ring.
- **Weißton:** Öffnen Sie die Leuchte und tippen Sie auf **Farbtemperatur**.
- **Nach einem Stromausfall:** Öffnen Sie das Menü der Leuchte, tippen Sie auf **Einstellungen** und wählen Sie, wie sie startet.

**Warnung:** Diese Leuchte wird an die Netzspannung angeschlossen. Lassen Sie sie von einer Elektrofachkraft installieren.`,
    },
  },
  q_four: {
    title: 'Q Four – Deckenleuchte',
    description1: {
      text: `# Q Four – Deckenleuchte
Q Four ist eine Deckenleuchte von Rozize mit Tunable White: Sie wählen zwischen warmem und kaltem Licht.

- **Helligkeit:** Öffnen Sie die Leuchte und ziehen Sie am Ring.
- **Weißton:** Öffnen Sie die Leuchte und tippen Sie auf **Farbtemperatur**.
- **Nach einem Stromausfall:** Öffnen Sie das Menü der Leuchte, tippen Sie auf **Einstellungen** und wählen Sie, wie sie startet.

**Warnung:** Diese Leuchte wird an die Netzspannung angeschlossen. Lassen Sie sie von einer Elektrofachkraft installieren.`,
    },
  },
  zen: {
    title: 'ZEN – Bodenleuchte',
    description1: {
      text: `# ZEN – Bodenleuchte
ZEN ist eine Leuchte von Rozize, die auf dem Boden steht. Sie hat Tunable White: Sie wählen zwischen warmem und kaltem Licht.

- **Helligkeit:** Öffnen Sie die Leuchte und ziehen Sie am Ring.
- **Weißton:** Öffnen Sie die Leuchte und tippen Sie auf **Farbtemperatur**.
- **Nach einem Stromausfall:** Öffnen Sie das Menü der Leuchte, tippen Sie auf **Einstellungen** und wählen Sie, wie sie startet.

_Tipp_: Schalten Sie die Leuchte in der App oder mit einem Schalter aus und lassen Sie sie eingesteckt. Ohne Strom kann sie keine Nachrichten an andere Geräte weitergeben.`,
    },
  },
  lighting_pad_lounge: {
    title: 'Lighting Pad Lounge',
    description1: {
      text: `# Lighting Pad Lounge
Das Lighting Pad Lounge von Rozize hat zwei Leuchten, eine nach unten und eine nach oben, und für jede einen Sensor. In der App finden Sie sie, wenn Sie das Lighting Pad öffnen:

- **Direktlicht** und **Indirektlicht:** Stellen Sie Helligkeit und Weißton jeder Leuchte ein.
- **Direktlichtsensor** und **Indirektlichtsensor:** Anfangs steuern die Sensoren die beiden Leuchten des Lighting Pads.

# Einen Sensor etwas anderes steuern lassen
1: Wechseln Sie in den Einrichtungsmodus und öffnen Sie den Tab **Geräte**.
2: Öffnen Sie die Seite des Sensors.
3: Tippen Sie im Abschnitt **Steuerung** auf das Tauschsymbol.
4: Wählen Sie eine Gruppe, einen Raum oder einzelne Geräte.

Wenn Sie die Sensoren nicht brauchen, tippen Sie auf der Seite des Lighting Pads auf **Sensoren ausschalten**.`,
    },
  },
  gateway: {
    title: 'Gateway und Amazon Alexa',
    description1: {
      text: `# Gateway und Amazon Alexa
Das Linvo Mesh Gateway verbindet Ihr Netzwerk mit dem Internet. Dann können Sie Ihre Geräte mit Amazon Alexa per Stimme steuern.

# Das Gateway einrichten
1: Fügen Sie das Gateway wie jedes andere Gerät hinzu.
2: Verbinden Sie es über ein Netzwerkkabel mit Ihrem Router.
3: Wechseln Sie in den Steuermodus. Tippen Sie im Tab **Zuhause** unter **Gateway konfigurieren** auf **Konfiguration starten** und folgen Sie den Schritten. Sie brauchen ein Linvo-Cloud-Konto, das Sie dabei auch erstellen können.

# WLAN statt Kabel
Öffnen Sie im Einrichtungsmodus die Einstellungen und tippen Sie auf **Experteneinstellungen**. Schalten Sie **Experteneinstellungen aktivieren** und dann **WLAN-Option aktivieren** ein. Die Einrichtung des Gateways zeigt jetzt die Schaltfläche **Stattdessen WLAN nutzen**.

# Alexa verknüpfen
1: Installieren Sie die Alexa-App und melden Sie sich mit Ihrem Amazon-Konto an.
2: Wechseln Sie in den Steuermodus. Öffnen Sie die Einstellungen und tippen Sie auf **Gateway**.
3: Tippen Sie auf **Alexa-Skill verknüpfen**.
4: Erlauben Sie Alexa, Ihre Geräte zu steuern.
5: Lassen Sie Alexa nach neuen Geräten suchen.

Jetzt können Sie zum Beispiel sagen: „Alexa, schalte die Küche ein.“`,
    },
  },
  ledvance_socket: {
    title: 'Ledvance-Steckdose',
    description1: {
      text: `# Ledvance-Steckdose
Mit dieser Steckdose schalten Sie jede Lampe und jedes Haushaltsgerät in der App ein und aus.

1: Stecken Sie die Steckdose ein und fügen Sie sie wie jedes andere Gerät hinzu.
2: Öffnen Sie die Seite der Steckdose und tippen Sie auf das Symbol in der Mitte, um sie ein- oder auszuschalten.

Die Steckdose kann zusammen mit Ihren Orvanta-Geräten in Räumen und Gruppen sein, aber nicht in Szenen.`,
    },
  },
  jung_wallswitch: {
    title: 'JUNG HOME Wandschalter',
    description1: {
      text: `# JUNG HOME Wandschalter
_Hinweis_: Produkte von JUNG HOME werden nicht von ORVANTA hergestellt. ORVANTA hat keinen Einfluss auf ihre Hardware und Firmware. Ihre Firmware wird nur in der App von Jung aktualisiert.

**Warnung:** Dieses Produkt wird an die Netzspannung angeschlossen. Lassen Sie es von einer Elektrofachkraft installieren.

## Den Schalter einrichten
1: Fügen Sie den Schalter wie jedes andere Gerät hinzu. Steht er nicht in der Liste, entfernen Sie ihn zuerst aus der App von Jung und setzen Sie ihn zurück.
2: Öffnen Sie die Seite des Schalters. Passt das Bild nicht zu Ihrem Schalter, tippen Sie auf **Layout ändern** und wählen Sie Ihre Tasten oder Wippen.
3: Tippen Sie auf **Schnelleinrichtung**, um alle Tasten auf einmal zu verbinden, oder auf **Anpassen**, um jede Taste einzeln zu verbinden.

## Gut zu wissen
Der Schalter kennt zwei Gesten: Drücken und Halten.`,
    },
  },
  jung_socket: {
    title: 'JUNG HOME SCHUKO-Steckdose',
    description1: {
      text: `# JUNG HOME SCHUKO-Steckdose
_Hinweis_: Produkte von JUNG HOME werden nicht von ORVANTA hergestellt. ORVANTA hat keinen Einfluss auf ihre Hardware und Firmware. Ihre Firmware wird nur in der App von Jung aktualisiert.

**Warnung:** Dieses Produkt wird an die Netzspannung angeschlossen. Lassen Sie es von einer Elektrofachkraft installieren.

## Die Steckdose einrichten
1: Fügen Sie die Steckdose wie jedes andere Gerät hinzu. Steht sie nicht in der Liste, entfernen Sie sie zuerst aus der App von Jung und setzen Sie sie zurück.
2: Öffnen Sie die Seite der Steckdose. Meldet die App, dass sie noch nicht konfiguriert ist, tippen Sie auf **Konfigurieren**.
3: Tippen Sie auf das Symbol in der Mitte, um die Steckdose ein- oder auszuschalten.

## Gut zu wissen
Die Steckdose kann in Räumen und Gruppen sein, aber nicht in Szenen. Zeitpläne für sie müssen sich an mindestens einem Wochentag wiederholen.`,
    },
  },
  steinel_devices: {
    title: 'Steinel-Geräte',
    description1: {
      text: `# Steinel-Geräte
Leuchten und Bewegungssensoren von Steinel mit Bluetooth Mesh arbeiten mit Ihren anderen Geräten zusammen. Fügen Sie sie wie jedes andere Gerät hinzu.

- **Leuchten:** Öffnen Sie die Leuchte, um sie ein- oder auszuschalten und zu dimmen.
- **Leuchten mit Sensor:** Die Leuchte und ihr Sensor sind eigene Geräte in Ihrer Liste.
- **Sensoren:** Öffnen Sie die Seite des Sensors, tippen Sie auf **Verbinden** und wählen Sie, was er steuert.

**Warnung:** Diese Geräte werden an die Netzspannung angeschlossen. Lassen Sie sie von einer Elektrofachkraft installieren.`,
    },
  },
  enocean_switch: {
    description1: {
      text: `# EnOcean-Schalter
Ein EnOcean-Schalter braucht keine Batterie. Ein netzbetriebenes Gerät in der Nähe empfängt sein Signal und gibt es weiter.`,
    },
  },
};
