import { login } from '@/state/slices/auth';
import { safeJSONParse } from '@/state/storage/safeJSONParse';
import { store } from '@/state/store';
import { TestBackend } from '../../../backend/testing/testBackend';

/** Decides what becomes of a request that `deliver` would hand to the backend. */
type Disturbance = (deliver: () => Promise<Response>) => Promise<Response>;

const noConnection = () => new TypeError('Network request failed');

/** The request has arrived, but the app doesn't hear of it. */
export const loseAnswer: Disturbance = async (deliver) => {
  await deliver();
  throw noConnection();
};

/**
 * Answers the requests of a test file by the backend's own rules, where the fake server would say what the test wants to
 * hear. Each test begins with the seeds.
 */
export function connectBackend() {
  const backend = new TestBackend();
  const disturbances = new Map<string, Disturbance>();
  let isOnline = true;

  beforeEach(() => {
    disturbances.clear();
    isOnline = true;
    backend.reset();
    global.fetch = async (_url, init) => {
      if (!isOnline) throw noConnection();
      const { operationName = '' } = safeJSONParse<{ operationName?: string }>(String(init?.body)) ?? {};
      const deliver = () => backend.handle(new Request('http://localhost:4000/graphql', init));
      const disturbance = disturbances.get(operationName);
      disturbances.delete(operationName);
      return disturbance ? disturbance(deliver) : deliver();
    };
  });

  return {
    backend,
    /** As a seeded person: "buyer". To be called before the screen opens. */
    signIn: (account: string) => {
      const { jwtToken } = backend.sessions.start(backend.world.people.named(account).id);
      store.dispatch(login({ jwtToken, refreshToken: 'refresh', djangoToken: 'django' }));
    },
    /** Disturbs the next request of this operation. */
    disturb: (operationName: string, disturbance: Disturbance) => {
      disturbances.set(operationName, disturbance);
    },
    goOffline: () => {
      isOnline = false;
    },
    goOnline: () => {
      isOnline = true;
    },
  };
}
