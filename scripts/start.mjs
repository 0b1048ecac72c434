import { rmSync } from 'node:fs';
import { join } from 'node:path';
import { start, stopAll, stopWithProcess, waitFor } from './lib/children.mjs';
import { prepare } from './lib/install.mjs';
import { requirePort } from './lib/ports.mjs';
import { root } from './lib/root.mjs';

const appPort = await requirePort('APP_PORT', 8081);
const backendPort = await requirePort('BACKEND_PORT', 4000);
const stagingPort = await requirePort('STAGING_PORT', backendPort + 100);
await prepare();
stopWithProcess();

const app = `http://localhost:${appPort}`;
const backend = `http://localhost:${backendPort}`;
let running = false;

/** A part of the app: silent while it starts, its lines with its name in front afterwards. */
const launch = (name, args, env) => {
  const lines = [];
  const child = start(process.execPath, args, {
    env,
    onLine: (line) => {
      if (running && line.trim()) console.log(`${name}  ${line}`);
      else lines.push(line);
    },
  });
  return { child, lines };
};

const giveUp = (what, lines) => {
  console.error(`\n${what} could not be started.\n${lines.slice(-20).join('\n')}`);
  stopAll();
  process.exit(1);
};

// A backend that is only restarted goes on where it was; a new start begins with the seeds.
for (const port of [backendPort, stagingPort]) {
  rmSync(join(root, `.cache/backend-${port}/world`), { force: true });
}
const ports = { BACKEND_PORT: String(backendPort), STAGING_PORT: String(stagingPort) };

console.log('Starting the backend …');
const server = launch('backend', ['--import', 'tsx', 'backend/main.ts'], ports);
await waitFor(`${backend}/up`, server.child, 30).catch(() => giveUp('The backend', server.lines));

console.log('Building the app (the first time takes about half a minute) …');
const bundler = launch(
  'app',
  ['node_modules/expo/bin/cli', 'start', '--localhost', '--port', String(appPort)],
  { EXPO_OFFLINE: '1', ...ports },
);
try {
  const page = await (await waitFor(app, bundler.child)).text();
  const [, script] = /<script src="([^"]+)"/.exec(page) ?? [];
  if (script) await waitFor(new URL(script.replaceAll('&amp;', '&'), app), bundler.child, 300);
} catch {
  giveUp('The app', bundler.lines);
}
running = true;

const { accounts, zipcode } = await (await fetch(`${backend}/dev/api/accounts`)).json();
const width = Math.max(...accounts.map(({ email }) => email.length));
console.log(`
  Lindora is running: ${app}   (best at a phone's size, 390 × 844)

  It first asks where you search: most things are for sale around the ZIP code ${zipcode}.

  Log in as one of these, all with the password ${accounts[0].password}
${accounts.map(({ email, holds }) => `    ${email.padEnd(width)}  ${holds}`).join('\n')}

  Codes, mails and switches: ${backend}/dev
  Stop with Ctrl-C.
`);

for (const { child } of [server, bundler]) {
  child.once('exit', () => {
    stopAll();
    process.exit(1);
  });
}
