import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { start, stopWithProcess, waitFor } from './lib/children.mjs';
import { checkNode, installDependencies } from './lib/install.mjs';
import { freePort } from './lib/ports.mjs';

checkNode();
installDependencies();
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
const site = await serveBuild(build, backend);

console.log('Measuring in Chromium, 390 × 844, the processor slowed four times …\n');
const browser = await chromium.launch({ executablePath: await findChromium() });

/** A phone that has never seen Home. */
const openPhone = async () => {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    storageState: afterFirstSteps(new URL(site.url).origin),
  });
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  return page;
};

const middle = (values) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];
const starts = [];
for (let run = 0; run < 3; run++) {
  const page = await openPhone();
  starts.push(await measureStart(page, site.url));
  await page.context().close();
}
const page = await openPhone();
await measureStart(page, site.url);
const opened = await measureItem(page);
const scroll = await measureScroll(page, 500);
const message = await measureMessage(page, site.url);
await browser.close();

const rows = [
  ['First download, gzip', `${kilobytes} kB`, `under ${sizeGoal} kB`, kilobytes < sizeGoal],
  ...[
    ['First paint', middle(starts.map(({ firstPaint }) => firstPaint))],
    ['First real screen', middle(starts.map(({ ready }) => ready)), 2000],
    ['Longest task of the start', middle(starts.map(({ longestTask }) => longestTask))],
    ['Item opened from a tile: prefill visible', opened, 100],
    [`${scroll.tiles} tiles scrolled: worst frame`, scroll.worstFrame, 50],
    ['Message sent: visible', message],
  ].map(([name, time, goal]) => [
    name,
    `${Math.round(time)} ms`,
    goal ? `under ${goal} ms` : '',
    !goal || time < goal,
  ]),
  ['Elements in the page after the scroll', String(scroll.elements), 'under 400', scroll.elements < 400],
  ["Android's file", `${megabytes} MB`, `under ${phoneScriptGoal} MB`, megabytes < phoneScriptGoal],
];
for (const [name, value, goal, isMet] of rows) {
  console.log(`${isMet ? '✓' : '✗'} ${name.padEnd(44)}${value.padStart(9)}   ${goal}`);
}
process.exit(0);
