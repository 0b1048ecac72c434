import { expect, type Page } from '@playwright/test';
import { button } from './button';
import { test } from './journey';
import { logIn, logOut, PASSWORD } from './logIn';

const tab = (page: Page, name: string) => page.getByRole('tab', { name });
const password = (page: Page) => page.getByLabel('Password', { exact: true });

async function askAbout(page: Page, item: string) {
  await page.getByRole('button', { name: item }).first().tap();
  await button(page, 'Ask').tap();
}

test('a password is corrected, the session outlives a reload, and the next user finds no trace of it', async ({
  page,
}) => {
  await page.goto('/');
  await tab(page, 'Inbox').tap();
  await logIn(page, 'buyer', 'not-my-password');
  await expect(page.getByText('The email address or the password is wrong.').first()).toBeVisible();
  await expect(page.getByLabel('Email address')).toHaveValue('buyer@lindora.test');
  await expect(password(page)).toBeFocused();
  await password(page).fill(PASSWORD);
  await button(page, 'Agree & Log in').tap();
  await expect(tab(page, 'Inbox')).toHaveAttribute('aria-selected', 'true');

  await page.goto('/');
  // Home offers notifications to people who have signed in.
  await button(page, 'Next').tap();
  await button(page, 'OK').tap();
  // Their Home begins with what they like: the skateboard is further down.
  await page.goto('/item/detail/1099');
  await button(page, 'Ask').tap();
  await page.getByLabel('New message').fill('Would you take less?');
  await page.reload();
  await expect(page.getByLabel('New message')).toHaveValue('Would you take less?');

  await page.goto('/');
  await tab(page, 'Account').tap();
  await expect(page.getByRole('heading', { name: 'Maya' })).toBeVisible();
  await logOut(page);
  await expect(tab(page, 'Home')).toHaveAttribute('aria-selected', 'true');

  await askAbout(page, 'Skateboard');
  await logIn(page, 'buyer2');
  await expect(page.getByLabel('New message')).toHaveValue('');
  await expect(page.getByText('Maya Torres')).toHaveCount(0);
  const kept = await page.evaluate(() => JSON.stringify([{ ...localStorage }, { ...sessionStorage }]));
  expect(kept).not.toContain('Would you take less?');
  expect(kept).not.toContain(PASSWORD);
});

test('whoever declines the sign-in is back where they were', async ({ page }) => {
  await page.goto('/');
  await tab(page, 'Inbox').tap();
  await button(page, 'Close').tap();
  await expect(tab(page, 'Home')).toHaveAttribute('aria-selected', 'true');

  await askAbout(page, 'Skateboard');
  await button(page, 'Continue with email').tap();
  await button(page, 'Log in').tap();
  await page.getByLabel('Email address').press('Escape');
  await expect(button(page, 'Sign up')).toBeVisible();
  await page.keyboard.press('Escape');
  await page.keyboard.press('Escape');
  await expect(button(page, 'Ask')).toBeVisible();
});

test('who signs in to ask about an item finds that again on a slow phone', async ({ page }) => {
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  await page.goto('/');
  await askAbout(page, 'Skateboard');
  await logIn(page, 'buyer');
  await expect(page.getByLabel('New message')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByText('Kyle Bishop').first()).toBeVisible();
  // The item is asked for anew, and its list changes under the reader.
  await page.waitForLoadState('networkidle');
  await expect(page.getByText('Sorry, something went wrong')).toHaveCount(0);
  await expect(page.getByText('Kyle Bishop').first()).toBeVisible();
});

test('a lost connection is said, and nothing has to be typed again', async ({ page, world }) => {
  await page.goto('/');
  await tab(page, 'Inbox').tap();
  await expect(button(page, 'Continue with email')).toBeVisible();
  await world.stopBackend();
  await logIn(page, 'buyer');
  await expect(page.getByRole('heading', { name: 'Network connection lost' })).toBeVisible();
  await button(page, 'Got it').tap();
  await world.startBackend();
  await button(page, 'Agree & Log in').tap();
  await expect(tab(page, 'Inbox')).toHaveAttribute('aria-selected', 'true');
});
