import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { logout } from './auth';

type DailyStreakToast = { showDailyStreakToast: boolean; previousStreak: number; currentStreak: number };

type LocalLeaderboardState = { dailyStreakToastProps: DailyStreakToast; shouldRefetchUser: boolean };

const initialState: LocalLeaderboardState = {
  dailyStreakToastProps: { showDailyStreakToast: false, previousStreak: 0, currentStreak: 0 },
  shouldRefetchUser: false,
};

const slice = createSlice({
  name: 'local-leaderboard',
  reducerPath: 'localLeaderboard',
  initialState,
  reducers: {
    toggleDailyStreakToast: (state, { payload }: PayloadAction<DailyStreakToast>) => ({
      ...state,
      dailyStreakToastProps: payload,
    }),
    toggleRefetchUser: (state, { payload }: PayloadAction<boolean>) => ({
      ...state,
      shouldRefetchUser: payload,
    }),
  },
  extraReducers: (builder) => builder.addCase(logout, () => initialState),
  selectors: {
    selectShowDailyStreakToast: (state) => state.dailyStreakToastProps,
    selectShouldRefetchUser: (state) => state.shouldRefetchUser,
  },
});

export const { toggleDailyStreakToast, toggleRefetchUser } = slice.actions;
export const { selectShowDailyStreakToast, selectShouldRefetchUser } = slice.selectors;
export const localLeaderboardReducer = slice.reducer;
