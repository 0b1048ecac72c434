import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export const ONE_MINUTE = 60_000;
const ONE_DAY = 24 * 60 * ONE_MINUTE;

/** Up to `seenLimit` showings of the push prompt the small pause lies between two, afterwards the big one. */
type FatigueSettings = { seenLimit: number; smallCooldown: number; bigCooldown: number };

export const FATIGUE_LOGIC_DEFAULT_VALUES: FatigueSettings = {
  seenLimit: 2,
  smallCooldown: ONE_DAY,
  bigCooldown: 30 * ONE_DAY,
};

type FatigueState = Partial<FatigueSettings> & { lastShown?: number; numberOfTimesShown: number };

const initialState: FatigueState = { numberOfTimesShown: 0 };

const slice = createSlice({
  name: 'pushNotificationPermissions',
  initialState,
  reducers: {
    updateFatigueCount: {
      prepare: () => ({ payload: Date.now() }),
      reducer: (state, { payload }: PayloadAction<number>) => ({
        ...state,
        lastShown: payload,
        numberOfTimesShown: state.numberOfTimesShown + 1,
      }),
    },
    setFatigueLogicValues: (state, { payload }: PayloadAction<FatigueSettings>) => ({ ...state, ...payload }),
  },
  selectors: {
    selectPushNotificationFatigueState: (state) => state,
  },
});

export const { updateFatigueCount, setFatigueLogicValues } = slice.actions;
export const { selectPushNotificationFatigueState } = slice.selectors;
export const pushNotificationPermissionsReducer = slice.reducer;
