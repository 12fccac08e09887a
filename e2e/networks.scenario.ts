/*
 * Drives the app on a simulated phone to show how networks are created, shared, imported,
 * replaced, left and connected again, in several tests once per kind of phone. Files go out
 * through the share sheet and come back through the file picker or app.receive, so a file that the
 * app has shared itself serves as input for the import. The links of the simulated antennas tell
 * whether a home is connected. Other tests turn, drag or shrink the window while the ways to a
 * network are opening, open or closing.
 */
import { expect, type Page, test } from '@playwright/test';
import { testIds } from '@/ui/testIds';
import { AppDriver } from './AppDriver';
import { Finger, tapTwice } from './Finger';

const { dialog, header, network, onboarding, tabBar } = testIds;

/**
 * Gives the newest shared file, or undefined as long as nothing was shared, which is why the tests
 * poll it before they read its text or url.
 */
const sharedFile = (page: Page) => page.evaluate(() => window.simulator!.phone.shareSheet.shared.at(-1));
/**
 * The function runs inside the page and can't see the test's variables, so the text is handed over
 * as an argument. The tests call this before they tap the import option, so that the file is there
 * when the app asks for one.
 */
const choose = (page: Page, text: string) =>
  page.evaluate(
    (file) => window.simulator!.phone.filePicker.choose({ name: 'home.linvo', text: file }),
    text,
  );

/** The app is connected with one of the devices, or with none. */
const expectLink = (page: Page, isThere: boolean) =>
  expect
    .poll(() => page.evaluate(() => window.simulator!.devices.some(({ antenna }) => antenna.hasLink)))
    .toBe(isThere);

const phones = ['android', 'ios'] as const;

for (const phone of phones) {
  test(`${phone}: a network is shared, left for another one, forgotten and imported again`, async ({
    page,
  }) => {
    const app = await AppDriver.open(page, { phone });
    await app.tap(header.settingsButton);
    await app.tap(network.share);
    // Sharing ends some time after the tap. The question mark lets the poll go on while the list
    // is still empty.
    await expect.poll(async () => (await sharedFile(page))?.name).toMatch(/\.linvo$/);
    // The text is kept in the test from here on, because the network it came from is forgotten
    // below.
    const { text } = (await sharedFile(page))!;
    await app.tap(network.disconnect);

    await app.shows('NetworkManagerScreen');
    await app.tap(network.addButton);
    await app.tap(network.create.option);
    await page.getByPlaceholder('Name').fill('Holiday home');
    await app.text('Next').tap();
    await app.text('Kitchen').tap();
    await app.text(phone === 'ios' ? 'Create' : 'Create network').tap();
    await app.text('Finish').tap();
    await app.tap(header.settingsButton);
    await app.tap(network.disconnect);

    await app.tap(network.network('Home'));
    // On Android, going back closes what the tap on the network has opened, so the network is
    // tapped again before it can be forgotten.
    if (phone === 'android') {
      await app.back();
      await expect(app.find(network.forget)).toBeHidden();
      await app.tap(network.network('Home'));
    }
    await app.tap(network.forget);
    // The last option is the one that goes through with it: afterwards Home is gone from the list
    // and Holiday home remains.
    await app.find(dialog.option).last().tap();
    await app.text('Finish').tap();
    await expect(app.find(network.network('Holiday home'))).toBeVisible();
    await expect(app.find(network.network('Home'))).toBeHidden();

    // The shared text is JSON and can be changed before it comes back. The added scene has a name
    // and nothing else; the import has to mention it and finish all the same.
    const document = JSON.parse(text);
    // Nobody knows which scene it is.
    document.kvo_scenes.push({ name: 'Old film' });
    await choose(page, JSON.stringify(document));
    await app.tap(network.addButton);
    await app.tap(network.import.option);
    await expect(app.text('Old film')).toBeVisible();
    await app.text('Finish').tap();
    await app.shows('Root');
    await expect(page.getByTestId(tabBar.dashboard).first()).toBeVisible();
    await expect(app.text('Living room')).toBeVisible();
  });
}

for (const phone of phones) {
  for (const home of ['new', 'furnished'] as const) {
    test(`${phone}: the ways to a network open and close with a press alone, however a phone with a ${home} home is turned`, async ({
      page,
    }) => {
      const [lying, upright] = [
        { width: 740, height: 360 },
        { width: 360, height: 740 },
      ];
      await page.setViewportSize(lying);
      const app = await AppDriver.open(page, { phone, home });
      if (home === 'new') {
        // Two presses stop one step short. The third, made in the loop below, opens the ways to a
        // network.
        for (let press = 0; press < 2; press++) await app.tap(onboarding.next);
      } else {
        await app.tap(header.settingsButton);
        await app.tap(network.disconnect);
        await app.shows('NetworkManagerScreen');
      }
      const options = [network.create.option, network.scan.option].map((id) => page.getByTestId(id));
      // Checks both sizes and ends with the lying one, in which the test began, so that the next
      // press or touch meets the same layout in each round.
      const turn = async (isOpen: boolean) => {
        for (const size of [upright, lying]) {
          await page.setViewportSize(size);
          for (const option of options) {
            // Open means that the whole option is in view, closed that no part of it is. An option
            // that is half in sight fails either way.
            if (isOpen) await expect(option).toBeInViewport({ ratio: 1 });
            else await expect(option).not.toBeInViewport();
          }
        }
      };
      await turn(false);
      // The second round shows that what a touch has closed can be opened again.
      for (let time = 0; time < 2; time++) {
        await app.tap(home === 'new' ? onboarding.next : network.addButton);
        await turn(true);
        await page.touchscreen.tap(200, 20);
        await turn(false);
      }
    });
  }
}

test.describe('the ways to a network, dragged shut on a phone that is turned', () => {
  const [lying, upright] = [
    { width: 740, height: 500 },
    { width: 500, height: 740 },
  ];

  /** They are on their way down when this ends. Time goes on with the finger alone then. */
  async function dragShut(page: Page) {
    // The clock has to be there before the app is opened, so that the app's timers run on it from
    // the start. It goes on by itself until pauseAt.
    await page.clock.install();
    await page.setViewportSize(lying);
    const app = await AppDriver.open(page, { home: 'new' });
    for (let press = 0; press < 3; press++) await app.tap(onboarding.next);
    const option = page.getByTestId(network.create.option);
    // A trial tap presses nothing but waits until the option stands still, so the box measured
    // below is that of the open state.
    await option.tap({ trial: true });
    const finger = await Finger.over(page);
    // Page time stands still after pauseAt, and a touch may need it to go on. This moves it by 16
    // ms at a time, about one frame, until the touch has ended. The flag is set in finally, so a
    // failed touch ends the loop too, and the last await passes its error on.
    const during = async (touch: Promise<void>) => {
      let isOver = false;
      const end = touch.finally(() => {
        isOver = true;
      });
      while (!isOver) await page.clock.runFor(16);
      await end;
    };
    // By the handle above them.
    await finger.down({ x: 370, y: (await option.boundingBox())!.y - 35 });
    // The finger holds still at 430 in a window 500 high. It lets go only after time has been
    // stopped, so that the closing movement can be halted on its way.
    await finger.moveTo({ x: 370, y: 430 });
    // The clock can only be paused at a moment that is still to come. A minute ahead is further
    // than the page's clock has got by now.
    await page.clock.pauseAt(Date.now() + 60_000);
    await during(finger.up());
    return { option, finger, during };
  }

  test('stay closed', async ({ page }) => {
    const { option } = await dragShut(page);
    // The movement gets 50 ms before the window is turned in the middle of it, and 1000 ms to end
    // in the new size before time runs by itself again.
    await page.clock.runFor(50);
    await page.setViewportSize(upright);
    await page.clock.runFor(1000);
    await page.clock.resume();
    await expect(option).not.toBeInViewport();
  });

  test('stay open when the finger has caught them and pulled them up again', async ({ page }) => {
    const { option, finger, during } = await dragShut(page);
    // At 490 the finger touches down just above the lower edge of the window, 500 high, where the
    // sheet on its way down can still be caught. From there it goes up to 80.
    await during(finger.down({ x: 370, y: 490 }));
    await during(finger.moveTo({ x: 370, y: 80 }, 4));
    await during(finger.up());
    // The options reach their place only when time goes on. The trial tap, which waits until they
    // stand still, therefore comes after this.
    await page.clock.resume();
    await option.tap({ trial: true });
    await page.setViewportSize(upright);
    await option.tap({ trial: true });
    await expect(option).toBeInViewport({ ratio: 1 });
  });
});

test('the ways to a network stay in sight when a window gets too low for more', async ({ page }) => {
  const app = await AppDriver.open(page);
  await app.tap(header.settingsButton);
  await app.tap(network.disconnect);
  await app.tap(network.addButton);
  const last = page.getByTestId(network.scan.option);
  for (let time = 0; time < 4; time++) {
    // The height goes down and up in turn: 600, 350, 500, 370, and up to 600 again with the next
    // round. Each change therefore meets a sheet that has just settled after the opposite one.
    for (const height of [600, 350, 500, 370]) {
      await page.setViewportSize({ width: 740, height });
      await expect(last).toBeInViewport({ ratio: 1 });
      // Waits until it is at rest.
      await last.tap({ trial: true });
    }
  }
});

test('who goes back as soon as a network is created is at home', async ({ page }) => {
  const app = await AppDriver.open(page);
  await app.tap(header.settingsButton);
  await app.tap(network.disconnect);
  await app.tap(network.addButton);
  await app.tap(network.create.option);
  await page.getByRole('textbox').filter({ visible: true }).fill('Villa');
  await app.text('Next').last().tap();
  await app.text('Kitchen').tap();
  await app.text('Create network').tap();
  // Finish is not pressed here. Going back right after the network was created must lead to Root
  // and not into the steps that created it.
  await app.back();
  await app.shows('Root');
});

test('who taps twice shares a network once', async ({ page }) => {
  const app = await AppDriver.open(page);
  await app.tap(header.settingsButton);
  await page.evaluate(() => {
    // With the sheet kept open, the first share is still going on when the second tap comes.
    window.simulator!.phone.shareSheet.staysOpen = true;
  });
  const names = () => page.evaluate(() => window.simulator!.phone.shareSheet.shared.map(({ name }) => name));
  await app.tap(network.share);
  await expect.poll(names).toEqual(['home-1.linvo']);
  await app.tap(network.share);
  // The next tap counts only once the sheet is closed. Three taps therefore give two files, home-1
  // and home-2; a second tap that had counted would show up as one name more.
  await page.evaluate(() => window.simulator!.phone.shareSheet.close());
  await app.tap(network.share);
  await expect.poll(names).toEqual(['home-1.linvo', 'home-2.linvo']);
  await expect(app.text('Free up some space')).toBeHidden();
});

test('a failed import keeps no other file out, whichever way somebody leaves it', async ({ page }) => {
  const app = await AppDriver.open(page);
  await app.tap(header.settingsButton);
  await app.tap(network.share);
  await expect.poll(() => sharedFile(page)).toBeTruthy();
  const url = `file://${(await sharedFile(page))!.url.replace('file://', '')}`;
  await app.tap(network.disconnect);
  await choose(page, 'no JSON');
  await app.tap(network.addButton);
  await app.tap(network.import.option);
  await expect(app.text(/The network was not imported/)).toBeVisible();
  await app.back();
  await app.shows('NetworkManagerScreen');
  // The ways to add a network are still open.
  await app.back();
  await app.tap(network.network('Home'));
  await expect(app.find(network.forget)).toBeVisible();
  // Saying no to the replacement counts as a failed import, so its message has to be closed too
  // before the list of networks is back.
  const refuse = async () => {
    await app.find(dialog.option).filter({ hasText: 'Cancel' }).tap();
    await app.text('Close').tap();
    await app.shows('NetworkManagerScreen');
  };
  // The file arrives while the actions of Home are open. They must be gone once it has been
  // refused.
  await app.receive(url);
  await refuse();
  await expect(app.find(network.forget)).toBeHidden();

  await choose(page, 'no JSON either');
  await app.tap(network.addButton);
  await app.tap(network.import.option);
  await expect(app.text(/The network was not imported/)).toBeVisible();
  // This time nobody closes the message of the failed import. The received file has to get through
  // although that message is still there.
  await app.receive(url);
  await refuse();

  // The permission is set before the app asks for it, so the press on "Allow camera access" leads
  // on to the camera.
  await page.evaluate(() => window.simulator!.phone.permissions.set('CAMERA', true));
  await app.tap(network.addButton);
  await app.tap(network.scan.option);
  await app.text('Allow camera access').tap();
  await expect(app.text('Simulated camera')).toBeVisible();
  await page.evaluate(() => window.simulator!.phone.camera.show('That of a parcel'));
  await expect(app.text(/QR code doesn't hold a network/)).toBeVisible();
});

for (const phone of phones) {
  test(`${phone}: a network that is there already is replaced only if the user says so`, async ({ page }) => {
    const app = await AppDriver.open(page, { phone });
    await app.tap(header.settingsButton);
    await app.tap(network.share);
    await expect.poll(() => sharedFile(page)).toBeTruthy();
    const url = `file://${(await sharedFile(page))!.url.replace('file://', '')}`;
    await app.receive(url);
    await expect(app.text('Replace network?')).toBeVisible();
    // Going back is no answer, so the question has to stay until one of its options is tapped.
    await app.back();
    await expect(app.text('Replace network?')).toBeVisible();
    await app.find(dialog.option).filter({ hasText: 'Cancel' }).tap();
    await expect(app.text('Import failed')).toBeVisible();
    await app.text('Close').tap();
    await app.shows('NetworkManagerScreen');

    await app.receive(url);
    await app.text('Replace').last().tap();
    await app.text('Finish').tap();
    await expect(app.text('Living room')).toBeVisible();
  });

  test(`${phone}: a home is connected as soon as it is opened, from the list or from a file`, async ({
    page,
  }) => {
    const app = await AppDriver.open(page, { phone, reachesDevices: true });
    await expectLink(page, true);
    await app.tap(header.settingsButton);
    await app.tap(network.share);
    await expect.poll(() => sharedFile(page)).toBeTruthy();
    const { url } = (await sharedFile(page))!;
    await app.tap(network.disconnect);
    await expectLink(page, false);
    // Two quick taps must open the entry once and not shut it again, since connect is needed right
    // after them.
    await tapTwice(app.find(network.network('Home')));
    await app.tap(network.connect);
    await app.shows('Root');
    await expectLink(page, true);

    // The file holds the same home that is connected at this moment. The app has to end up with a
    // link after the replacement too.
    await app.receive(`file://${url.replace('file://', '')}`);
    await app.text('Replace').last().tap();
    await app.text('Finish').tap();
    await app.shows('Root');
    await expectLink(page, true);
    await expect(app.text('No connection to the network!')).toBeHidden();
  });

  test(`${phone}: who leaves a finished home lets go of its lamp until the home is opened again`, async ({
    page,
  }) => {
    // Needed for the 30 seconds that are skipped below, and installed before the app opens so that
    // its timers follow this clock.
    await page.clock.install();
    const app = await AppDriver.open(page, { phone, reachesDevices: true });
    await expectLink(page, true);
    await app.text('Finish installation').tap();
    await app.text(/^Leave network$/).tap();
    await app.shows('NetworkManagerScreen');
    await expectLink(page, false);
    await page.evaluate(() => {
      window.simulator!.phone.appState.set('background');
      window.simulator!.phone.appState.set('active');
    });
    // A check made at once would be content with the first moment without a link. Neither the
    // return from the background nor 30 seconds of page time may bring the link back.
    await page.clock.runFor(30_000);
    await expectLink(page, false);
    await tapTwice(app.find(network.network('Home')));
    await app.tap(network.connect);
    await app.shows('Root');
    await expectLink(page, true);
  });

  // The first text can't be parsed at all. The second is sound JSON, but its version 3 is above
  // the supported 2, and the message has to say so instead of reporting a general failure.
  for (const [file, message] of [
    ['no JSON', /The network was not imported/],
    ['{"kvo_network": {"version": 3}}', /Highest supported version:\s2/],
  ]) {
    test(`${phone}: a file that holds ${file} is not imported`, async ({ page }) => {
      const app = await AppDriver.open(page, { phone, home: 'new' });
      for (let press = 0; press < 3; press++) await app.tap(testIds.onboarding.next);
      await choose(page, file as string);
      await app.tap(network.import.option);
      await expect(app.text(message as RegExp)).toBeVisible();
      // There is no network in a new home yet, so trying again leads to the onboarding and not to
      // the list of networks.
      await app.tap(network.import.retry);
      await app.shows('OnboardingScreen');
    });
  }
}
