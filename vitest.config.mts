import { defineConfig } from 'vitest/config';

// A zone with a summer time. Threads have that of their process.
process.env.TZ = 'Europe/Berlin';

export default defineConfig({
  resolve: {
    alias: [
      { find: /^react-native$/, replacement: 'react-native-web' },
      { find: '@', replacement: new URL('./src', import.meta.url).pathname },
    ],
    // A module's .node form serves unit tests, which have neither a phone nor a page.
    extensions: ['.node.ts', '.web.tsx', '.web.ts', '.tsx', '.ts', '.web.js', '.js', '.json'],
  },
  define: { __DEV__: true },
  test: {
    pool: 'threads',
    // Time in tests is simulated; the real limit only has to outlast a busy machine.
    testTimeout: 60_000,
    hookTimeout: 60_000,
    include: ['src/**/*.test.{ts,tsx}', 'tools/**/*.test.ts'],
    // Written for bundlers: Node alone finds neither their files nor their forms for the browser.
    server: {
      deps: {
        inline: [
          /@react-navigation/,
          /react-native-(reanimated|worklets|gesture-handler)/,
          /material-color-utilities/,
        ],
      },
    },
  },
});
