import { createSlice } from '@reduxjs/toolkit';
import { logout } from './auth';

const initialState = { showEarlyAccessBanner: false };

const slice = createSlice({
  name: 'premium',
  initialState,
  reducers: {
    showEarlyAccessBanner: () => ({ showEarlyAccessBanner: true }),
    hideEarlyAccessBanner: () => initialState,
  },
  extraReducers: (builder) => builder.addCase(logout, () => initialState),
  selectors: {
    selectEarlyAccessBanner: (state) => state.showEarlyAccessBanner,
  },
});

export const { showEarlyAccessBanner, hideEarlyAccessBanner } = slice.actions;
export const { selectEarlyAccessBanner } = slice.selectors;
export const premiumReducer = slice.reducer;
