/**
 * Greets new users in Traditional Chinese with three intro titles, numbered from zero as screen0
 * to screen2.
 */
export default {
  skip: '略過',
  title: {
    screen0: '歡迎使用Linvo Mesh',
    screen1: '用手機控制燈光和家具',
    screen2: '為每個時刻營造對的氣氛',
  },
};
