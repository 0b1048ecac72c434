import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { FeedContentType } from '@/config/FeedContentType';

type Values = Record<string, string>;

type FeedFiltersState = Partial<Record<FeedContentType, Values>>;

const initialState: FeedFiltersState = {};

/** What all feeds of a kind are narrowed by, such as the distance. It lasts until the app ends. */
const slice = createSlice({
  name: 'feedFilters',
  initialState,
  reducers: {
    setSharedFeedFilters: (
      state,
      { payload }: PayloadAction<{ feedContentType: FeedContentType; values: Values }>,
    ) => ({ ...state, [payload.feedContentType]: payload.values }),
  },
});

export const { setSharedFeedFilters } = slice.actions;
export const feedFiltersReducer = slice.reducer;
