import { createServer } from 'node:net';

const listen = (port) =>
  new Promise((resolve, reject) => {
    const server = createServer();
    server.once('error', reject);
    server.listen(port, '127.0.0.1', () => {
      const { port: taken } = server.address();
      server.close(() => resolve(taken));
    });
  });

export const freePort = () => listen(0);

/** Reads a port from the environment and ends with one clear sentence if it can't be used. */
export const requirePort = async (variable, fallback) => {
  const port = Number(process.env[variable] ?? fallback);
  if (!Number.isInteger(port) || port < 1 || port > 65535) {
    console.error(`${variable} must be a port number, not "${process.env[variable]}".`);
    process.exit(1);
  }
  try {
    return await listen(port);
  } catch {
    console.error(`Port ${port} is taken. Stop what uses it, or choose another with ${variable}=….`);
    process.exit(1);
  }
};
