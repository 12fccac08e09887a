import { type Browser, chromium, type Page } from '@playwright/test';
import { findChromium } from '../browser/chromium.mts';
import { serveBuild } from '../browser/serveBuild.mts';
import { ensureBuild } from './ensureBuild.mts';
import { framesWhileDragging } from './framesWhileDragging.mts';
import type { Measurement } from './run.mts';

/** How many times slower than this machine the phone is. */
const SLOWDOWN = 4;
const DEVICES = 100;
const TIME = 3000;
const RUNS = 3;

/** Pages above the long list of devices, and the light of a large group, which somebody opens after them. */
export async function run(): Promise<Measurement[]> {
  ensureBuild();
  const server = await serveBuild(process.env.BENCH_BUILD);
  const browser = await chromium.launch({ executablePath: findChromium() });
  const visits: { pause: number; frames: number }[] = [];
  for (let i = 0; i < RUNS; i++) visits.push(await visit(browser, server.address));
  await browser.close();
  await server.close();
  const median = (values: number[]) => values.sort((a, b) => a - b)[Math.floor(RUNS / 2)]!;
  const slowed = `${DEVICES} devices, processor ${SLOWDOWN}x slower`;
  return [
    {
      name: `Longest pause while a device opens: ${slowed}`,
      value: median(visits.map(({ pause }) => pause)),
      unit: 'ms',
    },
    {
      name: `Then a drag on the brightness of all: ${slowed}`,
      value: median(visits.map(({ frames }) => frames)),
      unit: 'frames/s',
    },
  ];
}

async function visit(browser: Browser, address: string) {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 }, hasTouch: true });
  await page.goto(address);
  await page.waitForFunction(() => window.simulator);
  await page.evaluate((count) => {
    const { simulator } = window;
    simulator!.clear();
    localStorage.clear();
    localStorage['simulated-phone.permissions'] = '["BLUETOOTH_SCAN","BLUETOOTH_CONNECT"]';
    const { meshUUID } = simulator!.furnish(
      Array.from({ length: count }, () => 'com.orvanta.led.white' as const),
    );
    // A group that is as large as the room, and listens to the same addresses.
    const key = `kvo-mesh-db\\network.${meshUUID}`;
    const network = JSON.parse(localStorage[key]);
    const [, room] = network.kvo_groups;
    network.kvo_groups.push({ ...room, id: crypto.randomUUID(), type: 'group', name: 'Everything' });
    localStorage[key] = JSON.stringify(network);
  }, DEVICES);
  await page.reload();
  await page.getByTestId('tabBar.devices').first().tap();
  await page.getByTestId('home.devices').getByText('Living room').waitFor();
  // What the app loads and asks the lamps in its first moments has nothing to do with the pages.
  await page.waitForLoadState('networkidle');
  await page.waitForTimeout(3000);
  const phone = await page.context().newCDPSession(page);
  await phone.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });

  const pause = longestFrame(page);
  await page.getByTestId('device.com.orvanta.led.white').first().tap();
  const longest = await pause;
  await page.evaluate(() => window.simulator!.phone.backKey.press());
  await page.getByTestId('tabBar.groups').first().tap();
  await page.getByText('Everything').filter({ visible: true }).first().tap();
  const ring = page.getByTestId('group.controls.brightness').filter({ visible: true });
  await ring.waitFor();
  await page.waitForTimeout(2000);
  const frames = await framesWhileDragging(ring, SLOWDOWN);
  await page.close();
  return { pause: longest, frames };
}

const longestFrame = (page: Page): Promise<number> =>
  page.evaluate(
    (time) =>
      new Promise<number>((resolve) => {
        const start = performance.now();
        let [last, longest] = [start, 0];
        const draw = (now: number) => {
          longest = Math.max(longest, now - last);
          last = now;
          if (now - start > time) return resolve(longest);
          requestAnimationFrame(draw);
        };
        requestAnimationFrame(draw);
      }),
    TIME,
  );
