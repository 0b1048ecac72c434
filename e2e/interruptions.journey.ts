import { expect, type Page } from '@playwright/test';
import { test } from './journey';
import { logIn } from './logIn';

const question = (page: Page) => page.getByRole('dialog', { name: 'Never miss a message' });

test('what opens by itself waits for Home, and comes one thing at each start', async ({ page, world }) => {
  await page.goto('/');
  await page.getByRole('tab', { name: 'Inbox' }).tap();
  await logIn(page, 'buyer');
  await expect(page.getByRole('heading', { name: 'Inbox' })).toBeVisible();
  await fetch(`${world.backend}/dev/api/act`, {
    method: 'POST',
    body: JSON.stringify({ id: 'queue-takeover' }),
  });

  await page.reload();
  await expect(page.getByRole('heading', { name: 'Inbox' })).toBeVisible();
  await page.waitForTimeout(1000);
  await expect(question(page)).toHaveCount(0);
  await page.getByRole('tab', { name: 'Home' }).tap();
  await expect(page.getByRole('heading', { name: 'About' })).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('heading', { name: 'For sale' })).toBeVisible();
  await expect(question(page)).toHaveCount(0);

  await page.reload();
  await expect(question(page)).toBeVisible();
});
