export default {
  checklist_title: 'Tarkistuslista',
  title: {
    devices: {
      one: '1 laite',
      other: '{{deviceCount}} laitetta',
    },
    rooms: {
      one: '1 huone',
      other: '{{roomCount}} huonetta',
    },
  },
  summary: {
    title: 'Yhteenveto',
    view_details: 'Näytä tiedot',
  },
};
