import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { start, stopWithProcess, waitFor } from './lib/children.mjs';
import { prepare } from './lib/install.mjs';
import { freePort } from './lib/ports.mjs';

await prepare();
stopWithProcess();

const { exportApp } = await import('./lib/export.mjs');
const { afterFirstSteps } = await import('./lib/afterFirstSteps.mjs');
const { firstDownload, sizeGoal } = await import('./lib/firstDownload.mjs');
const { phoneScriptGoal, phoneScriptSize } = await import('./lib/phoneScript.mjs');
const { serveBuild } = await import('./lib/serve.mjs');
const { findChromium } = await import('./lib/chromium.mjs');
const { chromium } = await import('@playwright/test');
const { measureItem, measureMessage, measureScroll, measureStart } = await import('./lib/measure.mjs');

const folder = mkdtempSync(join(tmpdir(), 'lindora-bench-'));
process.on('exit', () => rmSync(folder, { recursive: true, force: true }));

console.log('Building the app for the browser and Android …');
const build = exportApp(join(folder, 'web'), ['web']);
const kilobytes = firstDownload(build);
const megabytes = phoneScriptSize(exportApp(join(folder, 'phones'), ['android']));

const port = await freePort();
const backend = `http://localhost:${port}`;
const server = start(process.execPath, ['--import', 'tsx', 'backend/main.ts'], {
  env: { BACKEND_PORT: String(port) },
});
await waitFor(`${backend}/up`, server, 30);
await fetch(`${backend}/dev/api/act`, {
  method: 'POST',
  headers: { 'content-type': 'application/json' },
  body: JSON.stringify({ id: 'grow-town' }),
});
/** Times depend on the machine: only builds that are measured in turn can be compared. */
const otherBuild = process.argv[2] && resolve(process.argv[2]);
const sites = await Promise.all([build, otherBuild].filter(Boolean).map((path) => serveBuild(path, backend)));
const [site] = sites;

console.log('Measuring in Chromium, 390 × 844, the processor slowed four times …\n');
const browser = await chromium.launch({ executablePath: await findChromium() });

/** A phone that has never seen Home. */
const openPhone = async ({ url } = site) => {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    storageState: afterFirstSteps(new URL(url).origin),
  });
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  return { page, session };
};

/** As on the way: 60 ms to the server, and 9 Mbit a second. */
const network = { offline: false, latency: 60, downloadThroughput: 9e6 / 8, uploadThroughput: 9e6 / 8 };

const middle = (values) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];
const isOurs = (path) => readFileSync(join(path, 'index.html'), 'utf8').includes('<title>Lindora</title>');
const starts = sites.map(() => []);
for (let run = 0; run < 5; run++) {
  for (const [index, one] of sites.entries()) {
    const { page, session } = await openPhone(one);
    await session.send('Network.emulateNetworkConditions', network);
    starts[index].push(await measureStart(page, one.url, index === 0 || isOurs(otherBuild)));
    await page.context().close();
  }
}
const middleOf = (name, index = 0) => middle(starts[index].map((start) => start[name]));
const ratio = otherBuild && middleOf('listings') / middleOf('listings', 1);

const { page } = await openPhone();
await measureStart(page, site.url);
const opened = await measureItem(page);
const scroll = await measureScroll(page, 500);
const message = await measureMessage(page, site.url);
await browser.close();

const rows = [
  ['First download, gzip', `${kilobytes} kB`, `under ${sizeGoal} kB`, kilobytes < sizeGoal],
  ...[
    ['First paint', middleOf('firstPaint')],
    ['First listings', middleOf('listings')],
    ['Home with all that belongs to it', middleOf('ready'), 2000],
    ['Longest task of the start', middleOf('longestTask')],
    ['Item opened from a tile: prefill visible', opened, 100],
    [`${scroll.tiles} tiles scrolled: worst frame`, scroll.worstFrame, 50],
    ['Message sent: visible', message],
  ].map(([name, time, goal]) => [
    name,
    `${Math.round(time)} ms`,
    goal ? `under ${goal} ms` : '',
    !goal || time < goal,
  ]),
  ...(otherBuild
    ? [["The other build's first screen", `${Math.round(middleOf('listings', 1))} ms`, '', true]]
    : []),
  [
    'First listings, ratio to the other build',
    ratio ? ratio.toFixed(2) : 'no build',
    ratio ? 'under 1' : 'npm run bench -- ITS-FOLDER',
    !(ratio >= 1),
  ],
  ['Elements in the page after the scroll', String(scroll.elements), 'under 400', scroll.elements < 400],
  ["Android's file", `${megabytes} MB`, `under ${phoneScriptGoal} MB`, megabytes < phoneScriptGoal],
];
for (const [name, value, goal, isMet] of rows) {
  console.log(`${isMet ? '✓' : '✗'} ${name.padEnd(44)}${value.padStart(9)}   ${goal}`);
}
process.exit(0);
