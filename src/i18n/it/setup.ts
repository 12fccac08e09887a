/**
 * Italian text for a setup checklist and its summary, where the one form spells out the 1 and the
 * other form takes deviceCount or roomCount, so 3 rooms read "3 stanze".
 */
export default {
  checklist_title: 'Lista di controllo',
  title: {
    devices: {
      one: '1 dispositivo',
      other: '{{deviceCount}} dispositivi',
    },
    rooms: {
      one: '1 stanza',
      other: '{{roomCount}} stanze',
    },
  },
  summary: {
    title: 'Riepilogo',
    view_details: 'Dettagli',
  },
};
