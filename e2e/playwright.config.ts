import { defineConfig } from '@playwright/test';
import { findChromium } from '../scripts/lib/chromium.mjs';

export default defineConfig({
  testDir: '.',
  testMatch: '*.journey.ts',
  globalSetup: './buildApp.ts',
  outputDir: '../node_modules/.cache/journeys',
  workers: 3,
  timeout: 120_000,
  // Retries are for machines that build for others meanwhile; what fails twice is broken.
  retries: process.env.CI ? 1 : 0,
  expect: { timeout: 20_000 },
  reporter: [
    ['line'],
    ...(process.env.JOURNEY_RESULTS
      ? [['json', { outputFile: process.env.JOURNEY_RESULTS }] satisfies [string, object]]
      : []),
  ],
  use: {
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    locale: 'en-US',
    screenshot: 'only-on-failure',
    launchOptions: { executablePath: await findChromium() },
  },
});
