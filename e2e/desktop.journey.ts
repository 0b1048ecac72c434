import { expect } from '@playwright/test';
import { test } from './journey';

test.use({ viewport: { width: 1280, height: 800 }, hasTouch: false });

test('a desktop window shows the app as wide as a phone, in its middle, and names what is open', async ({
  page,
}) => {
  await page.goto('/');
  const tiles = page.getByTestId(/feed-item\.pressable$/);
  await expect(tiles.nth(2)).toBeVisible();
  await expect(page).toHaveTitle('Lindora');
  // A promoted tile is drawn anew once the code that counts its views has come.
  const left = (tile: number) => async () => (await tiles.nth(tile).boundingBox())?.x ?? Number.NaN;
  await expect.poll(left(0)).toBeGreaterThan(425);
  await expect.poll(left(2)).toBeLessThan(855 - 100);

  await page.getByRole('button', { name: /^Walnut mantel clock/ }).click();
  await expect(page).toHaveTitle('Walnut mantel clock with chime · Lindora');
  const ask = await page.getByRole('button', { name: 'Ask', exact: true }).boundingBox();
  expect(ask?.width).toBeLessThan(430);
  await page.goBack();
  await expect(page).toHaveTitle('Lindora');
});
