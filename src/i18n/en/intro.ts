export default {
  skip: 'Skip',
  title: {
    screen0: 'Welcome to Linvo Mesh',
    screen1: 'Control your lights and furniture from your phone',
    screen2: 'Set the right mood for every moment',
  },
} as const;
