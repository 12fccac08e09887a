const { spawnSync } = require('node:child_process');
const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { indexVersion } = require('./tools/babel/indexedNames');

// Log files and usage figures name the revision that they come from. A folder without a history has none.
process.env.EXPO_PUBLIC_COMMIT ??=
  spawnSync('git', ['rev-parse', 'HEAD'], { cwd: __dirname, encoding: 'utf8' }).stdout?.trim() ?? '';

// Phones get bytecode, which only their engine runs. An export keeps the scripts of it for `npm run test:phones`.
if (process.argv.includes('export') && process.platform !== 'win32')
  process.env.REACT_NATIVE_OVERRIDE_HERMES_DIR ??= join(__dirname, 'tools/phones/compiler');

// Tests know the app as it comes. What `.env.local` sets is for the phones of whoever builds them.
if (process.argv.includes('export')) {
  const fromFiles = JSON.parse(process.env.__EXPO_ENV_LOADED ?? '[]');
  for (const name of fromFiles) if (name.startsWith('EXPO_PUBLIC_')) delete process.env[name];
}

const config = getDefaultConfig(__dirname);

// The development server hands every file that it watches to the whole Wi-Fi. `.env.local` holds the password of a key.
config.watcher.additionalExts = [];

// The development server starts index.dev.ts; exported and installed builds start index.ts. Browsers and phones ask for
// a bundle for each page: the server would keep the whole app once more for each of them, until it is out of memory.
const { rewriteRequestUrl = (url) => url } = config.server;
config.server.rewriteRequestUrl = (url) =>
  rewriteRequestUrl(url)
    .replace(/\/index(\.ts)?\.bundle/, '/index.dev$1.bundle')
    .replace('lazy=true', 'lazy=false');

// A module runs when it is first used, not when the app starts.
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } });

// Phones freeze covered pages with a library whose frozen views miss every change of the theme.
config.resolver.resolveRequest = (context, name, platform) =>
  name === 'react-freeze'
    ? { type: 'sourceFile', filePath: join(__dirname, 'src/ui/navigation/Freeze.tsx') }
    : context.resolveRequest(context, name, platform);

config.cacheVersion = `${config.cacheVersion} ${indexVersion()}`;

module.exports = config;
