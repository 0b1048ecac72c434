/** What a person waits for, measured in the page itself so that no driver's delay counts. */

const tiles = 'button[data-testid$="feed-item.pressable"]';

const watchTasks = () => {
  globalThis.longestTask = 0;
  new PerformanceObserver((list) => {
    for (const { duration } of list.getEntries()) {
      globalThis.longestTask = Math.max(globalThis.longestTask, duration);
    }
  }).observe({ type: 'longtask', buffered: true });
};

/**
 * From the address to the first listing's photo, which opens the listing from then on, and to Home as a whole. Of an
 * app without listings both are its first text.
 */
export const measureStart = async (page, url, hasListings = true) => {
  await page.addInitScript(watchTasks);
  await page.goto(url, { waitUntil: 'commit' });
  const times = await page.evaluate(
    (selector) =>
      new Promise((resolve) => {
        const hasPhoto = (place) =>
          [...document.querySelectorAll(`${place} img`)].some(({ naturalWidth }) => naturalWidth > 0);
        const hasText = () => document.querySelector('#root')?.textContent.trim();
        let listings;
        const look = () => {
          const isReady = selector ? hasPhoto(selector) : hasText();
          if (isReady || (selector && hasPhoto('#splash a'))) listings ??= performance.now();
          if (isReady) resolve({ listings, ready: performance.now() });
          else requestAnimationFrame(look);
        };
        look();
      }),
    hasListings && tiles,
  );
  await page.waitForTimeout(2000);
  return page.evaluate(
    (shown) => ({
      ...shown,
      firstPaint: performance.getEntriesByName('first-paint')[0]?.startTime ?? Number.NaN,
      longestTask: globalThis.longestTask,
    }),
    times,
  );
};

/** From the finger's release on a tile to the item's title on the screen; the screen's code is there by then. */
export const measureItem = async (page) => {
  const open = async (index) => {
    const tile = page.locator(tiles).nth(index);
    const title = (await tile.getAttribute('aria-label')).replace(/, (\$|Free|Call).*$/, '');
    await page.evaluate((text) => {
      addEventListener(
        'pointerup',
        () => {
          const from = performance.now();
          const look = () => {
            const shown = [...document.querySelectorAll('[data-testid] *, h1')].some(
              (element) => element.childElementCount === 0 && element.textContent === text,
            );
            if (shown) globalThis.opened = performance.now() - from;
            else requestAnimationFrame(look);
          };
          requestAnimationFrame(look);
        },
        { once: true, capture: true },
      );
    }, title);
    await tile.tap();
    await page.waitForFunction(() => globalThis.opened !== undefined);
    const time = await page.evaluate(() => {
      const { opened } = globalThis;
      delete globalThis.opened;
      return opened;
    });
    await page.waitForTimeout(1000);
    await page.goBack();
    await page.waitForTimeout(1000);
    return time;
  };
  await open(0);
  const times = [await open(1), await open(3), await open(4)];
  return times.sort((a, b) => a - b)[1];
};

/** Scrolls as a thumb does, past so many tiles. */
export const measureScroll = async (page, wanted) => {
  const result = await page.evaluate(
    async ({ selector, wanted }) => {
      const tile = document.querySelector(selector);
      let area = tile;
      while (area.scrollHeight <= area.clientHeight + 10 || getComputedStyle(area).overflowY === 'visible') {
        area = area.parentElement;
      }
      const column = [...document.querySelectorAll(selector)].filter(
        (other) => other.getBoundingClientRect().left === tile.getBoundingClientRect().left,
      );
      const rowHeight = column[1].getBoundingClientRect().top - column[0].getBoundingClientRect().top;
      const tilesPerPoint = 3 / rowHeight;
      let worstFrame = 0;
      let last = performance.now();
      const end = last + 120_000;
      while (area.scrollTop * tilesPerPoint < wanted && last < end) {
        area.scrollTop += 40;
        const now = await new Promise(requestAnimationFrame);
        worstFrame = Math.max(worstFrame, now - last);
        last = now;
      }
      return { tiles: Math.round(area.scrollTop * tilesPerPoint), worstFrame };
    },
    { selector: tiles, wanted },
  );
  return { ...result, elements: await page.evaluate(() => document.querySelectorAll('body *').length) };
};

/** From the press of Enter to the bubble on the screen, in a conversation of 45 messages. */
export const measureMessage = async (page, url) => {
  await page.goto(`${url}/chat/1`);
  await page.getByRole('button', { name: 'Continue with email' }).tap();
  await page.getByRole('button', { name: 'Log in', exact: true }).tap();
  await page.getByLabel('Email address').fill('buyer@lindora.test');
  await page.getByLabel('Password', { exact: true }).fill('lindora-town');
  await page.keyboard.press('Enter');
  const field = page.getByPlaceholder('Message...');
  await field.waitFor();
  await page.waitForTimeout(3000);

  const text = 'Is this fast enough?';
  await field.fill(text);
  await page.evaluate((sent) => {
    addEventListener(
      'keydown',
      () => {
        const from = performance.now();
        const look = () => {
          const list = document.querySelector('[data-testid="DiscussionList"]');
          if (list?.textContent.includes(sent)) globalThis.sent = performance.now() - from;
          else requestAnimationFrame(look);
        };
        requestAnimationFrame(look);
      },
      { once: true, capture: true },
    );
  }, text);
  await field.press('Enter');
  await page.waitForFunction(() => globalThis.sent !== undefined);
  return page.evaluate(() => globalThis.sent);
};
