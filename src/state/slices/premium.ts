import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { persistRecord } from '../persistence/persistRecord';
import { fastRecordStorage } from '../storage/fastRecordStorage';
import { logout } from './auth';

interface PremiumState {
  showEarlyAccessBanner: boolean;
  /** Whether the person was offered the membership when they were last known. */
  isMembershipOffered: boolean;
}

const initialState: PremiumState = { showEarlyAccessBanner: false, isMembershipOffered: false };

const slice = createSlice({
  name: 'premium',
  initialState,
  reducers: {
    showEarlyAccessBanner: (state) => ({ ...state, showEarlyAccessBanner: true }),
    hideEarlyAccessBanner: (state) => ({ ...state, showEarlyAccessBanner: false }),
    setMembershipOffered: (state, { payload }: PayloadAction<boolean>) => ({
      ...state,
      isMembershipOffered: payload,
    }),
  },
  extraReducers: (builder) => builder.addCase(logout, () => initialState),
  selectors: {
    selectEarlyAccessBanner: (state) => state.showEarlyAccessBanner,
    selectMembershipOffered: (state) => state.isMembershipOffered,
  },
});

export const { showEarlyAccessBanner, hideEarlyAccessBanner, setMembershipOffered } = slice.actions;
export const { selectEarlyAccessBanner, selectMembershipOffered } = slice.selectors;

export const premiumReducer = persistRecord<PremiumState>(
  { key: 'premium', storage: fastRecordStorage, version: 1, whitelist: ['isMembershipOffered'] },
  slice.reducer,
);
