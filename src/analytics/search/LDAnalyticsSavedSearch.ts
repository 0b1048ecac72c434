/*
 * Reports button presses around saved searches under a single event. The number of saved searches
 * is optional and goes out as undefined when the caller does not give it.
 */
import { logEvent } from '../logEvent';
import { AnalyticsElementType, buildClickEventParams } from '../uiEvent';
import { type LDSavedSearchElementName, LDSearchEventType } from './searchNames';

type SavedSearchClick = {
  elementName: LDSavedSearchElementName;
  screenName: string;
  numSavedSearches?: number;
};

export const LDAnalyticsSavedSearch = {
  trackButtonClick: ({ elementName, screenName, numSavedSearches }: SavedSearchClick): void =>
    logEvent(LDSearchEventType.SaveSearch, {
      ...buildClickEventParams(screenName, elementName, AnalyticsElementType.Button),
      num_saved_searches: numSavedSearches,
    }),
};
