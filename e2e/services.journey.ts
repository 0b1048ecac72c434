import { expect } from '@playwright/test';
import { button } from './button';
import { test } from './journey';
import { logIn } from './logIn';

test('somebody finds a cleaner: a partner’s, and one of the town to write to', async ({ page }) => {
  await page.goto('/services');
  await page.getByRole('textbox').fill('62704');
  await button(page, 'House cleaning').tap();

  await button(page, 'Prairie Shine Cleaning').tap();
  await button(page, 'Get a quote').tap();
  const partner = page.frameLocator('iframe[title="Prairie Shine Cleaning"]');
  await expect(partner.getByRole('button', { name: 'Done' })).toBeInViewport();
  await partner.getByRole('button', { name: 'Done' }).tap();
  await expect(page.locator('iframe')).toBeHidden();
  await button(page, 'Back').tap();

  await button(page, 'Rosa’s Spotless Homes').tap();
  await button(page, 'Get a quote').tap();
  await logIn(page, 'buyer2');
  await page.getByPlaceholder("Hi, I'd like to hire you").fill('Is Tuesday still free?');
  await page.keyboard.press('Enter');
  await expect(page.getByTestId('DiscussionList').getByText('Is Tuesday still free?')).toBeVisible();
});

test('a mistake that shows up in one field doesn’t push the next from under the finger', async ({ page }) => {
  await page.goto('/services');
  await page.getByRole('textbox').fill('62704');
  await button(page, 'Post a service').tap();
  await logIn(page, 'seller');
  await page.getByRole('radio', { name: 'Range' }).tap();
  await page.getByLabel('Min', { exact: true }).fill('50');
  await page.getByLabel('Max', { exact: true }).fill('20');
  await button(page, 'Rate').tap();
  await page.getByText('Per hour').tap();
  await expect(page.getByText('Max must be higher than Min').first()).toBeVisible();
  await expect(button(page, 'Rate, Per hour')).toBeVisible();
});
