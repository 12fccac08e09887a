import type { Plugin } from 'vite';
import { defineConfig } from 'vitest/config';
import { placeOf } from './tools/babel/indexedNames.js';

// A zone with a summer time. Threads have that of their process.
process.env.TZ = 'Europe/Berlin';

/** Takes each name of the design system from its own module, as the bundler does: a test loads what it is about. */
const designSystemModules: Plugin = {
  name: 'design-system-modules',
  enforce: 'pre',
  transform: (code) =>
    code.replace(/^import \{([^}]*)\} from '@\/design-system';/gm, (_, list: string) =>
      list.replace(/(type )?\b(\w+)(?: as (\w+))?,?/g, (_, type, name, local = name) => {
        const place = type ? undefined : placeOf(name);
        return place ? `import { ${place.name} as ${local} } from '@/${place.module}';` : '';
      }),
    ),
};

export default defineConfig({
  plugins: [designSystemModules],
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
