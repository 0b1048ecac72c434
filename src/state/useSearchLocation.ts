import { FeedContentType } from '@/config/FeedContentType';
import { selectJobsSearchLocation, setJobsSearchLocation } from './slices/jobs';
import type { SearchLocation } from './slices/SearchLocation';
import { selectSearchLocation, setSearchLocation } from './slices/search';
import { useAppDispatch, useAppSelector } from './store';

/** The place around which a feed searches, and its setter. Jobs have their own once somebody has chosen one. */
export function useSearchLocation(feedContentType?: FeedContentType) {
  const isJobsFeed = feedContentType === FeedContentType.Jobs;
  const dispatch = useAppDispatch();
  const location = useAppSelector(
    (state) => (isJobsFeed && selectJobsSearchLocation(state)) || selectSearchLocation(state),
  );
  const setLocation = (next: SearchLocation) => {
    dispatch(isJobsFeed ? setJobsSearchLocation(next) : setSearchLocation(next));
  };
  return [location, setLocation] as const;
}
