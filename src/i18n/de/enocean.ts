/**
 * Carries the German texts for adding an EnOcean switch: choosing a single or double one, naming
 * and placing it, picking the device that receives its signal, identifying it, and setting which
 * way is up. Identification has two routes that point to each other, scanning the QR code or
 * teaching in with button presses. Teach-in instructions differ by switch type, because a double
 * switch has two rockers and the text must name the upper left button. The singular "1 Sekunde"
 * has its own key, since `{{seconds}}` with 1 would read "1 Sekunden". With 1 and 2, the
 * receiver's count reads "EnOcean-Schalter: 1/2".
 */
export default {
  add_title: 'EnOcean-Schalter hinzufügen',
  add_button: 'EnOcean-Schalter hinzufügen',
  selection: {
    title: 'EnOcean',
    description:
      'EnOcean-Schalter arbeiten ohne Kabel und Batterien. Ein Doppelschalter hat zwei Wippen nebeneinander.',
    single: 'EnOcean-Schalter',
    double: 'EnOcean-Doppelschalter',
    manufacturer: 'EnOcean',
  },
  naming: {
    placeholder: 'Name des Schalters',
  },
  position: {
    title: 'Position',
    instructions:
      'Legen Sie den Schalter dorthin, wo Sie ihn benutzen möchten.\nEr muss nah an dem Gerät sein, das sein Signal empfängt.',
  },
  parent: {
    title: 'Empfänger',
    description: 'Welches Gerät soll das Signal des Schalters empfangen? Wählen Sie eines in seiner Nähe.',
    config_error: 'Dieses Gerät kann keinen EnOcean-Schalter aufnehmen',
    almost: 'Fast geschafft',
    ready:
      'Das Gerät kann jetzt das Signal eines Schalters empfangen. Zeigen Sie ihm als Nächstes, welcher Schalter Ihrer ist.',
    count: 'EnOcean-Schalter: {{enocean}}/{{slot}}',
  },
  scan: {
    title: 'QR-Code scannen',
    instructions: 'Scannen Sie den QR-Code auf der Rückseite des Schalters',
    teach_in_instead: 'Kein QR-Code? Mit den Tasten anlernen',
    teaching: 'Schalter wird hinzugefügt...',
    wrong_code: 'Dieser Code gehört zu etwas anderem. Scannen Sie den auf der Rückseite des Schalters.',
    no_answer: 'Der Empfänger hat nicht geantwortet. Scannen Sie den Code noch einmal.',
  },
  teach_in: {
    title: 'Anlernen',
    instructions_single:
      'Halten Sie die obere Taste zweimal gedrückt, jeweils so lange wie hier gezeigt. Geht es in der App nicht weiter, wiederholen Sie es.',
    instructions_double:
      'Halten Sie die Taste oben links zweimal gedrückt, jeweils so lange wie hier gezeigt. Geht es in der App nicht weiter, wiederholen Sie es.',
    seconds: '{{seconds}} Sekunden',
    second: '1 Sekunde',
    scan_instead: 'Stattdessen QR-Code scannen',
  },
  orientation: {
    title: 'Ausrichtung',
    missing: 'Der Schalter braucht noch einen Tastendruck',
    instructions: 'Drücken Sie die markierte Taste, damit der Schalter weiß, wo oben ist',
  },
  room: {
    title: 'Raum',
  },
};
