import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { apolloStorage, reduxStorage } from '@/platform/storage/fastStore';
import { persistRecord } from '../persistence/persistRecord';
import type { RecordMembers } from '../persistence/recordText';
import { safeJSONParse } from '../storage/safeJSONParse';
import { removeSecureItem, SecureStorage } from '../storage/secureStorage';
import { EXPERIMENTATION_USER_ATTRIBUTES_STORAGE_KEY } from '../storage/storageKeys';
import { logout } from './auth';

type UserAttributes = Record<string, unknown>;

type ExperimentationState = {
  /** Null while the experimentation user is loading. */
  statsigId?: string | null;
  userAttributes: UserAttributes;
};

type ExperimentationUser = { userID?: string; customIDs?: { deviceID?: string } };

const initialState: ExperimentationState = { statsigId: null, userAttributes: {} };

const slice = createSlice({
  name: 'experimentation',
  initialState,
  reducers: {
    setStatsigUserLoading: (state) => ({ ...state, statsigId: null }),
    setStatsigUserReady: (state, { payload }: PayloadAction<ExperimentationUser>) => ({
      ...state,
      statsigId: payload.userID || payload.customIDs?.deviceID,
    }),
    setUserAttributes: (state, { payload }: PayloadAction<UserAttributes>) => ({
      ...state,
      userAttributes: payload,
    }),
  },
  extraReducers: (builder) => builder.addCase(logout, (state) => ({ ...state, userAttributes: {} })),
  selectors: {
    selectStatsigId: (state) => state.statsigId,
    selectExperimentationUserAttributes: (state) => state.userAttributes,
  },
});

export const { setStatsigUserLoading, setStatsigUserReady, setUserAttributes } = slice.actions;
export const { selectStatsigId, selectExperimentationUserAttributes } = slice.selectors;

const OLDER_RECORD = 'persist:experimentation';

/** The attributes describe a person, so they moved from the fast store to the keychain. */
async function migrateExperimentationToSecureStorage(restored?: Partial<ExperimentationState>) {
  const olderRecord = safeJSONParse<RecordMembers>(reduxStorage.getString(OLDER_RECORD));
  reduxStorage.remove(OLDER_RECORD);
  apolloStorage.remove('userContext');
  removeSecureItem(EXPERIMENTATION_USER_ATTRIBUTES_STORAGE_KEY).catch(() => {});
  if (restored) return restored;
  return { userAttributes: safeJSONParse<UserAttributes>(olderRecord?.experimentationUserAttributes, {}) };
}

export const experimentationReducer = persistRecord<ExperimentationState>(
  {
    key: 'experimentation',
    storage: SecureStorage,
    version: 1,
    whitelist: ['userAttributes'],
    migrate: migrateExperimentationToSecureStorage,
  },
  slice.reducer,
);
