import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import { GraphQLError } from 'graphql';
import { HEADER_JWT_TOKEN } from '@/config/headers/names';
import { Clock } from './clock';
import { createContext, type RequestContext } from './context';
import { createWorld, type RunningWorld } from './createWorld';
import { devRoutes } from './dev/devRoutes';
import { graphqlRoute } from './graphql/endpoint';
import { crossOriginHeaders, isLocalAddress, isLocalRequest } from './http/localOnly';
import { ConnectionLost, type WebApplication } from './http/nodeServer';
import { RateLimit } from './http/rateLimit';
import { json, text } from './http/respond';
import { Router } from './http/router';
import type { BackendModule, Route } from './module';
import { Realtime } from './realtime/realtime';
import { reportFault } from './reportFault';
import { type SessionStore, Sessions } from './session/sessions';

const USUAL_BODY = 100_000;

const UP: Route = { method: 'GET', path: '/up', handle: () => text('up') };

/** The whole backend but the port: answers requests, and starts over from the seeds on demand. */
export class Backend implements WebApplication {
  readonly clock = new Clock();
  readonly realtime = new Realtime(this.clock);
  readonly sessions: Sessions;
  world: RunningWorld;
  private readonly router: Router;
  /** A page full of pictures and a test run in eight windows stay far below. */
  private readonly limit = new RateLimit(this.clock, 3000, 12_000);

  constructor(
    readonly modules: readonly BackendModule[],
    sessionStore?: SessionStore,
  ) {
    this.sessions = new Sessions(this.clock, sessionStore);
    this.sessions.whenEnded((sessionId) => this.realtime.endSession(sessionId));
    this.world = this.createWorld();
    const moduleRoutes = modules.flatMap(({ routes = [] }) => routes);
    this.router = new Router([
      UP,
      graphqlRoute(modules),
      ...this.realtime.routes,
      ...devRoutes(this),
      ...moduleRoutes,
    ]);
  }

  /** Back to the seeds. Who is signed in stays so, if the seeds know the person. */
  reset() {
    this.world.end();
    this.clock.reset();
    this.world = this.createWorld();
  }

  /** A connection that asks to become a web socket: the realtime service's only. */
  upgrade(request: IncomingMessage, socket: Duplex, head: Buffer) {
    const { origin = '', host } = request.headers;
    const isLocal = isLocalAddress(`http://${host}`) && (origin === '' || isLocalAddress(origin));
    if (isLocal) this.realtime.upgrade(request, socket, head);
    else socket.destroy();
  }

  end() {
    this.world.end();
    this.realtime.cut();
  }

  bodyLimit(method: string, { pathname }: URL) {
    return this.router.find(method, pathname)?.route.maxBytes ?? USUAL_BODY;
  }

  async handle(request: Request, remoteAddress = ''): Promise<Response> {
    if (!isLocalRequest(request)) return text('Only this machine may use the local backend.', 403);
    const response = await this.answer(request, remoteAddress);
    for (const [name, value] of Object.entries(crossOriginHeaders(request)))
      response.headers.set(name, value);
    return response;
  }

  private async answer(request: Request, remoteAddress: string): Promise<Response> {
    if (request.method === 'OPTIONS') return new Response(null, { status: 204 });
    if (!this.limit.allows(remoteAddress)) return text('Too many requests. Please wait a moment.', 429);
    const match = this.router.find(request.method, new URL(request.url).pathname);
    if (!match) return text('There is nothing at this address.', 404);
    try {
      return await match.route.handle(request, match.params, this.createContext(request));
    } catch (error) {
      return answerFailure(error);
    }
  }

  private createWorld() {
    return createWorld(this.clock, (...message) => this.realtime.publish(...message), this.modules);
  }

  private createContext(request: Request): RequestContext {
    const { headers, url } = request;
    const { world, sessions, realtime } = this;
    const jwtToken = headers.get(HEADER_JWT_TOKEN)?.replace(/^Bearer /, '');
    const session = jwtToken ? sessions.verify(jwtToken) : undefined;
    const person = session && world.people.find(session.userId);
    const caller = person?.state === 'active' ? person : undefined;
    return createContext({
      world,
      sessions,
      realtime,
      headers,
      caller,
      origin: new URL(url).origin,
      sessionId: caller && session?.sessionId,
      tokenRefused: Boolean(jwtToken) && !caller,
    });
  }
}

/** Refusals thrown by a plain route read like those of the GraphQL endpoint; a fault tells the caller nothing. */
function answerFailure(error: unknown): Response {
  if (error instanceof ConnectionLost) throw error;
  if (error instanceof SyntaxError) return text("This request can't be read.", 400);
  if (error instanceof GraphQLError) {
    const { code } = error.extensions;
    const statuses: Record<string, number> = { UNAUTHENTICATED: 401, 403: 403, 404: 404, 410: 410 };
    return json({ errors: [error] }, statuses[String(code)] ?? 400);
  }
  reportFault(error);
  return text('Something went wrong.', 500);
}
