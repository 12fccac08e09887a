import { fileURLToPath } from 'node:url';
import { normalizePath, type Plugin } from 'vite';
import { configDefaults, defineConfig } from 'vitest/config';
import { placeOf } from './tools/babel/indexedNames.js';

// A zone with a summer time. Threads have that of their process.
process.env.TZ = 'Europe/Berlin';

const SOURCES = normalizePath(fileURLToPath(new URL('./src', import.meta.url)));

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

const PHONE = /\?phone=\w+$/;

/** What a module of `?phone=Ben` loads is Ben's, too: his app shares no state with the others of a test. */
const modulesOfPhones: Plugin = {
  name: 'modules-of-phones',
  enforce: 'pre',
  async resolveId(source, importer, options) {
    const [phone] = importer?.match(PHONE) ?? [];
    if (!phone) return null;
    const found = await this.resolve(source, importer?.replace(PHONE, ''), { ...options, skipSelf: true });
    if (!found?.id.startsWith(SOURCES) || !/\.[jt]sx?$/.test(found.id)) return found;
    return { ...found, id: found.id + phone };
  },
};

export default defineConfig({
  plugins: [designSystemModules, modulesOfPhones],
  resolve: {
    alias: [
      { find: /^react-native$/, replacement: 'react-native-web' },
      { find: '@', replacement: SOURCES },
    ],
    // A module's .node form serves unit tests, which have neither a phone nor a page.
    extensions: ['.node.ts', '.web.tsx', '.web.ts', '.tsx', '.ts', '.web.js', '.js', '.json'],
  },
  define: { __DEV__: true },
  test: {
    pool: 'threads',
    // Time in tests is simulated; the real limit only has to outlast a busy machine.
    testTimeout: 180_000,
    hookTimeout: 180_000,
    include: ['src/**/*.test.{ts,tsx}', 'tools/**/*.test.ts'],
    setupFiles: [`${SOURCES}/simulator/bench/speakEnglish.ts`],
    // Windows makes no project for iPhones.
    exclude: [...configDefaults.exclude, ...(process.platform === 'win32' ? ['tools/native/**'] : [])],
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
