import { expect, type Page } from '@playwright/test';
import { button } from './button';
import { test } from './journey';

const results = (page: Page) => page.getByTestId('search-feed-screen.content.grid.feed-item.pressable');

/** The sheet moves while it opens, and each of its pages too. */
const settled = (page: Page) => page.waitForTimeout(500);

async function choose(page: Page, filter: RegExp, ...options: string[]) {
  await button(page, filter).tap();
  for (const name of options) await page.getByRole('checkbox', { name }).tap();
  await button(page, 'Apply').tap();
  await settled(page);
}

test('cars are narrowed by several filters, which stay set and are taken back at once', async ({ page }) => {
  await page.goto('/itemfeed?cid=5.1');
  await expect(results(page)).toHaveCount(11);
  await button(page, 'Filters').tap();
  await settled(page);
  await choose(page, /^Make/, 'Honda', 'Ford');
  await button(page, /^Price/).tap();
  await page.getByRole('textbox', { name: 'Maximum' }).fill('10000');
  await button(page, 'Apply').tap();
  await settled(page);
  await button(page, 'See listings').tap();
  const cheap = [/Honda Civic/, /Ford F-150/];
  await expect(results(page)).toHaveCount(cheap.length);
  for (const name of cheap) await expect(button(page, name)).toBeVisible();

  await button(page, /Honda Civic/).tap();
  await expect(page.getByRole('heading', { name: /Honda Civic/ })).toBeVisible();
  await page.goBack();
  await expect(results(page)).toHaveCount(cheap.length);
  // The router takes no second move within an instant.
  await settled(page);

  await button(page, 'Filters').tap();
  await settled(page);
  // Browsers' Back leaves one page of the sheet, not the search below it.
  await button(page, /^Price/).tap();
  await settled(page);
  await page.goBack();
  await expect(page).toHaveURL(/all-filters$/);
  await settled(page);
  await button(page, 'Reset').tap();
  await button(page, 'See listings').tap();
  await expect(results(page)).toHaveCount(11);
});

test('Home shows what can be shipped, and a reload in the middle of the choice leads back to it', async ({
  page,
}) => {
  await page.goto('/');
  await button(page, 'Filters').tap();
  await expect(page.getByRole('radio', { name: 'Shipping', exact: true })).toBeVisible();
  await page.reload();
  await expect(page.getByRole('heading', { name: 'For sale' })).toBeVisible();
  await button(page, 'Filters').tap();
  await settled(page);
  await page.getByRole('radio', { name: 'Shipping', exact: true }).tap();
  await expect(page.getByRole('slider')).toBeHidden();
  await button(page, 'Apply').tap();
  await expect(button(page, /Moving boxes/)).toBeHidden();
  await expect(button(page, /mantel clock/)).toBeVisible();
});
