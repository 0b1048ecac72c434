import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** The latest timings of this run, in milliseconds. */
type Timings = {
  appStartNative?: number;
  appStartLoading?: number;
  appStartReady?: number;
  navigationLoading?: number;
  navigationCache?: number;
  navigationReady?: number;
};

const initialState: Timings = {};

const slice = createSlice({
  name: 'performance',
  initialState,
  reducers: {
    setPerformance: (state, { payload }: PayloadAction<Timings>) => ({ ...state, ...payload }),
  },
  selectors: {
    selectPerformance: (state) => state,
  },
});

export const { setPerformance } = slice.actions;
export const { selectPerformance } = slice.selectors;
export const performanceReducer = slice.reducer;
