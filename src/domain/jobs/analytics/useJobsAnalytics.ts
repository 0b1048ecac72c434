import { useState } from 'react';
import { logAppsflyerEvent } from '@/analytics/appsflyer';
import { logBrazeEvent } from '@/analytics/braze';
import { useNRTAnalytics } from '@/analytics/live-events/useNRTAnalytics';
import { type EventParams, logEvent } from '@/analytics/logEvent';
import { AnalyticsActionType as Action, AnalyticsElementType as Element } from '@/analytics/uiEvent';
import { useBeaconEventCallback } from '@/analytics/useBeaconEventCallback';
import { FeedElementName } from '@/domain/feed/analytics/feedEvents';
import { useTileClickedAnalytics } from '@/domain/feed/analytics/useTileClickedAnalytics';
import type { SearchParams } from '@/domain/feed/searchParams';
import type { FeedTile } from '@/domain/feed/tiles';
import type { Filter } from '@/domain/filters/filter';
import type { JobApplyMethod } from '@/graphql/generated/schema';
import { useScreen } from '@/kit/native/LDScreenProvider';
import { useDeviceLocation } from '@/state/device';
import { JobsElementName, JobsEventType } from './jobsEvents';
import { createJobsLiveEvent } from './jobsLiveEvents';

interface AppliedJob {
  jobId: string;
  screenName?: string;
  applyMethod: JobApplyMethod;
  searchId?: string;
  jobOwnerId?: string;
  jobCategory?: string;
  jobSource?: string;
}

interface ClickedTile {
  tile: FeedTile;
  feedIndex: number;
  searchId?: string;
}

/** Reports what people do with jobs. A screen name that is handed over goes before that of the nearest screen. */
export function useJobsAnalytics() {
  const { screenName: ownScreenName } = useScreen();
  const [position] = useDeviceLocation();
  const sendBeacon = useBeaconEventCallback();
  const { logEvent: logLiveEvent } = useNRTAnalytics();
  const { trackTileClick } = useTileClickedAnalytics();
  const [once] = useState(() => ({ hasScrolled: false }));

  const where = (screenName?: string) => ({
    screen_name: screenName || ownScreenName,
    latitude: position?.latitude,
    longitude: position?.longitude,
  });
  const log = (params: EventParams) => logEvent(JobsEventType.JobsUIEvent, params);
  const logClick = (elementType: Element, elementName: string, params: EventParams) =>
    log({ action_type: Action.Click, element_type: elementType, element_name: elementName, ...params });

  return {
    trackApplyClick: (job: AppliedJob) => {
      const { jobId, applyMethod, searchId, jobCategory, jobSource } = job;
      const place = where(job.screenName);
      const params = {
        action_type: Action.Click,
        element_name: JobsElementName.ApplyNow,
        element_type: Element.Button,
        ...place,
        job_id: jobId,
        job_source: jobSource?.toLowerCase(),
        apply_method: applyMethod,
        search_id: searchId,
        job_category: jobCategory,
      };
      sendBeacon('JOBS_APPLY_JOB', { jobId });
      log(params);
      logBrazeEvent(JobsEventType.JobsUIEvent, params);
      logLiveEvent(createJobsLiveEvent('JobApplyClickEvent', job, searchId, place.screen_name));
      logAppsflyerEvent(JobsEventType.JobsApplyClick, params);
    },
    trackJobsBannerClick: (screenName?: string) =>
      logClick(Element.Banner, JobsElementName.JobsBanner, where(screenName)),
    trackJobsBannerImpression: (screenName?: string) =>
      log({
        action_type: Action.Show,
        element_type: Element.Banner,
        element_name: JobsElementName.JobsBanner,
        ...where(screenName),
      }),
    trackJobsInAllCategoriesClick: (screenName: string) =>
      logClick(Element.Button, JobsElementName.CategoryEntryPoint, { ...where(), screen_name: screenName }),
    trackJobTileClick: ({ tile, feedIndex, searchId }: ClickedTile) => {
      const job = 'job' in tile ? tile.job : undefined;
      trackTileClick({ tile, feedIndex, searchId });
      logLiveEvent(
        createJobsLiveEvent(
          'JobTileClickEvent',
          { ...job, jobCategory: job?.industry },
          searchId,
          ownScreenName,
        ),
      );
    },
    /** Reports the first scroll on a job's page, and no other. */
    trackFirstScroll: (jobId: string, searchId: string | undefined, screenName?: string) => {
      if (once.hasScrolled) return;
      once.hasScrolled = true;
      sendBeacon('JOBS_VIEW_JOB', { jobId });
      log({
        action_type: Action.Scroll,
        element_type: Element.Screen,
        ...where(screenName),
        job_id: jobId,
        search_id: searchId,
      });
    },
    trackFilterClick: (searchId: string | undefined) =>
      logClick(Element.Button, FeedElementName.FeedFilter, { ...where(), search_id: searchId }),
    trackRelatedJobClick: (jobId: string, originJobId: string, index: number, screenName?: string) =>
      logClick(Element.Tile, JobsElementName.RelatedJob, {
        ...where(screenName),
        job_id: jobId,
        origin_job_id: originJobId,
        index,
      }),
    trackShareJobClick: (jobId: string, screenName?: string) =>
      logClick(Element.Button, JobsElementName.ShareButton, { ...where(screenName), job_id: jobId }),
    trackCategoryBarClick: (item: { title: string; categoryId: string; index: number }) =>
      logClick(Element.Button, JobsElementName.HighIntentItem, {
        ...where(),
        title: item.title,
        job_category: item.categoryId,
        index: item.index,
      }),
    /** Marketing hears which jobs somebody looks for: the keyword, the place and what they have chosen. */
    trackJobsBrowseBrazeEvent: (filters: readonly Filter[], { q, zipcode, lat, lon }: SearchParams) =>
      logBrazeEvent(JobsEventType.JobsSearchPerformedEvent, {
        query: q,
        zipcode,
        lat,
        lon,
        ...Object.fromEntries(filters.flatMap(chosenLabel)),
      }),
  };
}

function chosenLabel(filter: Filter): [name: string, label: string][] {
  const chosen = 'options' in filter ? filter.options.find(({ selected }) => selected) : undefined;
  return chosen && !chosen.defaultSelected ? [[filter.id, chosen.label]] : [];
}
