import type { Page } from '@playwright/test';
import { tapUntil } from './tapUntil';

/** The password of every seeded person. */
export const PASSWORD = 'lindora-town';

/** Goes on from the first screen of the sign-in, wherever that was asked for. */
export async function logIn(page: Page, account: string, password = PASSWORD) {
  await page.getByRole('button', { name: 'Continue with email' }).tap();
  await page.getByRole('button', { name: 'Log in', exact: true }).tap();
  await page.getByLabel('Email address').fill(`${account}@lindora.test`);
  await page.getByLabel('Password', { exact: true }).fill(password);
  await page.keyboard.press('Enter');
}

/** Logs out on the account page, which any tab leads to. */
export async function logOut(page: Page) {
  const leave = page.getByRole('button', { name: 'Log out' });
  await tapUntil(page.getByRole('button', { name: 'Account settings' }), leave);
  const confirm = page.getByRole('dialog').getByRole('button', { name: 'Log out' });
  await tapUntil(leave, confirm);
  await confirm.tap();
}
