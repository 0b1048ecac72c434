import { useLogOnce } from '@/analytics/useLogOnce';
import { useProvideFeed } from '@/domain/feed/FeedContext';
import type { SearchParams } from '@/domain/feed/searchParams';
import { useJobsAnalytics } from '@/domain/jobs/analytics/useJobsAnalytics';
import { FeedQuerySource } from '@/navigation/links/FeedQuerySource';
import { useRouteParams } from '@/navigation/useRouteParams';
import { SearchFeedScreen } from './SearchFeedScreen';

/** The jobs that match a search. Paths and picked suggestions may name another source: jobs they stay. */
export const JobsSearchFeedScreen = () => (
  <SearchFeedScreen params={{ ...useRouteParams<SearchParams>(), QUERY_SOURCE: FeedQuerySource.Jobs }}>
    <JobsSearchReport />
  </SearchFeedScreen>
);

function JobsSearchReport() {
  const { filters, searchParams, searchSessionId } = useProvideFeed();
  const { trackJobsBrowseBrazeEvent } = useJobsAnalytics();
  useLogOnce(() => trackJobsBrowseBrazeEvent(filters, searchParams), searchSessionId);
  return null;
}
