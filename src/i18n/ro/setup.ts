/**
 * Supplies the Romanian setup checklist and summary texts. Counts have two forms: "one" has the 1
 * written in, "other" takes the number, so 5 rooms give "Camere: 5".
 */
export default {
  checklist_title: 'Ce mai ai de făcut',
  title: {
    devices: {
      one: 'Dispozitive: 1',
      other: 'Dispozitive: {{deviceCount}}',
    },
    rooms: {
      one: 'Camere: 1',
      other: 'Camere: {{roomCount}}',
    },
  },
  summary: {
    title: 'Rezumat',
    view_details: 'Vezi detalii',
  },
};
