import { expect } from '@playwright/test';
import { button } from './button';
import { test } from './journey';
import { logIn } from './logIn';
import { choosePhotos, leadOn } from './postFlow';

test('a seller pays for a post and for its promotion, and buyers see it first', async ({
  page,
  browser,
  world,
}) => {
  await page.goto('/');
  await page.getByRole('tab', { name: 'Post' }).tap();
  await logIn(page, 'buyer');
  await choosePhotos(page, [1]);
  await page.getByLabel('Title').fill('Silver ring');
  await leadOn(page, 'Next', 'Details');
  await expect(page.getByTestId('category')).toContainText('Jewelry & watches');
  await leadOn(page, 'Next', 'Price');
  await page.getByPlaceholder('$0').fill('120');
  await leadOn(page, 'Next', 'How shipping works');
  await button(page, 'Got it').tap();
  await leadOn(page, 'Next: Payment', 'Post your jewelry');

  for (const answer of ['Cancel', 'Buy']) {
    await page.waitForTimeout(600);
    await button(page, 'Post 1 item').tap();
    await page.getByRole('alertdialog').getByRole('button', { name: answer }).tap();
  }
  await expect(page.getByText('Posted!')).toBeVisible();

  await button(page, 'Sell 2x faster').tap();
  await page.getByRole('radio', { name: /^3 days/ }).tap();
  await button(page, 'Next').tap();
  await button(page, 'Buy').tap();
  await expect(page.getByText(/3 days left/)).toBeVisible();

  const context = await browser.newContext({ baseURL: world.app });
  const buyer = await context.newPage();
  await buyer.goto('/');
  const first = buyer.getByTestId('home-feed.feed-item.pressable').first();
  await expect(first).toHaveAttribute('aria-label', /^Silver ring/);
});

test('a visitor signs in to become a member, and is offered nothing more', async ({ page }) => {
  const banner = page.getByTestId('lindora-premium-banner-header');
  await page.goto('/');
  await banner.tap();
  await button(page, 'Get Lindora Premium').tap();
  await logIn(page, 'buyer');
  await button(page, 'Buy').tap();
  await expect(page.getByText(/you are now a Premium member/)).toBeVisible();
  await expect(page.getByRole('heading', { name: 'For sale' })).toBeVisible();
  await expect(banner).toHaveCount(0);
});

test('a membership that was paid for, but not confirmed, is there after the next start', async ({
  page,
  world,
}) => {
  const banner = page.getByTestId('lindora-premium-banner-header');
  await page.goto('/');
  await banner.tap();
  await button(page, 'Get Lindora Premium').tap();
  await logIn(page, 'buyer');
  const loss = { operation: 'CompletePurchase', effect: 'fail' };
  await fetch(`${world.backend}/dev/api/disturb`, { method: 'POST', body: JSON.stringify(loss) });
  await button(page, 'Buy').tap();
  await expect(page.getByText(/payment is pending/).first()).toBeVisible();
  await fetch(`${world.backend}/dev/api/calm`, { method: 'POST' });

  const booked = page.waitForResponse(/platform-store\/finish/, { timeout: 10_000 });
  await page.goto('/');
  await booked;
  await expect(page.getByTestId('home-feed.feed-item.pressable').first()).toBeVisible();
  await expect(banner).toHaveCount(0);
});
