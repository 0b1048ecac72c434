import { useState } from 'react';
import { useCommunityExposureIncreaseExperiment } from '@/config/experiments/features';
import type { FeedDocument } from '@/domain/feed/useFeedQuery';

/** The server ranks by an experiment: nothing is asked before it is known, and everything once it has been. */
export function useCommunityFeedQuery(document: FeedDocument) {
  const { communityExposureIncreaseEnabled, isLoading } = useCommunityExposureIncreaseExperiment();
  const [skip, setSkip] = useState(isLoading);
  if (skip && !isLoading) setSkip(false);
  return {
    query: { document, options: { skip } },
    params: { exposed_enabled: String(communityExposureIncreaseEnabled) },
  };
}
