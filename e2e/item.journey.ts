import { expect, type Page } from '@playwright/test';
import { test } from './journey';
import { logIn } from './logIn';

const heading = (page: Page, name: string) => page.getByRole('heading', { name });

/** Keeps the server's answers to a query back; the result lets them go. */
async function hold(page: Page, query: string) {
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  await page.route('**/graphql', async (route) => {
    if (route.request().postData()?.includes(query)) await released;
    await route.continue();
  });
  return release;
}

test('an item opens with what its tile knew, stays in place as the rest arrives, and leads to its seller', async ({
  page,
}) => {
  await page.goto('/');
  const release = await hold(page, 'GetItemDetailData');
  await page.getByRole('button', { name: /^Walnut mantel clock/ }).tap();
  const title = heading(page, 'Walnut mantel clock with chime');
  await expect(title).toBeVisible();
  await expect(page.getByText('$85', { exact: true })).toBeVisible();
  await expect(page.getByRole('img', { name: 'Photo 1 of 1' })).toBeVisible();
  const place = await title.boundingBox();

  release();
  await expect(page.getByText('Olivia Reed', { exact: true })).toBeVisible();
  expect(await title.boundingBox()).toEqual(place);
  await page.getByRole('button', { name: 'Ask', exact: true }).tap();
  await logIn(page, 'buyer');
  await expect(page.getByText('Send a Message')).toBeVisible();
  await expect(page.getByText('Olivia Reed').last()).toBeVisible();
});

test('an ad that comes late moves nothing that people look at', async ({ page }) => {
  const release = await hold(page, 'GetAdModules');
  await page.goto('/item/detail/1001');
  const map = heading(page, 'Springfield, IL');
  await map.scrollIntoViewIfNeeded();
  await expect(map).toBeInViewport();
  const place = await map.boundingBox();
  const answer = page.waitForResponse((response) =>
    Boolean(response.request().postData()?.includes('GetAdModules')),
  );
  release();
  await answer;
  await page.waitForTimeout(1000);
  expect(await map.boundingBox()).toEqual(place);

  await page.mouse.move(195, 500);
  await page.mouse.wheel(0, -1000);
  await page.waitForTimeout(500);
  await page.mouse.wheel(0, 700);
  await expect(page.getByTestId('ItemDetailAd')).toBeInViewport();
});

test('photos follow the finger, and the seller’s other items follow the page', async ({ page }) => {
  const asked: string[] = [];
  page.on('request', (request) => asked.push(request.postData() ?? ''));
  await page.goto('/item/detail/1001');
  await expect(page.getByLabel('1 of 3', { exact: true })).toBeVisible();
  // Home lies below the item, and loads nothing yet.
  expect(asked.filter((body) => body.includes('GetModularFeed'))).toEqual([]);

  await page.mouse.move(195, 200);
  await page.mouse.wheel(390, 0);
  await expect(page.getByLabel('2 of 3', { exact: true })).toBeVisible();
  await expect(page.getByRole('img', { name: 'Photo 2 of 3' })).toBeInViewport();

  await heading(page, 'More from Olivia Reed').scrollIntoViewIfNeeded();
  const tractor = page.getByRole('button', { name: /^1951 farm tractor/ });
  await tractor.tap();
  await expect(heading(page, '1951 farm tractor')).toBeInViewport();
  await page.getByRole('button', { name: 'Back', exact: true }).last().tap();
  await expect(tractor).toBeInViewport();
});

test('an item that can’t be loaded is there once the server is back', async ({ page, world }) => {
  await page.goto('/');
  const tile = page.getByRole('button', { name: /^Game console/ });
  await expect(tile).toBeVisible();
  await world.stopBackend();
  await tile.tap();
  const retry = page.getByRole('button', { name: 'Retry' });
  await expect(retry).toBeVisible({ timeout: 20_000 });
  await world.startBackend();
  await retry.tap();
  await expect(page.getByText('Evan Park', { exact: true })).toBeVisible({ timeout: 20_000 });
});

test('a dealer can be called, and their car be shown to others', async ({ page }) => {
  await page.goto('/item/detail/1185');
  const call = page.getByRole('button', { name: 'Call for quick info' });
  await call.tap();
  await logIn(page, 'buyer');
  await call.tap();
  await page.getByRole('button', { name: /^Call \(447\)/ }).tap();
  await expect(page.getByText(/^447555/)).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).tap();

  await page.getByRole('button', { name: 'Share' }).first().tap();
  const shared = await page.getByText('Check out this item on Lindora.').textContent();
  await page.goto(shared?.split(' ').at(-1) ?? '');
  await expect(heading(page, '2021 Toyota RAV4 XLE')).toBeVisible();
});
