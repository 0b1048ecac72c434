import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

type Filters = Record<string, unknown>;

type LocalEventsState = {
  filters: Filters;
  isLocalEventsEnabled: boolean;
  isLocalEventsV2Enabled: boolean;
  isLocalEventsImagesEnabled: boolean;
};

const initialState: LocalEventsState = {
  filters: {},
  isLocalEventsEnabled: false,
  isLocalEventsV2Enabled: false,
  isLocalEventsImagesEnabled: false,
};

const slice = createSlice({
  name: 'local-events',
  reducerPath: 'localEvents',
  initialState,
  reducers: {
    saveLocalEventsFilters: (state, { payload }: PayloadAction<Filters>) => ({
      ...state,
      filters: { ...state.filters, ...payload },
    }),
    enableLocalEvents: (state) => ({ ...state, isLocalEventsEnabled: true }),
    enableLocalEventsV2: (state) => ({ ...state, isLocalEventsV2Enabled: true }),
    enableLocalEventsImages: (state) => ({ ...state, isLocalEventsImagesEnabled: true }),
  },
  selectors: {
    selectLocalEventsFilters: (state) => state.filters,
    selectIsLocalEventsEnabled: (state) => state.isLocalEventsEnabled,
    selectIsLocalEventsV2Enabled: (state) => state.isLocalEventsV2Enabled,
    selectIsLocalEventsImagesEnabled: (state) => state.isLocalEventsImagesEnabled,
  },
});

export const { saveLocalEventsFilters, enableLocalEvents, enableLocalEventsV2, enableLocalEventsImages } =
  slice.actions;
export const {
  selectLocalEventsFilters,
  selectIsLocalEventsEnabled,
  selectIsLocalEventsV2Enabled,
  selectIsLocalEventsImagesEnabled,
} = slice.selectors;
export const localEventsReducer = slice.reducer;
