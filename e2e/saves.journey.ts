import { expect, type Page } from '@playwright/test';
import { button } from './button';
import { test } from './journey';
import { logIn } from './logIn';
import { tapUntil } from './tapUntil';

const list = (page: Page, name: string) => page.getByRole('checkbox', { name });

test('somebody signs in to save an item, finds it in its list, and lets it go again', async ({ page }) => {
  await page.goto('/');
  await button(page, /^Walnut mantel clock/).tap();
  await button(page, 'Save to favorites').tap();
  await logIn(page, 'buyer2');
  await button(page, 'Create new list').tap();
  await page.getByRole('textbox', { name: 'List name' }).fill('Living room');
  await button(page, 'Save').last().tap();
  await list(page, 'Living room').tap();
  await expect(list(page, 'Living room')).toBeChecked();
  await button(page, 'Close').last().tap();
  await expect(page.getByText('Alert set').first()).toBeVisible();
  await button(page, 'Not now').tap();

  await page.reload();
  await expect(button(page, 'Save to favorites')).toHaveAttribute('aria-pressed', 'true');

  await page.goto('/');
  await page.getByRole('tab', { name: 'Account' }).tap();
  await tapUntil(button(page, 'Saved items'), button(page, /^Living room/));
  await button(page, /^Living room/).tap();
  await button(page, /^Delete Walnut mantel clock/).tap();
  await button(page, 'Delete').last().tap();
  await expect(page.getByText('No saved items')).toBeVisible();
  await expect(page.getByText('Alert removed').first()).toBeVisible();
});

test('the alert of a search is found again among all alerts, and shows what it has found', async ({
  page,
}) => {
  await page.goto('/itemfeed?q=lamp');
  await button(page, 'Search alert').tap();
  await logIn(page, 'buyer2');
  await expect(button(page, 'Search alert')).toHaveAttribute('aria-pressed', 'true');
  await button(page, 'Not now').tap();
  await page.getByRole('tab', { name: 'Account' }).tap();
  await tapUntil(button(page, 'Search alerts'), button(page, 'lamp'));
  await button(page, 'lamp').tap();
  await expect(page.getByRole('heading', { name: 'lamp' })).toBeVisible();
  await expect(page.getByTestId('SearchAlertFeedScreen.feedGrid.feed-item.pressable').first()).toBeVisible();

  await page.goBack();
  await button(page, 'Delete lamp').tap();
  await button(page, 'Delete').last().tap();
  await expect(page.getByText('No saved searches')).toBeVisible();
});
