import { expect } from '@playwright/test';
import { button } from './button';
import { test } from './journey';
import { logIn } from './logIn';
import { leadOn } from './postFlow';

test('a seller adds the brand that an insight asks for, and the insight counts one less', async ({
  page,
}) => {
  // Shipping is explained on the way, unless this start has pointed something else out.
  await page.addLocatorHandler(button(page, 'Got it'), (hint) => hint.tap());
  await page.goto('/');
  await page.getByRole('tab', { name: 'Listings' }).tap();
  await logIn(page, 'seller');
  await button(page, /^Insights \(\d+\)$/).tap();
  await button(page, 'View & update listings').first().tap();
  await expect(page.getByText('Add brand (2)')).toBeVisible();
  await button(page, /Refractor telescope/).tap();
  await page.getByTestId('brand').tap();
  await page.getByText('Kestrel', { exact: true }).tap();
  await leadOn(page, 'Next', 'Price');
  await leadOn(page, 'Next', 'Delivery method');
  await leadOn(page, 'Save', 'Posted!');
  await leadOn(page, 'Done', 'Add brand (1)');
});
