export default {
  export: {
    title: 'Export',
    share: {
      headline: 'Headline',
      description: 'Share',
    },
    control: {
      headline: 'Headline',
      description: 'Control',
    },
    leave: {
      headline: 'Headline',
      description: 'Leave',
    },
  },
  empty: {
    title: 'Empty',
    add: 'Add',
  },
} as const;
