/**
 * German store listing: long and short description, release notes and eight image captions. The
 * long description is a template literal, so its line breaks, blank lines and dashes reach the
 * reader as typed, and indenting the lines to match the code would put spaces into the text. The
 * release notes use \n in an ordinary string for the same effect. They send readers to a page by
 * its label, 'Versionsverlauf', so that word has to match the label in the app.
 */
export default {
  description: `Orvanta Linvo Mesh vereint Ihre Leuchten, Möbel und Schalter in einer App.

ALLES MIT EINEM FINGERTIPP
- Schalten Sie Leuchten ein und aus, dimmen Sie sie und wählen Sie Weißton und Farbe
- Steuern Sie ganze Räume und Gruppen auf einmal
- Speichern Sie Ihre liebsten Stimmungen als Szenen
- Lassen Sie Zeitpläne Ihre Geräte ein- und ausschalten

IN WENIGEN MINUTEN EINGERICHTET
- Fügen Sie Geräte Schritt für Schritt hinzu, ganz ohne Werkzeug
- Bestimmen Sie, was Ihre Wandschalter, Fernbedienungen und Sensoren steuern
- Teilen Sie Ihr Netzwerk mit Ihrer Familie

ZUVERLÄSSIG UND SICHER
- Funktioniert über Bluetooth Mesh, ohne Internet und Cloud
- Alle Nachrichten sind verschlüsselt
- Sperren Sie die App mit einer PIN, um Ihr Netzwerk vor Änderungen zu schützen

MEHR MIT DEM GATEWAY
Verbinden Sie Ihr Netzwerk über das Linvo Mesh Gateway mit der Linvo Cloud und steuern Sie Ihre Geräte per Stimme mit Amazon Alexa.

Für diese App brauchen Sie Geräte von ORVANTA oder einem unserer Partner.`,
  description_short: 'Leuchten, Möbel und Schalter mit einer App steuern',
  release_notes:
    'Hallo!\nDanke, dass Sie Orvanta Linvo Mesh nutzen. Diese Version macht die App schneller und zuverlässiger.\nAlles Neue finden Sie in der App unter „Versionsverlauf“.',
  images: {
    img1: 'Ihr Zuhause mit einem Fingertipp steuern',
    img2: 'Die richtige Stimmung für jeden Moment',
    img3: 'Alle Ihre Räume auf einen Blick',
    img4: 'Farben und Weißtöne, wie Sie sie mögen',
    img5: 'Zeitpläne nehmen Ihnen die Arbeit ab',
    img6: 'Geräte Schritt für Schritt hinzufügen',
    img7: 'Schalter und Sensoren, die tun, was Sie wollen',
    img8: 'Sprachsteuerung mit Amazon Alexa',
  },
};
