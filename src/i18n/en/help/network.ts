export default {
  management: {
    title: 'Management',
    subtitle: 'Management',
    description1: {
      title: 'Description1',
      text: `Description1`,
    },
  },
  share: {
    title: 'Share',
    subtitle: 'Share',
    description1: {
      title: 'Description1',
      text: `Description1`,
    },
  },
  backup: {
    title: 'Backup',
    subtitle: 'Backup',
    description1: {
      title: 'Description1',
      text: `Description1`,
    },
  },
  range: {
    title: 'Range',
    subtitle: 'Range',
    description1: {
      title: 'Description1',
      text: `Description1`,
    },
  },
} as const;
