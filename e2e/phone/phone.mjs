import { randomUUID } from 'node:crypto';
import { readdirSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import { fileURLToPath } from 'node:url';
import vm from 'node:vm';
// It comes with tsx.
import { buildSync } from 'esbuild';
import { WebSocket } from 'ws';
import { root } from '../../scripts/lib/root.mjs';
import { layOut } from './layout.mjs';
import { createReport } from './report.mjs';

const require = createRequire(import.meta.url);

const pathOf = (name) => fileURLToPath(new URL(name, import.meta.url));

/** What the phones' engine lacks of what Node has. */
const missing = readFileSync(pathOf('missing.txt'), 'utf8').trim().split('\n');

/** Worklets runs these on a new thread first; its C++ sources bring them along as texts. */
const readUnpackers = () => {
  const folder = join(root, 'node_modules/react-native-worklets/Common/cpp/worklets/Resources');
  const sources = readdirSync(folder).map((name) => readFileSync(`${folder}/${name}`, 'utf8'));
  return sources.flatMap((source) => /R"(\w+)\((.*)\)\1"/s.exec(source)?.[2] ?? []).join(';\n');
};

/** A bare engine with a part of native/ in it. */
const startEngine = (host, part) => {
  const engine = vm.createContext({ host, TextEncoder, atob, btoa });
  for (const name of missing) vm.runInContext(`delete ${name}`, engine);
  const { outputFiles } = buildSync({ entryPoints: [pathOf(`native/${part}`)], bundle: true, write: false });
  vm.runInContext(outputFiles[0].text, engine, { filename: part });
  return engine;
};

/** An Android emulator calls this computer so. */
const fromEmulator = (address) => address.replace('//10.0.2.2', '//localhost');

/** The families that the app's builds contain. */
const builtInFonts = ({ plugins }) =>
  plugins
    .filter(([name]) => name === 'expo-font')
    .flatMap(([, { android }]) => android.fonts.map(({ fontFamily }) => fontFamily));

/** The app's script for phones runs in it as on a phone; what is native is played. */
export const openPhone = ({ os, scriptFile, backend }) => {
  process.env.BACKEND_URL = backend;
  process.env.SHOW_DEVELOPER_MENU = 'false';
  const script = readFileSync(scriptFile, 'utf8');
  const report = createReport(scriptFile, script);
  const appConfig = require('../../app.config.js');
  const fonts = { asked: new Set(), loaded: new Set(builtInFonts(appConfig)) };
  const screen = { width: 390, height: 844, scale: 3, insets: { top: 24, right: 0, bottom: 24, left: 0 } };
  // What native/ has of Node. Its parts find each other here, too.
  const host = {
    os,
    screen,
    fonts,
    appConfig,
    report: report.add,
    layOut: (views) => layOut(views, screen),
    now: () => performance.now(),
    connect: (address, ...rest) => new WebSocket(fromEmulator(address), ...rest),
    fetch: (address, ...rest) => fetch(fromEmulator(address), ...rest),
    ...{ setTimeout, setInterval, clearTimeout, randomUUID },
  };
  process.on('unhandledRejection', (error) =>
    report.add('A failed promise that nobody handles', String(error?.stack)),
  );

  const app = startEngine(host, 'app.mjs');
  vm.runInContext(readUnpackers(), startEngine(host, 'screenThread.mjs'));
  try {
    vm.runInContext(script, app, { filename: 'app.js' });
    host.person.start();
  } catch (error) {
    report.add('An exception that ends the app', error.stack);
  }

  /** Waits until something of this name is on the screen. */
  const until = async (name) => {
    const end = Date.now() + 10_000;
    while (!host.person.sees(name)) {
      if (Date.now() > end) throw new Error(`"${name}" didn't appear`);
      await sleep(50);
    }
  };
  const onceThere = (act) => async (name, value) => {
    await until(name);
    // What has just come takes no touch yet.
    await sleep(400);
    act(name, value);
  };
  return {
    until,
    tap: onceThere(host.person.tap),
    type: onceThere(host.person.type),
    swipe: onceThere(host.person.swipe),
    tree: host.person.tree,
    findings: () => {
      const missingFonts = [...fonts.asked].filter((name) => !fonts.loaded.has(name));
      for (const name of missingFonts) {
        report.add('A font that is never loaded', `${name}, in ${report.findText(`'${name}'`)}`);
      }
      return report.findings;
    },
  };
};
