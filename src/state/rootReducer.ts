import { combineReducers } from '@reduxjs/toolkit';
import { migrateFromAsyncStorage } from './persistence/migrateFromAsyncStorage';
import { persistRecord } from './persistence/persistRecord';
import { authReducer } from './slices/auth';
import { coreReducer } from './slices/core';
import { deviceReducer } from './slices/device';
import { navigationReducer } from './slices/navigation';
import { searchReducer } from './slices/search';
import { fastRecordStorage } from './storage/fastRecordStorage';

export const reducer = combineReducers({
  auth: authReducer,
  core: coreReducer,
  device: deviceReducer,
  navigation: navigationReducer,
  search: searchReducer,
});

type State = ReturnType<typeof reducer>;

/** Slices without a record of their own that survive a restart. */
const rootRecordSlices: (keyof State)[] = [];

/**
 * Older root records also hold slices that have records of their own by now; restored from here, their
 * former values would replace the current ones.
 */
async function migrations(restored?: Partial<State>) {
  const state = await migrateFromAsyncStorage('persist:root')(restored);
  return (
    state &&
    Object.fromEntries(
      Object.entries(state).filter(([key]) => rootRecordSlices.some((slice) => slice === key)),
    )
  );
}

export const persistedReducer = persistRecord<State>(
  {
    key: 'root',
    storage: fastRecordStorage,
    version: 1,
    whitelist: rootRecordSlices,
    migrate: migrations,
  },
  reducer,
);
