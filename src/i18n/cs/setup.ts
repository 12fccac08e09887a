/**
 * Czech wording for the setup checklist and summary, with separate texts for one and for several;
 * "Místnosti: 3" puts the count last, so the noun keeps one form for 2 and 5.
 */
export default {
  checklist_title: 'Co zbývá',
  title: {
    devices: {
      one: '1 zařízení',
      other: '{{deviceCount}} zařízení',
    },
    rooms: {
      one: '1 místnost',
      other: 'Místnosti: {{roomCount}}',
    },
  },
  summary: {
    title: 'Souhrn',
    view_details: 'Podrobnosti',
  },
};
