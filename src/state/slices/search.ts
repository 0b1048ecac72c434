import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { persistRecord } from '../persistence/persistRecord';
import { fastRecordStorage } from '../storage/fastRecordStorage';
import { discardItem, getItem } from '../storage/jsonStorage';
import { SEARCH_LOCATION_STORAGE_KEY } from '../storage/storageKeys';
import type { SearchLocation } from './SearchLocation';

type SearchState = { location?: SearchLocation };

const initialState: SearchState = {};

const slice = createSlice({
  name: 'search',
  initialState,
  reducers: {
    setSearchLocation: (_state, { payload }: PayloadAction<SearchLocation>) => ({ location: payload }),
    clearSearchLocation: () => initialState,
  },
  selectors: {
    selectSearchLocation: (state) => state.location,
  },
});

export const { setSearchLocation, clearSearchLocation } = slice.actions;
export const { selectSearchLocation } = slice.selectors;

async function migrate(restored?: Partial<SearchState>) {
  if (restored) return restored;
  const location = await getItem<SearchLocation>(SEARCH_LOCATION_STORAGE_KEY);
  discardItem(SEARCH_LOCATION_STORAGE_KEY);
  return { location };
}

export const searchReducer = persistRecord<SearchState>(
  { key: 'search', storage: fastRecordStorage, version: 1, whitelist: ['location'], migrate },
  slice.reducer,
);
