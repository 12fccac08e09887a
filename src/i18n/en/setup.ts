export default {
  checklist_title: 'Checklist title',
  title: {
    devices: {
      one: 'One',
      other: 'Other {{deviceCount}}',
    },
    rooms: {
      one: 'One',
      other: 'Other {{roomCount}}',
    },
  },
  summary: {
    title: 'Summary',
    view_details: 'View details',
  },
} as const;
