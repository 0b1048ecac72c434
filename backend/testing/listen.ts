import type { AddressInfo } from 'node:net';
import type { Backend } from '../backend';
import { createNodeServer } from '../http/nodeServer';

/** Puts a backend behind a free port. */
export async function listen(backend: Backend) {
  const server = createNodeServer(backend);
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  const { port } = server.address() as AddressInfo;
  const close = () => {
    backend.end();
    server.closeAllConnections();
    return new Promise((resolve) => server.close(resolve));
  };
  return { port, close };
}
