/**
 * Simplified Chinese wording for the three introduction screens, numbered from zero.
 */
export default {
  skip: '跳过',
  title: {
    screen0: '欢迎使用Linvo Mesh',
    screen1: '用手机控制灯光和家具',
    screen2: '为每一刻营造合适的氛围',
  },
};
