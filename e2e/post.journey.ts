import { expect } from '@playwright/test';
import { button } from './button';
import { closeHints, test } from './journey';
import { logIn } from './logIn';
import { chooseCategory, choosePhotos, leadOn } from './postFlow';

test('somebody posts a lamp in spite of a reload and a lost connection, and a buyer finds it', async ({
  page,
  browser,
  world,
}) => {
  await page.goto('/');
  await page.getByRole('tab', { name: 'Post' }).tap();
  await logIn(page, 'buyer2');
  await choosePhotos(page, [3, 1, 2]);
  await page.getByLabel('Title').fill('Brass reading lamp');
  await page.waitForTimeout(600);
  await page.reload();
  // Home offers notifications to people who have signed in.
  await button(page, 'Next').tap();
  await button(page, 'OK').tap();
  await page.getByRole('tab', { name: 'Post' }).tap();
  await expect(page.getByLabel('Title')).toHaveValue('Brass reading lamp');
  await expect(page.getByText('3 of 12')).toBeVisible();

  await leadOn(page, 'Next', 'Details');
  // The category is suggested from the title.
  await expect(page.getByTestId('category')).toContainText('Lighting');
  await chooseCategory(page, 'Decor');
  await leadOn(page, 'Next', 'Price');
  await page.getByPlaceholder('$0').fill('25.5');
  // Shipping is explained at the next start, as this one has asked about notifications.
  await leadOn(page, 'Next', 'Delivery method');

  await world.stopBackend();
  await page.waitForTimeout(600);
  await button(page, 'Post').tap();
  await expect(page.getByRole('dialog')).toBeVisible();
  await world.startBackend();
  await page.getByRole('dialog').getByRole('button').last().tap();
  await leadOn(page, 'Post', 'Posted!');
  await button(page, 'Post another item').tap();
  await expect(button(page, 'Select photo')).toBeVisible();

  const context = await browser.newContext({ baseURL: world.app });
  const buyer = await context.newPage();
  await closeHints(buyer);
  await buyer.goto('/');
  await buyer.getByRole('button', { name: 'Search Lindora' }).click();
  await buyer.getByRole('textbox', { name: 'Search items for sale' }).fill('reading lamp');
  await buyer.keyboard.press('Enter');
  const lamp = buyer.getByRole('button', { name: /^Brass reading lamp, \$25/ });
  await lamp.click();
  await expect(buyer.getByText('$25.50').first()).toBeVisible();
});
