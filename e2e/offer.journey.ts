import { expect, type Page } from '@playwright/test';
import { test } from './journey';
import { logIn } from './logIn';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).last();

test('somebody looks closely, offers a price, and the seller reads it', async ({ page, browser, world }) => {
  await page.goto('/item/detail/1001');
  await page.getByRole('img', { name: 'Photo 1 of 3' }).tap();
  await expect(page.getByText('1 / 3')).toBeVisible();
  await page.keyboard.press('ArrowRight');
  await page.keyboard.press('Escape');
  await expect(page.getByLabel('2 of 3', { exact: true })).toBeVisible();
  await expect(page.getByText('2 / 3')).toHaveCount(0);

  await button(page, 'Make offer').tap();
  await logIn(page, 'buyer2');
  const price = page.getByLabel('Your offer');
  await price.fill('70');
  await world.stopBackend();
  await button(page, 'Make offer').tap();
  await button(page, 'Got it').tap({ timeout: 20_000 });
  await expect(price).toHaveValue('$70');
  await world.startBackend();
  await button(page, 'Make offer').tap();
  await expect(page.getByTestId('spinner-message')).toHaveText('Offer sent');
  await expect(price).toHaveCount(0);

  const seller = await (await browser.newContext({ baseURL: world.app })).newPage();
  await seller.goto('/');
  await seller.getByRole('tab', { name: 'Inbox' }).click();
  await logIn(seller, 'seller');
  await expect(button(seller, /^Unread, Ben Carter, .*\$70/)).toBeVisible();
});
