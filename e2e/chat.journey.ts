import { type Browser, expect, type Page } from '@playwright/test';
import { test } from './journey';
import { logIn } from './logIn';

/** The chair's buyer and its seller have written each other 45 messages. */
const CHAT = '/chat/1';

const field = (page: Page) => page.getByPlaceholder('Message...');

async function openChat(page: Page, account: string) {
  await page.goto(CHAT);
  await logIn(page, account);
  await expect(field(page)).toBeVisible();
}

/** Opens the app on another device, with a session of its own. */
async function openElsewhere(browser: Browser, app: string, account: string) {
  const context = await browser.newContext({ baseURL: app });
  const page = await context.newPage();
  await openChat(page, account);
  return page;
}

async function write(page: Page, text: string) {
  await field(page).fill(text);
  await field(page).press('Enter');
}

const message = (page: Page, text: string) => page.getByTestId('DiscussionList').getByText(text);

const topOf = async (page: Page, text: string) => (await message(page, text).boundingBox())?.y;

test('both sides see each message once and at once, and how far it got', async ({ page, browser, world }) => {
  await openChat(page, 'buyer');
  const [seller, secondDevice] = await Promise.all([
    openElsewhere(browser, world.app, 'seller'),
    openElsewhere(browser, world.app, 'buyer'),
  ]);

  await field(page).fill('Hello Olivia,');
  await field(page).press('Shift+Enter');
  await page.keyboard.type('do you still have');
  await page.keyboard.press('Enter');
  await write(page, 'the fifth chair?');
  await expect(field(page)).toBeFocused();
  const latest = page.getByTestId(/^DiscussionMessageItem/).last();
  await expect(latest).toContainText('the fifth chair?');
  await expect(latest).toContainText('Seen');
  await expect(message(page, 'Hello Olivia,')).toHaveText('Hello Olivia,\ndo you still have');

  await write(seller, 'In the barn, with the goat');
  for (const device of [page, secondDevice]) {
    await expect(message(device, 'In the barn, with the goat')).toBeInViewport();
    await expect(message(device, 'the fifth chair?')).toHaveCount(1);
  }
});

test('who reads older messages keeps their place, whatever comes', async ({ page, browser, world }) => {
  await openChat(page, 'buyer');
  const seller = await openElsewhere(browser, world.app, 'seller');
  await page.mouse.move(195, 400);
  await page.mouse.wheel(0, -500);
  const read = 'Wonderful. I’ll be in a green hatchback.';
  await expect(message(page, read)).toBeInViewport();
  const place = await topOf(page, read);
  await write(seller, 'Are you there?');
  await expect(message(page, 'Are you there?')).toBeAttached();
  expect(await topOf(page, read)).toBe(place);

  const messages = page.getByTestId(/^DiscussionMessageItem/);
  const count = await messages.count();
  await page.mouse.wheel(0, -900);
  const [first = ''] = await messages.first().allInnerTexts();
  await expect.poll(() => messages.count()).toBeGreaterThan(count);
  const text = first.split('\n').at(-1) ?? '';
  const settled = await topOf(page, text);
  await page.mouse.wheel(0, -100);
  await expect.poll(() => topOf(page, text)).toBe((settled ?? 0) + 100);
});

test('a message outlives a lost connection and a reload, and is sent again once', async ({ page, world }) => {
  await openChat(page, 'buyer');
  await world.stopBackend();
  await write(page, 'Can you hear me?');
  const failed = page.getByRole('button', { name: /Couldn't deliver/ });
  await expect(failed).toBeVisible();
  await field(page).fill('If not,');
  await world.startBackend();
  await page.reload();

  await expect(field(page)).toHaveValue('If not,');
  await failed.tap();
  await page.getByRole('button', { name: 'Try again', exact: true }).tap();
  await expect(message(page, 'Delivered')).toBeVisible();
  await page.reload();
  await expect(message(page, 'Can you hear me?')).toHaveCount(1);
  await expect(failed).toHaveCount(0);
});

test('a photo reaches the other side, who can look at it closely', async ({ page, browser, world }) => {
  await openChat(page, 'buyer');
  const seller = await openElsewhere(browser, world.app, 'seller');
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Send a photo' }).tap();
  const photo = { name: 'table.png', mimeType: 'image/png', buffer: await page.screenshot() };
  await (await chooser).setFiles(photo);

  await seller.getByRole('button', { name: 'Photo', exact: true }).tap();
  await seller.getByRole('button', { name: 'Close' }).tap();
  await expect(field(seller)).toBeVisible();
});

test('a place to meet is chosen on a map, and the other side can look where it is', async ({
  page,
  browser,
  world,
}) => {
  await openChat(page, 'buyer');
  const seller = await openElsewhere(browser, world.app, 'seller');
  await page.getByRole('button', { name: 'Suggest a place to meet' }).tap();
  await page.getByRole('tab', { name: 'Near the item' }).tap();
  const send = page.getByRole('tabpanel').getByRole('button', { name: 'Send' });
  await expect(send).toBeDisabled();
  await page.getByText('Lincoln Library').tap();
  await send.tap();
  await expect(message(page, 'Lincoln Library')).toBeInViewport();

  await message(seller, 'Lincoln Library').tap();
  await expect(seller.getByRole('alertdialog', { name: 'Open in maps' })).toContainText('326 S 7th St');
});
