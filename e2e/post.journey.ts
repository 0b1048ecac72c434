import { expect, type Page } from '@playwright/test';
import { test } from './journey';
import { logIn } from './logIn';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

/** Each step takes presses once it has settled: nobody shall post by a double tap. */
async function leadOn(page: Page, name: string, heading: string) {
  await page.waitForTimeout(600);
  await button(page, name).tap();
  await expect(page.getByText(heading, { exact: true }).last()).toBeVisible();
}

async function choosePhotos(page: Page, places: readonly number[]) {
  await button(page, 'Select photo').tap();
  await button(page, 'Allow').tap();
  for (const place of places) await page.getByTestId(`post-flow-select-photos-screen.item.${place}`).tap();
  await button(page, 'Done').tap();
  await expect(page.getByText(`${places.length} of 12`)).toBeVisible();
}

test('somebody posts a lamp in spite of a reload and a lost connection, and a buyer finds it', async ({
  page,
  browser,
  world,
}) => {
  await page.goto('/');
  await page.getByRole('tab', { name: 'Post' }).tap();
  await logIn(page, 'buyer2');
  await choosePhotos(page, [3, 1, 2]);
  await page.getByLabel('Title').fill('Brass reading lamp');
  await page.waitForTimeout(600);
  await page.reload();
  // Home offers notifications to people who have signed in.
  await button(page, 'Next').tap();
  await button(page, 'OK').tap();
  await page.getByRole('tab', { name: 'Post' }).tap();
  await expect(page.getByLabel('Title')).toHaveValue('Brass reading lamp');
  await expect(page.getByText('3 of 12')).toBeVisible();

  await leadOn(page, 'Next', 'Details');
  await page.waitForTimeout(600);
  await button(page, 'Next').tap();
  await expect(page.getByText('Choose a category')).toBeVisible();
  await page.getByTestId('category').tap();
  await button(page, 'Home & garden').tap();
  await button(page, 'Lighting').tap();
  await leadOn(page, 'Next', 'Price');
  await page.getByPlaceholder('$0').fill('25.5');
  await leadOn(page, 'Next', 'How shipping works');
  await button(page, 'Got it').tap();

  await world.stopBackend();
  await page.waitForTimeout(600);
  await button(page, 'Post').tap();
  await expect(page.getByRole('dialog')).toBeVisible();
  await world.startBackend();
  await page.getByRole('dialog').getByRole('button').last().tap();
  await leadOn(page, 'Post', 'Posted!');

  const context = await browser.newContext({ baseURL: world.app });
  const buyer = await context.newPage();
  await buyer.goto('/');
  await buyer.getByRole('button', { name: 'Search Lindora' }).click();
  await buyer.getByRole('textbox', { name: 'Search items for sale' }).fill('reading lamp');
  await buyer.keyboard.press('Enter');
  const lamp = buyer.getByRole('button', { name: /^Brass reading lamp, \$25/ });
  await lamp.waitFor();
  // A press anywhere ends the hint that covers first results, sooner or later.
  await expect(async () => {
    await buyer.mouse.click(195, 500);
    await lamp.click({ timeout: 1000 });
  }).toPass();
  await expect(buyer.getByText('$25.50').first()).toBeVisible();
});
