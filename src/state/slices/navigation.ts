import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { migrateFromAsyncStorage } from '../persistence/migrateFromAsyncStorage';
import { persistRecord } from '../persistence/persistRecord';
import { fastRecordStorage } from '../storage/fastRecordStorage';

/** What was last reported for each user, or phone, of the experiments. */
type EnabledVerticals = Record<string, Record<string, boolean>>;

type NavigationState = { isReady: boolean; verticalsEnabled: EnabledVerticals };

const initialState: NavigationState = { isReady: false, verticalsEnabled: {} };

const slice = createSlice({
  name: 'navigation',
  initialState,
  reducers: {
    setIsNavigationReady: (state) => ({ ...state, isReady: true }),
    setVerticalsEnabled: (state, { payload }: PayloadAction<EnabledVerticals>) => ({
      ...state,
      verticalsEnabled: { ...state.verticalsEnabled, ...payload },
    }),
  },
  selectors: {
    selectIsNavigationReady: (state) => state.isReady,
    selectVerticalsEnabled: (state) => state.verticalsEnabled,
  },
});

export const { setIsNavigationReady, setVerticalsEnabled } = slice.actions;
export const { selectIsNavigationReady, selectVerticalsEnabled } = slice.selectors;

export const navigationReducer = persistRecord<NavigationState>(
  {
    key: 'navigation',
    storage: fastRecordStorage,
    version: 1,
    whitelist: ['verticalsEnabled'],
    migrate: migrateFromAsyncStorage('persist:navigation'),
  },
  slice.reducer,
);
