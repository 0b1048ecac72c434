import { expect, type Page } from '@playwright/test';
import { button } from './button';
import { test } from './journey';
import { tapUntil } from './tapUntil';

const field = (page: Page) => page.getByRole('textbox', { name: 'Search items for sale' });

const openSearch = async (page: Page) => {
  await button(page, 'Search Lindora').tap();
  await expect(field(page)).toBeFocused();
};

const results = (page: Page) => page.getByTestId('search-feed-screen.content.grid.feed-item.pressable');

const home = (page: Page) => page.getByRole('heading', { name: 'For sale' });

test.beforeEach(async ({ page }) => {
  await page.goto('/');
  await expect(home(page)).toBeVisible();
});

test('people type, pick a suggestion, and come back to an unchanged first page', async ({ page }) => {
  const asked: string[] = [];
  page.on('request', (request) => asked.push(request.postDataJSON()?.operationName));
  await openSearch(page);
  await page.keyboard.type('gui', { delay: 40 });
  await expect(button(page, 'See all results for gui')).toBeVisible();
  expect(asked.filter((name) => name === 'GetSearchSuggestions')).toHaveLength(1);

  await button(page, 'electric guitar').tap();
  await expect(page.getByRole('heading', { name: 'Results for “electric guitar”' })).toBeVisible();
  await expect(results(page)).toHaveAccessibleName(/guitar/i);
  // The history is put in order a moment after the screen has changed.
  await page.waitForTimeout(500);
  await expect(page).toHaveURL(/guitar/);
  await page.reload();
  await expect(results(page)).toHaveAccessibleName(/guitar/i);

  await button(page, 'Back').tap();
  await expect(home(page)).toBeVisible();
  await expect(field(page)).toBeHidden();
});

test('the latest search stands first until its cross is pressed', async ({ page }) => {
  for (const text of ['lamp', '  sofa ']) {
    await openSearch(page);
    await page.keyboard.type(text);
    await page.keyboard.press('Enter');
    await expect(button(page, `Search: ${text.trim()}`)).toBeVisible();
    // A hint that opens over the results would take the browser's way back for itself.
    await tapUntil(button(page, 'Back'), home(page));
  }
  const recent = page.getByTestId('recent-search-list').getByRole('button', { name: /^(lamp|sofa)$/ });
  await openSearch(page);
  await expect(recent).toHaveText(['sofa', 'lamp']);
  await button(page, 'Remove sofa').tap();
  await expect(recent).toHaveText(['lamp']);

  await button(page, 'Cancel').tap();
  await openSearch(page);
  await expect(recent).toHaveText(['lamp']);
  await recent.tap();
  await expect(results(page).first()).toBeVisible();
});

test('nothing found is told apart from nothing heard', async ({ page, world }) => {
  await openSearch(page);
  await page.keyboard.type('xyzzyq');
  await page.keyboard.press('Enter');
  await expect(page.getByRole('heading', { name: 'No search results' })).toBeVisible();

  await world.stopBackend();
  await button(page, 'Search: xyzzyq').tap();
  await field(page).fill('lamp');
  await page.keyboard.press('Enter');
  await expect(button(page, 'Try again')).toBeVisible();
  await expect(page.getByRole('heading', { name: 'No search results' })).toBeHidden();
  await world.startBackend();
  await button(page, 'Try again').tap();
  await expect(results(page).first()).toBeVisible();
});

test('the arrow keys lead through the suggestions and back to the text', async ({ page }) => {
  await openSearch(page);
  await page.keyboard.type('guitar');
  await expect(button(page, 'electric guitar')).toBeVisible();
  await page.keyboard.press('ArrowDown');
  await page.keyboard.press('ArrowDown');
  await expect(button(page, 'electric guitar')).toBeFocused();
  await page.keyboard.press('ArrowUp');
  await page.keyboard.press('ArrowUp');
  await expect(field(page)).toBeFocused();
  await page.keyboard.press('ArrowDown');
  await page.keyboard.press('Enter');
  await expect(page.getByRole('heading', { name: 'Results for “guitar amplifier”' })).toBeVisible();
});

test('the keyboard alone finds a thing by its category', async ({ page }) => {
  await openSearch(page);
  const furniture = page.getByRole('button', { name: 'Furniture', expanded: false });
  await furniture.focus();
  await page.keyboard.press('Enter');
  await page.keyboard.press('Tab');
  await expect(button(page, 'View all')).toBeFocused();
  await page.keyboard.press('Enter');
  await expect(page.getByRole('heading', { name: 'Furniture' })).toBeVisible();
  await expect(results(page).first()).toBeVisible();
});
