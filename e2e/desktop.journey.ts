import { expect } from '@playwright/test';
import { test } from './journey';
import { PASSWORD } from './logIn';

test.use({ viewport: { width: 1280, height: 800 }, hasTouch: false });

test('a desktop window shows the app as wide as a phone, in its middle, and names what is open', async ({
  page,
}) => {
  await page.goto('/');
  const tiles = page.getByTestId(/feed-item\.pressable$/);
  await expect(tiles.nth(2)).toBeVisible();
  await expect(page).toHaveTitle('Lindora');
  // A promoted tile is drawn anew once the code that counts its views has come.
  const left = (tile: number) => async () => (await tiles.nth(tile).boundingBox())?.x ?? Number.NaN;
  await expect.poll(left(0)).toBeGreaterThan(425);
  await expect.poll(left(2)).toBeLessThan(855 - 100);

  await page.getByRole('button', { name: /^Walnut mantel clock/ }).click();
  await expect(page).toHaveTitle('Walnut mantel clock with chime · Lindora');
  const ask = await page.getByRole('button', { name: 'Ask', exact: true }).boundingBox();
  expect(ask?.width).toBeLessThan(430);
  await page.goBack();
  await expect(page).toHaveTitle('Lindora');
});

test('a keyboard alone reaches what a screen was opened for, and nothing that it covers', async ({
  page,
}) => {
  const focused = page.locator(':focus');
  const press = (name: string) => page.getByRole('button', { name, exact: true }).press('Enter');
  await page.goto('/');
  await page.getByRole('button', { name: /^Walnut mantel clock/ }).press('Enter');
  await expect(page.getByRole('button', { name: 'Ask', exact: true })).toBeVisible();
  await expect(focused).toHaveRole('group');
  await page.keyboard.press('Tab');
  await expect(focused).toHaveText('Skip to “Ask”');
  await page.keyboard.press('Enter');
  await expect(focused).toHaveText('Ask');
  await page.keyboard.press('Enter');
  await press('Continue with email');
  await press('Log in');
  await page.getByLabel('Email address').fill('buyer@lindora.test');
  await page.getByLabel('Password', { exact: true }).fill(PASSWORD);
  await page.keyboard.press('Enter');
  await expect(page.getByLabel('New message')).toBeFocused();

  // An address opens the inbox below the conversation.
  await page.goto('/chat/1');
  await expect(page.getByPlaceholder('Message...')).toBeFocused();
  await expect(page.locator('[role=tab]:not([inert] *)')).toHaveCount(0);
  await page.keyboard.press('Escape');
  await expect(page.getByRole('tab', { name: /^Inbox/ })).toBeVisible();
});
