/**
 * Contains the German help articles on configuring each kind of device, each with a title, a
 * subtitle and one section whose `text` is Markdown. The template literals keep every line break
 * and leading space, so their continuation lines start at the left margin; indenting them to match
 * the code would change the string and could alter how headings and lists render. Bold words quote
 * on-screen labels, some defined in sibling files, such as "Kein QR-Code? Mit den Tasten anlernen"
 * in the EnOcean texts, so a label and its quotation must change together. The `zentrio` and
 * `quendra` steps are identical and need the same edits. Steps that wake a device name its own
 * gesture, a held button or a hand movement.
 */
export default {
  zentrio: {
    title: 'Zentrio konfigurieren',
    subtitle: 'Zentrio',
    description1: {
      title: 'Auswählen, was angeschlossen ist',
      text: `# Was ist angeschlossen?
1. Öffnen Sie die Seite der Box und tippen Sie auf **Geräte hinzufügen**.
2. Wählen Sie für jeden Port, was angeschlossen ist.
3. Tippen Sie auf **Weiter**.`,
    },
  },
  wallswitch: {
    title: 'Wandschalter konfigurieren',
    subtitle: 'Wandschalter',
    description1: {
      title: 'Auswählen, was er steuert',
      text: `# Was soll der Schalter steuern?
1. Öffnen Sie die Seite des Schalters und tippen Sie auf **Schnelleinrichtung**.
2. Wählen Sie eine Gruppe oder einen Raum.
3. Halten Sie eine beliebige Taste gedrückt, um den Schalter aufzuwecken.`,
    },
  },
  two_channel_interface: {
    title: '2-Kanal-Interface konfigurieren',
    subtitle: '2-Kanal-Interface',
    description1: {
      title: 'Auswählen, was es steuert',
      text: `# Was sollen Ihre Schalter steuern?
1. Öffnen Sie den Eintrag für die beiden Eingänge.
2. Tippen Sie auf **Schnelleinrichtung** und wählen Sie eine Gruppe oder einen Raum.`,
    },
  },
  four_channel_interface: {
    title: '4-Kanal-Interface konfigurieren',
    subtitle: '4-Kanal-Interface',
    description1: {
      title: 'Auswählen, was es steuert',
      text: `# Was sollen Ihre Taster steuern?
1. Öffnen Sie das Interface und tippen Sie auf **Schnelleinrichtung**.
2. Wählen Sie eine Gruppe oder einen Raum.
3. Halten Sie einen Taster gedrückt, um das Interface aufzuwecken.`,
    },
  },
  remote: {
    title: 'Fernbedienung konfigurieren',
    subtitle: 'Fernbedienung',
    description1: {
      title: 'Auswählen, was sie steuert',
      text: `# Was soll die Fernbedienung steuern?
1. Öffnen Sie die Seite der Fernbedienung und wählen Sie einen Kanal.
2. Tippen Sie auf **Verbinden** und wählen Sie eine Gruppe oder einen Raum.
3. Halten Sie eine beliebige Taste gedrückt, um die Fernbedienung aufzuwecken.`,
    },
  },
  sensors: {
    title: 'Sensoren konfigurieren',
    subtitle: 'Sensoren',
    description1: {
      title: 'Auswählen, was sie steuern',
      text: `# Was soll der Sensor steuern?
1. Öffnen Sie die Seite des Sensors und tippen Sie auf **Verbinden**.
2. Wählen Sie eine Gruppe, einen Raum oder einzelne Geräte.`,
    },
  },
  furniture_switch: {
    title: 'Möbelschalter konfigurieren',
    subtitle: 'Möbelschalter',
    description1: {
      title: 'Auswählen, was er steuert',
      text: `# Was soll der Möbelschalter steuern?
1. Öffnen Sie die Seite des Möbelschalters und tippen Sie auf **Verbinden**.
2. Wählen Sie eine Gruppe oder einen Raum.
3. Halten Sie eine beliebige Taste gedrückt, um den Möbelschalter aufzuwecken.`,
    },
  },
  motion_sensor: {
    title: 'Bewegungssensor konfigurieren',
    subtitle: 'Bewegungssensor',
    description1: {
      title: 'Auswählen, was er steuert',
      text: `# Was soll der Bewegungssensor steuern?
1. Öffnen Sie die Seite des Sensors und tippen Sie auf **Verbinden**.
2. Wählen Sie eine Gruppe oder einen Raum.
3. Bewegen Sie Ihre Hand vor dem Sensor, um ihn aufzuwecken.`,
    },
  },
  enocean_switch: {
    title: 'EnOcean-Schalter',
    subtitle: 'EnOcean-Schalter hinzufügen',
    description1: {
      title: 'Schalter anlernen',
      text: `EnOcean-Schalter brauchen keine Batterie: Ein Druck auf die Taste erzeugt genug Energie für ein Signal. Dem Mesh-Netzwerk können sie nicht selbst beitreten. Ein netzbetriebenes Gerät in der Nähe, zum Beispiel eine Box, empfängt ihr Signal und gibt es weiter.

Um einen Schalter hinzuzufügen, öffnen Sie im Einrichtungsmodus den Tab **Geräte**. Tippen Sie auf **Gerät hinzufügen** oder das Pluszeichen und dann auf **EnOcean-Schalter hinzufügen**. Diese Schaltfläche sehen Sie, sobald Ihr Netzwerk ein Gerät hat, das das Signal empfangen kann. Wählen Sie Ihren Schalter, seinen Namen und seinen Raum und dann das Gerät, das sein Signal empfangen soll. Legen Sie den Schalter in die Nähe dieses Geräts.

Scannen Sie jetzt den QR-Code auf der Rückseite des Schalters. Wenn das nicht möglich ist, tippen Sie auf **Kein QR-Code? Mit den Tasten anlernen** und drücken Sie die Taste so, wie es dort gezeigt wird. Drücken Sie zum Schluss die markierte Taste, damit der Schalter weiß, wo oben ist.

Der Schalter steht jetzt in Ihrer Geräteliste. Öffnen Sie ihn und wählen Sie wie bei einem Wandschalter, was seine Tasten steuern.`,
    },
  },
  quendra: {
    title: 'Quendra konfigurieren',
    subtitle: 'Quendra',
    description1: {
      title: 'Auswählen, was angeschlossen ist',
      text: `# Was ist angeschlossen?
1. Öffnen Sie die Seite der Box und tippen Sie auf **Geräte hinzufügen**.
2. Wählen Sie für jeden Port, was angeschlossen ist.
3. Tippen Sie auf **Weiter**.`,
    },
  },
};
