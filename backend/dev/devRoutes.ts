import { notFound } from '../errors';
import { readJson } from '../http/readJson';
import { json } from '../http/respond';
import type { Route } from '../module';
import { home } from '../modules/location/places';
import { devPage } from './devPage';
import { type DevControls, listActions, listSettings, readDevState } from './devState';
import { disturbances, isEffect } from './disturbances';

/** The development page, and all that it does as plain requests for tests. */
export function devRoutes(controls: DevControls): readonly Route[] {
  return [
    { method: 'GET', path: '/dev', handle: () => devPage(readDevState(controls)) },
    {
      method: 'GET',
      path: '/dev/api/accounts',
      handle: () => json({ accounts: readDevState(controls).accounts, zipcode: home.zipcode }),
    },
    { method: 'GET', path: '/dev/api/state', handle: () => json(readDevState(controls)) },
    /** {operation, effect, once}; the effects are those of `EFFECTS`. */
    post('/dev/api/disturb', ({ operation = '*', effect, once }) => {
      if (!isEffect(effect)) throw notFound('There is no such effect.');
      disturbances(controls.world).add({ operation: String(operation), effect, once: Boolean(once) });
      return 'Done.';
    }),
    post('/dev/api/calm', () => {
      disturbances(controls.world).clear();
      return 'Everything works again.';
    }),
    /** {id, option} */
    post('/dev/api/choose', ({ id, option }) => {
      const setting = listSettings(controls).find((one) => one.id === id);
      const chosen = setting?.options.find((one) => one === option);
      if (!setting || !chosen) throw notFound('There is no such setting.');
      controls.world.choose(setting, chosen);
      return `${setting.label}: ${chosen}`;
    }),
    /** {id} */
    post('/dev/api/act', ({ id }) => {
      const action = listActions(controls).find((one) => one.id === id);
      if (!action) throw notFound('There is no such action.');
      return action.run(controls.world);
    }),
    post('/dev/api/reset', () => {
      controls.reset();
      return 'Everything is as it was at the start.';
    }),
  ];
}

function post(path: string, run: (body: Partial<Record<string, unknown>>) => string): Route {
  return {
    method: 'POST',
    path,
    handle: async (request) => json({ message: run(await readJson(request)) }),
  };
}
