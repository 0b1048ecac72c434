import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { DAY_MS, MINUTE_MS } from '@/config/format/durations';

export const ONE_MINUTE = MINUTE_MS;

/** Up to `seenLimit` showings of the push prompt the small pause lies between two, afterwards the big one. */
type FatigueSettings = { seenLimit: number; smallCooldown: number; bigCooldown: number };

export const FATIGUE_LOGIC_DEFAULT_VALUES: FatigueSettings = {
  seenLimit: 2,
  smallCooldown: DAY_MS,
  bigCooldown: 30 * DAY_MS,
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
