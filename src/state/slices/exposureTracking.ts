import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** How often a hint was shown, and whether it is done with for good. */
type Exposure = { count: number; isDisabled: boolean };

type ExposureTrackingState = Record<string, Exposure | undefined>;

const initialState: ExposureTrackingState = {};

const neverExposed: Exposure = { count: 0, isDisabled: false };

const slice = createSlice({
  name: 'exposureTracking',
  initialState,
  reducers: {
    countExposure(state, { payload: key }: PayloadAction<string>) {
      const exposure = state[key] ?? neverExposed;
      state[key] = { ...exposure, count: exposure.count + 1 };
    },
    disableExposure(state, { payload: key }: PayloadAction<string>) {
      state[key] = { ...(state[key] ?? neverExposed), isDisabled: true };
    },
  },
  selectors: {
    selectExposure: (state, key: string) => state[key] ?? neverExposed,
  },
});

export const { countExposure, disableExposure } = slice.actions;
export const { selectExposure } = slice.selectors;
export const exposureTrackingReducer = slice.reducer;
