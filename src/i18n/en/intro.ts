export default {
  skip: 'Skip',
  title: {
    screen0: 'Screen0',
    screen1: 'Screen1',
    screen2: 'Screen2',
  },
} as const;
