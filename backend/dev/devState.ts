import type { RunningWorld } from '../createWorld';
import type { Action, BackendModule } from '../module';
import { SEEDED_ACCOUNTS, SEEDED_PASSWORD } from '../people/seededPeople';
import type { Realtime } from '../realtime/realtime';
import type { Sessions } from '../session/sessions';
import type { World } from '../world';
import { disturbances } from './disturbances';

export interface DevControls {
  modules: readonly BackendModule[];
  realtime: Realtime;
  sessions: Sessions;
  /** The current world; a reset replaces it. */
  world: RunningWorld;
  reset(): void;
}

const REALTIME_PAUSE = 20;

const passTime = (id: string, name: string, span: Parameters<World['clock']['advance']>[0]): Action => ({
  id,
  label: `Move the clock on by ${name}`,
  run: ({ clock }) => {
    clock.advance(span);
    return `For the backend it is ${new Date(clock.now()).toLocaleString('en-US')} now.`;
  },
});

export function listActions({ modules, realtime, sessions }: DevControls): Action[] {
  return [
    {
      id: 'cut-realtime',
      label: `Cut the realtime connection for ${REALTIME_PAUSE} seconds`,
      run: () => {
        const cut = realtime.cut(REALTIME_PAUSE * 1000);
        return `${cut} open ${cut === 1 ? 'connection was' : 'connections were'} cut.`;
      },
    },
    {
      id: 'refuse-tokens',
      label: 'Let every app renew its session',
      run: () => {
        sessions.refuseJwts();
        return 'The next request of each app is refused, until it has renewed its session.';
      },
    },
    passTime('pass-time', 'an hour', { hours: 1 }),
    // Parcels, refunds and claims have days.
    passTime('pass-day', 'a day', { days: 1 }),
    ...modules.flatMap(({ actions = [] }) => actions),
  ];
}

export const listSettings = ({ modules }: DevControls) => modules.flatMap(({ settings = [] }) => settings);

/** Everything that the development page shows, and that tests may read. */
export function readDevState(controls: DevControls) {
  const { world } = controls;
  return {
    accounts: SEEDED_ACCOUNTS.map(({ account, name, holds }) => ({
      email: world.people.named(account).email,
      password: SEEDED_PASSWORD,
      name,
      holds,
    })),
    letters: world.outbox.list(),
    disturbances: [...disturbances(world)],
    settings: listSettings(controls).map((setting) => ({ ...setting, chosen: world.setting(setting) })),
    actions: listActions(controls).map(({ id, label }) => ({ id, label })),
  };
}

export type DevState = ReturnType<typeof readDevState>;
