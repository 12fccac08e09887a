import { once } from 'node:events';
import { type AddressInfo, createServer } from 'node:net';
import { defineConfig } from '@playwright/test';
import { findChromium } from '../../tools/browser/chromium.mts';

/** Its workers read this file, too, and find the number in their environment. */
async function freePort(): Promise<string> {
  const server = createServer().listen(0);
  await once(server, 'listening');
  const { port } = server.address() as AddressInfo;
  server.close();
  await once(server, 'close');
  return String(port);
}

// Only a process that exits by itself takes its server along.
process.once('SIGTERM', () => process.exit(143));

process.env.START_PORT ??= await freePort();
const address = `http://localhost:${process.env.START_PORT}`;

/** The app as somebody sees it who has followed the README: built and served by `npm start`. */
export default defineConfig({
  testDir: '.',
  testMatch: 'npm-start.ts',
  outputDir: '../../test-results/start',
  // The first page has to be built before it comes.
  timeout: 600_000,
  expect: { timeout: 60_000 },
  reporter: [['list']],
  use: {
    baseURL: address,
    viewport: { width: 1400, height: 900 },
    actionTimeout: 60_000,
    launchOptions: { executablePath: findChromium() },
  },
  webServer: {
    command: `npm start -- --port ${process.env.START_PORT}`,
    cwd: '../..',
    url: address,
    timeout: 120_000,
    stdout: 'pipe',
    // Little more than one bundle takes. A server that keeps more for each page would end on the way through them.
    env: { CI: 'false', BROWSER: 'none', NODE_OPTIONS: '--max-old-space-size=400' },
  },
});
