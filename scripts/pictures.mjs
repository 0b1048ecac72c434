import { join } from 'node:path';
import { chromium } from '@playwright/test';
import sharp from 'sharp';
import { afterFirstSteps } from './lib/afterFirstSteps.mjs';
import { startBackend } from './lib/backend.mjs';
import { stopWithProcess } from './lib/children.mjs';
import { findChromium } from './lib/chromium.mjs';
import { exportApp } from './lib/export.mjs';
import { prepare } from './lib/install.mjs';
import { root } from './lib/root.mjs';
import { serveBuild } from './lib/serve.mjs';

/** The picture in README.md: the running app, as `buyer` sees it. */
const target = join(root, 'previews/app.webp');
const phone = { width: 390, height: 844 };
const GAP = 24;

await prepare();
stopWithProcess();

const build = exportApp('dist/web', ['web']);
const backend = await startBackend();
const site = await serveBuild(build, backend.url);
const browser = await chromium.launch({ executablePath: await findChromium() });
const context = await browser.newContext({
  viewport: phone,
  deviceScaleFactor: 2,
  hasTouch: true,
  locale: 'en-US',
  storageState: afterFirstSteps(site.url),
});
const page = await context.newPage();
const button = (name) => page.getByRole('button', { name, exact: true });

const shots = [];
const take = async () => {
  await page.waitForLoadState('networkidle');
  shots.push(await page.screenshot());
};

await page.goto(site.url);
await take();
await page.goto(`${site.url}/item/detail/1001`);
await take();
await button('Ask').tap();
await button('Continue with email').tap();
await button('Log in').tap();
await page.getByLabel('Email address').fill('buyer@lindora.test');
await page.getByLabel('Password', { exact: true }).fill('lindora-town');
await page.keyboard.press('Enter');
await page.getByLabel('Password', { exact: true }).waitFor({ state: 'hidden' });
await page.waitForLoadState('networkidle');
await page.goto(site.url);
// Home offers notifications to people who have signed in.
await button('Next').tap();
await button('OK').tap();
await page.getByRole('tab', { name: 'Inbox' }).tap();
await take();
await page.goto(`${site.url}/jobs`);
await take();

const width = phone.width + GAP;
await sharp({
  create: {
    width: width * shots.length - GAP,
    height: phone.height,
    channels: 4,
    background: { r: 0, g: 0, b: 0, alpha: 0 },
  },
})
  .composite(
    await Promise.all(
      shots.map(async (shot, index) => ({
        input: await sharp(shot).resize(phone).toBuffer(),
        left: index * width,
        top: 0,
      })),
    ),
  )
  .webp({ quality: 80 })
  .toFile(target);

await browser.close();
site.close();
await backend.close();
console.log('Written: previews/app.webp');
process.exit(0);
