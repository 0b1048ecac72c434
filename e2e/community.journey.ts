import { expect } from '@playwright/test';
import { button } from './button';
import { test } from './journey';
import { logIn } from './logIn';

test('a neighbor answers a question, and then asks one about an item', async ({ page }) => {
  await page.goto('/');
  await button(page, 'Community').tap();
  await button(page, /^Is this a fair price/).tap();
  await button(page, 'Sign in to reply').tap();
  await logIn(page, 'buyer2');
  await page.getByPlaceholder('Add a reply').fill('Yes, if the brakes are good.');
  await page.keyboard.press('Enter');
  await expect(page.getByText('Yes, if the brakes are good.')).toBeVisible();
  await expect(page.getByText('4 replies')).toBeVisible();

  await page.getByRole('link', { name: /Road bike/ }).tap();
  await button(page, /Get a second opinion/).tap();
  await expect(page.getByRole('link', { name: /Road bike/ })).toBeVisible();
  await page.getByLabel(/^Ask a question/).fill('Would you ride this in winter?');
  await button(page, 'Get advice').tap();
  await button(page, 'View').tap();
  await expect(button(page, 'Would you ride this in winter?')).toBeVisible();
});
