/**
 * Japanese titles for three introduction screens, keyed from screen0, plus the skip label.
 */
export default {
  skip: 'スキップ',
  title: {
    screen0: 'Linvo Meshへようこそ',
    screen1: 'スマートフォンで照明と家具を操作',
    screen2: 'どんなときにもぴったりの雰囲気を',
  },
};
