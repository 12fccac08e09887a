import { findChromium, installChromium } from './chromium.mts';

if (!findChromium()) installChromium();
if (!findChromium()) throw new Error('No Chromium found. Install one, or name its path in CHROMIUM_PATH.');
