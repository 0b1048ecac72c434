import { expect, type Page } from '@playwright/test';
import { button } from './button';
import { test } from './journey';
import { logIn, logOut } from './logIn';
import { tapUntil } from './tapUntil';

const tab = (page: Page, name: string) => page.getByRole('tab', { name });

const messages = (page: Page) => page.getByTestId(/^DiscussionMessageItem/);

async function write(page: Page, text: string) {
  await page.getByPlaceholder('Message...').fill(text);
  await page.keyboard.press('Enter');
}

test('somebody finds a thing, signs in to ask, and hears of it; the next user of the phone hears their own', async ({
  page,
  browser,
  world,
}) => {
  await page.goto('/');
  await button(page, /^Walnut mantel clock/).tap();
  await button(page, 'Ask').tap();
  await logIn(page, 'buyer2');
  await page.getByLabel('New message').fill('Does it tick loudly?');
  await button(page, 'Send').tap();
  await button(page, 'Next').tap();
  await button(page, 'OK').tap();
  await expect(messages(page)).toHaveCount(1);
  await expect(messages(page)).toContainText('Delivered');

  const context = await browser.newContext({ baseURL: world.app });
  const seller = await context.newPage();
  await seller.goto('/');
  await tab(seller, 'Inbox').click();
  await logIn(seller, 'seller');
  await seller.getByRole('button', { name: /^Unread, Ben Carter, Does it tick loudly/ }).click();
  await expect(messages(page)).toContainText('Seen');
  await write(seller, 'Like a small horse');
  await expect(page.getByRole('group', { name: 'Olivia Reed' })).toContainText('Like a small horse');

  await world.stopBackend();
  await write(page, 'I like horses');
  await expect(button(page, /Couldn't deliver/)).toBeVisible();
  await world.startBackend();
  await button(page, /Couldn't deliver/).tap();
  await button(page, 'Try again').tap();
  // The seller still has the conversation open, and may have seen it already.
  await expect(messages(page).last()).toContainText(/Delivered|Seen/);
  await page.reload();
  await expect(messages(page)).toHaveText([/Does it tick/, /small horse/, /I like horses/]);

  // Back leads from the conversation to its item first.
  await button(page, 'Back').tap();
  await expect(button(page, 'Ask')).toBeVisible();
  await tapUntil(button(page, 'Back'), tab(page, 'Account'));
  await tapUntil(tab(page, 'Account'), button(page, 'Account settings'));
  await logOut(page);
  const tile = page.getByTestId('home-feed.feed-item.pressable').first();
  await expect(tile).toBeVisible();
  // Three columns fill the width, also where the screen was drawn while it moved.
  await expect.poll(async () => (await tile.boundingBox())?.width ?? 0).toBeCloseTo((390 - 4) / 3 - 4, 0);
  await tab(page, 'Inbox').tap();
  await logIn(page, 'buyer');
  await expect(tab(page, 'Inbox')).toHaveAccessibleName(/^Inbox, \d+ unread$/);
  await expect(page.getByText('I like horses')).toHaveCount(0);
  await seller.goto('/chat/1');
  await write(seller, 'Anything else from the barn?');
  await expect(button(page, /^Unread, Olivia Reed, Anything else from the barn/)).toBeVisible();
});
