export default {
  checklist_title: 'Lista de tarefas',
  title: {
    devices: {
      one: '1 dispositivo',
      other: '{{deviceCount}} dispositivos',
    },
    rooms: {
      one: '1 cômodo',
      other: '{{roomCount}} cômodos',
    },
  },
  summary: {
    title: 'Resumo',
    view_details: 'Ver detalhes',
  },
};
