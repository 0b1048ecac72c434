import type { RefObject } from 'react';
import type { FeedContentType } from '@/config/FeedContentType';
import type { FeedCategoryInfo } from '@/domain/feed/FeedContext';
import type { SearchParams, SearchParamUpdates } from '@/domain/feed/searchParams';

/** What every screen of the sheet knows of the feed that has opened it. */
export interface FeedParams {
  feedContentType: FeedContentType;
  searchParams?: SearchParams;
}

export interface FilterScreenParams extends FeedParams {
  /** Called with the changes that narrow the feed. */
  onFilterApply?: (params: SearchParamUpdates) => void;
  /** True if the feed has opened the screen itself, not the list of all filters. */
  isShortCut?: boolean;
}

export interface AllFiltersParams extends FilterScreenParams {
  /** Holds true while the screen is open: the feed then sends it the filters of each new answer. */
  allFiltersScreenIsOpenRef?: RefObject<boolean>;
  categoryInfo?: FeedCategoryInfo;
}

export interface SingleFilterParams extends FilterScreenParams {
  filterId?: string;
}

export interface CategorySelectionParams extends FeedParams {
  initialCategoryId?: string;
  /** Called with the chosen category, or without an id when it is given up. */
  onSelection?: (categoryId?: string) => void;
}
