import type { Locator } from '@playwright/test';

const TIME = 3000;

/**
 * A finger goes up and down on a control while the processor is that many times slower, and the page counts the
 * pictures that it gets to draw in a second.
 */
export async function framesWhileDragging(control: Locator, slowdown: number): Promise<number> {
  const page = control.page();
  const { x, y, width, height } = (await control.boundingBox())!;
  const phone = await page.context().newCDPSession(page);
  await phone.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  const touch = (type: 'touchStart' | 'touchMove', offset: number) =>
    phone.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: [{ x: x + width / 2 + offset, y: y + height / 2 + offset / 2 }],
    });
  await touch('touchStart', 0);
  await touch('touchMove', 10);
  const frames = page.evaluate(
    (time) =>
      new Promise<number>((resolve) => {
        const start = performance.now();
        let count = 0;
        const draw = (now: number) => {
          if (now - start > time) return resolve((1000 * count) / (now - start));
          count += 1;
          requestAnimationFrame(draw);
        };
        requestAnimationFrame(draw);
      }),
    TIME,
  );
  let isDragging = true;
  frames.then(() => {
    isDragging = false;
  });
  for (let step = 0; isDragging; step++) await touch('touchMove', 60 * Math.sin(step / 10));
  await phone.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  return frames;
}
