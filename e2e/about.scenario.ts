import { expect, test } from '@playwright/test';
import { legalEn } from '@/screens/settings/about/documents/legalEn';
import { privacyEn } from '@/screens/settings/about/documents/privacyEn';
import { testIds } from '@/ui/testIds';
import { expo } from '../app.json';
import { AppDriver } from './AppDriver';

const { privacy, terms, changelog, version } = testIds.settings;

for (const phone of ['android', 'ios'] as const) {
  test(`${phone}: the app tells its version, what it brought, and what the law wants`, async ({ page }) => {
    const app = await AppDriver.open(page, { phone });
    await app.tap(testIds.header.settingsButton);
    await app.text(/^About$/).tap();
    await app.shows('AboutScreen');

    await app.tap(privacy.button);
    await expect(app.find(privacy.scrollview)).toContainText(privacyEn.title);
    await app.tap(testIds.header.cancel);
    await app.tap(terms.button);
    await expect(app.find(terms.scrollview)).toContainText(legalEn.title);
    await app.tap(testIds.header.cancel);

    await app.tap(changelog.button);
    const versions = app.find(changelog.scrollview).getByRole('heading', { name: /^2\.\d/ });
    await expect(versions).toHaveCount(23);
    await expect(versions.first()).toHaveText(expo.version);
    await expect(app.find(changelog.container).getByTestId(version.button)).toContainText(expo.version);
    await app.tap(testIds.header.cancel);

    for (let tap = 1; tap <= 10; tap++) await app.tap(version.button);
    await expect(app.text('in debug mode!')).toBeHidden();
    await app.tap(version.button);
    await expect(app.text('in debug mode!')).toBeVisible();
  });
}
