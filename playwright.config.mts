import { defineConfig } from '@playwright/test';
import { findChromium } from './tools/browser/chromium.mts';

const address = 'http://localhost:4173';

/** Scenarios run against the exported build: `npm run export` makes it. */
export default defineConfig({
  testDir: 'e2e',
  testMatch: '*.scenario.ts',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  reporter: [['list']],
  use: {
    baseURL: address,
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    launchOptions: { executablePath: findChromium() },
  },
  webServer: {
    command: 'vite preview --outDir dist --port 4173 --strictPort',
    url: address,
    reuseExistingServer: !process.env.CI,
  },
});
