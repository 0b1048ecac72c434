import { type Browser, expect, type Page } from '@playwright/test';
import { closeHints, test } from './journey';
import { logIn, logOut } from './logIn';

const tab = (page: Page) => page.getByRole('tab', { name: 'Inbox' });

const row = (page: Page, name: string) => page.getByRole('button', { name: new RegExp(`${name}, `) });

const topOf = async (page: Page, name: string) => (await row(page, name).boundingBox())?.y ?? Number.NaN;

/** How many conversations the buyer hasn't read at first. */
const UNREAD = 7;

const expectUnread = (page: Page, count: number) =>
  expect(tab(page)).toHaveAccessibleName(`Inbox, ${count} unread`);

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).tap();

async function openInbox(page: Page, account: string) {
  await page.goto('/');
  await tab(page).tap();
  await logIn(page, account);
  await expect(page.getByRole('heading', { name: 'Inbox' })).toBeVisible();
}

/** Opens the app on another phone. */
async function openElsewhere(browser: Browser, app: string, account: string) {
  const context = await browser.newContext({ baseURL: app });
  const page = await context.newPage();
  await closeHints(page);
  await openInbox(page, account);
  return page;
}

test('a message comes up and is counted in every window of its reader, until one has opened it', async ({
  page,
  browser,
  world,
}) => {
  await openInbox(page, 'buyer');
  await expectUnread(page, UNREAD);
  const secondWindow = await openElsewhere(browser, world.app, 'buyer');
  const dealer = await openElsewhere(browser, world.app, 'dealer');
  expect(await topOf(page, 'Capitol Motors')).toBeGreaterThan(await topOf(page, 'Olivia Reed'));

  await row(dealer, 'Maya Torres').tap();
  await dealer.getByRole('textbox').fill('It is still here');
  await press(dealer, 'Send');
  for (const window of [page, secondWindow]) {
    await expectUnread(window, UNREAD + 1);
    await expect(row(window, 'Capitol Motors')).toHaveAccessibleName(/^Unread, .*, It is still here/);
    await expect
      .poll(async () => (await topOf(window, 'Capitol Motors')) < (await topOf(window, 'Olivia Reed')))
      .toBe(true);
  }

  await secondWindow.getByRole('button', { name: /^Sort/ }).focus();
  await secondWindow.keyboard.press('Tab');
  await expect(row(secondWindow, 'Capitol Motors')).toBeFocused();

  await row(page, 'Capitol Motors').tap();
  await expect(page.getByText('It is still here').last()).toBeVisible();
  await expectUnread(secondWindow, UNREAD);
  await expect(row(secondWindow, 'Capitol Motors')).toHaveAccessibleName(/^Capitol Motors/);
  await page.keyboard.press('Escape');
  await expectUnread(page, UNREAD);
});

test('several conversations are marked and deleted together', async ({ page }) => {
  await openInbox(page, 'buyer');
  await press(page, 'Edit');
  await row(page, 'Olivia Reed').tap();
  await row(page, 'Evan Park').tap();
  await press(page, 'Mark read');
  await expectUnread(page, UNREAD - 2);
  await expect(row(page, 'Olivia Reed')).toHaveAccessibleName(/^Olivia Reed/);

  await press(page, 'Edit');
  await row(page, 'Iris Long').tap();
  await press(page, 'Delete');
  await expect(row(page, 'Iris Long')).toHaveCount(0);
  await page.reload();
  await expect(row(page, 'Olivia Reed')).toHaveAccessibleName(/^Olivia Reed/);
  await expect(row(page, 'Iris Long')).toHaveCount(0);
});

test('the keyboard reaches what a swipe uncovers', async ({ page }) => {
  await openInbox(page, 'buyer');
  await row(page, 'Tara Singh').focus();
  await page.keyboard.press('Tab');
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await expect(page.getByRole('heading', { name: 'Pinned' })).toBeVisible();
  await expect(row(page, 'Tara Singh')).toHaveAccessibleName(/^Pinned, /);
});

test('the next person finds an inbox of their own, and hears what happens in it', async ({
  page,
  browser,
  world,
}) => {
  await openInbox(page, 'buyer');
  await expect(row(page, 'Evan Park')).toBeVisible();
  await page.getByRole('tab', { name: 'Account' }).tap();
  await logOut(page);
  await expect(tab(page)).toHaveAccessibleName('Inbox');
  await tab(page).tap();
  await logIn(page, 'buyer2');
  await expect(row(page, 'Olivia Reed')).toBeVisible();
  await expect(row(page, 'Evan Park')).toHaveCount(0);

  const seller = await openElsewhere(browser, world.app, 'seller');
  await row(seller, 'Ben Carter').tap();
  await seller.getByRole('textbox').fill('It has two');
  await press(seller, 'Send');
  await expect(row(page, 'Olivia Reed')).toHaveAccessibleName(/^Unread, .*, It has two/);
});
