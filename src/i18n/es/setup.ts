/**
 * Gives the Spanish checklist, count and summary labels. The singular forms contain a literal 1,
 * while the others insert the number: deviceCount 4 gives "4 dispositivos".
 */
export default {
  checklist_title: 'Lista de tareas',
  title: {
    devices: {
      one: '1 dispositivo',
      other: '{{deviceCount}} dispositivos',
    },
    rooms: {
      one: '1 habitación',
      other: '{{roomCount}} habitaciones',
    },
  },
  summary: {
    title: 'Resumen',
    view_details: 'Ver detalles',
  },
};
