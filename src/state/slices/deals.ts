import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

const slice = createSlice({
  name: 'deals',
  initialState: { dealsAlertsEnabled: false },
  reducers: {
    setDealsAlertsEnabled: (_state, { payload }: PayloadAction<boolean>) => ({ dealsAlertsEnabled: payload }),
  },
  selectors: {
    selectDealsAlertsEnabled: (state) => state.dealsAlertsEnabled,
  },
});

export const { setDealsAlertsEnabled } = slice.actions;
export const { selectDealsAlertsEnabled } = slice.selectors;
export const dealsReducer = slice.reducer;
