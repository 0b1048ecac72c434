import { useState } from 'react';
import { useNRTAnalytics } from '@/analytics/live-events/useNRTAnalytics';
import { logEvent } from '@/analytics/logEvent';
import { AnalyticsActionType, AnalyticsElementType } from '@/analytics/uiEvent';
import type { FeedTile } from '@/domain/feed/tiles';
import { JobsElementName, JobsEventType } from '@/domain/jobs/analytics/jobsEvents';
import { createJobsLiveEvent } from '@/domain/jobs/analytics/jobsLiveEvents';
import { usePromptAnalytics } from '@/domain/jobs/analytics/usePromptAnalytics';
import {
  isModularFeedTileJobsMicroProfileMultiSelect,
  isModularFeedTileJobsMicroProfileSearch,
} from '@/domain/jobs/prompts/microProfileTiles';
import { ModularFeedTileType } from '@/graphql/generated/schema';
import { useScreen } from '@/kit/native/LDScreenProvider';
import { useDeviceLocation } from '@/state/device';

interface SeenTile {
  tile: FeedTile;
  feedIndex: number;
  searchId?: string;
}

/** Reports each job of a list once, and each place at which it asks a question. */
export function useJobImpressions() {
  const { screenName } = useScreen();
  const [position] = useDeviceLocation();
  const { logEvent: logLiveEvent } = useNRTAnalytics();
  const { trackPromptImpression } = usePromptAnalytics();
  const [seen] = useState(() => ({ jobs: new Set<string>(), promptPlaces: new Set<number>() }));

  function trackJobTileImpression({ tile, feedIndex, searchId }: SeenTile) {
    if (tile.tileType !== ModularFeedTileType.Job) return;
    if (isModularFeedTileJobsMicroProfileMultiSelect(tile) || isModularFeedTileJobsMicroProfileSearch(tile)) {
      if (seen.promptPlaces.has(feedIndex)) return;
      seen.promptPlaces.add(feedIndex);
      trackPromptImpression(tile, feedIndex);
      return;
    }
    const job = 'job' in tile ? tile.job : undefined;
    if (!job || seen.jobs.has(job.jobId)) return;
    seen.jobs.add(job.jobId);
    logEvent(JobsEventType.JobsImpressionEvent, {
      action_type: AnalyticsActionType.Show,
      element_name: JobsElementName.JobTile,
      element_type: AnalyticsElementType.Tile,
      feed_index: feedIndex,
      screen_name: screenName,
      job_id: job.jobId,
      job_source: job.provider?.toLowerCase(),
      search_id: searchId,
      item_title: job.title,
      latitude: position?.latitude,
      longitude: position?.longitude,
    });
    logLiveEvent(
      createJobsLiveEvent('JobImpressionEvent', { ...job, jobCategory: job.industry }, searchId, screenName),
    );
  }

  return { trackJobTileImpression };
}
