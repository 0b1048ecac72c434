import { expect } from '@playwright/test';
import { test } from './journey';
import { logIn } from './logIn';

test('a seller gets paid to a debit card, and reads what a sale has brought', async ({ page, world }) => {
  await page.goto('/payments/accounts');
  await logIn(page, 'seller');
  await page.getByRole('button', { name: 'Add deposit method' }).tap();
  const fields = {
    'Name on card': 'Olivia Reed',
    'Card number': '4242 4242 4242 4242',
    'Valid through': '12/2049',
    CVC: '123',
    'Billing ZIP code': '62704',
  };
  for (const [name, text] of Object.entries(fields)) {
    await page.getByLabel(name, { exact: true }).fill(text);
  }
  await page.getByRole('button', { name: 'Save' }).tap();
  await page.getByRole('button', { name: 'Turn on Fast Deposit' }).tap();
  await expect(page.getByText('You are getting Fast Deposit for free!')).toBeVisible();

  await page.getByRole('tab', { name: 'Transactions' }).tap();
  await page.getByRole('button', { name: /You sold Milk glass table lamp/ }).tap();
  // The receipt is a page of the website, which can't renew a session.
  const renewal = { method: 'POST', body: JSON.stringify({ id: 'refuse-tokens' }) };
  await fetch(`${world.backend}/dev/api/act`, renewal);
  await page.getByRole('button', { name: 'View receipt' }).tap();
  await expect(page.frameLocator('iframe').getByText(/Bought by Maya Torres/)).toBeVisible();
});
