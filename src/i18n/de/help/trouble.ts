export default {
  title: 'Etwas funktioniert nicht?',
  subtitle: 'Eine Leuchte bleibt dunkel, ein Schalter tut nichts',
  description1: {
    text: `# Eine Leuchte bleibt dunkel
1: **Hat sie Strom?** Suchen Sie nach einem gewöhnlichen Wandschalter oder einer Steckdose, die ausgeschaltet ist, und prüfen Sie die Sicherung. Ihre Leuchte braucht immer Strom.
2: **Schalten Sie sie in der App ein.** Leuchtet sie jetzt, ist nichts kaputt: Sie war ausgeschaltet oder gedimmt.
3: **Steht in der App „Nicht erreichbar“?** Gehen Sie nah an die Leuchte. Wenn das hilft, ist sie zu weit von Ihren anderen Geräten entfernt, wie es die Seite **Reichweite** beschreibt.
4: **Sagt die App, dass sie an ist?** Prüfen Sie dann das Leuchtmittel oder den Stecker der Leuchte in ihrer Box.

Immer noch dunkel? Nehmen Sie die Leuchte kurz vom Strom und warten Sie ein paar Sekunden.

# Ein Schalter oder eine Fernbedienung tut nichts
1: Wechseln Sie in den Einrichtungsmodus und öffnen Sie den Tab **Geräte**.
2: Öffnen Sie das Gerät. Ist es noch mit nichts verbunden, wählen Sie, was es steuert.
3: Öffnen Sie sein Menü und tippen Sie auf **Batterie prüfen**.
4: Gehen Sie damit näher an Ihre Leuchten und versuchen Sie es noch einmal.

# Alle Geräte sind nicht erreichbar
- Schalten Sie Bluetooth auf Ihrem Smartphone ein und erlauben Sie der App, es zu nutzen.
- Prüfen Sie, ob mindestens ein netzbetriebenes Gerät in Ihrer Nähe Strom hat.
- Schließen Sie die App und öffnen Sie sie wieder.

# Ein neues Gerät steht nicht in der Liste
Die Seite **Gerät hinzufügen** sagt Ihnen, was Sie prüfen können. Ein Gerät, das schon in Gebrauch war, muss zuerst zurückgesetzt werden, wie es die Seite **Gerät zurücksetzen** beschreibt.`,
  },
};
