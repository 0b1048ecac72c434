import { expect, type Page } from '@playwright/test';
import { button } from './button';
import { test } from './journey';
import { logIn } from './logIn';

/** Sheets and screens take presses once they have settled. */
async function choose(page: Page, field: string, choice: string) {
  await button(page, field).tap();
  await page.waitForTimeout(600);
  await page.getByRole('radio', { name: choice, exact: true }).tap();
  await expect(page.getByRole('radio', { name: choice, exact: true })).toHaveCount(0);
}

test('somebody pays for a job that people then find, and applies to another', async ({ page, world }) => {
  await page.goto('/jobs');
  await button(page, 'Post a job').tap();
  await button(page, 'Next').tap();
  await logIn(page, 'buyer2');
  await page.getByLabel('Job location').fill('62704');
  await page.getByLabel('Job title').fill('Bike mechanic');
  await page.getByLabel('Job description').fill('You repair bikes of all kinds. '.repeat(5));
  await choose(page, 'Job category', 'Skilled Trades');
  await choose(page, 'Employment type', 'Part time');
  await page.getByLabel('Company name').fill('Torres Bikes');
  await page.getByRole('radio', { name: 'Range' }).tap();
  await page.getByLabel('Min', { exact: true }).fill('18');
  await page.getByLabel('Max', { exact: true }).fill('22.50');
  await page.getByLabel('Application URL').fill('torres.test/jobs');
  await button(page, 'Next').tap();
  await page.getByRole('checkbox').tap();
  await button(page, 'Confirm purchase').tap();
  await button(page, /^(Buy|Pay|Confirm)$/).tap();
  await expect(page.getByText('Success', { exact: true })).toBeVisible();
  await fetch(`${world.backend}/dev/api/act`, {
    method: 'POST',
    body: JSON.stringify({ id: 'publish-jobs' }),
  });

  await page.goto('/jobs');
  await button(page, 'Search jobs').tap();
  await page.getByRole('textbox').fill('mechanic');
  await button(page, 'See all jobs results for mechanic').tap();
  await button(page, /^Bike mechanic/).tap();
  await expect(page.getByRole('heading', { name: 'Bike mechanic' })).toBeVisible();

  await page.goto('/jobs');
  await button(page, 'Retail').tap();
  await button(page, /^Cashier/).tap();
  await button(page, 'Apply now').tap();
  const form = page.frameLocator('iframe');
  await form.getByLabel('Your name').fill('Ben Carter');
  await form.getByLabel('Email').fill('ben@lindora.test');
  await form.getByRole('button', { name: 'Send application' }).tap();
  await expect(form.getByText(/has your application/)).toBeVisible();
  await button(page, 'Close').tap();
  await expect(page.getByText('Apply to similar jobs')).toBeVisible();
});
