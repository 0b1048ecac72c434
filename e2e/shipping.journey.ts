import { expect, type Page } from '@playwright/test';
import { test } from './journey';
import { logIn } from './logIn';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).last();

test('somebody has a thing shipped, isn’t content, and gets the money back', async ({
  page,
  browser,
  world,
}) => {
  const movePost = () =>
    fetch(`${world.backend}/dev/api/act`, { method: 'POST', body: JSON.stringify({ id: 'move-parcel' }) });

  await page.goto('/item/detail/1022');
  await button(page, 'Make offer').tap();
  await logIn(page, 'buyer');
  await page.getByLabel('Your offer').fill('20');
  await button(page, 'Ship to me').tap();
  await expect(page.getByText('$28.00')).toBeVisible();
  await button(page, 'Send offer').tap();
  await expect(page.getByTestId('spinner-message')).toHaveText('Offer sent');

  const seller = await (await browser.newContext({ baseURL: world.app })).newPage();
  await seller.goto('/');
  await seller.getByRole('tab', { name: 'Inbox' }).click();
  await logIn(seller, 'seller');
  await button(seller, /^Unread, Maya Torres, Offer of \$20/).click();
  await button(seller, 'View offer').click();
  await button(seller, 'Accept').click();
  await seller.getByLabel('Phone number').fill('217 555 0105');
  await button(seller, 'Sell for this price').click();
  await expect(seller.getByText('Time to ship')).toBeVisible();

  await movePost();
  await movePost();
  await page.goto('/notifications');
  await button(page, /Delivered: “Wooden chess set, complete”/).tap();
  await button(page, 'Request refund').tap();
  await page.getByLabel('What’s wrong with it?').fill('A pawn is missing.');
  await button(page, 'Send request').tap();
  await expect(page.getByTestId('spinner-message')).toHaveText('Request sent');

  await seller.goto('/notifications');
  await button(seller, /Refund requested: “Wooden chess set/).click();
  await expect(seller.getByText('A pawn is missing.')).toBeVisible();
  await button(seller, 'Accept').click();
  await expect(seller.getByText('Thanks for making it right')).toBeVisible();
});

test('who signs in to buy comes back to the item, and reads that it is theirs', async ({ page }) => {
  await page.goto('/item/detail/1004');
  await button(page, 'Buy now').tap();
  await logIn(page, 'buyer');
  await expect(button(page, 'Pay $26.00')).toBeVisible();
  await page.goBack();
  await button(page, 'Buy now').tap();
  await button(page, 'Pay $26.00').tap();
  await expect(page.getByTestId('spinner-message')).toHaveText('It’s yours');
  await expect(page.getByText(/^You have paid, and .* sends it within three days/)).toBeVisible();
  await page.goBack();
  await expect(button(page, 'Make offer')).toHaveCount(0);
  await expect(button(page, 'Buy now')).toHaveCount(0);
});

test('a buyer asks a store for their money back', async ({ page }) => {
  await page.goto('/payments/accounts');
  await logIn(page, 'buyer');
  await page.getByRole('tab', { name: 'Transactions' }).tap();
  await button(page, /You bought Whiskey tumblers/).tap();
  await button(page, 'Request refund').tap();
  await page.getByRole('radio', { name: 'It arrived damaged' }).tap();
  await button(page, 'Next').tap();
  await page.getByRole('textbox').fill('One of the glasses is cracked.');
  await button(page, 'Send request').tap();
  await expect(page.getByTestId('spinner-message')).toHaveText('Request sent');
  await expect(page.getByText('You’ve asked the store for a refund')).toBeVisible();
  await expect(page.getByTestId('spinner-message')).toHaveCount(0);
  // Going back skips the form, so that the request can't be sent twice.
  await page.keyboard.press('Escape');
  await expect(button(page, 'Request refund')).toBeVisible();
});
