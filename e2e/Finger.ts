import type { CDPSession, Locator, Page } from '@playwright/test';

interface Place {
  x: number;
  y: number;
}

/** One finger on the screen, for what a tap can't do. */
export class Finger {
  private place: Place = { x: 0, y: 0 };

  private constructor(
    private readonly page: Page,
    private readonly browser: CDPSession,
  ) {}

  static async over(page: Page): Promise<Finger> {
    return new Finger(page, await page.context().newCDPSession(page));
  }

  async down(place: Place): Promise<void> {
    this.place = place;
    await this.touch('touchStart', [place]);
  }

  async moveTo(place: Place, steps = 8): Promise<void> {
    const { x, y } = this.place;
    for (let step = 1; step <= steps; step++) {
      const part = step / steps;
      await this.touch('touchMove', [{ x: x + (place.x - x) * part, y: y + (place.y - y) * part }]);
    }
    this.place = place;
  }

  up = (): Promise<void> => this.touch('touchEnd', []);

  /** The system takes the touch away, as it does for a call. */
  cancel = (): Promise<void> => this.touch('touchCancel', []);

  /** Drags from the middle of a control. */
  async drag(control: Locator, right: number, down: number): Promise<void> {
    const { x, y } = await middleOf(control);
    await this.down({ x, y });
    await this.moveTo({ x: x + right, y: y + down });
    await this.up();
  }

  private async touch(type: 'touchStart' | 'touchMove' | 'touchEnd' | 'touchCancel', touchPoints: Place[]) {
    await this.browser.send('Input.dispatchTouchEvent', { type, touchPoints });
    // Browsers report a finger once for each picture that they draw.
    await this.page.evaluate(() => new Promise(requestAnimationFrame));
  }
}

export async function middleOf(control: Locator): Promise<Place> {
  const { x, y, width, height } = (await control.boundingBox())!;
  return { x: x + width / 2, y: y + height / 2 };
}

/** Somebody in a hurry. The second tap may find something else in the control's place. */
export async function tapTwice(control: Locator): Promise<void> {
  await control.tap({ trial: true });
  const { x, y } = await middleOf(control);
  for (let tap = 0; tap < 2; tap++) await control.page().touchscreen.tap(x, y);
}

/**
 * Somebody in a hurry, whose second tap meets the page that the first one has opened. The page's clock has to be
 * installed.
 */
export async function tapTwiceUntil(control: Locator, opened: () => Promise<void>): Promise<void> {
  await control.tap({ trial: true });
  const { x, y } = await middleOf(control);
  const page = control.page();
  await page.clock.pauseAt(Date.now() + 60_000);
  await page.touchscreen.tap(x, y);
  await page.clock.runFor(150);
  await opened();
  await page.touchscreen.tap(x, y);
  await page.clock.resume();
}
