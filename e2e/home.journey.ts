import { expect, type Page } from '@playwright/test';
import { test } from './journey';

const tab = (page: Page, name: string) => page.getByRole('tab', { name });

const heading = (page: Page) => page.getByRole('heading', { name: 'For sale' });

const search = (page: Page) => page.getByRole('button', { name: 'Search Lindora' });

/** What is on offer, by the names of the tiles that are drawn. */
const offers = (page: Page) =>
  page
    .getByTestId('home-feed.feed-item.pressable')
    .evaluateAll((tiles) => tiles.map((tile) => tile.getAttribute('aria-label') ?? ''));

test.beforeEach(async ({ page }) => {
  await page.goto('/');
  await expect.poll(async () => (await offers(page)).length).toBeGreaterThan(12);
});

test('people see what is for sale, further and further down, and come back up by the Home tab', async ({
  page,
}) => {
  await expect(heading(page)).toBeVisible();
  await expect(page.getByRole('tab')).toHaveText(['Home', 'Inbox', 'Post', 'Listings', 'Account']);
  const [first = ''] = await offers(page);

  const seen = new Set<string>();
  await page.mouse.move(195, 500);
  await expect(async () => {
    for (const offer of await offers(page)) seen.add(offer);
    await page.mouse.wheel(0, 600);
    expect(seen.size).toBeGreaterThan(55);
  }).toPass();
  await expect(search(page)).not.toBeInViewport();
  await expect(heading(page)).toBeInViewport();
  await expect(tab(page, 'Home')).not.toBeInViewport();

  await page.mouse.wheel(0, -300);
  await tab(page, 'Home').tap();
  await expect(page.getByRole('button', { name: first })).toBeInViewport();
  let isReloading = false;
  page.on('request', (request) => {
    isReloading ||= request.postDataJSON()?.operationName === 'GetModularFeed';
  });
  await expect(async () => {
    await tab(page, 'Home').tap();
    expect(isReloading).toBe(true);
  }).toPass();
});

test('a tab keeps its place while another is shown, and Back returns to it', async ({ page }) => {
  await page.mouse.move(195, 500);
  await page.mouse.wheel(0, 900);
  await expect(search(page)).not.toBeInViewport();
  await page.mouse.wheel(0, -300);
  const [tile = ''] = (await offers(page)).slice(-1);
  await tab(page, 'Listings').tap();
  await expect(page.getByRole('heading', { name: 'Welcome to Lindora' })).toBeVisible();
  await expect(heading(page)).toBeHidden();
  await page.keyboard.press('Escape');
  await expect(tab(page, 'Home')).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByRole('button', { name: tile })).toBeVisible();
});

test('people say around which place they search', async ({ page }) => {
  await page.getByRole('button', { name: 'Set location' }).tap();
  const zipcode = page.getByRole('textbox', { name: 'ZIP code' });
  await zipcode.fill('99999');
  await page.getByRole('button', { name: 'Save location' }).tap();
  await expect(page.getByText('We can’t find this ZIP code').first()).toBeVisible();
  await zipcode.fill('62563');
  await page.getByRole('button', { name: 'Save location' }).tap();
  await expect(page.getByRole('button', { name: 'Search location: Rochester' })).toBeVisible();
  await page.reload();
  await expect(page.getByRole('button', { name: 'Search location: Rochester' })).toBeVisible();
});

test('the keyboard reaches every tab', async ({ page }) => {
  await tab(page, 'Home').focus();
  for (const name of ['Inbox', 'Post', 'Listings', 'Account']) {
    await page.keyboard.press('Tab');
    await expect(tab(page, name)).toBeFocused();
  }
  await page.keyboard.press('Shift+Tab');
  await page.keyboard.press('Enter');
  await expect(page.getByRole('heading', { name: 'Welcome to Lindora' })).toBeVisible();
});

test('the notice of a lost connection covers no control', async ({ page, context }) => {
  await context.setOffline(true);
  // The notice is there twice, once for screen readers.
  const notice = page.getByText('No Internet Connection').first();
  await expect(notice).toBeInViewport({ ratio: 1 });
  const { y = 0, height = 0 } = (await notice.boundingBox()) ?? {};
  expect((await search(page).boundingBox())?.y).toBeGreaterThanOrEqual(y + height);
});

test('a listing that is pressed before the app is there opens with it, above Home', async ({ page }) => {
  let bringApp = () => {};
  const press = new Promise<void>((resolve) => {
    bringApp = resolve;
  });
  await page.route(/index-\w+-1\.js$/, async (route) => {
    await press;
    await route.continue();
  });
  await page.reload({ waitUntil: 'commit' });
  const listing = page.locator('#splash a').nth(2);
  const address = (await listing.getAttribute('href')) ?? '';
  await listing.tap();
  bringApp();
  await expect(page.getByRole('button', { name: 'Ask', exact: true })).toBeVisible();
  expect(page.url()).toContain(address);
  await page.goBack();
  await expect(heading(page)).toBeVisible();
  await expect.poll(async () => (await offers(page)).length).toBeGreaterThan(12);
});
