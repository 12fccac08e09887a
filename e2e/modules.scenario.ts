/*
 * Plays the configuration of a switch or remote through to its end in one story, and then through
 * two failures. Both tests begin with configure, which ends at the call to press a button of the
 * remote, and go on by tapping texts such as Wake, Answer or Fail. Both must come back to the
 * Configure button with the state idle, so that nothing stays under way after somebody leaves.
 */
import { expect, type Page, test } from '@playwright/test';

async function configure(page: Page) {
  await page.goto('/?story=screens.switchAndRemoteLoading');
  await page.getByText('Configure', { exact: true }).tap();
  await expect(page.getByText(/^Press and hold any button of the remote/)).toBeVisible();
}

const leave = (page: Page) => page.getByText('Leave', { exact: true }).tap();

test('a sleeping remote is woken, configured and left idle', async ({ page }) => {
  await configure(page);
  await page.getByText('Wake', { exact: true }).tap();
  await expect(page.getByText('Creating the group "Reading corner"')).toBeVisible();

  // Leave is tapped while the group is still being created, so "Please wait" comes up and has to
  // be gone once the mission is completed.
  await leave(page);
  await expect(page.getByText('Please wait')).toBeVisible();
  await page.getByText('Continue', { exact: true }).tap();
  await page.getByText('Answer', { exact: true }).tap();
  await expect(page.getByText('Mission completed!')).toBeVisible();
  await expect(page.getByText('Please wait')).toBeHidden();

  await page.getByText('Finish', { exact: true }).tap();
  await expect(page.getByText('Configure', { exact: true })).toBeVisible();
  await expect(page.getByTestId('state')).toHaveText('idle');
});

test('a failed configuration is tried again, or given up', async ({ page }) => {
  await configure(page);
  await page.getByText('Wake', { exact: true }).tap();
  await page.getByText('Fail', { exact: true }).tap();
  await page.getByText('Try again', { exact: true }).tap();
  await expect(page.getByText(/^Press and hold any button of the remote/)).toBeVisible();

  // No Wake comes before this second failure, so it strikes while the remote is still waited for.
  await page.getByText('Fail', { exact: true }).tap();
  await expect(page.getByText('Cancel', { exact: true })).toBeVisible();
  await leave(page);
  await expect(page.getByText('Configure', { exact: true })).toBeVisible();
  await expect(page.getByTestId('state')).toHaveText('idle');
});
