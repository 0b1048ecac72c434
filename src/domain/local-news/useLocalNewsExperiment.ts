import { useEffect } from 'react';
import { useExperiment } from '@/config/experiments/useExperiment';
import { useLocalNewsAnalytics } from './useLocalNewsAnalytics';

/** Whether people are offered the news of their area. Marketing hears of each place that offers them. */
export function useLocalNewsExperiment() {
  const isLocalNewsEnabled = useExperiment('services_-_local_news_mvp').get('is_enabled');
  const { logUserHasLocalNewsFeed } = useLocalNewsAnalytics();
  useEffect(() => {
    if (isLocalNewsEnabled) logUserHasLocalNewsFeed();
  }, [isLocalNewsEnabled, logUserHasLocalNewsFeed]);
  return { isLocalNewsEnabled };
}
