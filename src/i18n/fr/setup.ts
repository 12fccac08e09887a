/**
 * Supplies the French texts for a setup checklist and its summary. The singular titles have 1
 * written into the text, while the plural ones take deviceCount or roomCount, so a count of 4
 * rooms reads "4 pièces".
 */
export default {
  checklist_title: 'Liste de contrôle',
  title: {
    devices: {
      one: '1 appareil',
      other: '{{deviceCount}} appareils',
    },
    rooms: {
      one: '1 pièce',
      other: '{{roomCount}} pièces',
    },
  },
  summary: {
    title: 'Résumé',
    view_details: 'Détails',
  },
};
