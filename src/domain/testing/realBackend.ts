import { ReadableStream, TransformStream } from 'node:stream/web';
import { login } from '@/state/slices/auth';
import { store } from '@/state/store';
import { TestBackend } from '../../../backend/testing/testBackend';

// The phone's stand-ins for streams aren't those that the backend's server accepts.
Object.assign(globalThis, { ReadableStream, TransformStream });

/** Between the app of a test and the local backend itself, whose rules count here. */
class Connection {
  readonly backend = new TestBackend();
  /** Paths of the requests that have arrived. */
  readonly arrived: string[] = [];
  /** Says which requests never arrive. */
  losesRequest = (_path: string) => false;
  /** Says which answers never arrive, though their requests do. */
  losesAnswer = (_path: string) => false;

  async send(url: string, init: RequestInit | undefined): Promise<Response> {
    const path = /\/platform-store\/.*/.exec(url)?.[0] ?? '/graphql';
    if (this.losesRequest(path)) throw new TypeError('Network request failed');
    const response = await this.backend.handle(new Request(`http://localhost:4000${path}`, init));
    this.arrived.push(path);
    if (this.losesAnswer(path)) throw new TypeError('Network request failed');
    return response;
  }

  mend() {
    this.losesRequest = () => false;
    this.losesAnswer = () => false;
  }

  signIn(account: string) {
    const { world, sessions } = this.backend;
    store.dispatch(login(sessions.start(world.people.named(account).id)));
  }
}

/** Has the local backend answer all requests of a test file, from its seeds in each test. */
export function installRealBackend() {
  const connection = new Connection();
  global.fetch = (url, init) => connection.send(String(url), init);
  beforeEach(() => {
    connection.mend();
    connection.arrived.length = 0;
    connection.backend.reset();
  });
  afterAll(() => connection.backend.end());
  return connection;
}
