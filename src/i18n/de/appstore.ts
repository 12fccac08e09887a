export default {
  description: `Orvanta Linvo Mesh vereint deine Leuchten, Möbel und Schalter in einer App.

ALLES MIT EINEM FINGERTIPP
- Schalte Leuchten ein und aus, dimme sie und wähle Weißton und Farbe
- Steuere ganze Räume und Gruppen auf einmal
- Speichere deine liebsten Stimmungen als Szenen
- Lass Zeitpläne deine Geräte ein- und ausschalten

IN WENIGEN MINUTEN EINGERICHTET
- Füge Geräte Schritt für Schritt hinzu, ganz ohne Werkzeug
- Bestimme, was deine Wandschalter, Fernbedienungen und Sensoren steuern
- Teile dein Netzwerk mit deiner Familie

ZUVERLÄSSIG UND SICHER
- Funktioniert über Bluetooth Mesh, ohne Internet und Cloud
- Alle Nachrichten sind verschlüsselt
- Sperre die App mit einer PIN, um dein Netzwerk vor Änderungen zu schützen

MEHR MIT DEM GATEWAY
Verbinde dein Netzwerk über das Linvo Mesh Gateway mit der Linvo Cloud und steuere deine Geräte per Stimme mit Amazon Alexa.

Für diese App brauchst du Geräte von ORVANTA oder einem unserer Partner.`,
  description_short: 'Steuere Leuchten, Möbel und Schalter mit einer App',
  release_notes:
    'Hallo!\nDanke, dass du Orvanta Linvo Mesh nutzt. Diese Version macht die App schneller und zuverlässiger.\nAlles Neue findest du in der App unter „Versionsverlauf“.',
  images: {
    img1: 'Steuere dein Zuhause mit einem Fingertipp',
    img2: 'Die richtige Stimmung für jeden Moment',
    img3: 'Alle deine Räume auf einen Blick',
    img4: 'Farben und Weißtöne, wie du sie magst',
    img5: 'Zeitpläne nehmen dir die Arbeit ab',
    img6: 'Geräte Schritt für Schritt hinzufügen',
    img7: 'Schalter und Sensoren, die tun, was du willst',
    img8: 'Sprachsteuerung mit Amazon Alexa',
  },
};
