import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { persistRecord } from '../persistence/persistRecord';
import { fastRecordStorage } from '../storage/fastRecordStorage';
import { discardItem, getItem } from '../storage/jsonStorage';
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

async function migrate(restored?: Partial<JobsState>) {
  if (restored) return restored;
  const location = await getItem<SearchLocation>(JOBS_SEARCH_LOCATION_STORAGE_KEY);
  discardItem(JOBS_SEARCH_LOCATION_STORAGE_KEY);
  return { location };
}

export const jobsReducer = persistRecord<JobsState>(
  { key: 'jobs', storage: fastRecordStorage, version: 1, whitelist: ['location'], migrate },
  slice.reducer,
);
