import { request as ask, createServer } from 'node:http';
import { start, stopAll, stopWithProcess, waitFor } from './lib/children.mjs';
import { prepare } from './lib/install.mjs';
import { freePort, requirePort } from './lib/ports.mjs';

const port = await requirePort('PREVIEWS_PORT', 8090);
await prepare();
stopWithProcess();

const bundle = '/previews/index.bundle?platform=web&dev=true&lazy=true';
const page = `<!doctype html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>Previews</title>
<style>html, body { height: 100% } body { margin: 0; overflow: hidden } #root { display: flex; height: 100% }</style>
</head>
<body><div id="root"></div><script src="${bundle}"></script></body>
</html>`;

console.log('Building the previews (the first time takes about half a minute) …');
const bundlerPort = await freePort();
const output = [];
const bundler = start(
  process.execPath,
  ['node_modules/expo/bin/cli', 'start', '--port', String(bundlerPort)],
  {
    env: { EXPO_OFFLINE: '1' },
    onLine: (line) => output.push(line),
  },
);

/** One address for both: the page is ours, the code and its assets come from the bundler. */
createServer((incoming, response) => {
  if (incoming.url === '/') {
    response.writeHead(200, { 'content-type': 'text/html; charset=utf-8' }).end(page);
    return;
  }
  const { url: path, method, headers } = incoming;
  const passedOn = ask({ port: bundlerPort, path, method, headers }, (answer) => {
    response.writeHead(answer.statusCode, answer.headers);
    answer.pipe(response);
  });
  passedOn.on('error', () => response.writeHead(502).end());
  incoming.pipe(passedOn);
}).listen(port);

try {
  await waitFor(`http://localhost:${bundlerPort}${bundle}`, bundler, 300);
} catch {
  console.error(`\nThe previews could not be built.\n${output.slice(-20).join('\n')}`);
  stopAll();
  process.exit(1);
}
console.log(
  `\n  Previews: http://localhost:${port}   (best at a phone's size, 390 × 844)\n  Stop with Ctrl-C.\n`,
);
