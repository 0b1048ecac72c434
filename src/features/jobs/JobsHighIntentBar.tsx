import { useStatsigClient } from '@/config/experiments/useExperiment';
import { JobsCategoryMap } from '@/config/JobsCategoryMap';
import { JobsElementName } from '@/domain/jobs/analytics/jobsEvents';
import { useJobsAnalytics } from '@/domain/jobs/analytics/useJobsAnalytics';
import { HighIntentBar } from '@/domain/search/HighIntentBar';
import { useSearchFeedNavigation } from '@/domain/search/useSearchFeedNavigation';
import type { Cx } from '@/kit/core/theme/cx';
import { FeedQuerySource } from '@/navigation/links/FeedQuerySource';
import { FeedRoute } from '@/navigation/routes/search';
import { LDUrlUtilities } from '@/navigation/url/LDUrlUtilities';
import { randomUUID } from '@/platform/device/random';

const usualShortcuts = [
  { id: '80', title: 'Gig' },
  { id: '29', title: 'Logistics' },
  { id: '39', title: 'Customer Service' },
  { id: '31', title: 'Cleaning' },
  { id: '6', title: 'Admin' },
  { id: '10', title: 'Retail' },
  { id: '42', title: 'Manufacturing' },
  { id: '7', title: 'Construction' },
  { id: '16', title: 'Sales' },
  { id: '25', title: 'Catering' },
  { id: '20', title: 'Health' },
  { id: '22', title: 'Skilled Trades' },
];

/** The disciplines that an experiment chooses, as far as the app knows them, or else the usual ones. */
export function useGetJobsHighIntentBarItems() {
  const { getExperiment } = useStatsigClient();
  const chosen = getExperiment('gext-jobs-high-intent-bar')
    .get('categoryOptions')
    .filter(({ id }) => JobsCategoryMap[id]);
  const highIntentItems = (chosen.length > 0 ? chosen : usualShortcuts).map(({ id, title }) => ({
    id,
    title,
    actionPath: LDUrlUtilities.appendQueryParams(FeedRoute.SearchFeed, {
      QUERY_SOURCE: FeedQuerySource.Jobs,
      JOB_DISCIPLINE: id,
    }),
  }));
  return { highIntentItems };
}

/** Kinds of work that many people look for. */
export function JobsHighIntentBar({ cx, testId }: { cx?: Cx; testId?: string }) {
  const { highIntentItems } = useGetJobsHighIntentBarItems();
  const { trackCategoryBarClick } = useJobsAnalytics();
  const { navigateToSearchFeedActionPath } = useSearchFeedNavigation();
  return (
    <HighIntentBar
      items={highIntentItems.map(({ title, ...item }) => ({ ...item, label: title }))}
      analyticsElementName={JobsElementName.HighIntentItem}
      onSelectionPressed={({ id, actionPath }, index) => {
        trackCategoryBarClick({ title: highIntentItems[index]?.title ?? '', categoryId: id, index });
        navigateToSearchFeedActionPath(actionPath, randomUUID());
      }}
      cx={cx}
      testId={testId}
    />
  );
}
