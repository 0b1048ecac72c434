import type { Reducer } from '@reduxjs/toolkit';
import { type PersistConfig, type PersistedState, persistReducer } from 'redux-persist';
import { logError } from '@/platform/debugLog';
import { keepUnreadRecord, type RecordStorage } from './keepUnreadRecord';

/** Older versions' items may go only once the record holds their values: the app can end at any moment. */
export type WhenStored = (action: () => void) => void;

type RecordConfig<State> = {
  /** The record is stored under "persist:" and this key. */
  key: string;
  storage: RecordStorage;
  version?: number;
  whitelist?: (keyof State & string)[];
  blacklist?: (keyof State & string)[];
  stateReconciler?: PersistConfig<State>['stateReconciler'];
  /** Called at every start, also without a stored record, to take over what older versions left elsewhere. */
  migrate?: (
    restored: Partial<State> | undefined,
    whenStored: WhenStored,
  ) => Promise<Partial<State> | undefined>;
};

/** A member that is null, as a damaged record can hold it, would fail each start: it begins anew. */
const withoutNull = (state: object | undefined) =>
  state && Object.fromEntries(Object.entries(state).filter(([, value]) => value !== null));

/** Keeps a slice across restarts in a record of its own. */
export function persistRecord<State extends object>(
  { migrate, storage, ...config }: RecordConfig<State>,
  reducer: Reducer<State>,
) {
  const record = keepUnreadRecord(storage);
  return persistReducer<State>(
    {
      ...config,
      storage: record.storage,
      // Restoring has no time limit: the default one of 5 s ends with the initial values in the record.
      timeout: 0,
      writeFailHandler: (error) => logError(error, `Record "${config.key}"`),
      migrate: async (restored) => {
        try {
          const state = migrate
            ? await migrate(restored as Partial<State> | undefined, record.whenStored)
            : restored;
          return withoutNull(state) as PersistedState;
        } catch (error) {
          record.markUnread();
          logError(error, `Record "${config.key}"`);
          return undefined;
        }
      },
    },
    reducer,
  );
}
