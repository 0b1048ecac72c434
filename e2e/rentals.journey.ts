import { expect } from '@playwright/test';
import { button } from './button';
import { test } from './journey';
import { logIn } from './logIn';

test('people look for a home around a place, write to its agent and keep it', async ({ page }) => {
  await page.goto('/');
  await button(page, 'Rentals').tap();
  await button(page, 'Search rentals').tap();
  await page.getByPlaceholder('Search rentals by location').fill('Springf');
  await button(page, /^Springfield\s*IL/).tap();
  await button(page, 'Map').tap();
  await button(page, 'Maple Court, $795').tap();
  await page.getByTestId('RentalMapTile').tap();

  await button(page, /1 bd \| 1 ba \| 690 sqft/).tap();
  await button(page, 'Contact agent').last().tap();
  await page.getByLabel('First name').fill('Ada');
  await page.getByLabel('Last name').fill('Moss');
  await page.getByLabel('Email').fill('ada@lindora.test');
  await button(page, 'Contact agent').last().tap();
  await button(page, 'OK').tap();

  await button(page, 'Save this home').last().tap();
  await logIn(page, 'member');
  await button(page, 'Manage').tap();
  await expect(page.getByRole('heading', { name: 'Saved rentals' })).toBeVisible();
  await expect(page.getByText(/^Unit 1A/).last()).toBeVisible();
});
