import { expect, type Page } from '@playwright/test';
import { test } from './journey';
import { logIn } from './logIn';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

/** Each step takes presses once it has settled. */
async function lead(page: Page, name: string) {
  await page.waitForTimeout(800);
  await button(page, name).tap();
}

test('a seller adds the brand that an insight asks for, and the insight counts one less', async ({
  page,
}) => {
  // Shipping is explained on the way, unless this start has pointed something else out.
  await page.addLocatorHandler(button(page, 'Got it'), (hint) => hint.tap());
  await page.goto('/');
  await page.getByRole('tab', { name: 'Listings' }).tap();
  await logIn(page, 'seller');
  await button(page, /^Insights \(\d+\)$/).tap();
  await button(page, 'View & update listings').first().tap();
  await expect(page.getByText('Add brand (2)')).toBeVisible();
  await button(page, /Refractor telescope/).tap();
  await page.getByTestId('brand').tap();
  await page.getByText('Kestrel', { exact: true }).tap();
  await lead(page, 'Next');

  await lead(page, 'Next');
  await lead(page, 'Save');
  await lead(page, 'Done');
  await expect(page.getByText('Add brand (1)')).toBeVisible();
});
