import { findChromium, installChromium } from './chromium.mts';

if (!findChromium()) installChromium();
if (!findChromium()) {
  console.error('No Chromium found. Install one, or name its path in CHROMIUM_PATH.');
  process.exitCode = 1;
}
