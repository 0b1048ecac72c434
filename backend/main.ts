import { join } from 'node:path';
import { Backend } from './backend';
import { createNodeServer } from './http/nodeServer';
import { memoryFile } from './memoryFile';
import { modules } from './modules/all';
import { reportFault } from './reportFault';
import { sessionFile } from './session/sessionFile';

/** Host name for phones: the computer's address in the network that both are in. Others need none. */
const host = process.env.BACKEND_HOST;

/** Each port serves a backend of its own, with its own people, listings and sessions. */
function serve(port: number, portVariable: string) {
  const kept = join(__dirname, `../.cache/backend-${port}`);
  const backend = new Backend(
    modules,
    sessionFile(join(kept, 'sessions.json')),
    memoryFile(join(kept, 'world')),
  );
  const server = createNodeServer(backend);

  server.on('error', (error: NodeJS.ErrnoException) => {
    const isTaken = error.code === 'EADDRINUSE';
    process.stderr.write(
      isTaken ? `Port ${port} is in use; choose another with ${portVariable}.\n` : `${error.message}\n`,
    );
    process.exit(1);
  });

  server.listen(port, host ?? '127.0.0.1', () => {
    const url = `http://${host ?? 'localhost'}:${port}`;
    process.stdout.write(`Backend: ${url}  People, codes and switches: ${url}/dev\n`);
  });
  return { backend, server };
}

const services = [serve(Number(process.env.BACKEND_PORT ?? 4000), 'BACKEND_PORT')];
/** Plays the staging environment, to which developers can switch the app. */
if (process.env.STAGING_PORT) services.push(serve(Number(process.env.STAGING_PORT), 'STAGING_PORT'));

function stop() {
  for (const { backend } of services) backend.end();
  let open = services.length;
  for (const { server } of services) {
    server.close(() => {
      open -= 1;
      if (open === 0) process.exit(0);
    });
    server.closeAllConnections();
  }
  // Connections that never close mustn't keep the port.
  setTimeout(() => process.exit(0), 1000);
}

process.on('unhandledRejection', reportFault);
process.on('SIGINT', stop);
process.on('SIGTERM', stop);
