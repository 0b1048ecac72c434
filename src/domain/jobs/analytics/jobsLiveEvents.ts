import { translateAnalyticsSearchDomain } from '@/analytics/live-events/searchParts';
import type { LiveEvent } from '@/analytics/live-events/useNRTAnalytics';
import { translateAnalyticsUIDomain } from '@/data/errors/translateAnalyticsUIDomain';

interface ToldJob {
  jobId?: string | null;
  applyMethod?: string;
  jobOwnerId?: string | number | null;
  jobCategory?: string | null;
}

/** What a live event tells of a job. */
export const translateAnalyticsJobsDomain = ({ jobId, applyMethod, jobOwnerId, jobCategory }: ToldJob) =>
  jobId
    ? {
        apply_type: applyMethod,
        job_id: jobId,
        owner_id: jobOwnerId ?? undefined,
        job_category: jobCategory ?? undefined,
      }
    : undefined;

/** Event names, as members of the live stream's own list. */
type JobsLiveEventName = 'JobApplyClickEvent' | 'JobTileClickEvent' | 'JobImpressionEvent';

export const createJobsLiveEvent = (
  name: JobsLiveEventName,
  job: ToldJob,
  searchId: string | undefined,
  screenName: string,
): LiveEvent => ({
  type: `com.lindora.v2.${name}`,
  version: '0.1',
  job: translateAnalyticsJobsDomain(job),
  search: translateAnalyticsSearchDomain(searchId),
  ui: translateAnalyticsUIDomain(screenName),
});
