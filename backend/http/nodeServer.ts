import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import type { Duplex } from 'node:stream';

export interface WebApplication {
  /** Largest body that this request may carry, in bytes. */
  bodyLimit(method: string, url: URL): number;
  handle(request: Request, remoteAddress: string): Promise<Response>;
  /** A connection that asks to become a web socket. */
  upgrade(request: IncomingMessage, socket: Duplex, head: Buffer): void;
}

/** Thrown by a handler to close the connection without an answer, as a lost network does. */
export class ConnectionLost extends Error {}

class BodyTooLarge extends Error {}

/** Node's server in front of an application that speaks the web's own `Request` and `Response`. */
export function createNodeServer(application: WebApplication): Server {
  const server = createServer((incoming, outgoing) => {
    answer(application, incoming, outgoing).catch((error: unknown) => {
      if (error instanceof ConnectionLost || outgoing.headersSent) incoming.socket.destroy();
      else refuse(outgoing, error);
    });
  });
  server.on('upgrade', (request, socket, head) => application.upgrade(request, socket, head));
  server.headersTimeout = 10_000;
  server.requestTimeout = 60_000;
  // Clients that were busy for longer would send their next request into a connection that is just being closed.
  server.keepAliveTimeout = 60_000;
  return server;
}

async function answer(application: WebApplication, incoming: IncomingMessage, outgoing: ServerResponse) {
  const { method = 'GET' } = incoming;
  const url = readAddress(incoming);
  const body = await readBody(incoming, application.bodyLimit(method, url));
  const headers = new Headers();
  for (const [name, value] of Object.entries(incoming.headers)) {
    if (value !== undefined) headers.set(name, String(value));
  }
  const request = new Request(url, { method, headers, body: body.length > 0 ? body : undefined });
  const response = await application.handle(request, incoming.socket.remoteAddress ?? '');
  const content = Buffer.from(await response.arrayBuffer());
  outgoing.writeHead(response.status, [...response.headers].flat());
  outgoing.end(method === 'HEAD' ? undefined : content);
}

/** The host comes from its header alone: resolved as a link, the path "//localhost/" would name one as well. */
function readAddress({ url: path = '/', headers }: IncomingMessage) {
  if (!path.startsWith('/')) throw new Error('Not a path');
  return new URL(`http://${headers.host}${path}`);
}

async function readBody(incoming: IncomingMessage, limit: number) {
  const chunks: Buffer[] = [];
  let size = 0;
  for await (const chunk of incoming) {
    size += chunk.length;
    if (size > limit) throw new BodyTooLarge();
    chunks.push(chunk);
  }
  return Buffer.concat(chunks);
}

/** Refuses what the application never sees: a wrong address or host, an endless body, an unknown method. */
function refuse(outgoing: ServerResponse, error: unknown) {
  outgoing.writeHead(error instanceof BodyTooLarge ? 413 : 400, { connection: 'close' });
  outgoing.end();
}
