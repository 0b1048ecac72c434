import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { persistRecord } from '../persistence/persistRecord';
import { takeOverItem } from '../persistence/takeOverItem';
import { fastRecordStorage } from '../storage/fastRecordStorage';
import { JOBS_SEARCH_LOCATION_STORAGE_KEY } from '../storage/storageKeys';
import type { SearchLocation } from './SearchLocation';

type JobsState = { location?: SearchLocation };

const initialState: JobsState = {};

const slice = createSlice({
  name: 'jobs',
  initialState,
  reducers: {
    setJobsSearchLocation: (_state, { payload }: PayloadAction<SearchLocation>) => ({ location: payload }),
    clearJobsSearchLocation: () => initialState,
  },
  selectors: {
    selectJobsSearchLocation: (state) => state.location,
  },
});

export const { setJobsSearchLocation, clearJobsSearchLocation } = slice.actions;
export const { selectJobsSearchLocation } = slice.selectors;

export const jobsReducer = persistRecord<JobsState>(
  {
    key: 'jobs',
    storage: fastRecordStorage,
    version: 1,
    whitelist: ['location'],
    migrate: takeOverItem(JOBS_SEARCH_LOCATION_STORAGE_KEY, 'location'),
  },
  slice.reducer,
);
