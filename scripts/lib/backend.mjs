import { rmSync } from 'node:fs';
import { join } from 'node:path';
import { start, stop, waitFor } from './children.mjs';
import { freePort } from './ports.mjs';
import { root } from './root.mjs';

/** A backend of its own, with nothing but the seeds; closing it leaves nothing behind. */
export const startBackend = async () => {
  const port = await freePort();
  const url = `http://localhost:${port}`;
  const server = start(process.execPath, ['--import', 'tsx', 'backend/main.ts'], {
    env: { BACKEND_PORT: String(port) },
  });
  await waitFor(`${url}/up`, server, 30);
  const close = async () => {
    const ended = new Promise((resolve) => server.once('exit', resolve));
    stop(server);
    await ended;
    rmSync(join(root, `.cache/backend-${port}`), { recursive: true, force: true });
  };
  return { url, close };
};
