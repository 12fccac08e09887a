export default {
  title: 'Gerät hinzufügen',
  tip: 'Tipp',
  tip_description:
    'Die App findet nur Geräte, die Strom haben und noch zu keinem Netzwerk gehören. War Ihres schon in Gebrauch? Setzen Sie es zuerst zurück.',
  asleep:
    'Fehlt ein Schalter oder Sensor? Drücken Sie eine seiner Tasten oder bewegen Sie Ihre Hand davor, um ihn aufzuwecken.',
  scanning: {
    environment: 'Suche nach Geräten in Ihrer Nähe...',
    empty: 'Keine neuen Geräte gefunden',
    empty_placeholder: {
      description: 'Keine Geräte gefunden',
      button: 'Erneut suchen',
    },
  },
};
