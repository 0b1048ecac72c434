import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { hasJobsFeedParams } from '@/domain/feed/searchParams';
import { findVerticalScreens } from '@/domain/search/verticals/verticals';
import { LDNavigation } from '@/navigation/LDNavigation';
import { JobsRoute } from '@/navigation/routes/jobs';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useHomeTabNavigation } from './tabs/useHomeTabNavigation';

/** The path "home" can ask for jobs: those have a page of their own, opened once per link. */
export function useUnifiedHomeScreenJobsFeedDeepLink() {
  const navigation = useNavigation();
  const { navigateToHomeTab } = useHomeTabNavigation();
  const { vertical, QUERY_SOURCE } = useRouteParams<{ vertical: string; QUERY_SOURCE: string }>();
  const isForJobs =
    hasJobsFeedParams({ vertical, QUERY_SOURCE }) && findVerticalScreens(JobsRoute.Jobs) !== undefined;

  const redirect = useEffectEvent(() => {
    navigateToHomeTab(JobsRoute.Jobs);
    navigation.setParams({ vertical: undefined, QUERY_SOURCE: undefined });
  });
  useEffect(() => {
    // A link that starts the app draws this page before anything can be opened.
    if (isForJobs) LDNavigation.performWhenAvailable(() => redirect());
  }, [isForJobs]);
}
