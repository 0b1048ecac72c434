import { expect, type Page } from '@playwright/test';
import { button } from './button';
import { test } from './journey';
import { logIn, PASSWORD } from './logIn';
import { tapUntil } from './tapUntil';

interface Letter {
  text: string;
  code?: string;
  link?: string;
}

const heading = (page: Page, name: string) => page.getByRole('heading', { name });
const inbox = (page: Page) => page.getByRole('tab', { name: 'Inbox' });
const provider = (page: Page) => page.frameLocator('iframe[title="Sign in"]');

async function lastLetter(backend: string): Promise<Letter> {
  const { letters } = await (await fetch(`${backend}/dev/api/state`)).json();
  return letters[0];
}

/** All that outlives a sign-in in the browser or leaves the app: none of it may hold what opened the account. */
async function watch(page: Page) {
  const seen: string[] = [];
  page.on('console', (message) => seen.push(message.text()));
  page.on('framenavigated', (frame) => seen.push(frame.url()));
  page.on('request', (request) => seen.push(request.url()));
  return async () => {
    const kept = await page.evaluate(async () => {
      const databases = await indexedDB.databases();
      const calls = Reflect.get(globalThis, 'lindoraServiceCalls')();
      return JSON.stringify([{ ...localStorage }, { ...sessionStorage }, history.state, databases, calls]);
    });
    return [...seen, kept].join('\n');
  };
}

test('a code that is wrong is refused, the right one leads on, and then the terms are asked for', async ({
  page,
  world,
}) => {
  const traces = await watch(page);
  await page.goto('/');
  await inbox(page).tap();
  await logIn(page, 'terms');
  await button(page, 'Send code').tap();
  await expect(heading(page, 'Enter the code')).toBeVisible();
  const { code = '' } = await lastLetter(world.backend);
  const input = page.getByRole('textbox', { name: /6/ });
  await input.fill(code === '000000' ? '111111' : '000000');
  await button(page, 'Verify').tap();
  await expect(heading(page, 'Unable to verify')).toBeVisible();
  await button(page, 'Got it').tap();
  await input.fill(code);
  await button(page, 'Verify').tap();

  await expect(heading(page, 'We’ve updated our terms')).toBeVisible();
  await button(page, 'Accept').tap();
  await expect(inbox(page)).toHaveAttribute('aria-selected', 'true');
  const kept = await traces();
  expect(kept).not.toContain(code);
  expect(kept).not.toContain(PASSWORD);
});

test('an account elsewhere opens one here, and cancelling there opens none', async ({ page }) => {
  const traces = await watch(page);
  const proofs: string[] = [];
  page.on('response', async (response) => {
    if (!response.url().endsWith('/provider-sign-in-outcome') || response.request().method() !== 'POST')
      return;
    const { proof } = await response.json();
    if (proof) proofs.push(proof);
  });
  await page.goto('/');
  await inbox(page).tap();
  await button(page, 'Continue with Google').tap();
  await provider(page).getByRole('button', { name: 'Cancel' }).tap();
  await expect(page.locator('iframe')).toHaveCount(0);

  // One way into the marketplace waits for the end of the other.
  await expect(button(page, 'Continue with Google')).toBeEnabled();
  await button(page, 'Continue with Apple').tap();
  await provider(page).getByLabel('Share my email address').uncheck();
  await provider(page).getByRole('button', { name: /Robin/ }).tap();
  await page.getByLabel('What is your email address?').fill('robin@mail.test');
  await page.getByLabel('What is your name?').fill('Robin');
  await button(page, 'Create account').tap();
  await expect(inbox(page)).toHaveAttribute('aria-selected', 'true');
  expect(proofs).toHaveLength(1);
  expect(await traces()).not.toContain(proofs[0]);
});

test('a forgotten password is replaced by way of the mailbox', async ({ page, world }) => {
  await page.goto('/');
  await inbox(page).tap();
  await button(page, 'Continue with email').tap();
  await button(page, 'Log in').tap();
  await page.getByLabel('Email address').fill('buyer@lindora.test');
  await tapUntil(page.getByText('Forgot password?'), button(page, 'Send link'));
  await button(page, 'Send link').tap();
  await expect(heading(page, 'Check your email')).toBeVisible();
  const { link = '' } = await lastLetter(world.backend);
  await fetch(link, { method: 'POST', body: new URLSearchParams({ password: 'brand-new' }) });
  await button(page, 'Got it').tap();
  await logIn(page, 'buyer', 'brand-new');
  await expect(inbox(page)).toHaveAttribute('aria-selected', 'true');
});

test('an address is confirmed by its link, and the older second step takes its code', async ({
  page,
  world,
}) => {
  await page.goto('/');
  await inbox(page).tap();
  await logIn(page, 'unconfirmed');
  await button(page, 'Send me an email').tap();
  await expect(heading(page, 'An email has been sent')).toBeVisible();
  await fetch((await lastLetter(world.backend)).link ?? '');
  await button(page, 'Close').tap();
  await button(page, 'Agree & Log in').tap();
  await expect(inbox(page)).toHaveAttribute('aria-selected', 'true');

  await page.evaluate(() => sessionStorage.clear());
  await page.goto('/');
  await inbox(page).tap();
  await logIn(page, 'oldcode');
  await expect(page.getByText(/We sent a code to your phone ending in 0116/)).toBeVisible();
  await page.getByLabel('Code').fill((await lastLetter(world.backend)).code ?? '');
  await button(page, 'Verify').tap();
  await expect(inbox(page)).toHaveAttribute('aria-selected', 'true');
});

test('a request that is held up for a code is answered after it', async ({ page, world }) => {
  await page.goto('/');
  await inbox(page).tap();
  const demand = { operation: 'GetInboxAlerts', effect: 'code', once: true };
  await fetch(`${world.backend}/dev/api/disturb`, { method: 'POST', body: JSON.stringify(demand) });
  await logIn(page, 'buyer');
  await expect(page.getByText('(•••) •••-0101')).toBeVisible();
  await button(page, 'Send code').tap();
  await page.getByRole('textbox', { name: /6/ }).waitFor();
  await page.getByRole('textbox', { name: /6/ }).fill((await lastLetter(world.backend)).code ?? '');
  await button(page, 'Verify').tap();
  await expect(heading(page, 'You did it!')).toBeVisible();
  await expect(heading(page, 'You did it!')).toHaveCount(0);
  await expect(page.getByText('Tom Novak')).toBeVisible();
});
