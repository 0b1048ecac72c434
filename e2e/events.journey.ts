import { expect } from '@playwright/test';
import { button } from './button';
import { test } from './journey';
import { logIn } from './logIn';

test('somebody invites their neighbors to an event, and changes its name', async ({ page }) => {
  await page.goto('/local-events/other');
  await expect(page.getByText('Three days of books for a dollar')).toBeVisible();
  await button(page, 'Post my event').tap();
  await logIn(page, 'buyer');

  await page.getByText('Add title and description').tap();
  await page.getByPlaceholder('Event title').fill('Lantern walk');
  await page.getByPlaceholder('Event description').fill('Bring a light and a friend.');
  await button(page, 'Add').tap();

  await page.getByText('Add date and time').tap();
  await button(page, 'Next month').tap();
  await button(page, / 15, /).tap();
  await button(page, 'Next').tap();
  await button(page, 'Apply').tap();
  await expect(page.getByText('6:00 PM - 8:00 PM')).toBeVisible();

  await page.getByText('Add location').tap();
  await page.getByPlaceholder('Search location').fill('12 Mill');
  await page.getByText('12 Mill Race Ct').tap();
  await button(page, 'Add location').tap();

  await button(page, 'Event type').tap();
  await page.getByRole('checkbox', { name: 'Outdoors' }).tap();
  await button(page, 'Add').tap();
  await button(page, 'Post my event').last().tap();
  await expect(page.getByText('Event posted!')).toBeVisible();

  await page.getByText('Lantern walk').tap();
  await button(page, 'Edit').tap();
  await button(page, 'Edit: Add title and description').tap();
  await page.getByPlaceholder('Event title').fill('Lantern run');
  await button(page, 'Update').tap();
  await button(page, 'Update event').tap();
  await expect(page.getByText('Event updated!')).toBeVisible();
  await button(page, 'Close').tap();
  await expect(page.getByRole('heading', { name: 'Lantern run' })).toBeInViewport();
});
