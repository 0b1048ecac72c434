import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { persistRecord } from '../persistence/persistRecord';
import { takeOverItem } from '../persistence/takeOverItem';
import { fastRecordStorage } from '../storage/fastRecordStorage';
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

export const searchReducer = persistRecord<SearchState>(
  {
    key: 'search',
    storage: fastRecordStorage,
    version: 1,
    whitelist: ['location'],
    migrate: takeOverItem(SEARCH_LOCATION_STORAGE_KEY, 'location'),
  },
  slice.reducer,
);
