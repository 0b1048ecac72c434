import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { Environment } from '@/config/environment';
import { Config } from '@/platform/bundle/buildConfig';
import { persistRecord } from '../persistence/persistRecord';
import { takeOverItem } from '../persistence/takeOverItem';
import { fastRecordStorage } from '../storage/fastRecordStorage';
import { ENVIRONMENT_STORAGE_KEY } from '../storage/storageKeys';

/** The environment is a text, as an older install may restore one that this build doesn't know. */
type CoreState = { environment: string };

const initialState: CoreState = { environment: Config.BACKEND_SERVER_TYPE ?? Environment.Production };

const slice = createSlice({
  name: 'core',
  initialState,
  reducers: {
    setEnvironment: (state, { payload }: PayloadAction<string>) => ({ ...state, environment: payload }),
  },
  selectors: {
    // A build for testers may have left its choice on the phone: this one lacks the address, and a way to change it.
    selectEnvironment: ({ environment }) =>
      Config.SHOW_SERVER_MENU === 'true' ? environment : initialState.environment,
  },
});

export const { setEnvironment } = slice.actions;
export const { selectEnvironment } = slice.selectors;

export const coreReducer = persistRecord<CoreState>(
  {
    key: 'core',
    storage: fastRecordStorage,
    version: 1,
    whitelist: ['environment'],
    migrate: takeOverItem(ENVIRONMENT_STORAGE_KEY, 'environment', initialState.environment),
  },
  slice.reducer,
);
