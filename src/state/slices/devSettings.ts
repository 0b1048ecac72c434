import { createSlice } from '@reduxjs/toolkit';

const initialState = {
  showDeveloperSettings: false,
  isDevSettingsFabEnabled: false,
  showPerformanceHelper: false,
};

const slice = createSlice({
  name: 'devSettings',
  initialState,
  reducers: {
    toggleDeveloperSettings: (state) => ({ ...state, showDeveloperSettings: !state.showDeveloperSettings }),
    enableDevSettingsFab: (state) => ({ ...state, isDevSettingsFabEnabled: true }),
    disableDevSettingsFab: (state) => ({ ...state, isDevSettingsFabEnabled: false }),
    showPerformanceHelper: (state) => ({ ...state, showPerformanceHelper: true }),
    hidePerformanceHelper: (state) => ({ ...state, showPerformanceHelper: false }),
  },
  selectors: {
    selectShowDeveloperSettings: (state) => state.showDeveloperSettings,
    selectIsDevSettingsFabEnabled: (state) => state.isDevSettingsFabEnabled,
    selectShowPerformanceHelper: (state) => state.showPerformanceHelper,
  },
});

export const {
  toggleDeveloperSettings,
  enableDevSettingsFab,
  disableDevSettingsFab,
  showPerformanceHelper,
  hidePerformanceHelper,
} = slice.actions;
export const { selectShowDeveloperSettings, selectIsDevSettingsFabEnabled, selectShowPerformanceHelper } =
  slice.selectors;
export const devSettingsReducer = slice.reducer;
