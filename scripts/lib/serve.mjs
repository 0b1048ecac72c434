import { createReadStream, existsSync, readFileSync, statSync } from 'node:fs';
import { createServer } from 'node:http';
import { extname, join, normalize } from 'node:path';
import { createGzip } from 'node:zlib';

const types = {
  '.css': 'text/css',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
};
const packed = new Set(['.css', '.html', '.js', '.json', '.svg']);

/** People type addresses by hand: one that isn't validly encoded is the app's to answer, as any other. */
const readPath = (address) => {
  const { pathname } = new URL(`http://localhost${address}`);
  try {
    return decodeURIComponent(pathname);
  } catch {
    return pathname;
  }
};

/** Builds for a local backend have them, and feeds are slower for it. */
const developerTools = [
  'INSTABUG_ENABLED',
  'SHOW_DEVELOPER_MENU',
  'SHOW_EXPERIMENT_MENU',
  'SHOW_FEED_DEBUG_MENU',
  'SHOW_SERVER_MENU',
];

/**
 * Serves an exported browser build on a free port, as people get it: without the developers' tools. One build
 * runs against any backend.
 */
export const serveBuild = (folder, backend) =>
  new Promise((resolve) => {
    const buildValues = {
      ...Object.fromEntries(developerTools.map((name) => [name, 'false'])),
      LOCAL_BACKEND_URL: backend,
    };
    const values = JSON.stringify(buildValues).replaceAll('<', '\\u003c');
    const page = readFileSync(join(folder, 'index.html'), 'utf8').replace(
      '<head>',
      () => `<head><script>globalThis.lindoraBuildValues=${values}</script>`,
    );
    const server = createServer((request, response) => {
      const file = join(folder, normalize(readPath(request.url)));
      const type = extname(file);
      if (!file.startsWith(folder) || !type || !existsSync(file) || !statSync(file).isFile()) {
        response.writeHead(200, { 'content-type': types['.html'] }).end(page);
        return;
      }
      const headers = { 'content-type': types[type] ?? 'application/octet-stream' };
      if (packed.has(type)) {
        response.writeHead(200, { ...headers, 'content-encoding': 'gzip' });
        createReadStream(file).pipe(createGzip()).pipe(response);
      } else {
        response.writeHead(200, headers);
        createReadStream(file).pipe(response);
      }
    });
    server.listen(0, '127.0.0.1', () => {
      const { port } = server.address();
      resolve({ url: `http://localhost:${port}`, close: () => server.close() });
    });
  });
