export default {
  description: 'Appstore',
  description_short: 'Description short',
  release_notes: 'Release notes',
  images: {
    img1: 'Img1',
    img2: 'Img2',
    img3: 'Img3',
    img4: 'Img4',
    img5: 'Img5',
    img6: 'Img6',
    img7: 'Img7',
    img8: 'Img8',
  },
} as const;
