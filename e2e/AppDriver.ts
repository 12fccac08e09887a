import { expect, type Locator, type Page } from '@playwright/test';
import type { DeviceType } from '@/catalogue/vendorMap';
import type { AppSettings } from '@/core/app-settings/appSettings';
import type { FeatureFlags } from '@/core/environment/FeatureFlags';
import type { Piece } from '@/simulator/home/seedNode';
import type { RootRoutes } from '@/ui/navigation/RootRoutes';
import { testIds } from '@/ui/testIds';
import { findFaults } from './findFaults';

interface Opening {
  phone?: 'android' | 'ios';
  /** A furnished home is the app's network already; in a new one everything is to be set up. */
  home?: 'furnished' | 'new';
  mode?: AppSettings['appMode'];
  /** The phone's owner has let the app reach devices before. */
  reachesDevices?: boolean;
  /** The link that starts the app. */
  link?: string;
  /** What the page turns on that builds leave out. */
  flags?: keyof FeatureFlags | readonly (keyof FeatureFlags)[];
}

/** The app in the hands of a scenario. Pages stay below those that cover them, so it sees visible things only. */
export class AppDriver {
  constructor(readonly page: Page) {}

  static async open(
    page: Page,
    { phone = 'android', home = 'furnished', mode, reachesDevices = false, link, flags }: Opening = {},
  ): Promise<AppDriver> {
    if (mode) {
      await page.addInitScript((appMode) => {
        const settings = { appVersion: '1.0.0', appMode, appTheme: null, deviceDetailExtended: null };
        localStorage['kvo-app-db\\mirelo_appstore'] ??= JSON.stringify(settings);
      }, mode);
    }
    if (reachesDevices) {
      await page.addInitScript(() => {
        localStorage['simulated-phone.permissions'] ??= '["BLUETOOTH_SCAN","BLUETOOTH_CONNECT"]';
      });
    }
    const address = new URLSearchParams({
      phone,
      home,
      ...(link && { link }),
      ...(flags && { flags: String(flags) }),
    });
    await page.goto(`/?${address}`);
    return new AppDriver(page);
  }

  find = (testId: string): Locator => this.inFront(this.page.getByTestId(testId));

  /** The last words of a line may be held together by spaces that don't break. */
  text = (text: string | RegExp): Locator => {
    const words = text instanceof RegExp ? new RegExp(text.source.replaceAll(' ', '\\s'), text.flags) : text;
    return this.inFront(this.page.getByText(words));
  };

  /** In the iPhone form, tabs lie one above the other, and those below are hidden from people alone. */
  private inFront = (found: Locator): Locator =>
    found.filter({ visible: true }).and(this.page.locator(':not([aria-hidden="true"] *)'));

  tap = (testId: string): Promise<void> => this.find(testId).tap();

  /** Waits until this page is in front, and its code there: one of the outermost stack, or one of a flow. */
  reaches = (route: keyof RootRoutes | (string & {})): Promise<void> =>
    expect(
      // A tab that was left too early may still wait for its code.
      this.find(`page.${route}`).filter({
        hasNot: this.page.getByTestId('loader').filter({ visible: true }),
      }),
    ).toBeVisible();

  /** Waits for a page that people can use with a keyboard and a screen reader, as all should be. */
  async shows(route: keyof RootRoutes | (string & {})): Promise<void> {
    await this.reaches(route);
    await expect(async () => expect(await findFaults(this.page)).toEqual([])).toPass({ timeout: 15_000 });
  }

  /** Other devices take the place of those in the home. The app finds them with `connect`. */
  furnish = (devices: readonly (DeviceType | Piece)[]): Promise<void> =>
    this.page.evaluate((pieces) => {
      window.simulator!.clear();
      window.simulator!.furnish(pieces);
    }, devices);

  /** The owner of a home that the former app has set up opens this app for the first time, and chooses its file. */
  async importFormerHome(rooms: Record<string, readonly (DeviceType | Piece)[]>): Promise<void> {
    await this.page.evaluate((furniture) => {
      const { phone } = window.simulator!;
      window.simulator!.clear();
      const text = JSON.stringify(window.simulator!.seedFormer(furniture));
      phone.filePicker.choose({ name: 'home.json', text });
    }, rooms);
    for (let page = 0; page < 3; page++) await this.tap(testIds.onboarding.next);
    await this.tap(testIds.network.import.option);
    await this.text('Finish').tap();
    await this.shows('Root');
  }

  /** Starts the app again, with the permission to reach devices, and waits until it has connected to the home. */
  async connect(): Promise<void> {
    await this.page.evaluate(() => {
      for (const permission of ['BLUETOOTH_SCAN', 'BLUETOOTH_CONNECT'] as const) {
        window.simulator!.phone.permissions.set(permission, true);
      }
    });
    await this.page.reload();
    await this.shows('Root');
    await expect
      .poll(() => this.page.evaluate(() => window.simulator!.devices.some(({ antenna }) => antenna.hasLink)))
      .toBe(true);
    await expect(this.find(testIds.bluetoothIndicator.connecting)).toHaveCount(0);
  }

  /**
   * Lets the time pass in which the app waits for a device, a minute at most. The page's clock has to be installed.
   * It runs and never leaps: the app would give up on answers that are on their way.
   */
  async passTimeUntil(found: Locator): Promise<void> {
    for (let seconds = 0; seconds < 60 && !(await found.isVisible()); seconds += 5) {
      await this.page.clock.runFor(5000);
      await found.waitFor({ timeout: 200 }).catch(() => {});
    }
    await expect(found).toBeVisible();
  }

  /** Goes to the list of devices, and from there to the first one of the type. */
  async openDevice(type: DeviceType): Promise<void> {
    await this.tap(testIds.tabBar.devices);
    await this.find(testIds.device.deviceItem(type)).first().tap();
    await this.shows('DeviceScreen');
  }

  /** The app starts as on the day when it was installed. Home and cloud are as they were. */
  async clearData(): Promise<void> {
    await this.page.evaluate(async () => {
      await window.simulator!.phone.files.removeAll();
      sessionStorage.clear();
      for (const key of Object.keys(localStorage)) if (key.startsWith('kvo-')) localStorage.removeItem(key);
    });
    await this.page.reload();
  }

  /** The phone's back key. Answers whether the app used it. */
  back = (): Promise<boolean> => this.page.evaluate(() => window.simulator!.phone.backKey.press());

  /** Another app hands over a link. */
  receive = (link: string): Promise<void> =>
    this.page.evaluate((url) => window.simulator!.phone.links.receive(url), link);

  /** A press leaves the field its focus, as on phones. */
  keepFocus = (): Promise<void> =>
    this.page.evaluate(() => document.addEventListener('mousedown', (event) => event.preventDefault(), true));

  /** Gives a device its power, or takes it. */
  power = (type: DeviceType, isOn: boolean): Promise<void> =>
    this.page.evaluate(([key, power]) => window.simulator!.device(key).power(power), [type, isOn] as const);

  isOn = (type: DeviceType): Promise<boolean> =>
    this.page.evaluate((key) => window.simulator!.device(key).isOn, type);

  /** The addresses of all groups that the device listens to. */
  groups = (type: DeviceType): Promise<number[]> =>
    this.page.evaluate((key) => {
      const { models } = window.simulator!.device(key).record.memory;
      return [...new Set(Object.values(models).flatMap(({ subscribe }) => subscribe))];
    }, type);

  /** What the device keeps of a kind, an entry for each element: "schedules", "scenes", "power-up". */
  registers = (type: DeviceType, kind: string): Promise<unknown[]> =>
    this.page.evaluate(
      ([key, name]) =>
        Object.entries(window.simulator!.device(key).record.memory.states)
          .filter(([state]) => state.startsWith(`${name} `))
          .map(([, values]) => values),
      [type, kind] as const,
    );
}
