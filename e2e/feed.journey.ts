import { expect, type Locator, type Page } from '@playwright/test';
import { test } from './journey';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

/** The tiles that are drawn now; the list holds many more. */
const tiles = (page: Page) => page.getByTestId('home-feed.feed-item.pressable');

const scrollToEnd = async (page: Page) => {
  await page.mouse.move(195, 500);
  await page.mouse.wheel(0, 20_000);
};

test('a feed that the network holds back comes as soon as it can', async ({ page, world }) => {
  await world.stopBackend();
  await page.goto('/');
  await expect(button(page, 'Try again')).toBeVisible({ timeout: 30_000 });
  await world.startBackend();
  await button(page, 'Try again').tap();
  await expect(tiles(page).first()).toBeVisible();
  await expect(button(page, 'Try again')).toHaveCount(0);
});

test('a lost connection costs neither the tiles nor the way on', async ({ page, world }) => {
  await page.goto('/');
  const first = await tiles(page).first().getAttribute('aria-label');
  await world.stopBackend();
  await button(page, 'Refresh').tap();
  await expect(page.getByText("Couldn't refresh").first()).toBeVisible({ timeout: 30_000 });
  await expect(tiles(page).first()).toHaveAttribute('aria-label', first ?? '');

  await scrollToEnd(page);
  await expect(button(page, 'Retry')).toBeVisible({ timeout: 30_000 });
  const last = await tiles(page).last().getAttribute('aria-label');
  await world.startBackend();
  await button(page, 'Retry').tap();
  await expect(button(page, 'Retry')).toHaveCount(0);
  await scrollToEnd(page);
  await expect(tiles(page).last()).not.toHaveAttribute('aria-label', last ?? '');
});

/** The tile's distance from the top, once it has come to rest. */
async function restingPlace(tile: Locator) {
  let place: number | undefined;
  await expect(async () => {
    const last = place;
    place = (await tile.boundingBox())?.y;
    expect(place).toBe(last);
  }).toPass({ intervals: [100] });
  return place;
}

test('what a tile says is what its page shows, and Back returns to it', async ({ page }) => {
  await page.goto('/');
  await tiles(page).first().waitFor();
  await page.mouse.move(195, 500);
  await page.mouse.wheel(0, 700);
  await expect(tiles(page).first()).not.toBeInViewport();
  const label = (await tiles(page).nth(15).getAttribute('aria-label')) ?? '';
  const tile = button(page, label).first();
  await tile.scrollIntoViewIfNeeded();
  const place = await restingPlace(tile);
  await tile.tap();
  const title = label.replace(/, (\$|Free|Call).*$/, '');
  await expect(page.getByText(title, { exact: true }).first()).toBeVisible();
  await page.goBack();
  await expect.poll(async () => (await tile.boundingBox())?.y).toBe(place);
});
