import { type ChildProcess, spawn } from 'node:child_process';
import { rmSync } from 'node:fs';
import { test as base, type Locator, type Page } from '@playwright/test';
import { afterFirstSteps } from '../scripts/lib/afterFirstSteps.mjs';
import { waitFor } from '../scripts/lib/children.mjs';
import { freePort } from '../scripts/lib/ports.mjs';
import { serveBuild } from '../scripts/lib/serve.mjs';

interface World {
  app: string;
  backend: string;
  stopBackend(): Promise<void>;
  startBackend(): Promise<void>;
}

const startBackend = async (port: number): Promise<ChildProcess> => {
  const child = spawn(process.execPath, ['--import', 'tsx', 'backend/main.ts'], {
    env: { ...process.env, BACKEND_PORT: String(port) },
    stdio: 'ignore',
  });
  await waitFor(`http://localhost:${port}/up`, child, 30);
  return child;
};

const ended = (child: ChildProcess) =>
  new Promise<void>((resolve) => {
    child.once('exit', () => resolve());
    child.kill('SIGTERM');
  });

/** Closes hints at what is new, if they don't go by themselves. Each comes once, and a press anywhere only closes it. */
export async function closeHints(page: Page) {
  const hint = page.getByTestId(/SearchAlertFAB$|(SellerInsights|BusinessTools)Highlight$/);
  await page.addLocatorHandler(hint, () => hint.click({ timeout: 1000 }).catch(() => undefined));
}

/** The app takes a press for the end of a double tap for 500 ms. A busy machine notices later that they are over. */
const READING_MS = 600;

/** Lets presses that follow each other wait, as people do, until what they press has stood there long enough to be read. */
function pressLikePeople(page: Page) {
  const lastPress = new WeakMap<Page, number>();
  const locator: Locator & { isPatient?: boolean } = Object.getPrototypeOf(page.locator('html'));
  if (locator.isPatient) return;
  locator.isPatient = true;
  for (const press of ['tap', 'click'] as const) {
    const pressAtOnce = locator[press];
    locator[press] = async function (this: Locator, options) {
      const owner = this.page();
      const isNext = Date.now() - (lastPress.get(owner) ?? 0) < 5 * READING_MS;
      await this.waitFor({ timeout: options?.timeout });
      if (isNext) await owner.waitForTimeout(READING_MS);
      await pressAtOnce.call(this, options);
      lastPress.set(owner, Date.now());
    };
  }
}

/** Every worker has the app and a backend of its own; every test starts from the seeds, signed out. */
export const test = base.extend<{ baseURL: string; fresh: undefined }, { world: World }>({
  world: [
    async ({}, use) => {
      const port = await freePort();
      const backend = `http://localhost:${port}`;
      let server = await startBackend(port);
      const site = await serveBuild(process.env.JOURNEY_BUILD ?? 'dist', backend);
      await use({
        app: site.url,
        backend,
        stopBackend: () => ended(server),
        startBackend: async () => {
          server = await startBackend(port);
        },
      });
      site.close();
      await ended(server);
      rmSync(`.cache/backend-${port}`, { recursive: true, force: true });
    },
    { scope: 'worker' },
  ],
  baseURL: async ({ world }, use) => use(world.app),
  storageState: async ({ world }, use) => use(afterFirstSteps(world.app)),
  page: async ({ page }, use) => {
    pressLikePeople(page);
    await closeHints(page);
    await use(page);
  },
  fresh: [
    async ({ world, browser }, use) => {
      await fetch(`${world.backend}/dev/api/reset`, { method: 'POST' });
      await use(undefined);
      // A window left open would go on reading the messages of the next test.
      await Promise.all(browser.contexts().map((context) => context.close()));
    },
    { auto: true },
  ],
});
