import { expect } from '@playwright/test';
import { button } from './button';
import { test } from './journey';
import { logIn } from './logIn';
import { tapUntil } from './tapUntil';

test('somebody follows a seller, has enough of them, and forgives', async ({ page, browser, world }) => {
  await page.goto('/p/farmhouse-finds');
  await expect(page.getByRole('heading', { name: 'Olivia Reed' })).toBeVisible();
  await button(page, 'Follow').tap();
  await logIn(page, 'member');
  await expect(button(page, '26 Followers')).toBeVisible();

  await button(page, 'Share or report').tap();
  await button(page, 'Report').tap();
  await button(page, 'Bad behavior').tap();
  await button(page, 'Rude messages').tap();
  await page.getByRole('switch').tap();
  await button(page, 'Submit report').tap();
  await expect(button(page, 'Unblock')).toBeVisible();

  const context = await browser.newContext({ baseURL: world.app });
  const seller = await context.newPage();
  await seller.goto('/messages');
  await logIn(seller, 'seller');
  await seller.getByRole('button', { name: 'View profile, Priya Nair' }).click();
  await expect(seller.getByRole('heading', { name: 'This profile isn’t available' })).toBeVisible();

  await tapUntil(button(page, 'Unblock').first(), page.getByText('Unblock this user?'));
  await button(page, 'Unblock').last().tap();
  await expect(button(page, 'Follow')).toBeVisible();
  await seller.reload();
  await expect(seller.getByRole('heading', { name: 'Priya Nair' })).toBeVisible();
});
