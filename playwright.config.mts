import { defineConfig } from '@playwright/test';
import { findChromium } from './tools/browser/chromium.mts';

/** Scenarios run against the exported build: `npm run export` makes it. */
export default defineConfig({
  testDir: 'e2e',
  testMatch: '*.scenario.ts',
  fullyParallel: true,
  // What a page has to show may take longer on a busy machine, and some scenarios walk through twenty pages.
  timeout: 120_000,
  expect: { timeout: 15_000 },
  forbidOnly: Boolean(process.env.CI),
  // One lost race on a busy machine holds nothing up there. It is listed as flaky, to be looked at.
  retries: process.env.CI ? 1 : 0,
  reporter: [['list']],
  globalSetup: './tools/browser/startServer.mts',
  use: {
    baseURL: process.env.BUILD_ADDRESS,
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    // Most people's browsers have scrollbars.
    launchOptions: { executablePath: findChromium(), ignoreDefaultArgs: ['--hide-scrollbars'] },
  },
});
