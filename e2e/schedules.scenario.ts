/*
 * Composes schedules in the app and checks that simulated lamps hold and follow them, also with
 * the phone away, a lamp without power or another phone interfering. Schedules adds the steps of
 * these pages to the shared driver and hides how the two phones differ. Two kinds of time are
 * moved by hand: waitFor pushes the page clock so that the app's own waits run out, while
 * waitUntil advances the simulator's clock to a scheduled moment. What the lamps ended up with is
 * read from their registers.
 */
import { type CDPSession, expect, type Page, test } from '@playwright/test';
import type { ScheduledTime } from '@/bluetooth-mesh/values/ScheduledTime';
import type { DeviceType } from '@/catalogue/vendorMap';
import { testIds } from '@/ui/testIds';
import { AppDriver } from './AppDriver';

const { schedule, device, header, tabBar } = testIds;
/**
 * The order counts: entries, actions and areOn answer in it. The scenarios single out LAMPS[0],
 * which the page calls 'Floor lamp'.
 */
const LAMPS: DeviceType[] = [
  'de.rozize.zen',
  'de.rozize.esp.r1m',
  'com.orvanta.zentrio.eco.rgb.1c',
  'com.orvanta.socket.actuator',
];

// A week that starts on Sunday, and a clock with AM and PM.
test.use({ locale: 'en-US' });

/** Takes the phone along, with the app open. */
const travelTo = (session: CDPSession, timezoneId: string) =>
  session.send('Emulation.setTimezoneOverride', { timezoneId });

/** The next Monday of the home, and the Friday after it. */
const nextDays = (page: Page) =>
  page.evaluate(() => {
    // Date works in the page's time zone, so this must run before the phone travels; afterwards
    // 7:00 would mean 7:00 in the other city.
    const monday = new Date(window.simulator!.clock.now);
    // Days until Monday, today excluded: a Sunday gives 8 % 7 = 1, a Saturday 2, and a Monday 7 %
    // 7 = 0, which becomes 7. setDate carries on into the next month where needed.
    monday.setDate(monday.getDate() + ((8 - monday.getDay()) % 7 || 7));
    const friday = new Date(monday);
    friday.setDate(monday.getDate() + 4);
    // setHours changes the date and returns its milliseconds, as waitUntil takes them. Half a
    // minute past leaves room for the entry that starts at second 1.
    return {
      morning: monday.setHours(7, 0, 30),
      night: monday.setHours(22, 30, 30),
      fridayMorning: friday.setHours(7, 0, 30),
    };
  });

const waitUntil = (page: Page, moment: number) =>
  page.evaluate((time) => {
    const { clock } = window.simulator!;
    clock.advance(time - clock.now);
  }, moment);

const reach = (page: Page, reach: 'by devices' | 'by everybody') =>
  page.evaluate(
    ([lamps, by]) => {
      for (const lamp of lamps) window.simulator!.device(lamp).reach = by;
    },
    [LAMPS, reach] as const,
  );

class Schedules extends AppDriver {
  constructor(
    page: Page,
    readonly phone: 'android' | 'ios',
  ) {
    super(page);
  }

  static async of(page: Page, phone: 'android' | 'ios'): Promise<Schedules> {
    // Installed before the app loads, so that the timers it starts belong to the clock that
    // waitFor moves.
    await page.clock.install();
    await AppDriver.open(page, { phone, mode: 'user', reachesDevices: true });
    const app = new Schedules(page, phone);
    await app.tap(tabBar.schedules);
    return app;
  }

  confirm = () => this.tap(this.phone === 'ios' ? header.next : schedule.creation.next);

  async pickTime(row: 'start' | 'end', time: string): Promise<void> {
    if (this.phone === 'android') {
      await this.tap(schedule.time[row]);
      await this.find(schedule.time.picker).fill(time);
      await this.page.getByRole('button', { name: 'OK' }).tap();
      return;
    }
    // On iOS the pickers are filled without a dialog, and the end has one only after its switch is
    // on. The prompt is awaited before filling and must vanish after it, which shows that the time
    // was taken.
    if (row === 'end') await this.tap(schedule.time.switch);
    const pickers = this.find(schedule.time.picker);
    await expect(this.text('Choose a time')).toBeVisible();
    await (row === 'start' ? pickers.first() : pickers.last()).fill(time);
    await expect(this.text('Choose a time')).toBeHidden();
  }

  /** Goes through the steps up to the page that shows all of them. */
  async compose(name: string): Promise<void> {
    // Leaves the summary open and unconfirmed, so that a scenario can still change something, such
    // as the days or a lamp's power, before it confirms.
    await this.text('Create schedule').tap();
    await this.find(schedule.creation.name).fill(name);
    await this.confirm();
    await this.tap(device.target.room);
    await this.text('Living room').tap();
    await this.confirm();
    await this.tap(schedule.action.on);
    await this.confirm();
    await this.pickTime('start', '07:00');
    await this.pickTime('end', '22:30');
    await this.confirm();
    await this.shows('ScheduleSummaryScreen');
    await expect(this.text('Name already exists')).toBeHidden();
  }

  async openSchedule(): Promise<void> {
    await this.tap(tabBar.schedules);
    await this.tap(schedule.listItem);
    await this.shows('ScheduleScreen');
  }

  async toggle(): Promise<void> {
    const toggle = this.find(schedule.actions.toggle);
    // A forced tap skips Playwright's own check that the element is enabled, so that is awaited
    // here.
    await expect(toggle).toBeEnabled();
    // What takes the press lies above the switch.
    await toggle.tap({ force: true });
  }

  /**
   * Lets the time pass that the app leaves between devices, or gives one that is silent. Answers that are on their way
   * take some of their own.
   */
  waitFor = (text: string) =>
    expect(async () => {
      // One second an attempt, so ten seconds in the app take about ten attempts. Small steps
      // matter because fastForward fires a due timer at most once.
      await this.page.clock.fastForward(1000);
      await expect(this.text(text)).toBeVisible({ timeout: 50 });
    }).toPass({ intervals: [250] });

  async finish(): Promise<void> {
    await this.waitFor('Finish');
    await this.text('Finish').tap();
  }

  choose = async (item: string) => {
    await this.tap(schedule.actions.menu.toggle);
    await this.tap(item);
  };

  /** What each lamp holds. */
  entries = () =>
    Promise.all(
      LAMPS.map(async (lamp) =>
        (await this.registers(lamp, 'schedules')).flatMap((held) => Object.values(held as ScheduledTime[])),
      ),
    );

  /** Another phone writes to the first register of the lamp. */
  change = (lamp: DeviceType, changes: Partial<ScheduledTime>) =>
    this.page.evaluate(
      ([name, other]) => {
        const { states } = window.simulator!.device(name).record.memory;
        // Takes the first key with the prefix, so the lamp must hold a schedule already; without
        // one the next line throws.
        const [key] = Object.keys(states).filter((state) => state.startsWith('schedules '));
        Object.assign((states[key!] as ScheduledTime[])[0]!, other);
      },
      [lamp, changes] as const,
    );

  /**
   * The action of each entry: 1 switches on, 0 off, and 15 stands where an entry went out of use,
   * since it is overwritten and not removed. A composed schedule gives [1, 0], one without an end
   * [1, 15], a stopped one [15, 15], and a lamp that was not reached [].
   */
  actions = async () => (await this.entries()).map((held) => held.map(({ action }) => action));

  /**
   * map calls isOn detached from its object, so isOn has to be bound to the driver.
   */
  areOn = () => Promise.all(LAMPS.map(this.isOn));
}

const everyLamp = <State>(state: State) => LAMPS.map(() => state);

for (const phone of ['android', 'ios'] as const) {
  test(`${phone}: lamps follow a schedule while the phone is away, until it is switched off`, async ({
    page,
  }) => {
    const session = await page.context().newCDPSession(page);
    await travelTo(session, 'Europe/Berlin');
    const app = await Schedules.of(page, phone);
    await app.compose('Office');
    await app.tap(schedule.creation.summary.repeat);
    await expect(app.find(schedule.repeat.option).first()).toContainText('Sunday');
    await app.text('Monday').tap();
    await app.text('Friday').tap();
    await app.tap(header.cancel);
    await app.confirm();
    await app.finish();
    await app.shows('ScheduleScreen');

    // Bits 0 and 4 of dayOfWeek are the Monday and Friday chosen above, although the app lists
    // Sunday first.
    const entry = {
      ...{ year: 100, month: 4095, day: 0, dayOfWeek: 0b0010001, scene: 0 },
      transition: { steps: 5, resolution: 1 },
    };
    expect(await app.entries()).toEqual(
      everyLamp([
        { ...entry, hour: 7, minute: 0, second: 1, action: 1 },
        { ...entry, hour: 22, minute: 30, second: 0, action: 0 },
      ]),
    );

    const { morning, night, fridayMorning } = await nextDays(page);
    await reach(page, 'by devices');
    await travelTo(session, 'America/New_York');
    // The moments are Berlin times, hours ahead of New York. Lamps that took 7:00 from the phone's
    // new zone would still be dark here.
    await waitUntil(page, morning);
    expect(await app.areOn()).toEqual(everyLamp(true));
    await waitUntil(page, night);
    expect(await app.areOn()).toEqual(everyLamp(false));
    await expect(app.text('7:00 AM')).toBeVisible();

    await travelTo(session, 'Europe/Berlin');
    await reach(page, 'by everybody');
    await page.reload();
    await app.openSchedule();
    await app.choose(schedule.actions.menu.edit);
    // What takes the press lies above the switch.
    await app.find(schedule.time.switch).tap({ force: true });
    await app.confirm();
    await app.finish();
    expect(await app.actions()).toEqual(everyLamp([1, 15]));
    await app.toggle();
    await app.finish();
    expect(await app.actions()).toEqual(everyLamp([15, 15]));
    // The lamps went dark on Monday night, and only the start was left after the edit, so staying
    // dark on Friday proves that switching off reached it.
    await waitUntil(page, fridayMorning);
    expect(await app.areOn()).toEqual(everyLamp(false));
  });
}

test('a lamp without power gets its schedule later, also after the app was closed', async ({ page }) => {
  const app = await Schedules.of(page, 'android');
  await app.compose('Evening');
  // Cut between composing and confirming, so that the app meets the silent lamp while it writes.
  await app.power(LAMPS[0]!, false);
  await app.confirm();
  await app.waitFor('Devices unreachable');
  await expect(page.getByRole('progressbar', { name: 'Looking for the devices...' })).toBeVisible();
  await app.text('Retry later').tap();
  await app.shows('ScheduleScreen');
  await app.waitFor('Floor lamp');
  expect(await app.actions()).toEqual([[], [1, 0], [1, 0], [1, 0]]);

  await page.reload();
  await app.openSchedule();
  await app.power(LAMPS[0]!, true);
  await app.text('Try again').tap();
  await app.finish();
  await expect(app.text('Floor lamp')).toBeHidden();
  expect(await app.actions()).toEqual(everyLamp([1, 0]));

  await app.choose(schedule.actions.menu.delete);
  await app.text(/^Delete$/).tap();
  await app.finish();
  await expect(app.text('Create your first schedule!')).toBeVisible();
  expect(await app.actions()).toEqual(everyLamp([15, 15]));
});

test('a schedule that another phone has changed is switched off only if somebody insists', async ({
  page,
}) => {
  const app = await Schedules.of(page, 'android');
  await app.compose('Morning');
  await app.confirm();
  await app.finish();
  await app.change(LAMPS[0]!, { hour: 6 });
  await app.toggle();
  await app.waitFor('These devices now do what another phone has planned.');
  await expect(app.text('Floor lamp')).toBeVisible();
  await app.text(/^Finish$/).tap();
  await app.shows('ScheduleScreen');
  expect(await app.actions()).toEqual([[1, 0], ...everyLamp([15, 15]).slice(1)]);
  await app.text('Try again').tap();
  await app.finish();
  await expect(app.text('Changed by another phone')).toBeHidden();
  expect(await app.actions()).toEqual([[1, 0], ...everyLamp([15, 15]).slice(1)]);
});

test('devices that follow no schedules are named, and a home that has no others is refused', async ({
  page,
}) => {
  const app = await Schedules.of(page, 'android');
  await app.furnish(['de.rozize.zen', 'com.orvanta.pushlock.5s']);
  await app.connect();
  await app.tap(tabBar.schedules);
  await app.compose('Evening');
  await app.confirm();
  await app.waitFor("Can't follow schedules");
  await expect(app.text('Push lock 5 s 1')).toBeVisible();
  await app.finish();
  await app.shows('ScheduleScreen');
  await expect(app.text("Can't follow schedules")).toBeVisible();

  // compose doesn't fit here: with the push lock alone the app stops after the name, before a
  // target can be chosen.
  await app.furnish(['com.orvanta.pushlock.5s']);
  await app.connect();
  await app.tap(tabBar.schedules);
  await app.text('Create schedule').tap();
  await app.find(schedule.creation.name).fill('Night');
  await app.confirm();
  await expect(app.text("Can't follow schedules")).toBeVisible();
});
