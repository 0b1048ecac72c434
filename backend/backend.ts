import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import { HEADER_JWT_TOKEN } from '@/config/headers/names';
import { Clock } from './clock';
import { createContext, type RequestContext } from './context';
import { createWorld, type RunningWorld } from './createWorld';
import { devRoutes } from './dev/devRoutes';
import { graphqlRoute } from './graphql/endpoint';
import { answerFailure } from './http/answerFailure';
import { leadToApp } from './http/leadToApp';
import { crossOriginHeaders, isLocalCall } from './http/localOnly';
import type { WebApplication } from './http/nodeServer';
import { RateLimit } from './http/rateLimit';
import { text } from './http/respond';
import { Router } from './http/router';
import { Memory } from './memory';
import type { MemoryStore } from './memoryFile';
import type { BackendModule, Route } from './module';
import { Realtime } from './realtime/realtime';
import { type SessionStore, Sessions } from './session/sessions';
import type { World } from './world';

const USUAL_BODY = 100_000;

const UP: Route = { method: 'GET', path: '/up', handle: () => text('up') };

/** The whole backend but the port: answers requests, and starts over from the seeds on demand. */
export class Backend implements WebApplication {
  readonly clock = new Clock();
  readonly realtime = new Realtime(this.clock);
  readonly sessions: Sessions;
  world: RunningWorld;
  private readonly router: Router;
  private limit = this.createLimit();
  private memory: Memory;

  constructor(
    readonly modules: readonly BackendModule[],
    sessionStore?: SessionStore,
    private readonly memoryStore?: MemoryStore,
  ) {
    this.memory = new Memory(memoryStore?.load());
    this.sessions = new Sessions(this.clock, sessionStore);
    this.sessions.whenEnded((sessionId) => this.realtime.endSession(sessionId));
    this.world = this.createWorld();
    const moduleRoutes = modules.flatMap(({ routes = [] }) => routes);
    this.router = new Router([
      UP,
      graphqlRoute(modules, (line) => this.report(line)),
      ...this.realtime.routes,
      ...devRoutes(this),
      ...moduleRoutes,
    ]);
  }

  /** Resets all data to the seeds. People stay signed in if the seeds know them. */
  reset() {
    this.world.end();
    this.clock.reset();
    this.limit = this.createLimit();
    this.memory = new Memory();
    this.world = this.createWorld();
  }

  /** Only the realtime service talks through web sockets. */
  upgrade(request: IncomingMessage, socket: Duplex, head: Buffer) {
    const { origin, host } = request.headers;
    if (isLocalCall(`http://${host}`, origin)) this.realtime.upgrade(request, socket, head);
    else socket.destroy();
  }

  end() {
    this.memoryStore?.save(this.memory.save());
    this.world.end();
    this.realtime.cut();
  }

  bodyLimit(method: string, { pathname }: URL) {
    return this.router.find(method, pathname)?.route.maxBytes ?? USUAL_BODY;
  }

  async handle(request: Request, remoteAddress = ''): Promise<Response> {
    if (!isLocalCall(request.url, request.headers.get('origin')))
      return text('Only this machine may use the local backend.', 403);
    const response = await this.answer(request, remoteAddress);
    for (const [name, value] of Object.entries(crossOriginHeaders(request)))
      response.headers.set(name, value);
    return response;
  }

  /** Reports go to the developer's terminal. */
  protected report(line: string) {
    process.stderr.write(`${line}\n`);
  }

  private async answer(request: Request, remoteAddress: string): Promise<Response> {
    if (request.method === 'OPTIONS') return new Response(null, { status: 204 });
    if (!this.limit.allows(remoteAddress)) return text('Too many requests. Please wait a moment.', 429);
    const match = this.router.find(request.method, new URL(request.url).pathname);
    if (!match) return leadToApp(request) ?? text('There is nothing at this address.', 404);
    try {
      for (const { catchUp } of this.modules) catchUp?.(this.world);
      return await match.route.handle(request, match.params, this.createContext(request, remoteAddress));
    } catch (error) {
      return answerFailure(error, request.headers.get('accept')?.includes('text/html'));
    }
  }

  /** Request limit: a page full of pictures and a test run in eight windows stay far below it. */
  private createLimit() {
    return new RateLimit(this.clock, 3000, 12_000);
  }

  private createWorld() {
    const publish: World['publish'] = (...message) => this.realtime.publish(...message);
    const world = createWorld(this.clock, publish, this.modules, this.memory);
    // Sessions of people who signed up in an earlier world end: this one doesn't know them.
    this.sessions.endFor((userId) => !world.people.find(userId));
    return world;
  }

  private createContext(request: Request, remoteAddress: string): RequestContext {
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
      remoteAddress,
      caller,
      origin: new URL(url).origin,
      sessionId: session?.sessionId,
      tokenRefused: Boolean(jwtToken) && !caller,
    });
  }
}
