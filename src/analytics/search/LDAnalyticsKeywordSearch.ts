/*
 * Reports button presses in the results of a query, with the category split into levels and the
 * search session sent as search_id.
 */
import { categoryParams } from '../categoryParams';
import { logEvent } from '../logEvent';
import { AnalyticsElementType, buildClickEventParams } from '../uiEvent';
import { type LDBrowseElementName, type LDKeywordSearchElementName, LDSearchEventType } from './searchNames';

/**
 * Elements of the browsing feed are accepted as well, so controls that both feeds share need no
 * second name. Category and session may be missing.
 */
type KeywordSearchClick = {
  elementName: LDKeywordSearchElementName | LDBrowseElementName;
  screenName: string;
  categoryId?: string | null;
  searchSessionId?: string | null;
};

/** For the controls of a feed that shows the results of a query. */
export const LDAnalyticsKeywordSearch = {
  trackButtonClick: ({ elementName, categoryId, screenName, searchSessionId }: KeywordSearchClick): void =>
    logEvent(LDSearchEventType.KeywordSearch, {
      ...buildClickEventParams(screenName, elementName, AnalyticsElementType.Button),
      ...categoryParams(categoryId),
      search_id: searchSessionId,
    }),
};
